namespace KestroGames.Varnquist.View.Components;

/// <summary>A long text that is read by scrolling and can be written.</summary>
public sealed class EditableScrollView : Component
{
    [Bound] public KestroScrollRect ScrollRect { get; set; } = null!;
    [Bound] public KestroInputField InputField { get; set; } = null!;
    [Bound] public Scrollbar? Scrollbar { get; set; }

    public float TextBottomPadding { get; set; } = 30;

    bool writes;

    public void SetupReadMode() => Setup(forWriting: false);

    public void SetupWriteMode() => Setup(forWriting: true);

    /// <summary>A view that has just been opened gets its size later than its text.</summary>
    protected override void OnRectChanged() => Fit();

    void Setup(bool forWriting)
    {
        writes = forWriting;
        InputField.Enabled = writes;
        ScrollRect.Enabled = !writes;
        if (Scrollbar != null) Scrollbar.Object.Active = writes;
        Fit();
        ScrollRect.ToTop();
    }

    void Fit()
    {
        var view = ScrollRect.Viewport.Size;
        float height = writes ? view.Y : MathF.Max(InputField.TextComponent.PreferredSize(view with { Y = float.MaxValue }).Y, view.Y) + TextBottomPadding;
        ScrollRect.Content.SetSize(1, height);
        InputField.TextComponent.Rect.Stretch();
    }
}
