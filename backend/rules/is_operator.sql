select exists (select 1 from profiles where id = me() and is_master)
