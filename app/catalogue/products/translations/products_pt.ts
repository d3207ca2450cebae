<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ComposedProductCard</name>
    <message>
        <source>Editar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Presentación en la tienda</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Composition</name>
    <message>
        <source>guardar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>eliminar el programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>eliminar la carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>eliminar el bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>desvincular el curso</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>desvincular el programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>quitar el contenido</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>reordenar los cursos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>reordenar los programas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>reordenar el contenido</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar vinculado al mismo programa.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El curso de prerequisito debe estar antes en el programa.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>guardar el prerequisito</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ya existe un programa con ese nombre.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ya existe una carrera con ese nombre.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>La duración debe estar entre 1 y 240.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El tipo no corresponde al nivel académico elegido.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Solo se agregan programas y cursos de la institución.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El bundle tiene alumnos: el tipo de contenido ya no se cambia.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Bundle Fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ya está en el bundle.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>PartPickerDialog</name>
    <message>
        <source>Agregar cursos al programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar programas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar al bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar (%1)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Propios + Cesión</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Préstamo</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Programas y cursos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Programas de formación</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo cargar la lista</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No hay cursos que coincidan con el filtro.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nada para agregar.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todos los cursos aprobados de la institución ya están vinculados a este programa, o todavía no hay cursos aprobados.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>En catálogo</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Institucional</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductEditorDialog</name>
    <message>
        <source>Nuevo programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Editar programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Editar carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Editar bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Crear</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Crear y configurar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ej: Programa Básico de BIM</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ej: Maestría en BIM</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nivel académico</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tipo de carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Elegí un nivel primero</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Duración</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Unidad</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Descripción (opcional)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Plan de precios</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Acceso: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Precio: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Asigná un plan para poder publicarlo. El plan define el precio y el tiempo de acceso del alumno.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductEditorState</name>
    <message>
        <source>Poné un nombre.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>El nombre debe tener al menos 3 caracteres.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ingresá una duración válida (entre 1 y 240).</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Años</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Semestres</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cuatrimestres</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Meses</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>Tiene %n alumnos: el tipo de contenido ya no se cambia.</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>Comprobando si tiene alumnos…</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo comprobar si tiene alumnos: el tipo de contenido no se cambia por ahora.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductPartRow</name>
    <message>
        <source>Préstamo</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cesión</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>Programa, %n cursos</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>Requiere: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Requiere</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar del programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar de la carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cambiar imagen en el programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Subir imagen para el programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar imagen</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductPartsPanel</name>
    <message>
        <source>Quitar curso</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar del bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>%n cursos en total, sin repetir</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cursos</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>Agregar curso</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Agregar programas o cursos</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Editar correlatividades</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Salir del modo edición de correlatividades</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Asignar un curso requerido a cada uno</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo leer el contenido</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Este programa todavía no tiene cursos. Agregá del catálogo.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No hay programas asociados a esta carrera.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Sin contenido todavía.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Bundle Fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductPartsState</name>
    <message numerus="yes">
        <source>%n inscriptos</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>— inscriptos</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>%n cursos agregados al programa.</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n programas agregados a la carrera.</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>Agregado al bundle.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Se agregaron %1. Error: %2</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo agregar: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ya no se requiere &quot;%1&quot; para %2.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo quitar: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo guardar la correlatividad: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error al reordenar: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Se quitó la correlatividad de %1: su curso requerido quedó después.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>este curso</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del programa? El curso sigue disponible en el catálogo de la institución.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; de esta carrera? El programa sigue disponible en la institución.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>¿Quitar &quot;%1&quot; del bundle?</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos dejan de tener acceso.</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos inscriptos dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ProductsScreen</name>
    <message>
        <source>Programas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Los programas agrupan cursos. Abrí uno para ver y ordenar sus cursos.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nuevo programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Crear programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todavía no creaste programas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Los programas agrupan cursos.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudieron cargar los programas</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Gestioná las carreras y los programas que las componen. Abrí una para ver y ordenar sus programas.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nueva carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Crear carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todavía no creaste carreras</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Las carreras agrupan programas.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudieron cargar las carreras</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Programas de formación y cursos sueltos en un solo producto, con un plan de precios (precio y duración del acceso).</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nuevo bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Crear bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Todavía no hay bundles</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Un bundle junta programas y cursos y se vende con un plan de precios.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No se pudieron cargar los bundles</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Nada coincide con la búsqueda</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Buscar por nombre…</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Eliminar programa</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Eliminar carrera</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Eliminar bundle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>ProductsScreenState</name>
    <message>
        <source>¿Eliminar el programa &quot;%1&quot;? Los cursos no se tocan.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>¿Eliminar la carrera &quot;%1&quot;? Los programas no se tocan.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>¿Eliminar &quot;%1&quot;? Los programas y cursos no se tocan.</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos pierden el acceso que les da (no el que tengan por otra compra).</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos pierden el acceso.</source>
        <translation type="unfinished"></translation>
    </message>
    <message numerus="yes">
        <source>Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.</source>
        <translation type="unfinished">
            <numerusform></numerusform>
            <numerusform></numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar en qué carreras se usa.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Programa &quot;%1&quot; eliminado.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Carrera &quot;%1&quot; eliminada.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Bundle &quot;%1&quot; eliminado.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error al eliminar: %1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
</TS>
