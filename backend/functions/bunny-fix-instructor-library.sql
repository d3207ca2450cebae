-- returns row
select :body ->> 'user_id' person;
select refuse('forbidden', null, 403) where refused_operator() is not null;
select refuse('missing_user_id') where :person is null;
select refuse('instructor_profile_not_found', null, 404) where not exists (select 1 from instructor_profiles where user_id = :person);
select refuse('no_library_provisioned', null, 409) where not exists (select 1 from video_libraries where instructor_id = :person);
select not (has_key and has_referrers) repaired from video_libraries where instructor_id = :person;
update video_libraries set has_key = true, has_referrers = true where instructor_id = :person;
select bool(true) ok, bool(:repaired) repaired
