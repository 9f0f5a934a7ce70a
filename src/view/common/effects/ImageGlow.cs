/*
 * Looks up its image on first use and passes on the alpha that the base class works out each
 * frame.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets an image pulse.</summary>
public sealed class ImageGlow : Glow
{
    Image? image;

    protected override void SetAlpha(float alpha) => (image ??= Get<Image>())?.SetAlpha(alpha);
}
