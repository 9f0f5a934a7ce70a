namespace KestroGames.Varnquist.View.Components;

/// <summary>What fills the bars of long waits: of thirst, journey and watch.</summary>
public sealed class ProgressbarAssets
{
    public Sprite? TavernBar { get; set; }
    public Sprite? AdventureBar { get; set; }
    public Sprite? WorkBar { get; set; }

    /// <summary>Those of this orientation.</summary>
    public static ContentIdentifier Identifier
    {
        get
        {
            string name = "progressbarassets_" + (ScreenManager.IsPortrait ? "portrait" : "landscape");
            return new(typeof(ProgressbarAssets), "ui/" + name, name);
        }
    }

    /// <summary>Null until a screen has loaded them.</summary>
    public static ProgressbarAssets? Loaded => ContentManager.GetContent<ProgressbarAssets>(Identifier);
}
