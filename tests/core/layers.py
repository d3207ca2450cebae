#!/usr/bin/python3
"""What is shared uses nothing above it, and no area uses another."""

import re
import sys
from pathlib import Path

app = Path(__file__).parents[2] / "app"
shared = ["core", "ui", "web", "shell", "subjects"]  # each uses those before it
home = {header.name: header.relative_to(app).parts[0] for header in app.rglob("*.h")}
wrong = []
for file in sorted(file for file in app.rglob("*") if file.suffix in (".h", ".cpp")):
    layer = file.relative_to(app).parts[0]
    may_use = shared[: shared.index(layer) + 1] if layer in shared else [*shared, layer]
    for header in re.findall(r'^#include "(.+)"', file.read_text(), re.MULTILINE):
        if home.get(header, layer) not in may_use:
            wrong.append(f"{file.relative_to(app)} uses {header} of {home[header]}")
sys.exit("\n".join(wrong) or 0)
