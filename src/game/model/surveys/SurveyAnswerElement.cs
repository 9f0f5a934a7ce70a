namespace KestroGames.Varnquist.Models;

public sealed class SurveyAnswerElement { public string ID { get; set; } = ""; } // shell
