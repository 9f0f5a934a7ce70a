/*
 * Paints two full backgrounds of 2560 by 1440, each a Place whose Draw runs from the far distance
 * to the foreground. MeetingMeadow lays a blurred town map down first, then a hill with a path,
 * plants and near grass, and ends with a wash over everything. AuditionStage paints a landscape as
 * stage scenery, darkens it around the spotlight and adds the floor and the beam. Its constants
 * Boards and Spot tie these steps together: floor edge, darkness, floor joints and light are all
 * measured from them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Behind the splash: the town far below, and the meadow where adventurers meet.</summary>
sealed class MeetingMeadow : Place
{
    public override IEnumerable<string> Names => ["splash"];

    public override SKSizeI Size => new(2560, 1440);

    public override void Draw(Pen pen, string name)
    {
        DrawTownBelow(pen);
        // The outline runs past the picture at both sides and at the foot, so its ink shows just
        // along the crest.
        var hill = Smooth((-60, 1500), (-60, 1010), (300, 930), (800, 880), (1300, 864), (1800, 884), (2300, 940), (2640, 1020), (2640, 1500));
        pen.Ink(hill, 7);
        pen.GradientDown(hill, Hex(0xC4D868), Hex(0x8AB34B), Hex(0x4E863C));
        pen.Band(hill, 6, 14, Hex(0xE8F29A).Fade(.8));
        // Both loops below draw from this one sequence. An added, removed or reordered draw shifts
        // everything that comes after it.
        var dice = new Dice(8);
        pen.Clip(hill, () =>
        {
            for (int i = 0; i < 160; i++)
                pen.Fill(Blob(dice.Between(0, 2560), dice.Between(900, 1440), dice.Between(80, 240), dice.Between(9, 26), i, .18), (dice.Chance(.55) ? Hex(0xD8E88A) : Hex(0x3E6E34)).Fade(.22));
            var path = Track(4, 8, (1240, 1500, 900), (1290, 1260, 760), (1280, 1080, 560), (1300, 940, 330), (1300, 870, 220));
            pen.Fill(path.Moved(4, 10), Hex(0x5E6A2E).Fade(.5));
            pen.GradientDown(path, Hex(0xF0DCA4), Hex(0xD9BC82), Hex(0xB08E5C));
        });
        for (int i = 0; i < 150; i++)
        {
            double x = dice.Between(0, 2560);
            double y = dice.Between(940, 1400);
            // Of the 150 tries, those off the hill or near the path are dropped. The free strip
            // around x 1280 widens towards the viewer: 280 to each side at y 940, 510 at y 1400.
            if (!hill.Contains(x, y) || Math.Abs(x - 1280) < 260 + (y - 900) * .5) continue;
            pen.GrassTuft(x, y, dice.Between(16, 30), i, Hex(0x6A9C3C));
            if (i % 4 == 0) pen.Flower(x + 14, y, 12, i);
        }
        pen.Tree(190, 1080, 1.7, 3);
        pen.Tree(2390, 1090, 1.8, 5);
        pen.Pine(60, 1130, 1.7, 4);
        pen.Bush(420, 1120, 150, 7, berries: true);
        pen.Bush(2150, 1130, 160, 8);
        pen.Signpost(2010, 1060, 1.25, 1, -1);
        DrawNearGrass(pen);
        TownMap.Wash(pen, 2560, 1440);
    }

    /// <summary>Blades at the viewer's feet, lower in the middle.</summary>
    public static void DrawNearGrass(Pen pen)
    {
        // A sequence of its own, so the grass does not depend on what was drawn before.
        var dice = new Dice(9);
        for (int i = 0; i < 60; i++)
        {
            // 60 blades 44 apart reach 2596, just past the right edge.
            double x = i * 44 + dice.Swing(14);
            // The factor falls from 1.2 at the left edge to .5 in the middle and rises again, so
            // blades are 48 to 115 high at the side and 20 to 48 in the centre. The 30.0 matters:
            // an integer division would turn the slope into steps.
            double height = dice.Between(40, 96) * (.5 + .7 * Math.Abs(i / 30.0 - 1));
            pen.Fill(Polygon(i, 0, (x - 12, 1444), (x + dice.Swing(30), 1440 - height, 0, 2), (x + 12, 1444)), i % 3 == 0 ? Hex(0x2F5F3A) : Hex(0x3B7040));
        }
    }

    /// <summary>Out of focus, and a little brighter than in truth.</summary>
    static void DrawTownBelow(Pen pen)
    {
        // The town is painted at 36 percent, 921 by 518 pixels, and stretched back about 2.8
        // times. That stretching gives much of the softness; a larger value sharpens the town and
        // costs more pixels.
        const float Coarse = .36f;
        using (var surface = SKSurface.Create(new SKImageInfo((int)(2560 * Coarse), (int)(1440 * Coarse))))
        {
            // Lets the town be drawn in the coordinates of the full picture although the surface
            // is smaller.
            surface.Canvas.Scale(Coarse);
            var far = new Pen(surface.Canvas);
            // Shift and enlargement choose the visible part of the map: about x 519 to 2889 and y
            // 37 to 1370.
            far.At(-560, -40, 0, 1.08, 1.08, () => TownMap.DrawAll(far));
            // The snapshot has to follow the drawing, and it has to be used inside this block,
            // which releases it together with the surface.
            using var picture = surface.Snapshot();
            using var blur = SKImageFilter.CreateBlur(2.4f, 2.4f);
            using var paint = new SKPaint { ImageFilter = blur };
            pen.Canvas.DrawImage(picture, new SKRect(0, 0, 2560, 1440), new SKSamplingOptions(SKCubicResampler.Mitchell), paint);
        }
        pen.GradientDown(RoundBox(0, 0, 2560, 1440, 0), Hex(0xFFE7B5).Fade(.10), Hex(0xFFE7B5).Fade(.34), Hex(0xFFD79A).Fade(.10));
        pen.Glow(1280, 420, 1100, Hex(0xFFF3C4).Fade(.46), .7, SKBlendMode.SrcOver);
    }
}

/// <summary>The class choice is an audition: painted scenery and one spotlight. The layouts hang the curtains and place the platform.</summary>
sealed class AuditionStage : Place
{
    /// <summary>
    /// Boards is the height at which the scenery ends and the floor begins.
    /// </summary>
    const double Width = 2560, Height = 1440, Boards = 990;

    /// <summary>Where the spotlight falls: left of the middle, since the menu covers the left edge and the right half belongs to the texts.</summary>
    const double Spot = 1040;

    public override IEnumerable<string> Names => ["classselect"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override void Draw(Pen pen, string name)
    {
        // The landscape is painted under dusk light. The light belongs to the pen and stays until
        // it is set again, so it is switched to day below, before the cloth folds and the floor.
        pen.Light = LightTable.Dusk;
        pen.Heaven(Width, Boards, 640);
        foreach (var (x, y, width, seed) in new[] { (420, 340, 300, 3), (1280, 240, 360, 5), (2100, 360, 290, 9) }) pen.Cloud(x, y, width, seed);
        foreach (var (x, width, height, seed) in new[] { (260, 560, 230, 3), (880, 620, 270, 5), (1540, 520, 200, 2), (2160, 640, 280, 8) }) pen.Mountain(x, 690, width, height, seed);
        pen.Hill(Ridge(Width, 660, 50, 11, 420, Boards + 20), Hex(0x8FB56C), .30);
        // Takes over 50, 11 and 420 from the ridge of the hill above, so that the trees follow its
        // crest. Change both together.
        pen.Woods(-20, Width, x => 668 - 50 * Roll(11, x, 420), 24, 8, .26, .12);
        pen.Hill(Ridge(Width, 770, 40, 23, 380, Boards + 20), Hex(0x86B255), .10);
        // First throws if no house has this name, so renaming the fortress in TownHouse breaks
        // this stage.
        var castle = TownHouse.All.First(house => house.Name == "fortress");
        pen.Sized(1478, 730, .72, () => castle.Draw(pen));
        pen.Light = LightTable.Day;
        for (double x = 40.0; x < Width; x += 236) // the scenery is cloth
        {
            // A seam every 236 units: a thin dark line, a pale strip to its right and a shaded one
            // to its left, which makes the flat picture look like hanging cloth.
            pen.Box(x, 0, 3, Boards, Hex(0x3A2A4A).Fade(.16));
            pen.Box(x + 3, 0, 26, Boards, SKColors.White.Fade(.05));
            pen.Box(x - 30, 0, 30, Boards, Hex(0x3A2A4A).Fade(.07));
        }
        // Covers the whole picture, so it must come after the scenery and before the floor, which
        // is painted over its lower part. Glow and beam follow last and fall on both.
        Dusk(pen);
        DrawBoards(pen);
        pen.Glow(Spot, Boards - 300, 560, Hex(0xFFE0A0).Fade(.55), blend: SKBlendMode.SrcOver);
        pen.Shaft(Spot - 150, -300, 1.34, 1.70, Boards + 520, Hex(0xFFE9B0), .30, 90);
    }

    static void Dusk(Pen pen)
    {
        // Clear at the spotlight's centre (1040, 554), 20 percent dark at a distance of about 664
        // and 78 percent at 1580. Clamp holds that last value in the far right corners, which lie
        // further out.
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Spot, (float)Boards * .56f), 1580,
            [Hex(0x241640).Fade(0), Hex(0x1E1240).Fade(.20), Hex(0x150A26).Fade(.78)], [0, .42f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, (float)Width, (float)Height, paint);
    }

    static void DrawBoards(Pen pen)
    {
        var boards = RoundBox(-10, Boards, Width + 20, Height - Boards + 10, 0);
        pen.GradientDown(boards, Hex(0x8E5A34), Hex(0xB57A44), Hex(0x7E4E2C));
        for (int i = -26; i <= 26; i++)
        {
            // The joints stand 74 apart at the back and 190 apart at y 1640, so they all point to
            // one vanishing point at x Spot, near y 575. Going to 26 on both sides fills the floor
            // to the picture's edges.
            pen.Stroke(Curve(false, (Spot + i * 74, Boards), (Spot + i * 190, Height + 200)), 3.6, Ink.Fade(.5));
            pen.Stroke(Curve(false, (Spot + i * 74 + 5, Boards), (Spot + i * 190 + 10, Height + 200)), 3, Hex(0xF0C080).Fade(.18));
        }
        // Drawn after the joints, to put their upper ends in the shadow of the scenery.
        pen.Box(0, Boards, Width, 16, Hex(0x1E0F12).Fade(.4));
        pen.Box(0, Boards, Width, 5, Ink);
    }
}
