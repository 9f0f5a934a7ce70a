/*
 * Gives the classes that draw one part of a head short names for the numbers and colours in
 * HeadMeasures. The fields are filled once, while the part is being constructed, and are readonly,
 * so parts built from the same measures work from the same values. A derived class only has to
 * pass the figure and the measures on.
 */
namespace KestroGames.Content;

/// <summary>A part of a head, with the measures at hand.</summary>
abstract class HeadPart(Figure figure, HeadMeasures measures) : Creature(figure)
{
    protected readonly FaceFeatures face = measures.Face;
    protected readonly Race race = measures.Face.Race;
    protected readonly bool woman = measures.Face.IsWoman, patch = measures.HasPatch;
    protected readonly Shape head = measures.Outline;
    protected readonly Mood mood = measures.Mood;
    protected readonly double turned = measures.Turn;
    protected readonly double skull = measures.Skull;
    protected readonly double cheek = measures.Cheek;
    protected readonly double jaw = measures.Jaw;
    protected readonly double chinY = measures.ChinY;
    protected readonly double crown = measures.Crown;
    protected readonly double eyeDistance = measures.EyeDistance;
    protected readonly double eyeY = measures.EyeY;
    protected readonly double eye = measures.Eye;
    protected readonly double slant = measures.Slant;
    protected readonly double roundness = measures.Roundness;
    protected readonly double mouthY = measures.MouthY;
    protected readonly double mouthX = measures.MouthX;
    protected readonly double mouthWidth = measures.MouthWidth;
    protected readonly double noseX = measures.NoseX;
    protected readonly double noseY = measures.NoseY;
    protected readonly double noseSize = measures.NoseSize;
    protected readonly double hairline = measures.Hairline;
    protected readonly SKColor skin = measures.Skin, hairColour = measures.HairColour, iris = measures.Iris, lips = measures.Lips, noseColour = measures.NoseColour;
    /// <summary>
    /// The same two colours as skin and hairColour, held as Material for calls that take a surface
    /// instead of a plain SKColor. Both forms read the same measure, so they agree.
    /// </summary>
    protected readonly Material material = measures.Skin, hair = measures.HairColour;
}
