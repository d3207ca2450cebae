-- returns value
select bool(password_change_required) from profiles where id = me()
