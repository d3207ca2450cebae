"""The operator suspends an account: its owner is out until it works again."""
from journey import Journey

with Journey() as journey:
    tomas = journey.person("tomas.aguirre@demo.test")
    nicolas = journey.person("operador@demo.test")
    nicolas.click("Administración")
    nicolas.click("Usuarios")
    nicolas.type("Buscar nombre", "operador@demo.test")
    nicolas.see("1–1 de 1")
    nicolas.key("Return")
    nicolas.see("Estado en la plataforma")
    nicolas.gone("Suspender cuenta")  # his own
    nicolas.click("Cerrar")
    nicolas.type("Buscar nombre", "tomas.aguirre")
    nicolas.see("1–1 de 1")
    nicolas.key("Return")
    nicolas.click("Suspender cuenta")
    nicolas.type("Motivo", "He lends his account to others.")
    nicolas.click("Suspender cuenta", ["push button"])

    tomas.see("Tu cuenta está suspendida")
    tomas.click("Salir")
    tomas.type("Email", "tomas.aguirre@demo.test")
    tomas.key("Return")
    tomas.type("Contraseña", "Aprender2027")
    tomas.key("Return")
    tomas.see("Tu cuenta está suspendida: no podés entrar")

    nicolas.click("Reactivar cuenta")
    nicolas.type("Motivo", "He has promised to change that.")
    nicolas.click("Reactivar cuenta", ["push button"])
    nicolas.see("Suspender cuenta")
    tomas.click("Iniciar sesión", ["push button"])
    tomas.see("Hola, Tomás")
