select json_object('quota_bytes', quota_bytes, 'override_bytes', override_bytes, 'source', case when override_bytes is not null then 'override' when published then 'published' else 'initial' end,
    'used_bytes', used_bytes + video_bytes, 'video_bytes', video_bytes, 'default_bytes', default_bytes, 'has_published', bool(published))
from instructors_storage where instructor_id = ?1
