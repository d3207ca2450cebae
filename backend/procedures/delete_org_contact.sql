-- returns nothing
select c.organization_id, coalesce(c.registered_user_id, u.id) person, c.registered_user_id, 1 found
    from contacts c left join auth_users u on u.email = c.email where c.id = :p_contact_id and is_staff(c.organization_id);
select refuse('contact_not_found') where :found is null;
select refuse('mfa_required') where lacks_second_factor();
select refuse('has_enrollments') from enrollments where (organization_id, user_id) = (:organization_id, :person);
select refuse('has_activity') from orders where (organization_id, user_id) = (:organization_id, :person);
select refuse('contact_registered') where :registered_user_id is not null;
insert into recorded_actions (action, organization_id, subject_id, details) select 'contact_deleted', organization_id, id, json_object('email', email) from contacts where id = :p_contact_id;
delete from contacts where id = :p_contact_id
