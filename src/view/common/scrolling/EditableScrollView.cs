namespace KestroGames.Varnquist.View.Components;

/// <summary>A long text that is read by scrolling and can be written.</summary>
public sealed class EditableScrollView : Component
{
    [Bound] public KestroScrollRect ScrollRect { get; set; } = null!;
    [Bound] public KestroInputField InputField { get; set; } = null!;
    [Bound] public Scrollbar? Scrollbar { get; set; }

    public float TextBottomPadding { get; set; } = 30;

    public void SetupReadMode() =>
        Setup(writes: false, MathF.Max(InputField.TextComponent.PreferredSize(ScrollRect.Viewport.Size with { Y = float.MaxValue }).Y,
            ScrollRect.Viewport.Size.Y) + TextBottomPadding);

    public void SetupWriteMode() => Setup(writes: true, ScrollRect.Viewport.Size.Y);

    void Setup(bool writes, float height)
    {
        InputField.Enabled = writes;
        ScrollRect.Enabled = !writes;
        if (Scrollbar != null) Scrollbar.Object.Active = writes;
        ScrollRect.Content.SetSize(1, height);
        ScrollRect.ToTop();
        InputField.TextComponent.Rect.Stretch();
    }
}
