insert into drive_items (id, parent_id, name, sample, size_bytes)
select column1, column2, column3, column4, column5 from (values
    ('materiales', 'root', 'Materiales de clase', null, null),
    ('personal', 'root', 'Personal', null, null),
    ('presupuestos', 'root', 'Presupuestos', null, null),
    ('alquiler', 'personal', 'Contrato de alquiler.pdf', 'planos.pdf', 20480),
    ('clase1', 'materiales', 'Clase 1', null, null),
    ('clase2', 'materiales', 'Clase 2', null, null),
    ('clase10', 'materiales', 'Clase 10', null, null),
    ('detalles', 'clase2', 'Detalles', null, null),
    ('programa', 'materiales', 'Programa de la materia.pdf', 'planos.pdf', 20480),
    ('planta', 'clase1', 'Planta de referencia.pdf', 'planos.pdf', 20480),
    ('grafico', 'clase1', 'Gráfico de avances.png', 'seis-graficos.png', 20480),
    ('ejes', 'clase2', 'Ejes cortados.png', 'eje-cortado.png', 20480),
    ('encuentro', 'detalles', 'Encuentro con el patio.png', 'eje-cortado.png', 20480),
    ('grabacion', 'clase2', 'Grabación de la clase.mp4', 'planos.pdf', 734003200),
    ('nube', 'clase10', 'Nube de puntos.zip', 'planos.pdf', 612368384),
    ('notas', 'clase10', 'Notas.one', 'planos.pdf', 40960));
