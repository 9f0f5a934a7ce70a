/*
 * Maps a place's name to the method that paints it. The one room here is built from back to front:
 * hall, the frame's shadow, frame, picture, and last the ornaments that lie on the frame.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The gambler's back room, and the background of the choice of frames.</summary>
sealed class BackRooms : PlaceTable
{
    protected override IReadOnlyDictionary<string, Setting> Settings { get; } = new Dictionary<string, Setting>
    {
        ["goldenframe"] = new(DrawFrame),
    };

    static void DrawFrame(Pen pen, int seed)
    {
        pen.Hall(new(Hex(0x6A3A4A), Hex(0x6E4A34), Hex(0xFFE0A0)) { Stripe = Hex(0x8A4E5A), HasColumns = false, IsWooden = true }, seed);
        var frame = RoundBox(780, 130, 1000, 820, 20);
        var picture = RoundBox(900, 250, 760, 580, 10);
        pen.Fill(frame.Moved(16, 26), Hex(0x140A18).Fade(.5));
        // Frame and picture share the middle (1280, 540), so cutting one from the other leaves a
        // border 120 wide on all sides.
        pen.Cel(frame - picture, Gold, 8, 24);
        pen.Ink(picture, 5);
        pen.GradientDown(picture, Hex(0x5A4A8A), Hex(0x8A6AA8), Hex(0xE0A880));
        pen.Clip(picture, () =>
        {
            pen.Glow(1280, 500, 420, Hex(0xFFE0A0).Fade(.5), .9);
            pen.Thing(Things.Person, 1280, 600, 520);
        });
        pen.Stroke(picture, 7, Ink);
        foreach (int side in Sides)
            foreach (int end in Sides) pen.Thing(Things.Star, 1280 + side * 440, 540 + end * 350, 110, side * end * 12);
        pen.Thing(Things.Crown, 1280, 150, 200);
    }
}
