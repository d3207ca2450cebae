<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AppearanceCard</name>
    <message>
        <source>antes del amanecer</source>
        <translation>antes do amanhecer</translation>
    </message>
    <message>
        <source>amanecer</source>
        <translation>amanhecer</translation>
    </message>
    <message>
        <source>día</source>
        <translation>dia</translation>
    </message>
    <message>
        <source>atardecer</source>
        <translation>entardecer</translation>
    </message>
    <message>
        <source>puesta del sol</source>
        <translation>pôr do sol</translation>
    </message>
    <message>
        <source>noche</source>
        <translation>noite</translation>
    </message>
    <message>
        <source>Personalización</source>
        <translation>Personalização</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>Tema</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>Claro</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Escuro</translation>
    </message>
    <message>
        <source>Automático</source>
        <translation>Automático</translation>
    </message>
    <message>
        <source>Automático: el fondo y el color de énfasis cambian solos según la hora del día.</source>
        <translation>Automático: o fundo e a cor de destaque mudam sozinhos conforme a hora do dia.</translation>
    </message>
    <message>
        <source>Ahora: %1.</source>
        <translation>Agora: %1.</translation>
    </message>
    <message>
        <source>Color de acento</source>
        <translation>Cor de destaque</translation>
    </message>
    <message>
        <source>En modo Automático el color de énfasis lo pone la hora del día. El que elijas acá vuelve al pasar a Claro u Oscuro.</source>
        <translation>No modo Automático a hora do dia define a cor de destaque. A que você escolher aqui volta com Claro ou Escuro.</translation>
    </message>
    <message>
        <source>Se aplica como color primario en toda la app. Dejá el predeterminado (rosa en claro, amarillo en oscuro) o elegí uno de los siguientes.</source>
        <translation>É a cor principal de todo o app. Deixe a padrão (rosa no claro, amarelo no escuro) ou escolha uma das seguintes.</translation>
    </message>
    <message>
        <source>Usar el color del tema</source>
        <translation>Usar a cor do tema</translation>
    </message>
    <message>
        <source>Rosa viejo</source>
        <translation>Rosa antigo</translation>
    </message>
    <message>
        <source>Amarillo cálido</source>
        <translation>Amarelo quente</translation>
    </message>
    <message>
        <source>Verde oliva</source>
        <translation>Verde-oliva</translation>
    </message>
    <message>
        <source>Azul acero</source>
        <translation>Azul-aço</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Coral</translation>
    </message>
    <message>
        <source>Violeta suave</source>
        <translation>Violeta suave</translation>
    </message>
    <message>
        <source>Azul eléctrico</source>
        <translation>Azul elétrico</translation>
    </message>
</context>
<context>
    <name>BadgeTile</name>
    <message>
        <source>Imagen para el tema claro</source>
        <translation>Imagem para o tema claro</translation>
    </message>
    <message>
        <source>Imagen para el tema oscuro</source>
        <translation>Imagem para o tema escuro</translation>
    </message>
    <message>
        <source>Quitar versión oscura</source>
        <translation>Remover versão escura</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Descrição</translation>
    </message>
    <message>
        <source>Destacado: es el que se ve en la ficha del curso</source>
        <translation>Em destaque: é o que aparece na página do curso</translation>
    </message>
    <message>
        <source>Destacar: mostrar este en la ficha del curso</source>
        <translation>Destacar: mostrar este na página do curso</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>Mover para a esquerda</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>Mover para a direita</translation>
    </message>
    <message>
        <source>Quitar badge</source>
        <translation>Remover badge</translation>
    </message>
</context>
<context>
    <name>ForumNoticeEmailPanel</name>
    <message>
        <source>Avisos por email</source>
        <translation>Avisos por e-mail</translation>
    </message>
    <message>
        <source>Te escribimos cuando alguien responde en tus foros.</source>
        <translation>Escrevemos para você quando alguém responde nos seus fóruns.</translation>
    </message>
    <message>
        <source>Recibirlos en otro email</source>
        <translation>Recebê-los em outro e-mail</translation>
    </message>
    <message>
        <source>Enviar código</source>
        <translation>Enviar código</translation>
    </message>
    <message>
        <source>Usar el de mi cuenta</source>
        <translation>Usar o da minha conta</translation>
    </message>
    <message>
        <source>Si lo dejás vacío, llegan a %1.</source>
        <translation>Se deixar vazio, chegam a %1.</translation>
    </message>
    <message>
        <source>Te mandamos un código de 6 dígitos a %1.</source>
        <translation>Enviamos um código de 6 dígitos para %1.</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Código</translation>
    </message>
    <message>
        <source>Confirmar</source>
        <translation>Confirmar</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Reintentar</source>
        <translation>Tentar de novo</translation>
    </message>
</context>
<context>
    <name>ForumNoticeEmailPanelState</name>
    <message>
        <source>Escribí un email válido.</source>
        <translation>Escreva um e-mail válido.</translation>
    </message>
    <message>
        <source>El código no es correcto. Son los 6 dígitos que te mandamos.</source>
        <translation>O código não está correto. São os 6 dígitos que enviamos.</translation>
    </message>
    <message>
        <source>Preferencias guardadas.</source>
        <translation>Preferências salvas.</translation>
    </message>
    <message>
        <source>Pediste varios códigos seguidos. Esperá un momento y probá de nuevo.</source>
        <translation>Você pediu vários códigos seguidos. Espere um momento e tente de novo.</translation>
    </message>
    <message>
        <source>El código venció. Pedí uno nuevo.</source>
        <translation>O código expirou. Peça um novo.</translation>
    </message>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo.</source>
        <translation>Não foi possível enviar o código. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>InstructorNamePreview</name>
    <message>
        <source>Tu nombre</source>
        <translation>Seu nome</translation>
    </message>
    <message numerus="yes">
        <source>%n videos</source>
        <translation>
            <numerusform>%n vídeo</numerusform>
            <numerusform>%n vídeos</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>InstructorProfileEditorState</name>
    <message>
        <source>Elegí la imagen del badge</source>
        <translation>Escolha a imagem do badge</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>Não foi possível salvar: %1</translation>
    </message>
    <message>
        <source>No se pudo abrir tu perfil. Probá de nuevo.</source>
        <translation>Não foi possível abrir seu perfil. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>InstructorPublicProfileEditor</name>
    <message>
        <source>Guardado. El título de la ventana queda pendiente hasta que lo verifiquemos; mientras tanto se ve sin la tilde.</source>
        <translation>Salvo. O título da janela fica pendente até verificarmos; enquanto isso aparece sem o selo.</translation>
    </message>
    <message>
        <source>Guardado. Así lo ven los alumnos en la ficha de tus cursos.</source>
        <translation>Salvo. É assim que os alunos veem na página dos seus cursos.</translation>
    </message>
    <message>
        <source>No se pudo cargar tu perfil de instructor</source>
        <translation>Não foi possível carregar seu perfil de instrutor</translation>
    </message>
    <message>
        <source>Lo que cargues acá se ve en la ficha de tus cursos: tu foto, tus títulos y tus badges. &quot;Ver perfil&quot; muestra todo.</source>
        <translation>O que você preencher aqui aparece na página dos seus cursos: sua foto, seus títulos e seus badges. &quot;Ver perfil&quot; mostra tudo.</translation>
    </message>
    <message>
        <source>Título de grado</source>
        <translation>Título de graduação</translation>
    </message>
    <message>
        <source>Ej.: Arquitecto, Ingeniero civil</source>
        <translation>Ex.: Arquiteto, Engenheiro civil</translation>
    </message>
    <message>
        <source>Título de instructor</source>
        <translation>Título de instrutor</translation>
    </message>
    <message>
        <source>Matrícula de instructor</source>
        <translation>Registro profissional</translation>
    </message>
    <message>
        <source>Ej.: MI N° 12345</source>
        <translation>Ex.: MI N° 12345</translation>
    </message>
    <message>
        <source>Cómo se ve tu nombre en la ventana del curso</source>
        <translation>Como seu nome aparece na janela do curso</translation>
    </message>
    <message>
        <source>Un título corto debajo de tu nombre en el encabezado de la ventana del curso, de hasta 60 caracteres. La tilde de verificado la agrega la plataforma después de revisarlo. Si lo cambiás, vuelve a revisión.</source>
        <translation>Um título curto abaixo do seu nome no cabeçalho da janela do curso, de até 60 caracteres. O selo de verificado é adicionado pela plataforma depois da revisão. Se você mudar, volta para revisão.</translation>
    </message>
    <message>
        <source>Título en la ventana del curso</source>
        <translation>Título na janela do curso</translation>
    </message>
    <message>
        <source>Sin guardar: al guardar queda pendiente de verificación.</source>
        <translation>Não salvo: ao salvar fica pendente de verificação.</translation>
    </message>
    <message>
        <source>Verificado.</source>
        <translation>Verificado.</translation>
    </message>
    <message>
        <source>No verificado: no se muestra en la ventana.</source>
        <translation>Não verificado: não aparece na janela.</translation>
    </message>
    <message>
        <source>Pendiente de verificación: se ve sin la tilde.</source>
        <translation>Verificação pendente: aparece sem o selo.</translation>
    </message>
    <message>
        <source>Tu @usuario</source>
        <translation>Seu @usuário</translation>
    </message>
    <message>
        <source>Aparece debajo de tu nombre en la ficha de tus cursos y en la ventana del curso; tocándolo, el alumno entra a tu perfil. De 3 a 30 caracteres: letras minúsculas, números, punto o guion bajo.</source>
        <translation>Aparece abaixo do seu nome na página dos seus cursos e na janela do curso; ao clicar nele, o aluno entra no seu perfil. De 3 a 30 caracteres: letras minúsculas, números, ponto ou sublinhado.</translation>
    </message>
    <message>
        <source>Redes sociales</source>
        <translation>Redes sociais</translation>
    </message>
    <message>
        <source>Escribí solo tu usuario de cada red (el comienzo del enlace ya está puesto); también podés pegar el enlace entero. Las que cargues aparecen en tu perfil; las vacías no se muestran.</source>
        <translation>Escreva só o seu usuário de cada rede (o começo do link já está posto); você também pode colar o link inteiro. As que você preencher aparecem no seu perfil; as vazias não são mostradas.</translation>
    </message>
    <message>
        <source>Badges de reconocimiento (hasta 10)</source>
        <translation>Badges de reconhecimento (até 10)</translation>
    </message>
    <message>
        <source>Agregar badge</source>
        <translation>Adicionar badge</translation>
    </message>
    <message>
        <source>Describí tu experiencia</source>
        <translation>Descreva sua experiência</translation>
    </message>
    <message>
        <source>Tu trayectoria, proyectos, empresas, lo que quieras publicar.</source>
        <translation>Sua trajetória, projetos, empresas, o que quiser publicar.</translation>
    </message>
    <message>
        <source>Guardar perfil de instructor</source>
        <translation>Salvar perfil de instrutor</translation>
    </message>
    <message>
        <source>Ver cómo lo ven los alumnos</source>
        <translation>Ver como os alunos veem</translation>
    </message>
    <message>
        <source>Ej.: Autodesk Certified Instructor</source>
        <translation>Ex.: Autodesk Certified Instructor</translation>
    </message>
    <message>
        <source>Ej.: ACI Platinum (Autodesk)</source>
        <translation>Ex.: ACI Platinum (Autodesk)</translation>
    </message>
    <message>
        <source>PNG cuadrado, 300 × 300 sugerido (Credly, Autodesk, o el logo de tu certificación). Debajo, una descripción corta. Podés sumar una versión para modo oscuro: si no la cargás, se usa la clara en los dos temas. Con las flechas definís el orden. En la ficha del curso se ve solo el destacado (la estrella); todos aparecen en &quot;Ver perfil&quot;.</source>
        <translation>PNG quadrado, 300 × 300 sugerido (Credly, Autodesk ou o logo da sua certificação). Embaixo, uma descrição curta. Você pode adicionar uma versão para o modo escuro: sem ela, a clara é usada nos dois temas. As setas definem a ordem. Na página do curso aparece só o destaque (a estrela); todos aparecem em &quot;Ver perfil&quot;.</translation>
    </message>
    <message>
        <source>Sitio web</source>
        <translation>Site</translation>
    </message>
    <message>
        <source>tu-usuario</source>
        <translation>seu-usuario</translation>
    </message>
</context>
<context>
    <name>PersonalDataDialog</name>
    <message>
        <source>Editar datos personales</source>
        <translation>Editar dados pessoais</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Salvar</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Sobrenome</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
</context>
<context>
    <name>PersonalDataDialogState</name>
    <message>
        <source>No se pudieron cargar tus datos: %1</source>
        <translation>Não foi possível carregar seus dados: %1</translation>
    </message>
    <message>
        <source>El nombre es obligatorio.</source>
        <translation>O nome é obrigatório.</translation>
    </message>
    <message>
        <source>El apellido es obligatorio.</source>
        <translation>O sobrenome é obrigatório.</translation>
    </message>
    <message>
        <source>No hay sesión activa.</source>
        <translation>Não há sessão ativa.</translation>
    </message>
    <message>
        <source>guardar tus datos</source>
        <translation>salvar seus dados</translation>
    </message>
    <message>
        <source>No se pudo guardar: %1</source>
        <translation>Não foi possível salvar: %1</translation>
    </message>
</context>
<context>
    <name>PlanBadge</name>
    <message>
        <source>Sin plan</source>
        <translation>Sem plano</translation>
    </message>
</context>
<context>
    <name>ProfileCard</name>
    <message>
        <source>Cambiar foto</source>
        <translation>Trocar foto</translation>
    </message>
    <message>
        <source>Subir foto</source>
        <translation>Enviar foto</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Quitar foto</source>
        <translation>Remover foto</translation>
    </message>
    <message>
        <source>Sin completar</source>
        <translation>Não preenchido</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Miembro desde</source>
        <translation>Membro desde</translation>
    </message>
    <message>
        <source>Editar perfil</source>
        <translation>Editar perfil</translation>
    </message>
</context>
<context>
    <name>ProfileImages</name>
    <message>
        <source>No se pudo guardar la imagen (%1).</source>
        <translation>Não foi possível salvar a imagem (%1).</translation>
    </message>
    <message>
        <source>Iniciá sesión de nuevo.</source>
        <translation>Entre de novo.</translation>
    </message>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>A imagem é grande demais. Escolha uma mais leve.</translation>
    </message>
    <message>
        <source>No se pudo subir la imagen. Revisá tu conexión o elegí una más liviana.</source>
        <translation>Não foi possível enviar a imagem. Verifique sua conexão ou escolha uma mais leve.</translation>
    </message>
</context>
<context>
    <name>ProfilePage</name>
    <message>
        <source>Perfil actualizado.</source>
        <translation>Perfil atualizado.</translation>
    </message>
    <message>
        <source>No se pudo cargar tu perfil</source>
        <translation>Não foi possível carregar seu perfil</translation>
    </message>
    <message>
        <source>Puede que estos datos no estén al día</source>
        <translation>Talvez estes dados não estejam em dia</translation>
    </message>
    <message>
        <source>Información personal</source>
        <translation>Informações pessoais</translation>
    </message>
    <message>
        <source>Nombre completo</source>
        <translation>Nome completo</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Perfil de instructor</source>
        <translation>Perfil de instrutor</translation>
    </message>
    <message>
        <source>Verificación en dos pasos</source>
        <translation>Verificação em duas etapas</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>Idioma</translation>
    </message>
    <message>
        <source>Cuenta operadora de la plataforma</source>
        <translation>Conta operadora da plataforma</translation>
    </message>
    <message>
        <source>Notificaciones</source>
        <translation>Notificações</translation>
    </message>
    <message>
        <source>Notificaciones por email</source>
        <translation>Notificações por e-mail</translation>
    </message>
    <message>
        <source>Recibir actualizaciones por correo</source>
        <translation>Receber atualizações por e-mail</translation>
    </message>
    <message>
        <source>Recordatorios de clases</source>
        <translation>Lembretes de aulas</translation>
    </message>
    <message>
        <source>Notificaciones antes de clases en vivo</source>
        <translation>Notificações antes de aulas ao vivo</translation>
    </message>
    <message>
        <source>Si sos docente o instructor y querés crear contenido de tu autoría</source>
        <translation>Se você é docente ou instrutor e quer criar conteúdo de sua autoria</translation>
    </message>
    <message>
        <source>Convertirte en instructor</source>
        <translation>Tornar-se instrutor</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sair</translation>
    </message>
    <message>
        <source>Avisos del foro</source>
        <translation>Avisos do fórum</translation>
    </message>
    <message>
        <source>Mi perfil</source>
        <translation>Meu perfil</translation>
    </message>
    <message>
        <source>Estas opciones todavía no cambian lo que recibís: van a funcionar más adelante.</source>
        <translation>Estas opções ainda não mudam o que você recebe: vão funcionar mais adiante.</translation>
    </message>
</context>
<context>
    <name>ProfilePageState</name>
    <message>
        <source>Imágenes</source>
        <translation>Imagens</translation>
    </message>
    <message>
        <source>Elegí tu foto</source>
        <translation>Escolha sua foto</translation>
    </message>
</context>
<context>
    <name>ProfilePhoto</name>
    <message>
        <source>Cambiar foto</source>
        <translation>Trocar foto</translation>
    </message>
</context>
<context>
    <name>ReadOnlyField</name>
    <message>
        <source>Sin completar</source>
        <translation>Não preenchido</translation>
    </message>
</context>
<context>
    <name>RolesCard</name>
    <message>
        <source>Mis roles</source>
        <translation>Meus papéis</translation>
    </message>
    <message>
        <source>Convertirte en instructor</source>
        <translation>Tornar-se instrutor</translation>
    </message>
    <message>
        <source>Vas a ir al formulario de alta de instructor. ¿Continuar?</source>
        <translation>Você vai para o formulário de cadastro de instrutor. Continuar?</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>Crear tu institución</source>
        <translation>Criar sua instituição</translation>
    </message>
    <message>
        <source>Vas a iniciar el registro de tu institución. ¿Continuar?</source>
        <translation>Você vai iniciar o cadastro da sua instituição. Continuar?</translation>
    </message>
    <message>
        <source>Institución pendiente de plan</source>
        <translation>Instituição sem plano</translation>
    </message>
    <message>
        <source>Ya tenés una institución sin plan activo (%1). Para abrir otra institución, primero activá el plan de la existente.</source>
        <translation>Você já tem uma instituição sem plano ativo (%1). Para abrir outra, primeiro ative o plano da existente.</translation>
    </message>
    <message>
        <source>Entendido</source>
        <translation>Entendi</translation>
    </message>
    <message>
        <source>Tu usuario puede tener distintos roles con funciones diferentes. Activá o desactivá cada uno: un rol desactivado deja de aparecer en el selector del encabezado. Siempre tenés que mantener al menos un rol activo.</source>
        <translation>Seu usuário pode ter diferentes papéis com funções diferentes. Ative ou desative cada um: um papel desativado deixa de aparecer no seletor do cabeçalho. Você sempre precisa manter pelo menos um papel ativo.</translation>
    </message>
    <message>
        <source>Rol personal</source>
        <translation>Papel pessoal</translation>
    </message>
    <message>
        <source>Vas a poder activar este rol cuando tengas un curso.</source>
        <translation>Você vai poder ativar este papel quando tiver um curso.</translation>
    </message>
    <message>
        <source>Administrar otra institución</source>
        <translation>Administrar outra instituição</translation>
    </message>
    <message>
        <source>Rol predeterminado</source>
        <translation>Papel padrão</translation>
    </message>
    <message>
        <source>El rol con el que entrás al iniciar sesión.</source>
        <translation>O papel com que você começa ao entrar.</translation>
    </message>
    <message>
        <source>Elegí un rol</source>
        <translation>Escolha um papel</translation>
    </message>
</context>
<context>
    <name>RolesCardState</name>
    <message>
        <source>No podés desactivar tu rol actual.</source>
        <translation>Você não pode desativar o papel que está usando.</translation>
    </message>
    <message>
        <source>No podés desactivar tu último rol activo.</source>
        <translation>Você não pode desativar seu último papel ativo.</translation>
    </message>
    <message>
        <source>No se pudo actualizar el rol: %1</source>
        <translation>Não foi possível atualizar o papel: %1</translation>
    </message>
    <message>
        <source>actualizar el rol %1</source>
        <translation>atualizar o papel %1</translation>
    </message>
    <message>
        <source>guardar el rol predeterminado</source>
        <translation>salvar o papel padrão</translation>
    </message>
    <message>
        <source>No se pudo actualizar el rol predeterminado: %1</source>
        <translation>Não foi possível atualizar o papel padrão: %1</translation>
    </message>
    <message>
        <source>Tu rol predeterminado pasó a %1.</source>
        <translation>Seu papel padrão passou a ser %1.</translation>
    </message>
</context>
<context>
    <name>TextSizeCard</name>
    <message>
        <source>Tamaño de texto</source>
        <translation>Tamanho do texto</translation>
    </message>
    <message>
        <source>Pequeño</source>
        <translation>Pequeno</translation>
    </message>
    <message>
        <source>Mediano</source>
        <translation>Médio</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Grande</translation>
    </message>
</context>
</TS>
