-- returns nothing
select refuse(refused_decision(:p_submission_id, 'submitted')) where refused_decision(:p_submission_id, 'submitted') is not null;
select refuse('reason_required') where not :p_accept
    and (coalesce(:p_reason_code, '') = '' or (:p_reason_code = 'other' and trim(coalesce(:p_notes, '')) = ''));
update assignment_submissions set status = iif(:p_accept, 'in_review', 'not_accepted'), result_at = iif(:p_accept, null, now()),
    not_accepted_reason_code = iif(:p_accept, null, :p_reason_code), not_accepted_notes = iif(:p_accept, null, nullif(trim(:p_notes), ''))
    where id = :p_submission_id
