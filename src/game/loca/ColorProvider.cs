namespace KestroGames.Varnquist.Loca;

/// <summary>The colours that code needs by name.</summary>
public static class ColorProvider
{
    static readonly Color[] classColors =
    [
        Color.Parse("#B5482E"), Color.Parse("#5644A6"), Color.Parse("#4E9A3B"), Color.Parse("#3B3F57"), Color.Parse("#8A4E9E"),
        Color.Parse("#C2662A"), Color.Parse("#2F5D8A"), Color.Parse("#3F7F52"), Color.Parse("#C99A2E"), Color.Parse("#57617C"),
        Color.Parse("#D9C27A"),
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

    public static Color GetClassColor(Class characterClass) =>
        classColors.ElementAtOrDefault(characterClass.ToIndex() - 1) is { A: > 0 } color ? color : Color.White;
}
