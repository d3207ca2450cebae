<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ProductOffer</name>
    <message>
        <source>No disponible</source>
        <translation>Indisponível</translation>
    </message>
    <message>
        <source>Ya tenés acceso</source>
        <translation>Você já tem acesso</translation>
    </message>
    <message>
        <source>Inscribirme gratis</source>
        <translation>Inscrever-me grátis</translation>
    </message>
    <message>
        <source>Comprar</source>
        <translation>Comprar</translation>
    </message>
    <message>
        <source>Reservar ahora</source>
        <translation>Reservar agora</translation>
    </message>
    <message>
        <source>Completar el pago</source>
        <translation>Concluir o pagamento</translation>
    </message>
    <message>
        <source>Pago informado</source>
        <translation>Pagamento informado</translation>
    </message>
    <message>
        <source>Avisarme</source>
        <translation>Avisar-me</translation>
    </message>
    <message>
        <source>Extender el acceso</source>
        <translation>Estender o acesso</translation>
    </message>
    <message>
        <source>Inscribiendo…</source>
        <translation>Inscrevendo…</translation>
    </message>
    <message>
        <source>Procesando…</source>
        <translation>Processando…</translation>
    </message>
    <message>
        <source>Reservado · Disponible el %1</source>
        <translation>Reservado · Disponível em %1</translation>
    </message>
    <message>
        <source>Disponible el %1</source>
        <translation>Disponível em %1</translation>
    </message>
    <message>
        <source>Tu acceso venció: podés renovarlo</source>
        <translation>Seu acesso venceu: você pode renová-lo</translation>
    </message>
    <message>
        <source>Podés extender tu acceso</source>
        <translation>Você pode estender seu acesso</translation>
    </message>
</context>
</TS>
