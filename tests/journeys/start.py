"""The program starts signed out."""
from journey import journey, see

with journey() as program:
    see(program, "Iniciar sesión")
