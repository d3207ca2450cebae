/*
 * Fills a quiz review with fixed data, so a page can show it without a backend. The constructor
 * parses the JSON, hands the result to show and then makes the first choice.
 */
#pragma once

#include "quizreview.h"

#include <QJsonDocument>

/// Two attempts of a student at a quiz with every kind of question.
class SampleQuizReview : public QuizReviewState {
    Q_OBJECT
    QML_ELEMENT

public:
    SampleQuizReview()
    {
        // Question 4 isn't graded, hence a total of 3 for four questions. In attempt 1 only
        // question 3 is in "ok", which gives 1 of 3 and 33 percent. Scores are written by hand, so
        // they have to change along with the answers and "ok".
        show(parseQuizReview(QJsonDocument::fromJson(R"({"title": "Repaso: la célula", "max_attempts": 3, "shows_keys": true,
            "questions": [
                {"id": "1", "text": "¿Qué parte de la célula guarda el material genético?", "graded": true, "correct": ["b"],
                    "choices": [{"id": "a", "text": "La membrana"}, {"id": "b", "text": "El núcleo"}]},
                {"id": "2", "text": "¿Cuáles de estos organismos tienen células con pared, además de las plantas que vimos en la segunda clase?",
                    "graded": true, "correct": ["a", "c"],
                    "choices": [{"id": "a", "text": "Los hongos"}, {"id": "b", "text": "Los mamíferos"}, {"id": "c", "text": "Las algas"}]},
                {"id": "3", "text": "¿Cuántos cromosomas tiene una célula humana?", "graded": true},
                {"id": "4", "text": "¿Qué te costó más de esta unidad?", "graded": false}],
            "attempts": [
                {"number": 1, "at": "2026-04-06T12:07:00Z", "score": 1, "total": 3, "percent": 33, "ok": {"3": true},
                    "answers": {"1": ["a"], "2": ["a", "b"], "3": "46"}},
                {"number": 2, "at": "2026-04-07T15:40:00Z", "score": 3, "total": 3, "percent": 100, "passed": true,
                    "ok": {"1": true, "2": true, "3": true},
                    "answers": {"1": ["b"], "2": ["a", "c"], "3": "46", "4": "Los nombres de las organelas."}}]})")
                .object()));
        // Has to follow show, which brings the data to choose from.
        choose(0);
    }
};
