/*
 * Turns the second part of a name such as "signon/mail" into one of the shared drawings of Things
 * and paints it in the middle of a square picture.
 */
namespace KestroGames.Content;

/// <summary>Signs for the ways of signing in, in our own pictures: no service's emblem is drawn.</summary>
[Draws("signon")]
sealed class SignOnSigns : RuledPainter
{
    const int PictureSize = 128;

    static readonly Dictionary<string, Action<Pen>> ByName = new()
    {
        ["mail"] = Things.Letter,
        ["facebook"] = Things.People,
        ["steam"] = Things.Cauldron,
        ["googleplaygames"] = Things.Dice,
        ["google"] = Things.Magnifier,
        ["gamecenter"] = Things.Bubbles,
        ["signinwithapple"] = Things.Apple,
    };

    public override IEnumerable<string> Examples => ByName.Keys.Select(name => $"signon/{name}");

    public override SKSizeI Size(ArtName name) => new(PictureSize, PictureSize);

    public override SKRect Overflow(ArtName name) => new(8, 8, 8, 8);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // A key that is not in the table paints nothing, so the canvas stays as it was.
        if (ByName.TryGetValue(name[1], out var thing)) new Pen(canvas).Icon(thing, PictureSize / 2.0, PictureSize / 2.0, 112);
    }
}
