<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>PlanDialogHost</name>
    <message>
        <source>Ver planes</source>
        <translation>View plans</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Llegaste al límite de tu plan</source>
        <translation>You have reached the limit of your plan</translation>
    </message>
    <message>
        <source>Para seguir sumando alumnos, necesitás un plan con más capacidad.</source>
        <translation>To add more students you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando instructores, necesitás un plan con más capacidad.</source>
        <translation>To add more instructors you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando coordinadores, necesitás un plan con más capacidad.</source>
        <translation>To add more coordinators you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando administradores, necesitás un plan con más capacidad.</source>
        <translation>To add more administrators you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando cursos, necesitás un plan con más capacidad.</source>
        <translation>To add more courses you need a plan with more room.</translation>
    </message>
    <message>
        <source>Para seguir sumando elementos, necesitás un plan con más capacidad.</source>
        <translation>To add more you need a plan with more room.</translation>
    </message>
    <message>
        <source>No se puede con el plan actual</source>
        <translation>Not possible with the current plan</translation>
    </message>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>The %1 plan unlocks it.</translation>
    </message>
</context>
<context>
    <name>PlanDialogs</name>
    <message>
        <source>Se desbloquea con el plan %1.</source>
        <translation>The %1 plan unlocks it.</translation>
    </message>
    <message>
        <source>Tu plan no incluye esta acción.</source>
        <translation>Your plan doesn&apos;t include this action.</translation>
    </message>
</context>
<context>
    <name>PlanLimitedAction</name>
    <message>
        <source>Llegaste al límite de tu plan.</source>
        <translation>You have reached your plan&apos;s limit.</translation>
    </message>
</context>
</TS>
