-- returns row
select edits_course(:p_course) as "ok:boolean", edits_course(:p_course) as "allowed:boolean"
