"""The program starts signed out, and lets somebody in."""
from journey import Journey

with Journey() as journey:
    journey.person("estudiante@demo.test").see("Mi formación")
