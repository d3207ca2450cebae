"""Whoever leaves settings with something typed is asked first: by the menu, by signing out and by the window."""
from journey import Journey

with Journey() as journey:
    renata = journey.person("renata.vidal@demo.test")
    renata.click("Configuración")
    renata.type("Nombre de la institución", "Centro Andes")
    renata.click("Inicio")
    renata.click("Seguir editando")
    renata.holds("Nombre de la institución", "Centro Andes")

    renata.click("Cuenta de Renata Vidal")
    renata.click("Cerrar sesión")
    renata.click("Salir sin guardar")
    renata.see("Iniciar sesión")
    renata.sign_in("renata.vidal@demo.test")
    renata.click("Configuración")
    renata.holds("Nombre de la institución", "Centro Aconcagua")

    renata.click("Agregar acreditación")
    renata.type("Empresa", "Andes Design")
    renata.click("Cerrar")
    renata.click("Salir sin guardar")
    renata.program.wait(60)
