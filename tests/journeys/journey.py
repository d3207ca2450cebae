"""What a journey needs: the real program against a local backend of its own, used as people do and read as a screen reader does.

    with Journey() as journey:
        ana = journey.person("estudiante@demo.test")
        ana.click("Cursos")
        ana.see("Fotografía de obra")

Each person has a program of their own, side by side on one wide screen. Afterwards nothing must have printed a warning."""
import json
import os
import re
import subprocess
import tempfile
import time
import urllib.request

import pyatspi

BUILT = os.environ["TAVELLO_BIN"]
PATIENCE = int(os.environ.get("PATIENCE", 60))
PASSWORD = "Aprender2027"
WIDTH, HEIGHT = 1440, 900
FIELDS = ("text", "entry", "password text", "spin button", "combo box")


class Journey:
    def __init__(self, sql=""):
        """What the story needs that the demo data hasn't."""
        self.sql = sql

    def __enter__(self):
        self.folder = tempfile.TemporaryDirectory()
        self.printed = open(f"{self.folder.name}/printed", "w+")
        self.processes, self.people = [], []
        self.start("openbox")
        logging = dict(QT_FORCE_STDERR_LOGGING="1", QT_MESSAGE_PATTERN="%{type}: %{message}")
        self.env = os.environ | logging
        with open(f"{self.folder.name}/more.sql", "w") as more:
            more.write(self.sql)
        self.backend = self.start(f"{BUILT}/tavello_backend", more.name, stdout=subprocess.PIPE)
        self.url = next(line.split()[-1] for line in self.backend.stdout if line.startswith("Local backend: "))
        return self

    def __exit__(self, failure, *_):
        for process in reversed(self.processes):
            process.kill()
            process.wait()
        self.printed.seek(0)
        printed = self.printed.read()
        self.folder.cleanup()
        if failure:
            print(printed)
            return
        warnings = re.findall("^(?:warning|critical|fatal): (?!QWebEngine|QNativeSocketEngine|ValueChanged event).*", printed, re.MULTILINE)  # Qt 6.4 has its own
        assert not warnings, "\n".join(warnings)

    def start(self, *command, **options):
        process = subprocess.Popen(command, **{"text": True, "stderr": self.printed, "stdout": subprocess.DEVNULL} | options)
        self.processes.append(process)
        return process

    def person(self, email=None, password=PASSWORD):
        """Opens a program, and signs in with it when an address is given."""
        person = Person(self, len(self.people))
        self.people.append(person)
        if email:
            person.sign_in(email, password)
        return person

    def code_for(self, email):
        """The last one that was sent there."""
        with urllib.request.urlopen(f"{self.url}/outbox.json") as answer:
            return next(mail["code"] for mail in reversed(json.load(answer)) if mail["to"] == email and mail["code"])


class Person:
    def __init__(self, journey, place):
        self.journey, self.place = journey, place
        self.home = f"{journey.folder.name}/{place}"
        os.mkdir(self.home, 0o700)
        self.open()

    def open(self):
        own = dict(HOME=self.home, TAVELLO_DATA=self.home, XDG_RUNTIME_DIR=self.home, TAVELLO_BACKEND=self.journey.url,
                   QT_QPA_PLATFORM="xcb", QT_LINUX_ACCESSIBILITY_ALWAYS_ON="1")
        self.program = self.journey.start(f"{BUILT}/tavello_app", env=self.journey.env | own)
        self.see("Iniciar sesión")
        window = subprocess.check_output(["xdotool", "search", "--onlyvisible", "--pid", str(self.program.pid)], text=True)
        xdotool("windowmove", "--sync", window.split()[-1], self.place * WIDTH, 0)

    def restart(self):
        self.program.terminate()
        self.program.wait()
        self.open()

    def sign_in(self, email, password=PASSWORD):
        self.type("Email", email)
        self.key("Return")
        self.type("Contraseña", password)
        self.key("Return")
        self.gone("Iniciar sesión")

    def accept_documents(self):
        for number, button in (1, "Siguiente"), (2, "Siguiente"), (3, "Aceptar y continuar"):
            self.see(f"{number} / 3")
            self.key("End")  # nobody accepts what they haven't read
            self.click("", ["check box"])
            self.click(button)

    # What is on screen

    def elements(self):
        """Those of the window that was opened last: it lies on top."""
        def below(element):
            for child in element:
                if child and child.getState().contains(pyatspi.STATE_VISIBLE):
                    yield child
                    yield from below(child)
        return [element for app in pyatspi.Registry.getDesktop(0) if app and app.get_process_id() == self.program.pid
                for window in list(app)[-1:] for element in below(window)]

    def wait_for(self, look, what):
        """Asks until something comes back."""
        end = time.monotonic() + PATIENCE
        while True:
            for process in self.program, self.journey.backend:
                assert process.poll() is None, f"{process.args[0]} ended with {process.returncode}"
            try:
                if found := look():
                    return found
            except Exception:  # what is being read may leave the screen
                pass
            if time.monotonic() >= end:
                there = [" / ".join(filter(None, (name_of(element), element.description))) for element in self.elements()]
                raise AssertionError(f"{what}; there is {[text for text in there if text]}")
            time.sleep(0.2)

    def reachable(self):
        """A dialog leaves nothing else to be used."""
        elements = self.elements()
        dialogs = [place for place, element in enumerate(elements) if element.getRoleName() == "dialog"]
        return elements[dialogs[-1] if dialogs else 0:]

    def find(self, text, roles=None):
        """What is called so, else what holds the text."""
        named = [(element, name_of(element)) for element in self.reachable() if not roles or element.getRoleName() in roles]
        return next((element for element, name in named if name == text), None) or \
            next((element for element, name in named if text in name), None)

    def read_after(self, text):
        """What stands behind a text, such as the value behind its name."""
        self.see(text)
        names = [name_of(element) for element in self.elements()]
        return names[len(names) - names[::-1].index(text)]

    def see(self, *texts):
        for text in texts:
            self.wait_for(lambda: self.find(text), f"not on screen: {text!r}")

    def closed(self, text):
        """Waits until it is there and can't be pressed."""
        self.wait_for(lambda: not is_usable(self.find(text)), f"can be pressed: {text!r}")

    def gone(self, text):
        self.wait_for(lambda: not any(text in name_of(element) for element in self.elements()), f"still on screen: {text!r}")

    # What a person does

    def click(self, text, roles=None):
        """Waits until it can be used and rests somewhere in the window, and brings it there when it is further down."""
        def look():
            element = self.find(text, roles)
            if not is_usable(element):
                return None
            component = element.queryComponent()
            box = component.getExtents(pyatspi.DESKTOP_COORDS)
            if not 0 <= box.y <= HEIGHT - box.height:
                component.grabFocus()
            time.sleep(0.2)
            now = component.getExtents(pyatspi.DESKTOP_COORDS)
            place = now.x + now.width // 2, now.y + now.height // 2
            rests = (now.x, now.y) == (box.x, box.y) and now.height > 10  # what unfolds begins below what opened it
            return place if rests and 0 < place[1] < HEIGHT else None
        xdotool("mousemove", *self.wait_for(look, f"can't be clicked: {text!r}"), "click", 1)

    def holds(self, field, text):
        """Waits until the text stands in the field."""
        self.wait_for(lambda: self.find(field, FIELDS).queryText().getText(0, -1) == text, f"{field!r} doesn't hold {text!r}")

    def type(self, field, text):
        """Replaces what stands in the field."""
        self.click(field, FIELDS)
        self.key("ctrl+a")
        self.write(text)

    def choose(self, field, text):
        """Opens a field's list and types what is chosen there."""
        self.click(field, ["combo box"])
        xdotool("type", "--delay", 5, "--", text)
        self.key("Return")

    def scroll(self, to):
        """Turns the wheel over the middle of the window until something comes up."""
        def look():
            if self.find(to):
                return True
            xdotool("mousemove", self.place * WIDTH + WIDTH // 2, HEIGHT // 2, "click", 5)
        self.wait_for(look, f"nowhere below: {to!r}")

    def key(self, *names):
        xdotool("key", *names)

    def write(self, text):
        """Types where the keyboard is."""
        assert text.isascii(), "the display's keyboard has no such letters"
        xdotool("type", "--delay", 5, "--", text)

    def go_to(self, text, key="Tab"):
        """Presses a key until the keyboard is on what is called so."""
        before = None

        def look():
            nonlocal before
            focused = [element for element in self.reachable() if element.getState().contains(pyatspi.STATE_FOCUSED)][-1]
            if text in name_of(focused):
                return True
            if focused != before:  # otherwise the last press is still under way
                before = focused
                self.key(key)
        self.wait_for(look, f"the keyboard doesn't come to {text!r}")


def name_of(element):
    """What it is called; a text without a name says itself."""
    said = element.name or element.description
    said = said or (element.queryText().getText(0, -1) if element.getRoleName() == "text" else "")
    return said.replace("\u00a0", " ")


def is_usable(element):
    return element.getState().contains(pyatspi.STATE_SENSITIVE) and element.description not in ("No disponible", "Indisponível")


def xdotool(*words):
    subprocess.run(["xdotool", *map(str, words)], check=True)
