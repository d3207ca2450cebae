#!/usr/bin/python3
"""What is shared uses nothing above it, and no area uses another. Files are found by their name alone, so no two share one."""

import re
import sys
from pathlib import Path

app = Path(__file__).parents[2] / "app"
shared = ["core", "ui", "web", "shell", "subjects"]  # each uses those before it
files = sorted(file for file in app.rglob("*") if file.suffix in (".h", ".cpp", ".qml"))
texts = {file: file.read_text() for file in files}
home = {}  # of headers, components and types
wrong = []
for file in files:
    layer = file.relative_to(app).parts[0]
    if file.name in home:
        wrong.append(f"{file.relative_to(app)} has the name of another file, in {home[file.name]}")
    home[file.name] = layer
    if file.suffix == ".qml":
        home[file.stem] = layer
    elif "QML_ELEMENT" in texts[file]:
        home |= {name: layer for name in re.findall(r"^class (\w+) .*\{$", texts[file], re.MULTILINE)}

for file in files:
    layer = file.relative_to(app).parts[0]
    may_use = shared[: shared.index(layer) + 1] if layer in shared else [*shared, layer]
    if file.suffix == ".qml":
        used = re.findall(r"\b([A-Z]\w+)(?= \{|\.)", re.sub(r'//.*|"[^"\n]*"', "", texts[file]))
    else:
        used = re.findall(r'^#include "(.+)"', texts[file], re.MULTILINE)
    for name in sorted(set(used)):
        if home.get(name, layer) not in may_use:
            wrong.append(f"{file.relative_to(app)} uses {name} of {home[name]}")
sys.exit("\n".join(wrong) or 0)
