insert into tvlo_plan_features (code, label, description, section, sort_order) values
    ('content.create_own_course', 'Cursos propios', 'Creá y publicá cursos de tu institución.', 'Contenido', 1),
    ('content.review_external', 'Revisión de cursos de instructores', 'Recibí, revisá y aprobá los cursos que proponen tus instructores.', 'Contenido', 2),
    ('content.pending_changes', 'Cambios pendientes', 'Revisá los cambios de un curso publicado antes de que los vean los alumnos.', 'Contenido', 3),
    ('commercial.pricing_plans', 'Planes de precio', 'Definí precios, duración del acceso y extensiones.', 'Comercial', 4),
    ('staff.add_instructor', 'Equipo docente', 'Sumá instructores a tu institución.', 'Equipo', 5),
    ('users.view', 'Padrón de alumnos', 'Mirá quiénes estudian en tu institución y cómo avanzan.', 'Personas', 6),
    ('marketing.campaigns', 'Campañas', 'Enviá novedades a tus contactos.', 'Marketing', 7),
    ('marketing.contacts_import', 'Importación de contactos', 'Cargá tus contactos desde una planilla.', 'Marketing', 8),
    ('community.forums', 'Foros', 'Abrí un foro de consultas en cada curso.', 'Comunidad', 9),
    ('business.plan_view', 'Plan y consumo', 'Seguí el uso de tu plan.', 'Gestión', 10),
    ('business.data_requests', 'Datos de compradores', 'Pedí los datos que necesitás para facturar y certificar.', 'Gestión', 11),
    ('analytics.basic', 'Estadísticas', 'Mirá inscripciones, ingresos y avance.', 'Análisis', 12),
    ('analytics.advanced', 'Estadísticas avanzadas', 'Compará períodos, cursos y cohortes.', 'Análisis', 13);

insert into tvlo_plans (code, label, description, monthly_price, annual_price, features, max_admins, max_coordinators, max_instructors,
        max_students, max_courses, max_video_storage_gb, max_files_storage_gb, max_video_delivery_gb, contact_sales, is_public, sort_order, marketing)
select column1, column2, column3, column4, column5,
    (select json_group_array(code) from (select code from tvlo_plan_features where sort_order <= column6 order by code)),
    column7, column8, column9, column10, column11, column12, column13, column14, column15, column16, column17,
    iif(column4 > 0, json_object('highlights', (select json_group_array(label) from tvlo_plan_features where sort_order between column6 - 2 and column6),
        'sections', json_array(json_object('title', 'Incluye', 'items', json_array('Aula virtual y foros', 'Certificados con tu logo', 'Soporte por mensaje'))),
        'card_quotas', json_array(json_object('label', 'Alumnos', 'value', column10 || ''), json_object('label', 'Cursos', 'value', column11 || '')),
        'quotas', json_array(json_object('label', 'Instructores', 'value', column9 || ''), json_object('label', 'Video', 'value', column12 || ' GB'))), null)
from (values
    ('MW1', 'Inicial', 'Para dar los primeros cursos en línea.', 49, 39, 6, 1, 1, 3, 100, 10, 50, 10, 200, false, true, 1),
    ('MW2', 'Profesional', 'Para equipos docentes que crecen.', 129, 103, 9, 2, 3, 10, 500, 40, 200, 50, 1000, false, true, 2),
    ('MW3', 'Institucional', 'Para instituciones con muchas cohortes.', 289, 231, 12, 5, 10, 40, 2500, 200, 1000, 250, 5000, false, true, 3),
    ('MW4', 'Corporativo', 'A medida, con acompañamiento.', 0, 0, 13, null, null, null, null, null, null, null, null, true, true, 4),
    ('MW_OP', 'Operador', 'La institución que opera la plataforma.', 0, 0, 13, null, null, null, null, null, null, null, null, false, false, 5));

insert into app_releases (version, minimum_version, notes) values ('1.0.0', '1.0.0', 'Primera versión.');
