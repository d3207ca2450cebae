-- The institute's year: some hundred people who bought, learnt, came back, or never answered.
create temp table named as
with first_names as (select key n, value name from json_each('["Ana","Bruno","Carla","Damián","Elisa","Fabián","Gisela","Horacio","Inés","Jorge","Karina","Leandro",
        "Mariana","Néstor","Ornella","Pablo","Rocío","Sergio","Teresa","Ulises","Verónica","Walter","Ximena","Yamila","Alejo","Belén","Cristian","Daniela","Esteban",
        "Florencia","Germán","Helena","Iván","Julieta","Lisandro","Micaela","Nicolás","Paola","Rodrigo","Soledad","Tamara"]')),
    last_names as (select key n, value name from json_each('["Acuña","Barrios","Cabrera","Dávila","Escalante","Franco","Guzmán","Herrera","Insaurralde","Juárez","Leiva",
        "Mansilla","Navarro","Olivera","Paredes","Quintana","Robles","Soria","Tapia","Urquiza","Vera","Whelan","Yáñez","Zapata","Arce","Bravo","Cáceres","Duarte","Espósito",
        "Figueroa","Gallardo","Heredia","Iglesias","Lagos","Miranda","Núñez","Ocampo","Pereyra","Quinteros","Rosales","Segovia","Torres","Vallejos"]')),
    numbers as (select 1 k union all select k + 1 from numbers where k < 320)
select k, f.name first_name, l.name last_name, f.name || ' ' || l.name full_name,
    replace(replace(replace(replace(replace(replace(replace(lower(f.name || '.' || l.name), 'á', 'a'), 'é', 'e'), 'í', 'i'), 'ó', 'o'), 'ú', 'u'), 'ñ', 'n'), 'ü', 'u')
        || '@correo.example' email,
    iif(k % 9, printf('+54 9 %s %04d', json_array('11 5551', '351 551', '341 552', '261 553', '223 554') ->> (k % 5), 100 + k * 17), null) phone,
    json_array('Buenos Aires', 'Córdoba', 'Rosario', 'Mendoza', 'Mar del Plata') ->> (k % 5) city,
    json_array('Buenos Aires', 'Córdoba', 'Santa Fe', 'Mendoza', 'Buenos Aires') ->> (k % 5) province,
    2 + (k * 37 % 101) * (k * 37 % 101 + 101) * 354 / 20200 days -- more and more of them came
from numbers join first_names f on f.n = k % 41 join last_names l on l.n = k % 43;

create temp table students as select printf('a2%06d-0000-4000-8000-0000000000aa', k) id, now('-' || (days * 1440 + k * 53 % 600) || ' minutes') since, * from named where k <= 260;
insert into auth_users (id, email, password_hash, email_confirmed_at, created_at)
    select s.id, s.email, u.password_hash, since, since
    from students s join auth_users u on u.email = 'estudiante@demo.test';
insert into profiles (id, email, first_name, last_name, full_name, phone, default_role, intended_role, onboarding_completed, created_at)
    select id, email, first_name, last_name, full_name, phone, 'student', 'student', true, since from students;
insert into organization_members (organization_id, user_id, role, joined_at)
    select 'b0000000-0000-4000-8000-000000000001', id, 'student', since from students;
insert into contacts (organization_id, email, first_name, last_name, phone, identification_type, identification_number, city, province, status, registered_user_id, registered_at, created_at)
    select 'b0000000-0000-4000-8000-000000000001', email, first_name, last_name, phone, 'DNI', 24000000 + k * 48611, city, province, 'registrado', id, since, since
    from students;

-- Who never signed up: nobody wrote to them, they haven't answered yet, they were too late, or they said no.
insert into contacts (organization_id, email, first_name, last_name, phone, city, province, status, invite_token, invited_at, invite_expires_at, created_at)
    select 'b0000000-0000-4000-8000-000000000001', email, first_name, last_name, phone, city, province,
        case when k > 290 then null when k > 275 then 'invitado' else 'expirado' end, iif(k between 266 and 290, new_id(), null),
        case when k > 290 then null when k > 275 then now('-' || (k % 10) || ' days') else now('-' || (k % 50 + 20) || ' days') end,
        case when k > 290 then null when k > 275 then now((14 - k % 10) || ' days') else now('-' || (k % 50 + 6) || ' days') end,
        now('-' || (k % 50 + 21) || ' days')
    from named where k > 260;

-- What they took, one purchase a row. The last ones of all only looked around.
create temp table bought as
with chosen as (
    select s.*, 1 turn, k * 7 % 10 choice from students s where k <= 248
    union all select s.*, 2, (k * 7 + 4) % 10 from students s where k % 4 = 0 and k <= 248
), sold as materialized (
    select kind, p.id product_id, pricing_plan_id, price, currency, iif(access_unit = 'years', 365, access_value * 30) lasts
    from products p join pricing_plans v on v.id = pricing_plan_id where p.organization_id = 'b0000000-0000-4000-8000-000000000001'
), priced as (
    select c.*, p.*, iif(turn = 2, days * 2 / 3, days) started
    from chosen c join sold p on product_id = case
        when turn = 1 and k % 40 = 7 and days > 100 then 'c0000000-0000-4000-8000-000000000027'
        when turn = 1 and k % 40 = 9 and days > 200 then 'c0000000-0000-4000-8000-000000000028'
        when turn = 2 and k % 20 = 0 then 'c0000000-0000-4000-8000-000000000026'
        when choice < 4 then 'c0000000-0000-4000-8000-000000000030' when choice < 6 then 'c0000000-0000-4000-8000-000000000031'
        when choice < 8 then 'c0000000-0000-4000-8000-000000000025' when choice < 9 then 'd3000000-0000-4000-8000-000000000005'
        else 'd5000000-0000-4000-8000-000000000002' end
)
select new_id() purchase_id, *, iif(turn = 1, since, now('-' || started || ' days')) paid_at,
    coalesce(access_from, iif(turn = 1, since, now('-' || started || ' days'))) starts_at,
    coalesce(timestamp(access_from, lasts || ' days'), now((lasts - started) || ' days')) ends_at,
    case when lasts < started then 'expired' when k % 37 = 5 then 'suspended' when k % 53 = 6 then 'cancelled' else 'approved' end status
from priced left join pending_releases using (product_id);
insert into course_enrollments (id, user_id, course_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at, approved_by, expired_at, cancelled_at, cancelled_reason)
    select purchase_id, id, product_id, 'b0000000-0000-4000-8000-000000000001', pricing_plan_id, status, paid_at, starts_at, ends_at, starts_at,
        'a0000000-0000-4000-8000-000000000004', iif(status = 'expired', ends_at, null), iif(status = 'cancelled', now('-' || (started / 2) || ' days'), null),
        iif(status = 'cancelled', 'withdrawal', null) from bought where kind = 'course';
insert into program_enrollments (id, user_id, program_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select purchase_id, id, product_id, 'b0000000-0000-4000-8000-000000000001', pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from bought where kind = 'program';
insert into bundle_enrollments (id, user_id, bundle_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select purchase_id, id, product_id, 'b0000000-0000-4000-8000-000000000001', pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from bought where kind = 'bundle';

insert into student_restrictions (organization_id, user_id, kind, reason, created_by, created_at)
select 'b0000000-0000-4000-8000-000000000001', id, column2, column3, 'a0000000-0000-4000-8000-000000000003', now('-' || min(days, column4) || ' days')
from (values
    (12, 'blocked', 'Compartió su clave con otras tres personas.', 9),
    (57, 'blocked', 'Desconoció el pago en su tarjeta. Esperamos la respuesta del banco.', 4),
    (103, 'blocked', 'Publicó las clases grabadas en otro sitio.', 31),
    (34, 'removed', 'Pidió que borráramos sus datos de la base.', 15),
    (81, 'removed', 'Terminó el convenio con su empresa.', 48),
    (126, 'removed', 'Se había inscripto dos veces, con dos correos.', 22),
    (215, 'removed', 'Terminó el convenio con su empresa.', 48)) join students on k = column1;
insert into recorded_actions (action, organization_id, subject_id, reason, actor_id, created_at)
    select 'student_' || kind, organization_id, user_id, reason, created_by, created_at from student_restrictions;
insert into suspended_accounts (user_id, since) select id, now('-6 days') from students where k = 148;
insert into recorded_actions (action, subject_id, reason, actor_id, created_at)
    select 'account_block', user_id, 'Usó tarjetas de otras personas en dos instituciones.', 'a0000000-0000-4000-8000-000000000005', since from suspended_accounts;
