/*
 * Paints the coat's lining, the cards and labels pinned to it, and the pictures of its owner. The
 * constructor lists them all, and adds a portrait, a card and a day and a night lining for each of
 * the dealer's themes. DrawLining works from the forest behind to the buttons in front and uses
 * DrawFurther for the strip beyond the right edge. Several pictures have to fit together on
 * screen: blinks over portraits, and the sleeve onto the arm. Their shared numbers must change
 * together.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The shop's column, which is the inside of Mister Mould's coat, and what is pinned to its lining.</summary>
[Draws("coat")]
sealed class MouldsCoat : ListedPainter
{
    /// <summary>Where his eyes are in the picture of him above a pack.</summary>
    public static readonly SKRectI Eyes = SKRectI.Create(136, 246, 190, 104);

    public static readonly SKSizeI MouldSize = new(520, 520);

    /// <summary>How far his eyes are shut in each frame of a blink.</summary>
    public static readonly double[] Blinks = [0, .5, 1, .5];

    const int Width = MushroomDealer.Width, Height = MushroomDealer.Height;

    static readonly SKColor Card = Hex(0xF4E4BC), Thread = Hex(0xE8C880);
    static readonly SKSizeI CardSize = new(290, 330);

    public MouldsCoat()
    {
        var cardBorder = AllRound(60);
        // The arm's origin is at the right edge, and it is as long as the picture is wide, so the
        // fist comes to x = 82 - Width + Width = 82.
        Add("sleeve", new(Width, 240), pen => pen.Stand(Width, MushroomDealer.ArmY, 1, figure => new Mould(figure).LongArm(Width)));
        Add("label", new(640, 100), DrawLabel);
        Add("card", CardSize, pen => DrawCard(pen, Card), cardBorder);
        Add("card/inactive", CardSize, pen => DrawCard(pen, Card.Mix(Stone, .7).Shade(.4)), cardBorder);
        Add("card/golden", CardSize, pen => DrawCard(pen, Card.Mix(Gold, .45)), cardBorder);
        Add("patch", new(200, 200), DrawPatch, AllRound(40));
        Add("finger", new(130, 220), (pen, size) => Fit(pen, size, figure => new Mould(figure).Finger()));
        AddFrames("porter", Porter.Loads, new(460, 400), DrawPorter);
        // Shifts the portrait so that the corner of Eyes falls on the picture's own corner. Frames
        // count from 1, the array from 0.
        AddFrames("blink", Blinks.Length, Eyes.Size, (pen, frame) => pen.At(-Eyes.Left, -Eyes.Top, () => DrawMould(pen, Theme.Dealer["default"], Eyes, Blinks[frame - 1])));
        Add("mould/crowned", MouldSize, pen => DrawMould(pen, Mould.Crowned, SKRectI.Create(MouldSize), blink: 0));
        foreach (var (dress, theme) in Theme.Dealer)
        {
            Add($"mould/{dress}", MouldSize, pen => DrawMould(pen, theme, SKRectI.Create(MouldSize), blink: 0));
            // The default pack gets no hem and looks like the plain card.
            Add($"pack/{dress}", CardSize, pen => DrawCard(pen, Card, dress == "default" ? null : theme), cardBorder);
            foreach (string time in (string[])["day", "night"]) Add($"lining/{dress}_{time}", Half, pen => DrawLining(pen, theme, time == "night"));
        }
    }

    /// <summary>
    /// The four values are margins, not a place: Side to the left and right, Edge above and below.
    /// Only linings have them.
    /// </summary>
    public override SKRect Further(ArtName name) =>
        name[1] == "lining" ? new(MushroomDealer.Side, MushroomDealer.Edge, MushroomDealer.Side, MushroomDealer.Edge) : SKRect.Empty;

    /// <summary>
    /// The figure is fitted to the whole picture, so the drawing may use any origin and size.
    /// </summary>
    static void Fit(Pen pen, SKSizeI size, Action<Figure> draw)
    {
        var figure = new Figure(pen.Dice);
        draw(figure);
        figure.DrawIn(pen.Canvas, SKRect.Create(size), ground: false);
    }

    static void DrawPorter(Pen pen, int load)
    {
        var figure = new Figure(pen.Dice) { InkWidth = 3.6, ContourWidth = 5.5 };
        new Porter(figure).Draw(load);
        figure.DrawIn(pen.Canvas, SKRect.Create(460, 400), mostScale: 1.36);
    }

    /// <summary>
    /// His waist stands at y = 710, below the picture of 520, so he is cut off at the chest. His
    /// eyes come to about (182, 301) and (270, 295), inside Eyes. A change to the position or scale
    /// here, or to the head's place in Mould, means measuring Eyes again.
    /// </summary>
    static void DrawMould(Pen pen, Theme theme, SKRectI part, double blink) =>
        pen.Clip(RoundBox(part.Left, part.Top, part.Width, part.Height, 0), () => pen.Figure(Mould.Dressed(theme, blink: blink), 240, 710, .74));

    /// <summary>A piece of the lining, sewn on for one thing of a pack to lie on.</summary>
    static void DrawPatch(Pen pen)
    {
        pen.Cel(RoundBox(6, 6, 182, 182, 18), Mould.Lining, 4.5, 7);
        pen.Stroke(RoundBox(17, 17, 160, 160, 10), 2.5, Thread.Fade(.7));
    }

    /// <summary>Season and time of day are seen in the wood only.</summary>
    static void DrawLining(Pen pen, Theme theme, bool isNight)
    {
        // The light of season and hour holds for the forest, and is set back to day before the
        // coat is drawn.
        pen.Light = MushroomDealer.LightAbove(theme, isNight);
        pen.GradientDown(RoundBox(-MushroomDealer.Side, 0, Width + 2 * MushroomDealer.Side, Height, 0), Hex(0x4E7A54), Hex(0x22382C));
        pen.Around(Width, Height, () =>
        {
            foreach (int x in (int[])[-170, -60]) pen.Fill(Strip(40, 56, (x, -10), (x + 12, 500), (x, Height)), Hex(0x3A6248));
        });
        pen.Around(Width, Height, () => MushroomDealer.DrawLeaves(pen));
        foreach (int x in (int[])[120, 520, 960]) pen.Crown(x, -10, 250, 90, Hex(0x4E8E3A), x, 6);
        pen.Light = LightTable.Day;
        // The right side runs 60 past the edge, so the border stitched along the outline isn't
        // seen there and the coat seems to go on.
        var coat = Smooth(Sharp(60, 110), Sharp(Width + 60, 110), Sharp(Width + 60, 1300), (800, 1310), (420, 1288), Sharp(30, 1304), (50, 700));
        DrawQuilt(pen, coat);
        pen.Cord(coat.Path, 62, 50, Mould.Coat);
        pen.Around(Width, Height, () => DrawFurther(pen, theme, isNight));
        DrawSeam(pen, Width - 12);
        // Six buttons, from y = 250 to 1200. They drift left from about 50 to 37, following the
        // slanted edge of the coat. The red one is found by its exact height, 820, so a new start
        // or step can lose it.
        for (int y = 250; y < 1260; y += 190)
        {
            pen.Cel(Blob(54 - y * .014, y, 19, 19), y == 820 ? Brick : Gold, 4, 4);
            foreach (int side in Sides) pen.Dot(54 - y * .014 + side * 6, y, 3, 3, Ink);
        }
    }

    public static void DrawQuilt(Pen pen, Shape part)
    {
        const int Quilt = 110;
        pen.GradientDown(part, Mould.Lining, Mould.Lining.Shade(.7));
        pen.Clip(part, () =>
        {
            // The lines lean by the whole height, so they start one height before the left edge to
            // fill the lower corner too. They are counted from the picture and not from the part,
            // which makes the quilting of neighbouring parts run on without a break.
            for (int x = -Height; x < Width + Height; x += Quilt)
                foreach (int side in Sides) pen.Stroke(Curve(false, (x, 0), (x + side * Height, Height)), 3, Mould.Lining.Lighter(.25).Fade(.5));
        });
    }

    public static void DrawSeam(Pen pen, double x)
    {
        pen.Cord(24, 14, Mould.Lining.Lighter(.15), (x, 150), (x - 1, 700), (x, Height));
        for (int y = 190; y < Height; y += 36) pen.Line(Thread, 4, (x - 10, y), (x + 8, y + 7));
    }

    /// <summary>Long pockets across the lining between two seams. They are level and alike everywhere: how much is seen of them depends on the window.</summary>
    public static void DrawPockets(Pen pen, double left, double right)
    {
        // For each pocket the shadow comes first, and the thick hem then covers its upper edge, so
        // the dark seems to lie under the hem. The lower seam is 290 further down. The last stitch
        // may pass the right end by up to 16, so a caller that needs a clean edge has to clip.
        foreach (int y in (int[])[400, 800])
        {
            pen.GradientDown(RoundBox(left, y, right - left, 130, 0), Ink.Fade(.55), Ink.Fade(0));
            pen.Cord(12, 5, Mould.Lining.Lighter(.15), (left, y + 290), (right, y + 290));
            pen.Cord(62, 52, Mould.Lining.Lighter(.1), (left, y), (right, y));
            for (double x = left; x < right; x += 30) pen.Line(Thread.Fade(.8), 3.5, (x, y + 15), (x + 16, y + 15));
        }
    }

    /// <summary>His arm between his own picture and the sleeve over the offers, and the cuff where they meet.</summary>
    public static void DrawArm(Pen pen, double left, double right, double cuff)
    {
        // As thick as Mould.LongArm where that leaves the picture: 52 to either side of ArmY. The
        // cuff repeats its strap as well, 38 wide and from -60 to 66, so that the two pieces meet
        // without a step.
        var arm = RoundBox(left, MushroomDealer.ArmY - 52, right - left, 104, 0);
        pen.Ink(arm, 5);
        pen.Fill(arm, Mould.Coat);
        pen.Band(arm, 0, -18, Mould.Coat.Darker(.3).Fade(.6));
        pen.Band(arm, 0, 7, Mould.Coat.Lighter(.4).Fade(.5));
        pen.Cel(RoundBox(cuff, MushroomDealer.ArmY - 60, 38, 126, 4), Hex(0x7A4E34), 5, 6);
        for (double y = MushroomDealer.ArmY - 48; y < MushroomDealer.ArmY + 60; y += 20) pen.Line(Card, 4, (cuff + 14, y), (cuff + 24, y + 8));
    }

    /// <summary>The coat as far as its owner, the forest beside it, and what grows below.</summary>
    static void DrawFurther(Pen pen, Theme theme, bool isNight)
    {
        const double Hem = Height - 24;
        // What is drawn in here starts 20 to 40 before the clip and ends as far behind it, so that
        // no end or outline shows at the edges of the strip.
        pen.Clip(RoundBox(Width, 0, MushroomDealer.Side, Height, 0), () =>
        {
            DrawQuilt(pen, RoundBox(Width - 20, 110, MushroomDealer.Side + 40, Height - 110, 0));
            DrawPockets(pen, Width - 20, Width + MushroomDealer.Side + 20);
            pen.Cord(62, 50, Mould.Coat, (Width - 40, Hem), (Width + MushroomDealer.Side + 40, Hem));
            DrawArm(pen, Width - 30, Width + MushroomDealer.Side + 40, Width - 40);
        });
        pen.Light = MushroomDealer.LightBelow(isNight);
        MushroomDealer.DrawUndergrowth(pen, theme);
        // DrawLining goes on with the seam and the buttons after this, and they need daylight
        // again.
        pen.Light = LightTable.Day;
    }

    static void DrawLabel(Pen pen)
    {
        pen.Cel(Polygon(3, 2, (8, 10), (630, 6), (632, 88), (6, 92)), Card, 4.5, 6, false);
        // Slanted stitches, 34 apart, across the upper and lower edges; they stop short of the
        // corners.
        for (int x = 26; x < 620; x += 34)
            foreach (int y in (int[])[10, 88]) pen.Line(Brick, 4.5, (x - 3, y - 7), (x + 3, y + 7));
    }

    /// <param name="hem">The event in whose colours it is bound.</param>
    static void DrawCard(Pen pen, SKColor colour, Theme? hem = null)
    {
        var card = Polygon(2, 1, (6, 10, 0, 12), (280, 10, 0, 12), (280, 318, 0, 12), (6, 318, 0, 12));
        pen.Fill(card.Moved(7, 9), Hex(0x1A0A1E).Fade(.5));
        pen.Ink(card, 4.5);
        pen.Fill(card, colour);
        pen.Band(card, -7, -7, colour.Shade(.6));
        // The stroke is 20 wide and centred on its box, so it covers 6 to 26 on the left and 10 to
        // 30 at the top: exactly from the card's edge inward. The thin line has to follow, or it
        // would be painted over.
        if (hem != null) pen.Stroke(RoundBox(16, 20, 254, 288, 6), 20, Hex(hem.Main).Light(.5));
        pen.Stroke(RoundBox(17, 21, 250, 284, 8), 2.5, hem == null ? Thread.Shade(.5) : Hex(hem.Accent));
        foreach (int x in (int[])[28, 258]) pen.Cel(Blob(x, 28, 11, 11), Brick, 3, 4);
    }
}
