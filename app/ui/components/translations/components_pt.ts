<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BirthDateSelector</name>
    <message>
        <source>Día</source>
        <translation>Dia</translation>
    </message>
    <message>
        <source>Mes</source>
        <translation>Mês</translation>
    </message>
    <message>
        <source>Enero</source>
        <translation>Janeiro</translation>
    </message>
    <message>
        <source>Febrero</source>
        <translation>Fevereiro</translation>
    </message>
    <message>
        <source>Marzo</source>
        <translation>Março</translation>
    </message>
    <message>
        <source>Abril</source>
        <translation>Abril</translation>
    </message>
    <message>
        <source>Mayo</source>
        <translation>Maio</translation>
    </message>
    <message>
        <source>Junio</source>
        <translation>Junho</translation>
    </message>
    <message>
        <source>Julio</source>
        <translation>Julho</translation>
    </message>
    <message>
        <source>Agosto</source>
        <translation>Agosto</translation>
    </message>
    <message>
        <source>Septiembre</source>
        <translation>Setembro</translation>
    </message>
    <message>
        <source>Octubre</source>
        <translation>Outubro</translation>
    </message>
    <message>
        <source>Noviembre</source>
        <translation>Novembro</translation>
    </message>
    <message>
        <source>Diciembre</source>
        <translation>Dezembro</translation>
    </message>
    <message>
        <source>Año</source>
        <translation>Ano</translation>
    </message>
</context>
<context>
    <name>BrandHeader</name>
    <message>
        <source>Aprender y enseñar,
a tu ritmo</source>
        <translation>Aprender e ensinar
no seu ritmo</translation>
    </message>
</context>
<context>
    <name>CertificateProgressCard</name>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Avance hacia el certificado</source>
        <translation>Progresso até o certificado</translation>
    </message>
    <message>
        <source>Te falta</source>
        <translation>Ainda falta</translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n cursos</source>
        <translation>
            <numerusform>%1 de %n curso</numerusform>
            <numerusform>%1 de %n cursos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n pasos</source>
        <translation>
            <numerusform>%1 de %n etapa</numerusform>
            <numerusform>%1 de %n etapas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%1 de %n trabajos prácticos</source>
        <translation>
            <numerusform>%1 de %n trabalho prático</numerusform>
            <numerusform>%1 de %n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>Com o seu instrutor</translation>
    </message>
</context>
<context>
    <name>ContentLabels</name>
    <message numerus="yes">
        <source>%n lecciones</source>
        <translation>
            <numerusform>%n aula</numerusform>
            <numerusform>%n aulas</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n trabajos prácticos</source>
        <translation>
            <numerusform>%n trabalho prático</numerusform>
            <numerusform>%n trabalhos práticos</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n clases en vivo</source>
        <translation>
            <numerusform>%n aula ao vivo</numerusform>
            <numerusform>%n aulas ao vivo</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n evaluaciones</source>
        <translation>
            <numerusform>%n questionário</numerusform>
            <numerusform>%n questionários</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n materiales</source>
        <translation>
            <numerusform>%n material</numerusform>
            <numerusform>%n materiais</numerusform>
        </translation>
    </message>
    <message>
        <source>Nivel inicial</source>
        <translation>Nível iniciante</translation>
    </message>
    <message>
        <source>Nivel intermedio</source>
        <translation>Nível intermediário</translation>
    </message>
    <message>
        <source>Nivel avanzado</source>
        <translation>Nível avançado</translation>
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
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
    <message>
        <source>Contenido evolutivo</source>
        <translation>Conteúdo evolutivo</translation>
    </message>
    <message>
        <source>Contenido fijo</source>
        <translation>Conteúdo fixo</translation>
    </message>
    <message>
        <source>Se actualiza con el tiempo: vas a ver lo nuevo mientras tengas acceso.</source>
        <translation>É atualizado com o tempo: você verá as novidades enquanto tiver acesso.</translation>
    </message>
    <message>
        <source>Queda como está publicado: lo que ves al inscribirte es lo que vas a cursar.</source>
        <translation>Fica como foi publicado: o que você vê ao se inscrever é o que vai cursar.</translation>
    </message>
</context>
<context>
    <name>ContentModelSelector</name>
    <message>
        <source>Modelo de contenido</source>
        <translation>Modelo de conteúdo</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>Fixo</translation>
    </message>
    <message>
        <source>El contenido no cambia después de publicarlo.</source>
        <translation>O conteúdo não muda depois de publicado.</translation>
    </message>
    <message>
        <source>Evolutivo</source>
        <translation>Evolutivo</translation>
    </message>
    <message>
        <source>Podés sumar y actualizar contenido cuando quieras.</source>
        <translation>Você pode adicionar e atualizar conteúdo quando quiser.</translation>
    </message>
    <message>
        <source>Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar.</source>
        <translation>Já há alunos inscritos: o modelo de conteúdo não pode ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el programa tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o programa tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando la carrera tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que a carreira tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el bundle tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o bundle tiver alunos, não poderá ser alterado.</translation>
    </message>
    <message>
        <source>Elegilo con cuidado: cuando el curso tenga alumnos ya no se puede cambiar.</source>
        <translation>Escolha com cuidado: depois que o curso tiver alunos, não poderá ser alterado.</translation>
    </message>
</context>
<context>
    <name>DashboardSectionHeader</name>
    <message>
        <source>Ver en %1</source>
        <translation>Ver em %1</translation>
    </message>
</context>
<context>
    <name>Fact</name>
    <message>
        <source>Sin completar</source>
        <translation>Não preenchido</translation>
    </message>
</context>
<context>
    <name>FileDownloads</name>
    <message>
        <source>No se pudo descargar. Revisá tu conexión.</source>
        <translation>Não foi possível baixar. Verifique sua conexão.</translation>
    </message>
    <message>
        <source>%1 guardado en Descargas.</source>
        <translation>%1 salvo em Downloads.</translation>
    </message>
    <message>
        <source>No se pudo descargar el archivo.</source>
        <translation>Não foi possível baixar o arquivo.</translation>
    </message>
</context>
<context>
    <name>GeneratedCredentialsDialog</name>
    <message>
        <source>Password</source>
        <translation>Senha</translation>
    </message>
    <message>
        <source>Si se pierde, podés generar una nueva desde la ficha del usuario.</source>
        <translation>Se ela se perder, você pode gerar uma nova na ficha do usuário.</translation>
    </message>
    <message>
        <source>Copiar credenciales</source>
        <translation>Copiar credenciais</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>Credenciales copiadas.</source>
        <translation>Credenciais copiadas.</translation>
    </message>
    <message>
        <source>Credenciales generadas</source>
        <translation>Credenciais geradas</translation>
    </message>
    <message>
        <source>Compartila de forma segura con el usuario. Al entrar por primera vez va a elegir una contraseña propia.</source>
        <translation>Compartilhe-a com o usuário de forma segura. Ao entrar pela primeira vez, ele vai escolher uma senha própria.</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
</context>
<context>
    <name>ImageViewer</name>
    <message>
        <source>Alejar</source>
        <translation>Diminuir o zoom</translation>
    </message>
    <message>
        <source>Acercar</source>
        <translation>Aumentar o zoom</translation>
    </message>
    <message>
        <source>Tamaño original</source>
        <translation>Tamanho original</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
</context>
<context>
    <name>LoadingCover</name>
    <message>
        <source>Cargando</source>
        <translation>Carregando</translation>
    </message>
</context>
<context>
    <name>OutsideLinks</name>
    <message>
        <source>No se pudo abrir el enlace.</source>
        <translation>Não foi possível abrir o link.</translation>
    </message>
</context>
<context>
    <name>PasswordRuleChecklist</name>
    <message>
        <source>Al menos 10 caracteres</source>
        <translation>Pelo menos 10 caracteres</translation>
    </message>
    <message>
        <source>Al menos una letra</source>
        <translation>Pelo menos uma letra</translation>
    </message>
    <message>
        <source>Al menos un número</source>
        <translation>Pelo menos um número</translation>
    </message>
</context>
<context>
    <name>PastTime</name>
    <message>
        <source>Recién</source>
        <translation>Agora mesmo</translation>
    </message>
    <message>
        <source>Hace %1 min</source>
        <translation>Há %1 min</translation>
    </message>
    <message>
        <source>Hace %1 h</source>
        <translation>Há %1 h</translation>
    </message>
    <message>
        <source>Ayer</source>
        <translation>Ontem</translation>
    </message>
    <message>
        <source>Hace %1 días</source>
        <translation>Há %1 dias</translation>
    </message>
    <message>
        <source>Hace más de un año</source>
        <translation>Há mais de um ano</translation>
    </message>
    <message>
        <source>Hace 1 mes</source>
        <translation>Há 1 mês</translation>
    </message>
    <message>
        <source>Hace %1 meses</source>
        <translation>Há %1 meses</translation>
    </message>
</context>
<context>
    <name>PersonNameFields</name>
    <message>
        <source>Nombre</source>
        <translation>Nome</translation>
    </message>
    <message>
        <source>%1 es obligatorio.</source>
        <translation>%1 é obrigatório.</translation>
    </message>
    <message>
        <source>Apellido</source>
        <translation>Sobrenome</translation>
    </message>
</context>
<context>
    <name>Pictures</name>
    <message>
        <source>Elegí una imagen PNG, JPG o WEBP.</source>
        <translation>Escolha uma imagem PNG, JPG ou WEBP.</translation>
    </message>
    <message>
        <source>La imagen tiene %1 × %2 píxeles. Achicala a menos de 100 megapíxeles y probá de nuevo.</source>
        <translation>A imagem tem %1 × %2 pixels. Reduza-a para menos de 100 megapixels e tente de novo.</translation>
    </message>
    <message>
        <source>La imagen está dañada. Guardala de nuevo o elegí otra.</source>
        <translation>A imagem está danificada. Salve-a de novo ou escolha outra.</translation>
    </message>
    <message>
        <source>La imagen es demasiado grande. Elegí una más liviana.</source>
        <translation>A imagem é grande demais. Escolha uma mais leve.</translation>
    </message>
</context>
<context>
    <name>PlanDialogHost</name>
    <message>
        <source>Ver planes</source>
        <translation>Ver planos</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Llegaste al límite de tu plan</source>
        <translation>Você chegou ao limite do seu plano</translation>
    </message>
    <message>
        <source>Para seguir sumando alumnos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando alunos, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando instructores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando instrutores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando coordinadores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando coordenadores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando administradores, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando administradores, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando cursos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando cursos, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Para seguir sumando elementos, necesitás un plan con más capacidad.</source>
        <translation>Para continuar adicionando itens, você precisa de um plano com mais capacidade.</translation>
    </message>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>É desbloqueado com o plano %1.</translation>
    </message>
    <message>
        <source>No se puede con el plan actual</source>
        <translation>Não é possível com o plano atual</translation>
    </message>
</context>
<context>
    <name>PlanDialogs</name>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>É desbloqueado com o plano %1.</translation>
    </message>
    <message>
        <source>Tu plan no incluye esta acción.</source>
        <translation>Seu plano não inclui esta ação.</translation>
    </message>
</context>
<context>
    <name>PlanLimitedAction</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>Você chegou ao limite do seu plano.</translation>
    </message>
</context>
<context>
    <name>ProductHeroBanner</name>
    <message>
        <source>MÁS</source>
        <translation>MAIS</translation>
    </message>
</context>
<context>
    <name>ProductShareSheet</name>
    <message>
        <source>Compartir</source>
        <translation>Compartilhar</translation>
    </message>
    <message>
        <source>Link</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Link copiado</source>
        <translation>Link copiado</translation>
    </message>
    <message>
        <source>Copiar link</source>
        <translation>Copiar link</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
    <message>
        <source>No se pudo obtener el enlace. Probá de nuevo.</source>
        <translation>Não foi possível obter o link. Tente de novo.</translation>
    </message>
</context>
<context>
    <name>Sharing</name>
    <message>
        <source>Hola, te comparto &quot;%1&quot; en Tavello.</source>
        <translation>Olá, compartilho com você &quot;%1&quot; no Tavello.</translation>
    </message>
    <message>
        <source>Te comparto &quot;%1&quot; en Tavello:</source>
        <translation>Compartilho com você &quot;%1&quot; no Tavello:</translation>
    </message>
    <message>
        <source>No se pudo abrir WhatsApp</source>
        <translation>Não foi possível abrir o WhatsApp</translation>
    </message>
    <message>
        <source>No se pudo abrir el programa de correo</source>
        <translation>Não foi possível abrir o programa de e-mail</translation>
    </message>
</context>
<context>
    <name>SixDigitCodeField</name>
    <message>
        <source>Código de seis dígitos</source>
        <translation>Código de seis dígitos</translation>
    </message>
</context>
<context>
    <name>SkeletonShimmer</name>
    <message>
        <source>Cargando</source>
        <translation>Carregando</translation>
    </message>
</context>
<context>
    <name>SnackBarHost</name>
    <message>
        <source>Tecla F6</source>
        <translation>Tecla F6</translation>
    </message>
</context>
<context>
    <name>StepIndicator</name>
    <message>
        <source>Paso %1 de %2</source>
        <translation>Etapa %1 de %2</translation>
    </message>
</context>
<context>
    <name>ThemeModeSwitch</name>
    <message>
        <source>Claro</source>
        <translation>Claro</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Escuro</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
</context>
<context>
    <name>UpdateAvailableCard</name>
    <message>
        <source>Hay una nueva versión de Tavello.</source>
        <translation>Há uma nova versão do Tavello.</translation>
    </message>
    <message>
        <source>Más tarde</source>
        <translation>Mais tarde</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Descargando la actualización…</source>
        <translation>Baixando a atualização…</translation>
    </message>
</context>
<context>
    <name>UpdateRequiredPrompt</name>
    <message>
        <source>Actualización obligatoria</source>
        <translation>Atualização obrigatória</translation>
    </message>
    <message>
        <source>Esta versión de Tavello ya no está habilitada. Instalá la nueva versión para continuar.</source>
        <translation>Esta versão do Tavello não está mais habilitada. Instale a nova versão para continuar.</translation>
    </message>
    <message>
        <source>Actualizar ahora</source>
        <translation>Atualizar agora</translation>
    </message>
    <message>
        <source>Descargando la actualización…</source>
        <translation>Baixando a atualização…</translation>
    </message>
</context>
<context>
    <name>VerifiedTitleSeal</name>
    <message>
        <source>Título verificado por Tavello</source>
        <translation>Título verificado pelo Tavello</translation>
    </message>
</context>
<context>
    <name>ZoomableImage</name>
    <message>
        <source>Ver la imagen</source>
        <translation>Ver a imagem</translation>
    </message>
</context>
</TS>
