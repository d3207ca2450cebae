select coalesce(trim(?1) like '_%@_%._%' and trim(?1) not like '%@%@%' and instr(trim(?1), ' ') = 0, false)
