<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>ContentLabels</name>
    <message numerus="yes">
        <source>%n lecciones</source>
        <translation>
            <numerusform>%n lesson</numerusform>
            <numerusform>%n lessons</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n assignment</numerusform>
            <numerusform>%n assignments</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n live class</numerusform>
            <numerusform>%n live classes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n cuestionarios</source>
        <translation>
            <numerusform>%n quiz</numerusform>
            <numerusform>%n quizzes</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n materiales</source>
        <translation>
            <numerusform>%n material</numerusform>
            <numerusform>%n materials</numerusform>
        </translation>
    </message>
    <message>
        <source>Nivel inicial</source>
        <translation>Beginner level</translation>
    </message>
    <message>
        <source>Nivel intermedio</source>
        <translation>Intermediate level</translation>
    </message>
    <message>
        <source>Nivel avanzado</source>
        <translation>Advanced level</translation>
    </message>
    <message>
        <source>%1 h</source>
        <translation>%1 h</translation>
    </message>
</context>
<context>
    <name>ContentModelBadge</name>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>Contenido evolutivo</source>
        <translation>Evolving content</translation>
    </message>
    <message>
        <source>Contenido fijo</source>
        <translation>Fixed content</translation>
    </message>
    <message>
        <source>Se actualiza con el tiempo: vas a ver lo nuevo mientras tengas acceso.</source>
        <translation>It is updated over time: you see what is new for as long as you have access.</translation>
    </message>
    <message>
        <source>Queda como está publicado: lo que ves al inscribirte es lo que vas a cursar.</source>
        <translation>It stays as published: what you see when you enrol is what you&apos;ll study.</translation>
    </message>
</context>
<context>
    <name>ContentModelSelector</name>
    <message>
        <source>Modelo de contenido</source>
        <translation>Content model</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixed</translation>
    </message>
    <message>
        <source>El contenido no cambia después de publicarlo.</source>
        <translation>The content doesn&apos;t change once it is published.</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolving</translation>
    </message>
    <message>
        <source>Podés sumar y actualizar contenido cuando quieras.</source>
        <translation>You can add and update content whenever you like.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>There are enrolled students already: the content model can&apos;t be changed.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el programa tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the programme has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando la carrera tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the degree has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el bundle tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the bundle has students.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el curso tenga alumnos ya no se puede cambiar.</source>
        <translation>Choose with care: it can&apos;t be changed once the course has students.</translation>
    </message>
</context>
<context>
    <name>CourseSettings</name>
    <message>
        <source>Las notas tienen que ser números.</source>
        <translation>Grades have to be numbers.</translation>
    </message>
    <message>
        <source>Las notas van de 0 a 100.</source>
        <translation>Grades go from 0 to 100.</translation>
    </message>
    <message>
        <source>La nota para aprobar tiene que ser mayor que la de &quot;a corrección&quot;: con %1 y %2 no queda ningún rango para corregir.</source>
        <translation>The passing grade has to be higher than the one for &quot;to be corrected&quot;: with %1 and %2 there is no range left in between.</translation>
    </message>
    <message>
        <source>La cantidad de reentregas tiene que ser un número de 0 en adelante.</source>
        <translation>The number of resubmissions has to be 0 or more.</translation>
    </message>
    <message>
        <source>El nombre del curso no puede quedar vacío.</source>
        <translation>The course needs a name.</translation>
    </message>
    <message>
        <source>Guardado en el borrador. Lo aplica el administrador al aprobarlo.</source>
        <translation>Saved in the draft. It takes effect when the administrator approves it.</translation>
    </message>
    <message>
        <source>Configuración guardada.</source>
        <translation>Settings saved.</translation>
    </message>
    <message>
        <source>guardar la ficha en el borrador</source>
        <translation>save the details in the draft</translation>
    </message>
    <message>
        <source>Este curso tiene cambios en revisión: la ficha se edita en el borrador (o descartalo o aprobalo primero).</source>
        <translation>This course has changes in review: its details are edited in the draft (or discard or approve the draft first).</translation>
    </message>
    <message>
        <source>guardar la configuración de calificaciones</source>
        <translation>save the grading settings</translation>
    </message>
    <message>
        <source>Calificaciones guardadas.</source>
        <translation>Grading settings saved.</translation>
    </message>
    <message>
        <source>La escala quedó incoherente: la nota para aprobar tiene que ser mayor que la de &quot;a corrección&quot;.</source>
        <translation>The scale makes no sense: the passing grade has to be higher than the one for “to be corrected”.</translation>
    </message>
    <message>
        <source>No se pudo guardar el modo de progresión: sin permisos para editar este curso.</source>
        <translation>The progression mode couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
    <message>
        <source>No se pudo guardar el modo obligatorio: sin permisos para editar este curso.</source>
        <translation>The required mode couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
    <message>
        <source>No se pudo guardar el tipo de contenido: sin permisos para editar este curso.</source>
        <translation>The kind of content couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
    <message>
        <source>No se pudo guardar la ficha: sin permisos para editar este curso.</source>
        <translation>The course&apos;s details couldn&apos;t be saved: you aren&apos;t allowed to edit this course.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>There are enrolled students already: the content model can&apos;t be changed.</translation>
    </message>
    <message>
        <source>Guardado. El nombre, la descripción y la modalidad esperan a que se apruebe el borrador; lo demás ya cambió.</source>
        <translation>Saved. The name, description and format wait in the draft for approval; the rest has changed already.</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>You have offered this course to an institution: until it answers, or you withdraw the offer, nothing changes.</translation>
    </message>
</context>
<context>
    <name>CourseSettingsDialog</name>
    <message>
        <source>Configuración del curso</source>
        <translation>Course settings</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>No se pudo cargar la configuración</source>
        <translation>The settings couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Calificaciones</source>
        <translation>Grades</translation>
    </message>
    <message>
        <source>Ahora no se puede cambiar. Si el curso está publicado, empezá un borrador; si está en revisión, esperá la respuesta.</source>
        <translation>This can&apos;t be changed now. If the course is published, start a draft; if it is in review, wait for the answer.</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Modalidad</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Asincrónica</source>
        <translation>Self-paced</translation>
    </message>
    <message>
        <source>Cada alumno avanza a su ritmo.</source>
        <translation>Each student goes on at their own pace.</translation>
    </message>
    <message>
        <source>Sincrónica</source>
        <translation>Live</translation>
    </message>
    <message>
        <source>Con clases en vivo, en días y horarios fijos.</source>
        <translation>With live classes at fixed times.</translation>
    </message>
    <message>
        <source>Híbrida</source>
        <translation>Hybrid</translation>
    </message>
    <message>
        <source>Con clases en vivo y contenido para ver cuando quieran.</source>
        <translation>With live classes, and content to watch at any time.</translation>
    </message>
    <message>
        <source>Cómo se recorre</source>
        <translation>How students go through it</translation>
    </message>
    <message>
        <source>Libre</source>
        <translation>Any order</translation>
    </message>
    <message>
        <source>Los alumnos abren los pasos en el orden que quieran.</source>
        <translation>Students open the steps in any order.</translation>
    </message>
    <message>
        <source>En orden</source>
        <translation>In order</translation>
    </message>
    <message>
        <source>Cada paso se abre al completar el anterior.</source>
        <translation>Each step opens once the one before it is done.</translation>
    </message>
    <message>
        <source>En orden, sin adelantar videos</source>
        <translation>In order, without skipping through videos</translation>
    </message>
    <message>
        <source>Además, los videos se miran enteros.</source>
        <translation>Videos also have to be watched in full.</translation>
    </message>
    <message>
        <source>Cómo se califican los trabajos prácticos</source>
        <translation>How assignments are graded</translation>
    </message>
    <message>
        <source>Por resultado</source>
        <translation>By result</translation>
    </message>
    <message>
        <source>Aprobado, a corregir o desaprobado.</source>
        <translation>Passed, to be corrected or failed.</translation>
    </message>
    <message>
        <source>Con nota</source>
        <translation>With a grade</translation>
    </message>
    <message>
        <source>De 0 a 100. La nota decide el resultado.</source>
        <translation>From 0 to 100. The grade decides the result.</translation>
    </message>
    <message>
        <source>Nota para aprobar</source>
        <translation>Passing grade</translation>
    </message>
    <message>
        <source>Nota mínima para &quot;a corrección&quot;</source>
        <translation>Lowest grade for &quot;to be corrected&quot;</translation>
    </message>
    <message>
        <source>Reentregas sin límite</source>
        <translation>Unlimited resubmissions</translation>
    </message>
    <message>
        <source>Los alumnos pueden volver a entregar un trabajo a corregir todas las veces que haga falta.</source>
        <translation>Students can hand in an assignment to be corrected as many times as needed.</translation>
    </message>
    <message>
        <source>Cantidad de reentregas</source>
        <translation>Number of resubmissions</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificate</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>You have offered this course to an institution: until it answers, or you withdraw the offer, nothing changes.</translation>
    </message>
</context>
<context>
    <name>StepTypes</name>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Article</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message>
        <source>Descargable</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Live class</translation>
    </message>
    <message>
        <source>Videoconferencia</source>
        <translation>Video conference</translation>
    </message>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>Encuesta</source>
        <translation>Survey</translation>
    </message>
    <message>
        <source>Recurso</source>
        <translation>Resource</translation>
    </message>
</context>
</TS>
