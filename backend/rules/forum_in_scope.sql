-- Whether a forum belongs to those that the caller takes, teaches or keeps (forum, scope, institution).
select (c.lifecycle_state <> 'trashed' or ?2 = 'student') and (?3 is null or f.organization_id = ?3) and case ?2
    when 'student' then takes_course(c.id)
    when 'teacher' then lets_in(f.organization_id)
        and (teaches(c.id) or me() in (select user_id from forum_moderators where forum_id = f.id))
    when 'org' then is_staff(f.organization_id) end
from forums f join courses c on c.id = f.course_id where f.id = ?1
