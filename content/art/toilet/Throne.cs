/*
 * Paints the pictures of the throne room and the washing room: two backgrounds for a look, and the
 * liquid, glass, lid, chain and effects that lie over them. The constructor only lists names,
 * sizes and painters; AddLook does so once for the usual look and once for cleaning day.
 * Backgrounds use room coordinates, while a moving part is drawn from (0, 0) in a picture as large
 * as its rectangle. Tank and Bowl tie the two together, so a change to them or to the furniture
 * has to be checked against the overlays.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The solemn place behind the door with the heart: the throne, its tank of mana and the basin where items get washed. "toilet/…" shows it
/// as it is, "toiletclean/…" on cleaning day. All parts are drawn for the places given here, in units of the background.
/// </summary>
[Draws("toilet", "toiletclean")]
sealed class Throne : ListedPainter
{
    public const int FlashFrames = 8, SplashFrames = 8;

    const double Middle = Privy.Middle;

    static readonly SKColor Porcelain = Hex(0xF4F1EA), Mana = Hex(0x6A5AF0), Water = Hex(0x5AC0E8), Brass = Hex(0xE0B040), Plush = Hex(0xB5332F);

    /// <summary>Where the moving parts lie.</summary>
    static readonly SKRect Tank = SKRect.Create(290, 170, 420, 250), Bowl = SKRect.Create(300, 700, 400, 250), Chain = SKRect.Create(742, 330, 70, 330), Sign = SKRect.Create(70, 500, 190, 230);

    public Throne()
    {
        AddLook("toilet", clean: false);
        AddLook("toiletclean", clean: true);
        Add("toilet/tag", new(220, 96), pen => DrawTag(pen, Joinery.Oak.Shade(.4)));
        Add("toilet/tag/chosen", new(220, 96), pen => DrawTag(pen, Joinery.Paper));
    }

    /// <summary>
    /// The four numbers are margins for left, top, right and bottom, not a place and a size. They
    /// repeat the Side and Below that Privy fills inside pen.Around, so both must change together.
    /// Names other than the two backgrounds get no margin.
    /// </summary>
    public override SKRect Further(ArtName name) =>
        name[1] is "toiletbackgroundsprite" or "washingbackgroundsprite" ? new((float)Privy.Side, 0, (float)Privy.Side, (float)Privy.Below) : SKRect.Empty;

    void AddLook(string word, bool clean)
    {
        SKSizeI room = new((int)Privy.Width, (int)Privy.Height);
        // Sizes come from the rectangles, so that an overlay fits its place in the room: 420 by
        // 250 for the tank, 400 by 250 for the bowl.
        var tank = Tank.Size.ToSizeI();
        var bowl = Bowl.Size.ToSizeI();
        SKSizeI flash = new(700, 700);
        SKSizeI bubble = new(96, 96);
        Add($"{word}/toiletbackgroundsprite", room, pen => DrawRoom(pen, clean, DrawThrone));
        Add($"{word}/washingbackgroundsprite", room, pen => DrawRoom(pen, clean, DrawBasin));
        Add($"{word}/tankliquidsprite", tank, DrawLiquid);
        // This flag belongs to the glass and not to the look: both looks list a plain and a
        // sparkling overlay.
        Add($"{word}/tankoverlaysprite", tank, pen => DrawGlass(pen, clean: false));
        Add($"{word}/tankcleanoverlaysprite", tank, pen => DrawGlass(pen, clean: true));
        Add($"{word}/chainsprite", Chain.Size.ToSizeI(), DrawChain);
        Add($"{word}/toiletlidfilled", bowl, pen => DrawLid(pen, full: true));
        Add($"{word}/toiletlidflushed", bowl, pen => DrawLid(pen, full: false));
        Add($"{word}/toiletfull", bowl, DrawFull);
        Add($"{word}/toiletsacrifice", Sign.Size.ToSizeI(), DrawSign);
        Add($"{word}/bubblesprites", bowl, DrawFoam);
        Add($"{word}/bubble", bubble, pen => DrawBubble(pen, 48, 48, 40));
        Add($"{word}/bubblepop", bubble, DrawPop);
        Add($"{word}/featureunlocksprite", new(560, 640), DrawUnveiled);
        // The cast keeps the division from being one of whole numbers, which would give 0 for
        // frames 1 to 7. Frame 4 has phase .5, and frame 7 has .875, so the phase stops short of
        // 1.
        AddFrames($"{word}/toiletflashsprites", FlashFrames, flash, (pen, frame) => DrawFlash(pen, frame / (double)FlashFrames, Mana));
        AddFrames($"{word}/washingflashsprites", FlashFrames, flash, (pen, frame) => DrawFlash(pen, frame / (double)FlashFrames, Water));
        AddFrames($"{word}/toiletitemsplash", SplashFrames, bowl, (pen, frame) => DrawSplash(pen, frame / (double)SplashFrames));
    }

    static void DrawFull(Pen pen)
    {
        pen.Glow(200, 120, 200, Mana.Light(1.4).Fade(.9), .6);
        DrawStars(pen, 200, 120, 150, 9);
    }

    static void DrawFoam(Pen pen)
    {
        for (int i = 0; i < 22; i++) DrawBubble(pen, 30 + Dice.At(i, 1) * 340, 40 + Dice.At(i, 2) * 190, 12 + Dice.At(i, 3) * 34);
    }

    /// <summary>
    /// Seven steps of .9 make 6.3, almost exactly a full turn, so the drops stand evenly. At 34
    /// from the middle and with a radius of 6 they reach 40, the radius of the bubble that burst.
    /// </summary>
    static void DrawPop(Pen pen)
    {
        for (int i = 0; i < 7; i++) pen.Dot(48 + Math.Cos(i * .9) * 34, 48 + Math.Sin(i * .9) * 34, 6, 6, Water.Light(1));
    }

    static void DrawUnveiled(Pen pen)
    {
        pen.Glow(280, 320, 300, Hex(0xFFF0A0).Fade(.9));
        // At half size the throne's middle lies at 250, and the shift of 30 brings it to 280, the
        // middle of the picture.
        pen.At(280 - Middle * .5, 26, 0, .5, .5, () => DrawThrone(pen));
    }

    static void DrawRoom(Pen pen, bool clean, Action<Pen> furniture)
    {
        // The chapel has to be finished first, because the furniture stands in front of it, even
        // in front of the cleaning day's sparkles.
        new Privy(pen, clean).Draw();
        furniture(pen);
    }

    /// <summary>An enamel sign for a word.</summary>
    static void DrawTag(Pen pen, SKColor enamel)
    {
        pen.Cel(RoundBox(5, 5, 210, 84, 22), Brass, 5, 5);
        pen.Cel(RoundBox(13, 13, 194, 68, 15), enamel, 3, 4);
    }

    /// <summary>The raised lid, upholstered.</summary>
    static void DrawBackrest(Pen pen)
    {
        var cushion = Smooth(Sharp(Middle - 176, 640), (Middle - 116, 574), (Middle, 552), (Middle + 116, 574), Sharp(Middle + 176, 640), (Middle + 160, 800), (Middle - 160, 800));
        foreach (int side in Sides)
        {
            pen.Cord(36, 25, Brass, (Middle + side * 200, 800), (Middle + side * 200, 610));
            pen.Cel(Blob(Middle + side * 200, 594, 26, 26), Gold, 5, 7);
        }
        // The cushion is painted over the inner half of this cord, which leaves a golden piping
        // round its edge.
        pen.Cord(cushion.Path, 40, 28, Gold);
        pen.Cel(cushion, Plush, 4, 16);
        pen.Clip(cushion, () =>
        {
            // Seams leaning both ways cross into diamonds. They run past the cushion, and the clip
            // cuts them off at its edge.
            for (int seam = -4; seam <= 4; seam++)
                foreach (int side in Sides) pen.Stroke(Curve(false, (Middle + seam * 80, 540), (Middle + seam * 80 + side * 240, 780)), 4, Plush.Shade(1.2));
        });
        pen.Thing(Things.Crown, Middle, 646, 120);
    }

    /// <summary>
    /// Works from back to front: plinth, pipe, tank, backrest, bowl, seat. The bowl hides the lower
    /// ends of the backrest's posts, and the seat hides the upper edge of the bowl.
    /// </summary>
    static void DrawThrone(Pen pen)
    {
        pen.GroundShadow(Middle + 14, 1160, 300, 44, .6);
        for (int step = 0; step < 2; step++) pen.Cel(Blob(Middle, 1150 - step * 36, 330 - step * 50, 62 - step * 10, step + 3, .006, 18), Hex(0xC8B890).Light(step * .4), 7, 12);
        pen.Cord(44, 30, Brass, (Middle, 420), (Middle, 640));
        pen.Cel(RoundBox(Tank.Left - 34, Tank.Top - 34, Tank.Width + 68, Tank.Height + 68, 34), Porcelain, 8, 18);
        pen.Cel(RoundBox(Tank.Left - 58, Tank.Top - 66, Tank.Width + 116, 54, 18), Porcelain, 8, 12);
        // The window is exactly the Tank rectangle and is painted dark and empty, since the mana
        // and the glass are pictures of their own.
        var window = RoundBox(Tank.Left, Tank.Top, Tank.Width, Tank.Height, 18);
        pen.Cord(window.Path, 26, 16, Gold);
        pen.GradientDown(window, Hex(0x2A2440), Hex(0x3E3860));
        DrawBackrest(pen);
        pen.Cel(Smooth((Middle - 220, 800), (Middle - 196, 980), (Middle - 110, 1060), (Middle - 124, 1130), (Middle + 124, 1130), (Middle + 110, 1060), (Middle + 196, 980), (Middle + 220, 800)),
            Porcelain, 8, 26);
        pen.Cel(Blob(Middle, 806, 240, 84, 3, .006, 18), Hex(0xF0C860), 8, 14);
        // The hole reaches 184 to either side. DrawLid's outer ring reaches 190 about nearly the
        // same middle when its picture lies at Bowl, so a wider hole would peep out.
        var hole = Blob(Middle, 806, 184, 56, 3, .006, 18);
        pen.Ink(hole, 6);
        pen.GradientDown(hole, Hex(0x241A38), Hex(0x4A5AA0));
        pen.Cord(16, 8, Gold, (Middle - 196, 930), (Middle, 976), (Middle + 196, 930));
        pen.Cel(Blob(Middle, 976, 22, 26), Mana, 5, 6);
    }

    static void DrawBasin(Pen pen)
    {
        pen.GroundShadow(Middle + 14, 1170, 330, 44, .6);
        pen.Cel(Polygon(3, 2, (Middle - 90, 1150), (Middle - 60, 860), (Middle + 60, 860), (Middle + 90, 1150)), Porcelain, 8, 20);
        pen.Cel(Smooth(Sharp(Middle - 330, 730), (Middle - 270, 880), (Middle, 950), (Middle + 270, 880), Sharp(Middle + 330, 730)), Porcelain, 8, 26);
        pen.Cel(Blob(Middle, 730, 340, 88, 3, .006, 18), Porcelain, 8, 12);
        var water = Blob(Middle, 736, 286, 62, 3, .006, 18);
        pen.Ink(water, 6);
        pen.GradientDown(water, Water, Water.Light(1.6));
        // The taps follow the water because their jet ends on its surface; foam and duck come
        // later still and float in front.
        DrawTaps(pen);
        // Height repeats after three bubbles and size after four, so no two of the nine share
        // both.
        for (int i = 0; i < 9; i++) DrawBubble(pen, 290 + i * 54, 716 + i % 3 * 18, 24 + i % 4 * 7);
        pen.Duck(Middle + 170, 750, 2.8);
    }

    /// <summary>A brass fish spouts between a hot and a cold wheel.</summary>
    static void DrawTaps(Pen pen)
    {
        foreach (int side in Sides)
        {
            // The pipes start at the middle, where the fish's body is later painted over them, as
            // it is over the inner edges of the fins.
            pen.Cord(34, 23, Brass, (Middle, 420), (Middle + side * 130, 430), (Middle + side * 180, 500), (Middle + side * 180, 652));
            // A spoke is a bar right through the hub, so two of them, a quarter turn apart, make
            // four arms.
            for (int spoke = 0; spoke < 2; spoke++) pen.At(Middle + side * 180, 560, 30 + spoke * 90, 1, 1, () => pen.Cel(Tube((-46, 0, 13), (0, 0, 7), (46, 0, 13)), Gold, 4, 4));
            pen.Cel(Blob(Middle + side * 180, 560, 19, 19), side < 0 ? Brick : Water, 4, 5);
            pen.Cel(Polygon(2, 1, (Middle + side * 60, 400), (Middle + side * 138, 350), (Middle + side * 118, 410), (Middle + side * 134, 462), (Middle + side * 60, 460)), DarkGold, 5, 6);
        }
        pen.Cel(Polygon(2, 1, (Middle - 34, 360), (Middle, 300), (Middle + 34, 360)), DarkGold, 5, 6);
        pen.Cel(Blob(Middle, 430, 88, 86, 2, .02), Gold, 6, 14);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(Middle + side * 42, 398, 24, 26), Porcelain, 4, 4);
            // The pupils sit 6 units nearer the middle than the eyes, and 6 lower, so the fish
            // squints down at its spout.
            pen.Dot(Middle + side * 36, 404, 9, 10, Ink);
        }
        pen.Cel(Blob(Middle, 466, 42, 32), DarkGold, 5, 6);
        pen.Dot(Middle, 466, 27, 19, Ink);
        pen.Cel(Tube((Middle, 474, 17), (Middle + 2, 600, 14), (Middle, 724, 20)), Water.Light(1), 3, 6);
    }

    static void DrawLiquid(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Tank.Width, Tank.Height, 16), Mana.Light(1.6), Mana, Mana.Shade(.7));
        // One throw, numbered 3, serves both radii, so a blob stays nearly round whatever its
        // size.
        for (int i = 0; i < 26; i++) pen.Fill(Blob(Dice.At(i, 1) * Tank.Width, Dice.At(i, 2) * Tank.Height, 6 + Dice.At(i, 3) * 16, 6 + Dice.At(i, 3) * 15, i, .02), Mana.Light(2).Fade(.45));
        pen.Fill(Blob(Tank.Width / 2.0, 8, Tank.Width / 2.0, 12, 3, .01), SKColors.White.Fade(.6));
        // The remainder is taken before 70 is added: the heights are 70, 123, 176, 89 and 142,
        // scattered but the same every time.
        for (int i = 0; i < 5; i++) pen.Spark(50 + i * 82, 70 + i * 53 % 140, 13, SKColors.White.Fade(.85));
    }

    static void DrawGlass(Pen pen, bool clean)
    {
        // Both streaks of light shift 80 to the left on their way down, which keeps them parallel.
        // The corner at -40 falls outside the picture.
        pen.Fill(Polygon(1, 0, (40, 0, 0, 0), (120, 0, 0, 0), (40, Tank.Height, 0, 0), (-40, Tank.Height, 0, 0)), SKColors.White.Fade(.24));
        pen.Fill(Polygon(1, 0, (150, 0, 0, 0), (180, 0, 0, 0), (100, Tank.Height, 0, 0), (70, Tank.Height, 0, 0)), SKColors.White.Fade(.18));
        // Four marks at 50, 100, 150 and 200 divide the height of 250 into fifths.
        for (int mark = 1; mark < 5; mark++) pen.Cord(7, 3, Gold, (Tank.Width - 46, mark * 50), (Tank.Width - 8, mark * 50));
        if (clean) DrawStars(pen, Tank.Width / 2.0, Tank.Height / 2.0, 130, 6);
    }

    static void DrawChain(Pen pen)
    {
        for (int link = 0; link < 9; link++)
        {
            // Links are seen from the front and from the edge in turn. They follow one another at
            // 26 but are 34 high, so neighbours overlap by 8 and seem to hang together.
            var ring = link % 2 == 0 ? Oval(35, 18 + link * 26, 12, 17) : Oval(35, 18 + link * 26, 5, 17);
            pen.Stroke(ring, 11, Ink);
            pen.Stroke(ring, 5.5, Gold);
        }
        // Starts at 238, above the last link's lower end at 243, so the handle covers it and no
        // gap shows.
        pen.Cel(Smooth((35, 238), (58, 276), (52, 314), (35, 324), (18, 314), (12, 276)), Brick, 6, 9);
    }

    static void DrawLid(Pen pen, bool full)
    {
        pen.Cel(Blob(200, 116, 190, 74, 3, .006, 18), Hex(0xF0C860), 8, 12);
        pen.Cel(Blob(200, 104, 166, 58, 3, .006, 18), Porcelain, 6, 12);
        pen.Thing(full ? Things.Forbidden : Things.Hourglass, 200, 100, 92);
    }

    static void DrawSign(Pen pen)
    {
        // The string comes first, and the board then hides its two ends.
        pen.Cord(8, 4, Hex(0x8A7A5A), (30, 76), (95, 12), (160, 76));
        pen.Cel(Polygon(4, 2, (12, 70), (178, 66), (180, 218), (10, 222)), Hex(0xC9955A), 6, 9);
        pen.Thing(Things.Gift, 95, 118, 74);
    }

    /// <summary>
    /// The size is a radius: 40 in the picture of 96 leaves room for the outline.
    /// </summary>
    static void DrawBubble(Pen pen, double x, double y, double size)
    {
        pen.Fill(Oval(x, y, size, size), Water.Light(2).Fade(.34));
        pen.Stroke(Oval(x, y, size, size), 4, Hex(0x3A7A9A).Fade(.8));
        pen.Dot(x - size * .36, y - size * .4, size * .24, size * .17, SKColors.White.Fade(.95));
    }

    static void DrawStars(Pen pen, double x, double y, double reach, int count)
    {
        for (int i = 0; i < count; i++) pen.Spark(x + Dice.SwingAt(i, 1) * reach, y + Dice.SwingAt(i, 2) * reach * .7, 12 + Dice.At(i, 3) * 22, Hex(0xFFF6C8));
    }

    /// <summary>
    /// The strength follows half a sine wave: 0 in frame 0, full in frame 4, about .38 in frame 7.
    /// Meanwhile the reach only grows, from 120 to about 312. The longest rays go to 1.04 of that,
    /// or 325, and stay inside the 350 between middle and edge.
    /// </summary>
    static void DrawFlash(Pen pen, double phase, SKColor colour)
    {
        double strength = Math.Sin(phase * Math.PI);
        double reach = 120 + phase * 220;
        pen.Glow(350, 350, reach, colour.Light(1.8).Fade(strength));
        for (int i = 0; i < 14; i++)
        {
            // Adding the phase turns the whole wreath a little from frame to frame.
            double angle = i * Math.Tau / 14 + phase;
            double from = reach * .35;
            double to = reach * (.8 + i % 3 * .12);
            pen.Fill(Polygon(1, 0, (350 + Math.Cos(angle - .05) * from, 350 + Math.Sin(angle - .05) * from, 0, 0), (350 + Math.Cos(angle) * to, 350 + Math.Sin(angle) * to, 0, 0),
                (350 + Math.Cos(angle + .05) * from, 350 + Math.Sin(angle + .05) * from, 0, 0)), SKColors.White.Fade(strength));
        }
        DrawStars(pen, 350, 350, reach, 12);
    }

    /// <summary>A crown of water that rises and falls back, and the drops that it throws.</summary>
    static void DrawSplash(Pen pen, double phase)
    {
        const double Foot = 226;
        // With .94 the wave peaks just after the middle and is still at about .53 in frame 7, so
        // the crown is sinking but not gone in the last picture.
        double swell = Math.Sin(phase * .94 * Math.PI);
        double reach = 70 + phase * 70;
        // The outline is gathered from left to right while the loop runs, and closed below the
        // foot at the end; Smooth needs the knots in that order.
        List<Knot> crown = [Sharp(200 - reach * .6, Foot)];
        for (int jet = -2; jet <= 2; jet++)
        {
            double x = 200 + jet * reach / 2;
            // In full swell the middle jet is 150 high, its neighbours 134 and the outer ones 86.
            double height = swell * (150 - jet * jet * 16);
            double size = 15 - phase * 7;
            double dropX = x + jet * phase * 22;
            double dropY = Foot - height - 18 - phase * 44;
            crown.Add((x, Foot - height));
            // A dip between two jets, at .4 of the left one's height. The last jet has no
            // neighbour to its right and gets none.
            if (jet < 2) crown.Add((x + reach / 4 - jet * 6, Foot - height * .4));
            pen.Cel(Smooth(Sharp(dropX, dropY - size * 1.6), (dropX + size, dropY), (dropX, dropY + size), (dropX - size, dropY)), Water.Light(1), 3, 4);
        }
        // The ring widens while its line thins from 8 towards 1; the added 1 keeps it from
        // vanishing. Painted before the crown, it passes behind it.
        pen.Stroke(Blob(200, Foot, 60 + phase * 120, 12 + phase * 10, 3, .01, 14), 7 * (1 - phase) + 1, Water.Light(1));
        pen.Cel(Smooth([.. crown, Sharp(200 + reach * .6, Foot), (200, Foot + 12)]), Water, 4, 8);
    }
}
