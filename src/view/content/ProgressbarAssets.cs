namespace KestroGames.Varnquist.View.Components;

/// <summary>What fills the bars of long waits.</summary>
public sealed class ProgressbarAssets
{
    public Sprite? TavernBar { get; set; }
    public Sprite? AdventureBar { get; set; }
    public Sprite? WorkBar { get; set; }
}
