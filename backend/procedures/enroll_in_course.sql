-- returns value
select refuse('not_authenticated') where me() is null;
select refused_purchase(me(), :p_course_id, null) refused;
select refuse('course_not_found') where :refused = 'product_not_found' or not exists (select 1 from products where (kind, id) = ('course', :p_course_id));
select refuse('payment_required') where not exists (select 1 from products s join pricing_plans p on p.id = s.pricing_plan_id
    where s.id = :p_course_id and p.price = 0);
select refuse(:refused, iif(:refused = 'not_released', 'Todavía no está disponible: se habilita en su fecha de acceso.', null))
    where :refused <> 'already_enrolled';
insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, starts_at, ends_at, approved_at)
    select me(), product_id, organization_id, plan_id, 'approved', starts_at, access_end(starts_at, access_value, access_unit), now()
    from sold_access where product_id = :p_course_id and :refused is null;
select json_object('already_enrolled', bool(:refused is not null))
