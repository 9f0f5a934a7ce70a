namespace KestroGames.Engine;

/// <summary>How a stretch of text differs from its label.</summary>
sealed record TextStyle
{
    public static readonly TextStyle Plain = new();

    public bool Bold { get; init; }
    public bool Italic { get; init; }
    public bool Underlined { get; init; }
    public bool Uppercase { get; init; }
    public bool Unbroken { get; init; }
    public Color? Color { get; init; }
    public TextLength? Size { get; init; }
    public TextLength? Cell { get; init; }
    public TextLength? Lift { get; init; }
    public TextLength? LineHeight { get; init; }
    public TextAlign? Align { get; init; }
    public Font? Font { get; init; }
    public TextLook? Look { get; init; }
    /// <summary>Number of the link, counted from 1.</summary>
    public int Link { get; init; }
    /// <summary>Number of the indent, counted from 1.</summary>
    public int Indent { get; init; }

    public float SizeIn(float labelSize) => Size?.In(labelSize, labelSize) ?? labelSize;
}
