#!/usr/bin/python3
"""CONTRIBUTING.md shows the example as its files are. With --write it is brought up to date."""

import re
import sys
from pathlib import Path

root = Path(__file__).parents[2]
page = root / "CONTRIBUTING.md"


def shown(found):
    return found[1] + (root / found[2]).read_text() + "```\n"


text = page.read_text()
now = re.sub(r"(?s)(\[`([^`]+)`\]\(\2\)\n\n```\w+\n).*?```\n", shown, text)
if "--write" in sys.argv:
    page.write_text(now)
elif now != text:
    sys.exit("CONTRIBUTING.md shows other files than there are. This mends it: tests/example/page.py --write")
