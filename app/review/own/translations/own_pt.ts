<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CreateOwnCourseDialog</name>
    <message>
        <source>Sin asignar</source>
        <translation>Sem atribuir</translation>
    </message>
    <message>
        <source>Crear curso propio</source>
        <translation>Criar curso próprio</translation>
    </message>
    <message>
        <source>Crear y configurar</source>
        <translation>Criar e configurar</translation>
    </message>
    <message>
        <source>Título del curso</source>
        <translation>Título do curso</translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation>Descrição (opcional)</translation>
    </message>
    <message>
        <source>Instructor asignado (opcional)</source>
        <translation>Instrutor responsável (opcional)</translation>
    </message>
    <message>
        <source>No se pudieron cargar los instructores. Podés asignarlo después.</source>
        <translation>Não foi possível carregar os instrutores. Você pode escolher um depois.</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
</context>
<context>
    <name>OwnContentScreen</name>
    <message>
        <source>Contenido propio</source>
        <translation>Conteúdo próprio</translation>
    </message>
    <message>
        <source>Cursos creados por la institución o cedidos por instructores. Revisalos, aprobalos y luego importalos al catálogo para venderlos.</source>
        <translation>Cursos criados pela instituição ou cedidos por instrutores. Revise, aprove e depois importe para o catálogo para vendê-los.</translation>
    </message>
    <message>
        <source>Crear curso propio</source>
        <translation>Criar curso próprio</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Elegí una institución para ver su contenido propio.</source>
        <translation>Escolha uma instituição para ver o conteúdo próprio dela.</translation>
    </message>
    <message>
        <source>Ningún curso coincide con la búsqueda.</source>
        <translation>Nenhum curso corresponde à busca.</translation>
    </message>
    <message>
        <source>Todavía no hay contenido propio. Creá tu primer curso.</source>
        <translation>Ainda não há conteúdo próprio. Crie seu primeiro curso.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Ver todos</translation>
    </message>
    <message>
        <source>Estado de la revisión</source>
        <translation>Estado da revisão</translation>
    </message>
    <message>
        <source>Todos los estados</source>
        <translation>Todos os status</translation>
    </message>
    <message>
        <source>En revisión</source>
        <translation>Em revisão</translation>
    </message>
    <message>
        <source>Cambios pedidos</source>
        <translation>Alterações pedidas</translation>
    </message>
    <message>
        <source>Borrador</source>
        <translation>Rascunho</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>No se pudieron cargar los instructores</source>
        <translation>Não foi possível carregar os instrutores</translation>
    </message>
    <message>
        <source>Sin asignar</source>
        <translation>Sem atribuir</translation>
    </message>
    <message>
        <source>(instructor inactivo)</source>
        <translation>(instrutor inativo)</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Cargando instructores…</source>
        <translation>Carregando instrutores…</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Todos los instructores</source>
        <translation>Todos os instrutores</translation>
    </message>
</context>
<context>
    <name>OwnContentScreenState</name>
    <message>
        <source>No se pudo crear el curso: %1</source>
        <translation>Não foi possível criar o curso: %1</translation>
    </message>
    <message>
        <source>El título debe tener al menos 3 caracteres.</source>
        <translation>O título deve ter pelo menos 3 caracteres.</translation>
    </message>
</context>
</TS>
