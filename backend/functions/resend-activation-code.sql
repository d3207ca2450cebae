-- returns row
-- An unknown or active address gets the same answer, so that nobody learns who has an account.
select send_code(email, 'signup') from auth_users where email = trim(:body ->> 'email') and email_confirmed_at is null;
select bool(true) ok
