"""A price, a name and a date are corrected, each alone, and stand there after a restart."""
from datetime import date, timedelta

from journey import Journey

with Journey() as journey:
    carolina = journey.person("coordinacion@demo.test")
    carolina.click("Comercial")
    carolina.click("Editar: Curso a tu ritmo")
    carolina.type("Precio", "52")
    carolina.click("Guardar")
    carolina.see("US$ 52")
    carolina.click("Editar: Curso a tu ritmo")
    carolina.type("Nombre", "Seis meses")
    carolina.click("Guardar")
    carolina.click("Editar: Seis meses")
    carolina.holds("Precio", "52")
    carolina.click("Cancelar")

    opening = format(date.today() + timedelta(60), "%d/%m/%Y")
    carolina.click("Catálogo")
    carolina.click("Cursos")
    carolina.click("Techos verdes")
    carolina.type("Acceso desde", opening)
    carolina.click("Guardar")
    carolina.gone("Guardar")

    carolina.restart()
    carolina.sign_in("coordinacion@demo.test")
    carolina.click("Comercial")
    carolina.see("Seis meses", "US$ 52")
    carolina.click("Catálogo")
    carolina.click("Cursos")
    carolina.click("Techos verdes")
    carolina.holds("Acceso desde", opening)
