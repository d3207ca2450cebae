// Answers the page as the program would, with samples.
const listeners = [];
const answer = (message, delay = 400) =>
    setTimeout(() => {
        for (const listener of listeners) listener({ data: message });
    }, delay);
const stream = new URL("/stream/playlist.m3u8", location).href;
const files = [
    { id: "f1", name: "Guía de ejercicios.pdf", size: 1_536_000 },
    { id: "f2", name: "Planilla de optimización.xlsx", size: 48_200 },
];
const folders = [
    {
        id: "d1",
        name: "Parciales anteriores",
        files: [
            { id: "f3", name: "Parcial 2025.pdf", size: 402_000 },
            { id: "f4", name: "Parcial 2024.pdf", size: 388_000, path: "Resueltos" },
        ],
    },
];
const quiz = {
    passing_grade: 60,
    max_attempts: 3,
    attempts_used: 1,
    best_percent: 40,
    questions: [
        {
            id: "q1",
            type: "single",
            text: "¿Qué mide la derivada de una función en un punto?",
            choices: [
                { id: "a", text: "El valor de la función" },
                { id: "b", text: "La pendiente de la recta tangente" },
                { id: "c", text: "El área bajo la curva" },
            ],
        },
        {
            id: "q2",
            type: "multiple",
            text: "¿Cuáles son continuas en toda la recta?",
            choices: [
                { id: "a", text: "El seno" },
                { id: "b", text: "La tangente" },
                { id: "c", text: "Un polinomio" },
            ],
        },
        { id: "q3", type: "numeric", text: "¿Cuánto vale la derivada de x² en x = 3?" },
        { id: "q4", type: "text", text: "¿Qué parte te costó más?" },
    ],
};

const ago = (minutes) => new Date(Date.now() - minutes * 60_000).toISOString();
const forum = {
    forum: { id: "forum", is_active: true },
    reason: null,
    course: { name: "Análisis matemático para ingeniería" },
    me: { is_teacher: location.search.includes("teacher"), can_post: true },
    categories: [
        { id: "c1", name: "Límites", count: 1 },
        { id: "c2", name: "Trabajos prácticos", count: 1 },
    ],
    questions: [
        {
            id: "t1",
            category: "Límites",
            category_id: "c1",
            resolved: true,
            q: { id: "p1", name: "Bruno Sosa", created_at: ago(9000), body: "¿Por qué el límite de sen(x)/x es 1 y no 0?" },
            replies: [
                {
                    id: "p2",
                    name: "Lucía Ferreyra",
                    teacher: true,
                    created_at: ago(8900),
                    body: "Mirá el dibujo.",
                    html: '<p>Cerca de cero, el seno y el ángulo <strong>se parecen cada vez más</strong>:</p><ol><li>Dibujá el círculo.</li><li>Compará el arco con la altura.</li></ol><div class="tvlo-img tvlo-img-w" style="width:60%" data-file-id="f9" title="Círculo"><div class="tvlo-img-ph">Cargando imagen…</div></div>',
                    files: [{ id: "f1", name: "Límites notables.pdf", size: 402_000 }],
                },
            ],
        },
        {
            id: "t2",
            category_id: null,
            can_resolve: true,
            can_delete: true,
            q: {
                id: "p3",
                mine: true,
                name: "Ana Ruiz",
                created_at: ago(50),
                body: "¿La regla de la cadena sirve para más de dos funciones?",
                can_edit: true,
            },
            replies: [],
        },
        {
            id: "t3",
            category: "Trabajos prácticos",
            category_id: "c2",
            q: {
                id: "p4",
                name: "Camila Duarte",
                created_at: ago(8),
                body: "Para el trabajo práctico 2 llegué a una derivada que no se anula nunca. Probé con tres valores distintos, revisé la cuenta dos veces y siempre me da positiva. ¿Está bien que no tenga máximo ni mínimo, o me equivoqué al derivar el cociente?",
            },
            replies: [{ id: "p5", name: "Bruno Sosa", created_at: ago(3), body: "A mí me dio igual." }],
        },
    ],
};
const picked = [];

/** What somebody sends, as the forum has it afterwards. */
function publish(place, encoded) {
    const { key, ops, body, files } = JSON.parse(decodeURIComponent(encoded));
    const text = body ?? ops.map(({ insert }) => (typeof insert === "string" ? insert : "[imagen]")).join("");
    if (text.includes("falla")) return { type: "forum_error", stage: "ask", key, message: "No se pudo conectar con el servidor." };
    const post = { id: `p${Date.now()}`, mine: true, name: "Ana Ruiz", created_at: ago(0), body: text.trim(), can_edit: true };
    post.files = picked.filter(({ slot }) => files?.includes(slot));
    const topic = forum.questions.find(({ id }) => id === place);
    if (topic) topic.replies.push(post);
    else forum.questions.push({ id: `t${Date.now()}`, q: post, replies: [], can_delete: true });
    return { type: "forum_done", what: topic ? "reply" : "ask", key, id: forum.questions.at(-1).id };
}

const answers = {
    forum_feed: (_, encoded) => {
        const { load, cat, mine, q, un } = JSON.parse(decodeURIComponent(encoded));
        const wanted = (topic) =>
            (!cat || topic.category_id === cat) && (!mine || topic.q.mine) && (!un || !topic.replies.length) && topic.q.body.includes(q);
        const stats = { questions: forum.questions.length, unanswered: 1 };
        return { type: "forum_feed", load, data: structuredClone({ ...forum, stats, questions: forum.questions.filter(wanted) }) };
    },
    forum_ask2: publish,
    forum_reply2: publish,
    forum_attach_pick: (_, place) => {
        picked.push({ slot: picked.length, id: "f2", name: "Cuentas del práctico.pdf", size: 240_000 });
        return { type: "forum_attach_list", place, files: picked };
    },
    forum_image_pick: (_, place) => {
        picked.push({ slot: picked.length });
        return { type: "forum_image_added", place, slot: picked.length - 1, src: document.querySelector("link[rel=icon]").href };
    },
    retry_video: (id) => ({ type: "manifest_retry_result", video_id: id, ...manifest(id) }),
    embed_video: (id) => ({ type: "embed_manifest_result", video_id: id, ...manifest(id) }),
    quiz_load: (id) => ({ type: "quiz_data", step_id: id, data: quiz }),
    quiz_submit: (id) => {
        const detail = ["q1", "q2", "q3"].map((question) => ({ id: question, correct: question !== "q2" }));
        return {
            type: "quiz_result",
            step_id: id,
            result: { score: 2, total: 3, percent: 67, passed: true, passing_grade: 60, attempts_used: 2, attempts_left: 1, detail },
        };
    },
    files_list: (key) => ({ type: "files_data", key, files, folders }),
    course_files_list: () => ({
        type: "course_files_data",
        files: files.map((file) => ({ ...file, origin: "Guía de ejercicios y planillas", step: 5 })),
        folders: folders.map((folder) => ({ ...folder, origin: "Material del curso", step: -1 })),
    }),
    file_download: (id) => ({ type: "file_downloaded", file_id: id, ok: id !== "f2", message: "No hay lugar en el disco." }),
    folder_download: (id) => {
        answer({ type: "folder_progress", folder_id: id, done: 1, total: 2 }, 600);
        setTimeout(() => answer({ type: "folder_downloaded", folder_id: id, ok: true, any: true, message: "" }), 1200);
        return null;
    },
    image_load: (id) => ({ type: "image_data", file_id: id, src: document.querySelector("link[rel=icon]").href }),
};
const manifest = (id) =>
    id === "missing" ? { manifestUrl: null, errorCode: "video_not_found", caseCode: "V-1042" } : { manifestUrl: stream, errorCode: "" };

window.demoAnswer = (message) => answer(message, 0);
window.chrome = Object.assign(window.chrome ?? {}, {
    webview: {
        postMessage(message) {
            console.info("page:", JSON.stringify(message));
            const reply = answers[message.action]?.(message.course_id, message.course_name);
            if (reply) answer(reply);
        },
        addEventListener: (_, listener) => listeners.push(listener),
    },
});
