-- A product (kind, id) as the store shows it.
select json_patch(product, json_object(
    'organizations', (select json_object('name', name, 'logo_url', logo_url, 'slug', slug, 'store_terms_accepted_at', store_terms_accepted_at,
        'store_disabled_by_master', bool(store_disabled_by_master)) from organizations where id = product ->> 'organization_id'),
    'pricing_plans', (select json_object('name', name, 'price', price, 'currency', currency, 'access_value', access_value,
        'access_unit', access_unit, 'modality', modality) from pricing_plans where id = product ->> 'pricing_plan_id')))
from (
    select json_object('id', id, 'name', name, 'description', description, 'organization_id', organization_id, 'pricing_plan_id', pricing_plan_id,
        'thumbnail_url', thumbnail_url, 'poster_url', poster_url, 'icon_url', icon_url, 'title_logo_url', title_logo_url,
        'banner_video_url', banner_video_url, 'presentation', json(presentation), 'content_model', content_model, 'modality', modality,
        'instructor_id', coalesce(assigned_instructor_id, created_by), 'updated_at', updated_at) product
    from courses where ?1 = 'course' and id = ?2
    union all
    select json_object('id', id, 'name', name, 'description', description, 'organization_id', organization_id, 'pricing_plan_id', pricing_plan_id,
        'thumbnail_url', thumbnail_url, 'poster_url', poster_url, 'icon_url', icon_url, 'title_logo_url', title_logo_url,
        'banner_video_url', banner_video_url, 'presentation', json(presentation), 'content_model', content_model,
        'duration_value', duration_value, 'duration_unit', duration_unit, 'instructor_ids', json(instructor_ids),
        'program_courses', (select json_array(json_object('count', count(*))) from program_courses where program_id = programs.id),
        'pc_ids', (select json_group_array(json_object('course_id', course_id)) from program_courses where program_id = programs.id))
    from programs where ?1 = 'program' and id = ?2
    union all
    select json_object('id', id, 'name', name, 'description', description, 'organization_id', organization_id, 'pricing_plan_id', pricing_plan_id,
        'thumbnail_url', thumbnail_url, 'poster_url', poster_url, 'icon_url', icon_url, 'title_logo_url', title_logo_url,
        'banner_video_url', banner_video_url, 'presentation', json(presentation), 'content_model', content_model,
        'bundle_items', (select json_array(json_object('count', count(*))) from bundle_items where bundle_id = bundles.id))
    from bundles where ?1 = 'bundle' and id = ?2)
