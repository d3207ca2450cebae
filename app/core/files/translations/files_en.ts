<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Files</name>
    <message>
        <source>No hay lugar en el disco.</source>
        <translation>There is no space left on the disk.</translation>
    </message>
    <message>
        <source>No se puede escribir en %1.</source>
        <translation>%1 can&apos;t be written.</translation>
    </message>
</context>
<context>
    <name>InstitutionUpload</name>
    <message>
        <source>Se cortó la subida en la parte %1 de %2. Podés retomarla sin empezar de nuevo.</source>
        <translation>The upload was interrupted at part %1 of %2. You can resume it without starting over.</translation>
    </message>
    <message>
        <source>El almacenamiento no devolvió el identificador de la parte.</source>
        <translation>The storage didn&apos;t return the part&apos;s identifier.</translation>
    </message>
    <message>
        <source>El archivo está vacío.</source>
        <translation>The file is empty.</translation>
    </message>
    <message>
        <source>El archivo cambia mientras se sube. Cerralo y probá de nuevo.</source>
        <translation>The file changes while it is being uploaded. Close it and try again.</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>The file couldn&apos;t be read.</translation>
    </message>
</context>
<context>
    <name>InstructorStorageStore</name>
    <message>
        <source>Institución</source>
        <translation>Institution</translation>
    </message>
</context>
<context>
    <name>StoredFile</name>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
</context>
<context>
    <name>UploadQueue</name>
    <message>
        <source>Sin conexión. La subida sigue sola cuando vuelva.</source>
        <translation>No connection. The upload continues by itself once it is back.</translation>
    </message>
    <message>
        <source>Llegaste al máximo de subidas por ahora. La subida sigue sola en unos minutos.</source>
        <translation>You have reached the upload limit for now. The upload continues by itself in a few minutes.</translation>
    </message>
    <message>
        <source>El servidor tiene un problema. La subida sigue sola cuando se resuelva.</source>
        <translation>The server has a problem. The upload continues by itself once it is solved.</translation>
    </message>
</context>
</TS>
