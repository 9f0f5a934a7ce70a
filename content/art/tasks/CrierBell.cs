/*
 * Registers two pictures under their names, a bell tilted by 18 degrees about the middle of its
 * 200 by 200 canvas, and a single pale ring.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The hand bell that announces a special event, and a wave of its sound.</summary>
[Draws("crierbell")]
sealed class CrierBell : ListedPainter
{
    public CrierBell()
    {
        Add("bell", new(200, 200), pen => pen.At(100, 100, 18, 1, 1, () => PaintBell(pen)));
        Add("wave", new(280, 280), pen => pen.Stroke(Oval(140, 140, 130, 130), 10, Hex(0xFFF0B0)));
    }

    static void PaintBell(Pen pen)
    {
        pen.Cel(Tube((0, -80, 14), (0, -60, 10), (0, -30, 9)), Brick, 5, 5);
        // The clapper spans y 52 to 84; the body and the band painted after it cover its upper
        // part.
        pen.Cel(Blob(8, 68, 16, 16), DarkGold, 5, 4);
        pen.Cel(Smooth(Sharp(-66, 54), (-46, 24), (-36, -20), (0, -40), (36, -20), (46, 24), Sharp(66, 54)), Gold, 6, 13);
        pen.Cel(RoundBox(-70, 44, 140, 19, 9), Gold, 5, 5);
        pen.Fill(Brush(9, (-16, -22), (-25, 0), (-30, 26)), SKColors.White.Fade(.8));
    }
}
