-- When an access that starts then ends.
select case ?3 when 'lifetime' then null when 'weeks' then timestamp(?1, '+' || (7 * ?2) || ' days') else timestamp(?1, '+' || ?2 || ' ' || ?3) end
