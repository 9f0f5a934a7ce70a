namespace KestroGames.Engine;

/// <summary>Toggles of which one is on.</summary>
public class ToggleGroup : Component
{
    public bool AllowNone { get; set; }
    public IReadOnlyList<Toggle> Toggles => [];
}
