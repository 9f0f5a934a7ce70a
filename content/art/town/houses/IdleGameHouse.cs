/*
 * Paints a house with a four-digit counter on its front, gears on its roof and a chute that drops
 * coins. Draw works from the back forwards: chimney, walls, counter, roof, then gears and chute
 * over the finished house. The helpers use fixed coordinates instead of asking the house for them,
 * so a change to its width or height means moving them by hand.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Where the arena is managed: a counting machine that runs whether somebody watches or not.</summary>
sealed class IdleGameHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2136, 966, .86);

    public override SKRect Box => new(-41, -441, 383, 46);

    public override void Draw(Pen pen)
    {
        var house = new House(131) { Width = 240, Depth = 130, WallHeight = 138, RoofHeight = 104, Flare = .07, Sag = 8, Overhang = 20 };
        var wall = Hex(0xD9A88A);
        pen.Footing(house);
        pen.Chimney(214, -168, 34, 116, Hex(0x8A6A5E), true);
        pen.Wall(house.Side, wall);
        pen.GableWall(house, wall);
        pen.Stones(house.Side, Hex(0xB5705A), 6, 4, .45);
        pen.UnderEaves(house.Side, .82);
        pen.Wall(house.Front, wall);
        pen.Stones(house.Front, Hex(0xB5705A), 7, 10, .45);
        pen.UnderEaves(house.Front);
        pen.Door(house.Front, .80, 58, 88, Hex(0x6A4A7A));
        DrawCounter(pen);
        pen.Shingles(house.Roof, Hex(0x7A5A6E), 6, 10);
        pen.VergeBoards(house, Wood);
        DrawGears(pen);
        DrawChute(pen);
        pen.FootGrass(house, 5);
    }

    static void DrawCounter(Pen pen)
    {
        pen.Cel(RoundBox(22, -116, 122, 42, 6), Gold, 5, 5);
        for (int i = 0; i < 4; i++)
        {
            // Drums are 24 wide and 27.5 apart, which leaves gaps of 3.5; the last ends at 135.5,
            // inside the panel's right edge of 144. The digit's x is 12 past the drum's left edge,
            // its middle. The string needs a character for each pass, or the index runs out of
            // range.
            var drum = RoundBox(29 + i * 27.5, -109, 24, 28, 3);
            pen.Ink(drum, 2.4);
            pen.Fill(drum, Hex(0xFBF1D8));
            pen.Text("0427"[i].ToString(), 41 + i * 27.5, -87, 25, Ink);
        }
    }

    static void DrawGears(Pen pen)
    {
        pen.Thing(Things.Gear, 74, -214, 132, 8);
        pen.Thing(Things.Gear, 150, -246, 84, 20);
        // The coin shares the large gear's centre and comes last, so it reads as the hub; move
        // both together.
        pen.Thing(Things.Coin, 74, -214, 52);
    }

    static void DrawChute(Pen pen)
    {
        // The funnel narrows from 58 to 26 about x = 75, which is also where the falling coin
        // hangs.
        pen.Cel(Polygon(4, 1, (46, -62), (104, -62), (88, -38), (62, -38)), Hex(0x8E9BB0), 4.6, 5);
        pen.Thing(Things.Coin, 75, -24, 22);
        pen.GroundShadow(78, 10, 62, 12);
        pen.Thing(Things.CoinPile, 60, -2, 62);
        pen.Thing(Things.CoinPile, 96, 2, 52);
    }
}
