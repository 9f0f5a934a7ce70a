namespace KestroGames.Varnquist.View.Components;

/// <summary>A row without an end. The content holds the same elements three times over; near an end it jumps by a third, and nobody sees it.</summary>
public sealed class InfiniteScroller : ScrollRect
{
    const float Margin = 100, GlideRate = 2;

    float? goal;

    public InfiniteScroller()
    {
        MovementType = MovementType.Unrestricted;
        Horizontal = true;
        Vertical = false;
    }

    /// <summary>Told of each jump; true to the left.</summary>
    public Action<bool>? OnWrap { get; set; }
    public Action? OnAfterLateUpdate { get; set; }

    public float Width => Rect.Size.X * 2;
    public Vector2 Position { get => Content.AnchoredPosition; set => Content.AnchoredPosition = value; }

    /// <summary>Shows the middle of the content.</summary>
    public void Center()
    {
        Position = new((Viewport.Size.X - Content.Size.X) / 2, 0);
        Wrap();
    }

    public void AutoScroll(float targetX) => goal = targetX;

    /// <param name="targetX">The element's place in the content, negated.</param>
    public void AutoScrollCenter(float targetX) => AutoScroll(Viewport.Size.X / 2 + targetX);

    public void AutoScrollPercent(float targetPercent) => AutoScroll(Math.Clamp(targetPercent, 0, 1) * -Width / 2);

    public override void OnScroll(PointerEvent e)
    {
        base.OnScroll(e);
        goal = null;
    }

    protected override void OnUpdate()
    {
        if (IsHeld) goal = null;
        if (goal is not { } target) return;
        float way = target - Position.X;
        if (MathF.Abs(way) > 1) Position = Position with { X = Position.X + way * Time.Delta * GlideRate };
        else goal = null;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        Wrap();
        OnAfterLateUpdate?.Invoke();
    }

    void Wrap()
    {
        float third = Content.Size.X / 3, room = Content.Size.X - Viewport.Size.X;
        // Two thirds have to hold the view and both margins, or it would jump back and forth.
        if (2 * third <= Viewport.Size.X + 2 * Margin) return;
        if (Position.X >= -Margin) Jump(-third);
        else if (Position.X <= Margin - room) Jump(third);
    }

    void Jump(float way)
    {
        Carry(new(way, 0));
        goal += way;
        OnWrap?.Invoke(way < 0);
    }
}
