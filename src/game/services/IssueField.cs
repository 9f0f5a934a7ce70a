namespace KestroGames.Varnquist.Services;

/// <summary>One thing that the support should know: its kind is "number", "singleline" or "checkbox".</summary>
public readonly record struct IssueField(string Kind, string Value);
