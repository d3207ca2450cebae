-- How a person (user) stands with an institution.
select json_object('restriction', (select json_object('kind', r.kind, 'reason', r.reason, 'created_at', r.created_at, 'created_by_email', p.email)
        from student_restrictions r left join profiles p on p.id = r.created_by where (r.organization_id, r.user_id) = (?1, ?2)),
    'can_act', bool(refused_restriction(?1, ?2) is null))
