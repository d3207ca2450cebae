<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>FeaturedCarousel</name>
    <message>
        <source>Destacados</source>
        <translation>Destaques</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Anterior</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Próximo</translation>
    </message>
    <message>
        <source>Destacado %1</source>
        <translation>Destaque %1</translation>
    </message>
</context>
<context>
    <name>FeaturedSlide</name>
    <message>
        <source>Ya lo tenés</source>
        <translation>Você já tem</translation>
    </message>
</context>
<context>
    <name>OwnProductButton</name>
    <message>
        <source>Ir al curso</source>
        <translation>Ir para o curso</translation>
    </message>
    <message>
        <source>Ir al programa</source>
        <translation>Ir para o programa</translation>
    </message>
    <message>
        <source>Ir a la carrera</source>
        <translation>Ir para o curso</translation>
    </message>
    <message>
        <source>Ir al bundle</source>
        <translation>Ir para o pacote</translation>
    </message>
</context>
<context>
    <name>StoreFrontPage</name>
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
        <source>Bundles</source>
        <translation>Pacotes</translation>
    </message>
</context>
<context>
    <name>StoreProductCard</name>
    <message>
        <source>Disponible el %1</source>
        <translation>Disponível em %1</translation>
    </message>
    <message>
        <source>Ya lo tenés</source>
        <translation>Você já tem</translation>
    </message>
    <message>
        <source>Reservado · %1</source>
        <translation>Reservado · %1</translation>
    </message>
</context>
<context>
    <name>StoreScreen</name>
    <message>
        <source>Todo</source>
        <translation>Tudo</translation>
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
        <source>Todavía no hay carreras publicadas.</source>
        <translation>Ainda não há cursos superiores publicados.</translation>
    </message>
    <message>
        <source>Todavía no hay bundles publicados.</source>
        <translation>Ainda não há pacotes publicados.</translation>
    </message>
    <message>
        <source>Todavía no hay programas publicados.</source>
        <translation>Ainda não há programas publicados.</translation>
    </message>
    <message>
        <source>Todavía no hay cursos publicados.</source>
        <translation>Ainda não há cursos publicados.</translation>
    </message>
    <message>
        <source>Cursos y programas de %1</source>
        <translation>Cursos e programas de %1</translation>
    </message>
    <message>
        <source>Resultados para “%1”</source>
        <translation>Resultados para “%1”</translation>
    </message>
    <message>
        <source>Store</source>
        <translation>Store</translation>
    </message>
    <message>
        <source>No se pudo cargar todo el Store</source>
        <translation>Não foi possível carregar toda a Store</translation>
    </message>
    <message>
        <source>No encontramos nada con esas palabras</source>
        <translation>Não encontramos nada com essas palavras</translation>
    </message>
    <message>
        <source>Este instructor no tiene productos en el Store</source>
        <translation>Este instrutor não tem produtos na Store</translation>
    </message>
    <message>
        <source>El Store todavía está vacío</source>
        <translation>A Store ainda está vazia</translation>
    </message>
    <message>
        <source>Probá con menos palabras, o con el tema en lugar del nombre.</source>
        <translation>Tente com menos palavras, ou com o tema em vez do nome.</translation>
    </message>
    <message>
        <source>Cuando una institución publique un curso lo vas a ver acá.</source>
        <translation>Quando uma instituição publicar um curso, você vai vê-lo aqui.</translation>
    </message>
    <message>
        <source>Elegir qué ver</source>
        <translation>Escolher o que ver</translation>
    </message>
    <message>
        <source>Buscar por tema o instructor</source>
        <translation>Buscar por tema ou instrutor</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Limpar a busca</translation>
    </message>
    <message>
        <source>Ver todo</source>
        <translation>Ver tudo</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Pacotes</translation>
    </message>
</context>
</TS>
