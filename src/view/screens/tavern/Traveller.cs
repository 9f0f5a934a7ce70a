/*
 * Loops the own character's walking poses on the spot, choosing pose and height from the clock on
 * each update.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The own character, who walks and walks and stays where he is.</summary>
public sealed class Traveller : Component
{
    const double SecondsPerPose = 0.1;
    const float Hop = 14;

    static readonly string[] gait = ["walk", "walk-step-30", "walk-step-50", "walk-step-70", "step", "walk-step-70", "walk-step-50", "walk-step-30"];

    [Bound] Image figure = null!;

    Sprite[] poses = [];

    protected override void OnEnabled()
    {
        string look = FighterLook.Of(GameModelManager.CurrentGameModel.Players.Own);
        poses = [.. gait.Select(pose => Sprite.Named($"fighter/right/{look}/{pose}"))];
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        // At 1.25 seconds this is 12.5 % 8 = 4.5, so pose 4, "step", shows.
        double phase = Time.Now / SecondsPerPose % poses.Length;
        // The absolute sine makes two hops per round: height 0 at phases 0 and 4, the full 14 at 2
        // and 6.
        figure.Rect.AnchoredPosition = new(0, Hop * MathF.Abs(MathF.Sin((float)phase / poses.Length * MathF.Tau)));
        var pose = poses[(int)phase];
        if (figure.Sprite == pose) return;
        figure.Sprite = pose;
        figure.AdjustSizeAndPivotToMatchSprite(1);
    }
}
