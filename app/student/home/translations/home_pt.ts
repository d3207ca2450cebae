<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ContinueCard</name>
    <message>
        <source>Seguí donde quedaste</source>
        <translation>Continue de onde parou</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>Empezar</source>
        <translation>Começar</translation>
    </message>
    <message>
        <source>Para empezar</source>
        <translation>Para começar</translation>
    </message>
    <message>
        <source>%1 % de los pasos</source>
        <translation>%1% das etapas</translation>
    </message>
</context>
<context>
    <name>StudentHomeScreen</name>
    <message>
        <source>Hola, %1</source>
        <translation>Olá, %1</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Início</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>Não foi possível carregar o que você está cursando</translation>
    </message>
    <message>
        <source>Estás cursando</source>
        <translation>Em andamento</translation>
    </message>
    <message>
        <source>Horas de estudio</source>
        <translation>Horas de estudo</translation>
    </message>
    <message>
        <source>De video visto</source>
        <translation>De vídeo assistido</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>aprobados</source>
        <translation>aprovados</translation>
    </message>
    <message numerus="yes">
        <source>%n en corrección</source>
        <translation>
            <numerusform>%n em correção</numerusform>
            <numerusform>%n em correção</numerusform>
        </translation>
    </message>
    <message>
        <source>Todavía no estás cursando nada</source>
        <translation>Você ainda não está cursando nada</translation>
    </message>
    <message>
        <source>En el Store hay cursos, programas y carreras para empezar.</source>
        <translation>Na Store há cursos, programas e cursos superiores para começar.</translation>
    </message>
    <message>
        <source>Cursos en marcha</source>
        <translation>Cursos em andamento</translation>
    </message>
    <message numerus="yes">
        <source>Ver los %n</source>
        <translation>
            <numerusform>Ver todos os %n</numerusform>
            <numerusform>Ver todos os %n</numerusform>
        </translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo ver dónde quedaste</source>
        <translation>Não foi possível ver onde você parou</translation>
    </message>
    <message>
        <source>aprobado</source>
        <translation>aprovado</translation>
    </message>
    <message>
        <source>Carreras, programas y bundles</source>
        <translation>Cursos superiores, programas e pacotes</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus bundles</source>
        <translation>Não foi possível carregar seus pacotes</translation>
    </message>
    <message>
        <source>No se pudieron leer</source>
        <translation>Não foi possível ler</translation>
    </message>
</context>
</TS>
