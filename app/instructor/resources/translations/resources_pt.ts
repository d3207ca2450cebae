<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>OneDrive</name>
    <message>
        <source>Cuenta de Microsoft</source>
        <translation>Conta da Microsoft</translation>
    </message>
    <message>
        <source>Microsoft no devolvió el enlace.</source>
        <translation>A Microsoft não devolveu o link.</translation>
    </message>
    <message>
        <source>No se pudo conectar. Probá de nuevo.</source>
        <translation>Não foi possível conectar. Tente de novo.</translation>
    </message>
    <message>
        <source>La conexión con OneDrive todavía no está habilitada.</source>
        <translation>A conexão com o OneDrive ainda não está habilitada.</translation>
    </message>
    <message>
        <source>Solo los instructores pueden conectar OneDrive.</source>
        <translation>Só instrutores podem conectar o OneDrive.</translation>
    </message>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>Esta ação pede a verificação em duas etapas. Ative-a no seu perfil.</translation>
    </message>
    <message>
        <source>Demasiados intentos seguidos. Esperá un momento.</source>
        <translation>Muitas tentativas seguidas. Aguarde um momento.</translation>
    </message>
    <message>
        <source>OneDrive no está conectado.</source>
        <translation>O OneDrive não está conectado.</translation>
    </message>
    <message>
        <source>Microsoft pidió volver a conectar la cuenta. Tocá &quot;Volver a conectar&quot;.</source>
        <translation>A Microsoft pediu para reconectar a conta. Clique em &quot;Reconectar&quot;.</translation>
    </message>
    <message>
        <source>Esa carpeta ya no está en tu OneDrive.</source>
        <translation>Essa pasta não está mais no seu OneDrive.</translation>
    </message>
    <message>
        <source>Este archivo viene de OneDrive: se cambia en OneDrive.</source>
        <translation>Este arquivo vem do OneDrive: altere-o lá.</translation>
    </message>
    <message>
        <source>Microsoft no respondió. Probá de nuevo en un momento.</source>
        <translation>A Microsoft não respondeu. Tente de novo em instantes.</translation>
    </message>
    <message>
        <source>No se pudo completar. Probá de nuevo.</source>
        <translation>Não foi possível concluir. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>OneDriveFolderDialog</name>
    <message>
        <source>Elegí la carpeta de OneDrive</source>
        <translation>Escolha a pasta do OneDrive</translation>
    </message>
    <message>
        <source>Tavello solo lee esa carpeta y lo que tiene adentro. Nunca escribe ni borra en tu OneDrive.</source>
        <translation>O Tavello só lê essa pasta e o que há nela. Nunca grava nem exclui nada no seu OneDrive.</translation>
    </message>
    <message>
        <source>Usar todo OneDrive</source>
        <translation>Usar todo o OneDrive</translation>
    </message>
    <message>
        <source>Usar &quot;%1&quot;</source>
        <translation>Usar &quot;%1&quot;</translation>
    </message>
    <message numerus="yes">
        <source>Esta carpeta no tiene subcarpetas. Tiene %n archivos.</source>
        <translation>
            <numerusform>Esta pasta não tem subpastas. Tem %n arquivo.</numerusform>
            <numerusform>Esta pasta não tem subpastas. Tem %n arquivos.</numerusform>
        </translation>
    </message>
    <message>
        <source>Esta carpeta está vacía.</source>
        <translation>Esta pasta está vazia.</translation>
    </message>
    <message>
        <source>Se muestran las primeras 1000.</source>
        <translation>São mostradas as primeiras 1000.</translation>
    </message>
</context>
<context>
    <name>OneDrivePanel</name>
    <message>
        <source>Cambiar la carpeta de OneDrive</source>
        <translation>Trocar a pasta do OneDrive</translation>
    </message>
    <message>
        <source>Se deja de copiar &quot;%1&quot;. Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada.</source>
        <translation>&quot;%1&quot; deixa de ser copiada. As cópias usadas por algum curso ficam em Recursos como arquivos normais; as demais são removidas de Recursos. Nada é excluído no seu OneDrive.</translation>
    </message>
    <message>
        <source>Elegir otra</source>
        <translation>Escolher outra</translation>
    </message>
    <message>
        <source>Desconectar OneDrive</source>
        <translation>Desconectar OneDrive</translation>
    </message>
    <message>
        <source>Tavello deja de leer tu OneDrive. Lo copiado que usa algún curso queda en Recursos como archivo normal; lo demás se quita de Recursos. En tu OneDrive no se borra nada.</source>
        <translation>O Tavello deixa de ler seu OneDrive. As cópias usadas por algum curso ficam em Recursos como arquivos normais; as demais são removidas de Recursos. Nada é excluído no seu OneDrive.</translation>
    </message>
    <message>
        <source>Desconectar</source>
        <translation>Desconectar</translation>
    </message>
    <message>
        <source>No se pudo leer el estado de OneDrive.</source>
        <translation>Não foi possível ler o estado do OneDrive.</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>OneDrive pide volver a conectar</source>
        <translation>O OneDrive pede para reconectar</translation>
    </message>
    <message>
        <source>OneDrive conectado</source>
        <translation>OneDrive conectado</translation>
    </message>
    <message>
        <source>Volver a conectar</source>
        <translation>Reconectar</translation>
    </message>
    <message>
        <source>Conectar OneDrive</source>
        <translation>Conectar OneDrive</translation>
    </message>
    <message>
        <source>Sincronizando %1…</source>
        <translation>Sincronizando %1…</translation>
    </message>
    <message>
        <source>Revisando…</source>
        <translation>Verificando…</translation>
    </message>
    <message numerus="yes">
        <source>%n sin sincronizar</source>
        <translation>
            <numerusform>%n não sincronizado</numerusform>
            <numerusform>%n não sincronizados</numerusform>
        </translation>
    </message>
    <message>
        <source>Elegir carpeta</source>
        <translation>Escolher pasta</translation>
    </message>
    <message>
        <source>Opciones de OneDrive</source>
        <translation>Opções do OneDrive</translation>
    </message>
    <message>
        <source>Sincronizar ahora</source>
        <translation>Sincronizar agora</translation>
    </message>
    <message>
        <source>Ver lo que no se sincronizó</source>
        <translation>Ver o que não foi sincronizado</translation>
    </message>
    <message>
        <source>Cambiar carpeta</source>
        <translation>Trocar pasta</translation>
    </message>
    <message>
        <source>Carpeta elegida: %1. Empieza la copia a Recursos.</source>
        <translation>Pasta escolhida: %1. A cópia para Recursos começou.</translation>
    </message>
</context>
<context>
    <name>OneDrivePanelState</name>
    <message>
        <source>No se pudo abrir el navegador.</source>
        <translation>Não foi possível abrir o navegador.</translation>
    </message>
    <message>
        <source>Sincronizando con OneDrive…</source>
        <translation>Sincronizando com o OneDrive…</translation>
    </message>
    <message>
        <source>OneDrive desconectado.</source>
        <translation>OneDrive desconectado.</translation>
    </message>
</context>
<context>
    <name>OneDriveSignInDialog</name>
    <message>
        <source>Conectar OneDrive</source>
        <translation>Conectar OneDrive</translation>
    </message>
    <message>
        <source>Pasaron 15 minutos y el enlace venció. Cerrá esta ventana y tocá &quot;Conectar OneDrive&quot; de nuevo.</source>
        <translation>Passaram 15 minutos e o link expirou. Feche esta janela e clique em &quot;Conectar OneDrive&quot; de novo.</translation>
    </message>
    <message>
        <source>Iniciá sesión con tu cuenta de Microsoft en el navegador y aceptá. Cuando termines, esta ventana sigue sola.</source>
        <translation>Entre com sua conta da Microsoft no navegador e aceite. Quando terminar, esta janela continua sozinha.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
</context>
<context>
    <name>OneDriveSkippedDialog</name>
    <message>
        <source>Estos archivos no se pueden sincronizar porque no son formatos admitidos por la plataforma. Se admiten PDF, Word, Excel, PowerPoint, texto, imágenes PNG, JPG y WEBP, DWG, DXF, RVT, RFA, RTE, RFT, IFC, SKP y ZIP. Los videos van en Mis videos.</source>
        <translation>Estes arquivos não podem ser sincronizados porque a plataforma não aceita seus formatos. São aceitos PDF, Word, Excel, PowerPoint, texto, imagens PNG, JPG e WEBP, DWG, DXF, RVT, RFA, RTE, RFT, IFC, SKP e ZIP. Os vídeos ficam em Meus vídeos.</translation>
    </message>
    <message>
        <source>Estos archivos no se sincronizan porque pesan más de 250 MB.</source>
        <translation>Estes arquivos não são sincronizados porque têm mais de 250 MB.</translation>
    </message>
    <message>
        <source>Estos archivos no se sincronizaron porque no queda espacio en tu almacenamiento.</source>
        <translation>Estes arquivos não foram sincronizados porque não há espaço no seu armazenamento.</translation>
    </message>
    <message>
        <source>Estos archivos cambiaron en OneDrive, pero los usa un curso de una institución: queda la versión que el curso usa.</source>
        <translation>Estes arquivos mudaram no OneDrive, mas são usados por um curso de uma instituição: fica a versão que o curso usa.</translation>
    </message>
    <message>
        <source>Estos archivos no se pudieron sincronizar por un error. Se vuelve a intentar solo, una vez por hora.</source>
        <translation>Estes arquivos não puderam ser sincronizados por causa de um erro. Uma nova tentativa é feita sozinha, uma vez por hora.</translation>
    </message>
    <message>
        <source>Archivos de OneDrive sin sincronizar</source>
        <translation>Arquivos do OneDrive não sincronizados</translation>
    </message>
</context>
<context>
    <name>ResourceUploadNotice</name>
    <message>
        <source>Subiendo %1…</source>
        <translation>Enviando %1…</translation>
    </message>
    <message>
        <source>Subiendo %1 de %2: %3…</source>
        <translation>Enviando %1 de %2: %3…</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos no se subieron</source>
        <translation>
            <numerusform>%n arquivo não foi enviado</numerusform>
            <numerusform>%n arquivos não foram enviados</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>y %n más</source>
        <translation>
            <numerusform>e mais %n</numerusform>
            <numerusform>e mais %n</numerusform>
        </translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
    <message>
        <source>Descartar</source>
        <translation>Descartar</translation>
    </message>
    <message numerus="yes">
        <source>%n archivos por subir</source>
        <translation>
            <numerusform>%n arquivo para enviar</numerusform>
            <numerusform>%n arquivos para enviar</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ResourcesScreen</name>
    <message numerus="yes">
        <source>%n archivos</source>
        <translation>
            <numerusform>%n arquivo</numerusform>
            <numerusform>%n arquivos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n carpetas</source>
        <translation>
            <numerusform>%n pasta</numerusform>
            <numerusform>%n pastas</numerusform>
        </translation>
    </message>
    <message>
        <source>copiando desde OneDrive</source>
        <translation>copiando do OneDrive</translation>
    </message>
    <message>
        <source>procesándose</source>
        <translation>em processamento</translation>
    </message>
    <message>
        <source>Adjunto del foro</source>
        <translation>Anexo do fórum</translation>
    </message>
    <message>
        <source>Consulta: %1</source>
        <translation>Pergunta: %1</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Recursos</translation>
    </message>
    <message numerus="yes">
        <source>En %n cursos</source>
        <translation>
            <numerusform>Em %n curso</numerusform>
            <numerusform>Em %n cursos</numerusform>
        </translation>
    </message>
    <message>
        <source>Tus cursos</source>
        <translation>Seus cursos</translation>
    </message>
    <message>
        <source>Copia de OneDrive</source>
        <translation>Cópia do OneDrive</translation>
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
        <source>Se usa en %1. Sacalo del curso y guardá antes de borrarlo.</source>
        <translation>É usado em %1. Tire-o do curso e salve antes de excluí-lo.</translation>
    </message>
    <message>
        <source>Eliminar carpeta</source>
        <translation>Excluir pasta</translation>
    </message>
    <message>
        <source>Eliminar archivo</source>
        <translation>Excluir arquivo</translation>
    </message>
    <message>
        <source>Se elimina &quot;%1&quot; con sus subcarpetas. Los archivos que tenga NO se borran: pasan a Recursos (principal).</source>
        <translation>&quot;%1&quot; será excluída com suas subpastas. Os arquivos NÃO são excluídos: passam para Recursos (principal).</translation>
    </message>
    <message>
        <source>&quot;%1&quot; se borra del almacenamiento. No se puede deshacer.</source>
        <translation>&quot;%1&quot; será excluído do armazenamento. Não é possível desfazer.</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>No se pudieron leer tus Recursos</source>
        <translation>Não foi possível ler seus Recursos</translation>
    </message>
    <message>
        <source>Ningún archivo coincide</source>
        <translation>Nenhum arquivo corresponde</translation>
    </message>
    <message>
        <source>Esta carpeta está vacía</source>
        <translation>Esta pasta está vazia</translation>
    </message>
    <message>
        <source>Acá van tus archivos</source>
        <translation>Seus arquivos ficam aqui</translation>
    </message>
    <message>
        <source>Acá queda todo lo de este curso: lo que subís desde el constructor, las imágenes de la presentación y los adjuntos del foro.</source>
        <translation>Aqui fica tudo deste curso: o que você envia pelo editor, as imagens da apresentação e os anexos do fórum.</translation>
    </message>
    <message>
        <source>PDF, Word, Excel, planos (DWG, RVT, IFC…), imágenes y ZIP. Subilos, ordenalos en carpetas y después agregalos a tus cursos desde el paso Descargable o desde un artículo.</source>
        <translation>PDF, Word, Excel, plantas (DWG, RVT, IFC…), imagens e ZIP. Envie-os, organize-os em pastas e depois adicione-os aos seus cursos pela etapa Download ou por um artigo.</translation>
    </message>
    <message>
        <source>Subir archivos</source>
        <translation>Enviar arquivos</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>Nova pasta</translation>
    </message>
    <message>
        <source>Buscar en todos</source>
        <translation>Buscar em todos</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>Lista</translation>
    </message>
    <message>
        <source>Íconos</source>
        <translation>Ícones</translation>
    </message>
    <message>
        <source>No se pudieron leer los adjuntos del foro</source>
        <translation>Não foi possível ler os anexos do fórum</translation>
    </message>
    <message>
        <source>Resultados para &quot;%1&quot;</source>
        <translation>Resultados para &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>En uso</source>
        <translation>Em uso</translation>
    </message>
    <message>
        <source>%1 (borrador)</source>
        <translation>%1 (rascunho)</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Tamanho</translation>
    </message>
    <message>
        <source>Subido</source>
        <translation>Enviado</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Prévia</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Abrir</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>Baixar</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>Renomear</translation>
    </message>
    <message>
        <source>Renombrar carpeta</source>
        <translation>Renomear pasta</translation>
    </message>
    <message>
        <source>Renombrar archivo</source>
        <translation>Renomear arquivo</translation>
    </message>
    <message>
        <source>Mover a…</source>
        <translation>Mover para…</translation>
    </message>
    <message>
        <source>Eliminar (se usa en un curso)</source>
        <translation>Excluir (usado em um curso)</translation>
    </message>
    <message>
        <source>Viene de OneDrive: se cambia en OneDrive</source>
        <translation>Vem do OneDrive: altere-o lá</translation>
    </message>
    <message>
        <source>No se puede eliminar</source>
        <translation>Não é possível excluir</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Crear</source>
        <translation>Criar</translation>
    </message>
    <message>
        <source>Una carpeta por curso</source>
        <translation>Uma pasta por curso</translation>
    </message>
    <message>
        <source>Copia de tu OneDrive, de solo lectura</source>
        <translation>Cópia do seu OneDrive, somente leitura</translation>
    </message>
    <message>
        <source>Descargando %1…</source>
        <translation>Baixando %1…</translation>
    </message>
    <message>
        <source>Recursos (principal)</source>
        <translation>Recursos (principal)</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
    <message>
        <source>Está en una carpeta sincronizada: deja de verse en %1.</source>
        <translation>Está em uma pasta sincronizada: deixa de aparecer em %1.</translation>
    </message>
    <message>
        <source>Se usa, entera o en parte, en %1. Sacala del curso y guardá antes de borrarla.</source>
        <translation>É usada, inteira ou em parte, em %1. Tire-a do curso e salve antes de excluí-la.</translation>
    </message>
</context>
<context>
    <name>ResourcesScreenState</name>
    <message>
        <source>Subir a Recursos</source>
        <translation>Enviar para Recursos</translation>
    </message>
    <message>
        <source>Ahora se llama &quot;%1&quot;.</source>
        <translation>Agora se chama &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Movido a %1.</source>
        <translation>Movido para %1.</translation>
    </message>
    <message>
        <source>Archivo eliminado.</source>
        <translation>Arquivo excluído.</translation>
    </message>
</context>
</TS>
