"""An instructor's empty page becomes a course with every kind of step, and stands there after a restart."""
from datetime import date
from pathlib import Path

from journey import Journey

CLASS_DAY = f"15/03/{date.today().year + 1}"

with Journey() as journey:
    martin = journey.person("instructor@demo.test")
    Path(martin.home, "Semillas.pdf").write_bytes(b"%PDF-1.4\n%%EOF\n")
    martin.click("Cursos y contenido")
    martin.click("Mis cursos")
    martin.click("Nuevo curso")
    martin.type("Nombre del curso", "Huerta en el patio")
    martin.type("Descripción", "Verdura en macetas.")
    martin.click("Crear curso")

    martin.click("Agregar paso")
    martin.click("Video", ["menu item"])
    martin.type("Nombre del paso", "La primera maceta")
    martin.click("Elegir de mis videos")
    martin.click("Elegir la escala de una maqueta")
    martin.type("Descripción", "Tierra, drenaje y sol.")

    martin.click("Agregar paso")
    martin.click("Artículo", ["menu item"])
    martin.type("Nombre del paso", "Cuando regar")
    martin.type("Escribí el contenido del artículo", "Temprano y sin mojar las hojas.")

    martin.click("Agregar paso")
    martin.click("Trabajo práctico", ["menu item"])
    martin.type("Nombre del paso", "Tu huerta")
    martin.holds("Título del trabajo práctico", "Tu huerta")
    martin.type("Consigna", "Una foto de tus macetas.")
    martin.click("Por tiempo de acceso")
    martin.type("Días desde que empieza", "30")
    martin.scroll("Obligatorio para el certificado")
    martin.click("Obligatorio para el certificado", ["check box"])

    martin.click("Agregar paso")
    martin.click("Cuestionario", ["menu item"])
    martin.type("Nombre del paso", "Repaso")
    martin.type("Se aprueba con", "50")
    martin.type("Intentos", "2")
    martin.click("Agregar pregunta")
    martin.see("Pregunta 1")
    martin.click("Eliminar la pregunta")
    martin.gone("Pregunta 1")
    martin.click("Agregar pregunta")
    martin.type("Escribí la pregunta", "Cuando se riega?")
    martin.type("Opción 1", "Al sol del mediodia")
    martin.type("Opción 2", "Temprano")
    martin.click("La opción 2 es correcta")
    martin.gone("Incompleta")

    martin.click("Agregar paso")
    martin.click("Descargable", ["menu item"])
    martin.type("Nombre del paso", "Lista de semillas")
    martin.click("Subir archivos")
    martin.click("Semillas.pdf")
    martin.click("Abrir")
    martin.type("Descripción", "Para tu zona.")

    martin.click("Agregar paso")
    martin.click("Videoconferencia", ["menu item"])
    martin.type("Nombre del paso", "Consultas")
    martin.type("URL de la sala", "https://zoom.us/j/123456789")
    martin.type("Fecha", CLASS_DAY)
    martin.type("Hora", "18:30")
    martin.type("Duración en minutos", "45")
    martin.type("Código de acceso", "macetas")
    martin.type("Descripción / agenda", "Tus preguntas.")
    martin.scroll("Notas previas")
    martin.type("Notas previas al alumno", "Trae una foto.")

    martin.click("Agregar paso")
    martin.click("Clase en vivo", ["menu item"])
    martin.type("Nombre del paso", "Cosecha")
    martin.holds("Título de la clase", "Cosecha")
    martin.type("Descripción / agenda", "Cortar sin lastimar la planta.")
    martin.type("Fecha", CLASS_DAY)
    martin.type("Hora", "19:00")
    martin.type("Duración en minutos", "90")
    martin.key("Tab")
    martin.click("Agregar capítulo")
    martin.click("Eliminar capítulo")
    martin.see("Capítulo eliminado", "Guardado")

    martin.restart()
    martin.sign_in("instructor@demo.test")
    martin.click("Cursos y contenido")
    martin.click("Mis cursos")
    martin.click("Huerta en el patio")
    for step, fields in {
        "La primera maceta": {"Descripción": "Tierra, drenaje y sol."},
        "Cuando regar": {"Escribí el contenido del artículo": "Temprano y sin mojar las hojas."},
        "Tu huerta": {"Consigna": "Una foto de tus macetas.", "Días desde que empieza": "30"},
        "Repaso": {"Se aprueba con": "50", "Intentos": "2", "Escribí la pregunta": "Cuando se riega?", "Opción 2": "Temprano"},
        "Lista de semillas": {"Descripción": "Para tu zona."},
        "Consultas": {"URL de la sala": "https://zoom.us/j/123456789", "Fecha": CLASS_DAY, "Hora": "18:30", "Duración en minutos": "45",
                      "Código de acceso": "macetas", "Descripción / agenda": "Tus preguntas.", "Notas previas al alumno": "Trae una foto."},
        "Cosecha": {"Descripción / agenda": "Cortar sin lastimar la planta.", "Fecha": CLASS_DAY, "Hora": "19:00", "Duración en minutos": "90"},
    }.items():
        martin.click(step, ["list item"])
        for field, text in {"Nombre del paso": step, **fields}.items():
            martin.scroll(field)
            martin.holds(field, text)
    martin.click("Repaso", ["list item"])
    martin.see("Pregunta 1")
    martin.gone("Pregunta 2")
