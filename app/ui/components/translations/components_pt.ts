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
    <message>
        <source>Hoy, %1</source>
        <translation>Hoje, %1</translation>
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
    <name>ZoomableImage</name>
    <message>
        <source>Ver la imagen</source>
        <translation>Ver a imagem</translation>
    </message>
</context>
</TS>
