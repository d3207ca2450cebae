-- Why the caller may not block a person (user) at an institution or let them in again, as it is said to them; null when all is well.
select case
    when not coalesce(is_staff(?1), false) then 'No tenés permiso sobre esta institución.'
    when lacks_second_factor() then 'Confirmá tu verificación en dos pasos para hacer este cambio.'
    when ?2 = me() then 'No podés cambiar tu propio acceso.'
    when exists (select 1 from organization_staff where (organization_id, user_id) = (?1, ?2)) then 'Esta persona es parte del equipo de la institución.'
    when not knows_student(?1, ?2) then 'Esta persona no es de la institución.' end
