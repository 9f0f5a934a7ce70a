/*
 * Paints the people and creatures of the special rooms, and the games they offer. The methods take
 * a pen and paint back to front, often starting with a shadow on the ground. Heights are negative,
 * counted upwards from a floor near y = 0. Those who sit behind a table are drawn in two steps,
 * the body before it and the arms after it. Narrator and Hand are built as a Figure by Composed
 * and then placed by the pen.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

// Those who live in the dungeon, and their games.
partial class SpecialRooms
{
    const int DustySpider = 1;

    /// <summary>
    /// The seed comes from the name, so the same name starts from the same random sequence each
    /// time, and "hand 1" from another one than "hand 2".
    /// </summary>
    static Figure Composed(string name, Action<Figure> draw)
    {
        var figure = new Figure(new Dice($"specialroom {name}"));
        draw(figure);
        return figure;
    }

    /// <summary>He knows how this ends, and offers a drink.</summary>
    static void Narrator(Pen pen)
    {
        pen.GroundShadow(0, -40, 220, 36);
        var face = new FaceFeatures { Race = Race.Human, Skin = 0, Hair = 4, HairColour = 6, Beard = 6, Nose = 5, Ears = 1, Eyes = 4, Mouth = 0, Iris = 1 };
        pen.Figure(Composed("narrator", figure => new BardOutfit(figure, face, 0x3F6A8A)
        {
            Pose = Pose.Stand with { Hand = (-150, -330), Blade = 0 }, InHand = () => At(figure, 170, thing => Things.Mug(thing)), InOtherHand = () => At(figure, 130, thing => Things.Book(thing)),
        }.Draw()), 0, -46, .98);
    }

    /// <summary>
    /// Lifts the thing by half its size, so that its lower edge, not its middle, rests at the hand:
    /// a mug of 170 is centred at y = -85.
    /// </summary>
    static void At(Figure figure, double size, Action<Pen> thing) => figure.Thing(thing, 0, -size * .5, size);

    static void Merchant(Pen pen, bool sellsCurses)
    {
        var (who, cloth) = sellsCurses ? (new FaceFeatures { Race = Race.DarkElf, IsWoman = true, Skin = 1, Hair = 3, HairColour = 6, Eyes = 7, Mouth = 2, Iris = 2, Ears = 1 }, Hex(0x6A3A7A))
            : (new FaceFeatures { Race = Race.Gnome, Skin = 1, Hair = 1, HairColour = 4, Beard = 3, Eyes = 3, Mouth = 7, Ears = 2, Iris = 1 }, Hex(0x2F7F79));
        var sitter = new Sitter(who, cloth) { Hat = sellsCurses ? figure => Hood(figure, cloth) : null };
        // Height of the counter. Sitter, cloth, board and goods are all placed from it, so moving
        // the counter takes this one number.
        double top = sellsCurses ? -190 : -230;
        pen.GroundShadow(0, -30, 330, 40);
        sitter.DrawBody(pen, 0, top - 20, .92);
        pen.Cel(Polygon(4, 2, (-290, top), (290, top), (270, -40), (-270, -40)), Timber, 8);
        // Nine flaps of 64 reach from -288 to 288, just inside the counter's 290. The colour test
        // compares with 0 because -3 % 2 is -1 in C#, so a comparison with 1 would miss the odd
        // flaps on the left.
        for (var i = -4; i <= 4; i++)
            pen.Cel(Smooth(Sharp(i * 64 - 32, top - 10), Sharp(i * 64 + 32, top - 10), (i * 64 + 28, top + 60), (i * 64, top + 84), (i * 64 - 28, top + 60)),
                i % 2 == 0 ? cloth.Lighter(.15) : Hex(0xF0E2C0), 5);
        // Covers the straight upper ends of the flaps. The arms come after it, so that they lie on
        // the board.
        pen.Cel(Polygon(4, 2, (-316, top - 34), (316, top - 34), (316, top + 4), (-316, top + 4)), Timber.Lighter(.2), 7);
        sitter.DrawArms(pen, 0, top - 32, .92);
        Action<Pen>[] goods = sellsCurses ? [Things.Skull, thing => Things.Flask(thing, Hex(0x9AE050)), Things.Mask] : [Things.Potion, Things.Clover, Things.Shield];
        for (var i = 0; i < goods.Length; i++) pen.Thing(goods[i], (i == 0 ? -230 : i == 1 ? 6 : 232), top - 74, 100);
    }

    /// <summary>
    /// The outline climbs over the head to y = -136 and returns lower down, by way of y = -70,
    /// which leaves the face open.
    /// </summary>
    static void Hood(Figure figure, SKColor cloth) =>
        figure.Part(figure.Smooth((-104, 76), (-116, -20), (-76, -106), (0, -136), (76, -106), (116, -20), (104, 76), (84, 20), (62, -44), (0, -70), (-62, -44), (-84, 20)), cloth.Darker(.2));

    /// <param name="isShowing">He raises an arm, at whose end a hand is put.</param>
    static void Gambler(Pen pen, bool isShowing) => pen.At(isShowing ? -29 : 0, 0, () =>
    {
        var gambler = isShowing ? TavernFolk.FerroWith((332, -230)) : TavernFolk.Ferro;
        pen.GroundShadow(0, -40, 240, 36);
        double table = -250;
        gambler.DrawBody(pen, 0, table - 10, .92);
        pen.Cel(Polygon(2, 1.4, (-34, table), (34, table), (46, -90), (100, -44), (-100, -44), (-46, -90)), Timber, 7);
        // The cloth on top is 16 narrower on each side and 12 higher, so a rim of wood stays
        // visible.
        pen.Cel(Blob(0, table + 6, 236, 52, 1, .006, 16), Timber.Lighter(.1), 7);
        pen.Cel(Blob(0, table - 6, 220, 44, 1, .006, 16), Hex(0x3F8A5A), 5);
        gambler.DrawArms(pen, 0, table - 16, .92);
    });

    /// <summary>Rock, paper, scissors.</summary>
    static void Hand(Pen pen, int sign) => pen.Figure(Composed($"hand {sign}", figure =>
    {
        var skin = Hex(PlayerHead.SkinColours[(int)Race.DarkElf][2]);
        figure.Part(figure.Tube((0, 130, 44), (0, 60, 40)), SKColors.White);
        // Number of stretched fingers: sign 2, paper, has four, sign 3, scissors, has two, and any
        // other number makes a fist.
        int straight = sign switch { 2 => 4, 3 => 2, _ => 0 };
        for (var finger = 3; finger >= 0; finger--)
        {
            // The roots lie at x = -48, -16, 16 and 48. For scissors the first two fingers lean by
            // -39 and -13, wide enough to read as blades; for paper the lean runs from -13.5 to
            // 13.5.
            double x = -48 + finger * 32, lean = (finger - 1.5) * (sign == 3 ? 26 : 9);
            if (finger < straight) figure.Part(figure.Tube((x, 10, 19), (x + lean * .6, -60, 18), (x + lean, -120, 15)), skin);
        }
        figure.Part(figure.Slab(30, (-66, -34), (66, -34), (60, 66), (-60, 66)), skin);
        // Bent fingers come after the palm, as they lie in front of it, while the stretched ones
        // came before it so that it hides their roots.
        for (int finger = straight; finger < 4; finger++) figure.Part(figure.Tube((-48 + finger * 32, -30, 18), (-46 + finger * 31, 16, 17)), skin, ink: 5);
        // For paper the thumb stands out to the side; otherwise it folds across the palm, last of
        // all, over the bent fingers.
        figure.Part(sign == 2 ? figure.Tube((-54, 40, 18), (-96, 0, 17), (-112, -40, 14)) : figure.Tube((-58, 42, 19), (-20, 30, 18), (16, 26, 15)), skin);
    }), 0, -150, .98);

    static void WheelStand(Pen pen)
    {
        pen.GroundShadow(0, -24, 140, 20);
        foreach (int side in Sides) pen.Cel(Polygon(side, 2, (-20, -640), (20, -640), (side * 120 + 22, -26), (side * 120 - 22, -26)), Timber, 7);
        pen.Cel(Polygon(4, 2, (-92, -210), (92, -210), (98, -170), (-98, -170)), Timber.Lighter(.15), 6);
        pen.Cel(Blob(0, -640, 30, 30), Gold, 6);
    }

    static void WheelStop(Pen pen)
    {
        pen.Cel(Smooth(Sharp(-150, -186), (0, -170), Sharp(150, -186), (120, -110), (34, -70), Sharp(0, -12), (-34, -70), (-120, -110)), Hex(0xD8402E), 8);
        pen.Cel(Blob(0, -130, 30, 30), Gold, 6);
    }

    /// <summary>Five fields, clockwise from the top: nothing much, an item, gold, trouble, a better item.</summary>
    static void Wheel(Pen pen, int variant) => pen.At(0, -310, () =>
    {
        uint[][] colours = [[0x5A7AC8, 0xE8D8B0], [0xC8504A, 0xF0DCA0], [0x7A4AA8, 0xE0D0F0]];
        // The order is clockwise from the top, 72 degrees each, so it decides which prize stands
        // where. With another number of prizes, the 72 below must change too.
        Action<Pen>[] prizes = [Things.Splinter, Things.Boots, Things.CoinPile, Things.Skull, Things.Armor];
        pen.Cel(Blob(0, 0, 300, 300, 1, .004, 18), Timber, 9);
        for (var field = 0; field < prizes.Length; field++)
            pen.At(0, 0, field * 72, 1, 1, () =>
            {
                double half = Math.PI / prizes.Length;
                // Two colours take turns, but with five fields the last and the first would be
                // alike side by side, so field 4 is always gold. Variants repeat after three: 4
                // looks like 1. They count from 1, as 0 would give index -1.
                var colour = field == 4 ? Hex(0xF0C042) : Hex(colours[(variant - 1) % 3][field % 2]);
                pen.Cel(Smooth(Sharp(0, 0), Sharp(-Math.Sin(half) * 268, -Math.Cos(half) * 268), (0, -268), Sharp(Math.Sin(half) * 268, -Math.Cos(half) * 268)), colour, 6);
                pen.Thing(prizes[field], 0, -180, 120);
            });
        pen.Cel(Blob(0, 0, 44, 44, 2, .01), Gold, 7);
    });

    static void Spider(Pen pen)
    {
        // The thread ends at y = -520, inside the spider's rectangle, and is drawn first so that
        // the body can cover its end.
        pen.Stroke(Curve(false, (0, -705), (0, -520)), 6, Hex(0xF0F0FF));
        Bestiary.Create(DustySpider).DrawIn(pen.Canvas, new SKRect(-380, -640, 380, -30), ground: false);
    }

    static void Caught(Pen pen, int number)
    {
        // The catch repeats after three: 1 is a coin, 2 a potion, 3 a ring, and 4 a coin again.
        // The threads are drawn over it, so it looks wrapped up.
        pen.Thing(new Action<Pen>[] { Things.Coin, Things.Potion, Things.Ring }[(number - 1) % 3], 0, -68, 104);
        foreach (int y in (ReadOnlySpan<int>)[-96, -66, -36]) pen.Stroke(Curve(false, (-54, y + 10), (0, y - 6), (54, y + 8)), 4, SKColors.White.Fade(.85));
    }

    static void Auction(Pen pen, bool isSold)
    {
        pen.GroundShadow(0, -40, 360, 50);
        foreach (int side in Sides) pen.Cel(Polygon(side, 2, (side * 30 - 16, -940), (side * 30 + 16, -940), (side * 230 + 18, -50), (side * 230 - 18, -50)), Timber, 7);
        pen.Cel(Polygon(5, 2, (-250, -850), (250, -850), (250, -320), (-250, -320)), Gold, 9);
        pen.Cel(Polygon(5, 1, (-206, -806), (206, -806), (206, -364), (-206, -364)), isSold ? Hex(0x4A3A5A) : Hex(0xBFE0F0), 6);
        // Both things are centred at y = -585, the middle of the inner field from -806 to -364.
        if (!isSold) pen.Thing(Things.Chalice, 0, -585, 380);
        else pen.Thing(Things.Check, 0, -585, 320);
        pen.Cel(Polygon(6, 2, (-276, -326), (276, -326), (276, -284), (-276, -284)), Timber.Lighter(.2), 7);
        // Once sold, the hammer is turned by 60 and moved 40 inwards, as if it had just come down.
        pen.Thing(Things.Hammer, isSold ? 210 : 250, -200, 230, isSold ? 60 : 0);
    }
}
