<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>BusyIndicator</name>
    <message>
        <source>Cargando</source>
        <translation>Loading</translation>
    </message>
</context>
<context>
    <name>Chip</name>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
</context>
<context>
    <name>Clickable</name>
    <message>
        <source>No disponible</source>
        <translation>Not available</translation>
    </message>
</context>
<context>
    <name>ComboBox</name>
    <message>
        <source>Elegí una opción.</source>
        <translation>Choose an option.</translation>
    </message>
</context>
<context>
    <name>Dialog</name>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>There are unsaved changes</translation>
    </message>
    <message>
        <source>Si cerrás ahora, se pierden.</source>
        <translation>If you close now, they are lost.</translation>
    </message>
    <message>
        <source>Cerrar sin guardar</source>
        <translation>Close without saving</translation>
    </message>
    <message>
        <source>Seguir editando</source>
        <translation>Keep editing</translation>
    </message>
</context>
<context>
    <name>ProgressBar</name>
    <message>
        <source>Avance</source>
        <translation>Progress</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
</context>
<context>
    <name>Question</name>
    <message>
        <source>Escribí al menos %1 caracteres.</source>
        <translation>Write at least %1 characters.</translation>
    </message>
    <message>
        <source>%1 / %2 mínimo</source>
        <translation>%1 / %2 minimum</translation>
    </message>
</context>
<context>
    <name>SearchField</name>
    <message>
        <source>Buscar</source>
        <translation>Search</translation>
    </message>
</context>
<context>
    <name>TabStop</name>
    <message>
        <source>%1 de %2</source>
        <translation>%1 of %2</translation>
    </message>
</context>
<context>
    <name>TextArea</name>
    <message>
        <source>Completá este campo.</source>
        <translation>Fill in this field.</translation>
    </message>
</context>
<context>
    <name>TextField</name>
    <message>
        <source>Borrar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Ocultar la contraseña</source>
        <translation>Hide the password</translation>
    </message>
    <message>
        <source>Mostrar la contraseña</source>
        <translation>Show the password</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Fill in this field.</translation>
    </message>
</context>
</TS>
