-- returns value
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('invalid_quota') where :p_bytes < 0;
delete from instructor_quotas where instructor_id = :p_instructor;
insert into instructor_quotas (instructor_id, bytes) select id, :p_bytes from profiles where id = :p_instructor and :p_bytes is not null;
insert into recorded_actions (action, subject_id, details) values ('quota_changed', :p_instructor, json_object('bytes', :p_bytes));
select storage_quota(:p_instructor)
