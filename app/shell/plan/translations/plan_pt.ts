<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PlanDialogHost</name>
    <message>
        <source>Ver planes</source>
        <translation>Ver planos</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Llegaste al límite de tu plan</source>
        <translation>Você chegou ao limite do seu plano</translation>
    </message>
    <message>
        <source>Para seguir sumando alumnos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando alunos, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando instructores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando instrutores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando coordinadores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando coordenadores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando administradores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando administradores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando cursos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando cursos, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando elementos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando itens, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>No se puede con el plan actual</source>
        <translation>Não é possível com o plano atual</translation>
    </message>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>É desbloqueado com o plano %1.</translation>
    </message>
</context>
<context>
    <name>PlanDialogs</name>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>É desbloqueado com o plano %1.</translation>
    </message>
    <message>
        <source>Tu plan no incluye esta acción.</source>
        <translation>Seu plano não inclui esta ação.</translation>
    </message>
</context>
<context>
    <name>PlanLimitedAction</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>Você chegou ao limite do seu plano.</translation>
    </message>
</context>
</TS>
