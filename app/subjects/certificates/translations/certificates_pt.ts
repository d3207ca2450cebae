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
    <name>CertificateProgressCard</name>
    <message>
        <source>Avance hacia el certificado</source>
        <translation>Progresso até o certificado</translation>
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
        <source>Te falta</source>
        <translation>Ainda falta</translation>
    </message>
    <message>
        <source>En manos de tu instructor</source>
        <translation>Com o seu instrutor</translation>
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
        <source>No se pudo leer lo que cursa el alumno</source>
        <translation>Não foi possível ler o que o aluno cursa</translation>
    </message>
    <message>
        <source>Con la plantilla de tu institución. Elegí qué completó:</source>
        <translation>Com o modelo da sua instituição. Escolha o que o aluno concluiu:</translation>
    </message>
    <message>
        <source>%1 no tiene cursos, programas ni carreras en tu institución. Podés cargar un certificado de otra entidad.</source>
        <translation>%1 não tem cursos, programas nem cursos superiores na sua instituição. Você pode adicionar um certificado de outra entidade.</translation>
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
</context>
<context>
    <name>GiveCertificateState</name>
    <message>
        <source>Elegí qué completó.</source>
        <translation>Escolha o que o aluno concluiu.</translation>
    </message>
    <message>
        <source>Completá este campo.</source>
        <translation>Preencha este campo.</translation>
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
<context>
    <name>ProductCertificateDialog</name>
    <message>
        <source>Certificado · %1</source>
        <translation>Certificado · %1</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
    <message>
        <source>Guardar certificado</source>
        <translation>Salvar certificado</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Fechar</translation>
    </message>
</context>
<context>
    <name>ProductCertificateSettings</name>
    <message>
        <source>este curso</source>
        <translation>este curso</translation>
    </message>
    <message>
        <source>este programa</source>
        <translation>este programa</translation>
    </message>
    <message>
        <source>este bundle</source>
        <translation>este pacote</translation>
    </message>
    <message>
        <source>Certificado oficial emitido por %1 a través de %2, %3.</source>
        <translation>Certificado oficial emitido por %1 por meio de %2, %3.</translation>
    </message>
    <message>
        <source>No se pudo cargar el certificado.</source>
        <translation>Não foi possível carregar o certificado.</translation>
    </message>
    <message>
        <source>El certificado de %1 lo configura la institución (administración o coordinación).</source>
        <translation>O certificado de %1 é configurado pela instituição (administração ou coordenação).</translation>
    </message>
    <message>
        <source>Qué recibe el alumno al completar %1. Mientras cursa, lo ve en gris en Certificados con lo que le falta.</source>
        <translation>O que o aluno recebe ao concluir %1. Enquanto cursa, ele o vê em cinza em Certificados com o que falta.</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
    <message>
        <source>Sin certificado</source>
        <translation>Sem certificado</translation>
    </message>
    <message>
        <source>Lo emite la plataforma</source>
        <translation>Emitido pela plataforma</translation>
    </message>
    <message>
        <source>Con la plantilla de la institución y código de verificación.</source>
        <translation>Com o modelo da instituição e código de verificação.</translation>
    </message>
    <message>
        <source>Lo emite otra entidad</source>
        <translation>Emitido por outra entidade</translation>
    </message>
    <message>
        <source>Al cumplir, el alumno recibe las instrucciones o la web donde sacarlo.</source>
        <translation>Ao cumprir, o aluno recebe as instruções ou o site onde obtê-lo.</translation>
    </message>
    <message>
        <source>La institución no cargó su plantilla de certificado (Certificados › Plantilla).</source>
        <translation>A instituição ainda não tem um modelo de certificado (Certificados › Modelo).</translation>
    </message>
    <message>
        <source>Web donde se descarga (opcional)</source>
        <translation>Site para baixá-lo (opcional)</translation>
    </message>
    <message>
        <source>Instrucciones (opcional, hasta 500 caracteres)</source>
        <translation>Instruções (opcional, até 500 caracteres)</translation>
    </message>
    <message>
        <source>Ej.: ingresá a la web con tu email y descargalo desde Mis certificados.</source>
        <translation>Ex.: entre no site com seu e-mail e baixe-o em Meus certificados.</translation>
    </message>
    <message>
        <source>Ente certificador (opcional)</source>
        <translation>Entidade certificadora (opcional)</translation>
    </message>
    <message>
        <source>Sin ente certificador</source>
        <translation>Sem entidade certificadora</translation>
    </message>
    <message>
        <source>%1 · %2 (sin verificar)</source>
        <translation>%1 · %2 (não verificada)</translation>
    </message>
    <message>
        <source>Texto que ve el alumno (opcional)</source>
        <translation>Texto que o aluno vê (opcional)</translation>
    </message>
    <message>
        <source>Esta acreditación todavía no está verificada: el alumno ve el texto, sin el logo.</source>
        <translation>Esta acreditação ainda não foi verificada: o aluno vê o texto, sem o logo.</translation>
    </message>
    <message>
        <source>Cuándo se otorga</source>
        <translation>Quando é concedido</translation>
    </message>
    <message>
        <source>Al aprobar todos los TP obligatorios</source>
        <translation>Ao ser aprovado em todos os trabalhos obrigatórios</translation>
    </message>
    <message numerus="yes">
        <source>Este curso tiene %n TP obligatorios.</source>
        <translation>
            <numerusform>Este curso tem %n trabalho obrigatório.</numerusform>
            <numerusform>Este curso tem %n trabalhos obrigatórios.</numerusform>
        </translation>
    </message>
    <message>
        <source>Este curso no tiene TP obligatorios. Marcalos en el constructor (cada TP › Obligatorio).</source>
        <translation>Este curso não tem trabalhos obrigatórios. Marque-os no editor do curso (cada trabalho › Obrigatório).</translation>
    </message>
    <message>
        <source>Al terminar el curso</source>
        <translation>Ao terminar o curso</translation>
    </message>
    <message>
        <source>Todos los pasos requeridos (los videos con visionado real) y los TP obligatorios aprobados.</source>
        <translation>Todas as etapas exigidas (vídeos realmente assistidos) e os trabalhos obrigatórios aprovados.</translation>
    </message>
    <message>
        <source>Cuando el alumno cumple el criterio de cada curso del programa. Un curso sin certificado propio cuenta al terminarlo.</source>
        <translation>Quando o aluno cumpre o critério de cada curso do programa. Um curso sem certificado próprio conta ao ser terminado.</translation>
    </message>
    <message>
        <source>Cuando el alumno completa cada curso y cada programa del bundle. Un curso sin certificado propio cuenta al terminarlo.</source>
        <translation>Quando o aluno conclui cada curso e cada programa do pacote. Um curso sem certificado próprio conta ao ser terminado.</translation>
    </message>
    <message>
        <source>No se pudieron leer los entes certificadores</source>
        <translation>Não foi possível ler as entidades certificadoras</translation>
    </message>
    <message>
        <source>La institución no cargó acreditaciones. Se cargan en Configuración › Acreditaciones (por ejemplo, Autodesk · Authorized Training Center).</source>
        <translation>A instituição ainda não tem acreditações. Elas são adicionadas em Configurações › Acreditações (por exemplo, Autodesk · Authorized Training Center).</translation>
    </message>
</context>
<context>
    <name>ProductCertificateState</name>
    <message>
        <source>Solo la institución (administración o coordinación) configura el certificado.</source>
        <translation>Somente a instituição (administração ou coordenação) configura o certificado.</translation>
    </message>
    <message>
        <source>Ingresá con la verificación en dos pasos para cambiar el certificado.</source>
        <translation>Entre com a verificação em duas etapas para alterar o certificado.</translation>
    </message>
    <message>
        <source>Cargá el enlace, las instrucciones o ambos.</source>
        <translation>Preencha o link, as instruções ou ambos.</translation>
    </message>
    <message>
        <source>El enlace tiene que empezar con https://</source>
        <translation>O link deve começar com https://</translation>
    </message>
    <message>
        <source>Las instrucciones pueden tener hasta 500 caracteres.</source>
        <translation>As instruções podem ter até 500 caracteres.</translation>
    </message>
    <message>
        <source>El ente certificador es para certificados de otra entidad.</source>
        <translation>A entidade certificadora é para certificados de outra entidade.</translation>
    </message>
    <message>
        <source>Elegí una de las acreditaciones de la institución.</source>
        <translation>Escolha uma das acreditações da instituição.</translation>
    </message>
    <message>
        <source>El texto para el alumno puede tener hasta 200 caracteres.</source>
        <translation>O texto para o aluno pode ter até 200 caracteres.</translation>
    </message>
    <message>
        <source>No se pudo guardar el certificado.</source>
        <translation>Não foi possível salvar o certificado.</translation>
    </message>
    <message>
        <source>Este curso todavía no tiene TP obligatorios: nadie va a poder cumplir el criterio hasta que marques alguno en el constructor.</source>
        <translation>Este curso ainda não tem trabalhos obrigatórios: ninguém poderá cumprir o critério até você marcar algum no editor do curso.</translation>
    </message>
    <message>
        <source>La institución no cargó su plantilla de certificado (se carga en Certificados). Sin plantilla el certificado sale sin fondo.</source>
        <translation>A instituição ainda não tem um modelo de certificado (fica em Certificados). Sem ele, o certificado sai sem fundo.</translation>
    </message>
    <message>
        <source>Certificado guardado.</source>
        <translation>Certificado salvo.</translation>
    </message>
</context>
</TS>
