"""Every section of a role is opened, read and left while a screen reader listens."""
import sys

import pyatspi
from journey import Journey

pyatspi.Registry.registerEventListener(lambda event: None, "object:state-changed:showing")


def read(person):
    """Until nothing comes any more. Says what the menu has then, from its first entry on."""
    before = []

    def look():
        nonlocal before
        read, before = before, person.elements()
        return read == before and before
    elements = person.wait_for(look, "never at rest")
    menu = next(element for element in elements if element.name == "Secciones")
    return pyatspi.findAllDescendants(menu, lambda entry: entry.getRole() == pyatspi.ROLE_PUSH_BUTTON)


with Journey() as journey:
    person = journey.person(f"{sys.argv[1]}@demo.test")
    person.see("Secciones")
    opened = ["Contraer el menú"]
    while entry := next((entry for entry in read(person) if entry.name not in opened), None):
        opened.append(entry.name)
        if not entry.description.startswith("Abierto"):
            entry.queryAction().doAction(0)
    assert "Inicio" in opened
