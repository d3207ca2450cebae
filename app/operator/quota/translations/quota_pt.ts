<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstructorQuotaDialog</name>
    <message>
        <source>Cuota de almacenamiento</source>
        <translation>Cota de armazenamento</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>No se pudo leer la cuota.</source>
        <translation>Não foi possível ler a cota.</translation>
    </message>
    <message>
        <source>Cuota vigente</source>
        <translation>Cota vigente</translation>
    </message>
    <message>
        <source>Consumo actual</source>
        <translation>Uso atual</translation>
    </message>
    <message>
        <source>  · de video</source>
        <translation>  · de vídeo</translation>
    </message>
    <message>
        <source>Override</source>
        <translation>Override</translation>
    </message>
    <message>
        <source>Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, ya publicó).</source>
        <translation>Substitui o padrão e não considera o degrau por publicar: a cota negociada vale como está. Deixe vazio para voltar ao padrão (%1, já publicou).</translation>
    </message>
    <message>
        <source>Reemplaza al default y no respeta el escalón por publicar: la cuota negociada rige tal cual. Dejalo vacío para volver al default (%1, sin publicar).</source>
        <translation>Substitui o padrão e não considera o degrau por publicar: a cota negociada vale como está. Deixe vazio para voltar ao padrão (%1, sem publicar).</translation>
    </message>
    <message>
        <source>Cuota en GB</source>
        <translation>Cota em GB</translation>
    </message>
    <message>
        <source>Sin override</source>
        <translation>Sem override</translation>
    </message>
    <message>
        <source>Ingresá un número de GB mayor que cero.</source>
        <translation>Digite um número de GB maior que zero.</translation>
    </message>
    <message>
        <source>Volver al default</source>
        <translation>Voltar ao padrão</translation>
    </message>
    <message>
        <source>Esa cuota queda por debajo de lo que ya ocupa (%1). No se borra nada ni se le corta el acceso: solo si la superan sus archivos, sin contar los videos, no puede subir más archivos hasta liberar espacio.</source>
        <translation>Essa cota fica abaixo do que já é ocupado (%1). Nada é apagado e o acesso continua: só se os arquivos, sem contar os vídeos, a ultrapassarem, não será possível enviar mais arquivos até liberar espaço.</translation>
    </message>
</context>
</TS>
