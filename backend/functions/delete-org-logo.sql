-- returns row
select coalesce(nullif(:body ->> 'organization_id', ''), my_organization()) org, :body ->> 'variant' variant;
select refuse('No tenés permiso sobre esta institución.', null, 403) where refused_staff(:org) is not null;
select refuse('Tipo de imagen inválido.') where coalesce(:variant, '') not in ('light', 'dark');
select delete_file(file_id) from organization_images where (organization_id, variant) = (:org, :variant);
update organizations set logo_light_url = iif(:variant = 'light', null, logo_light_url), logo_dark_url = iif(:variant = 'dark', null, logo_dark_url) where id = :org;
select bool(true) ok
