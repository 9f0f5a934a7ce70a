/*
 * Paints the stall by day and by night for each dress in Theme.Dealer, portraits of its keeper,
 * and a pair of blinking eyes. The constructor ties each name to a size and a drawing method.
 * DrawStall works from back to front: forest, leaves, tree, figure, counter, then what lies beyond
 * the picture's sides, so a step moved earlier ends up behind its neighbours. It sets pen.Light
 * twice on the way, and what follows is drawn under the light set last. Leaves, undergrowth and
 * the two choices of light are public, so that other scenes can match them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Mister Mould's stall below the oldest tree, for the right half of the screen, by day and by night and in the dress of each event:
/// "dealer/default/day", "dealer/xmas/night", "dealer/xmas/portrait". Something lives in the hollow of the tree; its eyes are "dealer/eyes/1".
/// </summary>
[Draws("dealer")]
sealed class MushroomDealer : ListedPainter
{
    /// <summary>
    /// The drawing measures with Width and Height while the stall is listed with Half, so these
    /// have to describe the same size.
    /// </summary>
    public const int EyeFrames = 8, Width = 1138, Height = 1328;

    /// <summary>How far stall and coat go on at their sides, and above and below.</summary>
    public const int Side = 230, Edge = 300;

    /// <summary>The height at which his arm leaves the picture on the left.</summary>
    public const double ArmY = 110;

    /// <summary>
    /// HollowX and HollowY move only the rim and the hole; the bark lines and the mushrooms on the
    /// trunk have positions of their own. CounterTop carries the figure, the awning, the baskets
    /// and the wares with it.
    /// </summary>
    const double HollowX = 1000, HollowY = 400, MouldX = 590, CounterTop = 1010;

    static readonly SKColor Bark = Hex(0x7E5434), Foliage = Hex(0x4E8E3A), Wicker = Hex(0xD4A052), Lamplight = Hex(0xFFB45A);

    static readonly SKSizeI PortraitSize = new(640, 640);

    /// <summary>
    /// A new entry in Theme.Dealer gets its three pictures without a change here. The last two
    /// dresses exist only as portraits, so their names must not be keys in Theme.Dealer too.
    /// </summary>
    public MushroomDealer()
    {
        foreach (var (dress, theme) in Theme.Dealer)
        {
            Add($"{dress}/day", Half, pen => DrawStall(pen, theme, isNight: false));
            Add($"{dress}/night", Half, pen => DrawStall(pen, theme, isNight: true));
            Add($"{dress}/portrait", PortraitSize, pen => DrawPortrait(pen, Mould.Dressed(theme)));
        }
        Add("blackmarket/portrait", PortraitSize, pen => DrawPortrait(pen, Mould.Dressed(Mould.Incognito)));
        Add("goldenframe/portrait", PortraitSize, DrawFramed);
        AddFrames("eyes", EyeFrames, new(240, 120), DrawEyes);
    }

    /// <summary>
    /// The four numbers are margins (left, top, right, bottom), not a rectangle with a position.
    /// Portraits and eyes get none, as their third part is "portrait" or a frame number.
    /// </summary>
    public override SKRect Further(ArtName name) => name[2] is "day" or "night" ? new(Side, Edge, Side, Edge) : SKRect.Empty;

    static void DrawStall(Pen pen, Theme theme, bool isNight)
    {
        // Has to come before the forest, since leaves and tree are drawn under this light as well.
        pen.Light = LightAbove(theme, isNight);
        DrawForest(pen);
        pen.Around(Width, Height, () => DrawLeaves(pen));
        // Its crowns and lantern still belong to the treetops, so it is drawn before the light
        // changes.
        DrawTree(pen);
        pen.Light = LightBelow(isNight);
        pen.Bunting(170, 30, 846, 260, 130, 9, 1.4);
        pen.Glow(MouldX, 480, 520, Lamplight.Fade(isNight ? .4 : .12));
        // Before the counter, which then hides whatever of him reaches below its top.
        pen.Figure(Mould.Dressed(theme, isOpen: true), MouldX, CounterTop, 1);
        DrawCounter(pen, theme);
        pen.Around(Width, Height, () => DrawFurther(pen, theme));
        if (!theme.IsWinter) return;
        // Flakes have radii from 3 to 7 and are placed by their number alone, so they lie alike in
        // each winter picture. They come last, in front of everything.
        for (int i = 0; i < 90; i++) pen.FillUnlit(Oval(Dice.At(i, 1) * Width, Dice.At(i, 2) * Height, 3 + i % 5, 3 + i % 5), SKColors.White.Fade(.85));
    }

    /// <summary>In the treetops.</summary>
    public static LightTable LightAbove(Theme theme, bool isNight) =>
        isNight ? LightTable.Dusk with { HasSnow = theme.IsWinter } : theme.IsWinter ? LightTable.Winter : LightTable.Day;

    /// <summary>Round the stall, where a lantern hangs.</summary>
    public static LightTable LightBelow(bool isNight) => isNight ? LightTable.Lantern : LightTable.Day;

    static void DrawForest(Pen pen)
    {
        pen.GradientDown(RoundBox(-Side, 0, Width + 2 * Side, Height, 0), Hex(0x4E8A6A), Hex(0xB8D488), Hex(0x5A9478), Hex(0x2E4A34));
        // The pale, narrow trunks come first and the dark, wide ones over them, which gives depth.
        // The spacing follows the width: 34 puts them 149.6 apart from x 40, and 58 puts them
        // 255.2 apart from x 80.
        foreach (var (colour, width, seed) in new[] { (0x7FB080u, 34, 1), (0x4E8468u, 58, 2) })
            for (double x = seed * 40; x < Width + Side; x += width * 4.4)
                pen.Fill(Strip(width, width * 1.4, (x, -10), (x + Dice.SwingAt(seed, (int)x) * 30, 500), (x, 1100)), Hex(colour));
        pen.Shaft(200, -100, .8, 1.3, 1300, Warm, .3, 80);
    }

    /// <summary>The treetops over stall and coat.</summary>
    public static void DrawLeaves(Pen pen)
    {
        // From the highest row, at y -318, down to the lowest, at -66, so that lower crowns
        // overlap higher ones. Odd rows shift by 165, half the spacing, and row * 7 + i gives each
        // crown a number of its own.
        for (int row = 3; row >= 0; row--)
            for (int i = 0; i < 6; i++) pen.Crown(i * 330 - 260 + row % 2 * 165, -66 - row * 84, 270, 110, Foliage.Shade(.3), row * 7 + i, 6);
        Darken(pen, -50, -Edge);
        pen.Box(-Side, Height, Width + 2 * Side, Edge, Foliage.Shade(1.6));
    }

    /// <summary>What grows below stall and coat.</summary>
    public static void DrawUndergrowth(Pen pen, Theme theme)
    {
        // Here the rows go downwards, each 74 lower and in front of the last. Twelve numbers are
        // kept for a row of nine, so no two bushes share one.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 9; i++) pen.Bush(i * 210 - 250 + row % 2 * 105, Height + 172 + row * 74, 290, row * 12 + i, LeafOf(theme));
        Darken(pen, Height + 50, Height + Edge);
    }

    /// <summary>Of what grows on the ground.</summary>
    static SKColor LeafOf(Theme theme) => theme.IsWinter ? Hex(0xDCE8F5) : Foliage.Shade(.6);

    /// <summary>From nothing into the dark of the wood.</summary>
    static void Darken(Pen pen, double from, double to) =>
        pen.Gradient(RoundBox(-Side, Math.Min(from, to), Width + 2 * Side, Math.Abs(to - from), 0), new Knot(0, from), new Knot(0, to), Hex(0x10201C).Fade(0), Hex(0x10201C).Fade(.75));

    /// <summary>His coat at the left, as far as where the offers hang, the forest at the right, and the ground.</summary>
    static void DrawFurther(Pen pen, Theme theme)
    {
        // Lit like the coat that it joins.
        pen.Unlit(() =>
        {
            // Holds quilt and pockets to the left margin, x -230 to 0. Cord, seam and arm come
            // after the clip because they may cross into the picture; the cord ends at x 20.
            pen.Clip(RoundBox(-Side, ArmY, Side, Height - ArmY, 0), () =>
            {
                MouldsCoat.DrawQuilt(pen, RoundBox(-Side, ArmY, Side, Height - ArmY, 0));
                MouldsCoat.DrawPockets(pen, -Side - 20, 0);
            });
            pen.Cord(62, 50, Mould.Coat, (-Side - 40, Height - 24), (20, Height - 24));
            MouldsCoat.DrawSeam(pen, -13);
            MouldsCoat.DrawArm(pen, -Side - 40, 30, -38);
        });
        for (int i = 0; i < 5; i++) pen.Bush(Width + 170 + i % 2 * 80, Height - 150 + i * 46, 230, i + 20, LeafOf(theme));
        DrawUndergrowth(pen, theme);
    }

    static void DrawTree(Pen pen)
    {
        // The branch goes first, so that the trunk covers its thick end at x 960.
        pen.Cel(Tube((960, 230, 70), (760, 100, 48), (480, 50, 34), (250, 60, 20), (150, -30, 12)), Bark, 7, 16);
        var trunk = Smooth(Sharp(760, 1100), (846, 860), (850, 420), (810, 140), Sharp(830, -20), Sharp(1170, -20), Sharp(1170, 1100));
        pen.Cel(trunk, Bark, 8, 34);
        for (int i = 0; i < 14; i++)
        {
            double x = 880 + i % 7 * 40, y = i / 7 * 520 + 40 + i % 3 * 50;
            pen.Fill(Brush(13, (x, y), (x + 12, y + 120), (x - 4, y + 260)), Bark.Shade(1.3).Fade(.6));
        }
        pen.Cel(Blob(HollowX, HollowY, 126, 108, 5, .04, 14), Bark.Light(.4), 6, 12);
        var hollow = Blob(HollowX, HollowY, 100, 82, 4, .04, 14);
        pen.Ink(hollow, 5);
        pen.Fill(hollow, Hex(0x1E1220));
        foreach (var (x, y, half) in new[] { (1084, 590, 62), (1040, 640, 46), (1100, 684, 40) })
            pen.Cel(Smooth(Sharp(x - half, y), (x - half * .5, y - half * .42), (x + half * .5, y - half * .42), Sharp(x + half, y), (x, y + half * .2)),
                Hex(0xE8A04A), 5, 7);
        foreach (var (x, y, half) in new[] { (150, -30, 220), (420, -30, 190), (680, -24, 230), (1050, 10, 240) }) pen.Crown(x, y, half, 84, Foliage, x, 6);
        pen.Sized(930, 130, 2.6, () => pen.Lantern(0, 0));
        pen.Glow(930, 210, 200, Lamplight.Fade(.3));
    }

    static void DrawCounter(Pen pen, Theme theme)
    {
        // Turns u and v from 0 to 1 into a front that runs from x -10 to 1150 and from y 1338 up
        // to 1048, a little past the picture's edges.
        pen.Planks(new Surface((u, v) => new SKPoint((float)(u * 1160 - 10), (float)(Height + 10 - v * 290)), 4), Hex(theme.Main), 10);
        pen.Awning(10, CounterTop + 50, 1130, 104, 11, Hex(theme.Accent));
        pen.Cel(Polygon(7, 2, (14, CounterTop - 14, 0, 16), (Width + 20, CounterTop - 18), (Width + 20, CounterTop + 56), (4, CounterTop + 58, 0, 16)),
            Hex(0xB8824A), 7, 14);
        DrawBasket(pen, 170, CounterTop + 16, 1);
        DrawBasket(pen, 1030, CounterTop + 16, .86);
        for (int i = 1; i < 3; i++)
        {
            pen.GroundShadow(270 + i * 150, CounterTop + 14, 70, 14, .6);
            // The default dress shows scales in the second place and never reads theme.Things[1];
            // any other theme needs at least two things.
            pen.Thing(theme == Theme.Dealer["default"] && i == 2 ? Things.Scales : theme.Things[i - 1], 266 + i * 150, CounterTop - 42, 136);
        }
        DrawSnail(pen, 720, CounterTop + 20);
        for (int i = 0; i < 9; i++) pen.Bush(40 + i * 140, Height + 40 + i % 2 * 16, 200, i, LeafOf(theme));
        foreach (var (x, size) in new[] { (110, 130), (240, 86), (880, 90), (1010, 140) }) DrawGrowth(pen, theme, x, size);
    }

    /// <summary>One of the things on the ground in front of the stall.</summary>
    static void DrawGrowth(Pen pen, Theme theme, int x, double size)
    {
        switch (theme.Costume)
        {
            // Must stay first: in winter it takes each costume but Himself, so a witch in the snow
            // gets pines and no pumpkins. Himself in winter falls through to the mushrooms.
            case not Costume.Himself when theme.IsWinter: pen.Pine(x, Height + 10, size / 100, x); break;
            case Costume.Witch: pen.Pumpkin(x, Height - 8, size / 36); break;
            case Costume.Hiker: pen.Keg(x, Height - size * .6, size * .6, x); break;
            case Costume.Hare or Costume.Gardener: pen.Flower(x, Height - size * .5, size * .44, x / 10); break;
            case Costume.Seer: pen.Candle(x, Height - 8, size / 60); break;
            // The last number lies between -4 and 4 and comes from the position: 110 gives -2, 880
            // gives 3.
            default: pen.Thing(Things.Mushroom, x, Height - size * .44, size, x % 9 - 4); break;
        }
    }

    static void DrawBasket(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(10, 0, 140, 20, .7);
        // Drawn before the basket, whose front hides their lower parts. Positions count from the
        // foot of the basket, with up as a positive height.
        foreach (var (across, up) in new[] { (-30, 150), (40, 146), (-74, 104), (0, 104), (74, 104) })
            pen.Thing(Things.Mushroom, across, -up, 104, across * .25);
        var basket = Polygon(2, 1, (-116, -84), (116, -84), (94, 0, 0, 18), (-94, 0, 0, 18));
        pen.Cel(basket, Wicker, 5.5, 12);
        for (int i = 0; i < 14; i++)
            pen.Fill(Brush(7, (i % 7 * 28 - 96 + i / 7 * 8, i / 7 * 26 - 52), (i % 7 * 28 - 76 + i / 7 * 8, i / 7 * 26 - 50)), Wicker.Shade(1.3));
        pen.Cord(26, 17, Wicker.Light(), (-118, -84), (0, -78), (118, -84));
    });

    /// <summary>A thief, making off at full speed.</summary>
    static void DrawSnail(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        var flesh = Hex(0xE8D890);
        foreach (int stalk in (int[])[-66, -46]) pen.Cord(9, 4, flesh, (-52, -34), (stalk, -68));
        pen.Cel(Tube((56, -6, 4), (-20, -10, 12), (-48, -18, 13), (-54, -38, 12)), flesh, 4, 4);
        pen.Cel(Blob(10, -42, 36, 33), Hex(0x9A6AC0), 4.5, 7);
        pen.Line(4, (12, -42), (4, -34), (-6, -46), (10, -60), (28, -44), (16, -20));
        pen.Thing(Things.Mushroom, 14, -94, 56, 14);
        // The same two positions as the stalks above, which end at y -68 under these eyes; change
        // both lists together.
        foreach (int stalk in (int[])[-66, -46])
        {
            pen.Cel(Oval(stalk, -72, 9, 9), SKColors.White, 2.5, 0);
            pen.Dot(stalk + 3, -74, 4, 4, Ink);
        }
    });

    /// <summary>They look around, blink, and look around again.</summary>
    static void DrawEyes(Pen pen, int frame)
    {
        // A share of the full height: .12 leaves a slit 3.72 to each side of the middle, too thin
        // for a pupil, so below .3 none is drawn. The glow dims by the same share.
        double open = frame is 5 or 6 ? .12 : frame is 4 or 7 ? .6 : 1;
        double look = frame switch { 2 => -9, 3 => -9, 8 => 9, _ => 0 };
        foreach (int side in Sides)
        {
            pen.FillUnlit(Oval(120 + side * 44, 60, 31, 31 * open), Hex(0xFFE27A));
            if (open > .3) pen.Dot(120 + side * 44 + look, 60, 9, 19 * open, Ink);
        }
        pen.Glow(120, 60, 118, Hex(0xFFD45A).Fade(.3 * open), .5);
    }

    /// <summary>Cut off below, where he looks over the edge of a bill.</summary>
    static void DrawPortrait(Pen pen, Figure mould) => pen.Clip(RoundBox(0, 0, PortraitSize.Width, PortraitSize.Height, 0), () => pen.Figure(mould, 300, 810, .8));

    /// <summary>He tries the frame on himself.</summary>
    static void DrawFramed(Pen pen)
    {
        DrawPortrait(pen, Mould.Dressed(Mould.Crowned));
        // Outside the portrait's clip, and turned about its own middle. The corner knobs use 10 as
        // their centre in y because the frame runs from -165 to 185.
        pen.At(296, 410, -6, 1, 1, () =>
        {
            pen.Cord(RoundBox(-215, -165, 430, 350, 10).Path, 50, 38, Gold);
            foreach (int x in Sides)
                foreach (int y in Sides) pen.Cel(Blob(x * 215, 10 + y * 175, 32, 32), Gold.Light(), 5, 6);
        });
        foreach (var (x, y) in new[] { (50, 200), (560, 170), (580, 470) }) pen.Spark(x, y, 34, Gold.Light(1.4));
    }
}
