"""An assignment is handed in, sent back, handed in again, passed, and leads to the certificate."""
from pathlib import Path

from journey import Journey

WITHOUT_THE_LAST_ASSIGNMENT = """
delete from assignment_submissions where user_id = 'a0000000-0000-4000-8000-000000000007'
    and assignment_id = (select id from assignments where title = 'Juego de planos');
delete from step_progress where user_id = 'a0000000-0000-4000-8000-000000000007' and step_id = 'c0010303-0000-4000-8000-000000000000';
"""


def hand_in(student, file):
    student.click("Subir un archivo")
    student.click(file)
    student.click("Abrir")
    student.see(f"Quitar {file}")
    student.click("Entregar")
    student.see("En manos de tu instructor")
    student.gone("Agregar otro archivo")


def open_hand_in(instructor):
    instructor.click("Pendientes de acción")
    instructor.click("Joaquín Medina", ["table row"])
    instructor.click("Aceptar y pasar a revisión")


with Journey(WITHOUT_THE_LAST_ASSIGNMENT) as journey:
    joaquin = journey.person("joaquin.medina@demo.test")
    for file in "Planos.pdf", "Planos con cortes.pdf":
        Path(joaquin.home, file).write_bytes(b"%PDF-1.4\n%%EOF\n")
    joaquin.click("Evaluaciones")
    joaquin.click("Trabajos prácticos")
    joaquin.click("Modelado de edificios desde cero")
    joaquin.click("Entregar: Juego de planos")
    hand_in(joaquin, "Planos.pdf")

    martin = journey.person("instructor@demo.test")
    martin.click("Alumnos y entregas")
    martin.click("Trabajos prácticos")
    martin.click("Modelado de edificios desde cero", ["table row"])
    martin.click("Juego de planos", ["table row"])
    open_hand_in(martin)
    martin.click("A corregir", ["radio button"])
    martin.type("Observaciones", "Faltan los cortes.")
    martin.click("Guardar calificación")

    joaquin.see("Faltan los cortes.")
    joaquin.click("Preparar otra entrega")
    hand_in(joaquin, "Planos con cortes.pdf")

    martin.click("Volver a la bandeja")
    open_hand_in(martin)
    martin.see("Planos con cortes.pdf")
    martin.click("Aprobado", ["radio button"])
    martin.click("Guardar calificación")
    martin.see("Resultado: Aprobado")
    martin.gone("Guardar calificación")

    joaquin.see("Trabajo aprobado")
    joaquin.click("Certificados")
    joaquin.click("Descargar PDF")
    joaquin.click("Guardar")
    joaquin.see("Guardamos el certificado")
