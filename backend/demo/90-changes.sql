-- When products were last changed, which is the store's order: what can be bought today stands first.
update courses set updated_at = iif(id like '%30', now('-3 hours'), min(timestamp(created_at, '+12 days'), now('-1 days')));
update programs set updated_at = iif(id like '%02', now('-2 days'), min(timestamp(created_at, '+12 days'), now('-3 days')));
update careers set updated_at = timestamp(created_at, '+12 days');
update bundles set updated_at = min(timestamp(created_at, '+12 days'), now('-1 days'));
