namespace KestroGames.Varnquist.View.Components;

/// <summary>What sits on the bars of long waits.</summary>
public sealed class ProgressbarOverlayAssets
{
    public static readonly ContentIdentifier Identifier = new(typeof(ProgressbarOverlayAssets), "ui/progressbaroverlay", "progressbaroverlay");

    public Sprite? Worm { get; set; }
    public Sprite? Embers { get; set; }
    public Sprite? Candle { get; set; }
    public Sprite? LeatherStraps { get; set; }

    /// <summary>Null until a screen has loaded them.</summary>
    public static ProgressbarOverlayAssets? Loaded => ContentManager.GetContent<ProgressbarOverlayAssets>(Identifier);
}
