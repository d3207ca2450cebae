insert into profiles (id, email, first_name, last_name, full_name, birth_date, intended_role)
values (:user_id, :email, :data ->> 'first_name', :data ->> 'last_name', :data ->> 'full_name',
    :data ->> 'birth_date', :data ->> 'intended_role');
