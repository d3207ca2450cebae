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

const answers = {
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
            const reply = answers[message.action]?.(message.course_id);
            if (reply) answer(reply);
        },
        addEventListener: (_, listener) => listeners.push(listener),
    },
});
