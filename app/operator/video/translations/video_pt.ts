<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>VideoDeliveryReportState</name>
    <message>
        <source>Sin tope</source>
        <translation>Sem limite</translation>
    </message>
    <message>
        <source>Solo un operador puede ver este resumen.</source>
        <translation>Só um operador pode ver este resumo.</translation>
    </message>
</context>
<context>
    <name>VideoDeliveryScreen</name>
    <message>
        <source>nunca</source>
        <translation>nunca</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Entrega de vídeo</translation>
    </message>
    <message>
        <source>No se pudo leer el consumo.</source>
        <translation>Não foi possível ler o consumo.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Entregado en %1</source>
        <translation>Entregue em %1</translation>
    </message>
    <message>
        <source>Proyección: %1</source>
        <translation>Projeção: %1</translation>
    </message>
    <message>
        <source>Costo de entrega estimado</source>
        <translation>Custo de entrega estimado</translation>
    </message>
    <message>
        <source>Sin atribuir</source>
        <translation>Sem atribuição</translation>
    </message>
    <message>
        <source>Todavía no se entregó video este mes</source>
        <translation>Ainda não foi entregue vídeo neste mês</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Plan</source>
        <translation>Plano</translation>
    </message>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Entregue</translation>
    </message>
    <message>
        <source>Incluido</source>
        <translation>Incluído</translation>
    </message>
    <message>
        <source>Uso</source>
        <translation>Uso</translation>
    </message>
    <message>
        <source>Proyección</source>
        <translation>Projeção</translation>
    </message>
    <message>
        <source>Costo</source>
        <translation>Custo</translation>
    </message>
    <message>
        <source>Todavía no corrió: la primera lectura aparece a los pocos minutos de que un alumno mire un video.</source>
        <translation>Ainda não rodou: a primeira leitura aparece poucos minutos depois que um aluno assiste a um vídeo.</translation>
    </message>
    <message>
        <source>Zona %1 · última corrida %2 · contado hasta %3</source>
        <translation>Zona %1 · última execução %2 · contado até %3</translation>
    </message>
    <message>
        <source>Video entregado a los alumnos de cada institución en el mes (UTC), contra lo incluido en su plan. Se mide cada 5 minutos desde los logs de Bunny.</source>
        <translation>Vídeo entregue aos alunos de cada instituição no mês (UTC), em relação ao incluído no seu plano. Medido a cada 5 minutos pelos logs da Bunny.</translation>
    </message>
    <message>
        <source>Bunny Volume, US$ 0,005 por GB</source>
        <translation>Bunny Volume, US$ 0,005 por GB</translation>
    </message>
    <message>
        <source>Firmas sin institución (vista previa, pruebas)</source>
        <translation>Assinaturas sem instituição (prévia, testes)</translation>
    </message>
    <message>
        <source>Medidor por pull zone</source>
        <translation>Medidor por pull zone</translation>
    </message>
    <message>
        <source>error: %1</source>
        <translation>erro: %1</translation>
    </message>
</context>
</TS>
