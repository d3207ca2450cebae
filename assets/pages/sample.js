const send = action => window.chrome.webview.postMessage({ action, course_id: "", course_name: "" });
const on = (id, event, action) => document.getElementById(id).addEventListener(event, () => send(action));

on("bar", "mousedown", "player_drag_start");
on("bar", "dblclick", "player_maximize_toggle");
on("minimize", "click", "player_minimize");
on("maximize", "click", "player_maximize_toggle");
on("close", "click", "player_close");
send("player_booted");
