"""Somebody pays at the desk, and comes in with the password that the desk was given."""
from journey import PASSWORD, Journey

EMAIL = "nadia@correo.example"

with Journey() as journey:
    gabriela = journey.person("administracion@demo.test")
    gabriela.click("Comercial")
    gabriela.click("Órdenes")
    gabriela.click("Inscripción presencial")
    gabriela.click("Alumno nuevo")
    gabriela.type("Email", EMAIL)
    gabriela.type("Nombre", "Nadia")
    gabriela.type("Apellido", "Sosa")
    gabriela.type("Teléfono", "9 3624550011")
    gabriela.click("Producto")
    gabriela.click("Curso · Diseño accesible")
    gabriela.click("Registrar")
    password = gabriela.read_after("Contraseña")
    gabriela.click("Cerrar")
    gabriela.click("Validar y dar de alta")
    gabriela.see("Pagada")

    nadia = journey.person()
    nadia.sign_in(EMAIL, password)
    nadia.see("Tu cuenta todavía no está activada")
    nadia.type("Código", journey.code_for(EMAIL))
    nadia.click("Verificar código")
    nadia.type("Nueva contraseña", PASSWORD)
    nadia.type("Repetir contraseña", PASSWORD)
    nadia.click("Guardar contraseña")
    nadia.accept_documents()
    nadia.choose("Día", "14")
    nadia.choose("Mes", "marzo")
    nadia.choose("Año", "1994")
    nadia.click("Continuar")
    nadia.see("Empezar: Diseño accesible")
