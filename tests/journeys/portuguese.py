"""A student asks her institution something and is answered, in Portuguese."""
from journey import PASSWORD, Journey

with Journey() as journey:
    lucia = journey.person()
    lucia.click("PT")
    lucia.type("E-mail", "estudiante@demo.test")
    lucia.key("Return")
    lucia.type("Senha", PASSWORD)
    lucia.key("Return")
    lucia.click("Suporte")
    lucia.click("Novo ticket")
    lucia.type("Assunto", "Invoice")
    lucia.type("Mensagem", "Can it name my company?")
    lucia.click("Enviar")

    gabriela = journey.person()
    gabriela.click("PT")
    gabriela.type("E-mail", "administracion@demo.test")
    gabriela.key("Return")
    gabriela.type("Senha", PASSWORD)
    gabriela.key("Return")
    gabriela.click("Usuários")
    gabriela.click("Suporte")
    gabriela.click("Invoice")
    gabriela.type("Responda ao aluno", "Yes. What is it called?")
    gabriela.click("Enviar")

    lucia.see("Yes. What is it called?")
    lucia.click("Fechar o ticket")
    lucia.click("Fechar o ticket", ["push button"])
    lucia.see("Este ticket está fechado.")
