namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures that change at a crossroad.</summary>
[LiesIn("expeditions/crossroad", "ExpeditionsCrossroadSprites")]
public sealed class ExpeditionsCrossroadSprites
{
    public Sprite? HeroismBackground { get; set; }

    /// <summary>Behind points that a bounty has raised.</summary>
    public Sprite? HeroismBackgroundExtra { get; set; }

    /// <summary>The opened chest.</summary>
    public Sprite? Chest { get; set; }

    /// <summary>The closed one.</summary>
    public Sprite? RewardChest { get; set; }
}
