/*
 * Paints the wagon on its fairground through three overrides, for what lies behind, the wagon
 * itself and what lies in front. Two sets of coordinates are in use. The wagon is drawn around its
 * own x = 0 with the ground at y = 0, so Twice mirrors it without an axis. Surroundings and
 * foreground use the coordinates of the whole ground and have to pass Middle as the axis.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The traveling dungeon: a keep on cart wheels, pitched on a fairground at dusk.</summary>
sealed class WagonSite(Pen pen) : DungeonSite(pen)
{
    /// <summary>The upright view before its door, in which the screen lets a portal turn.</summary>
    public static readonly SKSizeI CloseUp = new(1000, 1328);

    const double Deck = -200, WheelRadius = 122;

    static readonly SKColor Keep = Hex(0xA89CBC), Meadow = Hex(0x6E9A4E), Track = Hex(0xD2A870), Far = Hex(0x7A5A8E), Plum = Hex(0x7A3E8E);

    public override SKColor Land => Meadow;

    /// <summary>
    /// The shift brings Middle to the centre of the view after scaling: were Middle 1000, it would
    /// be 500 - 1100 = -600, and 1000 * 1.1 - 600 = 500.
    /// </summary>
    public void DrawCloseUp() => Pen.Sized(CloseUp.Width / 2 - Middle * 1.1, 0, 1.1, DrawGround);

    public override void DrawLandmark()
    {
        // The dark far wheels come first, so that keep and beam cover their upper parts.
        Twice(() => Ball(-190, -128, 96, Gloom.Mix(Timber, .3)));
        DrawKeep();
        Twice(DrawTurret);
        DrawDoor();
        // The beam's top at -204 hides the feet of wall, turrets and door at -200, so it follows
        // them. The near wheels come later still and stand before it.
        Woodwork(Slab(0, Deck + 66, 780, 70), Crimson, 65);
        Block(0, Deck + 10, 810, 24, Gold);
        Twice(DrawWheel);
        Block(-372, 6, 74, 40, Brick);
        Steps(6, 250, 6, Timber.Light(.4), 34, 12);
    }

    protected override void DrawSurroundings()
    {
        Air(Hex(0x3A3278), Hex(0xB86A9A), Hex(0xFFC27A));
        Stars(40);
        Orb(1330, 130, 46, Sunlight);
        Hills(760, 150, Far.Light(.8));
        Hills(830, 90, Far);
        Earth(Meadow.Light(.6), Meadow.Shade(1.4));
        Fill(Smooth(Sharp(700, 880), Sharp(1300, 880), (1340, 1040), Sharp(1700, Height), Sharp(300, Height), (660, 1040)), Track);
        Twice(() => Mark(Track.Shade(.8), 18, (750, 910), (730, 1100), (560, Height)), Middle);
        Tufts(Meadow.Shade(1.6));
        // A larger tent also stands lower, and so looks nearer: size 1.1 is at y = 894, size 1.9
        // at 926. The larger ones come later in the list and cover the smaller.
        foreach (var (x, size, colour) in new[] { (420, 1.1, Sea), (1590, 1.2, Brick), (130, 1.9, Plum), (1880, 1.8, Sea) })
            Pen.Tent(x, 850 + size * 40, size, colour, x);
    }

    protected override void DrawForeground()
    {
        Twice(() => Pen.Bunting(-20, 250, 690, 330, 90, 11, 1.8), Middle);
        Twice(() => Pen.StreetLamp(250, 1150, 2), Middle);
        Shine(Middle, 980, 380, SkyBlue, .25, .3);
        // Position, turn and colour come from the site's Dice, so the tickets fall anew within 620
        // to 1380 across and 960 to 1340 down.
        for (int ticket = 0; ticket < 16; ticket++)
            At(Dice.Between(620, 1380), Dice.Between(960, 1340), 1, Dice.Swing(40), () => Block(0, 0, 34, 18, Dice.Pick(Tongue, Ivory, Gold), 2));
        Toadstool(70, 1290, 1.4, Crimson);
        Fern(1930, 1320, 1.5, Meadow.Shade(1.2));
    }

    void DrawKeep()
    {
        Pen.Chimney(150, -620, 46, 100, Stone);
        foreach (int x in (int[])[-165, -55, 55, 165]) Stonework(Slab(x, -590, 74, 66), Keep);
        var wall = Slab(0, Deck, 560, 400);
        Stonework(wall, Keep, 76);
        Pen.Rounding(wall, .7);
    }

    void DrawTurret()
    {
        var turret = Slab(-290, Deck, 150, 400);
        Stonework(turret, Keep.Light(.4), 56);
        Pen.Rounding(turret);
        // The flag comes before the roof, whose tip at -740 then hides the pole's foot at -730.
        Pen.Flag(-290, -730, Gold, 1.1);
        var roof = Poly((-392, -580, -10), (-290, -740, -10), (-188, -580));
        Solid(roof, Ivory, () =>
        {
            // Three red wedges start at -392, -310 and -228 and meet in the tip. Each is 41 wide
            // in steps of 82, which leaves ivory stripes of the same width.
            for (int x = -392; x < -200; x += 82) Fill(Poly((-290, -740), (x + 41, -570), (x, -570)), Crimson);
        });
        Hole(Arch(-290, -410, 84, 120), Lamplight, Ember, () =>
        {
            Fill(Blob(-290, -428, 38, 56, Seed), Gloom);
            Eyes(-290, -454, 13, Gloom, .3, 12, (.7, .2));
        });
        Block(-290, -396, 108, 18, Timber);
    }

    void DrawDoor()
    {
        Solid(Arch(0, Deck, 316, 346), Plum);
        Hole(Arch(0, Deck, 240, 306), Gloom, SkyBlue, () => Shine(0, -330, 150, Snow, .5));
        // Ten lamps sit on a half circle around (0, -388). Its radius of 139 is the middle between
        // the opening's 120 and the frame's 158. The sine is subtracted because y grows downwards.
        for (int degrees = 0; degrees <= 180; degrees += 20)
            Orb(Math.Cos(double.DegreesToRadians(degrees)) * 139, -388 - Math.Sin(double.DegreesToRadians(degrees)) * 139, 10, Lamplight);
        // Continues the arch down both posts from its lowest lamps at -388, in steps of 50, close
        // to the spacing on the curve.
        foreach (int y in (int[])[-338, -288, -238]) Twice(() => Orb(139, y, 10, Lamplight));
        Skull(0, -580, .95, frown: 10, glow: Ember);
        At(8, -618, 1, 10, () =>
        {
            Block(0, 0, 68, 70, Iron.Shade(1));
            Block(0, -6, 72, 18, Crimson, 2);
            Block(0, 6, 116, 14, Iron.Shade(1));
        });
    }

    /// <summary>
    /// The hub lies one radius above y = 0, so the wheel touches the ground.
    /// </summary>
    void DrawWheel() => At(-268, -WheelRadius, 1, () =>
    {
        // Each bar runs through the hub, so five of them at 36 degrees make ten spokes. The rims
        // follow and cover their ends.
        for (int spoke = 0; spoke < 5; spoke++) At(0, 0, 1, spoke * 36 + 10, () => Rod(Gold, 13, (10 - WheelRadius, 0), (WheelRadius - 10, 0)));
        Pen.Cord(Oval(0, 0, WheelRadius - 8, WheelRadius - 8).Path, 36, 26, Iron);
        Pen.Cord(Oval(0, 0, WheelRadius - 20, WheelRadius - 20).Path, 22, 15, Timber.Light(.6));
        Ball(0, 0, 28, Crimson);
        Ball(0, 0, 11, Steel);
    });
}
