/*
 * Registers three inbox icons on one square canvas, each composed of ready-made Things around its
 * middle, with later ones lying over earlier ones.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands before a piece of news in the inbox, by the news' number: "newsicon/2".</summary>
[Draws("newsicon")]
sealed class NewsIcons : ListedPainter
{
    const int Side = 128;
    const double Middle = Side / 2.0;

    public NewsIcons()
    {
        Add("1", new(Side, Side), PaintPatchedHeart);
        Add("2", new(Side, Side), PaintApplause);
        Add("3", new(Side, Side), PaintFeastDay);
    }

    static void PaintPatchedHeart(Pen pen)
    {
        pen.Icon(Things.Heart, Middle, Middle, 120);
        // Both strips share one centre and turn 42° in opposite directions, so they cross like a
        // plaster on the heart.
        foreach (int side in Sides) pen.At(80, 54, side * 42, 1, 1, () => pen.Cel(RoundBox(-28, -9, 56, 18, 7), Joinery.Paper, 3.4, 3));
    }

    static void PaintApplause(Pen pen)
    {
        pen.Icon(Things.Laurel, Middle, Middle, 124);
        pen.Icon(Things.Apple, Middle, Middle - 6, 64, 14);
    }

    static void PaintFeastDay(Pen pen)
    {
        pen.Icon(Things.Calendar, Middle - 6, Middle - 4, 108, -6);
        pen.Icon(Things.Star, 94, 92, 60, 12);
    }
}
