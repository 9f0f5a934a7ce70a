/*
 * Paints the chapel that stands behind both the throne and the basin, in units of a background
 * 1000 wide and 1564 high. Throne makes a Privy for one picture and calls Draw once, then paints
 * the furniture over it. Draw works from back to front: wall, niche, floor, drapes, then the
 * things at the sides. What lies beyond the picture's own edges is mostly drawn inside pen.Around,
 * and has to join the middle without a seam.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The chapel round throne and basin: a starry niche, drapes, and the needs of the place held like regalia.</summary>
sealed class Privy(Pen pen, bool clean)
{
    /// <summary>The floor goes on below the throne, for tall screens.</summary>
    public const double Width = 1000, Height = 1564, Middle = 500;

    /// <summary>How far the chapel goes on at its sides, and below.</summary>
    public const double Side = 200, Below = 520;

    /// <summary>
    /// Heights counted from the top: stones down to 640, then tiles down to 940, which is five rows
    /// of 60.
    /// </summary>
    const double Floor = 940, Dado = 640, TileSize = 60;

    static readonly SKColor Velvet = Hex(0x9A2C44), Marble = Hex(0xE2D6BC), Starlight = Hex(0xFFE9A0);

    readonly SKColor tile = Hex(clean ? 0x8FD4E0u : 0x3F8F8Au), vault = Hex(clean ? 0x4A78C8u : 0x34286Au);

    public void Draw()
    {
        DrawWall();
        DrawNiche();
        DrawFloor();
        // The side serves as the horizontal scale, so a negative one mirrors the drape about the
        // middle of the room.
        foreach (int side in Sides) pen.At(Middle, 0, 0, side, 1, DrawDrape);
        pen.At(872, 790, DrawRoll);
        pen.At(120, 930, -9, 1, 1, DrawPlunger);
        if (clean) for (int i = 0; i < 16; i++) pen.Spark(pen.Dice.Between(20, Width - 20), pen.Dice.Between(120, Floor), pen.Dice.Between(10, 24), SKColors.White);
    }

    void DrawWall()
    {
        pen.Box(-Side, 0, Width + 2 * Side, Floor, tile.Shade(1.6));
        // Here v runs upwards from the dado: u = .5 and v = .25 give the point (500, 480).
        pen.Stones(new Surface((u, v) => new Knot(u * Width, Dado - v * Dado), 4), Marble.Mix(vault, .4), 9, 8, all: true);
        pen.Around(Width, Height, () =>
        {
            // Both strips are 250 wide and reach 50 past the margin of 200. Their 2 keeps step
            // with the 8 above: 250 / 2 and 1000 / 8 are both 125.
            foreach (double left in (double[])[-250, Width])
                pen.Stones(new Surface((u, v) => new Knot(left + u * 250, Dado - v * Dado), (int)left), Marble.Mix(vault, .4), 9, 2, all: true);
        });
        // The sum is taken before the &, so odd sums get the lighter tile: row 1, column 2 gives 3
        // & 1 = 1. This holds for the negative columns too. Tiles are 56 wide, and the wall's base
        // colour shows in the gaps of 4.
        for (int row = 0; row * TileSize < Floor - Dado; row++)
            for (int column = -4; column * TileSize < Width + Side; column++)
                pen.Cel(RoundBox(column * TileSize - 8, Dado + row * TileSize + 2, TileSize - 4, TileSize - 4, 6), tile.Light((row + column & 1) * .9), 0, 4);
        // Reaches from 622 to 644 and so covers the seam between the stones, which end at 640, and
        // the tiles, which start at 642.
        pen.Cel(RoundBox(-10, Dado - 18, Width + 20, 22, 6), Gold, 5, 5);
        pen.Around(Width, Height, () =>
        {
            foreach (bool atLeft in (bool[])[true, false]) pen.CelFurther(RoundBox(atLeft ? -Side - 20 : Width - 20, Dado - 18, Side + 40, 22, 0), atLeft, Gold, 5, 5);
        });
    }

    void DrawNiche()
    {
        var niche = Polygon(2, 1, (226, Floor + 20), (226, 60, 0, 200), (774, 60, 0, 200), (774, Floor + 20));
        // The marble goes first because the niche's filling then covers the inner half of it; the
        // thin gold cord comes last and stays whole.
        pen.Cord(niche.Path, 62, 50, Marble);
        pen.GradientDown(niche, vault.Shade(1), vault, vault.Light(1));
        pen.Clip(niche, () =>
        {
            for (int i = 0; i < 12; i++) pen.Shaft(Middle, 700, i * Math.Tau / 12, i * Math.Tau / 12 + .24, 620, Starlight, .26, 40);
            for (int i = 0; i < 40; i++) pen.Spark(pen.Dice.Between(240, 760), pen.Dice.Between(100, Floor), pen.Dice.Between(5, 12), Starlight);
        });
        pen.Cord(niche.Path, 16, 8, Gold);
    }

    void DrawFloor()
    {
        pen.GradientDown(RoundBox(-Side, Floor, Width + 2 * Side, Height - Floor + 10, 0), Hex(0xD8C8A8), Hex(0x9A8468));
        pen.Around(Width, Height, () =>
        {
            // Starts one unit above the end of the gradient, at 1573 against 1574, and in its last
            // colour, so that no seam shows.
            pen.Box(-Side, Height + 9, Width + 2 * Side, Below, Hex(0x9A8468));
            for (int i = -9; i <= 9; i++) pen.Stroke(Curve(false, (Middle + i * 236, Height), (Middle + i * 281, Height + Below)), 4, Ink.Fade(.35));
        });
        for (int i = -9; i <= 9; i++) pen.Stroke(Curve(false, (Middle + i * 80, Floor), (Middle + i * 236, Height)), 4, Ink.Fade(.35));
        // The gaps grow from 50 to 190 towards the viewer, which makes the floor look as if it
        // lies flat.
        foreach (double depth in (double[])[0, 50, 112, 218, 350, 510, 700])
            pen.Stroke(Curve(false, (-Side, Floor + depth), (Width + Side, Floor + depth)), 4, Ink.Fade(.35));
        pen.Cel(Polygon(2, 1, (300, Floor), (700, Floor), (971, Height + 20), (29, Height + 20)), Velvet, 5, 8);
    }

    /// <summary>The right one, counted from the middle of the room.</summary>
    void DrawDrape()
    {
        var drape = Smooth(Sharp(300, 0), (350, 220), Sharp(462, 470), (436, 700), Sharp(430, 960), Sharp(520, 960), Sharp(520, 0));
        pen.DropShadow(drape, 12);
        pen.Cel(drape, Velvet, 6, 14);
        pen.Clip(drape, () =>
        {
            // The folds stand 44 apart at the top but only 10 at the height of the cord, where the
            // drape is gathered.
            for (int fold = 0; fold < 4; fold++) pen.Line(Velvet.Shade(1.6), 11, (340 + fold * 44, 0), (384 + fold * 32, 230), (468 + fold * 10, 470), (452 + fold * 16, 950));
        });
        pen.Cord(22, 13, Gold, (456, 468), (484, 480), (516, 466));
    }

    void DrawRoll()
    {
        pen.Cord(16, 8, Gold, (-66, -50), (-66, 0), (66, 0), (66, -50));
        pen.Cel(RoundBox(-52, -32, 104, 66, 16), Joinery.Paper, 5, 8);
        pen.Cel(Polygon(3, 1, (-50, 0), (50, 0), (52, 104), (0, 128), (-48, 104)), Joinery.Paper.Light(1), 4, 5);
        pen.Dashes(Curve(false, (-46, 44), (48, 44)), Joinery.Sepia, 2.5, 6, 6);
        pen.Seal(0, 86, 17, Joinery.Wax);
    }

    /// <summary>The sceptre of this realm.</summary>
    void DrawPlunger()
    {
        // The origin lies at the foot of the cup, so the plunger leans about the spot where it
        // stands. Knob and cup follow the handle and cover its ends.
        pen.Cord(22, 13, Gold, (0, -40), (0, -160));
        pen.Cel(Blob(0, -168, 17, 17), Hex(0x5AC0E8), 4, 5);
        pen.Cel(Smooth(Sharp(-52, 10), (-36, -34), (0, -50), (36, -34), Sharp(52, 10)), Brick, 5, 9);
    }
}
