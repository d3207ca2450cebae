<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>ProductPage</name>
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
        <source>Actualizado el %1</source>
        <translation>Atualizado em %1</translation>
    </message>
</context>
<context>
    <name>ProductPartDialog</name>
    <message>
        <source>Cursos de este programa</source>
        <translation>Cursos deste programa</translation>
    </message>
    <message>
        <source>Este programa todavía no tiene cursos.</source>
        <translation>Este programa ainda não tem cursos.</translation>
    </message>
    <message>
        <source>Necesita: %1</source>
        <translation>Precisa de: %1</translation>
    </message>
</context>
<context>
    <name>ProductScreen</name>
    <message>
        <source>No se pudo cargar el Store</source>
        <translation>Não foi possível carregar a Store</translation>
    </message>
    <message>
        <source>Compartí este enlace: quien lo abra ve el producto en el Store.</source>
        <translation>Compartilhe este link: quem abrir vê o produto na Store.</translation>
    </message>
    <message>
        <source>Este producto no se puede compartir.</source>
        <translation>Este produto não pode ser compartilhado.</translation>
    </message>
    <message>
        <source>No encontramos este producto</source>
        <translation>Não encontramos este produto</translation>
    </message>
    <message>
        <source>Puede que la institución lo haya retirado del Store.</source>
        <translation>Talvez a instituição o tenha retirado da Store.</translation>
    </message>
    <message>
        <source>Volver al Store</source>
        <translation>Voltar à Store</translation>
    </message>
    <message>
        <source>Gratis</source>
        <translation>Grátis</translation>
    </message>
    <message>
        <source>Volver</source>
        <translation>Voltar</translation>
    </message>
    <message>
        <source>Inscribirme</source>
        <translation>Inscrever-me</translation>
    </message>
    <message>
        <source>La inscripción a carreras se hace con la institución. Escribile para empezar.</source>
        <translation>A inscrição em cursos superiores é feita com a instituição. Escreva para começar.</translation>
    </message>
    <message>
        <source>Te vamos a avisar</source>
        <translation>Vamos avisar você</translation>
    </message>
    <message>
        <source>No se pudo ver si ya lo tenés: reintentar</source>
        <translation>Não foi possível ver se você já tem: tentar de novo</translation>
    </message>
    <message>
        <source>Extender el acceso</source>
        <translation>Estender o acesso</translation>
    </message>
    <message>
        <source>Pagar en la institución</source>
        <translation>Pagar na instituição</translation>
    </message>
    <message>
        <source>Compartir</source>
        <translation>Compartilhar</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programas</translation>
    </message>
    <message>
        <source>Contenido del curso</source>
        <translation>Conteúdo do curso</translation>
    </message>
    <message>
        <source>Qué incluye</source>
        <translation>O que inclui</translation>
    </message>
    <message>
        <source>Todavía no tiene contenido.</source>
        <translation>Ainda não tem conteúdo.</translation>
    </message>
    <message>
        <source>No se pudo cargar el contenido</source>
        <translation>Não foi possível carregar o conteúdo</translation>
    </message>
    <message>
        <source>Ver la presentación del curso</source>
        <translation>Ver a apresentação do curso</translation>
    </message>
    <message>
        <source>Sobre el curso</source>
        <translation>Sobre o curso</translation>
    </message>
    <message>
        <source>Sobre el programa</source>
        <translation>Sobre o programa</translation>
    </message>
    <message>
        <source>Sobre el bundle</source>
        <translation>Sobre o pacote</translation>
    </message>
    <message>
        <source>Sobre la carrera</source>
        <translation>Sobre o curso superior</translation>
    </message>
    <message>
        <source>Registro de propiedad intelectual: %1</source>
        <translation>Registro de propriedade intelectual: %1</translation>
    </message>
    <message>
        <source>Instructores</source>
        <translation>Instrutores</translation>
    </message>
    <message>
        <source>Instructor</source>
        <translation>Instrutor</translation>
    </message>
    <message>
        <source>Qué vas a aprender</source>
        <translation>O que você vai aprender</translation>
    </message>
    <message>
        <source>Requisitos</source>
        <translation>Requisitos</translation>
    </message>
    <message>
        <source>Quitar la marca</source>
        <translation>Tirar a marca</translation>
    </message>
    <message>
        <source>Marcar mientras mirás esta página</source>
        <translation>Marcar enquanto você vê esta página</translation>
    </message>
    <message>
        <source>Marcado mientras estés en esta página.</source>
        <translation>Marcado enquanto você estiver nesta página.</translation>
    </message>
    <message>
        <source>Quitamos la marca.</source>
        <translation>Tiramos a marca.</translation>
    </message>
    <message>
        <source>Este curso es parte del programa “%1”.</source>
        <translation>Este curso faz parte do programa “%1”.</translation>
    </message>
    <message>
        <source>Ver el programa</source>
        <translation>Ver o programa</translation>
    </message>
    <message>
        <source>Escribirle</source>
        <translation>Escrever</translation>
    </message>
    <message>
        <source>No hay nada que pagar: la institución te inscribe. Escribile para empezar.</source>
        <translation>Não há nada a pagar: a instituição faz sua inscrição. Escreva para ela para começar.</translation>
    </message>
</context>
</TS>
