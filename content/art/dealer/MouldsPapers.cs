/*
 * Draws a bill with a torn, mildewed edge, a voucher, a dashed rule and a gripping hand, each
 * listed by name and size in the constructor. The drawing methods keep nothing between calls. Bill
 * and voucher measure from the shared Width and Height, whereas the rule takes its length from the
 * size it is given.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The papers that Mister Mould holds out to a customer: his bill, and a voucher.</summary>
[Draws("bill")]
sealed class MouldsPapers : ListedPainter
{
    const int Width = 1060, Height = 900, Tooth = 40;

    static readonly SKColor Paper = Hex(0xFAF0D4), Stain = Hex(0xB88A4A), Mildew = Hex(0x8FAE5A);

    public MouldsPapers()
    {
        Add("paper", new(Width, Height), DrawBill, AllRound(200));
        Add("voucher", new(Width, Height), DrawVoucher, AllRound(130));
        Add("rule", new(900, 16), DrawRule);
        AddFigure("fingers", new(190, 110), (95, 48), figure => new Mould(figure).Grip());
    }

    /// <summary>Torn from a pad, and kept somewhere damp.</summary>
    static void DrawBill(Pen pen)
    {
        // Goes from right to left, because the outline has just come down the right side: 53
        // points, 20 apart, from x 1050 to x 10, with y switching between 890 and 870.
        var teeth = Enumerable.Range(0, (Width - 20) * 2 / Tooth + 1).Select(i => Sharp(Width - 10 - i * Tooth / 2, Height - 10 - i % 2 * 20));
        var bill = Smooth([Sharp(12, 10), (Width / 2, 6), Sharp(Width - 12, 10), (Width - 18, Height / 2), .. teeth, (18, Height / 2)]);
        pen.Ink(bill, 5);
        pen.GradientDown(bill, Paper, Paper, Paper.Mix(Stain, .25));
        pen.Clip(bill, () =>
        {
            pen.Box(0, 0, Width, 34, Mould.Lining);
            pen.Box(0, 40, Width, 5, Mould.Lining);
            pen.Stroke(Blob(Width - 80, Height - 120, 74, 70, 3), 11, Stain.Fade(.3));
            // The radius falls from 20 to 5 while the scatter grows with the number, so the
            // largest spot sits exactly at (20, 870) and smaller ones stray further.
            for (int spot = 0; spot < 16; spot++)
            {
                double radius = 20 - spot;
                pen.Dot(20 + Dice.At(spot, 1) * spot * 9, Height - 30 - Dice.At(spot, 2) * spot * 10, radius, radius, Mildew.Fade(.5));
            }
        });
        // After the clip, so that the torn edge does not cut the mushrooms.
        pen.Thing(Things.Mushroom, 84, Height - 84, 96, -12);
        pen.Thing(Things.Mushroom, 146, Height - 64, 56, 16);
    }

    static void DrawVoucher(Pen pen)
    {
        pen.Cel(Ticket(8, 64), Brick, 5, 10);
        pen.Stroke(Ticket(28, 68), 4, Gold);
        pen.Cel(Ticket(48, 72), Paper, 4, 6, false);
    }

    /// <summary>A box with its corners punched out.</summary>
    static Shape Ticket(double inset, double punch)
    {
        double left = inset;
        double top = inset;
        double right = Width - inset;
        double bottom = Height - inset;
        // Puts the middle point close to a quarter circle round the corner: a punch of 64 gives
        // 46.08 each way, about 65 from the corner.
        double bend = punch * .72;
        return Smooth(
            Sharp(left, top + punch), (left + bend, top + bend), Sharp(left + punch, top), Sharp(right - punch, top), (right - bend, top + bend), Sharp(right, top + punch),
            Sharp(right, bottom - punch), (right - bend, bottom - bend), Sharp(right - punch, bottom),
            Sharp(left + punch, bottom), (left + bend, bottom - bend), Sharp(left, bottom - punch));
    }

    static void DrawRule(Pen pen, SKSizeI size)
    {
        for (int x = 4; x < size.Width; x += 25) pen.Line(Stain, 9, (x, 8), (x + 11, 8));
    }
}
