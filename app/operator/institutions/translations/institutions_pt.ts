<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CloseInstitutionDialog</name>
    <message>
        <source>Cerrar &quot;%1&quot;</source>
        <translation>Encerrar &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Encerrar instituição</translation>
    </message>
    <message>
        <source>Qué pasa al cerrar</source>
        <translation>O que acontece ao encerrar</translation>
    </message>
    <message numerus="yes">
        <source>Pierden el acceso su equipo, con %n admins, y sus alumnos.</source>
        <translation>
            <numerusform>Perdem o acesso a equipe, com um administrador, e os alunos.</numerusform>
            <numerusform>Perdem o acesso a equipe, com %n administradores, e os alunos.</numerusform>
        </translation>
    </message>
    <message>
        <source>No hay admins asignados. Sus alumnos pierden el acceso.</source>
        <translation>Não há administradores. Os alunos perdem o acesso.</translation>
    </message>
    <message>
        <source>Queda registrado quién la cerró y por qué.</source>
        <translation>Fica registrado quem a encerrou e por quê.</translation>
    </message>
    <message>
        <source>Motivo (queda en el registro)</source>
        <translation>Motivo (fica no registro)</translation>
    </message>
    <message>
        <source>Ej: cierre de operaciones, falta de pago…</source>
        <translation>Ex.: fim das operações, falta de pagamento…</translation>
    </message>
    <message>
        <source>Para confirmar, escribí el nombre de la institución</source>
        <translation>Para confirmar, digite o nome da instituição</translation>
    </message>
    <message>
        <source>Escribí &quot;%1&quot;.</source>
        <translation>Digite &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>No se borra nada: %1 sigue en el listado y se puede reactivar.</source>
        <translation>Nada é apagado: %1 continua na lista e pode ser reativada.</translation>
    </message>
    <message>
        <source>Cerrar es para una institución que se fue. Si el corte es temporal, usá &quot;Suspender&quot;.</source>
        <translation>Encerrar é para uma instituição que saiu. Se o corte é temporário, use &quot;Suspender&quot;.</translation>
    </message>
</context>
<context>
    <name>CreateInstitutionDialog</name>
    <message>
        <source>Crear institución</source>
        <translation>Criar instituição</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Descrição (opcional)</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes</source>
        <translation>Não foi possível carregar os planos</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plano</translation>
    </message>
    <message>
        <source>%1 · %2</source>
        <translation>%1 · %2</translation>
    </message>
    <message>
        <source>Email del admin inicial (opcional)</source>
        <translation>E-mail do administrador inicial (opcional)</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Site</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusActions</name>
    <message>
        <source>Suspender institución</source>
        <translation>Suspender instituição</translation>
    </message>
    <message>
        <source>El equipo y los alumnos de %1 pierden el acceso en el momento, hasta que se reactive. No se borra nada.</source>
        <translation>A equipe e os alunos de %1 perdem o acesso na hora, até que seja reativada. Nada é apagado.</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspender</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reativar</translation>
    </message>
    <message>
        <source>Motivo (queda en el registro)</source>
        <translation>Motivo (fica no registro)</translation>
    </message>
    <message>
        <source>%1 vuelve a funcionar: su equipo y sus alumnos recuperan el acceso en el momento.</source>
        <translation>%1 volta a funcionar: a equipe e os alunos recuperam o acesso na hora.</translation>
    </message>
    <message>
        <source>Si la institución se fue, usá &quot;Cerrar institución&quot;: hace lo mismo, pero queda registrado como cierre.</source>
        <translation>Se a instituição saiu, use &quot;Encerrar instituição&quot;: faz o mesmo, mas fica registrado como encerramento.</translation>
    </message>
    <message>
        <source>Reactivar &quot;%1&quot;</source>
        <translation>Reativar &quot;%1&quot;</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusState</name>
    <message>
        <source>No se puede cerrar una operadora. Las operadoras gestionan la plataforma.</source>
        <translation>Não é possível encerrar uma operadora. As operadoras administram a plataforma.</translation>
    </message>
    <message>
        <source>La institución no existe.</source>
        <translation>A instituição não existe.</translation>
    </message>
    <message>
        <source>La institución ya está suspendida o cerrada.</source>
        <translation>A instituição já está suspensa ou encerrada.</translation>
    </message>
    <message>
        <source>La institución ya está cerrada.</source>
        <translation>A instituição já está encerrada.</translation>
    </message>
    <message>
        <source>La institución ya está activa.</source>
        <translation>A instituição já está ativa.</translation>
    </message>
    <message>
        <source>No tenés permisos de operador.</source>
        <translation>Você não tem permissões de operador.</translation>
    </message>
    <message>
        <source>Acción inválida para el estado de la institución.</source>
        <translation>Ação inválida para o estado da instituição.</translation>
    </message>
    <message>
        <source>Se suspendió %1.</source>
        <translation>%1 foi suspensa.</translation>
    </message>
    <message>
        <source>Se reactivó %1.</source>
        <translation>%1 foi reativada.</translation>
    </message>
    <message>
        <source>Se cerró %1.</source>
        <translation>%1 foi encerrada.</translation>
    </message>
    <message>
        <source>Paga su plan con tarjeta, y se le sigue cobrando: su equipo no va a poder cancelarlo. Cancelá la suscripción en Stripe.</source>
        <translation>Ela paga o plano com cartão e continua sendo cobrada: a equipe não vai poder cancelar. Cancele a assinatura no Stripe.</translation>
    </message>
    <message>
        <source>También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos hasta el %1.</source>
        <translation>Também está suspensa por falta de pagamento: ao reativá-la entra a equipe, e os alunos até %1.</translation>
    </message>
    <message>
        <source>También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos recién cuando pague.</source>
        <translation>Também está suspensa por falta de pagamento: ao reativá-la entra a equipe, e os alunos só quando ela pagar.</translation>
    </message>
    <message>
        <source>Paga con tarjeta y el cobro falló: lo tiene que regularizar su administrador en Plan de la institución.</source>
        <translation>Paga com cartão e a cobrança falhou: o administrador dela precisa regularizar em Plano da instituição.</translation>
    </message>
    <message>
        <source>Anotá hasta cuándo pagó: te llevamos a &quot;Pagado hasta&quot;.</source>
        <translation>Anote até quando ela pagou: levamos você a &quot;Pago até&quot;.</translation>
    </message>
</context>
<context>
    <name>InstitutionStatusTab</name>
    <message>
        <source>Operadora de Tavello</source>
        <translation>Operadora do Tavello</translation>
    </message>
    <message>
        <source>Institución cliente</source>
        <translation>Instituição cliente</translation>
    </message>
    <message>
        <source>Opera la plataforma. Eso es permanente: no se puede cambiar, suspender ni cerrar.</source>
        <translation>Opera a plataforma. Isso é permanente: não pode ser alterada, suspensa nem encerrada.</translation>
    </message>
    <message>
        <source>Sin plan asignado. Asigná uno desde la pestaña Plan.</source>
        <translation>Sem plano atribuído. Atribua um na aba Plano.</translation>
    </message>
    <message>
        <source>Plan actual: %1.</source>
        <translation>Plano atual: %1.</translation>
    </message>
    <message>
        <source>La institución está activa</source>
        <translation>A instituição está ativa</translation>
    </message>
    <message>
        <source>Suspendela para un corte temporal: su equipo y sus alumnos pierden el acceso hasta que se reactive. No se borra nada.</source>
        <translation>Suspenda-a para um corte temporário: a equipe e os alunos perdem o acesso até que seja reativada. Nada é apagado.</translation>
    </message>
    <message>
        <source>Su equipo y sus alumnos no pueden entrar hasta que se reactive. No se borró nada.</source>
        <translation>A equipe e os alunos não podem entrar até que seja reativada. Nada foi apagado.</translation>
    </message>
    <message>
        <source>Suspender institución</source>
        <translation>Suspender instituição</translation>
    </message>
    <message>
        <source>Reactivar institución</source>
        <translation>Reativar instituição</translation>
    </message>
    <message>
        <source>Cerrar la institución</source>
        <translation>Encerrar a instituição</translation>
    </message>
    <message>
        <source>Para una institución que se fue. Pierde el acceso igual que al suspenderla, y queda registrado como cierre. No se borra nada y se puede reabrir.</source>
        <translation>Para uma instituição que saiu. Perde o acesso como na suspensão, e fica registrado como encerramento. Nada é apagado e ela pode ser reaberta.</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Encerrar instituição</translation>
    </message>
    <message>
        <source>La institución está suspendida o cerrada</source>
        <translation>A instituição está suspensa ou encerrada</translation>
    </message>
    <message>
        <source>La institución está suspendida por falta de pago</source>
        <translation>A instituição está suspensa por falta de pagamento</translation>
    </message>
    <message>
        <source>Se reactiva apenas paga. Un pago que no es con tarjeta se anota en la pestaña Plan. Si además la suspendés acá, su equipo y sus alumnos pierden el acceso hasta que la reactives.</source>
        <translation>Ela é reativada assim que paga. Um pagamento que não é com cartão é registrado na aba Plano. Se você também a suspender aqui, a equipe e os alunos perdem o acesso até você reativá-la.</translation>
    </message>
</context>
<context>
    <name>InstitutionsScreen</name>
    <message>
        <source>Instituciones</source>
        <translation>Instituições</translation>
    </message>
    <message>
        <source>Gestioná todas las instituciones de Tavello.</source>
        <translation>Administre todas as instituições do Tavello.</translation>
    </message>
    <message>
        <source>No se pudieron cargar las instituciones</source>
        <translation>Não foi possível carregar as instituições</translation>
    </message>
    <message>
        <source>No se encontraron instituciones para &quot;%1&quot;.</source>
        <translation>Nenhuma instituição encontrada para &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Todavía no hay instituciones creadas.</source>
        <translation>Ainda não há instituições criadas.</translation>
    </message>
    <message>
        <source>Empezá creando la primera.</source>
        <translation>Comece criando a primeira.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Limpar</translation>
    </message>
    <message>
        <source>Crear institución</source>
        <translation>Criar instituição</translation>
    </message>
    <message>
        <source>Buscar por nombre o ID…</source>
        <translation>Buscar por nome ou ID…</translation>
    </message>
    <message>
        <source>Ver detalle</source>
        <translation>Ver detalhes</translation>
    </message>
    <message>
        <source>Suspender</source>
        <translation>Suspender</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reativar</translation>
    </message>
    <message>
        <source>Cerrar institución</source>
        <translation>Encerrar instituição</translation>
    </message>
    <message>
        <source>Las operadoras no se pueden cerrar.</source>
        <translation>As operadoras não podem ser encerradas.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plano</translation>
    </message>
    <message>
        <source>Operadora</source>
        <translation>Operadora</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
    <message>
        <source>Admins</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Creada</source>
        <translation>Criada</translation>
    </message>
    <message>
        <source>Las operadoras no se pueden suspender. Reactivarlas sí.</source>
        <translation>As operadoras não podem ser suspensas. Reativadas, sim.</translation>
    </message>
</context>
<context>
    <name>NewInstitutionState</name>
    <message>
        <source>Ya existe una institución con un nombre similar. Usá un nombre distinto.</source>
        <translation>Já existe uma instituição com um nome parecido. Use outro nome.</translation>
    </message>
    <message>
        <source>No se pudo crear: revisá el nombre y el plan elegido.</source>
        <translation>Não foi possível criar: verifique o nome e o plano escolhido.</translation>
    </message>
    <message>
        <source>No se pudo crear: no tenés permiso para esta acción.</source>
        <translation>Não foi possível criar: você não tem permissão para esta ação.</translation>
    </message>
    <message>
        <source>No se pudo confirmar el alta. Probá de nuevo: no se crea dos veces.</source>
        <translation>Não foi possível confirmar a criação. Tente de novo: ela não é criada duas vezes.</translation>
    </message>
    <message>
        <source>Se creó %1 con ID %2.</source>
        <translation>%1 foi criada com o ID %2.</translation>
    </message>
    <message>
        <source>Se creó %1, pero no se pudo asignar el admin. %2</source>
        <translation>%1 foi criada, mas não foi possível atribuir o administrador. %2</translation>
    </message>
</context>
</TS>
