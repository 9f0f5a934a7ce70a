/*
 * Paints wide banner scenes for mail, one for each kind of letter. The constructor ties a kind to
 * its paint method through AddScene, which gives them the same size and runs them inside
 * Occasions.Framed. A scene is layered from back to front, and backdrops run past the edges so
 * that no gap shows there. PaintSky serves the two outdoor scenes, PutDown stands props on a
 * ground line, and pen.Dice supplies the small variations.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>The scenes over letters that no player wrote, by their kind: "mailbanner/coupon", "mailbanner/guild".</summary>
[Draws("mailbanner")]
sealed class MailBanners : ListedPainter
{
    const int Width = 1000, Height = 260;

    static readonly SKColor Velvet = Hex(0x7A3A9A), Meadow = Hex(0x7FB04C), Road = Hex(0xD9B57A);

    public MailBanners()
    {
        AddScene("default", PaintAirMail);
        AddScene("coupon", PaintCounter);
        AddScene("paymentpackage", PaintDelivery);
        AddScene("twitch", PaintStage);
        AddScene("guild", PaintGuildTable);
    }

    static Shape Whole => RoundBox(0, 0, Width, Height, 0);

    /// <summary>
    /// Framed calls back without a pen, so the lambda hands the scene the same pen that draws the
    /// frame.
    /// </summary>
    void AddScene(string kind, Action<Pen> draw) => Add(kind, new(Width, Height), pen => Occasions.Framed(pen, Width, Height, () => draw(pen)));

    static void PaintSky(Pen pen)
    {
        pen.GradientDown(Whole, Hex(0x4F9FD8), Hex(0xA8D8EA), Hex(0xFFEBC0));
        pen.Cloud(170, 100, 260, 3);
        pen.Cloud(800, 80, 220, 5);
    }

    static void PaintAirMail(Pen pen)
    {
        PaintSky(pen);
        for (int x = 20; x < Width; x += 96)
        {
            // The wall starts 40 below the ridge and the roof ends 50 below it, so they overlap by
            // 10. The wall's foot is at y = 290 or lower, outside the picture.
            double ridge = pen.Dice.Between(160, 200);
            pen.Cel(Cut(x - 38, ridge + 40, 76, 90), Plaster, 3, 8);
            pen.Cel(Polygon(x, 1, (x - 56, ridge + 50), (x, ridge), (x + 56, ridge + 50)), Brick.Lighter(x % 3 * .12), 3, 8);
        }
        foreach (var (x, y, size) in new[] { (200, 100, 1.0), (790, 90, 1.2), (470, 134, 1.9) }) PostOffice.PaintFlier(pen, x, y, size);
    }

    /// <summary>A voucher goes onto the counter, and gold comes back.</summary>
    static void PaintCounter(Pen pen)
    {
        for (int x = -4; x < Width; x += 84) pen.Board(x, -10, 81, Height, Hex(0x3F7A48).Darker(pen.Dice.Between(0, .18)), 3);
        pen.Glow(500, 130, 340, Sunlight.Fade(.5));
        pen.Board(-10, 206, Width + 20, 64, Oak.Light(.5));
        foreach (var (thing, x, size) in new (Action<Pen>, int, int)[] { (Things.Scales, 120, 190), (Things.Bag, 880, 170), (Things.CoinPile, 750, 150) })
            PutDown(pen, thing, x, 226, size);
        // The turn also shifts the ticket: -26 puts it at x = 398 and 2 at 454, so the second fans
        // out over the first.
        foreach (int turn in (int[])[-26, 2]) pen.Thing(Things.Ticket, 450 + turn * 2, 126, 250, turn);
        pen.Thing(Things.Scissors, 620, 84, 120, -50);
        foreach (var (x, y) in new[] { (270, 226), (630, 228) }) pen.Thing(Things.Coin, x, y, 44);
    }

    /// <summary>The pigeon draws the cart himself.</summary>
    static void PaintDelivery(Pen pen)
    {
        PaintSky(pen);
        pen.Fill(Blob(180, 230, 420, 90), Meadow.Lighter(.3));
        pen.Fill(Blob(820, 240, 460, 110, 2), Meadow);
        pen.Cel(Cut(-20, 214, Width + 40, 70), Road, 3, 0);
        // Painted before the cart, whose board starts at x = 466 and so hides the cord's end at
        // 480.
        pen.Cord(10, 5, Twine, (300, 150), (390, 180), (480, 176));
        pen.Stand(270, 248, .36, figure => new Pigeon(figure).Walking());
        pen.GroundShadow(660, 246, 220, 12, .7);
        // The load precedes the board because the board's top edge, at y = 164, must hide its
        // lower parts for it to seem to sit inside the cart.
        foreach (var (thing, x, y, size) in new (Action<Pen>, int, int, int)[] { (Things.Chest, 540, 122, 130), (Things.Bag, 790, 120, 120), (Things.Gift, 664, 96, 170) })
            pen.Thing(thing, x, y, size, pen.Dice.Swing(8));
        pen.Board(466, 164, 390, 40, Wax);
        foreach (int x in (int[])[540, 780])
        {
            pen.Cel(Oval(x, 212, 36, 36), Oak.Light(.5), 4.5, 7);
            pen.Stud(x, 212, 11, Steel);
        }
    }

    static void PaintStage(Pen pen)
    {
        pen.GradientDown(Whole, Velvet.Darker(.7), Velvet.Darker(.4));
        pen.Board(-10, 196, Width + 20, 70, Oak);
        pen.Glow(500, 130, 280, Sunlight.Fade(.7));
        PutDown(pen, Things.Television, 500, 216, 200);
        foreach (int side in Sides)
        {
            PutDown(pen, Things.Gift, 500 + side * 190, 218, 104);
            // Goes from the innermost fold outwards, so each fold laps over the one before. Fold 3
            // lies 300 from the middle at the top but 404 at the foot, which draws the curtain
            // aside.
            for (int fold = 3; fold >= 0; fold--)
                pen.Cel(Strip(84, 36, (500 + side * (480 - fold * 60), -20), (500 + side * (484 - fold * 34), 140), (500 + side * (488 - fold * 28), 260)),
                    Velvet.Lighter(fold % 2 * .14), 4, 12);
        }
        // The centres lie near y = 262, just below the picture's edge at 260, so little more than
        // the upper halves show. They come last as the nearest thing to the viewer.
        for (int x = 170; x < 860; x += 74) pen.Cel(Oval(x, 262 + pen.Dice.Swing(8), 30, 36), Gloom.Lighter(.1), 3, 4);
    }

    static void PaintGuildTable(Pen pen)
    {
        var stone = Hex(0x6E6A80);
        // Odd rows start half a stone to the left, at -60, so that the joints are staggered.
        for (int row = 0; row < 4; row++)
            for (int x = row % 2 * -60; x < Width; x += 120) pen.Cel(Cut(x, row * 56 - 6, 120, 56), stone.Darker(pen.Dice.Between(0, .2)), 2.5, 5, rim: false);
        pen.Glow(500, 110, 320, Sunlight.Fade(.45));
        pen.Thing(Things.Guild, 500, 108, 200);
        pen.Board(-10, 212, Width + 20, 60, Oak.Light(.4));
        foreach (int side in Sides)
        {
            pen.Thing(Things.Swords, 500 + side * 390, 96, 140);
            pen.Glow(500 + side * 150, 150, 90, Sunlight.Fade(.5));
            pen.Candle(500 + side * 150, 226, 2, 36);
            PutDown(pen, Things.Beer, 500 + side * 262, 234, 116);
        }
    }

    /// <summary>
    /// Ground is the line the thing rests on: size 200 on ground 216 puts the thing at y = 126 and
    /// its shadow at 212. The shadow has to come first so that the thing covers it.
    /// </summary>
    static void PutDown(Pen pen, Action<Pen> thing, double x, double ground, double size)
    {
        pen.GroundShadow(x + 8, ground - 4, size * .5, 12, .7);
        pen.Thing(thing, x, ground - size * .45, size);
    }
}
