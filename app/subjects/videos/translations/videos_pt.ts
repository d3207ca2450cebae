<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>LibraryVideoDialog</name>
    <message>
        <source>Insertar video de mis videos</source>
        <translation>Inserir um vídeo meu</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Inserir</translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation>Buscar por nome…</translation>
    </message>
    <message>
        <source>No tenés videos en tu biblioteca. Subí uno desde Mis videos.</source>
        <translation>Você não tem vídeos na sua biblioteca. Envie um em Meus vídeos.</translation>
    </message>
    <message>
        <source>Ningún video coincide con la búsqueda.</source>
        <translation>Nenhum vídeo corresponde à busca.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Ver todos</translation>
    </message>
</context>
<context>
    <name>LibraryVideoDialogState</name>
    <message>
        <source>Todas las carpetas</source>
        <translation>Todas as pastas</translation>
    </message>
    <message>
        <source>Sin carpeta</source>
        <translation>Sem pasta</translation>
    </message>
</context>
<context>
    <name>LibraryVideoList</name>
    <message>
        <source>Buscar en mi biblioteca (%1)</source>
        <translation>Buscar na minha biblioteca (%1)</translation>
    </message>
    <message>
        <source>Videos</source>
        <translation>Vídeos</translation>
    </message>
    <message>
        <source>Ningún video coincide con la búsqueda.</source>
        <translation>Nenhum vídeo corresponde à busca.</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryCard</name>
    <message>
        <source>Entrega de video · %1</source>
        <translation>Entrega de vídeo · %1</translation>
    </message>
    <message>
        <source>Entrega de video · este mes</source>
        <translation>Entrega de vídeo · este mês</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>Não foi possível ler o consumo.</translation>
    </message>
    <message>
        <source>Proyección a fin de mes: %1 · Mes anterior: %2</source>
        <translation>Projeção para o fim do mês: %1 · Mês anterior: %2</translation>
    </message>
    <message>
        <source>%1 GB</source>
        <translation>%1 GB</translation>
    </message>
    <message>
        <source>Ver planes</source>
        <translation>Ver planos</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryState</name>
    <message>
        <source>No tenés permiso para ver el consumo de esta institución.</source>
        <translation>Você não tem permissão para ver o consumo desta instituição.</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>Não foi possível ler o consumo.</translation>
    </message>
    <message>
        <source>de %1 incluidos · %2</source>
        <translation>de %1 incluídos · %2</translation>
    </message>
    <message>
        <source>entregados este mes · sin tope</source>
        <translation>entregues este mês · sem limite</translation>
    </message>
    <message>
        <source>Tus alumnos ya usaron la entrega incluida en tu plan. El video sigue funcionando. Si pasa seguido, te conviene el plan siguiente.</source>
        <translation>Seus alunos já usaram a entrega incluída no seu plano. O vídeo continua funcionando. Se acontecer com frequência, o próximo plano é mais indicado.</translation>
    </message>
    <message>
        <source>Llevás más del 80 % de la entrega incluida este mes.</source>
        <translation>Você já usou mais de 80% da entrega incluída neste mês.</translation>
    </message>
    <message>
        <source>Con el ritmo actual vas a pasar la entrega incluida antes de fin de mes.</source>
        <translation>No ritmo atual, você vai ultrapassar a entrega incluída antes do fim do mês.</translation>
    </message>
    <message>
        <source>Actualizado el %1. Se cuenta el video entregado a tus alumnos; no cuenta la subida ni la vista previa.</source>
        <translation>Atualizado em %1. Conta o vídeo entregue aos seus alunos; envios e prévias não contam.</translation>
    </message>
    <message>
        <source>La medición empieza a registrarse en los próximos minutos.</source>
        <translation>A medição começa a ser registrada nos próximos minutos.</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
</context>
</TS>
