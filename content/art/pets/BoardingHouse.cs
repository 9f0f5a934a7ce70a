/*
 * Paints the boarding house as a set of separate named pictures. The constructor is the table of
 * contents: it pairs each name with a size and a painting method, and adds six pictures for each
 * element in Wings. The methods keep nothing between calls; each works from the pen it gets, and
 * those for an element also from a Wing with its colours and motifs. Within a method the order of
 * calls is the order of depth, as later shapes cover earlier ones. Some measurements are written
 * out in more than one place, such as the arch in DrawCubby and DrawMarker, and must be changed
 * together.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The inside of the pets' house: "boarding/room", "boarding/cubby/fire", "boarding/sign/water", "boarding/crate/earth" and so on.</summary>
[Draws("boarding")]
sealed class BoardingHouse : ListedPainter
{
    static readonly SKColor Oak = Hex(0xA9733F), Deal = Hex(0xE6BE7E), Linen = Hex(0xF8EED6), Wallpaper = Hex(0x7FA890), Gloom = Hex(0x24142C);
    static readonly SKColor Velvet = Hex(0xB83A5A), Steel = Hex(0xAEBBD0), Hemp = Hex(0xE0C890), Hedge = Hex(0x4F8A4A);

    /// <param name="Colour">Of signs, bowls and collars.</param>
    /// <param name="Wall">Chosen so that the element's pets stand out against it.</param>
    sealed record Wing(SKColor Colour, SKColor Wall, SKColor Bedding, Action<Pen> Emblem, Action<Pen> Fruit);

    /// <summary>
    /// The keys become part of names such as "crate/fire", so an entry added here brings its six
    /// pictures with it. The emblems are painted around the origin, and pen.Icon gives them their
    /// place and size; that is why fire's flame is set 38 below the origin instead of on it.
    /// </summary>
    static readonly Dictionary<string, Wing> Wings = new()
    {
        ["shadow"] = new(Hex(0x7A52C0), Hex(0xE0D6F8), Hex(0x8E7ACC), Moon, Things.Blackberry),
        ["light"] = new(Hex(0xE8B22E), Hex(0x5E9CD8), Hex(0xFFFBF0), Sun, Things.Lemon),
        ["earth"] = new(Hex(0x5E9E3A), Hex(0xEAD69A), Hex(0x8CB84A), Sprout, Things.Apple),
        ["fire"] = new(Hex(0xD8502E), Hex(0x8C9CBC), Hex(0x5A5470), pen => pen.Flame(0, 38, 1.9), Things.Strawberry),
        ["water"] = new(Hex(0x3A8ED0), Hex(0xF2E2B8), Hex(0x5CC0DC), Things.Drop, Things.Plum),
    };

    public BoardingHouse()
    {
        // Shared by the pictures whose shapes run past their own size. The counter's top, for
        // example, goes from -10 to 1160 in a picture 1140 wide, and a sign's cords begin at -28,
        // so shapes have to stay within 30 of the edges.
        var spill = AllRound(30);
        Add("room", new(2280, 1330), DrawRoom);
        Add("garden", new(1140, 290), DrawGarden);
        Add("garden/upright", new(1242, 700), DrawGarden);
        Add("lawn", new(1242, 822), DrawLawn);
        Add("window", new(720, 720), DrawWindow, overflow: spill);
        Add("cushion", new(520, 150), DrawCushion, overflow: spill);
        Add("counter", new(1140, 520), DrawCounter, overflow: spill);
        // The boards alone, 40 taller than those in "counter": they start at 530 - 520 = 10
        // instead of 50, because no counter top hides their upper end here.
        Add("counter/foot", new(1140, 520), pen => DrawBoards(pen, 520));
        Add("fence", new(1140, 150), DrawFence, overflow: spill);
        Add("landlady", new(640, 800), DrawLandlady, overflow: spill);
        Add("silhouette", new(160, 160), DrawSilhouette);
        Add("signpost", new(400, 340), DrawSignpost, overflow: spill);
        Add("marker", new(208, 208), DrawMarker, overflow: spill);
        Add("warning", new(150, 170), DrawWarning, overflow: spill);
        Add("ladle", new(100, 100), DrawLadle, overflow: spill);
        Add("collar", new(150, 150), DrawCollar);
        // Has the collar's size and centre, so that it sits in the middle when laid over it. As a
        // picture of its own it can be tinted apart from the collar.
        Add("collar/tag", new(150, 150), pen => pen.Cel(Oval(75, 75, 40, 40), SKColors.White, 3, 4));
        // Each round has its own element and wing, so the painters stored here keep the right one
        // although they run later.
        foreach (var (element, wing) in Wings)
        {
            Add($"cubby/{element}", new(208, 208), pen => DrawCubby(pen, wing));
            Add($"ledge/{element}", new(208, 64), pen => DrawLedge(pen, wing), overflow: spill);
            // The two signs differ only in the ground for the name: a darker tone of the element's
            // colour, or linen for the chosen one.
            Add($"sign/{element}", new(190, 170), pen => DrawSign(pen, wing, wing.Colour.Shade(1.8)), overflow: spill);
            Add($"sign/{element}/chosen", new(190, 170), pen => DrawSign(pen, wing, Linen), overflow: spill);
            Add($"crate/{element}", new(170, 160), pen => DrawCrate(pen, wing), overflow: spill);
            Add($"emblem/{element}", new(96, 96), pen => pen.Icon(wing.Emblem, 48, 48, 92));
        }
    }

    /// <summary>
    /// Margins in the order left, top, right, bottom: the room can go on 900 to the right and 900
    /// downwards. DrawRoom has the sums written out, 2280 + 900 = 3180 and 1330 + 900 = 2230, and
    /// must follow any change.
    /// </summary>
    public override SKRect Further(ArtName name) => name[1] == "room" ? new(0, 0, 900, 900) : SKRect.Empty;

    /// <summary>
    /// The corners are given as edges, not as width and height. Polygon's first number comes from
    /// the upper left corner, so it differs from slab to slab but stays the same for a slab drawn
    /// again in its place.
    /// </summary>
    static Shape Slab(double left, double top, double right, double foot, double radius = 6) =>
        Polygon((int)(left + top), 1.4, (left, top, 0, radius), (right, top, 0, radius), (right, foot, 0, radius), (left, foot, 0, radius));

    /// <summary>
    /// The second circle lies 26 from the first one's centre and cuts through its edge at the upper
    /// right. What is left is thickest at the lower left, 42 + 26 - 34 = 34.
    /// </summary>
    static void Moon(Pen pen) => pen.Cel(Oval(0, 0, 42, 42) - Oval(22, -14, 34, 34), Linen);

    static void Sun(Pen pen)
    {
        // Two stars, one turned by 36 degrees against the other. The disc comes after them, to
        // cover their middles.
        foreach (int turn in (ReadOnlySpan<int>)[0, 36]) pen.At(0, 0, turn, 1, 1, () => pen.Star(50, Gold.Light(), 3.6));
        pen.Cel(Oval(0, 0, 27, 27), Linen, 3.4);
    }

    static void Sprout(Pen pen)
    {
        pen.Cel(Smooth(Sharp(-30, 34), (-34, -10), Sharp(38, -44), (26, 22)), Leaf.Light(1.4));
        pen.Line(5, (-40, 44), (-6, 2), (20, -24));
    }

    /// <summary>Wallpaper with a pattern of paws, which the guests have begun to take down.</summary>
    static void DrawRoom(Pen pen)
    {
        // The clip tells how much of the room is wanted. Both limits lie between the plain size
        // and the extended one, so a clip slightly larger than the picture doesn't count as
        // extended. Width and height are decided separately.
        var view = pen.Canvas.LocalClipBounds;
        int end = view.Right > 2700 ? 3180 : 2280;
        int foot = view.Bottom > 1800 ? 2230 : 1330;
        // The gradient ends at 1330 whatever the extent, so the upper part looks the same in both
        // cases. The box below takes the gradient's last colour, which keeps the join from
        // showing.
        pen.GradientDown(RoundBox(0, 0, end, 1330, 0), Wallpaper.Shade(.6), Wallpaper.Light(.4), Wallpaper.Shade());
        if (foot > 1330) pen.Box(0, 1330, end, 900, Wallpaper.Shade());
        // Stripes are 56 wide and 120 apart, which leaves gaps of 64; a paw at 56 + 32 = 88 is in
        // the middle of one. Odd columns hang 65 lower, half the distance between rows.
        for (int column = 0; column * 120 < end + 120; column++)
        {
            pen.Box(column * 120, 0, 56, foot, Linen.Fade(.1));
            for (int row = 0; row * 130 < foot + 100; row++) DrawPaw(pen, column * 120 + 88, row * 130 + column % 2 * 65, Wallpaper.Shade(1.2).Fade(.3));
        }
        for (int claw = 0; claw < 3; claw++) pen.Line(Plaster, 9, (2206 + claw * 20, 250), (2222 + claw * 20, 300), (2218 + claw * 20, 364));
        pen.Glow(1520, 420, 760, Warm.Fade(.22));
        pen.Cel(Slab(1106, -10, 1150, foot + 10), Wood, 5, 9);
        pen.Cel(Slab(-20, -20, end + 20, 30), Wood, 5, 9);
    }

    /// <summary>
    /// The toes lie above the pad, the outer two 4 lower than the middle one. An unturned print
    /// therefore points up, which DrawLawn relies on when it turns them.
    /// </summary>
    static void DrawPaw(Pen pen, double x, double y, SKColor print)
    {
        pen.Dot(x, y + 6, 11, 9, print);
        for (int toe = -1; toe <= 1; toe++) pen.Dot(x + toe * 11, y - 10 + Math.Abs(toe) * 4, 4.4, 5.4, print);
    }

    /// <summary>The frame around the habitat; its curtains cover the picture's corners.</summary>
    static void DrawWindow(Pen pen)
    {
        // The inner slab is cut out and not painted, so the window stays open for whatever lies
        // behind the picture.
        pen.Cel(Slab(0, 0, 720, 720, 12) - Slab(28, 28, 692, 700, 20), Oak, 5, 7);
        // One curtain is described by distances from the middle at 360, and side mirrors it
        // through the horizontal scale.
        foreach (int side in Sides) pen.At(360, 0, 0, side, 1, () =>
        {
            pen.Cel(Smooth(Sharp(190, 0), Sharp(376, 0), Sharp(372, 380), Sharp(380, 600), Sharp(350, 566), Sharp(332, 612), Sharp(296, 580), Sharp(336, 380),
                (250, 220)), Velvet, 5, 14);
            // The folds draw together towards the cord: 240 goes to 280 and then 340, while 336
            // goes to about 347 and then 359. Their spread of 96 at the top is 19 where the
            // curtain is tied.
            foreach (int fold in (ReadOnlySpan<int>)[240, 290, 336])
                pen.Line(Velvet.Shade(1.5), 6, (fold, 20), (fold * .7 + 112, 220), (fold * .2 + 292, 366));
            pen.Cord(20, 12, Gold, (330, 378), (354, 388), (378, 378));
        });
        // After the curtains, whose upper edges it covers.
        pen.Cord(26, 16, DarkGold, (-16, 2), (736, 2));
    }

    static void DrawCushion(Pen pen)
    {
        pen.GroundShadow(270, 136, 300, 30, .7);
        var cushion = Smooth(Sharp(70, 20), (260, 10), Sharp(450, 20), Sharp(500, 92), (450, 128), (260, 144), (70, 128), Sharp(20, 92));
        pen.Cel(cushion, Sea, 5.5, 20);
        pen.Cord(13, 7, Gold, (22, 92), (260, 108), (498, 92));
        pen.Cel(Puff(430, 60, 26, 16, 3, 7, .6), Linen, 3, 4);
        foreach (int x in (ReadOnlySpan<int>)[18, 502]) pen.Cel(Polygon(x, 1, (x - 6, 90), (x + 6, 90), (x + 16, 140), (x - 16, 140)), Gold, 3.6, 5);
    }

    /// <summary>With a shelf for the fruit. Somebody has taken a bite out of its top.</summary>
    static void DrawCounter(Pen pen)
    {
        // These boards begin at 50, behind the top, which reaches down to 78. The shadow ends at
        // 110, so a strip of 32 remains visible under the edge. The bite is subtracted from the
        // top's shape and takes about 30 out of its lower edge.
        DrawBoards(pen, 480);
        pen.Fill(Slab(10, 60, 1150, 110), Gloom.Fade(.35));
        pen.Cel(Slab(-10, 0, 1160, 78) - Puff(1020, 84, 52, 36, 2, 7, .5), Oak.Light(.4), 5, 12);
        pen.Cel(Slab(16, 196, 1130, 216), Oak, 4, 6);
    }

    /// <summary>Of the counter, down to a little below the picture.</summary>
    static void DrawBoards(Pen pen, int height) =>
        pen.Planks(new Surface((u, v) => new Knot(10 + u * 1140, 530 - v * height), 4), Wood.Light(.2), 11);

    /// <summary>
    /// Serves both garden pictures, so everything is measured from size. Eleven bushes 128 apart
    /// reach 1280, enough for the wider one.
    /// </summary>
    static void DrawGarden(Pen pen, SKSizeI size)
    {
        pen.GradientDown(RoundBox(0, 0, size.Width, size.Height, 0), Hex(0x86C3E4), Hex(0xFFE7B5));
        // The hedge starts at three fifths of the height. At 290 that is 174 and gives one row; at
        // 700 it gives rows at 420, 550 and 680, the lower ones in front.
        for (int y = size.Height * 3 / 5; y < size.Height; y += 130)
            for (int i = 0; i < 11; i++) pen.Crown(i * 128, y + Dice.SwingAt(2, i) * 30, 100, 96, Hedge.Light(Dice.At(3, i)), i + y, 3);
        pen.Cel(Slab(-20, -10, size.Width + 20, 20), Wood, 5, 7);
    }

    /// <summary>Before the fence, upright. Paw prints lead to a kennel, out of which somebody watches.</summary>
    static void DrawLawn(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, 1242, 822, 0), Hedge.Shade(.6), Leaf.Light(.6), Leaf);
        for (int i = 0; i < 60; i++)
        {
            double x = Dice.At(6, i) * 1242;
            double y = 70 + Dice.At(7, i) * 750;
            // Three blades make a tuft: 7 apart at the root and 18 apart at the tips, so that they
            // fan out.
            for (int blade = -1; blade <= 1; blade++) pen.Fill(Brush(7, (x + blade * 7, y), (x + blade * 10, y - 16), (x + blade * 18, y - 30)), Hedge.Shade(.5));
        }
        pen.GroundShadow(350, 614, 90, 18, .7);
        pen.Cel(Smooth(Sharp(-20, 720), (420, 690), (900, 690), (980, 730), (560, 790), Sharp(200, 840), Sharp(-20, 840)), Hemp, 3, 6);
        // Turned by 84 degrees, the toes point right, to the kennel. The line climbs 7 with each
        // step and odd steps fall 20 lower, like left and right feet: 770, 783, 756 and so on. The
        // path has to be painted first.
        for (int step = 0; step < 8; step++) pen.At(70 + step * 100, 770 - step * 7 + step % 2 * 20, 84, 1.3, 1.6, () => DrawPaw(pen, 0, 0, Oak));
        pen.At(960, 720, () => DrawKennel(pen));
    }

    /// <summary>
    /// The origin is the middle of the kennel's foot, so the caller only says where it stands.
    /// </summary>
    static void DrawKennel(Pen pen)
    {
        pen.GroundShadow(20, 0, 240, 34, .7);
        pen.Cel(Polygon(3, 1.4, (-160, 0), (-160, -210), (0, -330), (160, -210), (160, 0)), Deal, 5.5, 14);
        // The last board is at -200, just below the eaves at -210, where the wall still has its
        // full width. The doorway comes afterwards and covers the boards' middles.
        for (int y = -50; y > -220; y -= 50) pen.Line(Oak.Fade(.6), 4, (-156, y), (156, y));
        pen.Cel(Smooth(Sharp(-84, 0), (-80, -130), (0, -196), (80, -130), Sharp(84, 0)), Gloom, 5, 0);
        foreach (int side in Sides)
        {
            pen.Cord(46, 34, Velvet, (0, -340), (side * 196, -194));
            // The shifts of 6 and 12 are not multiplied by side. Both pupils thus sit left in
            // their eyes, and the gaze goes towards the paw prints; mirrored, it would squint.
            pen.Dot(side * 30 - 6, -100, 20, 24, Gold);
            pen.Dot(side * 30 - 12, -100, 7, 16, Gloom);
        }
    }

    static void DrawFence(Pen pen)
    {
        pen.Cel(Slab(-10, 56, 1150, 84), Linen.Shade(.8), 4, 5);
        // Pales 48 wide stand 61 apart, leaving gaps of 13; the last is at 22 + 18 * 61 = 1120.
        // They run 20 below the picture so that no lower edge shows.
        for (int i = 0; i < 19; i++)
        {
            double x = 22 + i * 61;
            double top = 30 + Dice.SwingAt(4, i) * 6;
            pen.Cel(Polygon(i, 1.2, (x - 24, 170), (x - 24, top), (x, top - 26), (x + 24, top), (x + 24, 170)), Linen.Shade(Dice.At(5, i) * .3), 4, 7);
        }
    }

    static void DrawLandlady(Pen pen)
    {
        // PetKeeper gets the figure and not the pen, so nothing reaches the canvas before DrawIn.
        // That call must come last, and its rectangle repeats the size given in the constructor.
        var figure = new Figure(new Dice("pet keeper"));
        new PetKeeper(figure).Draw();
        figure.DrawIn(pen.Canvas, new SKRect(0, 0, 640, 800), ground: false);
    }

    /// <summary>White, to be tinted with the habitat's colour.</summary>
    static void DrawSilhouette(Pen pen)
    {
        // The parts are joined into one shape and filled once, so no seams show. The question mark
        // is cut out, which lets the background through whatever the tint.
        var body = Oval(80, 120, 44, 36) + Oval(80, 72, 42, 36) + Tube((116, 140, 8), (142, 124, 8), (140, 96, 5));
        foreach (int side in Sides) body += Polygon(1, 0, (80 + side * 10, 44), (80 + side * 42, 16), (80 + side * 40, 64));
        pen.Fill(body - new Shape(Lettering.Outline("?", 72)).Moved(80, 116), SKColors.White);
    }

    static void DrawSignpost(Pen pen)
    {
        pen.Cel(Slab(178, -10, 216, 370), Oak, 5, 8);
        pen.Cel(Polygon(2, 2, (0, 16), (340, 10), (404, 106), (342, 206), (2, 200), (16, 110)), Deal, 5.5, 10);
        foreach (int y in (ReadOnlySpan<int>)[76, 142]) pen.Line(Oak.Fade(.45), 3, (18, y), (200, y + 2), (370, y));
    }

    static void DrawCubby(Pen pen, Wing wing)
    {
        pen.Box(0, 0, 208, 208, Oak);
        pen.Stroke(RoundBox(0, 0, 208, 208, 0), 3, Wood);
        var hole = Smooth(Sharp(14, 190), (14, 70), (46, 20), (104, 10), (162, 20), (194, 70), Sharp(194, 190));
        // Before the gradient, which then covers the inner half of the outline.
        pen.Ink(hole, 3.6);
        pen.GradientDown(hole, wing.Wall.Shade(.6), wing.Wall.Light(.4));
        pen.Clip(hole, () =>
        {
            // The emblems are painted at full strength and then veiled with the wall's colour at
            // .72, which leaves a faint pattern. Bedding and shadow follow the veil and so stay
            // clear of it.
            foreach (var (x, y) in new[] { (44, 62), (166, 70), (104, 34), (32, 120), (178, 126) }) pen.Icon(wing.Emblem, x, y, 22);
            pen.Fill(hole, wing.Wall.Fade(.72));
            pen.Cel(Puff(104, 178, 112, 34, 3, 16, .5), wing.Bedding, 2.4, 6);
            pen.Uncovered(hole, 9, 14, Gloom.Fade(.32));
        });
    }

    /// <summary>Lies in front of the pet: the shelf's edge with the plate for its level, and its bowl.</summary>
    static void DrawLedge(Pen pen, Wing wing)
    {
        pen.Cel(Slab(0, 38, 208, 62, 2), Oak.Light(.5), 3, 5);
        // The plate stays blank here and ends at 96, just short of the bowl, which begins at 100.
        pen.Cel(Slab(10, 20, 96, 60, 8), Wood.Shade(.6), 3, 3);
        pen.Cel(Polygon(2, .6, (106, 22), (198, 22), (204, 58), (100, 58)), Linen, 3.2, 5);
        pen.Line(wing.Colour, 7, (106, 50), (198, 50));
    }

    /// <summary>The chosen pet's hole has a golden arch and a rosette.</summary>
    static void DrawMarker(Pen pen)
    {
        // The five upper knots are those of the hole in DrawCubby, and both pictures are 208
        // square, so the arch fits when laid over a cubby.
        pen.Cord(17, 9, Gold.Light(), (14, 160), (14, 70), (46, 20), (104, 10), (162, 20), (194, 70), (194, 160));
        foreach (int side in Sides) pen.Cord(15, 9, Velvet, (30, 30), (30 + side * 12, 70));
        pen.Cel(Puff(30, 30, 25, 25, 1, 10, .3), Velvet, 3.4, 4);
        pen.Cel(Oval(30, 30, 12, 12), Gold, 2.4, 3);
    }

    /// <summary>Stands before a wild pet, who has already read it.</summary>
    static void DrawWarning(Pen pen)
    {
        pen.GroundShadow(80, 164, 50, 10, .7);
        pen.Cel(Slab(67, 60, 83, 166), Oak, 4, 4);
        pen.Cel(Slab(6, 10, 144, 106) - Puff(140, 12, 36, 32, 2, 7, .5), Deal, 4.6, 7);
        pen.Icon(Things.Paw, 52, 60, 66);
        pen.Text("!", 104, 90, 66, Brick, outline: 2);
    }

    static void DrawLadle(Pen pen)
    {
        // The handle and the apples come before the bowl, whose rim at 58 hides the lower part of
        // the front two, so that they seem to lie in it.
        pen.Cord(14, 7, Steel, (62, 66), (74, 14), (86, 4), (94, 16));
        foreach (var (x, y) in new[] { (26, 52), (52, 52), (39, 38) }) pen.Icon(Things.Apple, x, y, 34);
        pen.Cel(Smooth(Sharp(8, 58), Sharp(70, 58), (60, 84), (39, 92), (18, 84)), Steel, 4, 6);
    }

    /// <param name="strip">The ground of its name.</param>
    static void DrawSign(Pen pen, Wing wing, SKColor strip)
    {
        // The cords end at 40, behind the board that starts at 26; the steel rings go on top of
        // the board, where the cords would come through.
        foreach (int x in (ReadOnlySpan<int>)[36, 154]) pen.Cord(9, 4, Hemp, (x, -28), (x, 40));
        pen.Cel(Slab(2, 26, 188, 166, 14), wing.Colour, 5, 9);
        foreach (int x in (ReadOnlySpan<int>)[36, 154]) pen.Cel(Oval(x, 41, 5, 5), Steel, 2.4, 0);
        pen.Icon(wing.Emblem, 95, 70, 72);
        // Left without lettering; only its colour differs between the two kinds of sign.
        pen.Cel(Slab(11, 110, 179, 157, 9), strip, 2.4, 0);
    }

    static void DrawCrate(Pen pen, Wing wing)
    {
        pen.GroundShadow(92, 156, 104, 14, .7);
        // Painted before the crate's front, which begins at 88 and hides the lower part of the
        // fruit.
        foreach (var (x, y, turn) in new[] { (42, 72, -20), (128, 72, 18) }) pen.Icon(wing.Fruit, x, y, 82, turn);
        pen.Cel(Polygon(2, 1.2, (4, 88), (166, 88), (158, 158), (12, 158)), Deal, 4.4, 7);
        pen.Cel(Slab(22, 98, 148, 150, 8), wing.Colour.Shade(.7), 2.6, 3);
    }

    /// <summary>White, to be tinted.</summary>
    static void DrawCollar(Pen pen)
    {
        // Nine spikes, 40 degrees apart. Their bases lie 56 from the centre, under the disc of
        // radius 60 that follows, and their tips reach 73, just inside the picture's half width of
        // 75.
        for (int turn = 0; turn < 360; turn += 40) pen.At(75, 75, turn, 1, 1, () => pen.Cel(Polygon(1, 0, (-9, 56), (9, 56), (0, 73, 0, 1)), SKColors.White, 2.6, 2));
        pen.Cel(Oval(75, 75, 60, 60), SKColors.White, 4.4, 8);
    }
}
