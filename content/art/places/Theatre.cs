/*
 * Paints an upright picture of a dark cinema hall in two parts, leaving room for a film between
 * them. The constructor registers Draw under "upright". Above the film Draw lays out ceiling,
 * glow, chandelier and valance and then dims them together; below it paints four rows of seats.
 * DrawRow places heads behind the backrests, and DrawHead picks a hat for each.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>"theatre/upright": what a phone shows above and below a film, whose own hall lies between <see cref="FilmTop"/> and <see cref="FilmFoot"/>.</summary>
[Draws("theatre")]
sealed class Theatre : ListedPainter
{
    /// <summary>The narrowest phones are higher by this much at each end.</summary>
    const double Spare = 320;

    /// <summary>
    /// The film lies between 1071 and 1769. Without Spare there are 751 units above and below it,
    /// so the picture stays symmetrical when Spare changes.
    /// </summary>
    const double FilmTop = Spare + 751, FilmFoot = Spare + 1449;

    static readonly SKSizeI Phone = new(1242, 2200 + 2 * (int)Spare);
    static readonly SKColor Dark = Hex(0x1C1326), Dusk = Hex(0x34293A), Floor = Hex(0x0E0712), Velvet = Hex(0x8A2432), Seat = Hex(0x5A1E34);

    public Theatre() => Add("upright", Phone, Draw);

    static void Draw(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Phone.Width, FilmTop, 0), Floor, Dark);
        pen.Glow(Phone.Width / 2.0, FilmTop, 620, Dusk.Light(.6).Fade(.8), .7, SKBlendMode.SrcOver);
        DrawChandelier(pen, Phone.Width / 2.0, FilmTop - 500);
        // The swags end at 1040 and their shadow before 1071, so nothing of them hangs into the
        // film.
        pen.Valance(-20, Phone.Width + 20, FilmTop - 161, 130, 5, Velvet);
        // This veil has to come last in the upper part to dim chandelier and valance too, more at
        // the ceiling than near the film.
        pen.Gradient(RoundBox(0, 0, Phone.Width, FilmTop, 0), SKPoint.Empty, new SKPoint(0, (float)FilmTop), Floor.Fade(.5), Floor.Fade(.16));
        pen.Box(0, FilmFoot, Phone.Width, Phone.Height - FilmFoot, Floor);
        // Row 0 is the farthest. Seats are 300 high but rows just 270 apart, so each nearer row
        // covers the foot of the one behind it.
        for (int row = 0; row < 4; row++) DrawRow(pen, row);
    }

    static void DrawChandelier(Pen pen, double x, double y)
    {
        pen.Cord(12, 6, DarkGold, (x, -10), (x, y - 40));
        // Arms first, then the middle candle, then the body, which hides the inner ends of the
        // arms.
        foreach (double reach in (ReadOnlySpan<double>)[230, 130])
            foreach (int side in Sides)
            {
                pen.Cel(Strip(16, 9, (x, y + 40), (x + side * reach * .55, y + 74), (x + side * reach, y - 10)), Gold, 5, 4);
                pen.Candle(x + side * reach, y - 14, 1.7, 210);
            }
        pen.Candle(x, y - 30, 1.9, 240);
        pen.Cel(Smooth((x - 34, y - 26), (x + 34, y - 26), (x + 46, y + 26), (x, y + 96), (x - 46, y + 26)), Gold, 5.5, 9);
        pen.Cel(Blob(x, y + 104, 13, 16), Brick, 4, 4);
    }

    /// <summary>Seats from behind. Some are taken, and nobody has taken off his hat.</summary>
    static void DrawRow(Pen pen, int row)
    {
        double width = 300 + row * 90;
        double top = FilmFoot + 70 + row * 270;
        // Odd rows are moved by half a seat, as in a real hall. The integer remainder is taken
        // first, then multiplied by the width.
        double shift = row % 2 * width / 2;
        // Nearer rows hold less of the floor's darkness: .6 of it at the back, .18 at the front.
        var velvet = Seat.Mix(Floor, .6 - row * .14);
        for (double x = shift - width / 2; x < Phone.Width + width; x += width)
        {
            // No row has ten seats, so the factor 10 keeps the numbers of different rows apart.
            int place = row * 10 + (int)(x / width);
            // The head goes before its seat, so that the backrest covers the neck. It grows with
            // the seat, from about 1.6 at the back to 3 in front.
            if (Dice.At(7, place) < .55) DrawHead(pen, x, top + 30, width / 190, place);
            pen.Cel(Polygon(place, 1, (x - width * .43, top + 300, 0, 10), (x - width * .45, top + 44, 0, 60), (x - width * .2, top, 0, 60), (x + width * .2, top, 0, 60),
                (x + width * .45, top + 44, 0, 60), (x + width * .43, top + 300, 0, 10)), velvet, 5, 10);
            for (int button = -1; button <= 1; button++) pen.Dot(x + button * width * .22, top + 66, 6, 6, DarkGold.Mix(Floor, .45));
        }
    }

    /// <summary>
    /// Head and hat share one flat colour, so their overlapping shapes merge into a single
    /// silhouette. The remainder of kind by 4 selects the hat.
    /// </summary>
    static void DrawHead(Pen pen, double x, double y, double size, int kind) => pen.Sized(x, y, size, () =>
    {
        var shadow = Floor;
        pen.Fill(Blob(0, -34, 44, 52), shadow);
        switch (kind % 4)
        {
            case 0:
                pen.Fill(Smooth((-88, -50), (0, -70), (88, -50), (0, -38)), shadow);
                pen.Fill(Smooth((-46, -54), (-34, -112), (34, -112), (46, -54)), shadow);
                break;
            case 1:
                pen.Fill(Polygon(1, 0, (-60, -50, 0, 8), (-8, -190, -14, 8), (60, -50, 14, 8)), shadow);
                break;
            case 2:
                foreach (int side in Sides) pen.Fill(Smooth(Sharp(side * 26, -60), (side * 62, -76), Sharp(side * 74, -128), (side * 92, -70), (side * 50, -34)), shadow);
                break;
            default:
                pen.Fill(Strip(34, 26, (0, 0), (-12, -80), (6, -150)), shadow);
                pen.Fill(Smooth((-22, -150), (6, -182), (34, -160), Sharp(84, -146), (30, -132)), shadow);
                break;
        }
    });
}
