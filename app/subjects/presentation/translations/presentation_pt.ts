<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>PresentationEditor</name>
    <message>
        <source>Sin indicar</source>
        <translation>Não indicado</translation>
    </message>
    <message>
        <source>Inicial</source>
        <translation>Iniciante</translation>
    </message>
    <message>
        <source>Intermedio</source>
        <translation>Intermediário</translation>
    </message>
    <message>
        <source>Avanzado</source>
        <translation>Avançado</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>No se pudo cargar la presentación</source>
        <translation>Não foi possível carregar a apresentação</translation>
    </message>
    <message>
        <source>Cambios sin guardar</source>
        <translation>Alterações não salvas</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>Se guardan al elegirlas. Cada una puede pesar hasta 3 MB, y el video hasta 30 MB.</source>
        <translation>São salvas ao escolhê-las. Cada uma pode ter até 3 MB, e o vídeo até 30 MB.</translation>
    </message>
    <message>
        <source>Banner horizontal</source>
        <translation>Banner horizontal</translation>
    </message>
    <message>
        <source>Póster vertical</source>
        <translation>Pôster vertical</translation>
    </message>
    <message>
        <source>Ícono</source>
        <translation>Ícone</translation>
    </message>
    <message>
        <source>Título como imagen</source>
        <translation>Título como imagem</translation>
    </message>
    <message>
        <source>En lugar del nombre. PNG o WEBP.</source>
        <translation>No lugar do nome. PNG ou WEBP.</translation>
    </message>
    <message>
        <source>Video del banner</source>
        <translation>Vídeo do banner</translation>
    </message>
    <message>
        <source>MP4, sin sonido</source>
        <translation>MP4, sem som</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>Textos</translation>
    </message>
    <message>
        <source>Frase principal</source>
        <translation>Frase principal</translation>
    </message>
    <message>
        <source>Lo primero que se lee debajo del nombre.</source>
        <translation>A primeira coisa que se lê abaixo do nome.</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Categoria</translation>
    </message>
    <message>
        <source>Nivel</source>
        <translation>Nível</translation>
    </message>
    <message>
        <source>Duración en horas</source>
        <translation>Duração em horas</translation>
    </message>
    <message>
        <source>Qué se aprende</source>
        <translation>O que se aprende</translation>
    </message>
    <message>
        <source>Un punto por línea.</source>
        <translation>Um ponto por linha.</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requisitos</translation>
    </message>
    <message>
        <source>Registro de propiedad intelectual</source>
        <translation>Registro de propriedade intelectual</translation>
    </message>
    <message>
        <source>Póster</source>
        <translation>Pôster</translation>
    </message>
    <message>
        <source>Otro título en el póster</source>
        <translation>Outro título no pôster</translation>
    </message>
    <message>
        <source>En lugar del nombre. Si lo dejás vacío, se ve el título como imagen.</source>
        <translation>No lugar do nome. Se você deixar vazio, aparece o título como imagem.</translation>
    </message>
    <message>
        <source>Título del póster</source>
        <translation>Título do pôster</translation>
    </message>
    <message>
        <source>Primera línea debajo del título</source>
        <translation>Primeira linha abaixo do título</translation>
    </message>
    <message>
        <source>Segunda línea debajo del título</source>
        <translation>Segunda linha abaixo do título</translation>
    </message>
    <message>
        <source>Tráiler</source>
        <translation>Trailer</translation>
    </message>
    <message>
        <source>Un video que ya no está en tu biblioteca</source>
        <translation>Um vídeo que não está mais na sua biblioteca</translation>
    </message>
    <message>
        <source>Cambiar</source>
        <translation>Mudar</translation>
    </message>
    <message>
        <source>Elegir un video</source>
        <translation>Escolher um vídeo</translation>
    </message>
    <message>
        <source>Quitar el tráiler</source>
        <translation>Remover o trailer</translation>
    </message>
    <message>
        <source>Elegir el tráiler</source>
        <translation>Escolher o trailer</translation>
    </message>
    <message>
        <source>Elegir</source>
        <translation>Escolher</translation>
    </message>
    <message>
        <source>Presentación en el Store</source>
        <translation>Apresentação na Store</translation>
    </message>
    <message>
        <source>Un video de tu biblioteca, de hasta 3 minutos, que cualquiera puede ver en el Store.</source>
        <translation>Um vídeo da sua biblioteca, de até 3 minutos, que qualquer pessoa pode ver na Store.</translation>
    </message>
    <message>
        <source>Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.</source>
        <translation>Você ofereceu este curso a uma instituição: até que ela responda, ou você cancele o envio, nada muda.</translation>
    </message>
    <message>
        <source>Descartar los cambios</source>
        <translation>Descartar alterações</translation>
    </message>
</context>
<context>
    <name>PresentationEditorState</name>
    <message>
        <source>La duración tiene que ser un número de horas.</source>
        <translation>A duração precisa ser um número de horas.</translation>
    </message>
    <message>
        <source>Presentación guardada. Ya se ve así en el Store.</source>
        <translation>Apresentação salva. A Store já a mostra.</translation>
    </message>
    <message>
        <source>Todavía no se sabe cuánto dura ese video. Probá cuando termine de procesarse.</source>
        <translation>Ainda não se sabe quanto dura esse vídeo. Tente quando terminar de ser processado.</translation>
    </message>
    <message>
        <source>El tráiler puede durar hasta 3 minutos, y ese video dura %1:%2.</source>
        <translation>O trailer pode ter até 3 minutos, e esse vídeo dura %1:%2.</translation>
    </message>
    <message>
        <source>Presentación guardada. Ya la ve así quien tiene el enlace.</source>
        <translation>Apresentação salva. Quem tem o link já a vê assim.</translation>
    </message>
    <message>
        <source>Presentación guardada. Se va a ver así cuando esté a la venta.</source>
        <translation>Apresentação salva. Vai aparecer assim quando estiver à venda.</translation>
    </message>
</context>
<context>
    <name>PresentationSlot</name>
    <message>
        <source>Quitar: %1</source>
        <translation>Remover: %1</translation>
    </message>
    <message>
        <source>Se borra al instante. Para volver a usar el archivo vas a tener que elegirlo de nuevo.</source>
        <translation>É excluído na hora. Para voltar a usar o arquivo você vai ter que escolhê-lo de novo.</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
</context>
</TS>
