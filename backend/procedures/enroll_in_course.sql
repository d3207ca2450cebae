-- returns value
select refuse('not_authenticated') where me() is null;
select refuse('course_not_found') where not exists (select 1 from products where kind = 'course' and id = :p_course_id and for_sale);
select refuse(code) from (select refused_sale(:p_course_id) code) where code is not null;
select refuse('payment_required') where not exists (select 1 from products s join pricing_plans p on p.id = s.pricing_plan_id
    where s.id = :p_course_id and p.price = 0);
select refuse('not_released', 'Todavía no está disponible: se habilita en su fecha de acceso.') from pending_releases where product_id = :p_course_id;
select exists (select 1 from active_enrollments where user_id = me() and product_id = :p_course_id) has_it;
insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, starts_at, ends_at, approved_at)
    select me(), product_id, organization_id, plan_id, 'approved', starts_at, access_end(starts_at, access_value, access_unit), now()
    from sold_access where product_id = :p_course_id and not :has_it;
select json_object('already_enrolled', bool(:has_it))
