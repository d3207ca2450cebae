<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>Files</name>
    <message>
        <source>No hay lugar en el disco.</source>
        <translation>Não há espaço no disco.</translation>
    </message>
    <message>
        <source>No se puede escribir en %1.</source>
        <translation>Não é possível gravar em %1.</translation>
    </message>
</context>
<context>
    <name>InstitutionUpload</name>
    <message>
        <source>Se cortó la subida en la parte %1 de %2. Podés retomarla sin empezar de nuevo.</source>
        <translation>O envio foi interrompido na parte %1 de %2. Você pode retomá-lo sem começar de novo.</translation>
    </message>
    <message>
        <source>El almacenamiento no devolvió el identificador de la parte.</source>
        <translation>O armazenamento não devolveu o identificador da parte.</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>O arquivo está vazio.</translation>
    </message>
    <message>
        <source>El archivo cambia mientras se sube. Cerralo y probá de nuevo.</source>
        <translation>O arquivo muda enquanto é enviado. Feche-o e tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>Não foi possível ler o arquivo.</translation>
    </message>
</context>
<context>
    <name>InstructorStorageStore</name>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
</context>
<context>
    <name>StoredFile</name>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
</context>
<context>
    <name>UploadQueue</name>
    <message>
        <source>Sin conexión. La subida sigue sola cuando vuelva.</source>
        <translation>Sem conexão. O envio continua sozinho quando ela voltar.</translation>
    </message>
    <message>
        <source>Llegaste al máximo de subidas por ahora. La subida sigue sola en unos minutos.</source>
        <translation>Você atingiu o máximo de envios por enquanto. O envio continua sozinho em alguns minutos.</translation>
    </message>
    <message>
        <source>El servidor tiene un problema. La subida sigue sola cuando se resuelva.</source>
        <translation>O servidor está com um problema. O envio continua sozinho quando ele for resolvido.</translation>
    </message>
</context>
</TS>
