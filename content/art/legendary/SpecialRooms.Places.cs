/*
 * Paints the furnishings of the special rooms with a Pen, from fountains and lava to coffins and
 * webs. The Scenes table picks a method by the picture's name, and Paint has by then moved the
 * origin to the middle of the lower edge, so height is negative y. The methods work from back to
 * front: a later call covers an earlier one. Where a room changes with use, a flag or a second
 * method draws the other state. Scattered pieces come from pen.Dice, so the order of the rolls is
 * part of the picture.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

// Places to drink from, to dig in and to open.
partial class SpecialRooms
{
    static readonly SKColor Masonry = Hex(0x9A96A4), Timber = Hex(0x9A6238);
    const int Sleeper = 7;

    static void Fountain(Pen pen, int variant)
    {
        // Variants count from 1: 1 takes the first colour, 3 the last, and 4 would wrap round to
        // the first. It must not be 0, because -1 % 3 stays -1 in C# and is no index.
        var water = Hex(new uint[] { 0x5AC0F0, 0xF07AA0, 0x7AD060 }[(variant - 1) % 3]);
        pen.GroundShadow(0, -50, 420, 70);
        pen.Tower(0, -106, 330, 370, 100, Masonry, 3);
        pen.Cel(Blob(0, -196, 376, 98, 1, .006, 16), Masonry.Lighter(.2), 7);
        pen.Cel(Blob(0, -196, 326, 78, 2, .006, 16), water, 6);
        pen.Tower(0, -190, 62, 48, 300, Masonry, 5);
        pen.Cel(Smooth(Sharp(-210, -560), (0, -520), Sharp(210, -560), (120, -460), (0, -436), (-120, -460)), Masonry, 7);
        pen.Cel(Blob(0, -560, 212, 54, 4, .006, 16), water.Lighter(.2), 6);
        foreach (int side in Sides)
        {
            // Both strokes of a jet end at y -216, inside the lower pool, which reaches from -274
            // to -118, so the water seems to fall into it.
            pen.Fill(Brush(34, (side * 190, -552), (side * 236, -420), (side * 244, -216)), water.Lighter(.35).Fade(.85));
            pen.Fill(Brush(12, (side * 184, -548), (side * 226, -420), (side * 232, -216)), SKColors.White.Fade(.7));
        }
        pen.Thing(Things.Heart, 0, -700, 250);
        pen.Glow(0, -560, 420, water.Fade(.3));
    }

    /// <summary>Somebody has taken the floor away.</summary>
    static void Hole(Pen pen)
    {
        // The shift of .4375 is half the scale of .875, which centres the shrunken hall on x = 0;
        // change one and the other must follow. A hall 2000 wide would become 1750 and start at
        // -875.
        pen.At(-Halls.Size.Width * .4375, -RoomHeight, 0, .875, .875, () => pen.Hall(new(Hex(0x6A6478), Hex(0x6A5E5A), Hex(0xFFC070)) { Arches = [] }, 5));
        // The rim is a larger blob under the dark pit. Before the edges are roughened it shows 38
        // above the pit, 60 at either side and only 10 below.
        pen.Cel(Blob(0, -220, 640, 170, 6, .05, 18), Hex(0x8A7A70), 9);
        pen.GradientDown(Blob(0, -206, 580, 146, 8, .05, 18), Hex(0x0A0610), Hex(0x2A1A30), Hex(0x4A3450));
        foreach (var (x, y, size) in new[] { (-660, -120, 120), (600, -90, 150), (690, -300, 90) }) pen.Rock(x, y, size, x, Hex(0x8A7A70));
        pen.Thing(Things.Exclamation, -420, -520, 240, -12);
    }

    static void Rocks(Pen pen)
    {
        // Deposit draws this 1.5 times as large and 40 lower, so y -130 here ends up at -155 in
        // the picture.
        pen.GroundShadow(0, -130, 560, 90);
        // The list runs from back to front: the big middle stone overlaps the two beside it, and
        // the last two lie before it. A seed sets the tint as well as the shape: 3 gives a mix of
        // .19, 12 one of .75.
        foreach (var (x, y, size, seed) in new[] { (-330, -200, 340, 3), (320, -200, 360, 5), (0, -260, 460, 8), (-180, -110, 300, 9), (200, -100, 320, 12) })
            pen.Rock(x, y, size, seed, Hex(0x9AA0AC).Mix(Masonry, seed / 16.0));
        pen.Thing(Things.StoneBlocks, -10, -170, 250);
        foreach (var (x, y) in new[] { (-240, -290), (260, -320), (40, -460) }) pen.Spark(x, y, 40, SKColors.White);
    }

    static void Rubble(Pen pen)
    {
        // Each stone rolls x, then y, then size. Another roll in between would move all the stones
        // after it.
        for (var i = 0; i < 11; i++) pen.Rock(pen.Dice.Swing(480), -120 - pen.Dice.Between(0, 110), pen.Dice.Between(40, 110), i, Hex(0x9AA0AC));
        pen.Fill(Puff(0, -230, 420, 90, 4), Hex(0xE8E0D8).Fade(.35));
    }

    static void Lava(Pen pen)
    {
        // The pool is as wide as the room, from -900 to 900, and its sharp corners sit on the
        // picture's edges, so the lava seems to run on beyond them.
        var pool = Smooth(Sharp(-900, -330), (-300, -370), (300, -350), Sharp(900, -380), Sharp(900, -20), (200, -60), (-300, -30), Sharp(-900, -70));
        pen.Glow(0, -220, 900, Hex(0xFF6A1A).Fade(.5), .5);
        pen.Ink(pool, 9, Hex(0x5A1A10));
        pen.GradientDown(pool, Hex(0xFFE060), Hex(0xFF9A2A), Hex(0xE04A1A));
        // The clip holds the dark crust inside the pool; a patch near x 860 with a radius of 130
        // would otherwise reach 990.
        pen.Clip(pool, () =>
        {
            for (var i = 0; i < 16; i++) pen.Fill(Blob(pen.Dice.Swing(860), -pen.Dice.Between(50, 340), pen.Dice.Between(40, 130), pen.Dice.Between(10, 26), i, .2), Hex(0x7A2418).Fade(.75));
        });
        foreach (var (x, y, size) in new[] { (-560, -240, 44), (420, -150, 56), (90, -300, 30), (660, -290, 34) }) pen.Cel(Blob(x, y, size, size * .8), Hex(0xFFC040), 6);
    }

    static void LavaSteps(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (-40, -70, 170), (70, -170, 140), (-30, -260, 116), (40, -336, 90) })
        {
            // The glow lies 12 lower and is slightly larger than its stone. At size 170 it shows
            // about 19 below the stone, while its upper edge stays hidden.
            pen.Fill(Blob(x, y + 12, size * 1.08, size * .34, (int)size, .04), Hex(0xFFF0A0).Fade(.7));
            pen.Cel(Blob(x, y, size, size * .3, (int)size, .05), Hex(0x6A5E64), 7);
        }
    }

    /// <summary>
    /// The order makes the depth: the dark mouth first, then what hangs or flies out of it, then
    /// the wall, which covers the front of the mouth and the feet of the posts. The roof comes last
    /// and hides the tops of the posts.
    /// </summary>
    static void Well(Pen pen, bool hasGranted)
    {
        pen.GroundShadow(0, -60, 380, 70);
        foreach (int side in Sides) pen.Cel(Polygon(side, 2, (side * 250 - 22, -800), (side * 250 + 22, -800), (side * 250 + 22, -210), (side * 250 - 22, -210)), Timber, 7);
        pen.Cel(Blob(0, -290, 290, 76, 2, .006, 16), Hex(0x1A1424), 8);
        if (hasGranted)
        {
            pen.Glow(0, -330, 380, Hex(0xFFE080));
            // x serves as the turn too, so each coin lies at its own angle.
            foreach (var (x, y, size) in new[] { (-130, -420, 90), (120, -460, 100), (0, -560, 110), (-50, -360, 80) }) pen.Thing(Things.Coin, x, y, size, x);
        }
        else
        {
            // The rope starts at y -730, where the beam, from -742 to -712, is painted over its
            // end later.
            pen.Stroke(Curve(false, (0, -730), (4, -470)), 9, Ink);
            pen.Cel(Polygon(4, 2, (-64, -470), (64, -470), (46, -360), (-46, -360)), Timber.Lighter(.15), 7);
        }
        pen.Tower(0, -70, 270, 290, 220, Masonry, 7);
        pen.Cel(Polygon(5, 2, (-270, -742), (270, -742), (270, -712), (-270, -712)), Timber.Darker(.15), 6);
        pen.Hat(0, -780, 360, 200, Hex(0xA8483A), 4);
    }

    static void Sewer(Pen pen)
    {
        pen.Cel(Blob(-150, -740, 150, 150, 3, .01, 16), Hex(0x5A6A70), 9);
        pen.Cel(Blob(-150, -740, 116, 116, 3, .01, 16), Hex(0x10181A), 6);
        // The slime's upper corners lie 100 to either side of the pipe's middle, within the
        // opening's radius of 116, so it flows out of the dark and not over the rim.
        pen.Cel(Smooth(Sharp(-250, -720), (-150, -690), Sharp(-50, -720), (-40, -400), (20, -150), (-150, -130), (-330, -150), (-262, -400)), Hex(0x7AB03A), 8);
        pen.Cel(Blob(-130, -130, 360, 86, 6, .05, 16), Hex(0x6AA032), 8);
        pen.Thing(Things.Bag, -240, -190, 190, -20);
        pen.Thing(Things.Boot, 70, -130, 130, 24);
        foreach (int side in Sides) pen.Cel(Blob(-150 + side * 36, -772, 15, 18), Hex(0xFFE060), 3);
        foreach (var (x, y, size) in new[] { (-20, -210, 24), (-330, -240, 18), (130, -200, 15) }) pen.Cel(Blob(x, y, size, size), Hex(0xA8D860), 5);
    }

    static void ChangingRoom(Pen pen, bool isOpen)
    {
        pen.GroundShadow(0, -40, 330, 50);
        pen.Cel(Polygon(3, 2, (-290, -880), (290, -880), (290, -40), (-290, -40)), Hex(0x4A2E3E), 9);
        if (isOpen)
        {
            pen.Glow(0, -460, 330, Hex(0xFFE0A0).Fade(.7));
            pen.Cel(Polygon(1, 1, (-230, -740), (230, -740), (230, -722), (-230, -722)), Timber, 5);
            pen.Thing(Things.Armor, 40, -580, 260);
            pen.Thing(Things.Boots, 50, -160, 200);
        }
        // Closed, nine folds stand 58 apart and are 62 wide, so they overlap by 4 and reach from
        // -256 to 270. Open, three folds 30 apart end at -134 and leave the wares in view, which
        // is why those are painted before the curtain.
        int folds = isOpen ? 3 : 9;
        for (var i = 0; i < folds; i++)
        {
            double x = -256 + i * (isOpen ? 30 : 58);
            pen.Cel(Polygon(i, 3, (x, -800), (x + 62, -800), (x + 58, -66), (x + 4, -66)), Hex(i % 2 == 0 ? 0xC8443Au : 0xE8D8B8u), 6);
        }
        // The board comes after the curtain, as its lower edge meets the folds' tops at y -800.
        pen.Cel(Polygon(6, 2, (-330, -930), (330, -930), (312, -800), (-312, -800)), Timber, 9);
        pen.Thing(Things.Mask, 0, -866, 130);
    }

    static void Coffin(Pen pen, bool isLocked)
    {
        pen.GroundShadow(0, -50, 330, 60);
        pen.Cel(Polygon(5, 2, (-130, -840), (130, -840), (250, -620), (160, -50), (-160, -50), (-250, -620)), Timber.Darker(.15), 9);
        pen.Cel(Polygon(5, 2, (-100, -796), (100, -796), (204, -610), (126, -94), (-126, -94), (-204, -610)), Timber, 6);
        pen.Thing(Things.Skull, 0, -600, 210);
        // An unlocked coffin is finished here. Otherwise both chains pass through (0, -330), and
        // the lock sits on that crossing.
        if (!isLocked) return;
        pen.Cord(34, 22, Hex(0x9AA4B4), (-240, -560), (0, -330), (200, -180));
        pen.Cord(34, 22, Hex(0x9AA4B4), (240, -560), (0, -330), (-200, -180));
        pen.Thing(Things.Lock, 0, -330, 190);
    }

    static void OpenCoffin(Pen pen)
    {
        pen.GroundShadow(0, -50, 400, 60);
        // The lid is drawn from its own foot at y 0, so it leans about its lower end. It comes
        // before the box, which then stands in front of it.
        pen.At(226, -70, 12, 1, 1, () => pen.Cel(Polygon(5, 2, (-90, -760), (90, -760), (170, -570), (110, 0), (-110, 0), (-170, -570)), Timber.Lighter(.1), 9));
        // This is the outline of the closed coffin moved 40 to the left to make room for the lid;
        // the skeleton's x of -40 follows that move.
        pen.Cel(Polygon(5, 2, (-170, -840), (90, -840), (210, -620), (120, -50), (-200, -50), (-290, -620)), Timber.Darker(.15), 9);
        pen.GradientDown(Polygon(5, 2, (-140, -800), (60, -800), (166, -610), (88, -90), (-168, -90), (-246, -610)), Hex(0x2A1430), Hex(0x6A3A5A));
        pen.Figure(Bestiary.Create("skeleton", Sleeper), -40, -110, .92);
        pen.Thing(Things.CoinPile, -30, -150, 280);
    }

    static void Embers(Pen pen)
    {
        pen.Glow(0, -200, 480, Hex(0xFF6A1A).Fade(.7), .6);
        // The flames leave the middle free, from -230 to 250.
        foreach (var (x, size) in new[] { (-380, 3.2), (-230, 2.2), (250, 2.4), (390, 3.4) }) pen.Flame(x, -90, size);
    }

    static void Tree(Pen pen)
    {
        pen.GroundShadow(0, -130, 380, 70);
        pen.Tree(0, -140, 3.4, 6, Hex(0x7AA040));
        pen.Thing(Things.Axe, 190, -300, 240, 30);
    }

    static void Stump(Pen pen)
    {
        pen.GroundShadow(0, -130, 300, 60);
        pen.Cel(Polygon(3, 3, (-110, -290), (110, -290), (170, -120), (-170, -120)), Timber.Darker(.2), 8);
        // The cut face is 116 to either side against the trunk's 110, so it covers the trunk's
        // upper edge.
        pen.Cel(Blob(0, -292, 116, 36, 2, .02), Hex(0xE8C48A), 7);
        pen.Stroke(Blob(0, -292, 66, 19, 2, .02), 5, Timber);
        pen.Thing(Things.Wooden, -330, -190, 260);
        // A chip is drawn around its own origin and so turns about its middle, wherever the dice
        // put it.
        for (var i = 0; i < 14; i++) pen.At(pen.Dice.Swing(420), -110 - pen.Dice.Between(0, 60), pen.Dice.Between(0, 180), 1, 1, () => pen.Cel(RoundBox(-18, -6, 36, 12, 5), Hex(0xE8C48A), 3));
    }

    static void Web(Pen pen)
    {
        Knot middle = (20, -470);
        for (var i = 0; i < 11; i++)
        {
            // Eleven spokes, about 33 degrees apart. The offset of .2 must match the one in the
            // second loop, or the cross threads would miss the spokes.
            double angle = i * Math.PI * 2 / 11 + .2;
            pen.Stroke(Curve(false, middle, middle + new Knot(Math.Cos(angle) * 340, Math.Sin(angle) * 480)), 5, Hex(0xF0F0FF).Fade(.9));
        }
        foreach (double share in (ReadOnlySpan<double>)[.2, .4, .6, .8])
            for (var i = 0; i < 11; i++)
            {
                Knot On(double turn, double reach) => middle + new Knot(Math.Cos(turn) * 340 * reach, Math.Sin(turn) * 480 * reach);
                double from = i * Math.PI * 2 / 11 + .2, to = from + Math.PI * 2 / 11;
                // A thread runs from spoke to spoke and sags inwards. A straight line would dip to
                // about .96 of its share halfway; .84 pulls it clearly further, from .8 to .67 on
                // the outermost ring.
                pen.Stroke(Curve(false, On(from, share), On((from + to) / 2, share * .84), On(to, share)), 4, Hex(0xF0F0FF).Fade(.8));
            }
    }

    static void Souls(Pen pen, int count)
    {
        pen.Glow(0, -480, 460, Hex(0x7A60F0).Fade(count > 1 ? .6 : .2));
        for (var i = 0; i < count; i++)
        {
            // A step of 2.4 radians is about 137.5 degrees, so souls that follow each other do not
            // line up while the spiral widens from 70 by 34 each. A single soul stands at (84,
            // -480).
            double angle = i * 2.4, reach = 70 + i * 34;
            pen.Thing(Things.Soul, Math.Cos(angle) * reach * 1.2, -480 + Math.Sin(angle) * reach * .8, 210 - i * 6, Math.Cos(angle) * 20, i % 2 == 0);
        }
    }

    static void Crystals(Pen pen, bool isEmpty)
    {
        if (!isEmpty) pen.Glow(0, -330, 620, Hex(0xC060F0).Fade(.6));
        pen.GroundShadow(0, -130, 480, 80);
        foreach (var (x, height, lean) in new[] { (-300, 300, -90), (300, 330, 100), (-130, 480, -50), (150, 520, 50), (0, 640, 6), (-400, 160, -80), (420, 170, 90) })
        {
            // Harvested crystals become equal stumps, 60 high and without a lean. Otherwise the
            // width grows with the height: 640 gives a half width of 84.8.
            double top = isEmpty ? 60 : height, half = isEmpty ? 56 : 40 + height * .07, tip = isEmpty ? 0 : lean;
            var crystal = Polygon(x, 1, (x - half, -130), (x - half * 1.1 + tip, -130 - top * .78), (x + tip, -130 - top), (x + half * 1.1 + tip, -130 - top * .7), (x + half, -130));
            pen.Cel(crystal, Hex(0xB050E8), 8);
            // The pale facet has other corners than the crystal, so its roughened edge may differ;
            // the clip keeps it inside the outline.
            pen.Clip(crystal, () => pen.Fill(Polygon(x, 1, (x - half, -130), (x - half * 1.1 + tip, -130 - top * .78), (x + tip, -130 - top), (x - half * .2, -130)), Hex(0xF0B0FF).Fade(.6)));
        }
    }

    static void Rainbow(Pen pen)
    {
        uint[] colours = [0xE8455A, 0xF08A2A, 0xF8D840, 0x5AC060, 0x4A90E0, 0x9A5AD8];
        for (var i = 0; i < colours.Length; i++)
        {
            double reach = 560 - i * 40;
            // The bands are 44 wide but at most 40 apart at these points, so no gaps open between
            // them. Their lower ends lie between x 240 and 70, where the cauldron covers them.
            pen.Stroke(Curve(false, (-130 - reach * .2, -980 + i * 40), (100 - i * 12, -860 + i * 34), (230 - i * 30, -520), (240 - i * 34, -180)), 44, Hex(colours[i]).Fade(.88));
        }
        pen.Thing(Things.Cauldron, 130, -170, 340);
        pen.Thing(Things.CoinPile, 130, -300, 240);
        foreach (int side in Sides) pen.Cloud(130 + side * 190, -60, 260, side + 4);
    }

    static void Mud(Pen pen)
    {
        pen.Cel(Blob(0, -120, 450, 96, 5, .06, 18), Hex(0x7A5238), 8);
        pen.Fill(Blob(-60, -140, 320, 46, 7, .1), Hex(0x9A6C4A));
        // The sign of x picks the fruit, and its value the turn.
        foreach (var (x, y, size) in new[] { (-330, -190, 120), (260, -180, 130), (40, -90, 100) }) pen.Thing(x > 0 ? Things.Apple : Things.Lemon, x, y, size, x);
    }

    /// <summary>This monster will be ready soon.</summary>
    static void Unfinished(Pen pen)
    {
        foreach (int side in Sides)
        {
            pen.Cel(Polygon(side, 2, (side * 400 - 22, -600), (side * 400 + 22, -600), (side * 400 + 22, -60), (side * 400 - 22, -60)), Timber, 7);
            pen.Flag(side * 400, -600, Hex(0xE8A02A), 1.6);
        }
        foreach (int y in (ReadOnlySpan<int>)[-220, -420])
        {
            var board = Polygon(y, 2, (-450, y - 40), (450, y - 40), (450, y + 40), (-450, y + 40));
            pen.Cel(board, Hex(0xF0C042), 8);
            // The slanting stripes start left of the board and stick out 4 above and below, so the
            // clip gives them clean ends.
            pen.Clip(board, () =>
            {
                for (var x = -480; x < 480; x += 120) pen.Fill(Polygon(x, 1, (x, y - 44), (x + 60, y - 44), (x + 20, y + 44), (x - 40, y + 44)), Ink);
            });
        }
    }
}
