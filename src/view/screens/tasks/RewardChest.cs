/*
 * Stages one chest of the reward show. Place resets position, scale, sprite and visibility, and
 * AddOpening then writes the movements into the caller's sequence, so Place has to come first for
 * a chest that was used before.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A claimed chest: it leaps, lands, and bursts open.</summary>
public sealed class RewardChest : Component
{
    const float LeapHeight = 80, LandingDepth = -20;

    [Bound] Image chest = null!;
    [Bound] Sparkles stars = null!;

    public void Place(float x, Sprite? closed)
    {
        Object.Active = true;
        Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x };
        chest.Sprite = closed;
        chest.Material = MaterialProvider.Glint;
        chest.Rect.AnchoredPosition = Vector2.Zero;
        chest.Rect.LocalScale = Vector3.One;
        // Stays invisible until its own turn in the sequence fades it in.
        chest.SetAlpha(0);
        stars.Object.Active = false;
    }

    public void AddOpening(Sequence show, double at, Sprite open, string sound)
    {
        // All times count from at. The leap peaks at 0.45, the landing with its sound starts at
        // 0.75, the sprite changes at 0.9, and the chest is back at height 0 at 1.2.
        Add(0, chest.AlphaTo(1, 0.12));
        Move(0, LeapHeight, 0.45);
        Squash(0.45, 1.1f, 0.8f, 0.075);
        Squash(0.6, 1, 1, 0.15);
        Move(0.6, LandingDepth, 0.15);
        Squash(0.75, 1.2f, 0.8f, 0.15);
        show.Call(at + 0.75, () => SoundPlayer.LoadAndPlay(sound));
        show.Call(at + 0.9, () => (chest.Sprite, stars.Object.Active) = (open, true));
        Squash(0.975, 1.1f, 1.2f, 0.15);
        Move(1.05, 0, 0.15);
        show.Call(at + 1.125, () => stars.Object.Active = false);

        void Add(double after, Tween step) => show.Insert(at + after, step.SetEase(Ease.InOutQuad));
        void Move(double after, float y, double seconds) => Add(after, chest.Rect.MoveAnchoredTo(new(0, y), seconds));
        void Squash(double after, float x, float y, double seconds) => Add(after, chest.Rect.ScaleTo(new Vector3(x, y, 1), seconds));
    }
}
