-- returns nothing
update profiles set ui_prefs = json_object('theme_mode', :p_theme_mode, 'accent_color', :p_accent_color) where id = me();
