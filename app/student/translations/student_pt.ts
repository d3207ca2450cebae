<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>EmptyLearning</name>
    <message>
        <source>Ir al Store</source>
        <translation>Ir para a Store</translation>
    </message>
</context>
<context>
    <name>LearningRow</name>
    <message>
        <source>Repasar</source>
        <translation>Rever</translation>
    </message>
    <message>
        <source>Empezar</source>
        <translation>Começar</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>%1 % de los pasos</source>
        <translation>%1% das etapas</translation>
    </message>
</context>
<context>
    <name>LearningSummaryScreen</name>
    <message>
        <source>Resumen</source>
        <translation>Resumo</translation>
    </message>
    <message>
        <source>Todo lo que estás cursando, en un solo lugar.</source>
        <translation>Tudo o que você está cursando, em um só lugar.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Cursos superiores</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programas</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Estás cursando</source>
        <translation>Em andamento</translation>
    </message>
    <message>
        <source>No estás cursando nada por ahora</source>
        <translation>Você não está cursando nada por enquanto</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>Não foi possível carregar o que você está cursando</translation>
    </message>
    <message>
        <source>En el Store hay cursos, programas y carreras para empezar.</source>
        <translation>Na Store há cursos, programas e cursos superiores para começar.</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus bundles</source>
        <translation>Não foi possível carregar seus pacotes</translation>
    </message>
</context>
<context>
    <name>StudentCoursesScreen</name>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Todavía no tenés cursos</source>
        <translation>Você ainda não tem cursos</translation>
    </message>
    <message>
        <source>Cuando te inscribas en uno, lo vas a encontrar acá.</source>
        <translation>Quando você se inscrever em um, vai encontrá-lo aqui.</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>Não foi possível carregar o que você está cursando</translation>
    </message>
    <message>
        <source>Seguí donde quedaste.</source>
        <translation>Continue de onde parou.</translation>
    </message>
    <message>
        <source>Buscar un curso</source>
        <translation>Buscar um curso</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Todas las instituciones</source>
        <translation>Todas as instituições</translation>
    </message>
    <message>
        <source>Ningún curso coincide</source>
        <translation>Nenhum curso corresponde</translation>
    </message>
    <message>
        <source>Probá con otra palabra o con otra institución.</source>
        <translation>Tente outra palavra ou outra instituição.</translation>
    </message>
    <message>
        <source>Ver todos</source>
        <translation>Ver todos</translation>
    </message>
</context>
</TS>
