<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>BirthDate</name>
    <message>
        <source>Completá tu fecha de nacimiento.</source>
        <translation>Complete sua data de nascimento.</translation>
    </message>
    <message>
        <source>Esa fecha no existe.</source>
        <translation>Essa data não existe.</translation>
    </message>
    <message>
        <source>Tenés que ser mayor de %1 años.</source>
        <translation>Você precisa ter pelo menos %1 anos.</translation>
    </message>
</context>
<context>
    <name>BirthDateGateState</name>
    <message>
        <source>Tenés que ser mayor de %1 años para usar la app.</source>
        <translation>Você precisa ter pelo menos %1 anos para usar o app.</translation>
    </message>
</context>
<context>
    <name>BirthDateScreen</name>
    <message>
        <source>Tu fecha de nacimiento</source>
        <translation>Sua data de nascimento</translation>
    </message>
    <message>
        <source>Para usar Tavello tenés que ser mayor de %1 años. Se carga una sola vez.</source>
        <translation>Para usar o Tavello você precisa ter pelo menos %1 anos. Só perguntamos uma vez.</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
</context>
<context>
    <name>LegalCopy</name>
    <message>
        <source>Copia guardada.</source>
        <translation>Cópia salva.</translation>
    </message>
    <message>
        <source>No se pudo guardar la copia.</source>
        <translation>Não foi possível salvar a cópia.</translation>
    </message>
</context>
<context>
    <name>LegalCopyButton</name>
    <message>
        <source>Guardar copia en PDF</source>
        <translation>Salvar cópia em PDF</translation>
    </message>
</context>
<context>
    <name>LegalDocumentDialog</name>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
    <message>
        <source>Ver en la web</source>
        <translation>Ver na web</translation>
    </message>
    <message>
        <source>Este documento no está disponible en la app.</source>
        <translation>Este documento não está disponível no app.</translation>
    </message>
</context>
<context>
    <name>LegalDocumentsScreen</name>
    <message>
        <source>Leí y acepto los Términos de uso.</source>
        <translation>Li e aceito os Termos de uso.</translation>
    </message>
    <message>
        <source>Leí la Política de privacidad y entiendo cómo se tratan mis datos.</source>
        <translation>Li a Política de privacidade e entendo como meus dados são tratados.</translation>
    </message>
    <message>
        <source>Leí y acepto la Política de monitoreo.</source>
        <translation>Li e aceito a Política de monitoramento.</translation>
    </message>
    <message>
        <source>Leí y acepto este documento.</source>
        <translation>Li e aceito este documento.</translation>
    </message>
    <message>
        <source>Antes de continuar</source>
        <translation>Antes de continuar</translation>
    </message>
    <message>
        <source>Para usar Tavello tenés que leer y aceptar estos documentos. Podés descargar cada uno en PDF y, al aceptar, te mandamos una copia a tu email.</source>
        <translation>Para usar o Tavello você precisa ler e aceitar estes documentos. Você pode baixar cada um em PDF e, ao aceitar, enviamos uma cópia para o seu e-mail.</translation>
    </message>
    <message>
        <source>Este documento todavía no está en tu idioma: se muestra en inglés.</source>
        <translation>Este documento ainda não está no seu idioma: é exibido em inglês.</translation>
    </message>
    <message>
        <source>Leé el documento hasta el final para poder aceptarlo.</source>
        <translation>Leia o documento até o fim para poder aceitá-lo.</translation>
    </message>
    <message>
        <source>Aceptar y continuar</source>
        <translation>Aceitar e continuar</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
</context>
</TS>
