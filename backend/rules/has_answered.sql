-- Whether the caller has told an institution about org_data_processing or org_marketing.
select exists (select 1 from legal_acceptances where (organization_id, user_id, document_type) = (?1, me(), ?2))
