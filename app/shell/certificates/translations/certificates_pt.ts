<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CertificateCard</name>
    <message>
        <source>Revocado: %1</source>
        <translation>Revogado: %1</translation>
    </message>
    <message>
        <source>Revocado</source>
        <translation>Revogado</translation>
    </message>
    <message>
        <source>Código %1</source>
        <translation>Código %1</translation>
    </message>
    <message>
        <source>Copiar el código</source>
        <translation>Copiar o código</translation>
    </message>
    <message>
        <source>Copiamos el código.</source>
        <translation>Código copiado.</translation>
    </message>
    <message>
        <source>Descargar PDF</source>
        <translation>Baixar PDF</translation>
    </message>
    <message>
        <source>Abrir archivo</source>
        <translation>Abrir arquivo</translation>
    </message>
    <message>
        <source>Ver certificado</source>
        <translation>Ver certificado</translation>
    </message>
</context>
<context>
    <name>GiveCertificateDialog</name>
    <message>
        <source>Agregar certificado · %1</source>
        <translation>Adicionar certificado · %1</translation>
    </message>
    <message>
        <source>Agregar</source>
        <translation>Adicionar</translation>
    </message>
    <message>
        <source>Emitir</source>
        <translation>Emitir</translation>
    </message>
    <message>
        <source>Emitir de Tavello</source>
        <translation>Emitir do Tavello</translation>
    </message>
    <message>
        <source>Archivo de otra entidad</source>
        <translation>Arquivo de outra entidade</translation>
    </message>
    <message>
        <source>Enlace al portal</source>
        <translation>Link do portal</translation>
    </message>
    <message>
        <source>Con la plantilla de tu institución. Elegí qué completó:</source>
        <translation>Com o modelo da sua instituição. Escolha o que concluiu:</translation>
    </message>
    <message>
        <source>%1 no tiene cursos, programas ni carreras en tu institución. Podés cargar un certificado de otra entidad.</source>
        <translation>%1 não tem cursos, programas nem carreiras na sua instituição. Você pode carregar um certificado de outra entidade.</translation>
    </message>
    <message>
        <source>Ya tiene el certificado.</source>
        <translation>Já tem o certificado.</translation>
    </message>
    <message>
        <source>Todavía no cumple el criterio del certificado. Podés emitirlo igual.</source>
        <translation>Ainda não cumpre o critério do certificado. Você pode emiti-lo mesmo assim.</translation>
    </message>
    <message>
        <source>Certificación</source>
        <translation>Certificação</translation>
    </message>
    <message>
        <source>Emitido por</source>
        <translation>Emitido por</translation>
    </message>
    <message>
        <source>Donde el alumno lo obtiene o lo descarga.</source>
        <translation>Onde o aluno o obtém ou baixa.</translation>
    </message>
    <message>
        <source>Elegir archivo (PDF, PNG o JPG, hasta 15 MB)</source>
        <translation>Escolher arquivo (PDF, PNG ou JPG, até 15 MB)</translation>
    </message>
    <message>
        <source>Nota para el alumno (opcional)</source>
        <translation>Nota para o aluno (opcional)</translation>
    </message>
    <message>
        <source>No se pudo leer lo que cursa el alumno</source>
        <translation>Não foi possível ler o que o aluno cursa</translation>
    </message>
</context>
<context>
    <name>GiveCertificateState</name>
    <message>
        <source>Elegí qué completó.</source>
        <translation>Escolha o que concluiu.</translation>
    </message>
    <message>
        <source>El archivo puede pesar hasta 15 MB.</source>
        <translation>O arquivo pode ter até 15 MB.</translation>
    </message>
    <message>
        <source>Elegí el archivo.</source>
        <translation>Escolha o arquivo.</translation>
    </message>
    <message>
        <source>La dirección tiene que empezar con https:// y no llevar espacios.</source>
        <translation>O endereço precisa começar com https:// e não ter espaços.</translation>
    </message>
    <message>
        <source>Elegí el certificado</source>
        <translation>Escolha o certificado</translation>
    </message>
    <message>
        <source>Certificados (*.pdf *.png *.jpg *.jpeg)</source>
        <translation>Certificados (*.pdf *.png *.jpg *.jpeg)</translation>
    </message>
    <message>
        <source>Certificado agregado.</source>
        <translation>Certificado adicionado.</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Preencha este campo.</translation>
    </message>
</context>
<context>
    <name>OpenedCertificate</name>
    <message>
        <source>Guardar certificado</source>
        <translation>Salvar certificado</translation>
    </message>
    <message>
        <source>Guardamos el certificado en %1</source>
        <translation>Salvamos o certificado em %1</translation>
    </message>
    <message>
        <source>No se pudo guardar el certificado.</source>
        <translation>Não foi possível salvar o certificado.</translation>
    </message>
    <message>
        <source>No se pudo abrir el certificado.</source>
        <translation>Não foi possível abrir o certificado.</translation>
    </message>
</context>
</TS>
