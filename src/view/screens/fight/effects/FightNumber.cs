namespace KestroGames.Varnquist.View.Components;

/// <summary>How damage and the words of a fight leap into view: large, then settling, then rising away.</summary>
static class FightNumber
{
    const float Size = 114, CriticalSize = 146, Leap = 1.4f;

    /// <param name="view">A floating text that was just made.</param>
    public static void Dress(FloatingText view, RectTransform over, bool critical, float speed)
    {
        float size = critical ? CriticalSize : Size;
        var text = view.Text;
        text.FontSize = size;
        text.OutlineWidth = size * 0.076f;
        text.LowerColor = Color.Parse(critical ? "#B5281E" : "#FFC23A");
        // Other floating texts are larger upright; these are large enough. Even at its largest it must not reach beyond the screen.
        view.Rect.LocalScale = new(Leap);
        if (view.Rect.Parent!.ToLocal(FloatingTextManager.GetFloatingTextStartPosition(view, over), out var place)) view.Rect.LocalPosition = new(place, 0);
        view.FadeSpeedFactor = 3.2f * speed;
        view.MoveSpeedFactor = 9;
        var rest = Vector3.One;
        new Sequence()
            .Append(view.Rect.ScaleTo(rest * Leap, 0.12).From(rest * 0.9f).SetEase(Ease.OutQuad))
            .Append(view.Rect.ScaleTo(rest, 0.12).SetEase(Ease.InOutQuad))
            .SetTimeScale(speed);
    }
}
