"""An institution's people are its own."""
from journey import Journey

with Journey() as journey:
    renata = journey.person("renata.vidal@demo.test")
    renata.click("Usuarios")
    renata.click("Agregar usuario")
    renata.type("Nombre", "Ana")
    renata.type("Apellido", "Prueba")
    renata.type("Email", "ana.prueba@demo.test")
    renata.type("Teléfono", "1155500000")
    renata.click("Agregar usuario", ["push button"])
    renata.see("Ana Prueba")

    gabriela = journey.person("administracion@demo.test")
    gabriela.click("Usuarios")
    gabriela.type("Buscar en tu base", "ana.prueba")
    gabriela.see("Sin resultados")
    gabriela.type("Buscar en tu base", "tomas.aguirre")
    gabriela.see("Tomás Aguirre")
    renata.type("Buscar en tu base", "tomas.aguirre")
    renata.see("Sin resultados")
