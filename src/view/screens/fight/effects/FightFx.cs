namespace KestroGames.Varnquist.View.Components;

/// <summary>What a weapon sprays, by its picture and colour.</summary>
public sealed class FightFx
{
    public int ItemIndex { get; set; }
    public int ItemColor { get; set; }
    public Gradient Color { get; set; } = new();
    public FightEffect LaunchEffect { get; set; }
    public FightEffect FlyEffect { get; set; }
    public FightEffect ImpactEffect { get; set; }
}
