<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PlayerBridge</name>
    <message>
        <source>No se pudieron leer tus respuestas. Probá de nuevo.</source>
        <translation>Your answers couldn&apos;t be read. Try again.</translation>
    </message>
    <message>
        <source>El asistente todavía no está disponible.</source>
        <translation>The assistant isn&apos;t available yet.</translation>
    </message>
    <message>
        <source>Este trabajo práctico no está disponible.</source>
        <translation>This assignment isn&apos;t available.</translation>
    </message>
    <message>
        <source>No se pudo abrir el perfil del instructor.</source>
        <translation>The instructor&apos;s profile couldn&apos;t be opened.</translation>
    </message>
    <message>
        <source>Se cortó la conexión. Si el intento ya se registró, al volver a enviar ves su resultado y no gastás otro.</source>
        <translation>The connection was lost. If the attempt was recorded already, sending again shows its result and uses no other one.</translation>
    </message>
</context>
<context>
    <name>PlayerFiles</name>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos.</source>
        <translation>The files couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Material del curso</source>
        <translation>Course material</translation>
    </message>
    <message>
        <source>No se pudo descargar.</source>
        <translation>It couldn&apos;t be downloaded.</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
    <message>
        <source>Faltan archivos.</source>
        <translation>Some files are missing.</translation>
    </message>
</context>
<context>
    <name>PlayerForum</name>
    <message>
        <source>No se pudo cargar el foro.</source>
        <translation>The forum couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>Tu mensaje en el foro: %1</source>
        <translation>Your message in the forum: %1</translation>
    </message>
    <message>
        <source>Elegí archivos para adjuntar</source>
        <translation>Choose files to attach</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Choose an image</translation>
    </message>
    <message>
        <source>No se pudieron cargar los mensajes.</source>
        <translation>The messages couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>La respuesta es demasiado larga.</source>
        <translation>The reply is too long.</translation>
    </message>
</context>
<context>
    <name>PlayerTexts</name>
    <message>
        <source>Minimizar</source>
        <translation>Minimise</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximise</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restore</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Instructor verificado</source>
        <translation>Verified instructor</translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Course content</translation>
    </message>
    <message>
        <source>Posición del video</source>
        <translation>Position in the video</translation>
    </message>
    <message>
        <source>Volumen</source>
        <translation>Volume</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Course</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Forum</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Files</translation>
    </message>
    <message>
        <source>Enlaces</source>
        <translation>Links</translation>
    </message>
    <message>
        <source>Asistente</source>
        <translation>Assistant</translation>
    </message>
    <message>
        <source>Próximamente</source>
        <translation>Coming soon</translation>
    </message>
    <message>
        <source>Pronto vas a poder hacerle preguntas sobre el curso a un asistente.</source>
        <translation>Soon you&apos;ll be able to ask an assistant about the course.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Article</translation>
    </message>
    <message>
        <source>Recurso</source>
        <translation>Resource</translation>
    </message>
    <message>
        <source>Descarga</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Quiz</translation>
    </message>
    <message>
        <source>Videoconferencia</source>
        <translation>Video conference</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Live class</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Finalizar</source>
        <translation>Finish</translation>
    </message>
    <message>
        <source>Paso anterior</source>
        <translation>Previous step</translation>
    </message>
    <message>
        <source>Paso siguiente</source>
        <translation>Next step</translation>
    </message>
    <message>
        <source>Paso {n}</source>
        <translation>Step {n}</translation>
    </message>
    <message>
        <source>Completado</source>
        <translation>Completed</translation>
    </message>
    <message>
        <source>Marcar como completado</source>
        <translation>Mark as completed</translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Required</translation>
    </message>
    <message>
        <source>Bloqueado</source>
        <translation>Locked</translation>
    </message>
    <message>
        <source>Primero entregá «{title}».</source>
        <translation>First hand in “{title}”.</translation>
    </message>
    <message>
        <source>Primero aprobá «{title}».</source>
        <translation>First pass “{title}”.</translation>
    </message>
    <message>
        <source>Primero completá «{title}».</source>
        <translation>First complete “{title}”.</translation>
    </message>
    <message>
        <source>Entrega pendiente</source>
        <translation>Not handed in yet</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Handed in</translation>
    </message>
    <message>
        <source>Se completa al entregarlo</source>
        <translation>Completed when you hand it in</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Passed</translation>
    </message>
    <message>
        <source>Se completa al aprobarlo</source>
        <translation>Completed when you pass it</translation>
    </message>
    <message>
        <source>Se completa al ver el {pct} %</source>
        <translation>Completed after watching {pct}%</translation>
    </message>
    <message>
        <source>Este contenido todavía no está disponible. Volvé a intentarlo en un rato.</source>
        <translation>This content isn&apos;t available yet. Try again in a while.</translation>
    </message>
    <message>
        <source>Terminaste «{title}»</source>
        <translation>You finished “{title}”</translation>
    </message>
    <message>
        <source>Volver a ver</source>
        <translation>Watch again</translation>
    </message>
    <message>
        <source>¿Te resultó útil este video?</source>
        <translation>Was this video useful?</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No mucho</source>
        <translation>Not much</translation>
    </message>
    <message>
        <source>Seguir con el curso</source>
        <translation>Continue the course</translation>
    </message>
    <message>
        <source>Podés adelantar solo hasta donde ya viste.</source>
        <translation>You can only skip ahead to where you have already watched.</translation>
    </message>
    <message>
        <source>Seguís desde {time}</source>
        <translation>Continuing from {time}</translation>
    </message>
    <message>
        <source>Ver desde el comienzo</source>
        <translation>Watch from the beginning</translation>
    </message>
    <message>
        <source>Mono</source>
        <translation>Mono</translation>
    </message>
    <message>
        <source>Estéreo</source>
        <translation>Stereo</translation>
    </message>
    <message>
        <source>En mono, los dos oídos escuchan todo</source>
        <translation>In mono, both ears hear everything</translation>
    </message>
    <message>
        <source>El video no existe, está archivado o no terminó de procesarse.</source>
        <translation>The video doesn&apos;t exist, is archived or hasn&apos;t finished processing.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video por un problema de conexión.</source>
        <translation>The video couldn&apos;t be loaded because of a connection problem.</translation>
    </message>
    <message>
        <source>El video no pudo comenzar.</source>
        <translation>The video couldn&apos;t start.</translation>
    </message>
    <message>
        <source>El video se está preparando ({status}).</source>
        <translation>The video is being prepared ({status}).</translation>
    </message>
    <message>
        <source>El video no se pudo procesar ({status}).</source>
        <translation>The video couldn&apos;t be processed ({status}).</translation>
    </message>
    <message>
        <source>Este enlace no es de un servicio de video compatible.</source>
        <translation>This link isn&apos;t from a supported video service.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Revisá tu conexión y probá de nuevo.</source>
        <translation>The video couldn&apos;t be loaded. Check your connection and try again.</translation>
    </message>
    <message>
        <source>Tu acceso a este curso venció.</source>
        <translation>Your access to this course has ended.</translation>
    </message>
    <message>
        <source>Código para soporte: {code}</source>
        <translation>Code for support: {code}</translation>
    </message>
    <message>
        <source>Este contenido no está disponible en este momento.</source>
        <translation>This content isn&apos;t available right now.</translation>
    </message>
    <message>
        <source>Preparando el contenido…</source>
        <translation>Preparing the content…</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Probando de nuevo…</source>
        <translation>Trying again…</translation>
    </message>
    <message>
        <source>Reproducir</source>
        <translation>Play</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pause</translation>
    </message>
    <message>
        <source>Silenciar</source>
        <translation>Mute</translation>
    </message>
    <message>
        <source>Activar el sonido</source>
        <translation>Unmute</translation>
    </message>
    <message>
        <source>Calidad</source>
        <translation>Quality</translation>
    </message>
    <message>
        <source>Automática</source>
        <translation>Automatic</translation>
    </message>
    <message>
        <source>Este video tiene una sola calidad</source>
        <translation>This video has only one quality</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>Full screen</translation>
    </message>
    <message>
        <source>Salir de pantalla completa</source>
        <translation>Exit full screen</translation>
    </message>
    <message>
        <source>Este artículo todavía no tiene contenido.</source>
        <translation>This article has no content yet.</translation>
    </message>
    <message>
        <source>Este trabajo práctico no tiene consigna escrita.</source>
        <translation>This assignment has no written instructions.</translation>
    </message>
    <message>
        <source>Lo dejaste para más adelante. Tenés que entregarlo para obtener el certificado.</source>
        <translation>You left it for later. You have to hand it in to get the certificate.</translation>
    </message>
    <message>
        <source>Lo dejaste para más adelante. Podés entregarlo cuando quieras.</source>
        <translation>You left it for later. You can hand it in whenever you like.</translation>
    </message>
    <message>
        <source>¿Todavía no lo tenés listo?</source>
        <translation>Not ready yet?</translation>
    </message>
    <message>
        <source>Entregar más adelante</source>
        <translation>Hand in later</translation>
    </message>
    <message>
        <source>Podés seguir con el curso, pero tenés que entregarlo para obtener el certificado.</source>
        <translation>You can go on with the course, but you have to hand it in to get the certificate.</translation>
    </message>
    <message>
        <source>Podés seguir con el curso y entregarlo cuando quieras.</source>
        <translation>You can go on with the course and hand it in whenever you like.</translation>
    </message>
    <message>
        <source>Entregar trabajo</source>
        <translation>Hand in the assignment</translation>
    </message>
    <message>
        <source>La entrega se abre en la ventana principal de Tavello.</source>
        <translation>You hand it in from Tavello&apos;s main window.</translation>
    </message>
    <message>
        <source>{date}, {time} h</source>
        <translation>{date}, {time}</translation>
    </message>
    <message>
        <source>Está por comenzar</source>
        <translation>About to start</translation>
    </message>
    <message>
        <source>Comienza en menos de un minuto</source>
        <translation>Starts in less than a minute</translation>
    </message>
    <message>
        <source>Comienza en {time}</source>
        <translation>Starts in {time}</translation>
    </message>
    <message>
        <source>{n} día</source>
        <translation>{n} day</translation>
    </message>
    <message>
        <source>{n} días</source>
        <translation>{n} days</translation>
    </message>
    <message>
        <source>{n} hora</source>
        <translation>{n} hour</translation>
    </message>
    <message>
        <source>{n} horas</source>
        <translation>{n} hours</translation>
    </message>
    <message>
        <source>{n} minuto</source>
        <translation>{n} minute</translation>
    </message>
    <message>
        <source>{n} minutos</source>
        <translation>{n} minutes</translation>
    </message>
    <message>
        <source>Todavía no hay fecha para este encuentro.</source>
        <translation>There is no date for this session yet.</translation>
    </message>
    <message>
        <source>Próximo encuentro</source>
        <translation>Next session</translation>
    </message>
    <message>
        <source>por {provider}</source>
        <translation>on {provider}</translation>
    </message>
    <message>
        <source>Recordarme</source>
        <translation>Remind me</translation>
    </message>
    <message>
        <source>Agregar al calendario</source>
        <translation>Add to calendar</translation>
    </message>
    <message>
        <source>Antes del encuentro</source>
        <translation>Before the session</translation>
    </message>
    <message>
        <source>En vivo</source>
        <translation>Live</translation>
    </message>
    <message>
        <source>El encuentro es por {provider}.</source>
        <translation>The session is on {provider}.</translation>
    </message>
    <message>
        <source>Entrar</source>
        <translation>Join</translation>
    </message>
    <message>
        <source>Se abre fuera de Tavello.</source>
        <translation>Opens outside Tavello.</translation>
    </message>
    <message>
        <source>Código de acceso</source>
        <translation>Passcode</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notes</translation>
    </message>
    <message>
        <source>El encuentro ocurre en un servicio externo, con sus propias condiciones.</source>
        <translation>The session takes place on an external service, with its own terms.</translation>
    </message>
    <message>
        <source>Finalizado</source>
        <translation>Finished</translation>
    </message>
    <message>
        <source>Grabación del {date}</source>
        <translation>Recording of {date}</translation>
    </message>
    <message>
        <source>Este encuentro no tiene grabación.</source>
        <translation>This session has no recording.</translation>
    </message>
    <message>
        <source>Fecha a confirmar</source>
        <translation>Date to be confirmed</translation>
    </message>
    <message>
        <source>Ver la grabación</source>
        <translation>Watch the recording</translation>
    </message>
    <message>
        <source>La clase terminó.</source>
        <translation>The class has ended.</translation>
    </message>
    <message>
        <source>Esta clase se canceló.</source>
        <translation>This class was cancelled.</translation>
    </message>
    <message>
        <source>Este cuestionario no está disponible.</source>
        <translation>This quiz isn&apos;t available.</translation>
    </message>
    <message>
        <source>Cargando el cuestionario…</source>
        <translation>Loading the quiz…</translation>
    </message>
    <message>
        <source>El servidor no responde. Probá de nuevo en un momento.</source>
        <translation>The server isn&apos;t responding. Try again in a moment.</translation>
    </message>
    <message>
        <source>Se aprueba con {pct} %</source>
        <translation>Passing grade: {pct}%</translation>
    </message>
    <message>
        <source>{used} de {max} intentos usados</source>
        <translation>{used} of {max} attempts used</translation>
    </message>
    <message>
        <source>Intentos ilimitados</source>
        <translation>Unlimited attempts</translation>
    </message>
    <message>
        <source>Mejor resultado: {pct} %</source>
        <translation>Best result: {pct}%</translation>
    </message>
    <message>
        <source>Ya aprobaste este cuestionario.</source>
        <translation>You have already passed this quiz.</translation>
    </message>
    <message>
        <source>Volver a hacerlo</source>
        <translation>Take it again</translation>
    </message>
    <message>
        <source>No te quedan intentos.</source>
        <translation>You have no attempts left.</translation>
    </message>
    <message>
        <source>Este cuestionario todavía no tiene preguntas.</source>
        <translation>This quiz has no questions yet.</translation>
    </message>
    <message>
        <source>Puede haber más de una respuesta correcta.</source>
        <translation>There may be more than one right answer.</translation>
    </message>
    <message>
        <source>Escribí un número</source>
        <translation>Write a number</translation>
    </message>
    <message>
        <source>Escribí tu respuesta</source>
        <translation>Write your answer</translation>
    </message>
    <message>
        <source>El instructor lee esta respuesta; no suma puntos.</source>
        <translation>The instructor reads this answer; it doesn&apos;t count towards the grade.</translation>
    </message>
    <message>
        <source>No suma puntos</source>
        <translation>Doesn&apos;t count towards the grade</translation>
    </message>
    <message>
        <source>Enviar respuestas</source>
        <translation>Send answers</translation>
    </message>
    <message>
        <source>Te falta responder una pregunta.</source>
        <translation>One question has no answer yet.</translation>
    </message>
    <message>
        <source>Te falta responder {n} preguntas.</source>
        <translation>{n} questions have no answer yet.</translation>
    </message>
    <message>
        <source>Para enviar igual, presioná otra vez.</source>
        <translation>Press again to send anyway.</translation>
    </message>
    <message>
        <source>Corrigiendo…</source>
        <translation>Grading…</translation>
    </message>
    <message>
        <source>¡Aprobaste!</source>
        <translation>You passed!</translation>
    </message>
    <message>
        <source>No llegaste al {pct} %</source>
        <translation>You didn&apos;t reach {pct}%</translation>
    </message>
    <message>
        <source>{score} de {total} puntos</source>
        <translation>{score} of {total} points</translation>
    </message>
    <message>
        <source>Te queda un intento.</source>
        <translation>You have one attempt left.</translation>
    </message>
    <message>
        <source>Te quedan {n} intentos.</source>
        <translation>You have {n} attempts left.</translation>
    </message>
    <message>
        <source>Repasá el contenido antes de volver a intentarlo.</source>
        <translation>Go over the content before you try again.</translation>
    </message>
    <message>
        <source>Intentar de nuevo</source>
        <translation>Try again</translation>
    </message>
    <message>
        <source>Algo salió mal. Probá de nuevo.</source>
        <translation>Something went wrong. Try again.</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>file</translation>
    </message>
    <message>
        <source>No se pudo cargar la imagen. Reintentar</source>
        <translation>The image couldn&apos;t be loaded. Try again</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Loading image…</translation>
    </message>
    <message>
        <source>Este paso no tiene archivos.</source>
        <translation>This step has no files.</translation>
    </message>
    <message>
        <source>Cargando archivos…</source>
        <translation>Loading files…</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Descargando</source>
        <translation>Downloading</translation>
    </message>
    <message>
        <source>Descargar todo</source>
        <translation>Download all</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Show in folder</translation>
    </message>
    <message>
        <source>Guardado en Descargas</source>
        <translation>Saved to Downloads</translation>
    </message>
    <message>
        <source>archivos</source>
        <translation>files</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>This folder is empty.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos.</source>
        <translation>The files couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>No se pudo descargar.</source>
        <translation>It couldn&apos;t be downloaded.</translation>
    </message>
    <message>
        <source>Archivos del curso</source>
        <translation>Course files</translation>
    </message>
    <message>
        <source>Todo lo que podés descargar, en un solo lugar.</source>
        <translation>Everything you can download, in one place.</translation>
    </message>
    <message>
        <source>Buscar archivos</source>
        <translation>Search files</translation>
    </message>
    <message>
        <source>Este curso no tiene archivos.</source>
        <translation>This course has no files.</translation>
    </message>
    <message>
        <source>Ningún archivo coincide con tu búsqueda.</source>
        <translation>No file matches your search.</translation>
    </message>
    <message>
        <source>Sitios que el instructor recomienda. Se abren en tu navegador.</source>
        <translation>Sites that the instructor recommends. They open in your browser.</translation>
    </message>
    <message>
        <source>Buscar enlaces</source>
        <translation>Search links</translation>
    </message>
    <message>
        <source>Este curso no tiene enlaces.</source>
        <translation>This course has no links.</translation>
    </message>
    <message>
        <source>Ningún enlace coincide con tu búsqueda.</source>
        <translation>No link matches your search.</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Alejar</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Ajustar a la ventana</source>
        <translation>Fit to window</translation>
    </message>
    <message>
        <source>Centro autorizado</source>
        <translation>Authorised centre</translation>
    </message>
    <message>
        <source>Tavello verificó estas acreditaciones con cada empresa.</source>
        <translation>Tavello has verified these accreditations with each company.</translation>
    </message>
    <message>
        <source>Consultar a soporte</source>
        <translation>Ask support</translation>
    </message>
    <message>
        <source>Abrimos el soporte en la ventana principal.</source>
        <translation>We opened support in the main window.</translation>
    </message>
    <message>
        <source>{pct} %</source>
        <translation>{pct}%</translation>
    </message>
    <message>
        <source>No se pudo guardar tu avance en el último paso. Revisá tu conexión y reintentá.</source>
        <translation>Your progress in the last step couldn&apos;t be saved. Check your connection and try again.</translation>
    </message>
    <message>
        <source>No se pudo guardar tu avance en los últimos {n} pasos. Revisá tu conexión y reintentá.</source>
        <translation>Your progress in the last {n} steps couldn&apos;t be saved. Check your connection and try again.</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Mis consultas</source>
        <translation>My questions</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Unanswered</translation>
    </message>
    <message>
        <source>Consultas: {n}</source>
        <translation>Questions: {n}</translation>
    </message>
    <message>
        <source>Sin responder: {n}</source>
        <translation>Unanswered: {n}</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Search</translation>
    </message>
    <message>
        <source>Buscar en el foro</source>
        <translation>Search the forum</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Refresh</translation>
    </message>
    <message>
        <source>No se pudo cargar el foro.</source>
        <translation>The forum couldn&apos;t be loaded.</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado.</source>
        <translation>This course&apos;s forum is switched off.</translation>
    </message>
    <message>
        <source>No tenés acceso al foro de este curso.</source>
        <translation>You don&apos;t have access to this course&apos;s forum.</translation>
    </message>
    <message>
        <source>Todavía no hay consultas</source>
        <translation>There are no questions yet</translation>
    </message>
    <message>
        <source>Hacé la primera: la ven tu instructor y tus compañeros.</source>
        <translation>Ask the first one: your instructor and your classmates will see it.</translation>
    </message>
    <message>
        <source>Acá vas a ver lo que pregunten tus alumnos.</source>
        <translation>What your students ask will appear here.</translation>
    </message>
    <message>
        <source>Nada coincide con «{q}»</source>
        <translation>Nothing matches “{q}”</translation>
    </message>
    <message>
        <source>No queda nada sin responder</source>
        <translation>Everything has been answered</translation>
    </message>
    <message>
        <source>Todavía no preguntaste nada</source>
        <translation>You haven&apos;t asked anything yet</translation>
    </message>
    <message>
        <source>Escribí tu consulta abajo.</source>
        <translation>Write your question below.</translation>
    </message>
    <message>
        <source>No hay consultas en esta categoría</source>
        <translation>There are no questions in this category</translation>
    </message>
    <message>
        <source>Escribí tu consulta…</source>
        <translation>Write your question…</translation>
    </message>
    <message>
        <source>Escribí una publicación para todo el curso…</source>
        <translation>Write a post for the whole course…</translation>
    </message>
    <message>
        <source>Escribí tu respuesta…</source>
        <translation>Write your reply…</translation>
    </message>
    <message>
        <source>Agregá más información…</source>
        <translation>Add more information…</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>Agregar información</source>
        <translation>Add details</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Publicando…</source>
        <translation>Posting…</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Escribí algo antes de enviar.</source>
        <translation>Write something before sending.</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el alto</source>
        <translation>Drag to change the height</translation>
    </message>
    <message>
        <source>Quitar {name}</source>
        <translation>Remove {name}</translation>
    </message>
    <message>
        <source>Vos</source>
        <translation>You</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instructor</translation>
    </message>
    <message>
        <source>Ver más</source>
        <translation>Show more</translation>
    </message>
    <message>
        <source>Ver menos</source>
        <translation>Show less</translation>
    </message>
    <message>
        <source>Ver 1 respuesta</source>
        <translation>Show 1 reply</translation>
    </message>
    <message>
        <source>Ver {n} respuestas</source>
        <translation>Show {n} replies</translation>
    </message>
    <message>
        <source>Más opciones</source>
        <translation>More options</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Hide</translation>
    </message>
    <message>
        <source>Volver a mostrar</source>
        <translation>Show again</translation>
    </message>
    <message>
        <source>Mensaje oculto</source>
        <translation>Hidden message</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Delete question</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message>
        <source>Categoría nueva</source>
        <translation>New category</translation>
    </message>
    <message>
        <source>Nombre de la categoría</source>
        <translation>Name of the category</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Resuelta</source>
        <translation>Resolved</translation>
    </message>
    <message>
        <source>Esta consulta está resuelta.</source>
        <translation>This question is resolved.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>This question is closed.</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>The question was closed while you were writing: your reply wasn&apos;t sent.</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Mark as resolved</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reopen</translation>
    </message>
    <message>
        <source>Adjuntar archivos</source>
        <translation>Attach files</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>Heading</translation>
    </message>
    <message>
        <source>Subtítulo</source>
        <translation>Subheading</translation>
    </message>
    <message>
        <source>Lista numerada</source>
        <translation>Numbered list</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>Bulleted list</translation>
    </message>
    <message>
        <source>Cita</source>
        <translation>Quote</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Image</translation>
    </message>
    <message>
        <source>Abrir:</source>
        <translation>Open:</translation>
    </message>
    <message>
        <source>Enlace:</source>
        <translation>Link:</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Change</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el tamaño</source>
        <translation>Drag to change the size</translation>
    </message>
    <message>
        <source>No se pudo agregar la imagen.</source>
        <translation>The image couldn&apos;t be added.</translation>
    </message>
    <message>
        <source>Consulta nueva</source>
        <translation>New question</translation>
    </message>
    <message>
        <source>Para seguir una conversación, respondé en ella.</source>
        <translation>To go on with a conversation, reply in it.</translation>
    </message>
    <message>
        <source>Publicación nueva</source>
        <translation>New post</translation>
    </message>
    <message>
        <source>Para contestarle a alguien, respondé en su consulta.</source>
        <translation>To answer somebody, reply to their question.</translation>
    </message>
    <message>
        <source>Así lo ven los alumnos. Tus respuestas no se guardan.</source>
        <translation>This is what students see. Your answers aren&apos;t saved.</translation>
    </message>
    <message>
        <source>Cómo participar</source>
        <translation>How to take part</translation>
    </message>
    <message>
        <source>Volvió para corregir</source>
        <translation>Came back for corrections</translation>
    </message>
    <message>
        <source>Capítulo {n}</source>
        <translation>Chapter {n}</translation>
    </message>
    <message>
        <source>Pasos completados</source>
        <translation>Steps completed</translation>
    </message>
    <message>
        <source>{pct} % de los pasos</source>
        <translation>{pct}% of steps</translation>
    </message>
    <message>
        <source>Ver tu entrega</source>
        <translation>See your submission</translation>
    </message>
    <message>
        <source>{score} de 1 punto</source>
        <translation>{score} of 1 point</translation>
    </message>
    <message>
        <source>Los alumnos dejan de verla y no se puede recuperar. Quienes moderan el foro todavía la pueden leer.</source>
        <translation>Students no longer see it and it can&apos;t be brought back. Those who moderate the forum can still read it.</translation>
    </message>
    <message>
        <source>En la vista previa este botón no hace nada: es para los alumnos.</source>
        <translation>In the preview this button does nothing: it is for students.</translation>
    </message>
</context>
</TS>
