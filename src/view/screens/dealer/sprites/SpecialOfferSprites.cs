namespace KestroGames.Varnquist.View.Components;

/// <summary>The look of one pack. The dealer and his hand are placed from the middle of its upper edge, his eyes from his own middle.</summary>
public sealed class SpecialOfferSprites
{
    public Sprite? OfferBackground { get; set; }
    public Sprite? Dealer { get; set; }
    public Vector2 DealerSize { get; set; }
    public Vector2 DealerPosition { get; set; }

    /// <summary>For the pack of an event, in place of the usual ones.</summary>
    public List<Sprite> DealerEyes { get; set; } = [];
    public bool HasAnimatedEyes { get; set; }
    public Vector2 EyePosition { get; set; }
    public Vector2 EyeSize { get; set; }
    public Vector2 HandStartPosition { get; set; }
    public Color HeaderColor { get; set; }
    public Color GlowColor { get; set; }

    /// <summary>Of the golden frame's offer: the finger, and the banner.</summary>
    public List<Sprite> AdditionalContent { get; set; } = [];
}
