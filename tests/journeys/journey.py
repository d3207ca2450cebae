"""What a journey needs: the real program against a local backend of its own, read as a screen reader does."""
import contextlib
import os
import re
import subprocess
import tempfile
import time

import pyatspi

BUILT = os.environ["TAVELLO_BIN"]
PATIENCE = 60


@contextlib.contextmanager
def running(program, **options):
    process = subprocess.Popen([f"{BUILT}/{program}"], text=True, **options)
    try:
        yield process
    finally:
        process.kill()
        process.wait()


@contextlib.contextmanager
def journey():
    """Starts both; afterwards neither must have printed a warning."""
    logging = dict(QT_FORCE_STDERR_LOGGING="1", QT_MESSAGE_PATTERN="%{type}: %{message}")
    with tempfile.TemporaryDirectory() as home, open(f"{home}/printed", "w+") as printed, \
            running("tavello_backend", env=os.environ | logging, stdout=subprocess.PIPE, stderr=printed) as backend:
        url = next(line.split()[-1] for line in backend.stdout if line.startswith("Local backend: "))
        own = dict(HOME=home, TAVELLO_DATA=home, XDG_RUNTIME_DIR=home, TAVELLO_BACKEND=url, QT_QPA_PLATFORM="xcb",
                   QT_LINUX_ACCESSIBILITY_ALWAYS_ON="1")
        with running("tavello_app", env=os.environ | logging | own, stderr=printed) as program:
            yield program
            assert program.poll() is None, f"the program ended with {program.returncode}"
        printed.seek(0)
        warnings = re.findall("^(?:warning|critical|fatal): .*", printed.read(), re.MULTILINE)
        assert not warnings, "\n".join(warnings)


def texts(program):
    """Every text on the program's windows."""
    def below(element):
        for child in element:
            if child and child.getState().contains(pyatspi.STATE_VISIBLE):
                yield child.name
                yield from below(child)
    return [text for app in pyatspi.Registry.getDesktop(0) if app and app.get_process_id() == program.pid for text in below(app)]


def see(program, text):
    """Waits until the text is on screen."""
    end, there = time.monotonic() + PATIENCE, []
    while text not in there:
        assert program.poll() is None, f"the program ended with {program.returncode}"
        assert time.monotonic() < end, f"not on screen: {text!r}; there is {there}"
        time.sleep(0.2)
        with contextlib.suppress(Exception):  # what is being read may leave the screen
            there = texts(program)
