#pragma once

struct PlayerCourse;
class QString;

/// The document of the player's page for a course, in the program's colours and language.
QString buildPlayerPage(const PlayerCourse &course, int initialStep);
