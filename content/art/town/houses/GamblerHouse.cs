/*
 * Paints a striped tent with a table in front. Draw calls DrawWalls before DrawRoof so that the
 * fringe hangs over the upper edge of the walls, and then adds the sign, the table with its three
 * cups, and a barrel. Both halves of the tent use the same two colours in turn.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A tent for people who are sure this time.</summary>
sealed class GamblerHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (3160, 972, .92);

    public override SKRect Box => new(-160, -304, 187, 60);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(20, 8, 180, 38, .5);
        DrawWalls(pen);
        DrawRoof(pen);
        pen.Thing(Things.Dice, 0, -258, 104);
        pen.At(-6, 14, () =>
        {
            pen.GroundShadow(6, 4, 92, 18);
            foreach (int side in Sides) pen.Cel(Polygon(side + 3, .8, (side * 58 - 5, 6), (side * 52 - 5, -40), (side * 52 + 5, -40), (side * 58 + 6, 6)), Wood, 4.4, 3);
            pen.Cel(Polygon(7, 1, (-76, -52, 0, 5), (76, -52, 0, 5), (82, -36, 0, 5), (-82, -36, 0, 5)), Hex(0x3F7A4A), 5, 5);
            foreach (int cup in (ReadOnlySpan<int>)[-1, 0, 1])
                pen.Cel(Polygon(cup + 2, .5, (cup * 42 - 16, -50, 0, 3), (cup * 42 - 11, -84, 0, 5), (cup * 42 + 11, -84, 0, 5), (cup * 42 + 16, -50, 0, 3)), Hex(0xD9A83A), 4.4, 5);
        });
        pen.Barrel(146, 8, .8, 4);
        pen.Thing(Things.CoinPile, 146, -58, 44);
    }

    static void DrawWalls(Pen pen)
    {
        const int Stripes = 10;
        for (int i = 0; i < Stripes; i++)
        {
            double left = -130 + i * 26;
            // Stripes 4 and 5 would cover -26 to 26; leaving them out makes the entrance, which is
            // filled below. A change to the number or width of the stripes has to keep this gap in
            // the middle.
            if (i is 4 or 5) continue;
            // The factor 1.04 spreads the feet, so the outer edge goes from 130 at the top to
            // 135.2 on the ground.
            pen.Cel(Polygon(i, .8, (left * 1.04, 0), (left, -130), (left + 26, -130), ((left + 26) * 1.04, 0)), i % 2 == 0 ? Hex(0x8A3A6A) : Hex(0xF3E2BE), 4, 4, false);
        }
        var inside = Polygon(3, .8, (-27, 0), (-26, -130), (26, -130), (27, 0));
        pen.GradientDown(inside, Hex(0x2A1220), pen.Light.IsNight ? Hex(0xC86A2A) : Hex(0x5A2A3A));
        foreach (int side in Sides) pen.Cel(Smooth(Sharp(side * 28, -128), (side * 12, -90), (side * 26, -46), Sharp(side * 30, 0)), Hex(0xD9A83A), 4, 4);
        if (pen.Light.IsNight) pen.Glow(0, -50, 130, Hex(0xFF9E3A).Fade(.55));
    }

    static void DrawRoof(Pen pen)
    {
        const int Stripes = 9;
        var roof = Polygon(5, 1.5, (-152, -118, 0, 10), (-70, -168, 8, 30), (0, -232, 0, 6), (70, -168, 8, 30), (152, -118, 0, 10));
        pen.Ink(roof, 6);
        pen.Clip(roof, () =>
        {
            // Each wedge runs from a point above the tip to a line below the eaves, and the clip
            // cuts them to the curved roof. Nine wedges of 36 span -160 to 164, enough for the
            // roof's 152 on either side.
            for (int i = 0; i < Stripes; i++)
                pen.Fill(Polygon(i, 0, (0, -240, 0, 0), (-160 + i * 36, -100, 0, 0), (-124 + i * 36, -100, 0, 0)), i % 2 == 0 ? Hex(0x8A3A6A) : Hex(0xF3E2BE));
            pen.Gradient(roof, new SKPoint(-150, 0), new SKPoint(150, 0), Warm.Fade(.25), Warm.Fade(0), Hex(0x2E1B50).Fade(.5));
            if (pen.Light.HasSnow) pen.Fill(Puff(0, -214, 70, 34, 3, 9, .7), Hex(0xF7FAFF));
        });
        // The fringe is outside the clip because it hangs below the roof. Nine flaps of 34 reach
        // from -153 to 153.
        for (int i = 0; i < 9; i++) pen.Cel(Smooth(Sharp(-153 + i * 34, -122), (-136 + i * 34, -96), Sharp(-119 + i * 34, -122)), i % 2 == 0 ? Hex(0xD9A83A) : Hex(0x8A3A6A), 4, 4);
    }
}
