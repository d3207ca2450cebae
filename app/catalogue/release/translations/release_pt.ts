<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ReleaseBadge</name>
    <message>
        <source>Preventa · %1</source>
        <translation>Pré-venda · %1</translation>
    </message>
</context>
<context>
    <name>ReleaseSettings</name>
    <message>
        <source>No se pudo leer la fecha de acceso</source>
        <translation>Não foi possível ler a data de acesso</translation>
    </message>
    <message>
        <source>Acceso desde</source>
        <translation>Acesso a partir de</translation>
    </message>
    <message>
        <source>Elegir fecha</source>
        <translation>Escolher data</translation>
    </message>
    <message>
        <source>Permitir compra anticipada</source>
        <translation>Permitir compra antecipada</translation>
    </message>
    <message>
        <source>Precio de prelanzamiento</source>
        <translation>Preço de pré-lançamento</translation>
    </message>
    <message>
        <source>Mostrar el precio antes</source>
        <translation>Mostrar o preço antes</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Abrir hoy</source>
        <translation>Abrir hoje</translation>
    </message>
    <message>
        <source>Quienes lo reservaron entran apenas lo guardes, y se les avisa. Mientras alguien tenga acceso no se le puede volver a poner una fecha.</source>
        <translation>Quem reservou entra assim que você salvar, e recebe um aviso. Enquanto alguém tiver acesso, não dá para definir uma data de novo.</translation>
    </message>
    <message>
        <source>Su plan es gratuito: no hay nada que reservar.</source>
        <translation>Seu plano é gratuito: não há nada a reservar.</translation>
    </message>
</context>
<context>
    <name>ReleaseSettingsState</name>
    <message>
        <source>La institución tiene el servicio suspendido.</source>
        <translation>A instituição está com o serviço suspenso.</translation>
    </message>
    <message>
        <source>Guardado.</source>
        <translation>Salvo.</translation>
    </message>
    <message numerus="yes">
        <source>Guardado. Se corrió el acceso de %n alumnos y se les avisó.</source>
        <translation>
            <numerusform>Salvo. O acesso de %n aluno foi alterado, e ele foi avisado.</numerusform>
            <numerusform>Salvo. O acesso de %n alunos foi alterado, e eles foram avisados.</numerusform>
        </translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot; y &quot;Reservar ahora&quot; por %2.</source>
        <translation>Na Store: &quot;Disponível em %1&quot; e &quot;Reservar agora&quot; por %2.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot; y &quot;Reservar ahora&quot;.</source>
        <translation>Na Store: &quot;Disponível em %1&quot; e &quot;Reservar agora&quot;.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot;, con el precio del plan y &quot;Avisarme&quot;. No se vende hasta esa fecha.</source>
        <translation>Na Store: &quot;Disponível em %1&quot;, com o preço do plano e &quot;Avisar-me&quot;. Não é vendido até essa data.</translation>
    </message>
    <message>
        <source>En el Store: &quot;Disponible el %1&quot;, sin precio y &quot;Avisarme&quot;. No se vende hasta esa fecha.</source>
        <translation>Na Store: &quot;Disponível em %1&quot;, sem preço e &quot;Avisar-me&quot;. Não é vendido até essa data.</translation>
    </message>
    <message>
        <source>La fecha de acceso ya no está: la quitaron o ya pasó. Elegí otra si querés guardar esto.</source>
        <translation>A data de acesso não está mais lá: foi removida ou já passou. Escolha outra se quiser salvar isto.</translation>
    </message>
</context>
</TS>
