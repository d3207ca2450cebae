select 'TV-' || upper(substr(id, 1, 4) || '-' || substr(id, 5, 4) || '-' || substr(id, 10, 4)) from (select new_id() id)
