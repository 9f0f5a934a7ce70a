namespace KestroGames.Engine;

/// <summary>Place in a template file.</summary>
readonly record struct Spot(string File, int Line, int Column)
{
    public override string ToString() => $"{File}({Line},{Column})";
}

/// <summary>One attribute as written.</summary>
sealed record Setting(string Name, string Value, bool Portrait, Spot Spot);

/// <summary>One element as written.</summary>
sealed class TemplateElement(string name, Spot spot)
{
    public string Name { get; } = name;
    public Spot Spot { get; } = spot;
    public List<Setting> Settings { get; } = [];
    public List<TemplateElement> Children { get; } = [];

    /// <summary>A record for a list of a component, written "Component.member".</summary>
    public bool IsRecord => Name.Contains('.');

    public bool HasSlot => Children.Exists(c => c.Name == "Slot" || c.HasSlot);

    public string? this[string setting] => Settings.Find(s => s.Name == setting)?.Value;
}
