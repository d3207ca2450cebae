<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="es">
<context>
    <name>DeleteFolderDialog</name>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n video</numerusform>
            <numerusform>%n videos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n subcarpetas</source>
        <translation>
            <numerusform>%n subcarpeta</numerusform>
            <numerusform>%n subcarpetas</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>DeleteVideosDialog</name>
    <message numerus="yes">
        <source>Eliminar %n videos</source>
        <translation>
            <numerusform>Eliminar %n video</numerusform>
            <numerusform>Eliminar %n videos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Vas a eliminar %n videos de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.</source>
        <translation>
            <numerusform>Vas a eliminar %n video de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.</numerusform>
            <numerusform>Vas a eliminar %n videos de forma permanente (de la biblioteca y del servidor de video). Esta acción no se puede deshacer.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n no se van a eliminar: están en contenido publicado o en cursos de una institución, y el borrado está bloqueado para proteger a los alumnos.</source>
        <translation>
            <numerusform>%n no se va a eliminar: está en contenido publicado o en un curso de una institución, y el borrado está bloqueado para proteger a los alumnos.</numerusform>
            <numerusform>%n no se van a eliminar: están en contenido publicado o en cursos de una institución, y el borrado está bloqueado para proteger a los alumnos.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ImportFolderDialog</name>
    <message numerus="yes">
        <source>Importar %n videos</source>
        <translation>
            <numerusform>Importar %n video</numerusform>
            <numerusform>Importar %n videos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n videos para subir (%1)</source>
        <translation>
            <numerusform>%n video para subir (%1)</numerusform>
            <numerusform>%n videos para subir (%1)</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya están en tu biblioteca y se saltean</source>
        <translation>
            <numerusform>%n ya está en tu biblioteca y se saltea</numerusform>
            <numerusform>%n ya están en tu biblioteca y se saltean</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n se están subiendo ahora y se saltean</source>
        <translation>
            <numerusform>%n se está subiendo ahora y se saltea</numerusform>
            <numerusform>%n se están subiendo ahora y se saltean</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n quedaron a medias y se suben de nuevo</source>
        <translation>
            <numerusform>%n quedó a medias y se sube de nuevo</numerusform>
            <numerusform>%n quedaron a medias y se suben de nuevo</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>y %n más</numerusform>
            <numerusform>y %n más</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas, dentro de %1</source>
        <translation>
            <numerusform>%n carpeta, dentro de %1</numerusform>
            <numerusform>%n carpetas, dentro de %1</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>UploadSummary</name>
    <message numerus="yes">
        <source>%n en cola</source>
        <translation>
            <numerusform>%n en cola</numerusform>
            <numerusform>%n en cola</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n con error</source>
        <translation>
            <numerusform>%n con error</numerusform>
            <numerusform>%n con error</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>VideoCourses</name>
    <message numerus="yes">
        <source>%n cursos de otras instituciones. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.</source>
        <translation>
            <numerusform>Un curso de otra institución. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.</numerusform>
            <numerusform>%n cursos de otras instituciones. Ya no tenés acceso a sus datos, pero el video sigue en uso ahí.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreen</name>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n seleccionado</numerusform>
            <numerusform>%n seleccionados</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n bloqueados</source>
        <translation>
            <numerusform>%n bloqueado</numerusform>
            <numerusform>%n bloqueados</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>VideoLibraryScreenState</name>
    <message numerus="yes">
        <source>%n videos movidos.</source>
        <translation>
            <numerusform>%n video movido.</numerusform>
            <numerusform>%n videos movidos.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n videos eliminados.</source>
        <translation>
            <numerusform>%n video eliminado.</numerusform>
            <numerusform>%n videos eliminados.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>Hay %n subidas en curso hacia esta carpeta. Esperá a que terminen o cancelalas antes de eliminarla.</source>
        <translation>
            <numerusform>Hay %n subida en curso hacia esta carpeta. Esperá a que termine o cancelala antes de eliminarla.</numerusform>
            <numerusform>Hay %n subidas en curso hacia esta carpeta. Esperá a que terminen o cancelalas antes de eliminarla.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n videos movidos a &quot;%1&quot;.</source>
        <translation>
            <numerusform>%n video movido a &quot;%1&quot;.</numerusform>
            <numerusform>%n videos movidos a &quot;%1&quot;.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n videos en la cola. Se suben de a uno; dejá la app abierta hasta que termine.</source>
        <translation>
            <numerusform>%n video en la cola. Dejá la app abierta hasta que termine.</numerusform>
            <numerusform>%n videos en la cola. Se suben de a uno; dejá la app abierta hasta que termine.</numerusform>
        </translation>
    </message>
</context>
</TS>
