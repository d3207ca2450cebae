<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PlayerBridge</name>
    <message>
        <source>No se pudieron leer tus respuestas. Probá de nuevo.</source>
        <translation>Não foi possível ler suas respostas. Tente de novo.</translation>
    </message>
    <message>
        <source>El asistente todavía no está disponible.</source>
        <translation>O assistente ainda não está disponível.</translation>
    </message>
    <message>
        <source>Este trabajo práctico no está disponible.</source>
        <translation>Este trabalho prático não está disponível.</translation>
    </message>
    <message>
        <source>No se pudo abrir el perfil del instructor.</source>
        <translation>Não foi possível abrir o perfil do instrutor.</translation>
    </message>
    <message>
        <source>Se cortó la conexión. Si el intento ya se registró, al volver a enviar ves su resultado y no gastás otro.</source>
        <translation>A conexão caiu. Se a tentativa já foi registrada, ao enviar de novo você vê o resultado dela e não gasta outra.</translation>
    </message>
</context>
<context>
    <name>PlayerFiles</name>
    <message>
        <source>Paso %1</source>
        <translation>Etapa %1</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos.</source>
        <translation>Não foi possível carregar os arquivos.</translation>
    </message>
    <message>
        <source>Material del curso</source>
        <translation>Material do curso</translation>
    </message>
    <message>
        <source>No se pudo descargar.</source>
        <translation>Não foi possível baixar.</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
    <message>
        <source>Faltan archivos.</source>
        <translation>Faltam arquivos.</translation>
    </message>
</context>
<context>
    <name>PlayerForum</name>
    <message>
        <source>No se pudo cargar el foro.</source>
        <translation>Não foi possível carregar o fórum.</translation>
    </message>
    <message>
        <source>Tu mensaje en el foro: %1</source>
        <translation>Sua mensagem no fórum: %1</translation>
    </message>
    <message>
        <source>Elegí archivos para adjuntar</source>
        <translation>Escolha arquivos para anexar</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>Elegí una imagen</source>
        <translation>Escolha uma imagem</translation>
    </message>
    <message>
        <source>No se pudieron cargar los mensajes.</source>
        <translation>Não foi possível carregar as mensagens.</translation>
    </message>
    <message>
        <source>La respuesta es demasiado larga.</source>
        <translation>A resposta é longa demais.</translation>
    </message>
</context>
<context>
    <name>PlayerTexts</name>
    <message>
        <source>Minimizar</source>
        <translation>Minimizar</translation>
    </message>
    <message>
        <source>Maximizar</source>
        <translation>Maximizar</translation>
    </message>
    <message>
        <source>Restaurar</source>
        <translation>Restaurar</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Prévia</translation>
    </message>
    <message>
        <source>Instructor verificado</source>
        <translation>Instrutor verificado</translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Conteúdo do curso</translation>
    </message>
    <message>
        <source>Posición del video</source>
        <translation>Posição no vídeo</translation>
    </message>
    <message>
        <source>Volumen</source>
        <translation>Volume</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Enlaces</source>
        <translation>Links</translation>
    </message>
    <message>
        <source>Asistente</source>
        <translation>Assistente</translation>
    </message>
    <message>
        <source>Próximamente</source>
        <translation>Em breve</translation>
    </message>
    <message>
        <source>Pronto vas a poder hacerle preguntas sobre el curso a un asistente.</source>
        <translation>Em breve você vai poder tirar dúvidas sobre o curso com um assistente.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Artículo</source>
        <translation>Artigo</translation>
    </message>
    <message>
        <source>Recurso</source>
        <translation>Recurso</translation>
    </message>
    <message>
        <source>Descarga</source>
        <translation>Download</translation>
    </message>
    <message>
        <source>Cuestionario</source>
        <translation>Questionário</translation>
    </message>
    <message>
        <source>Videoconferencia</source>
        <translation>Videoconferência</translation>
    </message>
    <message>
        <source>Clase en vivo</source>
        <translation>Aula ao vivo</translation>
    </message>
    <message>
        <source>Trabajo práctico</source>
        <translation>Trabalho prático</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
    <message>
        <source>Finalizar</source>
        <translation>Finalizar</translation>
    </message>
    <message>
        <source>Paso anterior</source>
        <translation>Etapa anterior</translation>
    </message>
    <message>
        <source>Paso siguiente</source>
        <translation>Próxima etapa</translation>
    </message>
    <message>
        <source>Paso {n}</source>
        <translation>Etapa {n}</translation>
    </message>
    <message>
        <source>Completado</source>
        <translation>Concluído</translation>
    </message>
    <message>
        <source>Marcar como completado</source>
        <translation>Marcar como concluído</translation>
    </message>
    <message>
        <source>Obligatorio</source>
        <translation>Obrigatório</translation>
    </message>
    <message>
        <source>Bloqueado</source>
        <translation>Bloqueado</translation>
    </message>
    <message>
        <source>Primero entregá «{title}».</source>
        <translation>Primeiro entregue “{title}”.</translation>
    </message>
    <message>
        <source>Primero aprobá «{title}».</source>
        <translation>Primeiro seja aprovado em “{title}”.</translation>
    </message>
    <message>
        <source>Primero completá «{title}».</source>
        <translation>Primeiro conclua “{title}”.</translation>
    </message>
    <message>
        <source>Entrega pendiente</source>
        <translation>Entrega pendente</translation>
    </message>
    <message>
        <source>Entregado</source>
        <translation>Entregue</translation>
    </message>
    <message>
        <source>Se completa al entregarlo</source>
        <translation>Concluído quando você entregar</translation>
    </message>
    <message>
        <source>Aprobado</source>
        <translation>Aprovado</translation>
    </message>
    <message>
        <source>Se completa al aprobarlo</source>
        <translation>Concluído quando você for aprovado</translation>
    </message>
    <message>
        <source>Se completa al ver el {pct} %</source>
        <translation>Concluído ao assistir {pct}%</translation>
    </message>
    <message>
        <source>Este contenido todavía no está disponible. Volvé a intentarlo en un rato.</source>
        <translation>Este conteúdo ainda não está disponível. Tente de novo daqui a pouco.</translation>
    </message>
    <message>
        <source>Terminaste «{title}»</source>
        <translation>Você terminou “{title}”</translation>
    </message>
    <message>
        <source>Volver a ver</source>
        <translation>Assistir de novo</translation>
    </message>
    <message>
        <source>¿Te resultó útil este video?</source>
        <translation>Este vídeo foi útil?</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Sim</translation>
    </message>
    <message>
        <source>No mucho</source>
        <translation>Não muito</translation>
    </message>
    <message>
        <source>Seguir con el curso</source>
        <translation>Continuar o curso</translation>
    </message>
    <message>
        <source>Podés adelantar solo hasta donde ya viste.</source>
        <translation>Você só pode avançar até onde já assistiu.</translation>
    </message>
    <message>
        <source>Seguís desde {time}</source>
        <translation>Continuando de {time}</translation>
    </message>
    <message>
        <source>Ver desde el comienzo</source>
        <translation>Assistir desde o início</translation>
    </message>
    <message>
        <source>Mono</source>
        <translation>Mono</translation>
    </message>
    <message>
        <source>Estéreo</source>
        <translation>Estéreo</translation>
    </message>
    <message>
        <source>En mono, los dos oídos escuchan todo</source>
        <translation>Em mono, os dois ouvidos escutam tudo</translation>
    </message>
    <message>
        <source>El video no existe, está archivado o no terminó de procesarse.</source>
        <translation>O vídeo não existe, está arquivado ou não terminou de ser processado.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video por un problema de conexión.</source>
        <translation>Não foi possível carregar o vídeo por um problema de conexão.</translation>
    </message>
    <message>
        <source>El video no pudo comenzar.</source>
        <translation>O vídeo não conseguiu começar.</translation>
    </message>
    <message>
        <source>El video se está preparando ({status}).</source>
        <translation>O vídeo está sendo preparado ({status}).</translation>
    </message>
    <message>
        <source>El video no se pudo procesar ({status}).</source>
        <translation>Não foi possível processar o vídeo ({status}).</translation>
    </message>
    <message>
        <source>Este enlace no es de un servicio de video compatible.</source>
        <translation>Este link não é de um serviço de vídeo compatível.</translation>
    </message>
    <message>
        <source>No se pudo cargar el video. Revisá tu conexión y probá de nuevo.</source>
        <translation>Não foi possível carregar o vídeo. Verifique sua conexão e tente de novo.</translation>
    </message>
    <message>
        <source>Tu acceso a este curso venció.</source>
        <translation>Seu acesso a este curso terminou.</translation>
    </message>
    <message>
        <source>Código para soporte: {code}</source>
        <translation>Código para o suporte: {code}</translation>
    </message>
    <message>
        <source>Este contenido no está disponible en este momento.</source>
        <translation>Este conteúdo não está disponível no momento.</translation>
    </message>
    <message>
        <source>Preparando el contenido…</source>
        <translation>Preparando o conteúdo…</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Probando de nuevo…</source>
        <translation>Tentando de novo…</translation>
    </message>
    <message>
        <source>Reproducir</source>
        <translation>Reproduzir</translation>
    </message>
    <message>
        <source>Pausar</source>
        <translation>Pausar</translation>
    </message>
    <message>
        <source>Silenciar</source>
        <translation>Silenciar</translation>
    </message>
    <message>
        <source>Activar el sonido</source>
        <translation>Ativar o som</translation>
    </message>
    <message>
        <source>Calidad</source>
        <translation>Qualidade</translation>
    </message>
    <message>
        <source>Automática</source>
        <translation>Automática</translation>
    </message>
    <message>
        <source>Este video tiene una sola calidad</source>
        <translation>Este vídeo tem uma única qualidade</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>Tela cheia</translation>
    </message>
    <message>
        <source>Salir de pantalla completa</source>
        <translation>Sair da tela cheia</translation>
    </message>
    <message>
        <source>Este artículo todavía no tiene contenido.</source>
        <translation>Este artigo ainda não tem conteúdo.</translation>
    </message>
    <message>
        <source>Este trabajo práctico no tiene consigna escrita.</source>
        <translation>Este trabalho prático não tem enunciado.</translation>
    </message>
    <message>
        <source>Lo dejaste para más adelante. Tenés que entregarlo para obtener el certificado.</source>
        <translation>Você deixou para depois. Precisa entregá-lo para obter o certificado.</translation>
    </message>
    <message>
        <source>Lo dejaste para más adelante. Podés entregarlo cuando quieras.</source>
        <translation>Você deixou para depois. Pode entregá-lo quando quiser.</translation>
    </message>
    <message>
        <source>¿Todavía no lo tenés listo?</source>
        <translation>Ainda não está pronto?</translation>
    </message>
    <message>
        <source>Entregar más adelante</source>
        <translation>Entregar mais tarde</translation>
    </message>
    <message>
        <source>Podés seguir con el curso, pero tenés que entregarlo para obtener el certificado.</source>
        <translation>Você pode continuar o curso, mas precisa entregá-lo para obter o certificado.</translation>
    </message>
    <message>
        <source>Podés seguir con el curso y entregarlo cuando quieras.</source>
        <translation>Você pode continuar o curso e entregá-lo quando quiser.</translation>
    </message>
    <message>
        <source>Entregar trabajo</source>
        <translation>Entregar trabalho</translation>
    </message>
    <message>
        <source>La entrega se abre en la ventana principal de Tavello.</source>
        <translation>A entrega se abre na janela principal do Tavello.</translation>
    </message>
    <message>
        <source>{date}, {time} h</source>
        <translation>{date}, {time}</translation>
    </message>
    <message>
        <source>Está por comenzar</source>
        <translation>Está para começar</translation>
    </message>
    <message>
        <source>Comienza en menos de un minuto</source>
        <translation>Começa em menos de um minuto</translation>
    </message>
    <message>
        <source>Comienza en {time}</source>
        <translation>Começa em {time}</translation>
    </message>
    <message>
        <source>{n} día</source>
        <translation>{n} dia</translation>
    </message>
    <message>
        <source>{n} días</source>
        <translation>{n} dias</translation>
    </message>
    <message>
        <source>{n} hora</source>
        <translation>{n} hora</translation>
    </message>
    <message>
        <source>{n} horas</source>
        <translation>{n} horas</translation>
    </message>
    <message>
        <source>{n} minuto</source>
        <translation>{n} minuto</translation>
    </message>
    <message>
        <source>{n} minutos</source>
        <translation>{n} minutos</translation>
    </message>
    <message>
        <source>Todavía no hay fecha para este encuentro.</source>
        <translation>Ainda não há data para este encontro.</translation>
    </message>
    <message>
        <source>Próximo encuentro</source>
        <translation>Próximo encontro</translation>
    </message>
    <message>
        <source>por {provider}</source>
        <translation>por {provider}</translation>
    </message>
    <message>
        <source>Recordarme</source>
        <translation>Lembrar-me</translation>
    </message>
    <message>
        <source>Agregar al calendario</source>
        <translation>Adicionar ao calendário</translation>
    </message>
    <message>
        <source>Antes del encuentro</source>
        <translation>Antes do encontro</translation>
    </message>
    <message>
        <source>En vivo</source>
        <translation>Ao vivo</translation>
    </message>
    <message>
        <source>El encuentro es por {provider}.</source>
        <translation>O encontro é por {provider}.</translation>
    </message>
    <message>
        <source>Entrar</source>
        <translation>Entrar</translation>
    </message>
    <message>
        <source>Se abre fuera de Tavello.</source>
        <translation>Abre fora do Tavello.</translation>
    </message>
    <message>
        <source>Código de acceso</source>
        <translation>Código de acesso</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>Notas</translation>
    </message>
    <message>
        <source>El encuentro ocurre en un servicio externo, con sus propias condiciones.</source>
        <translation>O encontro acontece em um serviço externo, com suas próprias condições.</translation>
    </message>
    <message>
        <source>Finalizado</source>
        <translation>Finalizado</translation>
    </message>
    <message>
        <source>Grabación del {date}</source>
        <translation>Gravação de {date}</translation>
    </message>
    <message>
        <source>Este encuentro no tiene grabación.</source>
        <translation>Este encontro não tem gravação.</translation>
    </message>
    <message>
        <source>Fecha a confirmar</source>
        <translation>Data a confirmar</translation>
    </message>
    <message>
        <source>Ver la grabación</source>
        <translation>Ver a gravação</translation>
    </message>
    <message>
        <source>La clase terminó.</source>
        <translation>A aula terminou.</translation>
    </message>
    <message>
        <source>Esta clase se canceló.</source>
        <translation>Esta aula foi cancelada.</translation>
    </message>
    <message>
        <source>Este cuestionario no está disponible.</source>
        <translation>Este questionário não está disponível.</translation>
    </message>
    <message>
        <source>Cargando el cuestionario…</source>
        <translation>Carregando o questionário…</translation>
    </message>
    <message>
        <source>El servidor no responde. Probá de nuevo en un momento.</source>
        <translation>O servidor não responde. Tente de novo em um momento.</translation>
    </message>
    <message>
        <source>Se aprueba con {pct} %</source>
        <translation>Aprovação com {pct}%</translation>
    </message>
    <message>
        <source>{used} de {max} intentos usados</source>
        <translation>{used} de {max} tentativas usadas</translation>
    </message>
    <message>
        <source>Intentos ilimitados</source>
        <translation>Tentativas ilimitadas</translation>
    </message>
    <message>
        <source>Mejor resultado: {pct} %</source>
        <translation>Melhor resultado: {pct}%</translation>
    </message>
    <message>
        <source>Ya aprobaste este cuestionario.</source>
        <translation>Você já foi aprovado neste questionário.</translation>
    </message>
    <message>
        <source>Volver a hacerlo</source>
        <translation>Fazer de novo</translation>
    </message>
    <message>
        <source>No te quedan intentos.</source>
        <translation>Você não tem mais tentativas.</translation>
    </message>
    <message>
        <source>Este cuestionario todavía no tiene preguntas.</source>
        <translation>Este questionário ainda não tem perguntas.</translation>
    </message>
    <message>
        <source>Puede haber más de una respuesta correcta.</source>
        <translation>Pode haver mais de uma resposta correta.</translation>
    </message>
    <message>
        <source>Escribí un número</source>
        <translation>Escreva um número</translation>
    </message>
    <message>
        <source>Escribí tu respuesta</source>
        <translation>Escreva sua resposta</translation>
    </message>
    <message>
        <source>El instructor lee esta respuesta; no suma puntos.</source>
        <translation>O instrutor lê esta resposta; ela não soma pontos.</translation>
    </message>
    <message>
        <source>No suma puntos</source>
        <translation>Não soma pontos</translation>
    </message>
    <message>
        <source>Enviar respuestas</source>
        <translation>Enviar respostas</translation>
    </message>
    <message>
        <source>Te falta responder una pregunta.</source>
        <translation>Falta responder uma pergunta.</translation>
    </message>
    <message>
        <source>Te falta responder {n} preguntas.</source>
        <translation>Falta responder {n} perguntas.</translation>
    </message>
    <message>
        <source>Para enviar igual, presioná otra vez.</source>
        <translation>Para enviar mesmo assim, pressione outra vez.</translation>
    </message>
    <message>
        <source>Corrigiendo…</source>
        <translation>Corrigindo…</translation>
    </message>
    <message>
        <source>¡Aprobaste!</source>
        <translation>Você foi aprovado!</translation>
    </message>
    <message>
        <source>No llegaste al {pct} %</source>
        <translation>Você não chegou a {pct}%</translation>
    </message>
    <message>
        <source>{score} de {total} puntos</source>
        <translation>{score} de {total} pontos</translation>
    </message>
    <message>
        <source>Te queda un intento.</source>
        <translation>Você tem mais uma tentativa.</translation>
    </message>
    <message>
        <source>Te quedan {n} intentos.</source>
        <translation>Você tem mais {n} tentativas.</translation>
    </message>
    <message>
        <source>Repasá el contenido antes de volver a intentarlo.</source>
        <translation>Revise o conteúdo antes de tentar de novo.</translation>
    </message>
    <message>
        <source>Intentar de nuevo</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Algo salió mal. Probá de nuevo.</source>
        <translation>Algo deu errado. Tente de novo.</translation>
    </message>
    <message>
        <source>archivo</source>
        <translation>arquivo</translation>
    </message>
    <message>
        <source>No se pudo cargar la imagen. Reintentar</source>
        <translation>Não foi possível carregar a imagem. Tentar de novo</translation>
    </message>
    <message>
        <source>Cargando imagen…</source>
        <translation>Carregando imagem…</translation>
    </message>
    <message>
        <source>Este paso no tiene archivos.</source>
        <translation>Esta etapa não tem arquivos.</translation>
    </message>
    <message>
        <source>Cargando archivos…</source>
        <translation>Carregando arquivos…</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
    <message>
        <source>Descargando</source>
        <translation>Baixando</translation>
    </message>
    <message>
        <source>Descargar todo</source>
        <translation>Baixar tudo</translation>
    </message>
    <message>
        <source>Mostrar en la carpeta</source>
        <translation>Mostrar na pasta</translation>
    </message>
    <message>
        <source>Guardado en Descargas</source>
        <translation>Salvo em Downloads</translation>
    </message>
    <message>
        <source>archivos</source>
        <translation>arquivos</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>Esta pasta está vazia.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los archivos.</source>
        <translation>Não foi possível carregar os arquivos.</translation>
    </message>
    <message>
        <source>No se pudo descargar.</source>
        <translation>Não foi possível baixar.</translation>
    </message>
    <message>
        <source>Archivos del curso</source>
        <translation>Arquivos do curso</translation>
    </message>
    <message>
        <source>Todo lo que podés descargar, en un solo lugar.</source>
        <translation>Tudo o que você pode baixar, em um só lugar.</translation>
    </message>
    <message>
        <source>Buscar archivos</source>
        <translation>Buscar arquivos</translation>
    </message>
    <message>
        <source>Este curso no tiene archivos.</source>
        <translation>Este curso não tem arquivos.</translation>
    </message>
    <message>
        <source>Ningún archivo coincide con tu búsqueda.</source>
        <translation>Nenhum arquivo corresponde à sua busca.</translation>
    </message>
    <message>
        <source>Sitios que el instructor recomienda. Se abren en tu navegador.</source>
        <translation>Sites que o instrutor recomenda. Abrem no seu navegador.</translation>
    </message>
    <message>
        <source>Buscar enlaces</source>
        <translation>Buscar links</translation>
    </message>
    <message>
        <source>Este curso no tiene enlaces.</source>
        <translation>Este curso não tem links.</translation>
    </message>
    <message>
        <source>Ningún enlace coincide con tu búsqueda.</source>
        <translation>Nenhum link corresponde à sua busca.</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Aumentar o zoom</translation>
    </message>
    <message>
        <source>Alejar</source>
        <translation>Diminuir o zoom</translation>
    </message>
    <message>
        <source>Ajustar a la ventana</source>
        <translation>Ajustar à janela</translation>
    </message>
    <message>
        <source>Centro autorizado</source>
        <translation>Centro autorizado</translation>
    </message>
    <message>
        <source>Tavello verificó estas acreditaciones con cada empresa.</source>
        <translation>O Tavello verificou estas acreditações com cada empresa.</translation>
    </message>
    <message>
        <source>Consultar a soporte</source>
        <translation>Consultar o suporte</translation>
    </message>
    <message>
        <source>Abrimos el soporte en la ventana principal.</source>
        <translation>Abrimos o suporte na janela principal.</translation>
    </message>
    <message>
        <source>{pct} %</source>
        <translation>{pct}%</translation>
    </message>
    <message>
        <source>No se pudo guardar tu avance en el último paso. Revisá tu conexión y reintentá.</source>
        <translation>Não foi possível salvar o seu progresso na última etapa. Verifique a sua conexão e tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo guardar tu avance en los últimos {n} pasos. Revisá tu conexión y reintentá.</source>
        <translation>Não foi possível salvar o seu progresso nas últimas {n} etapas. Verifique a sua conexão e tente de novo.</translation>
    </message>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
    <message>
        <source>Mis consultas</source>
        <translation>Minhas perguntas</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>Todas</translation>
    </message>
    <message>
        <source>Sin responder</source>
        <translation>Sem resposta</translation>
    </message>
    <message>
        <source>Consultas: {n}</source>
        <translation>Perguntas: {n}</translation>
    </message>
    <message>
        <source>Sin responder: {n}</source>
        <translation>Sem resposta: {n}</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Buscar</translation>
    </message>
    <message>
        <source>Buscar en el foro</source>
        <translation>Buscar no fórum</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>No se pudo cargar el foro.</source>
        <translation>Não foi possível carregar o fórum.</translation>
    </message>
    <message>
        <source>El foro de este curso está desactivado.</source>
        <translation>O fórum deste curso está desativado.</translation>
    </message>
    <message>
        <source>No tenés acceso al foro de este curso.</source>
        <translation>Você não tem acesso ao fórum deste curso.</translation>
    </message>
    <message>
        <source>Todavía no hay consultas</source>
        <translation>Ainda não há perguntas</translation>
    </message>
    <message>
        <source>Hacé la primera: la ven tu instructor y tus compañeros.</source>
        <translation>Faça a primeira: seu instrutor e seus colegas vão ver.</translation>
    </message>
    <message>
        <source>Acá vas a ver lo que pregunten tus alumnos.</source>
        <translation>Aqui você verá o que seus alunos perguntarem.</translation>
    </message>
    <message>
        <source>Nada coincide con «{q}»</source>
        <translation>Nada corresponde a “{q}”</translation>
    </message>
    <message>
        <source>No queda nada sin responder</source>
        <translation>Não há nada sem resposta</translation>
    </message>
    <message>
        <source>Todavía no preguntaste nada</source>
        <translation>Você ainda não perguntou nada</translation>
    </message>
    <message>
        <source>Escribí tu consulta abajo.</source>
        <translation>Escreva sua pergunta abaixo.</translation>
    </message>
    <message>
        <source>No hay consultas en esta categoría</source>
        <translation>Não há perguntas nesta categoria</translation>
    </message>
    <message>
        <source>Escribí tu consulta…</source>
        <translation>Escreva sua pergunta…</translation>
    </message>
    <message>
        <source>Escribí una publicación para todo el curso…</source>
        <translation>Escreva uma publicação para todo o curso…</translation>
    </message>
    <message>
        <source>Escribí tu respuesta…</source>
        <translation>Escreva sua resposta…</translation>
    </message>
    <message>
        <source>Agregá más información…</source>
        <translation>Adicione mais informações…</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Responder</translation>
    </message>
    <message>
        <source>Agregar información</source>
        <translation>Adicionar informações</translation>
    </message>
    <message>
        <source>Enviar</source>
        <translation>Enviar</translation>
    </message>
    <message>
        <source>Control + Enter</source>
        <translation>Control + Enter</translation>
    </message>
    <message>
        <source>Publicando…</source>
        <translation>Publicando…</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Escribí algo antes de enviar.</source>
        <translation>Escreva algo antes de enviar.</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el alto</source>
        <translation>Arraste para mudar a altura</translation>
    </message>
    <message>
        <source>Quitar {name}</source>
        <translation>Remover {name}</translation>
    </message>
    <message>
        <source>Vos</source>
        <translation>Você</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>Usuário</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Ver más</source>
        <translation>Ver mais</translation>
    </message>
    <message>
        <source>Ver menos</source>
        <translation>Ver menos</translation>
    </message>
    <message>
        <source>Ver 1 respuesta</source>
        <translation>Ver 1 resposta</translation>
    </message>
    <message>
        <source>Ver {n} respuestas</source>
        <translation>Ver {n} respostas</translation>
    </message>
    <message>
        <source>Más opciones</source>
        <translation>Mais opções</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Editar</translation>
    </message>
    <message>
        <source>Ocultar</source>
        <translation>Ocultar</translation>
    </message>
    <message>
        <source>Volver a mostrar</source>
        <translation>Mostrar de novo</translation>
    </message>
    <message>
        <source>Mensaje oculto</source>
        <translation>Mensagem oculta</translation>
    </message>
    <message>
        <source>Eliminar consulta</source>
        <translation>Excluir pergunta</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Categoria</translation>
    </message>
    <message>
        <source>Categoría nueva</source>
        <translation>Nova categoria</translation>
    </message>
    <message>
        <source>Nombre de la categoría</source>
        <translation>Nome da categoria</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
    </message>
    <message>
        <source>Resuelta</source>
        <translation>Resolvida</translation>
    </message>
    <message>
        <source>Esta consulta está resuelta.</source>
        <translation>Esta pergunta está resolvida.</translation>
    </message>
    <message>
        <source>Esta consulta está cerrada.</source>
        <translation>Esta pergunta está encerrada.</translation>
    </message>
    <message>
        <source>La consulta se cerró mientras escribías: tu respuesta no se envió.</source>
        <translation>A pergunta foi encerrada enquanto você escrevia: sua resposta não foi enviada.</translation>
    </message>
    <message>
        <source>Marcar como resuelta</source>
        <translation>Marcar como resolvida</translation>
    </message>
    <message>
        <source>Reabrir</source>
        <translation>Reabrir</translation>
    </message>
    <message>
        <source>Adjuntar archivos</source>
        <translation>Anexar arquivos</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Negrito</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Itálico</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Sublinhado</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>Título</translation>
    </message>
    <message>
        <source>Subtítulo</source>
        <translation>Subtítulo</translation>
    </message>
    <message>
        <source>Lista numerada</source>
        <translation>Lista numerada</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>Lista</translation>
    </message>
    <message>
        <source>Cita</source>
        <translation>Citação</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>Imagem</translation>
    </message>
    <message>
        <source>Abrir:</source>
        <translation>Abrir:</translation>
    </message>
    <message>
        <source>Enlace:</source>
        <translation>Link:</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Mudar</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Arrastrá para cambiar el tamaño</source>
        <translation>Arraste para mudar o tamanho</translation>
    </message>
    <message>
        <source>No se pudo agregar la imagen.</source>
        <translation>Não foi possível adicionar a imagem.</translation>
    </message>
    <message>
        <source>Consulta nueva</source>
        <translation>Pergunta nova</translation>
    </message>
    <message>
        <source>Para seguir una conversación, respondé en ella.</source>
        <translation>Para continuar uma conversa, responda nela.</translation>
    </message>
    <message>
        <source>Publicación nueva</source>
        <translation>Publicação nova</translation>
    </message>
    <message>
        <source>Para contestarle a alguien, respondé en su consulta.</source>
        <translation>Para responder a alguém, responda na pergunta dele.</translation>
    </message>
    <message>
        <source>Así lo ven los alumnos. Tus respuestas no se guardan.</source>
        <translation>É assim que os alunos veem. Suas respostas não são salvas.</translation>
    </message>
    <message>
        <source>Cómo participar</source>
        <translation>Como participar</translation>
    </message>
    <message>
        <source>Volvió para corregir</source>
        <translation>Voltou para corrigir</translation>
    </message>
    <message>
        <source>Capítulo {n}</source>
        <translation>Capítulo {n}</translation>
    </message>
    <message>
        <source>Pasos completados</source>
        <translation>Etapas concluídas</translation>
    </message>
    <message>
        <source>{pct} % de los pasos</source>
        <translation>{pct}% das etapas</translation>
    </message>
    <message>
        <source>Ver tu entrega</source>
        <translation>Ver sua entrega</translation>
    </message>
    <message>
        <source>{score} de 1 punto</source>
        <translation>{score} de 1 ponto</translation>
    </message>
    <message>
        <source>Los alumnos dejan de verla y no se puede recuperar. Quienes moderan el foro todavía la pueden leer.</source>
        <translation>Os alunos deixam de vê-la e não é possível recuperá-la. Quem modera o fórum ainda pode lê-la.</translation>
    </message>
    <message>
        <source>En la vista previa este botón no hace nada: es para los alumnos.</source>
        <translation>Na prévia este botão não faz nada: é para os alunos.</translation>
    </message>
</context>
</TS>
