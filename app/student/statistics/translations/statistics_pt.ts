<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>StudentStatisticsScreen</name>
    <message>
        <source>Estadísticas</source>
        <translation>Estatísticas</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>Não foi possível carregar o que você está cursando</translation>
    </message>
    <message>
        <source>Tu tiempo de estudio</source>
        <translation>Seu tempo de estudo</translation>
    </message>
    <message>
        <source>Esto es un ejemplo: el tiempo de cada día todavía no se registra.</source>
        <translation>Isto é um exemplo: o tempo de cada dia ainda não é registrado.</translation>
    </message>
    <message>
        <source>El tiempo de cada día todavía no se registra. Cuánto video viste en total está en Inicio.</source>
        <translation>O tempo de cada dia ainda não é registrado. Quanto vídeo você assistiu no total está no Início.</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Hoje</translation>
    </message>
    <message>
        <source>%1 % que la semana anterior</source>
        <translation>%1% em relação à semana anterior</translation>
    </message>
    <message>
        <source>Últimos 30 días</source>
        <translation>Últimos 30 dias</translation>
    </message>
    <message>
        <source>Días seguidos</source>
        <translation>Dias seguidos</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Todavía no estás cursando nada</source>
        <translation>Você ainda não está cursando nada</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Entregas</translation>
    </message>
    <message>
        <source>No se pudieron cargar tus trabajos prácticos</source>
        <translation>Não foi possível carregar seus trabalhos práticos</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Aprobados</source>
        <translation>Aprovados</translation>
    </message>
    <message>
        <source>En corrección</source>
        <translation>Em correção</translation>
    </message>
    <message>
        <source>Tus cursos no tienen trabajos prácticos.</source>
        <translation>Seus cursos não têm trabalhos práticos.</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>Nota</source>
        <translation>Nota</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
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
        <source>Capítulos</source>
        <translation>Capítulos</translation>
    </message>
    <message>
        <source>Cuánto te falta de cada capítulo está dentro de cada curso.</source>
        <translation>O que falta de cada capítulo está dentro de cada curso.</translation>
    </message>
    <message>
        <source>Pasos completados</source>
        <translation>Etapas concluídas</translation>
    </message>
</context>
<context>
    <name>StudyTime</name>
    <message>
        <source>%1 min</source>
        <translation>%1 min</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
    <message>
        <source>%1 h %2 min</source>
        <translation>%1 h %2 min</translation>
    </message>
</context>
</TS>
