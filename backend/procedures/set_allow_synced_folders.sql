-- returns value
select refused_staff(:p_org) refused;
update organizations set allow_synced_folders = :p_allow where :refused is null and id = :p_org;
select json_object('ok', bool(:refused is null), 'code', :refused)
