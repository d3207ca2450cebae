"""A student has one attempt left at a quiz, and the course's assignments wait for it."""
from journey import Journey

TWO_ATTEMPTS_FAILED = """
create temp table last as select 'a0000000-0000-4000-8000-000000000001' student, id assignment, step_id from assignments where title = 'Planta de la casa patio';
update quiz_attempts set passed = false, percent = 33 where user_id = (select student from last) and step_id = 'c0010204-0000-4000-8000-000000000000';
delete from step_progress where user_id = (select student from last) and step_id in ('c0010204-0000-4000-8000-000000000000', (select step_id from last));
delete from assignment_submissions where (user_id, assignment_id) = (select student, assignment from last);
drop table last;
"""

with Journey(TWO_ATTEMPTS_FAILED) as journey:
    lucia = journey.person("estudiante@demo.test")
    lucia.click("Evaluaciones")
    lucia.click("Trabajos prácticos")
    lucia.click("Modelado de edificios desde cero")
    lucia.see("Se habilita cuando completes “Repaso: niveles y muros”")
    lucia.closed("Entregar: Planta de la casa patio")

    lucia.click("Cuestionarios")
    lucia.click("Modelado de edificios desde cero")
    lucia.click("Responder: Repaso: niveles y muros")
    lucia.see("Este es tu último intento.")
    lucia.click("Los niveles")
    lucia.click("Dibujar por la misma cara")
    lucia.click("Dibujar primero el muro que pasa")
    lucia.click("Volver")
    lucia.click("Responder: Repaso: niveles y muros")
    lucia.click("Enviar respuestas")
    lucia.click("Volver", ["push button"])  # it is the last attempt, and a question is open
    lucia.type("Escribí un número", "16")
    lucia.click("Enviar respuestas")
    lucia.see("Obtuviste 100 %", "No te quedan intentos.")
    lucia.click("Cuestionarios")
    lucia.click("Modelado de edificios desde cero")
    lucia.see("Mejor resultado: 100 % · 3 intentos")
    lucia.gone("Hacer de nuevo")
    lucia.click("Trabajos prácticos")
    lucia.click("Modelado de edificios desde cero")
    lucia.click("Entregar: Planta de la casa patio")
    lucia.see("Subir un archivo")

    martin = journey.person("instructor@demo.test")
    martin.click("Alumnos y entregas")
    martin.click("Mis alumnos")
    martin.type("Buscar alumno", "estudiante@")
    martin.click("1 / 1")
    martin.click("Ver intentos")
    martin.see("Intento 2 · 33 %", "Intento 3 · 100 %")
