<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>StoreModerationScreen</name>
    <message>
        <source>Desactivar institución</source>
        <translation>Desativar instituição</translation>
    </message>
    <message>
        <source>Desactivar curso</source>
        <translation>Desativar curso</translation>
    </message>
    <message>
        <source>(sin nombre)</source>
        <translation>(sem nome)</translation>
    </message>
    <message>
        <source>Esto retira TODOS los cursos de la institución del Store. Los alumnos inscriptos en cualquiera de ellos pierden acceso.</source>
        <translation>Isto retira TODOS os cursos da instituição da Store. Os alunos inscritos em qualquer um deles perdem o acesso.</translation>
    </message>
    <message>
        <source>Esto retira el curso del Store. Los alumnos inscriptos pierden el acceso, según los términos aceptados por la institución.</source>
        <translation>Isto retira o curso da Store. Os alunos inscritos perdem o acesso, conforme os termos aceitos pela instituição.</translation>
    </message>
    <message>
        <source>Ej: Plagio detectado, denuncia DMCA, contenido engañoso, falta de calidad académica…</source>
        <translation>Ex.: plágio detectado, denúncia DMCA, conteúdo enganoso, falta de qualidade acadêmica…</translation>
    </message>
    <message>
        <source>Desactivar</source>
        <translation>Desativar</translation>
    </message>
    <message>
        <source>Moderación del Store</source>
        <translation>Moderação da Store</translation>
    </message>
    <message>
        <source>Auditá cursos e instituciones publicadas en el Store público. Bloqueá lo que incumpla los términos.</source>
        <translation>Audite cursos e instituições publicados na Store pública. Bloqueie o que descumprir os termos.</translation>
    </message>
    <message>
        <source>No se pudo leer lo publicado en el Store</source>
        <translation>Não foi possível ler o que está publicado na Store</translation>
    </message>
    <message>
        <source>Nada coincide con la búsqueda</source>
        <translation>Nada corresponde à busca</translation>
    </message>
    <message>
        <source>No hay instituciones con catálogo activo en el Store.</source>
        <translation>Não há instituições com catálogo ativo na Store.</translation>
    </message>
    <message>
        <source>No hay cursos publicados en el Store.</source>
        <translation>Não há cursos publicados na Store.</translation>
    </message>
    <message>
        <source>Cursos</source>
        <translation>Cursos</translation>
    </message>
    <message>
        <source>Instituciones</source>
        <translation>Instituições</translation>
    </message>
    <message>
        <source>Buscar institución</source>
        <translation>Buscar instituição</translation>
    </message>
    <message>
        <source>Buscar curso o institución</source>
        <translation>Buscar curso ou instituição</translation>
    </message>
    <message>
        <source>Desactivados</source>
        <translation>Desativados</translation>
    </message>
    <message>
        <source>No se pudo reactivar: %1</source>
        <translation>Não foi possível reativar: %1</translation>
    </message>
    <message>
        <source>Reactivar</source>
        <translation>Reativar</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Curso</source>
        <translation>Curso</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Motivo: %1</translation>
    </message>
    <message>
        <source>Institución</source>
        <translation>Instituição</translation>
    </message>
    <message>
        <source>Alumnos</source>
        <translation>Alunos</translation>
    </message>
    <message numerus="yes">
        <source>%n alumnos</source>
        <translation>
            <numerusform>%n aluno</numerusform>
            <numerusform>%n alunos</numerusform>
        </translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
    <message>
        <source>Desactivadas</source>
        <translation>Desativadas</translation>
    </message>
</context>
<context>
    <name>StoreModerationState</name>
    <message>
        <source>Institución desactivada del Store.</source>
        <translation>Instituição desativada da Store.</translation>
    </message>
    <message>
        <source>Institución reactivada en el Store.</source>
        <translation>Instituição reativada na Store.</translation>
    </message>
    <message>
        <source>Curso desactivado del Store.</source>
        <translation>Curso desativado da Store.</translation>
    </message>
    <message>
        <source>Curso reactivado en el Store.</source>
        <translation>Curso reativado na Store.</translation>
    </message>
    <message>
        <source>Otra persona ya lo desactivó. Motivo: %1</source>
        <translation>Outra pessoa já desativou. Motivo: %1</translation>
    </message>
    <message>
        <source>Motivo</source>
        <translation>Motivo</translation>
    </message>
</context>
</TS>
