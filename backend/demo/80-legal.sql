insert into legal_documents (id, document_type, language, version, title, sort_order, created_at, content) values
('fa000000-0000-4000-8000-000000000001', 'platform_terms', 'es', '2.1', 'Términos de uso', 1, now('-300 days'), 'Estos términos explican qué podés esperar de Tavello y qué esperamos de vos cuando usás la plataforma.

## 1. Tu cuenta

Para abrir una cuenta tenés que ser mayor de 18 años y darnos datos verdaderos. **La cuenta es personal**: no la compartas ni la prestes.

## 2. Los cursos

Cada institución crea, vende y dicta sus propios cursos. Tavello les da las herramientas y no reemplaza a la institución en sus obligaciones con vos.

- El acceso dura lo que indica el plan que compraste.
- Los materiales son para tu estudio: no los publiques ni los revendas.
- Podés arrepentirte de una compra dentro de los 14 días.

## 3. Convivencia

Tratá con respeto a docentes y compañeros. Podemos suspender una cuenta que acose, engañe o ponga en riesgo a otras personas.

## 4. Tus contenidos

Lo que escribís en los foros, entregás o subís sigue siendo tuyo. Nos das permiso para mostrarlo a quienes participan del curso, y a la institución para corregirlo y guardarlo con tu legajo.

## 5. El servicio

Trabajamos para que la plataforma esté siempre disponible, y avisamos con tiempo cuando hace falta detenerla. No respondemos por lo que una institución promete fuera de sus cursos.

## 6. Si cerrás tu cuenta

Podés cerrar tu cuenta cuando quieras. Tus certificados siguen siendo válidos, y la institución conserva las notas durante el plazo que le exige la ley.

> Si algo de este documento cambia, te lo vamos a mostrar antes de que sigas usando la plataforma.'),
('fa000000-0000-4000-8000-000000000002', 'platform_terms', 'en', '2.1', 'Terms of use', 1, now('-300 days'), 'These terms explain what you can expect from Tavello and what we expect from you when you use the platform.

## 1. Your account

You must be over 18 to open an account and give us true information. **Your account is personal**: do not share or lend it.

## 2. The courses

Each institution creates, sells and teaches its own courses. Tavello provides the tools and does not replace the institution in its obligations to you.

- Access lasts as long as the plan you bought says.
- The materials are for your own study: do not publish or resell them.
- You may withdraw from a purchase within 14 days.

## 3. Living together

Treat teachers and fellow students with respect. We may suspend an account that harasses, deceives or endangers other people.

## 4. Your content

What you write in the forums, hand in or upload remains yours. You allow us to show it to those who take part in the course, and the institution to grade it and keep it with your record.

## 5. The service

We work to keep the platform available at all times, and give notice when it has to be stopped. We do not answer for what an institution promises outside its courses.

## 6. If you close your account

You can close your account at any time. Your certificates remain valid, and the institution keeps your grades for as long as the law requires.

> If anything in this document changes, we will show it to you before you go on using the platform.'),
('fa000000-0000-4000-8000-000000000003', 'platform_terms', 'pt', '2.1', 'Termos de uso', 1, now('-300 days'), 'Estes termos explicam o que você pode esperar da Tavello e o que esperamos de você ao usar a plataforma.

## 1. Sua conta

Para abrir uma conta você precisa ter mais de 18 anos e informar dados verdadeiros. **A conta é pessoal**: não a compartilhe nem a empreste.

## 2. Os cursos

Cada instituição cria, vende e ministra os próprios cursos. A Tavello fornece as ferramentas e não substitui a instituição em suas obrigações com você.

- O acesso dura o tempo indicado no plano comprado.
- Os materiais são para o seu estudo: não os publique nem os revenda.
- Você pode desistir de uma compra em até 14 dias.

## 3. Convivência

Trate docentes e colegas com respeito. Podemos suspender uma conta que assedie, engane ou coloque outras pessoas em risco.

## 4. Seus conteúdos

O que você escreve nos fóruns, entrega ou envia continua sendo seu. Você nos autoriza a mostrá-lo a quem participa do curso, e a instituição a corrigi-lo e guardá-lo no seu registro.

## 5. O serviço

Trabalhamos para que a plataforma esteja sempre disponível e avisamos com antecedência quando é preciso interrompê-la. Não respondemos pelo que uma instituição promete fora dos seus cursos.

## 6. Se você encerrar sua conta

Você pode encerrar sua conta quando quiser. Seus certificados continuam válidos, e a instituição guarda as notas pelo prazo que a lei exige.

> Se algo mudar neste documento, mostraremos a mudança antes que você continue usando a plataforma.'),
('fa000000-0000-4000-8000-000000000004', 'privacy_policy', 'es', '1.4', 'Política de privacidad', 2, now('-300 days'), 'Guardamos los datos que hacen falta para que estudies y nada más. Acá te contamos cuáles son, para qué los usamos y cómo pedir que los borremos.

## Qué guardamos

- Tu nombre, tu correo y tu fecha de nacimiento.
- Tu avance, tus entregas y tus mensajes en los foros.
- Las compras que hacés y los datos que la institución necesita para facturarlas.

## Con quién los compartimos

Las instituciones en las que estudiás ven tu avance en sus cursos. **No vendemos tus datos.**

## Tus derechos

Podés pedir una copia, corregir un error o cerrar tu cuenta cuando quieras. Escribinos desde la sección de soporte.'),
('fa000000-0000-4000-8000-000000000005', 'privacy_policy', 'en', '1.4', 'Privacy policy', 2, now('-300 days'), 'We keep the data that your studies need and nothing else. Here we tell you which data that is, what we use it for and how to have it deleted.

## What we keep

- Your name, your e-mail address and your date of birth.
- Your progress, your assignments and your forum messages.
- Your purchases and the data the institution needs to invoice them.

## Who sees it

The institutions where you study see your progress in their courses. **We do not sell your data.**

## Your rights

You can ask for a copy, correct a mistake or close your account at any time. Write to us from the support section.'),
('fa000000-0000-4000-8000-000000000006', 'privacy_policy', 'pt', '1.4', 'Política de privacidade', 2, now('-300 days'), 'Guardamos os dados necessários para os seus estudos e nada mais. Aqui contamos quais são, para que os usamos e como pedir a exclusão.

## O que guardamos

- Seu nome, seu e-mail e sua data de nascimento.
- Seu progresso, suas entregas e suas mensagens nos fóruns.
- Suas compras e os dados de que a instituição precisa para faturá-las.

## Quem os vê

As instituições em que você estuda veem o seu progresso nos cursos delas. **Não vendemos seus dados.**

## Seus direitos

Você pode pedir uma cópia, corrigir um erro ou encerrar a conta quando quiser. Escreva para nós pela seção de suporte.'),
('fa000000-0000-4000-8000-000000000007', 'monitoring_policy', 'es', '1.0', 'Política de monitoreo', 3, now('-300 days'), 'Para proteger los cursos y tu cuenta, registramos cómo se usa la plataforma.

- Desde qué equipos iniciás sesión y cuándo.
- Qué clases mirás y hasta dónde llegaste.
- Los intentos de copiar o grabar el contenido.

Estos registros se borran a los 12 meses. **Nunca usamos tu cámara ni tu micrófono sin pedirte permiso.**'),
('fa000000-0000-4000-8000-000000000008', 'monitoring_policy', 'en', '1.0', 'Monitoring policy', 3, now('-300 days'), 'To protect the courses and your account, we record how the platform is used.

- Which computers you sign in from, and when.
- Which lessons you watch and how far you got.
- Attempts to copy or record the content.

These records are deleted after 12 months. **We never use your camera or microphone without asking you.**'),
('fa000000-0000-4000-8000-000000000009', 'monitoring_policy', 'pt', '1.0', 'Política de monitoramento', 3, now('-300 days'), 'Para proteger os cursos e a sua conta, registramos como a plataforma é usada.

- De quais computadores você entra e quando.
- Quais aulas você assiste e até onde chegou.
- As tentativas de copiar ou gravar o conteúdo.

Esses registros são apagados após 12 meses. **Nunca usamos sua câmera nem seu microfone sem pedir permissão.**');

-- Some students haven't been back since the documents changed, and are asked at the next visit.
insert into legal_acceptances (user_id, document_id, document_type, version, text, device, channel, language, accepted_at)
    select p.id, d.id, d.document_type, d.version, d.title, 'Tavello desktop', 'app_gate', d.language, max(p.created_at, d.created_at)
    from profiles p, legal_documents d where d.language = 'es' and p.email <> 'federico.luna@demo.test' and p.id not like 'a2%';

insert into store_terms (version, content, created_at) values ('2.0', 'Condiciones para vender en la tienda

1. La institución responde por lo que vende: el contenido, el precio y las fechas.
2. Los precios publicados son finales e incluyen impuestos.
3. Quien compra puede arrepentirse dentro de los 14 días, y la institución devuelve el pago por el mismo medio.
4. La plataforma puede retirar de la tienda un curso que engañe a quien lo compra.', now('-650 days'));
