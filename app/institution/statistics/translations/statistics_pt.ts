<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>StatisticsScreen</name>
    <message>
        <source>Sin datos para el período seleccionado.</source>
        <translation>Sem dados para o período escolhido.</translation>
    </message>
    <message>
        <source>Hoy</source>
        <translation>Hoje</translation>
    </message>
    <message>
        <source>Esta semana</source>
        <translation>Esta semana</translation>
    </message>
    <message>
        <source>Este mes</source>
        <translation>Este mês</translation>
    </message>
    <message>
        <source>Este año</source>
        <translation>Este ano</translation>
    </message>
    <message>
        <source>Estadísticas</source>
        <translation>Estatísticas</translation>
    </message>
    <message>
        <source>Métricas de cursos, alumnos, instructores y contenido</source>
        <translation>Métricas de cursos, alunos, instrutores e conteúdo</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Curso / Programa</source>
        <translation>Curso / Programa</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>Todos</translation>
    </message>
    <message>
        <source>Programa: %1</source>
        <translation>Programa: %1</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Aplicar filtros</source>
        <translation>Aplicar filtros</translation>
    </message>
    <message>
        <source>Seleccionado: %1 · Aplicado: %2</source>
        <translation>Selecionado: %1 · Aplicado: %2</translation>
    </message>
    <message>
        <source>Elegir rango</source>
        <translation>Escolher período</translation>
    </message>
    <message>
        <source>Rango personalizado</source>
        <translation>Período personalizado</translation>
    </message>
    <message>
        <source>Resumen general</source>
        <translation>Resumo geral</translation>
    </message>
    <message>
        <source>No se pudieron contar los alumnos</source>
        <translation>Não foi possível contar os alunos</translation>
    </message>
    <message>
        <source>Cursos activos</source>
        <translation>Cursos ativos</translation>
    </message>
    <message>
        <source>Alumnos activos</source>
        <translation>Alunos ativos</translation>
    </message>
    <message>
        <source>Sin plan / vencidos</source>
        <translation>Sem plano / vencidos</translation>
    </message>
    <message>
        <source>Estadísticas de cursos</source>
        <translation>Estatísticas dos cursos</translation>
    </message>
    <message>
        <source>No se pudieron contar las compras</source>
        <translation>Não foi possível contar as compras</translation>
    </message>
    <message>
        <source>Visitas a la biblioteca</source>
        <translation>Visitas à biblioteca</translation>
    </message>
    <message>
        <source>Todavía no se registran</source>
        <translation>Ainda não são registradas</translation>
    </message>
    <message>
        <source>Visitas al Store</source>
        <translation>Visitas à Store</translation>
    </message>
    <message>
        <source>Alumnos por curso</source>
        <translation>Alunos por curso</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Inscriptos</source>
        <translation>Inscritos</translation>
    </message>
    <message>
        <source>Activos</source>
        <translation>Ativos</translation>
    </message>
    <message>
        <source>Finalizados</source>
        <translation>Finalizados</translation>
    </message>
    <message>
        <source>Permanencia y frecuencia</source>
        <translation>Permanência e frequência</translation>
    </message>
    <message>
        <source>Cuánto tiempo y cada cuánto estudian todavía no se registra.</source>
        <translation>Quanto tempo e com que frequência estudam ainda não é registrado.</translation>
    </message>
    <message>
        <source>Calificaciones</source>
        <translation>Notas</translation>
    </message>
    <message>
        <source>No se pudieron leer las entregas</source>
        <translation>Não foi possível ler as entregas</translation>
    </message>
    <message>
        <source>Aprobados</source>
        <translation>Aprovados</translation>
    </message>
    <message>
        <source>Desaprobados</source>
        <translation>Reprovados</translation>
    </message>
    <message>
        <source>Total entregados</source>
        <translation>Total entregues</translation>
    </message>
    <message>
        <source>Promedio por curso</source>
        <translation>Média por curso</translation>
    </message>
    <message>
        <source>Promedio</source>
        <translation>Média</translation>
    </message>
    <message>
        <source>Calificaciones por temas</source>
        <translation>Notas por tema</translation>
    </message>
    <message>
        <source>Las notas todavía no se registran por tema.</source>
        <translation>As notas ainda não são registradas por tema.</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>No se pudieron leer los nombres de los instructores</source>
        <translation>Não foi possível ler os nomes dos instrutores</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Calificación prom.</source>
        <translation>Nota média</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Conteúdo</translation>
    </message>
    <message>
        <source>Temas más vistos</source>
        <translation>Temas mais vistos</translation>
    </message>
    <message>
        <source>Las visitas todavía no se registran. Acá van a aparecer los temas que los alumnos abren en el reproductor de cursos.</source>
        <translation>As visitas ainda não são registradas. Aqui vão aparecer os temas que os alunos abrem no player de cursos.</translation>
    </message>
    <message>
        <source>Temas con mayor engagement</source>
        <translation>Temas com maior engajamento</translation>
    </message>
    <message>
        <source>El tiempo en pantalla, lo que se vuelve a ver y las preguntas por tema todavía no se registran.</source>
        <translation>O tempo em tela, o que se revê e as perguntas por tema ainda não são registrados.</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>No se pudieron leer las consultas</source>
        <translation>Não foi possível ler as perguntas</translation>
    </message>
    <message>
        <source>Consultas totales</source>
        <translation>Perguntas no total</translation>
    </message>
    <message>
        <source>Resueltas</source>
        <translation>Resolvidas</translation>
    </message>
    <message>
        <source>Sin resolver</source>
        <translation>Sem resolver</translation>
    </message>
    <message>
        <source>Resueltas por instructor</source>
        <translation>Resolvidas por instrutor</translation>
    </message>
    <message numerus="yes">
        <source>%n consultas</source>
        <translation>
            <numerusform>%n pergunta</numerusform>
            <numerusform>%n perguntas</numerusform>
        </translation>
    </message>
    <message>
        <source>Ventas</source>
        <translation>Vendas</translation>
    </message>
</context>
</TS>
