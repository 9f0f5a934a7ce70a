/*
 * Paints the rear view of the wagon straight on the pen, in sheet coordinates, with Draw as the
 * way in. It works from sky to foreground, so later calls cover earlier ones. The wheels come
 * before the keep and the deck beam after it, which hides the joint between them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The traveling dungeon from behind: a keep on wheels with a brick under one of them. The portal turns in its back door.</summary>
sealed class WagonScene(Pen pen) : Scenery(pen)
{
    public static readonly SKSizeI Size = new(1000, 1328);

    const double Middle = 500, Deck = 850;

    static readonly SKColor Meadow = Hex(0x6FA848), Track = Hex(0xC9A468), Keep = Hex(0x9A92B0);

    public void Draw()
    {
        Pen.Heaven(Size.Width, Size.Height, 760);
        foreach (var (x, y) in new[] { (90, 200), (880, 130), (940, 440) }) Pen.Cloud(x, y, 320, x);
        Ball(160, 900, 520, 230, Meadow.Light(.8));
        Ball(880, 930, 520, 230, Meadow.Light(.4));
        Ball(Middle, 1200, 900, 380, Meadow);
        // The track runs on to y = 1400, past the sheet's 1328, so its lower edge is not seen.
        Solid(Poly((330, 880), (670, 880), (980, 1400), (20, 1400)), Track);
        Shadow(Middle, 1030, 290);
        Twice(DrawWheel, Middle);
        // Only the right wheel, mirrored to x = 790, gets a brick, so this stays outside Twice.
        Block(838, 1052, 110, 52, Brick);
        DrawKeep();
        // Reaches from 844 to 900 and so covers the wall's foot at 850.
        Block(Middle, Deck + 50, 720, 56, Timber);
        foreach (int side in Sides) Ladder((Middle + side * 46, 1060), (Middle + side * 40, Deck + 20), 44);
        Toadstool(70, 1090, 1.2, Crimson);
        Fern(950, 1120, 1.1, Meadow.Shade(.8));
    }

    void DrawWheel()
    {
        Block(Middle - 290, 1040, 86, 300, Timber.Shade(.7), 40);
        // The studs start at 920 because the deck beam hides the wheel down to 900.
        foreach (int y in (int[])[920, 960, 1000]) Dot(Middle - 290, y, 9, Steel);
    }

    void DrawKeep()
    {
        Pen.Chimney(700, 330, 54, 120, Stone);
        // The merlons reach 20 below the wall's top at 330, and the wall painted next covers their
        // feet.
        foreach (int x in (int[])[240, 370, 500, 630, 760]) Stonework(Slab(x, 350, 90, 90), Keep);
        var wall = Slab(Middle, Deck, 620, 520);
        Stonework(wall, Keep, 84);
        Pen.Rounding(wall, .7);
        Stonework(Arch(Middle, Deck, 350, 400), Keep.Light(.8), 56);
        Hole(Arch(Middle, Deck, 270, 360), Gloom, SkyBlue.Shade(1));
        Skull(Middle, 420, 1, frown: 10);
        Hole(Arch(258, 640, 84, 120), Gloom, Cool, () => Eyes(258, 590, 15, Gloom, .3, 12));
        Pane(742, 640, 84, 120, Lamplight);
        Washing((810, 400), (1040, 520), 30, Snow, Crimson);
        Chain((200, 720), (320, 740), 40);
        Pen.Flag(240, 262, Crimson, 2);
    }
}
