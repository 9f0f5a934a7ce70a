/*
 * Says how a survey section is answered; None marks one without a question.
 */
namespace KestroGames.Varnquist.Models;

public enum AnswerFormat
{
    None = 0,
    Choice = 1,
    FreeText = 2,
    ChoiceGrid = 3,
}
