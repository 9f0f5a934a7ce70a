/*
 * Pairs the id of a survey with the end of its availability.
 */
namespace KestroGames.Varnquist.Models;

public sealed record OpenSurveyInfo(string SurveyId, int AvailableTill);
