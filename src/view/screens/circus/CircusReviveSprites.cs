namespace KestroGames.Varnquist.View.Components;

/// <summary>The two ways into the next round.</summary>
public sealed class CircusReviveSprites
{
    public Sprite? ReviveOptionEasy { get; set; }
    public Sprite? ReviveOptionHard { get; set; }
}
