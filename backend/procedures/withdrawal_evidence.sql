-- returns value
select refuse('not_authorized') where not exists (select 1 from withdrawal_requests where id = :p_request_id and is_staff(organization_id));
with bought as (
    select o.*, w.requested_at, coalesce(o.course_id, o.program_id, o.bundle_id) product_id from withdrawal_requests w join orders o on o.id = w.order_id where w.id = :p_request_id
), content as (
    select s.id, d.status, d.video_max_seconds from bought b join product_courses p on p.product_id = b.product_id join playable_steps s on s.course_id = p.course_id
        left join step_progress d on d.step_id = s.id and d.user_id = b.user_id
)
select json_object('days_since_paid', cast(julianday(requested_at) - julianday(confirmed_at) as integer), 'steps_total', (select count(*) from content),
    'steps_started', (select count(*) from content where status is not null),
    'video_minutes', (select cast(coalesce(sum(video_max_seconds), 0) / 60 as integer) from content),
    'immediate_access_at', (select max(accepted_at) from legal_acceptances a where a.user_id = b.user_id and document_type = 'checkout_immediate_access'
        and accepted and context ->> 'product_id' = b.product_id),
    'withdrawal_ack_at', (select max(accepted_at) from legal_acceptances a where a.user_id = b.user_id and document_type = 'checkout_withdrawal_ack'
        and accepted and context ->> 'product_id' = b.product_id))
from bought b
