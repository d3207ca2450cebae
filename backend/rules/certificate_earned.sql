-- Whether a person has done what a product (kind, id) asks of its certificate; null when there is none for it.
select iif(count(*) = 0, null, min(iif(criterion = 'tps', done ->> 'required_tp_total' > 0 and done ->> 'required_tp_approved' = done ->> 'required_tp_total',
    done ->> 'state' = 'aprobado')))
from (select c.criterion, course_completion(?1, p.course_id) done
    from product_certificates c join product_courses p on (p.kind, p.product_id) = (c.product_type, c.product_id)
    where (c.product_type, c.product_id) = (?2, ?3))
