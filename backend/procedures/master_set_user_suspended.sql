-- returns value
select case
    when refused_operator() is not null then refused_operator()
    when :p_suspend is null then 'missing_action'
    when not exists (select 1 from profiles where id = :p_user) then 'missing_user'
    when length(trim(coalesce(:p_reason, ''))) < 20 then 'reason_too_short'
    when :p_user = me() then 'self'
    when :p_suspend and (select is_master from profiles where id = :p_user) then 'target_master'
    when :p_suspend and :p_user in (select user_id from suspended_accounts) then 'already_suspended'
    when not :p_suspend and :p_user not in (select user_id from suspended_accounts) then 'not_blocked' end refused;
insert into suspended_accounts (user_id) select :p_user where :refused is null and :p_suspend;
delete from suspended_accounts where :refused is null and not :p_suspend and user_id = :p_user;
insert into recorded_actions (action, subject_id, reason) select iif(:p_suspend, 'account_block', 'account_unblock'), :p_user, substr(trim(:p_reason), 1, 500) where :refused is null;
select json_object('ok', bool(:refused is null), 'code', :refused)
