insert into resource_folders (id, instructor_id, course_id, name, system_kind, parent_id) values
    ('f3000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000002', null, 'Cursos', 'courses_root', null),
    ('f3000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000002', 'c0000000-0000-4000-8000-000000000001',
        'Modelado de edificios desde cero', null, 'f3000000-0000-4000-8000-000000000001'),
    ('f3000000-0000-4000-8000-000000000003', 'a0000000-0000-4000-8000-000000000002', null, 'Plantillas', null, null),
    ('f3000000-0000-4000-8000-000000000004', 'a0000000-0000-4000-8000-000000000006', null, 'Plantillas', null, null);

insert into org_storage_files (id, instructor_id, organization_id, course_id, folder_id, file_type, assignment_key, original_name, created_at)
select 'f1000000-0000-4000-8000-0000000000' || column1, 'a0000000-0000-4000-8000-0000000000' || column2, 'b0000000-0000-4000-8000-000000000001',
    'c0000000-0000-4000-8000-0000000000' || column3, 'f3000000-0000-4000-8000-00000000000' || column4, column5, column6, column7, now(column8)
from (values
    ('01', '02', null, 2, 'resource', null, 'Planos de la casa patio.pdf', '-419 days'),
    ('02', '02', null, 3, 'resource', null, 'Rótulo del instituto.pdf', '-418 days'),
    ('03', '06', null, 4, 'resource', null, 'Plantilla de cronograma.csv', '-255 days'),
    ('04', '02', '01', null, 'assignment_material', 'c0010205-0000-4000-8000-000000000000', 'Rótulo del instituto.pdf', '-410 days'),
    ('05', '01', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000001', 'Planta Lucía Fernández.pdf', '-9 days'),
    ('06', '01', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000002', 'Planta Lucía Fernández, corregida.pdf', '-1 days'),
    ('07', '07', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000004', 'Juego de planos Medina.pdf', '-3 days'),
    ('08', '08', '03', null, 'assignment', 'c5000000-0000-4000-8000-000000000008', 'Acta y cronograma.pdf', '-2 days'),
    ('09', '02', null, null, 'resource', null, 'Fotos de obra.pdf', '-30 days'),
    ('12', '07', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000003', 'Planta Medina.pdf', '-60 days'),
    ('13', '08', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000005', 'Planta Sosa.pdf', '-100 days'),
    ('14', '08', '01', null, 'assignment', 'c5000000-0000-4000-8000-000000000006', 'Juego de planos Sosa.pdf', '-70 days'),
    ('15', '01', '03', null, 'assignment', 'c5000000-0000-4000-8000-000000000007', 'Acta Lucía Fernández.pdf', '-20 days'),
    ('16', '09', '02', null, 'assignment', 'c5000000-0000-4000-8000-000000000009', 'Detalle de cubierta.pdf', '-12 days'),
    ('17', '01', '02', null, 'assignment', 'c5000000-0000-4000-8000-000000000010', 'Tres detalles Lucía Fernández.pdf', '-5 days'),
    ('18', '09', '03', null, 'assignment', 'c5000000-0000-4000-8000-000000000011', 'Plan de proyecto.pdf', '-30 days'),
    ('19', '01', '05', null, 'assignment', 'c5000000-0000-4000-8000-000000000012', 'Presupuesto, materiales.pdf', '-1 days'),
    ('10', '06', null, 4, 'resource', null, 'El mismo dato con dos ejes.png', '-40 days'),
    ('11', '06', null, 4, 'resource', null, 'Horas y notas.png', '-40 days'));

select import_demo_file(id, case when original_name like '%.csv' then 'cronograma.csv' when original_name like 'El mismo%' then 'eje-cortado.png'
    when original_name like '%.png' then 'horas-y-notas.png' else 'planos.pdf' end, original_name) from org_storage_files where file_type <> 'forum_attachment';
update org_storage_files set size_bytes = (select size_bytes from files where id = org_storage_files.id);
