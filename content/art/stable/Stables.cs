/*
 * Registers the pictures of the stables: a barn by day and by night and four mounts for each
 * attitude, a spotlight, and the groom in his four moments. The constructor merely lists names,
 * sizes and painting functions; barns, mounts and figures are created inside those functions when
 * a picture is painted.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The stables of the good and of the evil, "stable/good/background" and "stable/good/night"; their animals, "stable/good/mount/1"; Wenzel, "stable/groom/1".</summary>
[Draws("stable")]
sealed class Stables : ListedPainter
{
    public const int Moments = 4;

    const int Tiers = 4;

    static readonly SKSizeI MountSize = new(744, 600);
    static readonly SKColor Beam = Hex(0xFFEFB0);

    public Stables()
    {
        foreach (var (attitude, evil) in new[] { ("good", false), ("evil", true) })
        {
            Add($"{attitude}/background", Interiors.Size, pen => new Barn(pen, evil, night: false).Draw());
            Add($"{attitude}/night", Interiors.Size, pen => new Barn(pen, evil, night: true).Draw());
            AddFrames($"{attitude}/mount", Tiers, MountSize, (pen, tier) => Mounts.Create(evil, tier).DrawIn(pen.Canvas, SKRect.Create(MountSize)));
        }
        Add("spotlight", new(400, 500), DrawSpotlight);
        AddFrames("groom", Moments, new(620, 860), DrawGroom, pivot: OnGround);
    }

    /// <summary>Falls from the loft on the chosen animal.</summary>
    static void DrawSpotlight(Pen pen)
    {
        // Four beams lie on top of each other, each 12 narrower on either side: the first is 120
        // wide at the top, the last 48. The middle is covered four times and so shines brightest.
        for (int inset = 0; inset < 48; inset += 12)
            pen.GradientDown(Polygon(1, 0, (140 + inset, 0), (260 - inset, 0), (390 - inset, 466), (10 + inset, 466)), Beam.Fade(0), Beam.Fade(.2), Beam.Fade(.13));
        pen.Blur(Oval(200, 466, 186, 24), Beam.Fade(.85), 4);
        for (int i = 0; i < 7; i++) pen.Spark(200 + pen.Dice.Swing(60 + i * 14), 110 + i * 34, 6 + i % 3 * 2, SKColors.White);
    }

    static void DrawGroom(Pen pen, int moment)
    {
        pen.GroundShadow(330, 842, 190, 22, .6);
        var figure = new Figure(new Dice("groom"));
        // Draw fills the figure, so it has to run before pen.Figure puts that figure on the
        // canvas. The seed word is the same for each moment.
        new Groom(figure, moment).Draw();
        pen.Figure(figure, 330, 840, 1.1);
    }
}
