/*
 * Draws furniture that stands with its foot near y 0 and rises into negative y: a changing booth,
 * a coffin and an auction desk. Booth and auction switch state by a flag, while the coffin has one
 * method for the shut state, chained or not, and another for the open one. Both coffin methods
 * share Bier, Lid and the Casket outline. Pieces are painted from back to front, so the order of
 * calls decides what hides what.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What holds an item in a side room, before and after it is taken. Each stands on the origin.</summary>
sealed class Cabinets(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Ebony = Hex(0x5A3A44), Satin = Hex(0xB0385C), Sand = Hex(0xC8B090);

    /// <summary>The feet under the curtain turn out to be empty boots.</summary>
    public void ChangingRoom(bool isOpen)
    {
        Shadow(0, 0, 250);
        Part(Box(-250, -760, 250, 0), Teal.Darker(.15));
        // The inside is painted in both states; when shut, the curtain covers all of it but the
        // strip below -140.
        Plane(Box(-200, -700, 200, -16), Pitch.Mix(Violet, .3), () =>
        {
            Pen.Glow(20, -400, 380, Lamplight.Fade(isOpen ? .7 : .2));
            Part(Disc(90, -470, 86, 150), Brass);
            Vessel(Disc(90, -470, 66, 128), Glass, () => Line(4, Sharp(60, -590), Sharp(104, -490), Sharp(70, -450), Sharp(110, -350)));
            Cord(Steel.Colour, 6, (-30, -690), Sharp(-30, -620), Sharp(-110, -560), Sharp(50, -560), Sharp(-30, -620));
            Striped(Poly((-96, -566), (36, -566), (56, -400), (-16, -400), (-30, -460), (-44, -400), (-116, -400)), White, Pink, 14);
        });
        foreach (int side in Sides) Pen.Thing(Things.Boot, side * 74 + 20, -84, 150, 0, side < 0);
        // Both outlines end at -140, which leaves the boots in view. The open one is gathered to
        // the left and narrowest near -360, where the gold cord holds it.
        var curtain = isOpen ? Poly((-206, -700), (-90, -700, 40), (-170, -360, 10), (-130, -140), (-206, -140)) : Poly((-206, -700), (206, -700), (210, -140, 12), (-210, -140));
        Striped(curtain, Red, Cream, isOpen ? 12 : 34);
        if (isOpen) Cord(Gold, 12, (-214, -370), (-160, -350));
        Part(Poly((-290, -740), (0, -900, 16), (290, -740), (290, -690), (-290, -690)), Teal);
        Pen.Thing(Things.Armor, 0, -786, 130);
        Cord(Rope, 14, (240, -560), (290, -560));
        Striped(Tube((286, -556, 22), (300, -440, 20), (340, -410, 20)), Yellow, Green, 16, 80);
    }

    public void Coffin(bool isLocked)
    {
        Bier();
        At(0, -70, -3, 1, () =>
        {
            Part(Casket.Moved(24, 0), Ebony.Darker(.3));
            Lid();
            if (!isLocked) return;
            // Each chain runs from one edge of the lid to the opposite edge lower down. They cross
            // at about -284, where the lock covers them.
            foreach (int side in Sides) Chain((side * 196, -500), (-side * 140, -130), 40);
            Pen.Thing(Things.Lock, 0, -280, 190);
        });
    }

    /// <summary>The tenant is out, and has left his nightcap.</summary>
    public void OpenCoffin()
    {
        Bier();
        // Painted before the coffin, so that the lid stands behind it.
        At(230, -20, 5, .94, Lid);
        At(0, -70, -3, 1, () =>
        {
            Part(Casket, Ebony);
            // The outline shrinks toward its foot at y 0, so only the lift of 28 leaves a rim
            // there too.
            Part(Casket.Moved(0, -28, 0, .84, .92), Satin, () =>
            {
                // Nine rows of four, every other row shifted by 40; the whole-number division i /
                // 4 picks the row. Dot 5 is in row 1, column 1: x is 80 - 140 + 40 = -20 and y is
                // -136.
                for (int i = 0; i < 36; i++) Dot(i % 4 * 80 - 140 + i / 4 % 2 * 40, i / 4 * -76 - 60, 7, Satin.Darker(.4));
                Pen.Glow(0, -120, 240, Yellow.Fade(.7));
            });
            Part(Box(-96, -660, 96, -540, 40), White);
            Striped(Tube((-10, -570, 50), (50, -610, 30), (100, -540, 8)), Blue, White, 14, 40);
            Bit(Puff(104, -520, 22, 22, 2), White);
            Pen.Thing(Things.CoinPile, 0, -110, 190);
        });
    }

    /// <summary>A toad with a gavel, and the lot under its cloth.</summary>
    public void Auction(bool isSold)
    {
        Shadow(0, 0, 320);
        At(-150, 0, () => Auctioneer(isSold));
        At(220, 0, () =>
        {
            Striped(Taper(-290, 66, -30, 76), Sand, Sand.Shade(.5), 12);
            foreach (int y in (int[])[-320, -40]) Part(Box(-106, y, 106, y + 44), Sand);
            if (isSold) Part(Smooth(Sharp(-110, -320), (-50, -366), (60, -356), Sharp(124, -310), (130, -170), Sharp(80, -130), (50, -290)), Satin);
            else Part(Poly((-144, -286, -10), (-112, -560, 10), (116, -540, -10), (146, -290, 14), (50, -270, 12), (-50, -272, 12)), Satin, () =>
                Pen.Text("?", 4, -356, 190, Yellow));
            foreach (int side in Sides) Pen.Spark(side * 130, -610 + side * 30, 34, White);
        });
    }

    /// <summary>
    /// Foot at y 0, head at -780, widest at -560. The chain ends and the skull and clock on the lid
    /// are placed to suit these numbers and do not follow a change here.
    /// </summary>
    Shape Casket => Poly((-110, -780), (110, -780), (206, -560), (124, 0), (-124, 0), (-206, -560));

    void Lid()
    {
        Striped(Casket, Ebony.Lighter(.12), Ebony, 36);
        Pen.Stroke(Casket.Moved(0, -34, 0, .82, .91), 9, Gold);
        Pen.Thing(Things.Skull, 0, -600, 170);
        At(10, -430, 8, 1, () => Part(Box(-66, -44, 66, 44), Cream, () => Pen.Thing(Things.Clock, 0, 0, 72)));
    }

    void Bier()
    {
        Shadow(0, 0, 270);
        Part(Box(-290, -44, 290, 10), Stone.Shade(.4));
        Part(Box(-220, -90, 220, -40), Stone);
        // The first candle stands on the ledge of the lower slab; the second, left of -300, is
        // past the slab's end at -290 and gets the ground.
        foreach (var (x, size) in new[] { (-258, 3.4), (-320, 2.4) }) Pen.Candle(x, x < -300 ? 10 : -42, size, 40);
    }

    void Auctioneer(bool isSold)
    {
        Part(Disc(0, -420, 150, 130), Night.Lighter(.15), () => Fill(Poly((-60, -540), (60, -540), (0, -360)), White));
        foreach (int side in Sides) Part(Disc(side * 66, -664, 54), Green);
        Part(Disc(0, -580, 156, 96), Green);
        foreach (int side in Sides) Eye(side * 66, -666, 36, (.7, .2), isSold ? .1 : .45, Green);
        Mouth(Smooth(Sharp(-100, -586), (0, -580), Sharp(100, -590), (0, isSold ? -550 : -506)));
        foreach (int side in Sides) Bit(Poly((0, -476), (side * 62, -504), (side * 62, -448)), Red);
        Part(Taper(-360, 170, 0, 140), Timber, () => Pen.Stroke(Box(-96, -290, 96, -60), 8, Timber.Darker(.35)));
        Pen.Thing(Things.Scales, 0, -176, 150);
        Part(Box(-196, -392, 196, -346), Timber.Lighter(.2));
        // The turn is about the hand, where the handle starts: raised at -20, nearly flat at -80
        // once sold.
        At(isSold ? -70 : -150, -450, isSold ? -80 : -20, 1, () =>
        {
            Part(Box(-11, -170, 11, 10), Timber.Lighter(.3));
            Part(Box(-66, -216, 66, -146, 18), Timber, () => Pen.Box(-16, -220, 32, 80, Gold));
            Part(Disc(0, 0, 34), Green);
        });
    }
}
