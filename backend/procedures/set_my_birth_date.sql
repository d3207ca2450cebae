-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('invalid_birth_date') where date(:p_birth) is not :p_birth or :p_birth < '1900-01-01';
select refuse('underage') where :p_birth > date(now(), '-18 years');
select refuse('birth_date_locked') from profiles where id = me() and birth_date is not null;
update profiles set birth_date = :p_birth where id = me();
