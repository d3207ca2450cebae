<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>AccountMenu</name>
    <message>
        <source>Cuenta de %1</source>
        <translation>Conta de %1</translation>
    </message>
    <message>
        <source>Mi perfil</source>
        <translation>Meu perfil</translation>
    </message>
    <message>
        <source>Tema claro</source>
        <translation>Tema claro</translation>
    </message>
    <message>
        <source>Tema oscuro</source>
        <translation>Tema escuro</translation>
    </message>
    <message>
        <source>Tema automático</source>
        <translation>Tema automático</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sair</translation>
    </message>
</context>
<context>
    <name>ComingSectionScreen</name>
    <message>
        <source>Esta sección todavía no está disponible.</source>
        <translation>Esta seção ainda não está disponível.</translation>
    </message>
</context>
<context>
    <name>HomeShell</name>
    <message>
        <source>Todas las instituciones</source>
        <translation>Todas as instituições</translation>
    </message>
    <message>
        <source>Esta sección va a estar disponible pronto.</source>
        <translation>Esta seção estará disponível em breve.</translation>
    </message>
    <message>
        <source>Probando de nuevo…</source>
        <translation>Tentando de novo…</translation>
    </message>
    <message>
        <source>Ya no tenés el rol %1.</source>
        <translation>Você não tem mais o papel de %1.</translation>
    </message>
</context>
<context>
    <name>HomeShellView</name>
    <message>
        <source>No se pudo cargar tu cuenta</source>
        <translation>Não foi possível carregar sua conta</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido</source>
        <translation>%1 está com o serviço suspenso</translation>
    </message>
    <message>
        <source>Su equipo y sus alumnos no pueden entrar hasta que Tavello lo reactive. No se borró nada.</source>
        <translation>A equipe e os alunos não podem entrar até que o Tavello o reative. Nada foi apagado.</translation>
    </message>
    <message>
        <source>%1 tiene el servicio suspendido por falta de pago</source>
        <translation>O serviço de %1 está suspenso por falta de pagamento</translation>
    </message>
    <message>
        <source>Sus cursos vuelven apenas se regularice el pago. No se borró nada.</source>
        <translation>Os cursos voltam assim que o pagamento for regularizado. Nada foi apagado.</translation>
    </message>
    <message>
        <source>Sus cursos vuelven apenas un administrador regularice el pago. No se borró nada.</source>
        <translation>Os cursos voltam assim que um administrador regularizar o pagamento. Nada foi apagado.</translation>
    </message>
    <message>
        <source>Ir a Plan de la institución</source>
        <translation>Ir para Plano da instituição</translation>
    </message>
</context>
<context>
    <name>HomeSidebar</name>
    <message>
        <source>Secciones</source>
        <translation>Seções</translation>
    </message>
    <message>
        <source>Soporte</source>
        <translation>Suporte</translation>
    </message>
    <message>
        <source>Contraer el menú</source>
        <translation>Recolher o menu</translation>
    </message>
    <message>
        <source>Expandir el menú</source>
        <translation>Expandir o menu</translation>
    </message>
    <message>
        <source>No se pudo cargar todo. Reintentar</source>
        <translation>Não foi possível carregar tudo. Tentar de novo</translation>
    </message>
</context>
<context>
    <name>HomeTopBar</name>
    <message>
        <source>Texto más chico</source>
        <translation>Texto menor</translation>
    </message>
    <message>
        <source>Texto más grande</source>
        <translation>Texto maior</translation>
    </message>
</context>
<context>
    <name>InstitutionChooser</name>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
</context>
<context>
    <name>LeaveQuestion</name>
    <message>
        <source>Hay cambios sin guardar</source>
        <translation>Há alterações não salvas</translation>
    </message>
    <message>
        <source>Si salís ahora, se pierden.</source>
        <translation>Se você sair agora, elas se perdem.</translation>
    </message>
    <message>
        <source>Salir sin guardar</source>
        <translation>Sair sem salvar</translation>
    </message>
    <message>
        <source>Seguir editando</source>
        <translation>Continuar editando</translation>
    </message>
    <message>
        <source>Todavía se está guardando</source>
        <translation>Ainda está sendo salvo</translation>
    </message>
    <message>
        <source>Si salís ahora, puede que no se guarde.</source>
        <translation>Se você sair agora, talvez não seja salvo.</translation>
    </message>
    <message>
        <source>Salir igual</source>
        <translation>Sair mesmo assim</translation>
    </message>
    <message>
        <source>Esperar</source>
        <translation>Esperar</translation>
    </message>
</context>
<context>
    <name>PostLoginRouter</name>
    <message>
        <source>No se pudo cargar tu cuenta</source>
        <translation>Não foi possível carregar sua conta</translation>
    </message>
</context>
<context>
    <name>RoleChooser</name>
    <message>
        <source>Tu rol</source>
        <translation>Seu papel</translation>
    </message>
</context>
<context>
    <name>SidebarButton</name>
    <message>
        <source>Abierto</source>
        <translation>Aberto</translation>
    </message>
    <message>
        <source>Cerrado</source>
        <translation>Fechado</translation>
    </message>
</context>
<context>
    <name>SidebarMenus</name>
    <message>
        <source>Inicio</source>
        <translation>Início</translation>
    </message>
    <message>
        <source>Planes de la plataforma</source>
        <translation>Planos da plataforma</translation>
    </message>
    <message>
        <source>Seguridad</source>
        <translation>Segurança</translation>
    </message>
    <message>
        <source>Sesiones</source>
        <translation>Sessões</translation>
    </message>
    <message>
        <source>Administración</source>
        <translation>Administração</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Instituições</translation>
    </message>
    <message>
        <source>Usuarios</source>
        <translation>Usuários</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Entrega de vídeo</translation>
    </message>
    <message>
        <source>Catálogo</source>
        <translation>Catálogo</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Cursos superiores</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programas</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Recursos de los cursos</source>
        <translation>Recursos dos cursos</translation>
    </message>
    <message>
        <source>Comercial</source>
        <translation>Comercial</translation>
    </message>
    <message>
        <source>Planes de precios</source>
        <translation>Planos de preços</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>Pedidos</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Conteúdo</translation>
    </message>
    <message>
        <source>Contenido propio</source>
        <translation>Conteúdo próprio</translation>
    </message>
    <message>
        <source>Contenido externo</source>
        <translation>Conteúdo externo</translation>
    </message>
    <message>
        <source>Cambios pendientes</source>
        <translation>Alterações pendentes</translation>
    </message>
    <message>
        <source>Equipo</source>
        <translation>Equipe</translation>
    </message>
    <message>
        <source>Base de usuarios</source>
        <translation>Base de usuários</translation>
    </message>
    <message>
        <source>Usuarios activos</source>
        <translation>Usuários ativos</translation>
    </message>
    <message>
        <source>Usuarios inactivos</source>
        <translation>Usuários inativos</translation>
    </message>
    <message>
        <source>Certificados</source>
        <translation>Certificados</translation>
    </message>
    <message>
        <source>Soporte</source>
        <translation>Suporte</translation>
    </message>
    <message>
        <source>Marketing</source>
        <translation>Marketing</translation>
    </message>
    <message>
        <source>Campañas</source>
        <translation>Campanhas</translation>
    </message>
    <message>
        <source>Comunidad</source>
        <translation>Comunidade</translation>
    </message>
    <message>
        <source>Foros</source>
        <translation>Fóruns</translation>
    </message>
    <message>
        <source>Negocio</source>
        <translation>Negócio</translation>
    </message>
    <message>
        <source>Plan de negocio</source>
        <translation>Plano de negócio</translation>
    </message>
    <message>
        <source>Plan de la institución</source>
        <translation>Plano da instituição</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Configurações</translation>
    </message>
    <message>
        <source>Cursos y contenido</source>
        <translation>Cursos e conteúdo</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>Recursos</translation>
    </message>
    <message>
        <source>Alumnos y entregas</source>
        <translation>Alunos e entregas</translation>
    </message>
    <message>
        <source>Trabajos prácticos</source>
        <translation>Trabalhos práticos</translation>
    </message>
    <message>
        <source>Clases en vivo</source>
        <translation>Aulas ao vivo</translation>
    </message>
    <message>
        <source>Mi formación</source>
        <translation>Minha formação</translation>
    </message>
    <message>
        <source>Resumen</source>
        <translation>Resumo</translation>
    </message>
    <message>
        <source>Compras</source>
        <translation>Compras</translation>
    </message>
    <message>
        <source>Evaluaciones</source>
        <translation>Avaliações</translation>
    </message>
    <message>
        <source>Cuestionarios</source>
        <translation>Questionários</translation>
    </message>
    <message>
        <source>Foro</source>
        <translation>Fórum</translation>
    </message>
    <message>
        <source>Estadísticas</source>
        <translation>Estatísticas</translation>
    </message>
    <message>
        <source>Entregas</source>
        <translation>Entregas</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Pacotes</translation>
    </message>
    <message>
        <source>Moderación del Store</source>
        <translation>Moderação da Store</translation>
    </message>
    <message>
        <source>Vínculos</source>
        <translation>Vínculos</translation>
    </message>
    <message>
        <source>Mis cursos</source>
        <translation>Meus cursos</translation>
    </message>
    <message>
        <source>Mis videos</source>
        <translation>Meus vídeos</translation>
    </message>
    <message>
        <source>Mis alumnos</source>
        <translation>Meus alunos</translation>
    </message>
    <message>
        <source>Capítulos</source>
        <translation>Capítulos</translation>
    </message>
    <message>
        <source>Registro de ingresos</source>
        <translation>Registro de receitas</translation>
    </message>
    <message>
        <source>Medios de pago</source>
        <translation>Meios de pagamento</translation>
    </message>
    <message>
        <source>Personal</source>
        <translation>Equipe</translation>
    </message>
    <message>
        <source>Solicitud de datos</source>
        <translation>Solicitação de dados</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>Mensagens</translation>
    </message>
    <message>
        <source>Mensajes con Tavello</source>
        <translation>Fale com o Tavello</translation>
    </message>
    <message>
        <source>General</source>
        <translation>Geral</translation>
    </message>
</context>
<context>
    <name>StorageDetailsDialog</name>
    <message>
        <source>Tu espacio</source>
        <translation>Seu espaço</translation>
    </message>
    <message>
        <source>Superado</source>
        <translation>Excedido</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio o publicar un curso con una institución.</source>
        <translation>Você tem mais material do que o seu espaço permite. Não será possível enviar novos arquivos até liberar espaço ou publicar um curso com uma instituição.</translation>
    </message>
    <message>
        <source>Tenés más material del que permite tu espacio. No vas a poder subir archivos nuevos hasta liberar espacio.</source>
        <translation>Você tem mais material do que o seu espaço permite. Não será possível enviar novos arquivos até liberar espaço.</translation>
    </message>
    <message>
        <source>Tu video todavía no descuenta de este espacio — lo estamos midiendo antes de aplicar el límite. Por ahora podés seguir subiendo.</source>
        <translation>Seu vídeo ainda não conta neste espaço — estamos medindo antes de aplicar o limite. Por enquanto você pode continuar enviando.</translation>
    </message>
    <message>
        <source>Publicá tu primer curso con una institución y tu espacio pasa a %1.</source>
        <translation>Publique seu primeiro curso com uma instituição e seu espaço passa a %1.</translation>
    </message>
    <message>
        <source>EN INSTITUCIONES</source>
        <translation>EM INSTITUIÇÕES</translation>
    </message>
    <message>
        <source>Al ceder o prestar un curso a una institución, su material pasa a ocupar el espacio de esa institución.</source>
        <translation>Ao ceder ou emprestar um curso a uma instituição, o material dele passa a ocupar o espaço dessa instituição.</translation>
    </message>
</context>
<context>
    <name>StorageQuotaPanel</name>
    <message>
        <source>%1 de %2</source>
        <translation>%1 de %2</translation>
    </message>
    <message>
        <source>Tu espacio — %1</source>
        <translation>Seu espaço — %1</translation>
    </message>
    <message>
        <source>(superado)</source>
        <translation>(excedido)</translation>
    </message>
    <message>
        <source>Superaste tu espacio</source>
        <translation>Você excedeu seu espaço</translation>
    </message>
    <message>
        <source>Tu espacio</source>
        <translation>Seu espaço</translation>
    </message>
    <message>
        <source>TU ESPACIO</source>
        <translation>SEU ESPAÇO</translation>
    </message>
</context>
</TS>
