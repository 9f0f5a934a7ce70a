namespace KestroGames.Varnquist.View.Components;

/// <summary>What sits on the bars of long waits.</summary>
public sealed class ProgressbarOverlayAssets
{
    public Sprite? Worm { get; set; }
    public Sprite? Embers { get; set; }
    public Sprite? Candle { get; set; }
    public Sprite? LeatherStraps { get; set; }
}
