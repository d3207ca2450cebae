<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pt_BR" sourcelanguage="es">
<context>
    <name>TakenCourseRow</name>
    <message>
        <source>Conviene hacer antes %1</source>
        <translation>É melhor fazer antes %1</translation>
    </message>
</context>
<context>
    <name>TakenProductCard</name>
    <message>
        <source>No se pudieron cargar los cursos</source>
        <translation>Não foi possível carregar os cursos</translation>
    </message>
    <message>
        <source>Todavía no tiene cursos.</source>
        <translation>Ainda não tem cursos.</translation>
    </message>
    <message>
        <source>Inscripto el %1</source>
        <translation>Inscrito em %1</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Seguís con %1</source>
        <translation>Continue com %1</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>Continuar</translation>
    </message>
    <message>
        <source>No se pudo ver qué cursos ya podés abrir</source>
        <translation>Não foi possível ver quais cursos você já pode abrir</translation>
    </message>
    <message>
        <source>Repasar</source>
        <translation>Rever</translation>
    </message>
</context>
<context>
    <name>TakenProductsScreen</name>
    <message>
        <source>Carreras</source>
        <translation>Cursos superiores</translation>
    </message>
    <message>
        <source>Programas</source>
        <translation>Programas</translation>
    </message>
    <message>
        <source>Tus carreras, programa por programa.</source>
        <translation>Seus cursos superiores, programa por programa.</translation>
    </message>
    <message>
        <source>Tus programas y el orden de sus cursos.</source>
        <translation>Seus programas e a ordem dos cursos.</translation>
    </message>
    <message>
        <source>No se pudo cargar lo que estás cursando</source>
        <translation>Não foi possível carregar o que você está cursando</translation>
    </message>
    <message>
        <source>Todavía no estás en una carrera</source>
        <translation>Você ainda não está em um curso superior</translation>
    </message>
    <message>
        <source>Todavía no tenés programas</source>
        <translation>Você ainda não tem programas</translation>
    </message>
    <message>
        <source>Cuando te inscribas, lo vas a encontrar acá.</source>
        <translation>Quando você se inscrever, vai encontrar aqui.</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>Atualizar</translation>
    </message>
    <message>
        <source>Bundles</source>
        <translation>Pacotes</translation>
    </message>
    <message>
        <source>Los bundles que compraste, con todo lo que incluyen.</source>
        <translation>Os pacotes que você comprou, com tudo o que incluem.</translation>
    </message>
    <message>
        <source>Todavía no tenés bundles</source>
        <translation>Você ainda não tem pacotes</translation>
    </message>
</context>
</TS>
