<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>InstitutionLogoSlot</name>
    <message>
        <source>modo claro</source>
        <translation>modo claro</translation>
    </message>
    <message>
        <source>modo oscuro</source>
        <translation>modo escuro</translation>
    </message>
    <message>
        <source>Eliminar logo</source>
        <translation>Excluir logo</translation>
    </message>
    <message>
        <source>¿Eliminar el logo %1?</source>
        <translation>Excluir o logo do %1?</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Excluir</translation>
    </message>
    <message>
        <source>Logo modo claro</source>
        <translation>Logo do modo claro</translation>
    </message>
    <message>
        <source>Logo modo oscuro</source>
        <translation>Logo do modo escuro</translation>
    </message>
    <message>
        <source>Reemplazar</source>
        <translation>Substituir</translation>
    </message>
    <message>
        <source>Subir PNG</source>
        <translation>Enviar PNG</translation>
    </message>
    <message>
        <source>No se pudo cargar</source>
        <translation>Não foi possível carregar</translation>
    </message>
    <message>
        <source>Recortar</source>
        <translation>Recortar</translation>
    </message>
</context>
<context>
    <name>InstitutionLogoState</name>
    <message>
        <source>No se pudo subir el logo: %1</source>
        <translation>Não foi possível enviar o logo: %1</translation>
    </message>
    <message>
        <source>No se pudo recortar: %1</source>
        <translation>Não foi possível recortar: %1</translation>
    </message>
    <message>
        <source>No se pudo eliminar: %1</source>
        <translation>Não foi possível excluir: %1</translation>
    </message>
    <message>
        <source>Elegí el logo</source>
        <translation>Escolha o logo</translation>
    </message>
    <message>
        <source>Imágenes PNG (*.png)</source>
        <translation>Imagens PNG (*.png)</translation>
    </message>
    <message>
        <source>No se pudo leer el archivo.</source>
        <translation>Não foi possível ler o arquivo.</translation>
    </message>
    <message>
        <source>Solo se aceptan archivos PNG.</source>
        <translation>Só são aceitos arquivos PNG.</translation>
    </message>
    <message>
        <source>Logo actualizado.</source>
        <translation>Logo atualizado.</translation>
    </message>
    <message>
        <source>No se pudo recortar: el logo no se pudo descargar.</source>
        <translation>Não foi possível recortar: o logo não pôde ser baixado.</translation>
    </message>
    <message>
        <source>No se pudo recortar el logo. Probá con otra imagen.</source>
        <translation>Não foi possível recortar o logo. Tente com outra imagem.</translation>
    </message>
    <message>
        <source>Logo recortado.</source>
        <translation>Logo recortado.</translation>
    </message>
    <message>
        <source>Logo eliminado.</source>
        <translation>Logo excluído.</translation>
    </message>
    <message>
        <source>Logo</source>
        <translation>Logo</translation>
    </message>
    <message>
        <source>Logo: otro, que se subió mientras tanto</source>
        <translation>Logo: outro, enviado enquanto isso</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanCard</name>
    <message>
        <source>Plan y funciones</source>
        <translation>Plano e recursos</translation>
    </message>
    <message>
        <source>No se pudo leer el plan</source>
        <translation>Não foi possível ler o plano</translation>
    </message>
    <message>
        <source>Plan actual:</source>
        <translation>Plano atual:</translation>
    </message>
    <message>
        <source>Tu institución no tiene un plan activo.</source>
        <translation>Sua instituição não tem um plano ativo.</translation>
    </message>
    <message>
        <source>Por contrato</source>
        <translation>Por contrato</translation>
    </message>
    <message>
        <source>Cambiar plan y facturación</source>
        <translation>Mudar plano e cobrança</translation>
    </message>
    <message>
        <source>Ver planes</source>
        <translation>Ver planos</translation>
    </message>
    <message>
        <source>Precio mensual</source>
        <translation>Preço mensal</translation>
    </message>
    <message>
        <source>Anual (por mes)</source>
        <translation>Anual (por mês)</translation>
    </message>
    <message>
        <source>Incluye</source>
        <translation>Inclui</translation>
    </message>
    <message>
        <source>Límites de tu institución</source>
        <translation>Limites da sua instituição</translation>
    </message>
    <message>
        <source>No se pudieron leer los límites</source>
        <translation>Não foi possível ler os limites</translation>
    </message>
</context>
<context>
    <name>InstitutionPlanState</name>
    <message>
        <source>Ilimitado</source>
        <translation>Ilimitado</translation>
    </message>
    <message>
        <source>Administradores</source>
        <translation>Administradores</translation>
    </message>
    <message>
        <source>Coordinadores</source>
        <translation>Coordenadores</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message>
        <source>Video y archivos</source>
        <translation>Vídeo e arquivos</translation>
    </message>
    <message>
        <source>Ilimitado (uso razonable)</source>
        <translation>Ilimitado (uso razoável)</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Archivos</source>
        <translation>Arquivos</translation>
    </message>
    <message>
        <source>Entrega de video</source>
        <translation>Entrega de vídeo</translation>
    </message>
    <message>
        <source>%1/mes</source>
        <translation>%1/mês</translation>
    </message>
</context>
<context>
    <name>InstitutionSettingsScreen</name>
    <message>
        <source>Configuración</source>
        <translation>Configurações</translation>
    </message>
    <message>
        <source>Datos de la institución, plan asignado y funciones activas.</source>
        <translation>Dados da instituição, plano atribuído e recursos ativos.</translation>
    </message>
    <message>
        <source>No tenés una institución asignada</source>
        <translation>Você não tem uma instituição atribuída</translation>
    </message>
    <message>
        <source>Contactá al administrador del sistema para que te asigne una institución.</source>
        <translation>Fale com o administrador do sistema para que atribua uma instituição a você.</translation>
    </message>
    <message>
        <source>Cerrar sesión</source>
        <translation>Sair</translation>
    </message>
    <message>
        <source>Identidad visual</source>
        <translation>Identidade visual</translation>
    </message>
    <message>
        <source>Tus alumnos ven estos logos en la ventana del curso mientras estudian. Subí dos versiones, para que se vean bien en modo claro y en modo oscuro.</source>
        <translation>Seus alunos veem estes logos na janela do curso enquanto estudam. Envie duas versões, para que fiquem bem no modo claro e no modo escuro.</translation>
    </message>
    <message>
        <source>Datos bancarios para transferencias</source>
        <translation>Dados bancários para transferências</translation>
    </message>
    <message>
        <source>Los datos bancarios que ven tus alumnos al comprar por transferencia se gestionan en Comercial › Medios de pago.</source>
        <translation>Os dados bancários que seus alunos veem ao comprar por transferência são geridos em Comercial › Meios de pagamento.</translation>
    </message>
    <message>
        <source>Ir a Medios de pago</source>
        <translation>Ir para Meios de pagamento</translation>
    </message>
    <message>
        <source>Aceptar pago en mostrador</source>
        <translation>Aceitar pagamento no balcão</translation>
    </message>
    <message>
        <source>El alumno puede elegir pagar presencialmente en la sucursal. La orden queda pendiente hasta que la registrás en Órdenes.</source>
        <translation>O aluno pode escolher pagar presencialmente na unidade. O pedido fica pendente até que você o registre em Pedidos.</translation>
    </message>
    <message>
        <source>Contenido de los cursos</source>
        <translation>Conteúdo dos cursos</translation>
    </message>
    <message>
        <source>Permitir carpetas sincronizadas</source>
        <translation>Permitir pastas sincronizadas</translation>
    </message>
    <message>
        <source>Los instructores pueden agregar a un curso una carpeta de Recursos (o de su OneDrive) con sus subcarpetas: lo que cambien en ella les llega solo a los alumnos. El riesgo es que si el instructor borra o reemplaza un archivo, el curso lo pierde. Apagado, solo pueden agregar archivos sueltos; las carpetas que ya estaban siguen. En un préstamo de un instructor no rige: lo decidís al aceptar la propuesta.</source>
        <translation>Os instrutores podem adicionar a um curso uma pasta de Recursos (ou do OneDrive deles) com suas subpastas: o que mudarem nela chega sozinho aos alunos. O risco é que, se o instrutor apagar ou substituir um arquivo, o curso o perde. Desligado, só podem adicionar arquivos avulsos; as pastas que já estavam continuam. Em um empréstimo de um instrutor não vale: você decide ao aceitar a proposta.</translation>
    </message>
    <message>
        <source>No se pudo leer si se permiten</source>
        <translation>Não foi possível ler se são permitidas</translation>
    </message>
    <message>
        <source>No se pudieron cargar los datos de la institución</source>
        <translation>Não foi possível carregar os dados da instituição</translation>
    </message>
    <message>
        <source>Información general</source>
        <translation>Informações gerais</translation>
    </message>
    <message>
        <source>ID: %1</source>
        <translation>ID: %1</translation>
    </message>
</context>
<context>
    <name>InstitutionSettingsState</name>
    <message>
        <source>Esta acción pide la verificación en dos pasos. Activala en tu perfil.</source>
        <translation>Esta ação pede a verificação em duas etapas. Ative-a no seu perfil.</translation>
    </message>
    <message>
        <source>Solo un administrador de la institución puede cambiarlo.</source>
        <translation>Só um administrador da instituição pode alterar isso.</translation>
    </message>
    <message>
        <source>No se pudo guardar.</source>
        <translation>Não foi possível salvar.</translation>
    </message>
    <message>
        <source>guardar la información de la institución</source>
        <translation>salvar as informações da instituição</translation>
    </message>
    <message>
        <source>guardar la configuración de cobros</source>
        <translation>salvar as configurações de cobrança</translation>
    </message>
</context>
<context>
    <name>LogoCropArea</name>
    <message>
        <source>Parte que queda: %1 × %2 píxeles</source>
        <translation>Parte que fica: %1 × %2 pixels</translation>
    </message>
</context>
<context>
    <name>LogoCropDialog</name>
    <message>
        <source>Recortar logo modo claro</source>
        <translation>Recortar logo do modo claro</translation>
    </message>
    <message>
        <source>Recortar logo modo oscuro</source>
        <translation>Recortar logo do modo escuro</translation>
    </message>
    <message>
        <source>Aplicar</source>
        <translation>Aplicar</translation>
    </message>
    <message>
        <source>Libre</source>
        <translation>Livre</translation>
    </message>
    <message>
        <source>1:1 cuadrado</source>
        <translation>1:1 quadrado</translation>
    </message>
    <message>
        <source>3:1 wordmark</source>
        <translation>3:1 wordmark</translation>
    </message>
</context>
</TS>
