namespace KestroGames.Engine;

/// <summary>How a label wants its text painted at the moment.</summary>
/// <param name="Color">For everything without a colour of its own.</param>
/// <param name="LowerColor">When given, letters fade from <paramref name="Color"/> into it from top to bottom.</param>
/// <param name="Tint">Multiplies every colour.</param>
/// <param name="Alpha">Fades everything, outlines included.</param>
/// <param name="OutlineWidth">0 leaves the width to the look.</param>
/// <param name="OnPaper">Tags' colours are darkened until they can be read on light ground.</param>
readonly record struct TextPaint(
    Color Color, Color? LowerColor, Color Tint, float Alpha, TextLook Look, Color OutlineColor, float OutlineWidth, bool OnPaper);
