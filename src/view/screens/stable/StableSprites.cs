namespace KestroGames.Varnquist.View.Components;

/// <summary>The groom, once for each way he holds his fork.</summary>
[LiesIn("stable/stablesprites")]
public sealed class StableSprites
{
    public List<Sprite> StableGuyArms { get; set; } = [];
}
