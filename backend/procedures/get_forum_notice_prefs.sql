-- returns value
select refuse('not_authenticated') where me() is null;
select my_forum_notices()
