<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>FeaturedCarousel</name>
    <message>
        <source>Destacados</source>
        <translation>Featured</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Destacado %1</source>
        <translation>Featured %1</translation>
    </message>
</context>
<context>
    <name>FeaturedSlide</name>
    <message>
        <source>Ya lo tenés</source>
        <translation>You have it</translation>
    </message>
</context>
<context>
    <name>OwnProductButton</name>
    <message>
        <source>Ir al curso</source>
        <translation>Go to the course</translation>
    </message>
    <message>
        <source>Ir al programa</source>
        <translation>Go to the programme</translation>
    </message>
    <message>
        <source>Ir a la carrera</source>
        <translation>Go to the degree</translation>
    </message>
    <message>
        <source>Ir al bundle</source>
        <translation>Go to the bundle</translation>
    </message>
</context>
<context>
    <name>StoreFrontPage</name>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Bundles</translation>
    </message>
</context>
<context>
    <name>StoreProductCard</name>
    <message>
        <source>Disponible el %1</source>
        <translation>Available on %1</translation>
    </message>
    <message>
        <source>Ya lo tenés</source>
        <translation>You have it</translation>
    </message>
    <message>
        <source>Reservado · %1</source>
        <translation>Reserved · %1</translation>
    </message>
</context>
<context>
    <name>StoreScreen</name>
    <message>
        <source>Todo</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Carreras</source>
        <translation>Degrees</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programmes</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Courses</translation>
    </message>
    <message>
        <source>Todavía no hay carreras publicadas.</source>
        <translation>There are no published degrees yet.</translation>
    </message>
    <message>
        <source>Todavía no hay bundles publicados.</source>
        <translation>There are no published bundles yet.</translation>
    </message>
    <message>
        <source>Todavía no hay programas publicados.</source>
        <translation>There are no published programmes yet.</translation>
    </message>
    <message>
        <source>Todavía no hay cursos publicados.</source>
        <translation>There are no published courses yet.</translation>
    </message>
    <message>
        <source>Cursos y programas de %1</source>
        <translation>Courses and programmes by %1</translation>
    </message>
    <message>
        <source>Resultados para “%1”</source>
        <translation>Results for “%1”</translation>
    </message>
    <message>
        <source>Store</source>
        <translation>Store</translation>
    </message>
    <message>
        <source>No se pudo cargar todo el Store</source>
        <translation>The whole Store couldn&apos;t be loaded</translation>
    </message>
    <message>
        <source>No encontramos nada con esas palabras</source>
        <translation>We found nothing with those words</translation>
    </message>
    <message>
        <source>Este instructor no tiene productos en el Store</source>
        <translation>This instructor has nothing in the Store</translation>
    </message>
    <message>
        <source>El Store todavía está vacío</source>
        <translation>The Store is still empty</translation>
    </message>
    <message>
        <source>Probá con menos palabras, o con el tema en lugar del nombre.</source>
        <translation>Try fewer words, or the subject instead of the name.</translation>
    </message>
    <message>
        <source>Cuando una institución publique un curso lo vas a ver acá.</source>
        <translation>When an institution publishes a course you&apos;ll see it here.</translation>
    </message>
    <message>
        <source>Elegir qué ver</source>
        <translation>Choose what to see</translation>
    </message>
    <message>
        <source>Buscar por tema o instructor</source>
        <translation>Search by subject or instructor</translation>
    </message>
    <message>
        <source>Borrar la búsqueda</source>
        <translation>Clear the search</translation>
    </message>
    <message>
        <source>Ver todo</source>
        <translation>See all</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Bundles</translation>
    </message>
</context>
</TS>
