<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstructorStudentsScreen</name>
    <message>
        <source>Mis alumnos</source>
        <translation>Meus alunos</translation>
    </message>
    <message>
        <source>Inscripciones a tus cursos, directas o a través de un programa o carrera.</source>
        <translation>Inscrições nos seus cursos, diretas ou por meio de um programa ou de um curso superior.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los alumnos.</source>
        <translation>Não foi possível carregar os alunos.</translation>
    </message>
    <message>
        <source>Sin alumnos inscriptos</source>
        <translation>Nenhum aluno inscrito</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene alumnos inscriptos.</source>
        <translation>Este curso ainda não tem alunos inscritos.</translation>
    </message>
    <message>
        <source>Ningún alumno coincide con la búsqueda.</source>
        <translation>Nenhum aluno corresponde à busca.</translation>
    </message>
    <message>
        <source>Los alumnos aparecerán acá cuando se inscriban en tus cursos publicados.</source>
        <translation>Os alunos aparecerão aqui quando se inscreverem nos seus cursos publicados.</translation>
    </message>
    <message>
        <source>Tus cursos deben estar publicados por una institución (vinculada o propia) para que los alumnos puedan inscribirse.</source>
        <translation>Seus cursos precisam estar publicados por uma instituição (vinculada ou própria) para que os alunos possam se inscrever.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los trabajos, los cuestionarios y los resultados</source>
        <translation>Não foi possível carregar os trabalhos, os questionários e os resultados</translation>
    </message>
    <message>
        <source>Buscar alumno por nombre o email</source>
        <translation>Buscar por nome ou e-mail</translation>
    </message>
    <message>
        <source>Curso o programa</source>
        <translation>Curso ou programa</translation>
    </message>
    <message>
        <source>Todos los cursos y programas</source>
        <translation>Todos os cursos e programas</translation>
    </message>
    <message>
        <source>Curso: %1</source>
        <translation>Curso: %1</translation>
    </message>
    <message>
        <source>Alumno</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Inscripción</source>
        <translation>Inscrição</translation>
    </message>
    <message>
        <source>Fin</source>
        <translation>Fim</translation>
    </message>
    <message>
        <source>Sin venc.</source>
        <translation>Sem fim</translation>
    </message>
    <message>
        <source>Avance</source>
        <translation>Progresso</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>TP</source>
        <translation>Trabalhos</translation>
    </message>
    <message>
        <source>Cuestionarios</source>
        <translation>Questionários</translation>
    </message>
    <message>
        <source>Calif. final</source>
        <translation>Resultado final</translation>
    </message>
    <message>
        <source>Ver todos los alumnos</source>
        <translation>Ver todos os alunos</translation>
    </message>
    <message>
        <source>Inicio</source>
        <comment>of the access</comment>
        <translation>Início</translation>
    </message>
</context>
<context>
    <name>StudentEvaluationsDialog</name>
    <message>
        <source>Cuestionarios · %1</source>
        <translation>Questionários · %1</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cuestionarios.</source>
        <translation>Não foi possível carregar os questionários.</translation>
    </message>
    <message>
        <source>Este curso no tiene cuestionarios.</source>
        <translation>Este curso não tem questionários.</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Questionário</translation>
    </message>
    <message>
        <source>Intentos</source>
        <translation>Tentativas</translation>
    </message>
    <message>
        <source>Mejor</source>
        <translation>Melhor</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Sin rendir</source>
        <translation>Não feito</translation>
    </message>
    <message>
        <source>Aprobada</source>
        <translation>Aprovada</translation>
    </message>
    <message>
        <source>No aprobada</source>
        <translation>Não aprovada</translation>
    </message>
    <message>
        <source>Ver intentos</source>
        <translation>Ver tentativas</translation>
    </message>
</context>
</TS>
