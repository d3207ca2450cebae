<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccreditationSeal</name>
    <message>
        <source>Centro autorizado</source>
        <translation>Centro autorizado</translation>
    </message>
    <message>
        <source>Verificar en %1</source>
        <translation>Verificar em %1</translation>
    </message>
    <message>
        <source>Acreditación verificada por Tavello.</source>
        <translation>Acreditação verificada pelo Tavello.</translation>
    </message>
</context>
<context>
    <name>InstitutionTexts</name>
    <message>
        <source>El nombre de la institución no puede estar vacío.</source>
        <translation>O nome da instituição não pode ficar vazio.</translation>
    </message>
    <message>
        <source>El email no tiene un formato válido.</source>
        <translation>O e-mail não tem um formato válido.</translation>
    </message>
    <message>
        <source>Cambios guardados correctamente</source>
        <translation>Alterações salvas</translation>
    </message>
</context>
<context>
    <name>InstitutionTextsForm</name>
    <message>
        <source>Alguien más escribió: %1</source>
        <translation>Outra pessoa escreveu: %1</translation>
    </message>
    <message>
        <source>Alguien más lo dejó vacío.</source>
        <translation>Outra pessoa deixou vazio.</translation>
    </message>
    <message>
        <source>Nombre de la institución *</source>
        <translation>Nome da instituição *</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Site</translation>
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
        <source>Guardar cambios</source>
        <translation>Salvar alterações</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Alterações não salvas</translation>
    </message>
</context>
<context>
    <name>SuspendedInstitutionNotices</name>
    <message>
        <source>%1 tiene el servicio suspendido. Sus cursos vuelven cuando se reactive: no se borró nada.</source>
        <translation>%1 está com o serviço suspenso. Os cursos voltam quando for reativada: nada foi apagado.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido y tu acceso a sus cursos está bloqueado.</source>
        <translation>%1 está com o serviço suspenso e o seu acesso aos cursos está bloqueado.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Por ahora podés seguir con tus cursos.</source>
        <translation>%1 está com o serviço suspenso. Por enquanto, você pode continuar com os seus cursos.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido. Podés seguir con tus cursos hasta el %2.</source>
        <translation>%1 está com o serviço suspenso. Você pode continuar com os seus cursos até %2.</translation>
    </message>
</context>
<context>
    <name>VerifiedAccreditations</name>
    <message>
        <source>la web</source>
        <translation>seu site</translation>
    </message>
</context>
</TS>
