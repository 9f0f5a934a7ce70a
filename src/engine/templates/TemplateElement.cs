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
    (string, string)[]? parameters;
    bool? hasSlot;

    public string Name { get; } = name;
    public Spot Spot { get; } = spot;
    public List<Setting> Settings { get; } = [];
    public List<TemplateElement> Children { get; } = [];

    /// <summary>A record for a list of a component, written "Component.member".</summary>
    public bool IsRecord => Name.Contains('.');

    /// <summary>Whether it says where the children go that name no slot.</summary>
    public bool HasSlot => hasSlot ??= Children.Exists(c => c.Name == "Slot" ? c["name"] == null : c.HasSlot);

    public IEnumerable<string> SlotNames => Children.SelectMany(c => c.Name == "Slot" && c["name"] is { } slot ? [slot] : c.SlotNames);

    /// <summary>A part's parameters, written "text size=40", with the values that stand when nobody gives others.</summary>
    public (string Name, string Value)[] Parameters => parameters ??=
        [
            .. (this["params"] ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(p => p.IndexOf('=') is > 0 and var equals ? (p[..equals], p[(equals + 1)..]) : (p, ""))
        ];

    public string? this[string setting] => Settings.Find(s => s.Name == setting)?.Value;
}
