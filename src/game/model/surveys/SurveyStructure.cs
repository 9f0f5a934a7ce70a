namespace KestroGames.Varnquist.Models;

public sealed class SurveyStructure { public string? StructureId { get; set; } } // shell
