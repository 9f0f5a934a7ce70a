/*
 * Draws the boss on a low platform, with equipment added level by level. Chair, boss and drip
 * share one scaled group and so keep their fit as he grows; chart, brazier, papers and imp are
 * placed outside it in plain site coordinates. Within the group the chair must come first and the
 * drip last, because the tube runs across to the boss.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The boss in his swivel chair, with a drip of coffee and a chart of how things are going.</summary>
sealed class HeartOfDarkness(Pen pen, int level) : Lair(pen, level)
{
    const int DripFrom = 3, HornsFrom = 5, ChartFrom = 7, WingsFrom = 10, FireFrom = 13;

    public override void Draw()
    {
        Shadow(0, 280);
        Pen.Glow(0, -210, Grown(200, 290), Scarlet.Fade(.5));
        Block(-Grown(130, 230), -20, Grown(130, 230), 8, Obsidian);
        Pen.Sized(0, -18, Grown(.62, 1), () =>
        {
            Chair();
            LairFolk.Draw(Pen, 0, -70, 1, folk => folk.Heart(Level >= HornsFrom, Level >= WingsFrom));
            if (Level >= DripFrom) Drip();
        });
        if (Level >= ChartFrom) Chart(272);
        if (Level >= FireFrom) Brazier(-336, 8);
        Papers(-150, -18, Count(2, 7));
        (Manikin.Imp with { Front = (-26, -50) }).Draw(Pen, Grown(150, 176), 14, 1, holding: () => Pen.Thing(Things.Quill, -36, -66, 46));
    }

    void Chair()
    {
        Cel(Cut((-120, -80, 0, 20), (-150, -330, 14, 40), (150, -330, 0, 40), (120, -80, 0, 20)), Iron.Shade(.6), 5);
        Pole(20, Steel, (0, -20), (0, -70));
        Pole(13, Iron, (-84, -14), (0, -28), (84, -14));
        foreach (int x in (ReadOnlySpan<int>)[-84, 0, 84]) Ball(x, -9, 10, Iron);
        Block(-128, -96, 128, -60, Iron, 18);
    }

    void Drip()
    {
        Pen.Cord(9, 4.5, Wood.Light(), (-236, -160), (-222, -116), (-170, -128), (-128, -190));
        Pen.Cord(12, 6, Steel, (-280, 20), (-280, -236), (-262, -256), (-238, -240));
        Pole(9, Steel, (-306, 22), (-254, 22));
        // The handle's ends at x = -214 lie inside the cup's right edge at -210, so the cup
        // painted next hides the joins.
        Pen.Cord(13, 7, Linen, (-214, -216), (-196, -202), (-214, -180));
        Block(-264, -230, -210, -164, Linen, 12);
        Pen.Text("1", -237, -184, 40, Scarlet);
    }

    void Chart(double x)
    {
        // The legs lean together towards the top and are painted before the sheet, which covers
        // their upper part.
        foreach (int side in Sides) Pole(9, Timber, (x + side * 46, 10), (x + side * 14, -168));
        Block(x - 60, -156, x + 60, -60, Linen);
        // The sheet ends at y = -60, but the last two points lie at -34 and 8, so the curve leaves
        // the paper and drops to the floor.
        Pen.Stroke(Curve(false, Sharp(x - 50, -128), Sharp(x - 28, -128), Sharp(x - 18, -146), Sharp(x - 6, -100), Sharp(x + 8, -124), Sharp(x + 30, -96),
            Sharp(x + 56, -34), Sharp(x + 62, 8)), 5, Scarlet);
    }
}
