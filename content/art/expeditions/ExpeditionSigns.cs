/*
 * Paints the pictures named "expedition/..." in one of two square sizes. Paint asks Size for the
 * side and then takes one of two ways: "sparkles" and "highlight" are light put directly on the
 * canvas, and the rest are collected in a Figure by ExpeditionDrawings and then fitted into the
 * square.
 */
namespace KestroGames.Content;

/// <summary>Backgrounds of points, chests, stars and decorations of the expeditions' screens: "expedition/heroismbackground".</summary>
[Draws("expedition")]
sealed class ExpeditionSigns : RuledPainter
{
    const int Small = 180, Large = 420;

    /// <summary>
    /// Feeds Examples alone. Size and ExpeditionDrawings.Draw compare names for themselves, so a
    /// new picture has to be entered there too.
    /// </summary>
    static readonly string[] Names =
    [
        "heroismbackground", "heroismbackgroundextra", "heroismbackgroundtotal", "limitbackground", "magnifiericon", "chest", "rewardchest",
        "successaxe", "successtopdecoration", "failurecorkscrew", "failuresword", "star", "starinactive", "sparkles", "highlight",
    ];

    public override IEnumerable<string> Examples => Names.Select(name => $"expedition/{name}");

    /// <summary>
    /// A name that isn't listed here comes out small.
    /// </summary>
    public override SKSizeI Size(ArtName name) =>
        name[1] is "chest" or "rewardchest" or "sparkles" or "highlight" or "successaxe" or "successtopdecoration" or "failuresword" or "failurecorkscrew" ? new(Large, Large) : new(Small, Small);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        float side = Size(name).Width;
        if (name[1] is "sparkles" or "highlight")
        {
            PaintLight(new Pen(canvas, new Dice(name[1])), side / 2, name[1] == "highlight");
            return;
        }
        // The line width is chosen by picture size, 8 for the small ones and 7 for the large.
        var figure = new Figure(new Dice("expedition")) { InkWidth = side == Small ? 8 : 7 };
        new ExpeditionDrawings(figure).Draw(name[1]);
        // A margin of 8 on every side leaves 164 of 180, or 404 of 420, for the drawing.
        figure.DrawIn(canvas, new SKRect(8, 8, side - 8, side - 8), ground: false, centred: true);
    }

    static void PaintLight(Pen pen, double half, bool isHighlight) => pen.At(half, half, () =>
    {
        pen.Glow(0, 0, half, Tone.Hex(0xFFE890).Fade(isHighlight ? .95 : .6));
        for (int i = 0; i < 12; i++)
        {
            double angle = i * 30 * Math.PI / 180;
            double spread = .1;
            // Rays stand 30 degrees apart and alternate in length: with half at 210 they reach
            // 205.8 and 159.6. Angle and reach serve the highlight; sparkles get their places from
            // the dice.
            double reach = half * (i % 2 == 0 ? .98 : .76);
            if (isHighlight) pen.Fill(Forms.Polygon(1, 0, (0, 0), (reach * Math.Cos(angle - spread), reach * Math.Sin(angle - spread)),
                (reach * Math.Cos(angle + spread), reach * Math.Sin(angle + spread))), Tone.Hex(0xFFF4C0).Fade(.3));
            else pen.At(pen.Dice.Swing(half * .8), pen.Dice.Swing(half * .8), () => Things.Star(pen, pen.Dice.Between(8, 20), Tone.Hex(0xFFF8D8), 0));
        }
    });
}
