"""Only an administrator gives a coordinator a new password, with which she signs in."""
from journey import Journey

with Journey() as journey:
    carolina = journey.person("coordinacion@demo.test")
    carolina.click("Equipo")
    carolina.click("Lorena Fuentes")
    carolina.key("Menu")
    carolina.closed("Regenerar contraseña")
    carolina.key("Escape")
    carolina.click("Agregar instructor")
    carolina.type("Buscar usuario por email", "new@demo.test")
    carolina.key("Return")
    carolina.click("Invitar o crear cuenta")
    carolina.click("Rol")
    carolina.see("Coordinador")

    gabriela = journey.person("administracion@demo.test")
    gabriela.click("Equipo")
    gabriela.click("Lorena Fuentes")
    gabriela.key("Menu")
    gabriela.click("Regenerar contraseña")
    gabriela.click("Regenerar")
    password = gabriela.read_after("Contraseña")

    lorena = journey.person("lorena.fuentes@demo.test", password)
    lorena.type("Nueva contraseña", "Otra-clave-2028")
    lorena.type("Repet", "Otra-clave-2028")
    lorena.key("Return")
    lorena.see("Tu fecha de nacimiento")
