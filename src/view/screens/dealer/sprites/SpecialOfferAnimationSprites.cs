namespace KestroGames.Varnquist.View.Components;

/// <summary>What moves on the dealer above the first pack.</summary>
public sealed class SpecialOfferAnimationSprites
{
    public Sprite? DealerFinger { get; set; }
    public List<Sprite> DealerEyes { get; set; } = [];
}
