/*
 * Sets the local height of two parts each frame, one within 10 units by sine, the other within 35
 * by cosine, a quarter wave apart. A part that is not bound is passed over.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets two things bob.</summary>
public sealed class UpDown : Component
{
    [Bound] RectTransform? a;
    [Bound] RectTransform? b;

    protected override void OnUpdate()
    {
        Bob(a, 10 * MathF.Sin(Time.Wave));
        Bob(b, 35 * MathF.Cos(Time.Wave));
    }

    static void Bob(RectTransform? rect, float height)
    {
        if (rect != null) rect.LocalPosition = rect.LocalPosition with { Y = height };
    }
}
