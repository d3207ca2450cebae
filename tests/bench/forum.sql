-- 125 questions with three replies each.
create temp table many as with recursive n(i) as (select 1 union all select i + 1 from n where i < 500)
    select i, printf('fa000000-0000-4000-8000-%012d', (i - 1) / 4) topic, 'a0000000-0000-4000-8000-00000000000' || (i % 4 * 2 + 1) author from n;
insert into forum_topics (id, category_id, author_id, title, created_at)
    select topic, c.id, author, 'Pregunta', now('-' || (600 - i) || ' minutes')
    from many join forum_categories c on c.is_general and c.forum_id = 'f5000000-0000-4000-8000-000000000001' where i % 4 = 1;
insert into forum_posts (topic_id, author_id, body, body_delta, created_at)
    select topic, author, 'Mensaje ' || i || ': no entiendo por qué el resultado es distinto al de la clase.' ||
            iif(i % 3, '', ' Sumé las dos columnas y dividí por el total, como en el ejemplo, y me da siempre un poco más.'),
        iif(i % 5, null, json('[{"insert": "Probá así", "attributes": {"bold": true}}, {"insert": ":\nSumar las dos columnas"}, {"insert": "\n", "attributes": {"list": "ordered"}}, {"insert": "Dividir por el total"}, {"insert": "\n", "attributes": {"list": "ordered"}}]')),
        now('-' || (600 - i) || ' minutes') from many;
