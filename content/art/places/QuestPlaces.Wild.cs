/*
 * Paints outdoor places and one cellar as layered drawings, working from the far background to the
 * near objects. Woodland, Heights and Marsh are templates: their Draw paints a shared backdrop,
 * calls the subclass's Furnish for what sets that place apart, and then calls the Panorama's
 * Finish. The remaining places write Draw themselves. Objects standing on the ground mostly go
 * through view.Put as a y key and a callback, so a callback must capture values that still hold
 * when it runs. Randomness comes from fixed seeds, either as a running Dice stream or as Dice.At
 * values looked up by index, so a changed seed rearranges the scenery.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Woods: far trunks without ink, near ones with bark, a clearing, and light between the leaves.</summary>
abstract class Woodland(int seed) : Place
{
    protected virtual SKColor Leaf => Tone.Leaf;
    protected virtual SKColor Bark => Hex(0x7B5230);
    protected virtual SKColor Haze => Hex(0xA8CFA0);
    protected virtual SKColor Earth => Hex(0xD0AC70);

    /// <summary>
    /// Called after Draw has put the two framing trees and their bushes into the view and before
    /// Finish, so what is put here joins the same scene.
    /// </summary>
    protected abstract void Furnish(Pen pen, Panorama view);

    public override void Draw(Pen pen, string name)
    {
        double width = Size.Width;
        double height = Size.Height;
        double floor = height * .47;
        // One running stream feeds the trunks, crowns, bushes, bark and light spots below, so an
        // added or removed roll shifts whatever is rolled after it.
        var dice = new Dice(seed);
        pen.Gradient(RoundBox(0, 0, width, height, 0), new SKPoint((float)width * .3f, 0), new SKPoint((float)width * .6f, (float)height * .7f), Haze.Light(2.2), Haze, Haze.Mix(Hex(0x2F7A6A), .55));
        pen.Glow(width * .36, height * .22, width * .46, Hex(0xFFF6C0).Fade(.7), blend: SKBlendMode.SrcOver);
        // Ink 0 selects the soft branch of Trunk without outline or bark. The feet lie around
        // floor - 40, where the ridge filled next begins, so the ridge must follow the trunks to
        // overlap them.
        for (int i = 0; i < 20; i++) Trunk(dice.Between(0, width), dice.Between(20, 34), floor - 40 + dice.Swing(12), Haze.Mix(Hex(0x6FA486), .18), 0, i);
        pen.Fill(Ridge(width, floor - 40, 40, seed + 4, 260, height), Haze.Mix(Leaf, .25));
        // Dividing by 11 spreads the 12 trunks from the left edge (i = 0) to the right edge (i =
        // 11) before the random shift. Adding 40 to the shape number keeps these outlines apart
        // from the far trunks, which use 0 to 19.
        for (int i = 0; i < 12; i++) Trunk(i * width / 11 + dice.Swing(60), dice.Between(38, 58), floor + 10 + dice.Swing(14), Haze.Mix(Hex(0x3F7A5E), .55), 0, i + 40);
        for (int i = 0; i < 14; i++)
        {
            // The crowns come after both rows of soft trunks because they have to overlap the bare
            // stems, which run off the top of the picture.
            var crown = Puff(i * width / 13 + dice.Swing(50), dice.Between(60, 260), dice.Between(130, 210), dice.Between(80, 130), i, 11, .5);
            var tone = Haze.Mix(Leaf, .5);
            pen.Fill(crown, tone);
            pen.Band(crown, 10, 14, tone.Light(1.2));
        }
        pen.Fill(Ridge(width, floor + 16, 36, seed + 9, 300, height), Haze.Mix(Leaf, .55));
        for (int i = 0; i < 22; i++) pen.Fill(Puff(dice.Between(0, width), floor + 24 + dice.Swing(12), dice.Between(60, 120), dice.Between(26, 44), i, 9, .6), Leaf.Mix(Haze, dice.Between(.1, .5)));

        var view = new Panorama(pen, Size, seed, floor - 50).Earth(Leaf.Light(1.5), Leaf.Light(.6), Leaf.Shade(.8)).Clearing(height * .76, width * .44, Earth);
        foreach (int side in Sides)
        {
            // The framing trees stand at 10% and 90% of the width, which leaves the middle open
            // for Furnish.
            double x = width / 2 + side * width * .40, thick = 100;
            view.Put(floor + 150, () =>
            {
                // Subtracting side * n makes the branch grow towards the middle of the picture on
                // both sides. It is painted before the trunk so that the trunk covers its root.
                pen.Cel(Strip(44, 13, (x, floor - 420), (x - side * 150, floor - 520), (x - side * 250, floor - 510), (x - side * 330, floor - 570)), Bark, 5.5, 8);
                Trunk(x, thick, floor + 150, Bark, 6, side + 7);
            });
            // The key is 2 more than the trunk's, so trunk and crown never share a depth. The
            // large crown sits outward of the trunk and the smaller one inward, over the branch.
            view.Put(floor + 152, () =>
            {
                pen.Crown(x + side * 60, 210, 260, 150, Leaf.Shade(.2), side + 9, 6);
                pen.Crown(x - side * 190, 130, 220, 110, Leaf, side + 5, 6);
            });
            view.Put(floor + 190, () => pen.Bush(x - side * 130, floor + 190, 190, side + 30, Leaf.Shade(.3), side > 0));
        }
        Furnish(pen, view);
        view.Finish(Leaf.Shade(.2), 130);
        // These are painted after Finish, so the light falls over the furnished scene. Each beam
        // starts .18 further round than the last and spans .06 plus up to .06 more, so beam 0 runs
        // from .42 to between .48 and .54 and a dark gap remains before beam 1 at .60.
        for (int i = 0; i < 6; i++) pen.Shaft(width * .2, -160, .42 + i * .18, .48 + i * .18 + .06 * Dice.At(i, 3), height * 1.05, Hex(0xFFF3B4), .22, 30);
        for (int i = 0; i < 30; i++) pen.Glow(dice.Between(width * .15, width * .9), dice.Between(height * .2, height * .75), dice.Between(5, 12), Hex(0xFFF6B8).Fade(.7));

        // Draws one trunk whose middle is x and whose base is at foot. The ink value is both the
        // outline width and the switch between a near trunk with bark and a soft distant one. The
        // bark rolls the shared dice twice per mark, 14 rolls for an inked trunk, and the framing
        // trees do this inside their Put callback.
        void Trunk(double x, double thick, double foot, SKColor colour, double ink, int number)
        {
            // The thickness is not the full width: with thick = 100 the trunk is 190 wide at the
            // foot and 70 at the top. The top lies at y = -20, above the picture, so no cut end
            // shows.
            var trunk = Polygon(number, 2, (x - thick * .9, foot, 8), (x - thick * .42, foot - thick * 1.4, 0, 30), (x - thick * .34, -20, 0), (x + thick * .36, -20),
                (x + thick * .46, foot - thick * 1.5, 8, 30), (x + thick, foot + 4));
            if (ink > 0) pen.Cel(trunk, colour, ink, thick * .16);
            else
            {
                pen.Fill(trunk, colour);
                pen.Band(trunk, thick * .16, 0, colour.Light(1.1));
                pen.Band(trunk, -thick * .2, 0, colour.Shade(.7));
            }
            // The ink test sits in the loop condition, so a soft trunk skips the loop without
            // rolling dice. Marks start between y = 60 and foot - 160, which needs a foot lower
            // than 220 to be a proper range.
            for (int i = 0; ink > 0 && i < 7; i++)
            {
                double barkX = x + dice.Swing(thick * .26);
                double barkY = dice.Between(60, foot - 160);
                pen.Fill(Brush(6, (barkX, barkY), (barkX + 6, barkY + 50), (barkX - 2, barkY + 110)), Ink.Fade(.35));
            }
        }
    }
}

sealed class Mumblewood() : Woodland(104)
{
    public override IEnumerable<string> Names => ["4"];

    /// <summary>The trees have mouths, and opinions.</summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        foreach (int side in Sides)
        {
            // The faces have to land on Woodland's framing trunks, which stand .40 of the width
            // from the middle. That equals 800 when the picture is 2000 wide, so a different Size
            // needs a new offset here.
            double x = view.Middle + side * 800, y = 700;
            // For a height of 2000 the floor is at 940, which gives the framing trunk the key
            // 1090, its crown 1092 and the bush 1130. The key 1093 places the face just beyond
            // trunk and crown and still short of the bush.
            view.Put(1093, () =>
            {
                foreach (int eye in Sides)
                {
                    pen.Cel(Blob(x + eye * 21, y, 14, 17, 2, .04), Hex(0xF6E6B0), 4, 2);
                    // The pupils shift by 5 against side, so both trees look towards the middle of
                    // the picture.
                    pen.Dot(x + eye * 21 - side * 5, y + 3, 6, 8, Ink);
                    pen.Fill(Brush(9, (x + eye * 38, y - 28), (x + eye * 22, y - 27), (x + eye * 7, y - 19)), Ink);
                }
                pen.Cel(Smooth((x - 30, y + 54), (x, y + 42), (x + 30, y + 56), (x, y + 78)), Hex(0x2A1620), 4, 0);
            });
        }
        // The y given here is the middle of the mushroom, not its foot. The key adds .45 of the
        // size to get close to the ground contact: the first one, at 1160 with size 80, is sorted
        // at 1196.
        foreach (var (x, y, size) in new[] { (560, 1160, 80), (620, 1186, 54), (1400, 1150, 74), (930, 1250, 120), (1130, 1270, 84), (90, 1640, 140), (1910, 1660, 130) })
            view.Put(y + size * .45, () => pen.Thing(Things.Mushroom, x, y, size));
    }
}

sealed class LeftHandForest() : Woodland(106)
{
    public override IEnumerable<string> Names => ["6"];

    protected override SKColor Leaf => Hex(0xC98A2E);
    protected override SKColor Haze => Hex(0xF0D29A);
    protected override SKColor Earth => Hex(0xD9A860);

    /// <summary>All signs agree.</summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        // One y sets the foot, the depth key and, through view.Scale, the size, so moving a
        // signpost up or down also resizes it.
        foreach (var (x, y) in new[] { (620, 1180), (1020, 1090), (1420, 1200), (880, 1320), (1180, 1290) })
            view.Put(y, () => pen.Signpost(x, y, view.Scale(y) * 1.3, -1, -1, -1));
    }
}

sealed class GossipGrove() : Woodland(112)
{
    public override IEnumerable<string> Names => ["12"];

    protected override SKColor Leaf => Hex(0x8FB83E);
    protected override SKColor Bark => Hex(0xE8E2D2);
    protected override SKColor Haze => Hex(0xC4E0B0);

    /// <summary>Two of the birches have been talking.</summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        foreach (int side in Sides)
        {
            // Both birches are built from foot and side, which makes them near mirror images. The
            // stem first bends outward by 30 and then inward by 190, so the two tops lean towards
            // each other across the clearing.
            double foot = view.Middle + side * 400;
            view.Put(1180, () =>
            {
                pen.GroundShadow(foot, 1186, 120, 24);
                pen.Cel(Strip(62, 30, (foot, 1190), (foot + side * 30, 900), (foot - side * 60, 640), (foot - side * 190, 470)), Bark, 5.5, 9);
                // The seven dark bark marks climb in steps of 64, from y = 1120 to 736, and shift
                // with side to follow the outward bend of the stem.
                for (int i = 0; i < 7; i++) pen.Fill(Brush(9, (foot + side * 16 - 22, 1120 - i * 64), (foot + side * 12, 1116 - i * 64), (foot + side * 18 + 14, 1122 - i * 64)), Ink.Fade(.7));
                pen.Crown(foot - side * 220, 400, 190, 140, Leaf, side + 20, 6);
                foreach (int eye in Sides) pen.Dot(foot + side * 6 + eye * 13, 856, 5, 8, Ink);
                pen.Fill(Smooth((foot - 10, 886), (foot + 14, 880), (foot + 12, 902)), Ink);
            });
        }
        // The bubble hangs high at y = 640 but takes the key 1420, larger than the birches' 1180,
        // because its own height would sort it as something far away.
        view.Put(1420, () => pen.Thing(Things.Chat, 1000, 640, 150));
    }
}

sealed class BrambleMaze : Place
{
    public override IEnumerable<string> Names => ["9"];

    public override SKSizeI Size => new(2484, 1740);

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 109, 560).Sky(5).Mountains(5, 150).Hills(Hex(0x7FA86C), .7).Earth(Hex(0xB4C062), Hex(0x86A048), Hex(0x546E38));
        view.Road(.3, (1240, 1220, 380), (1300, 1040, 220), (1180, 880, 130), (1300, 740, 70)).Trail(Hex(0xD9BF8C));
        // Each row is nearer than the last, so its gap and height grow along with y. The seed also
        // shifts the whole opening, by 70 for even rows and -50 for odd ones, regardless of side.
        // Row 1 therefore opens from 1080 to 1300 and row 2 from 1140 to 1480, which makes the way
        // through wind.
        foreach (var (y, gap, height, seed) in new[] { (750, 110, 100, 1), (830, 170, 130, 2), (930, 240, 160, 3), (1050, 340, 200, 4) })
            foreach (int side in Sides)
                view.Put(y, () => DrawHedge(pen, 1240 + side * gap + (seed % 2 == 0 ? 70 : -50), side, y, height, seed));
        view.Finish(Hex(0x5E8A3A), 120);
    }

    /// <summary>
    /// The parameter from is the end of the hedge at the opening, and the hedge runs outward from
    /// it. A reach of 1500 carries each of the eight hedges past the picture's edge: the shortest
    /// overshoots end at x = -360 on the left and 2800 on the right, against a width of 2484.
    /// </summary>
    static void DrawHedge(Pen pen, double from, int side, double y, double height, int seed)
    {
        const double Reach = 1500;
        double left = side < 0 ? from - Reach : from;
        double right = left + Reach;
        pen.GroundShadow(from + side * 300, y + 6, 500, 30);
        // The puff gives the bumpy top, and the box joined to it gives a straight base that ends
        // slightly below y, so the hedge doesn't float on bumps.
        var hedge = Puff((left + right) / 2, y - height * .5, Reach / 2, height * .56, seed, 34, .56) + RoundBox(left, y - height * .6, Reach, height * .62, 30);
        var leaf = Hex(0x4E7E3A);
        pen.Ink(hedge, 6);
        pen.GradientDown(hedge, leaf.Light(.9), leaf, leaf.Shade(.9));
        pen.Band(hedge, 9, 14, leaf.Light(1.5).Fade(.7));
        // Leaves and berries are scattered over the full rectangle, so the clip is what keeps them
        // inside the hedge outline.
        pen.Clip(hedge, () =>
        {
            var dice = new Dice(seed);
            for (int i = 0; i < 70; i++)
            {
                double x = dice.Between(left, right);
                double leafY = dice.Between(y - height, y);
                pen.Fill(Puff(x, leafY, 34, 22, i, 7, .6), (dice.Chance(.5) ? leaf.Light(1) : leaf.Shade(.8)).Fade(.5));
                // Every third leaf carries a berry, 24 for the 70 leaves. Later leaves may partly
                // cover earlier berries, which sinks them into the foliage.
                if (i % 3 == 0) pen.Thing(Things.Blackberry, x, leafY, 30);
            }
        });
        // These shoots are drawn after the clip has ended because they stick out into the opening.
        // Their points reach at most 90 from the hedge end, so in the narrowest row, 220 wide,
        // shoots from both sides still leave about 40 between them.
        for (int i = 0; i < 3; i++)
            pen.Cel(Strip(13, 4, (from - side * 10, y - 20 - i * height * .26), (from - side * (60 + i * 14), y - 60 - i * height * .26), (from - side * (50 + i * 20), y - 110 - i * height * .22)),
                Hex(0x6A4A3A), 4, 3);
    }
}

/// <summary>Mountain scenery: snow, pines and a road.</summary>
abstract class Heights(int seed) : Place
{
    /// <summary>
    /// Called once the mountains, hills and snowy ground are painted and before Finish. The falling
    /// snow follows later, so it covers what is added here too.
    /// </summary>
    protected abstract void Furnish(Pen pen, Panorama view);

    public override void Draw(Pen pen, string name)
    {
        // The light is set before the first stroke so that backdrop, furnishing and finish share
        // the winter colours.
        pen.Light = LightTable.Winter;
        var view = new Panorama(pen, Size, seed, Size.Height * .38).Sky(4).Mountains(4, 460).Mountains(5, 250).Hills(Hex(0x9CB0A0), .5).Earth(Hex(0xEDF3FB), Hex(0xDCE7F4), Hex(0xBCCDE4));
        Furnish(pen, view);
        view.Finish(tufts: 110);
        // The snow has a stream of its own, so nothing that Furnish does can move the flakes.
        var dice = new Dice(seed);
        for (int i = 0; i < 130; i++)
        {
            double size = dice.Between(2, 6.5);
            // FillUnlit keeps the flakes from being coloured by the winter light. They are spread
            // over the whole picture and painted last, so they also fall in front of the nearest
            // objects.
            pen.FillUnlit(Oval(dice.Between(0, Size.Width), dice.Between(0, Size.Height), size, size), SKColors.White.Fade(dice.Between(.5, .95)));
        }
    }
}

sealed class ColdElbowPass() : Heights(110)
{
    public override IEnumerable<string> Names => ["10"];

    protected override void Furnish(Pen pen, Panorama view)
    {
        // The last number of each point is the road's width. It shrinks from 260 at y = 1480 to 50
        // at y = 930, and that shrinking makes the bends read as distance, so a moved point needs
        // a matching width.
        view.Road(.3, (1180, 1480, 260), (1420, 1280, 190), (1180, 1120, 130), (900, 1020, 80), (1000, 930, 50)).Trail(Hex(0xD3DEEC));
        view.Pines(18, 900, view.StageEdge, 460);
        // The rock's x is passed a second time as the fourth argument, so shifting a rock sideways
        // can alter more than its position.
        foreach (var (x, y, width) in new[] { (1660, 1230, 240), (1860, 1320, 300), (260, 1180, 210) }) view.Put(y, () => pen.Rock(x, y, width, x, Hex(0x9AA0B0)));
        view.Put(1310, () => pen.Signpost(1040, 1310, 1.7, 1, -1));
    }
}

sealed class ThreeCoatPeak() : Heights(111)
{
    public override IEnumerable<string> Names => ["11"];

    public override SKSizeI Size => new(2484, 1740);

    /// <summary>The wardrobe for the last metres.</summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        view.Clearing(1290, 980, Hex(0xD3DEEC));
        view.Pines(14, 820, view.StageEdge, 560);
        // Posts, rail and coats share one callback because they overlap in a set order. Everything
        // is centred on 1242, half of the width of 2484: the posts stand 300 to each side and the
        // rail runs from 910 to 1574.
        view.Put(1080, () =>
        {
            foreach (int side in Sides)
                pen.Cel(Polygon(side + 3, 1, (1242 + side * 300 - 11, 1086), (1242 + side * 300 - 9, 770), (1242 + side * 300 + 9, 770), (1242 + side * 300 + 11, 1086)), Hex(0x8A5730), 5.5, 5);
            pen.Cel(RoundBox(910, 776, 664, 24, 10), Hex(0x8A5730), 5.5, 5);
            // The coats hang from y = 800, the lower side of the rail (776 + 24). They are 202
            // apart and 184 wide, which leaves 18 between the sleeves.
            foreach (var (x, colour) in new[] { (1040, Brick), (1242, Hex(0x3F6C9A)), (1444, Hex(0xC98A2E)) }) DrawCoat(pen, x, 800, colour);
        });
    }

    /// <summary>
    /// Coordinates are relative to the hanging point on the rail. The order matters: the collar is
    /// painted after the hook and the coat so that it hides the hook's end and the neckline, and
    /// the lower trim covers the hem in the same way.
    /// </summary>
    static void DrawCoat(Pen pen, double x, double y, SKColor colour) => pen.At(x, y, () =>
    {
        pen.Cord(8, 4, Hex(0x8E9BB0), (0, -2), (0, 16));
        pen.Cel(Smooth((-34, 22), (34, 22), (84, 70), (92, 150), (60, 150), (56, 104), (66, 236), (0, 246), (-66, 236), (-56, 104), (-60, 150), (-92, 150), (-84, 70)), colour, 6, 14);
        pen.Cel(Puff(0, 28, 54, 20, 3, 9, .7), Hex(0xF4EFE4), 4.6, 5);
        pen.Cel(Puff(0, 238, 66, 15, 5, 11, .7), Hex(0xF4EFE4), 4.6, 5);
        pen.Stroke(Curve(false, (0, 48), (2, 140), (0, 226)), 4, Ink);
        for (int i = 0; i < 3; i++) pen.Cel(Blob(-13, 88 + i * 44, 6, 6), Gold, 3, 1);
    });
}

sealed class ThinAirLedge() : Heights(121)
{
    public override IEnumerable<string> Names => ["21"];

    /// <summary>Below the edge there is nothing but weather.</summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        // Heights has already painted snowy ground here, so the box first covers everything from y
        // = 880 down with sky colour. Its key is the smallest of the four kinds of object in this
        // place, as the ledge, signpost, pine and boots belong in front of it.
        view.Put(880, () =>
        {
            pen.Fill(RoundBox(-20, 880, 2040, 1140, 0), Hex(0xB9D0EA));
            // Each row of clouds lies lower, is larger and is spaced wider than the one before,
            // which gives depth when looking down. The size stays above the spacing (320 to 200,
            // 420 to 250, 560 to 320) so that neighbours overlap. The number ranges 23 to 33, 3 to
            // 11 and 13 to 19 don't meet, so no cloud shape number repeats among these rows.
            for (int i = 0; i < 11; i++) pen.Cloud(i * 200 + Dice.SwingAt(i, 6) * 40, 905, 320, i + 23);
            for (int i = 0; i < 9; i++) pen.Cloud(i * 250 + Dice.SwingAt(i) * 60, 1020 + Dice.SwingAt(i, 2) * 60, 420, i + 3);
            for (int i = 0; i < 7; i++) pen.Cloud(i * 320 + Dice.SwingAt(i, 4) * 60, 1190 + Dice.SwingAt(i, 5) * 40, 560, i + 13);
            foreach (var (x, y) in new[] { (1900, 1380), (2000, 1600), (1940, 1820), (1700, 2020) }) pen.Cloud(x, y, 640, y);
        });
        view.Put(1300, () =>
        {
            var snow = Smooth((-80, 1300), (360, 1272), (900, 1250), (1420, 1270), (1740, 1380), (1880, 1540), (1740, 1700), (1400, 1810), (900, 1880), (400, 1900), (-80, 1900));
            // The rock face goes first, and the snow laid over it hides its upper edge.
            pen.Cel(Polygon(5, 4, (-60, 1500), (1880, 1540, 0, 24), (1840, 1700, 0, 24), (1700, 1820, 0, 24), (1560, 2060), (-60, 2060)), Hex(0x8F94A6), 7, 30);
            pen.Ink(snow, 6);
            pen.GradientDown(snow, Hex(0xF8FBFF), Hex(0xE6EEF9), Hex(0xCFDCEE));
            pen.Band(snow, -10, -22, Hex(0xA9BEDE));
            // Footprints lead to the edge, and none back.
            for (int i = 0; i < 17; i++) pen.Dot(60 + i * 104, 1660 - i * 7 + i % 2 * 34, 27, 9, Hex(0xA9BEDE).Fade(.7));
        });
        view.Put(1310, () => pen.Signpost(1100, 1310, 1.5, 1));
        view.Put(1320, () => pen.Pine(200, 1320, 1.9, 4));
        // The boots stand at y = 1276, yet their key is 1320: with a key below the ledge's 1300
        // they would sort behind the snow they stand on.
        view.Put(1320, () => pen.Thing(Things.Boots, 960, 1276, 90, 8));
    }
}

/// <summary>Swamp scenery: black water, tussocks and mist.</summary>
abstract class Marsh(int seed) : Place
{
    /// <summary>
    /// Called when the water, the dead trees and the reeds are in place and before Finish. The mist
    /// comes after both.
    /// </summary>
    protected abstract void Furnish(Pen pen, Panorama view);

    protected static void LilyPad(Pen pen, double x, double y, double size, int seed)
    {
        // The triangle subtracted from the leaf starts at its centre and ends at 70 * size, beyond
        // the leaf's radius of 54 * size, so the notch cuts right through the rim.
        pen.Cel(Blob(x, y, 54 * size, 17 * size, seed, .04) - Polygon(1, 0, (x, y, 0, 0), (x + 70 * size, y - 14 * size, 0, 0), (x + 70 * size, y + 6 * size, 0, 0)), Hex(0x6FA84A), 4, 4);
        // Seeds divisible by three also get a flower of five petals. The middle petal stands
        // highest, and the tips drop by 6 for each step outward.
        if (seed % 3 == 0)
            for (int petal = -2; petal <= 2; petal++)
                pen.Cel(Smooth((x, y - 4), (x + petal * 9 * size - 5, y - 18 * size), (x + petal * 12 * size, y - 30 * size + Math.Abs(petal) * 6), (x + petal * 9 * size + 5, y - 16 * size)),
                    Hex(0xF4D0E0), 3, 2);
    }

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, seed, Size.Height * .36).Sky(3).Hills(Hex(0x7A9A7A), .8).Earth(Hex(0xA8B468), Hex(0x7E9450), Hex(0x4E6A44));
        double width = Size.Width, far = view.Ground + 90, near = view.StageEdge - 40;
        // The outline follows the far shore from left to right and the near shore back again,
        // which keeps it from crossing itself. Both ends lie 60 beyond the picture, so no side of
        // the pond shows.
        view.Water(Smooth((-60, far + 30), (width * .22, far - 16), (width * .52, far + 10), (width * .80, far - 24), (width + 60, far + 20),
            (width + 60, near - 20), (width * .70, near), (width * .36, near - 14), (-60, near)), Hex(0x8FB8A0), Hex(0x2E5A58));
        view.Trail(Hex(0xA89462)).Scatter(9, view.Ground + 20, far, width * .16, (x, y, size, number) => pen.DeadTree(x, y, size * 1.7, number));
        for (int i = 0; i < 26; i++)
        {
            // Each position is looked up by index instead of rolled in sequence, so the clumps
            // skipped below don't move the others.
            double x = Dice.At(seed, i) * width;
            double y = (i % 2 == 0 ? far : near) + 24 * Dice.SwingAt(seed + 3, i);
            // Clumps closer than 260 to the middle are dropped, which keeps the view open there
            // and means that fewer than 26 may be drawn.
            if (Math.Abs(x - view.Middle) < 260) continue;
            // A for variable is one variable shared by all its closures, so the callback captures
            // this copy. With i itself, a callback run after the loop would see 26.
            int number = i;
            view.Put(y, () => DrawReeds(pen, x, y, view.Scale(y), number));
        }
        Furnish(pen, view);
        view.Finish(Hex(0x6A8A4A), 160, flowers: false);
        // The five patches of mist are centred at 10, 30, 50, 70 and 90% of the width along the
        // far shore. They come after Finish so that they veil the finished scene.
        for (int i = 0; i < 5; i++) pen.Glow(width * (i + .5) / 5, far + 90 * Dice.SwingAt(seed, i), width * .26, Hex(0xE4F0E0).Fade(.22), .22, SKBlendMode.SrcOver);
    }

    static void DrawReeds(Pen pen, double x, double y, double size, int seed)
    {
        // Five stalks fan out around x, 11 * size apart, each 90 to 140 * size high. The even ones
        // (0, 2 and 4) carry a brown head, placed from the same lean and top so that it stays on
        // its stalk.
        for (int i = 0; i < 5; i++)
        {
            double top = y - (90 + 50 * Dice.At(seed, i)) * size;
            double lean = Dice.SwingAt(seed, i + 7) * 26 * size;
            double foot = x + (i - 2) * 11 * size;
            pen.Cord(6 * size, 2.8 * size, Hex(0x7FA24A), (foot, y), (foot + lean * .4, (y + top) / 2), (foot + lean, top));
            if (i % 2 == 0) pen.Cel(Strip(11 * size, 11 * size, (foot + lean, top - 6 * size), (foot + lean * 1.1, top + 26 * size)), Hex(0x7A4E2C), 3, 2);
        }
    }
}

sealed class GurgleFen() : Marsh(105)
{
    public override IEnumerable<string> Names => ["5"];

    protected override void Furnish(Pen pen, Panorama view)
    {
        // The radius is written by hand for each bubble and not taken from view.Scale, so a bubble
        // moved up or down keeps its size.
        foreach (var (x, y, radius) in new[] { (620, 1090, 36), (800, 1160, 30), (1160, 1080, 44), (1320, 1170, 34), (1000, 1180, 62), (1560, 1100, 28), (380, 1170, 38) })
        {
            view.Put(y, () =>
            {
                // The ripple is painted first, and the half-clear bubble covers the part of the
                // ring behind it.
                pen.Stroke(Blob(x, y + radius * .4, radius * 1.6, radius * .4, 1, .01), 4, Hex(0xCFE8D0).Fade(.8));
                pen.Cel(Blob(x, y, radius, radius * .94, 2, .01), Hex(0x9AD08A).Fade(.82), 4.4, 7);
                pen.Dot(x - radius * .35, y - radius * .4, radius * .2, radius * .14, SKColors.White.Fade(.9));
            });
        }
    }
}

sealed class Frogmoor() : Marsh(117)
{
    public override IEnumerable<string> Names => ["17"];

    public override SKSizeI Size => new(2484, 1740);

    protected override void Furnish(Pen pen, Panorama view)
    {
        // The third number decides more than the shape: even seeds get a frog, multiples of three
        // a flower, and multiples of four the lighter frog. So 12 has flower and light frog, 14
        // only a darker frog, and 7 a bare leaf. Renumbering a leaf changes what sits on it.
        foreach (var (x, y, seed) in new[]
        {
            (620, 880, 3), (900, 900, 4), (1240, 870, 6), (1500, 900, 7), (1820, 880, 9), (1100, 975, 12), (1400, 980, 14), (1680, 970, 15), (2160, 950, 16), (330, 960, 18)
        })
        {
            view.Put(y, () =>
            {
                double size = view.Scale(y) * 1.7;
                LilyPad(pen, x, y, size, seed);
                if (seed % 2 == 0) DrawFrog(pen, x - 10, y - 4, size * .8, seed);
            });
        }
    }

    /// <summary>
    /// Coordinates are relative to the frog's seat and scaled by size. The legs come first so that
    /// the body covers their inner ends, and the eyes come last because they rise over the top of
    /// the head.
    /// </summary>
    static void DrawFrog(Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        var skin = seed % 4 == 0 ? Hex(0x8FC04A) : Hex(0x5EA85A);
        foreach (int side in Sides) pen.Cel(Smooth((side * 16, -4), (side * 34, -22), (side * 42, -4), (side * 26, 4)), skin.Shade(.3), 4, 4);
        pen.Cel(Smooth((-28, 2), (-30, -22), (-16, -40), (16, -40), (30, -22), (28, 2), (0, 7)), skin, 4.6, 6);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(side * 14, -44, 10, 10), skin, 4, 3);
            pen.Fill(Blob(side * 14, -45, 6.4, 7), Hex(0xFFF6D0));
            pen.Dot(side * 14 - 1, -44, 2.8, 4.4, Ink);
        }
        pen.Stroke(Curve(false, (-19, -24), (0, -16), (19, -24)), 3.6, Ink);
    });
}

sealed class EchoQuarry : Place
{
    public override IEnumerable<string> Names => ["8"];

    public override SKSizeI Size => new(2484, 1740);

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 108, 520).Sky(4).Mountains(4, 170).Hills(Hex(0x9CA86C), .5);
        // The terraces are painted from the highest and farthest down to the nearest, and before
        // the ground, which then meets the foot of the quarry.
        for (int terrace = 0; terrace < 4; terrace++) DrawTerrace(pen, terrace);
        view.Earth(Hex(0xDDC596), Hex(0xC0A070), Hex(0x86694A));
        view.Clearing(1290, 960, Hex(0xDCC08C));
        foreach (var (x, y, width, seed) in new[] { (380, 990, 230, 2), (560, 1030, 170, 5), (2080, 1000, 240, 3), (1900, 1050, 160, 6), (90, 1060, 280, 7), (2380, 1060, 300, 8), (980, 940, 150, 4) })
            view.Put(y, () => DrawBlock(pen, x, y, width, seed));
        // The wooden crane and its load share a callback so that their order holds. The rope ends
        // at y = 900 and the block's top face spans about 893 to 919, so the block, drawn last,
        // covers the rope's end.
        view.Put(1080, () =>
        {
            pen.Cel(Strip(26, 20, (1640, 1060), (1650, 860), (1700, 640)), Hex(0x8A5730), 5.5, 6);
            pen.Cel(Strip(24, 15, (1690, 660), (1520, 700), (1330, 770)), Hex(0x8A5730), 5.5, 6);
            pen.Cord(9, 4, Hex(0xD8B98A), (1340, 770), (1342, 900));
            DrawBlock(pen, 1342, 1000, 130, 9);
        });
        view.Finish(Hex(0x9AA05A), 70, flowers: false, foreground: false);
    }

    /// <summary>
    /// A terrace is 110 high and each one starts 62 lower than the one behind it. That leaves an
    /// overlap of 48 in the middle and 28 at the edges, so no gap opens between them; change the
    /// 62, the 110 or the bow only together.
    /// </summary>
    static void DrawTerrace(Pen pen, int number)
    {
        double top = 560 + number * 62, width = 2484;
        var face = new Surface((u, v) =>
        {
            double x = -20 + u * (width + 40);
            // This is 0 in the middle and 1 at both edges. It lifts the ends by 150 for the
            // farthest terrace and 90 for the nearest, which bends the walls into a bowl.
            double bowl = Math.Pow((u - .5) * 2, 2);
            return new Knot(x, top + 150 - v * 110 - bowl * (150 - number * 20));
        }, number + 31);
        // The shading falls from .5 at the back to .08 at the front, so nearer walls look
        // brighter.
        var stone = Hex(0xC8A878).Shade(.5 - number * .14);
        pen.Wall(face, stone, 5, 4);
        pen.Stones(face, stone.Shade(.4), 3, 18, .5);
        pen.Fill(face.Region(0, .93, 1, 1.04, 1, 2), stone.Light(1.2));
    }

    /// <summary>
    /// Here x is the middle of the front face and y its base. The top and the right side are pushed
    /// right and up by depth, so a block 230 wide reaches 115 to the left of x but 161 to the
    /// right. The light top, plain front and dark side give it volume.
    /// </summary>
    static void DrawBlock(Pen pen, double x, double y, double width, int seed)
    {
        double half = width / 2, height = width * .62, depth = width * .2;
        var stone = Hex(0xD4C4A4);
        pen.GroundShadow(x + 14, y + 4, half * 1.3, half * .2);
        pen.Cel(Polygon(seed, 2, (x - half, y, 0, 8), (x - half, y - height, 0, 8), (x + half, y - height, 0, 8), (x + half, y, 0, 8)), stone, 5.5, 12);
        pen.Cel(Polygon(seed + 1, 2, (x - half, y - height, 0, 6), (x - half + depth, y - height - depth, 0, 6), (x + half + depth, y - height - depth, 0, 6), (x + half, y - height, 0, 6)),
            stone.Light(.8), 5, 5);
        pen.Cel(Polygon(seed + 2, 2, (x + half, y, 0, 6), (x + half, y - height, 0, 6), (x + half + depth, y - height - depth, 0, 6), (x + half + depth, y - depth, 0, 6)), stone.Shade(.7), 5, 5);
    }
}

sealed class GiantsStaircase : Place
{
    public override IEnumerable<string> Names => ["18"];

    public override SKSizeI Size => new(2484, 1740);

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 118, 600).Sky(5).Mountains(5, 230).Hills(Hex(0x8FB56C), .6).Earth(Hex(0xB4C95E), Hex(0x8AB34B), Hex(0x5A9140));
        view.Trail(Hex(0xD9BF8C));
        // Runs from the top step down, because each tread is drawn over the foot of the step
        // above. The steps rise by 104 and narrow by 62 per side, and their middle drifts right by
        // 30, so step 6 has its base at 426, is 536 wide and is centred on 1422.
        for (int step = 6; step >= 0; step--)
        {
            double y = 1050 - step * 104;
            double half = 640 - step * 62;
            double middle = 1242 + step * 30;
            double height = 116;
            // The callback needs this copy because the loop variable is shared between iterations;
            // y, half and middle are already new for each step.
            int number = step;
            // The key falls by only 1 per step, from 1050 to 1044. That keeps lower steps after
            // higher ones while the whole staircase sorts as one object near its foot, just before
            // the slipper at 1060.
            view.Put(1050 - step, () =>
            {
                var face = new Surface((u, v) => new Knot(middle - half + u * half * 2, y - v * height), number + 51);
                pen.Wall(face, Hex(0xB9B0A2), 6, 4);
                pen.Stones(face, Stone, 3, 12 - number, .55);
                // The tread juts 12 past the wall at the front and narrows towards the back. Its
                // rear edge lies 152 above y, which is 48 above the base of the next step, and so
                // hides the joint.
                var tread = Polygon(number, 2, (middle - half - 12, y - height + 6, 0, 8), (middle - half + 26, y - height - 36, 0, 8), (middle + half - 10, y - height - 36, 0, 8),
                    (middle + half + 12, y - height + 6, 0, 8));
                pen.Cel(tread, Hex(0xD2CAB8), 5.5, 6);
                if (number % 2 == 0) pen.Crown(middle - half + 60, y - height - 10, 60, 24, Tone.Leaf, number + 3, 4);
            });
        }
        view.Put(1060, () => DrawSlipper(pen));
        view.Trees(8, 800, view.StageEdge, 800);
        view.Finish();
    }

    /// <summary>Somebody large came down in a hurry.</summary>
    static void DrawSlipper(Pen pen)
    {
        // The layers go from the ground up: shadow, sole, upper, cuff, dark opening and bobble,
        // each covering the edge of the one before. The coordinates are absolute, so moving the
        // staircase doesn't move the slipper.
        pen.GroundShadow(1130, 1074, 170, 20);
        pen.Cel(Smooth((976, 1068), (984, 1040), (1120, 1050), (1262, 1040), (1284, 1070), (1130, 1086)), Hex(0x5A3A24), 5.5, 6);
        pen.Cel(Smooth((990, 1052), (980, 976), (1060, 964), (1104, 992), (1212, 988), (1268, 1052), (1130, 1066)), Hex(0xB0503C), 6, 12);
        pen.Cel(Smooth((964, 984), (984, 950), (1064, 942), (1118, 972), (1108, 1004), (1040, 994)), Hex(0xF0E4CC), 5.5, 8);
        pen.Cel(Smooth((994, 974), (1040, 960), (1088, 976), (1040, 982)), Hex(0x4A2A22), 4, 2);
        pen.Cel(Oval(1196, 990, 30, 28), Hex(0xF0E4CC), 5, 8);
    }
}

sealed class DripstoneCellar : Place
{
    public override IEnumerable<string> Names => ["16"];

    /// <summary>
    /// There is no Panorama here, so the order of the calls alone decides what covers what.
    /// </summary>
    public override void Draw(Pen pen, string name)
    {
        pen.Cave(Size, 116, Hex(0x6A7A94), Hex(0x8FD0E8));
        pen.GroundShadow(1010, 1270, 420, 46, .7);
        // Stacks three, two and one kegs. Half of the count offset centres each row on x = 1000:
        // 804, 1000 and 1196 at the bottom, then 902 and 1098, then 1000. The divisor must stay
        // 2.0, since an integer 2 would turn the middle row's half step into 0 and spoil the
        // nesting.
        for (int row = 0; row < 3; row++)
            for (int keg = 0; keg < 3 - row; keg++) pen.Keg(1000 + (keg - (2 - row) / 2.0) * 196, 1180 - row * 168, 98, row * 3 + keg);
        // The third candle stands on the pile: the top keg is centred at y = 844 with size 98, so
        // its upper rim is near 746. It must follow the kegs and move along with them.
        foreach (var (x, y, size) in new[] { (620, 1270, 1.3), (1390, 1290, 1.5), (1000, 750, 1.1) }) pen.Candle(x, y, size * 1.6, 200);
        pen.Barrel(330, 1300, 2, 4);
        pen.Barrel(200, 1320, 1.8, 5);
        pen.Bottle(1600, 1310, 2, 4);
        pen.Bottle(1660, 1320, 2, 9);
    }
}
