-- updated_at follows every change that doesn't set it. Other tables leave that to the program.
create trigger service_settings_updated after update on service_settings when new.updated_at is old.updated_at begin
    update service_settings set updated_at = now() where id = new.id;
end;
create trigger profiles_updated after update on profiles when new.updated_at is old.updated_at begin
    update profiles set updated_at = now() where id = new.id;
end;
create trigger instructor_profiles_updated after update on instructor_profiles when new.updated_at is old.updated_at begin
    update instructor_profiles set updated_at = now() where user_id = new.user_id;
end;
create trigger organizations_updated after update on organizations when new.updated_at is old.updated_at begin
    update organizations set updated_at = now() where id = new.id;
end;
create trigger courses_updated after update on courses when new.updated_at is old.updated_at begin
    update courses set updated_at = now() where id = new.id;
end;
create trigger pricing_plans_updated after update on pricing_plans when new.updated_at is old.updated_at begin
    update pricing_plans set updated_at = now() where id = new.id;
end;
create trigger programs_updated after update on programs when new.updated_at is old.updated_at begin
    update programs set updated_at = now() where id = new.id;
end;
create trigger careers_updated after update on careers when new.updated_at is old.updated_at begin
    update careers set updated_at = now() where id = new.id;
end;
create trigger bundles_updated after update on bundles when new.updated_at is old.updated_at begin
    update bundles set updated_at = now() where id = new.id;
end;
create trigger course_enrollments_updated after update on course_enrollments when new.updated_at is old.updated_at begin
    update course_enrollments set updated_at = now() where id = new.id;
end;
create trigger program_enrollments_updated after update on program_enrollments when new.updated_at is old.updated_at begin
    update program_enrollments set updated_at = now() where id = new.id;
end;
create trigger career_enrollments_updated after update on career_enrollments when new.updated_at is old.updated_at begin
    update career_enrollments set updated_at = now() where id = new.id;
end;
create trigger bundle_enrollments_updated after update on bundle_enrollments when new.updated_at is old.updated_at begin
    update bundle_enrollments set updated_at = now() where id = new.id;
end;
create trigger orders_updated after update on orders when new.updated_at is old.updated_at begin
    update orders set updated_at = now() where id = new.id;
end;
create trigger forum_posts_updated after update on forum_posts when new.updated_at is old.updated_at begin
    update forum_posts set updated_at = now() where id = new.id;
end;
create trigger videos_updated after update on videos when new.updated_at is old.updated_at begin
    update videos set updated_at = now() where id = new.id;
end;
