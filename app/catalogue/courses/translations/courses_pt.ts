<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>CatalogueCourseRow</name>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
    <message>
        <source>Ver curso</source>
        <translation>Ver curso</translation>
    </message>
    <message>
        <source>Quitar del catálogo</source>
        <translation>Remover do catálogo</translation>
    </message>
    <message>
        <source>Certificado</source>
        <translation>Certificado</translation>
    </message>
</context>
<context>
    <name>CatalogueCoursesScreen</name>
    <message>
        <source>Quitar del catálogo</source>
        <translation>Remover do catálogo</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remover</translation>
    </message>
    <message>
        <source>Cursos del catálogo de venta. Asigná plan de precios y publicá en el Store privado o público.</source>
        <translation>Cursos do catálogo de vendas. Atribua um plano de preços e publique na Store privada ou pública.</translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Elegí una institución para gestionar el catálogo de cursos.</source>
        <translation>Escolha uma instituição para gerenciar o catálogo de cursos.</translation>
    </message>
    <message>
        <source>El catálogo está vacío</source>
        <translation>O catálogo está vazio</translation>
    </message>
    <message>
        <source>Ningún curso coincide con &quot;%1&quot;</source>
        <translation>Nenhum curso corresponde a &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Ir a Contenido propio</source>
        <translation>Ir para Conteúdo próprio</translation>
    </message>
    <message>
        <source>Ingresar contenido</source>
        <translation>Adicionar conteúdo</translation>
    </message>
    <message>
        <source>Propio</source>
        <translation>Próprio</translation>
    </message>
    <message>
        <source>Externo</source>
        <translation>Externo</translation>
    </message>
    <message>
        <source>No se pudieron cargar los planes de precios</source>
        <translation>Não foi possível carregar os planos de preços</translation>
    </message>
    <message>
        <source>Buscar curso por nombre…</source>
        <translation>Buscar curso por nome…</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos aprobados ya se pueden importar.</source>
        <translation>
            <numerusform>%n curso aprovado já pode ser importado.</numerusform>
            <numerusform>%n cursos aprovados já podem ser importados.</numerusform>
        </translation>
    </message>
    <message>
        <source>Los cursos entran al catálogo una vez aprobados. Creá uno en &quot;Contenido propio&quot;.</source>
        <translation>Os cursos entram no catálogo depois de aprovados. Crie um em &quot;Conteúdo próprio&quot;.</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Limpar</translation>
    </message>
    <message>
        <source>Importar cursos</source>
        <translation>Importar cursos</translation>
    </message>
</context>
<context>
    <name>CatalogueCoursesScreenState</name>
    <message>
        <source>&quot;%1&quot; volvió al pool de aprobados.</source>
        <translation>&quot;%1&quot; voltou para os cursos aprovados.</translation>
    </message>
    <message>
        <source>¿Sacar &quot;%1&quot; del catálogo? Se desactivará la publicación, el plan asignado y el enlace de invitación. El curso vuelve al pool de aprobados; podés reincorporarlo después.</source>
        <translation>Tirar &quot;%1&quot; do catálogo? A publicação, o plano atribuído e o link de convite serão desativados. O curso volta ao grupo de aprovados; você pode incorporá-lo de novo depois.</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos inscriptos mantienen el acceso.</source>
        <translation>
            <numerusform>%n aluno inscrito mantém o acesso.</numerusform>
            <numerusform>%n alunos inscritos mantêm o acesso.</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudo comprobar cuántos alumnos tiene. Los inscriptos mantienen el acceso.</source>
        <translation>Não foi possível verificar quantos alunos tem. Os inscritos mantêm o acesso.</translation>
    </message>
</context>
<context>
    <name>CatalogueEntry</name>
    <message>
        <source>quitar el curso del catálogo</source>
        <translation>remover o curso do catálogo</translation>
    </message>
</context>
<context>
    <name>CourseImportState</name>
    <message>
        <source>No se pudo importar: %1</source>
        <translation>Não foi possível importar: %1</translation>
    </message>
    <message>
        <source>los cursos ya no están aprobados, o no tenés permisos.</source>
        <translation>os cursos não estão mais aprovados, ou você não tem permissão.</translation>
    </message>
    <message numerus="yes">
        <source>%n cursos importados al catálogo.</source>
        <translation>
            <numerusform>%n curso importado para o catálogo.</numerusform>
            <numerusform>%n cursos importados para o catálogo.</numerusform>
        </translation>
    </message>
    <message numerus="yes">
        <source>%n ya no están aprobados.</source>
        <translation>
            <numerusform>%n não está mais aprovado.</numerusform>
            <numerusform>%n não estão mais aprovados.</numerusform>
        </translation>
    </message>
</context>
<context>
    <name>ImportCoursesDialog</name>
    <message>
        <source>Importar contenido externo al catálogo</source>
        <translation>Importar conteúdo externo para o catálogo</translation>
    </message>
    <message>
        <source>Importar contenido propio al catálogo</source>
        <translation>Importar conteúdo próprio para o catálogo</translation>
    </message>
    <message>
        <source>Importar seleccionados</source>
        <translation>Importar selecionados</translation>
    </message>
    <message>
        <source>No hay cursos aprobados pendientes de incorporar.</source>
        <translation>Não há cursos aprovados pendentes de incorporação.</translation>
    </message>
    <message>
        <source>Buscar curso por nombre…</source>
        <translation>Buscar curso por nome…</translation>
    </message>
    <message>
        <source>Instructor: %1</source>
        <translation>Instrutor: %1</translation>
    </message>
    <message numerus="yes">
        <source>%n seleccionados</source>
        <translation>
            <numerusform>%n selecionado</numerusform>
            <numerusform>%n selecionados</numerusform>
        </translation>
    </message>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Cargando…</source>
        <translation>Carregando…</translation>
    </message>
</context>
</TS>
