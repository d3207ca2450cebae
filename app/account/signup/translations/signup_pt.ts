<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccountBar</name>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
</context>
<context>
    <name>CountedTextArea</name>
    <message>
        <source>Mínimo %1 caracteres</source>
        <translation>Mínimo de %1 caracteres</translation>
    </message>
</context>
<context>
    <name>EmailVerificationScreen</name>
    <message>
        <source>Activá tu cuenta</source>
        <translation>Ative sua conta</translation>
    </message>
    <message>
        <source>Tu cuenta todavía no está activada. Ingresá el código que te llegó por email; si no lo tenés, pedí uno nuevo.</source>
        <translation>Sua conta ainda não está ativada. Digite o código que chegou por e-mail; se não o tem, peça um novo.</translation>
    </message>
    <message>
        <source>Te enviamos un código a %1. Ingresalo para activar tu cuenta.</source>
        <translation>Enviamos um código para %1. Digite-o para ativar sua conta.</translation>
    </message>
    <message>
        <source>Verificar código</source>
        <translation>Verificar código</translation>
    </message>
    <message>
        <source>Reenviar código en %1s</source>
        <translation>Reenviar código em %1s</translation>
    </message>
    <message>
        <source>Reenviar código</source>
        <translation>Reenviar código</translation>
    </message>
    <message>
        <source>Volver al inicio de sesión</source>
        <translation>Voltar ao login</translation>
    </message>
</context>
<context>
    <name>EmailVerificationScreenState</name>
    <message>
        <source>No se pudo enviar el código. Probá de nuevo en unos minutos.</source>
        <translation>Não foi possível enviar o código. Tente de novo em alguns minutos.</translation>
    </message>
</context>
<context>
    <name>InstitutionCreatedScreen</name>
    <message>
        <source>Tu organización quedó creada</source>
        <translation>Sua organização foi criada</translation>
    </message>
    <message>
        <source>El equipo de Tavello se va a contactar con vos para activar el plan. Si no querés esperar, elegilo ahora en &quot;Plan de la institución&quot;.</source>
        <translation>A equipe do Tavello vai entrar em contato com você para ativar o plano. Se não quiser esperar, escolha agora em &quot;Plano da instituição&quot;.</translation>
    </message>
    <message>
        <source>Ir al panel</source>
        <translation>Ir para o painel</translation>
    </message>
</context>
<context>
    <name>InstitutionSetupForm</name>
    <message>
        <source>Datos de tu organización</source>
        <translation>Dados da sua organização</translation>
    </message>
    <message>
        <source>Con esto creamos tu institución y te dejamos a cargo.</source>
        <translation>Com isso criamos sua instituição e deixamos você no comando.</translation>
    </message>
    <message>
        <source>Identidad</source>
        <translation>Identidade</translation>
    </message>
    <message>
        <source>Nombre comercial</source>
        <translation>Nome comercial</translation>
    </message>
    <message>
        <source>Ej. Academia del Puerto</source>
        <translation>Ex.: Academia do Porto</translation>
    </message>
    <message>
        <source>Razón social</source>
        <translation>Razão social</translation>
    </message>
    <message>
        <source>Ej. Academia del Puerto S.A.</source>
        <translation>Ex.: Academia do Porto S.A.</translation>
    </message>
    <message>
        <source>Si trabajás por tu cuenta, poné tu nombre completo.</source>
        <translation>Se você trabalha por conta própria, coloque seu nome completo.</translation>
    </message>
    <message>
        <source>ID fiscal</source>
        <translation>ID fiscal</translation>
    </message>
    <message>
        <source>País</source>
        <translation>País</translation>
    </message>
    <message>
        <source>Ej. Argentina</source>
        <translation>Ex.: Argentina</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>Endereço</translation>
    </message>
    <message>
        <source>Calle, número, ciudad</source>
        <translation>Rua, número, cidade</translation>
    </message>
    <message>
        <source>Responsable</source>
        <translation>Responsável</translation>
    </message>
    <message>
        <source>Nombre del responsable</source>
        <translation>Nome do responsável</translation>
    </message>
    <message>
        <source>Nombre y apellido</source>
        <translation>Nome e sobrenome</translation>
    </message>
    <message>
        <source>ID del responsable</source>
        <translation>Documento do responsável</translation>
    </message>
    <message>
        <source>DNI / Pasaporte</source>
        <translation>RG / Passaporte</translation>
    </message>
    <message>
        <source>Contacto</source>
        <translation>Contato</translation>
    </message>
    <message>
        <source>Email de contacto</source>
        <translation>E-mail de contato</translation>
    </message>
    <message>
        <source>contacto@ejemplo.com</source>
        <translation>contato@exemplo.com</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telefone</translation>
    </message>
    <message>
        <source>Sitio web (opcional)</source>
        <translation>Site (opcional)</translation>
    </message>
    <message>
        <source>Leer los Términos de uso</source>
        <translation>Ler os Termos de uso</translation>
    </message>
    <message>
        <source>Ahora no</source>
        <translation>Agora não</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Crear organización</source>
        <translation>Criar organização</translation>
    </message>
    <message>
        <source>Podés completarlo después: tu cuenta queda creada y te lo volvemos a pedir al entrar.</source>
        <translation>Você pode completar depois: sua conta fica criada e pedimos de novo quando você entrar.</translation>
    </message>
    <message>
        <source>https://ejemplo.com</source>
        <translation>https://exemplo.com</translation>
    </message>
</context>
<context>
    <name>InstitutionSetupFormState</name>
    <message>
        <source>Declaro que puedo representar a esta institución y que, en su nombre, acepto los Términos de uso de la plataforma.</source>
        <translation>Declaro que posso representar esta instituição e que, em seu nome, aceito os Termos de uso da plataforma.</translation>
    </message>
    <message>
        <source>El email no es válido.</source>
        <translation>O e-mail não é válido.</translation>
    </message>
    <message>
        <source>Ingresá el nombre comercial.</source>
        <translation>Informe o nome comercial.</translation>
    </message>
    <message>
        <source>Ingresá la razón social.</source>
        <translation>Informe a razão social.</translation>
    </message>
    <message>
        <source>Ingresá el ID fiscal.</source>
        <translation>Informe o ID fiscal.</translation>
    </message>
    <message>
        <source>Ingresá el país.</source>
        <translation>Informe o país.</translation>
    </message>
    <message>
        <source>Ingresá la dirección.</source>
        <translation>Informe o endereço.</translation>
    </message>
    <message>
        <source>Ingresá el nombre del responsable.</source>
        <translation>Informe o nome do responsável.</translation>
    </message>
    <message>
        <source>Ingresá el ID del responsable.</source>
        <translation>Informe o documento do responsável.</translation>
    </message>
    <message>
        <source>Ingresá el email de contacto.</source>
        <translation>Informe o e-mail de contato.</translation>
    </message>
    <message>
        <source>Ingresá el teléfono.</source>
        <translation>Informe o telefone.</translation>
    </message>
    <message>
        <source>Para crear la organización tenés que aceptar los Términos de uso en su nombre.</source>
        <translation>Para criar a organização você precisa aceitar os Termos de uso em nome dela.</translation>
    </message>
    <message>
        <source>guardar tus datos</source>
        <translation>salvar seus dados</translation>
    </message>
</context>
<context>
    <name>InstructorAboutStep</name>
    <message>
        <source>Sobre vos</source>
        <translation>Sobre você</translation>
    </message>
    <message>
        <source>Breve descripción de tu perfil profesional</source>
        <translation>Uma breve descrição do seu perfil profissional</translation>
    </message>
    <message>
        <source>Experiencia profesional</source>
        <translation>Experiência profissional</translation>
    </message>
    <message>
        <source>Detallá tu experiencia en los campos donde vas a crear contenido</source>
        <translation>Detalhe sua experiência nos campos em que vai criar conteúdo</translation>
    </message>
</context>
<context>
    <name>InstructorExpertiseStep</name>
    <message>
        <source>Áreas de expertise</source>
        <translation>Áreas de especialidade</translation>
    </message>
    <message>
        <source>Seleccioná al menos una categoría.</source>
        <translation>Selecione pelo menos uma categoria.</translation>
    </message>
    <message>
        <source>Sub-áreas específicas</source>
        <translation>Subáreas específicas</translation>
    </message>
    <message>
        <source>Agregá sub-áreas específicas dentro de tus categorías (opcional). Ejemplos: &quot;BIM Revit&quot;, &quot;Gestión de Proyectos AEC&quot;, &quot;React&quot;.</source>
        <translation>Adicione subáreas específicas dentro das suas categorias (opcional). Exemplos: &quot;BIM Revit&quot;, &quot;Gestão de Projetos AEC&quot;, &quot;React&quot;.</translation>
    </message>
    <message>
        <source>Agregar sub-área…</source>
        <translation>Adicionar subárea…</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>%1/%2 sub-áreas</source>
        <translation>%1/%2 subáreas</translation>
    </message>
</context>
<context>
    <name>InstructorRegistrationWizard</name>
    <message>
        <source>¿Seguro que querés cancelar?</source>
        <translation>Tem certeza de que quer cancelar?</translation>
    </message>
    <message>
        <source>Perderás los datos ingresados.</source>
        <translation>Você vai perder os dados informados.</translation>
    </message>
    <message>
        <source>Sí, cancelar</source>
        <translation>Sim, cancelar</translation>
    </message>
    <message>
        <source>No, seguir</source>
        <translation>Não, continuar</translation>
    </message>
    <message>
        <source>Registro de instructor</source>
        <translation>Registro de instrutor</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Confirmar y registrarme</source>
        <translation>Confirmar e me registrar</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
</context>
<context>
    <name>InstructorRegistrationWizardState</name>
    <message>
        <source>Arquitectura, Ingeniería y Construcción (AEC)</source>
        <translation>Arquitetura, Engenharia e Construção (AEC)</translation>
    </message>
    <message>
        <source>Tecnología</source>
        <translation>Tecnologia</translation>
    </message>
    <message>
        <source>Negocios y Finanzas</source>
        <translation>Negócios e Finanças</translation>
    </message>
    <message>
        <source>Salud y Bienestar</source>
        <translation>Saúde e Bem-estar</translation>
    </message>
    <message>
        <source>Educación</source>
        <translation>Educação</translation>
    </message>
    <message>
        <source>Arte y Diseño</source>
        <translation>Arte e Design</translation>
    </message>
    <message>
        <source>Derecho</source>
        <translation>Direito</translation>
    </message>
    <message>
        <source>Otros</source>
        <translation>Outros</translation>
    </message>
    <message>
        <source>Confirmo que todo el contenido que cree en Tavello será de mi autoría. No subiré material protegido por derechos de autor de terceros sin la autorización correspondiente.</source>
        <translation>Confirmo que todo o conteúdo que eu criar no Tavello será de minha autoria. Não enviarei material protegido por direitos autorais de terceiros sem a devida autorização.</translation>
    </message>
    <message>
        <source>Acepto los Términos de uso de Tavello.</source>
        <translation>Aceito os Termos de uso do Tavello.</translation>
    </message>
    <message>
        <source>No se pudo registrar: %1</source>
        <translation>Não foi possível registrar: %1</translation>
    </message>
    <message>
        <source>No hay usuario autenticado.</source>
        <translation>Você não está conectado.</translation>
    </message>
    <message>
        <source>no se pudo guardar tu declaración. Probá de nuevo.</source>
        <translation>não foi possível salvar sua declaração. Tente de novo.</translation>
    </message>
    <message>
        <source>No se pudo aceptar la invitación: sigue entre tus avisos.</source>
        <translation>Não foi possível aceitar o convite: ele continua entre os seus avisos.</translation>
    </message>
</context>
<context>
    <name>InstructorSummaryStep</name>
    <message>
        <source>Resumen de tu registro</source>
        <translation>Resumo do seu registro</translation>
    </message>
    <message>
        <source>Bio</source>
        <translation>Bio</translation>
    </message>
    <message>
        <source>Experiencia</source>
        <translation>Experiência</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>Categorias</translation>
    </message>
    <message>
        <source>Sub-áreas</source>
        <translation>Subáreas</translation>
    </message>
    <message>
        <source>Leer los Términos de uso</source>
        <translation>Ler os Termos de uso</translation>
    </message>
</context>
<context>
    <name>InstructorWelcomePage</name>
    <message>
        <source>¡Bienvenido como instructor!</source>
        <translation>Boas-vindas como instrutor!</translation>
    </message>
    <message>
        <source>Ya formás parte del ecosistema de creadores de Tavello.</source>
        <translation>Você já faz parte do ecossistema de criadores do Tavello.</translation>
    </message>
    <message>
        <source>Desde el panel podés crear tus cursos, vincularte a una institución o crear la tuya.</source>
        <translation>No painel você pode criar seus cursos, se vincular a uma instituição ou criar a sua.</translation>
    </message>
    <message>
        <source>Ir al panel</source>
        <translation>Ir para o painel</translation>
    </message>
</context>
<context>
    <name>InvitationNotice</name>
    <message>
        <source>Verificando invitación...</source>
        <translation>Verificando o convite...</translation>
    </message>
    <message>
        <source>Invitación de %1</source>
        <translation>Convite de %1</translation>
    </message>
    <message>
        <source>La invitación no es válida o venció. Podés registrarte igual.</source>
        <translation>O convite não é válido ou expirou. Você pode se cadastrar mesmo assim.</translation>
    </message>
</context>
<context>
    <name>Onboarding</name>
    <message>
        <source>guardar tu perfil</source>
        <translation>salvar seu perfil</translation>
    </message>
</context>
<context>
    <name>OnboardingChoicePage</name>
    <message>
        <source>¡Te damos la bienvenida!</source>
        <translation>Boas-vindas!</translation>
    </message>
    <message>
        <source>Contanos qué te trae por acá y preparamos tu inicio.</source>
        <translation>Conte o que traz você aqui e preparamos o seu início.</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Grátis</translation>
    </message>
    <message>
        <source>Enseñá a tu ritmo</source>
        <translation>Ensine no seu ritmo</translation>
    </message>
</context>
<context>
    <name>RoleChoice</name>
    <message>
        <source>Estudiante</source>
        <translation>Aluno</translation>
    </message>
    <message>
        <source>Quiero aprender: tomar cursos, practicar y obtener mis certificados.</source>
        <translation>Quero aprender: fazer cursos, praticar e obter meus certificados.</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Quiero enseñar: crear mis cursos y acompañar a quienes los toman.</source>
        <translation>Quero ensinar: criar meus cursos e acompanhar quem os faz.</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Academia, escuela o empresa</source>
        <translation>Academia, escola ou empresa</translation>
    </message>
    <message>
        <source>Quiero llevar mi organización: sus cursos, su equipo y sus estudiantes.</source>
        <translation>Quero gerir minha organização: seus cursos, sua equipe e seus alunos.</translation>
    </message>
    <message>
        <source>Para equipos</source>
        <translation>Para equipes</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
</context>
<context>
    <name>RoleChoicePage</name>
    <message>
        <source>¿Cómo querés usar Tavello?</source>
        <translation>Como você quer usar o Tavello?</translation>
    </message>
    <message>
        <source>Elegí por dónde empezar. Después podés sumar otros roles.</source>
        <translation>Escolha por onde começar. Depois você pode adicionar outros papéis.</translation>
    </message>
    <message>
        <source>Empezá gratis</source>
        <translation>Comece grátis</translation>
    </message>
</context>
<context>
    <name>SignInLink</name>
    <message>
        <source>¿Ya tenés una cuenta?</source>
        <translation>Já tem uma conta?</translation>
    </message>
    <message>
        <source>Iniciá sesión</source>
        <translation>Entre</translation>
    </message>
</context>
<context>
    <name>SignUpScreen</name>
    <message>
        <source>Crear cuenta</source>
        <translation>Criar conta</translation>
    </message>
    <message>
        <source>Registrate para comenzar</source>
        <translation>Cadastre-se para começar</translation>
    </message>
    <message>
        <source>Leí y acepto los %1.</source>
        <translation>Li e aceito os %1.</translation>
    </message>
    <message>
        <source>Términos de uso</source>
        <translation>Termos de uso</translation>
    </message>
    <message>
        <source>Leí la %1 y entiendo cómo se tratan mis datos.</source>
        <translation>Li a %1 e entendo como meus dados são tratados.</translation>
    </message>
    <message>
        <source>Política de privacidad</source>
        <translation>Política de privacidade</translation>
    </message>
    <message>
        <source>Registrarse con Google</source>
        <translation>Cadastrar-se com o Google</translation>
    </message>
    <message>
        <source>Registrarse con Apple</source>
        <translation>Cadastrar-se com a Apple</translation>
    </message>
    <message>
        <source>Terminá de registrarte en tu navegador. Te esperamos acá.</source>
        <translation>Termine o cadastro no seu navegador. Esperamos você aqui.</translation>
    </message>
    <message>
        <source>Para vincular la invitación de %1, registrate con %2.</source>
        <translation>Para vincular o convite de %1, cadastre-se com %2.</translation>
    </message>
    <message>
        <source>o</source>
        <translation>ou</translation>
    </message>
    <message>
        <source>Fecha de nacimiento</source>
        <translation>Data de nascimento</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de 18 años para crear una cuenta.</source>
        <translation>Você precisa ter pelo menos 18 anos para criar uma conta.</translation>
    </message>
    <message>
        <source>nombre@ejemplo.com</source>
        <translation>nome@exemplo.com</translation>
    </message>
    <message>
        <source>Email de la invitación — no editable.</source>
        <translation>E-mail do convite — não editável.</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Senha</translation>
    </message>
    <message>
        <source>Confirmar contraseña</source>
        <translation>Confirmar senha</translation>
    </message>
    <message>
        <source>Email</source>
        <translation>E-mail</translation>
    </message>
</context>
<context>
    <name>SignUpScreenState</name>
    <message>
        <source>Para crear la cuenta tenés que aceptar los Términos de uso y leer la Política de privacidad.</source>
        <translation>Para criar a conta você precisa aceitar os Termos de uso e ler a Política de privacidade.</translation>
    </message>
    <message>
        <source>Completá todos los campos</source>
        <translation>Preencha todos os campos</translation>
    </message>
    <message>
        <source>La contraseña no cumple con los requisitos.</source>
        <translation>A senha não atende aos requisitos.</translation>
    </message>
    <message>
        <source>Las contraseñas no coinciden</source>
        <translation>As senhas não coincidem</translation>
    </message>
    <message>
        <source>No se pudo completar el registro</source>
        <translation>Não foi possível concluir o cadastro</translation>
    </message>
    <message>
        <source>Ya hay una cuenta con este email: iniciá sesión.</source>
        <translation>Já existe uma conta com este e-mail: entre nela.</translation>
    </message>
</context>
</TS>
