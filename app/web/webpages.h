#pragma once

#include <QJsonObject>

/// Makes web pages possible. Called before the application object is made; the browser engine starts with the first page.
void prepareWebPages();

/// Marks the page's own scripts, which its document has to carry: `<script nonce="…">`. Other inline scripts and
/// `onclick` attributes never run. New at every start of the program.
const QByteArray &pageScriptNonce();

/// A document of the program's own, such as "player/player.html", with the data that its scripts read in place of
/// "{{data}}", quotes included.
QString buildPage(const QString &name, const QJsonObject &data);
