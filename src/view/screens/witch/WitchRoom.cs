namespace KestroGames.Varnquist.View.Components;

/// <summary>The look of the witch's tree: what stands in its middle, and Aunt Nettle, who stirs the kettle or conjures.</summary>
public sealed class WitchRoom : Component
{
    [Bound] Image background = null!;
    [Bound] Image conjuring = null!;
    [Bound] SpriteFrameAnimation blinkAnimation = null!;
    /// <summary>Everything that moves at the kettle.</summary>
    [Bound] SceneObject witchOverlay = null!;
    [Bound] SpriteFrameAnimation stirring = null!;
    [Bound] Image witchOverlayImage = null!;
    [Bound] SpriteFrameAnimation bubbles = null!;

    public void Show(WitchTabs tab)
    {
        if (ContentManager.GetContent<WitchSprites>() is not { } sprites) return;
        background.Sprite = tab switch
        {
            WitchTabs.Enchantment => sprites.EnchantmentBackground,
            WitchTabs.Juicer => sprites.JuicerBackground,
            _ => sprites.KettleBackground,
        };
        witchOverlay.Active = tab == WitchTabs.Kettle;
        conjuring.Object.Active = !witchOverlay.Active;
        conjuring.Sprite = sprites.Conjures;
        blinkAnimation.AnimationFrames = sprites.Blinks;
        witchOverlayImage.Sprite = sprites.GlowOverlay;
        stirring.LoadAnimation(sprites.Stirs);
        bubbles.LoadAnimation(sprites.Bubbles, setSpeed: 1);
    }
}
