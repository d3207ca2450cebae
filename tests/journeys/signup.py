"""Somebody without an account signs up, confirms, studies the first lesson, and finds the place again after a restart."""
from journey import Journey

with Journey() as journey:
    nora = journey.person()
    nora.click("Crear cuenta")
    nora.click("Estudiante")
    nora.click("Continuar")
    nora.see("Registrate para comenzar")
    nora.key("space", "Tab", "Tab", "space")  # the terms and the privacy policy, with a link between them
    nora.type("Nombre", "Nora")
    nora.type("Apellido", "Vidal")
    nora.choose("Día", "4")
    nora.choose("Mes", "marzo")
    nora.choose("Año", "1990")
    nora.type("Email", "nora@demo.test")
    nora.type("Contraseña", "Manzanas2027")
    nora.type("Confirmar contraseña", "Manzanas2027")
    nora.click("Crear cuenta", ["push button"])
    nora.see("Activá tu cuenta")
    nora.type("Código de 8 dígitos", journey.code_for("nora@demo.test"))
    nora.click("Verificar código")
    nora.click("Leí y acepto la Política de monitoreo")
    nora.click("Aceptar y continuar")

    nora.type("Buscar por tema", "Comunic")
    nora.click("Comunicación clara en el trabajo")
    nora.click("Inscribirme gratis")
    nora.type("Número de documento", "30111222")
    nora.type("Ciudad", "Rosario")
    nora.click("Acepto que Instituto Lapacho use estos datos")
    nora.click("Guardar y continuar")
    nora.click("Ir al curso")
    nora.click("Empezar")
    nora.see("Bloqueado Un correo que se contesta", "Pausar")
    nora.key(*["Right"] * 55)  # on to the last half minute
    nora.see("Completado Empezá por el pedido")
    nora.click("Siguiente")
    nora.see("Poné en la primera línea qué necesitás")

    nora.restart()
    nora.sign_in("nora@demo.test", "Manzanas2027")
    nora.click("Continuar: Comunicación clara en el trabajo")
    nora.see("Poné en la primera línea qué necesitás")
