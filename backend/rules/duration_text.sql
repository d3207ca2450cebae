select ?1 || ' ' || case ?2 when 'days' then iif(?1 = 1, 'día', 'días') when 'weeks' then iif(?1 = 1, 'semana', 'semanas')
    when 'months' then iif(?1 = 1, 'mes', 'meses') else iif(?1 = 1, 'año', 'años') end
