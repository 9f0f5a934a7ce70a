/*
 * Draws the people who trade or play in the side rooms: a guide, two shopkeepers and a gambler,
 * along with the separate hand the gambler shows. The two shops differ in the keeper, colours and
 * goods they pass to Booth, which builds the stall. Booth and Gambler paint the sitter in two
 * steps, body first and arms after the furniture, so that he sits behind the counter or table with
 * his arms on top. Hand stands apart: it is static and returns a figure, which the caller places
 * with its own pen.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Those who wait in a side room to do business. Each stands on the origin.</summary>
sealed class Stalls(Pen pen) : Stagecraft(pen)
{
    const int Counter = -250, Paper = 2, Scissors = 3;

    static readonly SKColor Poison = Hex(0x9AE050), Nightshade = Hex(0x6A3A7A);

    /// <summary>Rock, paper or scissors, from 1.</summary>
    public static Figure Hand(int sign)
    {
        var figure = new Figure(new Dice($"specialroom hand {sign}"));
        var skin = Hex(PlayerHead.SkinColours[(int)Race.DarkElf][2]);
        figure.Part(figure.Tube((0, 104, 42), (0, 60, 40)), SKColors.White);
        // The number of stretched fingers; the rest are folded, so the two loops below share out
        // four between them. A sign other than paper or scissors gives a fist.
        int straight = sign switch { Paper => 4, Scissors => 2, _ => 0 };
        for (int finger = straight - 1; finger >= 0; finger--)
        {
            double x = -48 + finger * 32;
            // Two fingers lean -28 and 28 for scissors, a wide V. The four of paper lean from
            // -13.5 to 13.5, a slight fan.
            double lean = sign == Scissors ? (finger - .5) * 56 : (finger - 1.5) * 9;
            figure.Part(figure.Tube((x, 10, 19), (x + lean * .6, -60, 18), (x + lean, -120, 15)), skin);
        }
        // The palm goes over the roots of the stretched fingers but under the folded ones, which
        // lie across it.
        figure.Part(figure.Slab(30, (-66, -34), (66, -34), (60, 66), (-60, 66)), skin);
        for (int finger = straight; finger < 4; finger++) figure.Part(figure.Tube((-48 + finger * 32, -30, 18), (-46 + finger * 31, 16, 17)), skin, ink: 5);
        // The thumb comes last: stretched out to the side for paper, otherwise laid across the
        // palm over the folded fingers.
        figure.Part(sign == Paper ? figure.Tube((-54, 40, 18), (-96, 0, 17), (-112, -40, 14)) : figure.Tube((-58, 42, 19), (-20, 30, 18), (16, 26, 15)), skin);
        return figure;
    }

    /// <summary>The guide, with a drink of his own mixing.</summary>
    public void Narrator()
    {
        Shadow(0, 0, 260);
        Pen.Barrel(240, -10, 2.2);
        Pen.Thing(thing => Things.Flask(thing, Poison), 250, -300, 150, 8);
        Pen.Figure(Hosts.Toasting(), -20, 10, 1.05);
    }

    public void GiftShop() => Booth(
        new(new() { Race = Race.Gnome, Skin = 1, Hair = 1, HairColour = 4, Beard = 3, Eyes = 3, Mouth = 7, Ears = 2, Iris = 1 }, Sea) { Apron = Cream }, Teal, Cream,
        Things.Potion, Things.Clover, Things.Gift, Things.Heart);

    public void MishapShop() => Booth(
        new(new() { Race = Race.DarkElf, IsWoman = true, Skin = 1, Hair = 3, HairColour = 6, Eyes = 7, Mouth = 2, Iris = 2, Ears = 1 }, Nightshade) { Hat = Hood }, Nightshade, Poison,
        Things.Skull, thing => Things.Flask(thing, Poison), Things.Doll, Things.Mask);

    /// <param name="isShowing">He raises an arm, at whose end the game puts a hand.</param>
    public void Gambler(bool isShowing)
    {
        // The foot of the table below is written out in numbers centred on 10, so a change of Seat
        // must be carried over to it by hand.
        const int Table = -210, Seat = 10;
        var gambler = isShowing ? TavernFolk.FerroWith((324, -236)) : TavernFolk.Ferro;
        Shadow(Seat, 0, 200);
        Part(Box(Seat - 14, -420, Seat + 14, 0), Timber);
        Part(Spiked(Seat, -520, 290, 16, .88), Red);
        Plane(Disc(Seat, -520, 232), Yellow, () => Pen.Glow(Seat, -520, 260, Warm));
        foreach (var lamp in Circle(Seat, -520, 246, 16)) Bit(Disc(lamp.X, lamp.Y, 11), White);
        gambler.DrawBody(Pen, Seat, Table - 10, 1);
        Part(Poly((-30, Table), (50, Table), (56, -60), (130, 0), (-110, 0), (-36, -60)), Timber);
        Part(Disc(Seat, Table + 30, 300, 66), Timber.Lighter(.1));
        Plane(Disc(Seat, Table + 18, 276, 50), Green.Darker(.2));
        // The arms have to follow the table top, or it would hide them; the body was painted
        // before it for the opposite reason.
        gambler.DrawArms(Pen, Seat, Table - 16, 1);
        Part(Blob(-200, Table, 52, 42, 4, .2), Stone);
        Pen.Thing(Things.Scroll, Seat, Table + 24, 100, 40);
        Pen.Thing(Things.Scissors, 210, Table + 6, 110, 70);
    }

    /// <summary>
    /// The outline runs up round the head and back along an inner edge, a horseshoe open at the
    /// bottom that leaves the face free.
    /// </summary>
    static void Hood(Figure figure) => figure.Part(
        figure.Smooth((-104, 76), (-116, -20), (-76, -106), (0, -136), (76, -106), (116, -20), (104, 76), (84, 20), (62, -44), (0, -70), (-62, -44), (-84, 20)), Nightshade.Darker(.2));

    /// <param name="goods">Two on the counter, two under the awning.</param>
    void Booth(Sitter keeper, SKColor cloth, SKColor stripe, params Action<Pen>[] goods)
    {
        const int Hem = -790;
        Shadow(0, 0, 300);
        Plane(Box(-300, Hem, 300, Counter), cloth.Darker(.55), () => Pen.Glow(0, -520, 340, stripe.Fade(.45)));
        foreach (int side in Sides) Part(Box(side * 300 - 16, Hem, side * 300 + 16, Counter), Timber);
        keeper.DrawBody(Pen, 0, Counter - 10, 1);
        Striped(Taper(Counter, 310, 0, 290), Timber, Timber.Darker(.15), 44);
        Part(Drips(-316, Counter, 316, Counter + 50, 60, 90), cloth);
        Part(Box(-346, Counter - 30, 346, Counter + 12), Timber.Lighter(.25));
        keeper.DrawArms(Pen, 0, Counter - 34, 1);
        // Goods 0 and 1 stand on the counter, 2 and 3 hang, each pair in the order of Sides. Fewer
        // than four would throw here, and a fifth would be ignored.
        foreach (var (i, side) in Sides.Index())
        {
            Pen.Thing(goods[i], side * 246, Counter - 90, 136);
            // The rope ends at -640, within the upper part of the article hung at -610, which is
            // painted over it.
            Line(Rope, 5, (side * 226, Hem), (side * 226, -640));
            Pen.Thing(goods[i + 2], side * 226, -610, 110, side * 8);
        }
        // Nine strips widen from 62 at the top to 80 at the hem, so the awning flares from 558 to
        // 720. Coming after the ropes, it covers their upper ends. Comparing the remainder with 0
        // keeps the colours alternating for negative i too, where it is -1.
        for (int i = -4; i <= 4; i++)
            Part(Smooth(Sharp(i * 62 - 31, Hem - 140), Sharp(i * 62 + 31, Hem - 140), (i * 80 + 40, Hem), (i * 80, Hem + 44), (i * 80 - 40, Hem)), i % 2 == 0 ? cloth.Lighter(.15) : stripe);
        Part(Disc(0, -96, 76), Cream);
        At(0, -96, 0, .7, new PanelFittings(Pen).Key);
    }
}
