-- Whether an institution keeps the caller in this row of its contacts (registered_user_id, email).
select ?1 is me() or (?1 is null and lower(?2) = (select lower(email) from profiles where id = me()))
