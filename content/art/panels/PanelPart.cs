namespace KestroGames.Content;

/// <summary>A frame or control, painted once and stretched between its insets.</summary>
/// <param name="Inset">Width of the corners that never stretch; 0 for a picture shown as it is.</param>
/// <param name="Overflow">Room around the part for shadow and glow.</param>
sealed record PanelPart(double Width, double Height, double Inset, double Overflow, Action<Pen> Draw)
{
    /// <summary>Insets to left and right only, for parts that stretch in one direction.</summary>
    public double Sides { get; init; }

    public PanelPart(double size, double inset, double overflow, Action<Pen> draw) : this(size, size, inset, overflow, draw) { }
}
