<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Support</name>
    <message>
        <source>No tenés inscripciones en esta institución.</source>
        <translation>Você não tem inscrições nesta instituição.</translation>
    </message>
    <message>
        <source>El asunto debe tener entre 3 y 120 caracteres.</source>
        <translation>O assunto deve ter entre 3 e 120 caracteres.</translation>
    </message>
    <message>
        <source>Escribí un mensaje (hasta 4000 caracteres).</source>
        <translation>Escreva uma mensagem (até 4000 caracteres).</translation>
    </message>
    <message>
        <source>Tenés 5 tickets abiertos con esta institución. Cerrá alguno o esperá la respuesta.</source>
        <translation>Você tem 5 tickets abertos com esta instituição. Feche algum ou aguarde a resposta.</translation>
    </message>
    <message>
        <source>El ticket está cerrado. Si necesitás algo más, abrí uno nuevo.</source>
        <translation>O ticket está fechado. Se precisar de algo mais, abra um novo.</translation>
    </message>
    <message>
        <source>Ya pasaron los 14 días para arrepentirte de esta compra.</source>
        <translation>Já passaram os 14 dias para desistir desta compra.</translation>
    </message>
    <message>
        <source>Esta compra no admite arrepentimiento.</source>
        <translation>Esta compra não admite desistência.</translation>
    </message>
    <message>
        <source>Consulta</source>
        <translation>Consulta</translation>
    </message>
    <message>
        <source>Reclamo</source>
        <translation>Reclamação</translation>
    </message>
    <message>
        <source>Pagos</source>
        <translation>Pagamentos</translation>
    </message>
    <message>
        <source>Problema técnico</source>
        <translation>Problema técnico</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
    <message>
        <source>Otro</source>
        <translation>Outro</translation>
    </message>
    <message>
        <source>Arrepentimiento de una compra</source>
        <translation>Desistência de uma compra</translation>
    </message>
    <message>
        <source>No se pudo completar la operación.</source>
        <translation>Não foi possível concluir a operação.</translation>
    </message>
    <message>
        <source>Demasiados mensajes seguidos. Probá más tarde.</source>
        <translation>Mensagens demais em seguida. Tente mais tarde.</translation>
    </message>
    <message>
        <source>No tenés permiso para esta acción.</source>
        <translation>Você não tem permissão para esta ação.</translation>
    </message>
    <message>
        <source>Necesitás verificar tu identidad (2FA) para responder.</source>
        <translation>Você precisa verificar sua identidade (2FA) para responder.</translation>
    </message>
    <message>
        <source>El email no es válido.</source>
        <translation>O e-mail não é válido.</translation>
    </message>
    <message>
        <source>El WhatsApp debe tener entre 8 y 15 dígitos, con código de país (ej. 5493624123456).</source>
        <translation>O WhatsApp deve ter de 8 a 15 dígitos, com código do país (ex. 5493624123456).</translation>
    </message>
    <message>
        <source>La dirección admite 200 caracteres y el horario 120.</source>
        <translation>O endereço aceita 200 caracteres e o horário 120.</translation>
    </message>
</context>
</TS>
