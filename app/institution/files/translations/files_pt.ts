<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PublishedFileRow</name>
    <message>
        <source>En uso en el curso</source>
        <translation>Em uso no curso</translation>
    </message>
    <message>
        <source>Los usa el curso en sus capítulos. Quedan bloqueados: el instructor no los puede borrar mientras el curso los use.</source>
        <translation>O curso os usa em seus capítulos. Ficam bloqueados: o instrutor não pode excluí-los enquanto o curso os usar.</translation>
    </message>
    <message>
        <source>En la carpeta del curso, sin usar</source>
        <translation>Na pasta do curso, sem uso</translation>
    </message>
    <message>
        <source>El instructor los guardó para este curso pero ningún capítulo los usa. No están bloqueados.</source>
        <translation>O instrutor os guardou para este curso, mas nenhum capítulo os usa. Não estão bloqueados.</translation>
    </message>
    <message>
        <source>Adjuntos del foro</source>
        <translation>Anexos do fórum</translation>
    </message>
    <message>
        <source>Archivos que se subieron en las consultas del foro del curso.</source>
        <translation>Arquivos enviados nas perguntas do fórum do curso.</translation>
    </message>
    <message>
        <source>Fuera de la carpeta del curso</source>
        <translation>Fora da pasta do curso</translation>
    </message>
    <message>
        <source>Consulta: %1</source>
        <translation>Pergunta: %1</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>Ver</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
</context>
<context>
    <name>PublishedFilesScreen</name>
    <message>
        <source>Descargando %1…</source>
        <translation>Baixando %1…</translation>
    </message>
    <message>
        <source>Recursos de los cursos</source>
        <translation>Recursos dos cursos</translation>
    </message>
    <message>
        <source>Los cursos publicados, agrupados como en el Store. De cada uno: los recursos que usa, lo que hay en su carpeta y los adjuntos del foro.</source>
        <translation>Os cursos publicados, agrupados como na Store. De cada um: os recursos que usa, o que há em sua pasta e os anexos do fórum.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Todavía no hay cursos publicados.</source>
        <translation>Ainda não há cursos publicados.</translation>
    </message>
    <message>
        <source>No se pudieron leer las carreras, los programas y los bundles</source>
        <translation>Não foi possível ler os cursos superiores, os programas e os pacotes</translation>
    </message>
    <message>
        <source>Curso individual</source>
        <translation>Curso individual</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation>
            <numerusform>%n curso</numerusform>
            <numerusform>%n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Elegí un curso para ver sus recursos.</source>
        <translation>Escolha um curso para ver seus recursos.</translation>
    </message>
    <message>
        <source>No se pudieron leer los recursos del curso.</source>
        <translation>Não foi possível ler os recursos do curso.</translation>
    </message>
    <message>
        <source>Este curso no usa recursos y su carpeta está vacía.</source>
        <translation>Este curso não usa recursos e sua pasta está vazia.</translation>
    </message>
</context>
</TS>
