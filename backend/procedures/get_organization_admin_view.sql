-- returns rows
select id, public_id, name, description, website_url, email, phone, address, plan_code, plan, logo_url, logo_light_url, logo_dark_url, is_active, accepts_in_person_payment
from organizations where id = :p_org_id and (is_staff(id) or is_operator())
