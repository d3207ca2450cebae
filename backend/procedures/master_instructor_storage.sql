-- returns value
select refuse('not_authorized') where not coalesce(is_operator(), false);
select storage_quota(:p_instructor)
