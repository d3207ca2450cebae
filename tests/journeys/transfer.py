"""A course is bought by transfer, the institution validates the payment, and the buyer takes it back."""
from journey import Journey

with Journey() as journey:
    lucia = journey.person("estudiante@demo.test")
    lucia.click("Store")
    lucia.click("Diseño accesible")
    lucia.click("Comprar")
    lucia.click("Transferencia o pago online")
    for box in "Acepto las condiciones", "Quiero que el acceso empiece", "Sé que puedo arrepentirme":
        lucia.click(box)
    lucia.click("Aceptar y continuar")
    lucia.type("Número de la transferencia", "TRX-1188")
    lucia.click("Ya hice la transferencia")
    lucia.see("Tu referencia: TRX-1188")
    lucia.click("Cerrar")

    gabriela = journey.person("administracion@demo.test")
    gabriela.click("Comercial")
    gabriela.click("Órdenes")
    gabriela.type("Buscar importe", "TRX-1188")
    gabriela.see("Pago reportado")
    gabriela.click("Validar pago y dar de alta")
    gabriela.click("Validar y dar de alta")
    gabriela.see("Pagada")
    gabriela.click("Diseño accesible", ["table cell"])  # a closed order asks nothing
    gabriela.gone("Validar pago")

    lucia.click("Ir al curso")
    lucia.see("Una rampa que se pueda subir")
    lucia.click("Soporte")
    lucia.click("Nuevo ticket")
    lucia.click("Tema")
    lucia.click("Arrepentimiento de una compra")
    lucia.click("Compra")
    lucia.click("Diseño accesible")
    lucia.type("¿Por qué te arrepentiste?", "Era otro curso.")
    lucia.click("Enviar")
    lucia.click("Listo")

    gabriela.click("Ver pedidos")
    gabriela.see("Era otro curso.")
    gabriela.click("Aceptar, Lucía Fernández")
    gabriela.click("Aceptar")
    gabriela.click("Cerrar")
    gabriela.see("Devuelta")
    lucia.click("Mi formación")
    lucia.click("Compras")
    lucia.see("Devuelta")
