/*
 * Holds fixed colours for other code to read, made once when the class is first used and shared by
 * its callers. GetClassColor is the one lookup, and it falls back to white.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>The colours that code needs by name.</summary>
public static class ColorProvider
{
    /// <summary>
    /// In the order of the class index, which counts from one: index 1 takes the first entry and
    /// index 11 the last, so reordering the entries recolours the classes.
    /// </summary>
    static readonly Color[] classColors =
    [
        Color.Parse("#3F7FB8"), Color.Parse("#7A58CC"), Color.Parse("#2F8F68"), Color.Parse("#56608C"), Color.Parse("#E4722A"),
        Color.Parse("#C23A2E"), Color.Parse("#A07A42"), Color.Parse("#78A234"), Color.Parse("#D8589A"), Color.Parse("#46B48C"),
        Color.Parse("#F0C042"),
    ];

    public static readonly Color GlowDisabled = new(0.013083f, 0.301684f, 0.396226f);
    public static readonly Color GlowEnabled = new(64 / 255f, 136 / 255f, 161 / 255f);
    public static readonly Color IconGrey = new(0.3f, 0.3f, 0.3f);

    public static VQFontColorConstants FontColors { get; } = new();

    public static Color ShadowHabitat { get; } = Color.Parse("#6B4E8A");
    public static Color LightHabitat { get; } = Color.Parse("#F2CF5E");
    public static Color EarthHabitat { get; } = Color.Parse("#8FA84A");
    public static Color FireHabitat { get; } = Color.Parse("#D9603A");
    public static Color WaterHabitat { get; } = Color.Parse("#4A9CC4");
    public static Color PortraitDefault { get; } = Color.White;
    public static Color PortraitMarkedForDeletion { get; } = new(0.55f, 0.5f, 0.5f);
    public static Color GuildRed { get; } = Color.Parse("#BE4631");
    public static Color GuildGreen { get; } = Color.Parse("#4E9A3B");
    public static Color GuildBlue { get; } = Color.Parse("#4A78A8");

    /// <summary>
    /// ElementAtOrDefault gives a default colour with zero alpha for a position outside the table,
    /// and the alpha test turns that into white. Index 12 asks for position 11, finds nothing and
    /// gives white.
    /// </summary>
    public static Color GetClassColor(Class characterClass) =>
        classColors.ElementAtOrDefault(characterClass.ToIndex() - 1) is { A: > 0 } color ? color : Color.White;
}
