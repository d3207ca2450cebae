<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BusyIndicator</name>
    <message>
        <source>Cargando</source>
        <translation>Carregando</translation>
    </message>
</context>
<context>
    <name>Chip</name>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
</context>
<context>
    <name>Clickable</name>
    <message>
        <source>No disponible</source>
        <translation>Indisponível</translation>
    </message>
</context>
<context>
    <name>ComboBox</name>
    <message>
        <source>Elegí una opción.</source>
        <translation>Escolha uma opção.</translation>
    </message>
</context>
<context>
    <name>Dialog</name>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>Há alterações não salvas</translation>
    </message>
    <message>
        <source>Si cerrás ahora, se pierden.</source>
        <translation>Se você fechar agora, elas serão perdidas.</translation>
    </message>
    <message>
        <source>Cerrar sin guardar</source>
        <translation>Fechar sem salvar</translation>
    </message>
    <message>
        <source>Seguir editando</source>
        <translation>Continuar editando</translation>
    </message>
</context>
<context>
    <name>ProgressBar</name>
    <message>
        <source>Avance</source>
        <translation>Progresso</translation>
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
        <translation>Escreva pelo menos %1 caracteres.</translation>
    </message>
    <message>
        <source>%1 / %2 mínimo</source>
        <translation>%1 / %2 mínimo</translation>
    </message>
</context>
<context>
    <name>SearchField</name>
    <message>
        <source>Buscar</source>
        <translation>Buscar</translation>
    </message>
</context>
<context>
    <name>TabStop</name>
    <message>
        <source>%1 de %2</source>
        <translation>%1 de %2</translation>
    </message>
</context>
<context>
    <name>TextArea</name>
    <message>
        <source>Completá este campo.</source>
        <translation>Preencha este campo.</translation>
    </message>
</context>
<context>
    <name>TextField</name>
    <message>
        <source>Borrar</source>
        <translation>Limpar</translation>
    </message>
    <message>
        <source>Ocultar la contraseña</source>
        <translation>Ocultar a senha</translation>
    </message>
    <message>
        <source>Mostrar la contraseña</source>
        <translation>Mostrar a senha</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Preencha este campo.</translation>
    </message>
</context>
</TS>
