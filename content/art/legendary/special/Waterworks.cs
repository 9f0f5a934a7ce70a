/*
 * Draws the side rooms built around water, slime or light: a fountain, a wishing well, a leaking
 * sewer pipe and a rainbow with its pot. Each public method paints one complete scene, from its
 * farthest part to its nearest, and keeps nothing for the next. That order makes the depth: the
 * back of a basin, well or pot comes first, then what stands in it, then the front wall that hides
 * the lower ends. A flag changes a scene's state, as when Well lets Grant add the gift. Pigeon is
 * a small figure that Fountain sets down on its rim.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What runs, drips or shines in a side room. Each stands on the origin.</summary>
sealed class Waterworks(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Marble = Hex(0xC8C4D4), Masonry = Hex(0x9C94A4), Sludge = Hex(0x84BC3C), Dove = Hex(0x8C9CC0);

    /// <summary>A stone fish that has been spitting for too long, and a pigeon in the basin.</summary>
    public void Fountain(bool isWine)
    {
        var water = isWine ? Hex(0xF0608C) : Hex(0x58C8F0);
        Shadow(0, 0, 310);
        Part(Disc(0, -150, 350, 76), Marble.Lighter(.2));
        Plane(Disc(0, -150, 306, 56), water, () => Pen.Stroke(Oval(-210, -146, 60, 14), 6, White.Fade(.7)));
        Part(Taper(-330, 56, -140, 96, -16).Moved(50, 0), Marble);
        Part(Box(-70, -356, 170, -316, 16), Marble);
        Part(Poly((150, -420), (270, -580), (250, -450), (330, -400)), Marble);
        Part(Tube((-10, -650, 124), (40, -500, 118), (90, -400, 66), (190, -420, 26)), Marble, () =>
        {
            // Nine scales in rows of three, each row 14 further right to follow the bend of the
            // body. Scale 5 is the last of the second row, at (106, -494).
            for (int i = 0; i < 9; i++) At(i % 3 * 54 + i / 3 * 14 - 16, i / 3 * 46 - 540, () => Line(Marble.Shade(1.2), 5, (-20, 0), (0, 16), (20, 0)));
        });
        // The intersection with the box keeps the part of the star above -750, which turns it into
        // a crown.
        Part(Spiked(30, -790, 70, 5, .6) & Box(-60, -880, 120, -750), Brass);
        Eyes(-4, -690, 34, (-.5, .3), .45, Marble.Shade(.4), -14);
        Part(Disc(-104, -612, 46, 52), Marble.Lighter(.2), () => Pen.Dot(-110, -612, 24, 30, Pitch));
        // The jet starts inside the open mouth and falls to the water at -160, where the foam on
        // the next line covers its end.
        Bit(Tube((-112, -614, 20), (-200, -590, 20), (-250, -420, 17), (-226, -160, 22)), Glossy(water.Lighter(.3)));
        Bit(Puff(-224, -160, 56, 22, 3), White);
        Part(Smooth(Sharp(-350, -150), (0, -84), Sharp(350, -150), (316, -40), (0, 24), (-316, -40)), Marble, () =>
        {
            foreach (int x in (int[])[-230, -120, 120, 230]) Line(Marble.Shade(), 6, (x, -110), (x * .92, 10));
        });
        Pen.Thing(Things.Heart, 0, -32, 104);
        // The pigeon's feet are near its own origin, so this point on the basin's edge is where it
        // perches. It must come after the front wall, which would otherwise cover it.
        At(270, -160, Pigeon);
        foreach (var (x, y) in new[] { (-310, -520), (-150, -330), (-320, -300) }) Pen.Spark(x, y, 26, White);
    }

    /// <summary>Whoever lives down there holds out a hand, or gives something back.</summary>
    public void Well(bool hasGranted)
    {
        Shadow(0, 0, 270);
        foreach (int side in Sides) Part(Box(side * 240 - 24, -740, side * 240 + 24, -200), Timber);
        // The mouth of the well: dark while it waits, and golden once the wish is granted.
        Part(Disc(0, -250, 280, 62), Masonry.Lighter(.2), () => Pen.Dot(0, -250, 226, 42, hasGranted ? Yellow : Pitch));
        Part(Box(-270, -640, 300, -604), Timber.Darker(.2));
        Striped(Box(-170, -652, -50, -592), Rope, Timber, 6);
        Cord(Iron.Colour, 12, (296, -622), Sharp(330, -622), Sharp(330, -540), (380, -540));
        Cord(Rope, 6, (-110, -600), (-112, -480));
        // The bucket's rim lies 84 above this point, at -484, where it meets the end of the rope
        // at -480. After a granted wish it hangs askew.
        At(-112, -400, hasGranted ? -14 : 0, 1, () => Striped(Taper(-84, 58, 10, 44), Timber.Lighter(.2), Timber, 10));
        Part(Tube((70, -230, 30), (120, -340, 24), (90, -410, 20)), Green);
        // The gift belongs between the arm above and the fingers below, which close over its lower
        // edge. Without a grant the same hand is held out empty.
        if (hasGranted) Grant();
        Part(Smooth((20, -450), (84, -424), (160, -460), (150, -404), (90, -384), (34, -404)), Green);
        // The front wall follows the arm, so the arm seems to rise from inside. Its bounds also
        // give the area to be filled with courses of stone.
        var wall = Smooth(Sharp(-280, -250), (0, -196), Sharp(280, -250), Sharp(270, -30), (0, 24), Sharp(-270, -30));
        Part(wall, Masonry.Shade(.6), () => Courses(wall.Bounds, 110, 56, Masonry));
        Part(Smooth(Sharp(-292, -264), (0, -214), Sharp(292, -264), Sharp(288, -212), (0, -158), Sharp(-288, -212)), Masonry.Lighter(.25));
        Part(Poly((-150, -900), (150, -900, 20), (340, -690, 16), (-340, -690, 20)), Brick, () =>
        {
            // Four rows of eleven tiles, every second row shifted by half a tile, 33. Tile 12 is
            // the second of the second row, at (-231, -812).
            for (int i = 0; i < 44; i++) At(i % 11 * 66 - 330 + i / 11 % 2 * 33, i / 11 * 48 - 860, () => Line(Brick.Darker(.4), 5, (-32, -16), (0, 8), (32, -16)));
        });
        At(-150, -90, -7, 1, () => Part(Box(-64, -46, 64, 46), Cream, () => Pen.Thing(Things.Coin, 0, 0, 70)));
    }

    /// <summary>The pipe comes down from the ceiling. Something glitters in the pool, and something watches.</summary>
    public void Sewer()
    {
        var copper = Material.Metal(0x6A8C88);
        Part(Tube((-250, -1700, 84), (-250, -800, 84), (-220, -620, 88), (-60, -560, 100)), copper);
        foreach (int y in (int[])[-1300, -1040, -800]) Part(Box(-352, y, -148, y + 44), Iron);
        Part(Blob(0, -50, 420, 100, 6, .08, 14), Glossy(Sludge), () => Pen.Stroke(Oval(-30, -64, 190, 40), 8, Yellow.Fade(.5)));
        Part(Disc(-30, -560, 166), copper);
        Plane(Disc(-30, -560, 128), Pitch, () => Eyes(-30, -590, 28, (.5, .5), .4, Pitch, 16, Red));
        // The slime is painted after the mouth of the pipe and its watching eyes, so that it seems
        // to pour out beneath them, and before the foam that hides where it meets the pool.
        Part(Smooth(Sharp(-146, -506), (-30, -520), Sharp(86, -506), (56, -400), (50, -200), Sharp(90, -80), Sharp(-150, -80), (-104, -200), (-116, -400)), Glossy(Sludge), () =>
        {
            foreach (int x in (int[])[-70, -20, 20]) Line(Yellow.Fade(.5), 9, (x, -480 + x), (x + 4, -300), (x, -140 + x / 2.0));
        });
        Bit(Puff(-30, -76, 150, 36, 5), Sludge.Lighter(.35));
        // The clip ends at y -40, near the middle of the pool. Sword and boot are cut off there
        // and appear to be sunk in the slime.
        Pen.Clip(RoundBox(-420, -400, 840, 360, 0), () =>
        {
            Pen.Thing(Things.Sword, 230, -120, 300, 150);
            Pen.Thing(Things.Boot, -280, -80, 150, 170);
        });
        foreach (var (x, y) in new[] { (290, -270), (170, -200) }) Pen.Spark(x, y, 40, White);
        foreach (var (x, y, size) in new[] { (120, -10, 22), (-190, -20, 16), (340, -56, 14) }) Bit(Disc(x, y, size), Glossy(Sludge.Lighter(.3)));
    }

    /// <summary>It ends in a pot from which the gold has gone.</summary>
    public void Rainbow()
    {
        const int Band = 44;
        SKColor[] colours = [Red, Orange, Yellow, Green, Blue, Violet];
        Shadow(0, 0, 230);
        Part(Disc(0, -300, 200, 46), Iron, () => Pen.Dot(0, -300, 170, 32, Warm));
        foreach (var (i, colour) in colours.Index())
        {
            // The radii step from 880 down to 660 around a centre at -770, so at angle 0 the six
            // bands come down between x 110 and -110, inside the pot's opening.
            double radius = 880 - i * Band;
            // Nine points, 11 degrees apart, lead from the pot up to almost straight above the
            // centre. Each strip is 2 wider than the step between radii, so neighbours overlap and
            // no seam shows.
            var bow = Strip(Band + 2, Band + 2, [.. Enumerable.Range(0, 9).Select(step => Around(-770, -290, radius, -step * 11))]);
            // The colour fades in from nothing at x -700 to nearly solid at -200, so the far end
            // of the bow dissolves instead of stopping short.
            Pen.Gradient(bow, new(-700, 0), new(-200, 0), colour.Fade(0), colour.Lighter(.12).Fade(.94));
        }
        Pen.Glow(0, -330, 280, Warm.Fade(.7));
        foreach (int side in Sides) Part(Tube((side * 120, -60, 30), (side * 150, 0, 20)), Iron);
        // The front of the pot has to follow the bands to hide their lower ends; its opening was
        // painted before them.
        Part(Smooth(Sharp(-180, -290), (0, -262), Sharp(180, -290), (224, -150), (130, -34), (-130, -34), (-224, -150)), Iron);
        Part(Tube((-200, -300, 18), (0, -262, 20), (200, -300, 18)), Iron);
        At(10, -150, 6, 1, () => Part(Box(-70, -56, 70, 56), Cream, () => Pen.Thing(Things.Clover, 0, 0, 90)));
        foreach (int side in Sides) Part(Puff(side * 270, -24, 120, 56, side + 4), White);
        foreach (var (x, y) in new[] { (-210, -420), (200, -480), (170, -720), (-260, -620) }) Pen.Spark(x, y, 34, White);
    }

    void Grant()
    {
        Pen.Glow(0, -380, 330, Yellow.Fade(.6));
        Pen.Thing(Things.Gift, 88, -500, 160, 6);
        foreach (var (x, y) in new[] { (-30, -330), (190, -420), (10, -520), (-190, -320) }) Pen.Spark(x, y, 40, White);
    }

    /// <summary>
    /// Drawn with the feet at about y 0 and facing left, so the caller can set it on an edge
    /// without a further offset.
    /// </summary>
    void Pigeon()
    {
        Part(Smooth((-50, -40), (-40, -120), (10, -110), (30, -60), Sharp(100, -70), (50, 0), (-20, 4)), Dove, () => Line(Teal, 16, (-56, -64), (30, -70)));
        Bit(Poly((-44, -108), (-76, -92), (-44, -84)), Orange);
        Eye(-20, -100, 13, (-.4, 0), .3, Dove);
    }
}
