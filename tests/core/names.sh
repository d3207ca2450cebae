#!/bin/sh
# All libraries share one program: two things of the same name in them would become one.
twice=$(for library in "$1"/lib*.so; do nm -DC --defined-only "$library" | sed -n 's/^[^ ]* [TDBR] //p' | grep -v "^_\|^qt_plugin_" | sort -u; done | sort | uniq -d)
[ -z "$twice" ] || { echo "$twice"; exit 1; }
