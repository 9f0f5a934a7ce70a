namespace KestroGames.Varnquist.View.Components;

/// <summary>How damage and the words of a fight leap into view: large, then settling, then rising away.</summary>
static class FightNumber
{
    const float Size = 114, CriticalSize = 146, PortraitFactor = 0.94f;

    /// <param name="view">A floating text that was just made.</param>
    public static void Dress(FloatingText view, RectTransform over, bool critical, float speed)
    {
        float size = (critical ? CriticalSize : Size) * (ScreenManager.IsPortrait ? PortraitFactor : 1);
        var text = view.Text;
        (text.FontSize, text.OutlineWidth, text.LowerColor) = (size, size * 0.076f, Color.Parse(critical ? "#B5281E" : "#FFC23A"));
        // Grown so much, it may reach beyond the screen.
        if (view.Rect.Parent!.ToLocal(FloatingTextManager.GetFloatingTextStartPosition(view, over), out var place)) view.Rect.LocalPosition = new(place, 0);
        view.FadeSpeedFactor = 3.2f * speed;
        view.MoveSpeedFactor = 9;
        var rest = view.Rect.LocalScale;
        new Sequence()
            .Append(view.Rect.ScaleTo(rest * 1.4f, 0.12).From(rest * 0.9f).SetEase(Ease.OutQuad))
            .Append(view.Rect.ScaleTo(rest, 0.12).SetEase(Ease.InOutQuad))
            .SetTimeScale(speed);
    }
}
