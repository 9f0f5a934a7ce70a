using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Somebody behind a table or counter, drawn in two passes: the body first, then, after the table, the arms on it. The origin is the
/// middle of the table's far edge.
/// </summary>
sealed class Sitter(FaceFeatures face, SKColor coat)
{
    const double Shoulder = 148, ShoulderY = -168, HeadY = -314;

    public SKColor? Apron { get; init; }
    public SKColor? Sleeves { get; init; }

    /// <summary>Where the left hand lies, as seen by the viewer, then the right one.</summary>
    public (Knot Left, Knot Right) Hands { get; init; } = ((-96, 26), (98, 30));

    public double Turn { get; init; } = -9;

    /// <summary>Worn over the hair; drawn around the head's middle.</summary>
    public Action<Figure>? Hat { get; init; }

    SKColor Skin => face.SkinColour ?? Hex(PlayerHead.SkinColours[(int)face.Race][face.Skin]);

    public void DrawBody(Pen pen, double x, double y, double size) => Draw(pen, x, y, size, figure =>
    {
        figure.Part(figure.Smooth((-Shoulder * .78, 60), (-Shoulder, -60), (-Shoulder * .92, ShoulderY + 10), (-56, ShoulderY - 34), (56, ShoulderY - 34), (Shoulder * .92, ShoulderY + 10),
            (Shoulder, -60), (Shoulder * .78, 60)), coat);
        if (Apron is { } apron)
        {
            figure.Part(figure.Slab(14, (-66, ShoulderY + 20), (66, ShoulderY + 20), (86, 60), (-86, 60)), apron);
            foreach (int side in Sides) figure.Part(figure.Tube((side * 60, ShoulderY + 28, 11), (side * 66, ShoulderY - 24, 10)), apron);
        }
        figure.At(0, HeadY, () => new PlayerHead(figure, face, turn: Turn).Draw());
        if (Hat != null) figure.At(0, HeadY, () => Hat(figure));
    });

    public void DrawArms(Pen pen, double x, double y, double size) => Draw(pen, x, y, size, figure =>
    {
        foreach (var (side, hand) in new[] { (1, Hands.Right), (-1, Hands.Left) })
        {
            Knot shoulder = (side * Shoulder * .9, ShoulderY + 40);
            Knot elbow = (side * (Shoulder + 40), (shoulder.Y + hand.Y) / 2 + 34);
            figure.Part(figure.Tube((shoulder.X, shoulder.Y, 42), (elbow.X, elbow.Y, 37), (hand.X + side * 30, hand.Y - 4, 29)), Sleeves ?? coat);
            new PlayerHead(figure, face).Fist(hand.X, hand.Y, 40, side * 8, Skin, -side);
        }
    });

    static void Draw(Pen pen, double x, double y, double size, Action<Figure> parts)
    {
        var figure = new Figure(new Dice("sitter"));
        parts(figure);
        pen.Figure(figure, x, y, size);
    }
}
