-- returns value
select s.id product_id, s.kind, s.organization_id, s.for_sale, p.id plan_id, p.price, p.currency, p.access_value, p.access_unit, coalesce(:p_payment_method, 'in_person') method
    from (select 1) left join products s on s.id = coalesce(:p_course_id, :p_program_id, :p_bundle_id) and s.kind <> 'career'
        left join pricing_plans p on p.id = s.pricing_plan_id;
select refuse('exactly_one_product') where (:p_course_id is not null) + (:p_program_id is not null) + (:p_bundle_id is not null) <> 1;
select refuse('product_not_found') where :product_id is null;
select refuse(iif(code = 'not_authenticated', 'not_authorized', code)) from (select refused_staff(:organization_id) code) where code is not null;
select refuse('student_not_found') where not exists (select 1 from profiles where id = :p_user_id);
select refuse('student_not_linked') where not knows_student(:organization_id, :p_user_id);
select refuse('product_without_price') where :plan_id is null and :method <> 'courtesy';
select refuse(code) from (select refused_access(:p_user_id, :product_id) code) where code is not null;
select refuse('product_not_found') where not :for_sale;
select refuse('invalid_payment_method') where :method not in ('in_person', 'bank_transfer', 'courtesy');
select refuse('courtesy_reason_required') where :method = 'courtesy' and trim(coalesce(:p_courtesy_reason, '')) = '';
select refuse('lifetime_not_allowed') where :p_access_unit = 'lifetime';
select refuse('invalid_access_unit') where :method = 'courtesy' and coalesce(:p_access_unit, :access_unit) not in ('days', 'weeks', 'months', 'years');
select refuse('invalid_access_value') where :method = 'courtesy' and coalesce(:p_access_value, :access_value) not between 1 and 1200;
select refuse('product_free') where :method <> 'courtesy' and :price = 0;
select refuse(code) from (select refused_sale(:product_id) code) where code is not null and not (:method = 'courtesy' and code = 'pricing_plan_required');
select refuse('not_released', 'Todavía no está a la venta: se habilita el ' || strftime('%d/%m/%Y', access_from) || '.') from pending_releases
    where product_id = :product_id and :method <> 'courtesy' and not (presale_enabled and presale_price is not null);
-- At the desk people also renew before the end.
select refuse(code) from (select refused_purchase(:p_user_id, :product_id, null) code) where :method <> 'courtesy' and code is not null
    and not (code = 'already_enrolled' and date(access_until(:p_user_id, :product_id)) < date(access_end(now(), :access_value, :access_unit)));
select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_students')) where limit_reached(:organization_id, 'max_students')
    and not exists (select 1 from active_enrollments where (organization_id, user_id) = (:organization_id, :p_user_id));

select coalesce((select access_from from pending_releases where product_id = :product_id), now()) starts_at;
select access_end(:starts_at, coalesce(:p_access_value, :access_value), coalesce(:p_access_unit, :access_unit)) ends_at where :method = 'courtesy';

-- Whoever asks again, since the answer was lost, doesn't give it twice. One for longer, or in place of one that was taken away, is another.
select id given from orders where user_id = :p_user_id and :product_id in (course_id, program_id, bundle_id)
    and iif(:method = 'courtesy', payment_method = 'courtesy' and payment_reference = trim(:p_courtesy_reason) and created_at > now('-5 minutes')
            and exists (select 1 from enrollments where (user_id, product_id, status) = (:p_user_id, :product_id, 'approved') and date(ends_at) is date(:ends_at)),
        status in ('pending', 'payment_reported'));
select coalesce(:given, new_id()) order_id;
insert into orders (id, user_id, organization_id, course_id, program_id, bundle_id, amount, currency, status, payment_method, payment_reference, confirmed_at, expires_at)
    select :order_id, :p_user_id, :organization_id, :p_course_id, :p_program_id, :p_bundle_id,
        iif(:method = 'courtesy', 0, coalesce((select presale_price from pending_releases where product_id = :product_id and presale_enabled), :price)),
        coalesce(:currency, 'USD'), iif(:method = 'courtesy', 'paid', 'pending'), :method, nullif(trim(coalesce(:p_courtesy_reason, :p_reference, '')), ''),
        iif(:method = 'courtesy', now(), null), iif(:method = 'courtesy', null, now('+7 days')) where :given is null;
insert into given_access select :kind, :p_user_id, :product_id, :organization_id, :plan_id, :starts_at, :ends_at where :method = 'courtesy' and :given is null;
insert into recorded_actions (action, organization_id, subject_id, reason, details)
    select 'order_created', :organization_id, :p_user_id, nullif(trim(coalesce(:p_courtesy_reason, '')), ''), json_object('order_id', :order_id, 'payment_method', :method)
    where :given is null;
select json_object('status', (select status from orders where id = :order_id))
