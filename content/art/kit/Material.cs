/*
 * Describes a surface as one immutable value that Pen.Part reads to choose its shading. Plain
 * colours convert to a matt material, and the factories and with-copies set the rest.
 */
namespace KestroGames.Content;

/// <summary>What a part of a figure is made of: its colour and how it takes the light.</summary>
public sealed record Material(SKColor Colour)
{
    /// <summary>
    /// At 0 no highlight is drawn.
    /// </summary>
    public double Gloss { get; init; }
    public double Rim { get; init; } = 1;
    public double Shading { get; init; } = 1;
    public bool IsMetal { get; init; }
    /// <summary>
    /// Has no effect on metal, or when Shading is .9 or less.
    /// </summary>
    public bool IsHatched { get; init; } = true;

    public static implicit operator Material(SKColor colour) => new(colour);
    public static implicit operator Material(uint colour) => new(Tone.Hex(colour));

    public static Material Metal(SKColor colour) => new(colour) { IsMetal = true };
    public static Material Metal(uint colour) => Metal(Tone.Hex(colour));
    public static Material Shiny(SKColor colour, double gloss = .8) => new(colour) { Gloss = gloss };
    public static Material Shiny(uint colour, double gloss = .8) => Shiny(Tone.Hex(colour), gloss);

    /// <summary>
    /// Only the colour changes; gloss, rim and the metal flag carry over.
    /// </summary>
    public Material Darker(double share) => this with { Colour = Colour.Darker(share) };
    public Material Lighter(double share) => this with { Colour = Colour.Lighter(share) };
}
