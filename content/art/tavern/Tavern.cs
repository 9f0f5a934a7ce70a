/*
 * Serves the tavern's pictures by name: the second piece of the name selects an entry in Part,
 * which pairs a size with a drawing action. Size and Paint both ask Part, so they can't disagree,
 * and both turn to MissingArt when it returns null. Highlights reuse the room's own drawing
 * methods, while the portraits fill a Figure first and then paint it. Some entries read a third
 * piece of the name for a variant, such as the chosen tab or the light in the street.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The tavern's room, and what lights up, hangs or stands in it.</summary>
[Draws("tavern")]
sealed class Tavern : Painter
{
    /// <summary>Where the people to click at are in the room; their highlights have the same size.</summary>
    static readonly SKRect Gambler = new(0, 380, 470, 1180), Keeper = new(1620, 360, 2276, 1170), Guards = new(440, 260, 800, 900);

    /// <summary>
    /// This list is kept by hand beside the switch in Part; a new entry there does not show up here
    /// by itself.
    /// </summary>
    public override IEnumerable<string> Examples => new[]
    {
        "backgroundimagesprite", "street/day", "street/winternight",
        "shellgameroverlaysprite", "barkeeperoverlaysprite", "guardoverlaysprite", "table", "pillarsprite", "lamp", "candle", "toiletlight",
        "questbuttonsprites/1", "questbuttonsprites/2", "questtabsprites/1", "questtabsprites/2", "questtabsprites/3", "barkeeperportraitsprite", "cityguardportraitsprite", "portraits/1",
        "portraits/2", "portraits/3", "portraits/4", "cup", "ball",
    }.Select(part => $"tavern/{part}");

    /// <summary>
    /// Asking for the size draws nothing, since Part only hands back the action. Fractions would be
    /// cut off, but the highlights' sizes are whole: Gambler gives 470 by 800.
    /// </summary>
    public override SKSizeI Size(ArtName name) => Part(name) is { } part ? new((int)part.Size.Width, (int)part.Size.Height) : MissingArt.Painter.Size(name);

    /// <summary>The light of the table's candle falls on whoever sits there.</summary>
    public override SKRect Overflow(ArtName name) => name[1] == "table" ? new(0, 260, 200, 0) : SKRect.Empty;

    public override SKRect Further(ArtName name) =>
        name[1] == "backgroundimagesprite" ? new(TavernRoom.Side, TavernRoom.Edge, TavernRoom.Side, TavernRoom.Edge) : SKRect.Empty;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Part(name) is { } part) part.Draw(new Pen(canvas));
        else MissingArt.Painter.Paint(canvas, name);
    }

    /// <summary>
    /// The street gets a new pen on the same canvas, because its light depends on the third piece
    /// of the name.
    /// </summary>
    static (SKSize Size, Action<Pen> Draw)? Part(ArtName name) => name[1] switch
    {
        "backgroundimagesprite" => (new(TavernRoom.Width, TavernRoom.Height), TavernRoom.Draw),
        "street" => (TavernRoom.Street, pen => TavernRoom.DrawStreet(new Pen(pen.Canvas) { Light = Town.Light(name[2]) })),
        "shellgameroverlaysprite" => Highlight(Gambler, TavernRoom.DrawGambler),
        "barkeeperoverlaysprite" => Highlight(Keeper, TavernRoom.DrawKeeper),
        "guardoverlaysprite" => Highlight(Guards, pen => pen.Glow(GateMiddle, 580, 174, Hex(0xFFE27A).Fade(.75), 1.8)),
        "table" => (new(680, 420), pen => TavernRoom.DrawTable(pen, 330, 130)),
        "pillarsprite" => (new(120, TavernRoom.Height), pen => pen.Beam(new Surface((u, v) => new Knot(60, TavernRoom.Height * (1 - v)), 5), 0, 0, 0, 1, 74, Hex(0x7B4A28))),
        "lamp" => (new(300, 420), DrawLamp),
        "candle" => (new(120, 200), pen => pen.Candle(60, 180, 2.2, 50)),
        "toiletlight" => (new(420, 620), pen => pen.Glow(210, 310, 210, Hex(0xFFF0A0).Fade(.8), 1.45)),
        "questbuttonsprites" => (new(96, 96), pen => DrawQuestMark(pen, name.Number(2) == 1)),
        "questtabsprites" => (new(SheetWidth, SheetHeight), pen => DrawQuestTabs(pen, name.Number(2, 1))),
        "barkeeperportraitsprite" => Portrait(1.4f, figure => new Landlady(figure).Draw()),
        "cityguardportraitsprite" => (new(860, 1040), DrawSergeant),
        "portraits" => (new(1000, 960), pen => DrawFerro(pen, (Ferro.Temper)name.Number(2, 1))),
        "cup" => (new(220, 260), DrawCup),
        "ball" => (new(110, 110), DrawBall),
        _ => null,
    };

    /// <summary>
    /// Measured in the room, like the rectangle Guards. The glow of radius 174 around it spans x
    /// 444 to 792, just inside the rectangle's 440 to 800.
    /// </summary>
    const double GateMiddle = 618;

    /// <summary>The same people once more, with light around them.</summary>
    static (SKSize, Action<Pen>) Highlight(SKRect place, Action<Pen> draw) => (place.Size, pen =>
    {
        // The drawing methods use the room's coordinates, so the place's corner is moved to the
        // origin: for Keeper, (1620, 360) becomes (0, 0).
        pen.Canvas.Translate(-place.Left, -place.Top);
        using var glow = SKImageFilter.CreateDropShadow(0, 0, 9, 9, Hex(0xFFE27A));
        using var paint = new SKPaint { ImageFilter = glow };
        // The layer gathers the whole drawing, and the filter is applied to it on Restore. The
        // light therefore follows the common outline instead of ringing each shape.
        pen.Canvas.SaveLayer(paint);
        draw(pen);
        pen.Canvas.Restore();
    }
    );

    /// <summary>Somebody large at the lower edge, from the knees up.</summary>
    static (SKSize, Action<Pen>) Portrait(float scale, Action<Figure> draw) => (new(760, 900), pen =>
    {
        var figure = new Figure(new Dice("portrait"));
        draw(figure);
        pen.Canvas.Save();
        // The figure's origin lies below the picture by 110 of its own units, so the same part is
        // cut off at any scale. At 1.4 that is 154, which puts the origin at y = 1054.
        pen.Canvas.Translate(380, 900 + 110 * scale);
        figure.Draw(pen.Canvas, scale);
        pen.Canvas.Restore();
    }
    );

    static void DrawSergeant(Pen pen)
    {
        var figure = new Figure(new Dice("sergeant"));
        new Sergeant(figure).Draw();
        // The shadow must reach the canvas before the figure, whose parts have only been collected
        // so far.
        pen.GroundShadow(400, 984, 350, 56, .7);
        pen.Figure(figure, 370, 990, 1.2);
    }

    /// <summary>The table's far edge lies 780 below the picture's top.</summary>
    static void DrawFerro(Pen pen, Ferro.Temper temper)
    {
        var figure = new Figure(new Dice("ferro"));
        new Ferro(figure, temper).Draw();
        pen.GroundShadow(516, 850, 400, 56, .6);
        pen.Figure(figure, 500, 780, 1.25);
    }

    /// <summary>Upside down, so that nobody sees what is not there. It has no shadow, because it is lifted.</summary>
    static void DrawCup(Pen pen)
    {
        var copper = Hex(0xD9823E);
        var cup = Smooth(Sharp(58, 36), Sharp(162, 36), (180, 120), Sharp(198, 216), (110, 240), Sharp(22, 216), (40, 120));
        // The golden rim comes first and the cup covers its upper half, so that only the front of
        // the opening shows.
        pen.Cel(Oval(110, 222, 101, 29), Gold, 5, 6);
        pen.Cel(cup, copper, 4.5, 24);
        pen.Clip(cup, () =>
        {
            // The places come from static calls that take the dent's number and leave the pen's
            // dice untouched.
            for (int dent = 0; dent < 26; dent++) pen.Dot(110 + Dice.SwingAt(3, dent) * 76, 140 + Dice.SwingAt(4, dent) * 86, 7, 5, copper.Shade().Fade(.28));
            pen.Cord(17, 11, Gold, (40, 66), (110, 84), (180, 66));
            // The bands start and end slightly outside the cup, and the clip trims them to its
            // outline.
            pen.Cord(13, 7, Gold, (18, 186), (110, 212), (202, 186));
            pen.Fill(Brush(14, (72, 50), (60, 120), (48, 206)), Warm.Fade(.7));
        });
        pen.Cel(Oval(110, 36, 52, 16), copper.Light(1.1), 4, 4);
        pen.At(112, 146, () => pen.Star(30, Gold, 3));
    }

    static void DrawBall(Pen pen)
    {
        pen.GroundShadow(60, 96, 42, 9);
        pen.Cel(Blob(55, 54, 42, 42, 2, .008, 14), Hex(0xD8402E), 6, 10);
        pen.Dot(40, 38, 12, 8, SKColors.White.Fade(.8));
    }

    /// <summary>It burns while there is beer.</summary>
    static void DrawLamp(Pen pen) => pen.At(150, 0, () =>
    {
        // The cord ends at 130, behind the lantern's cap, which is painted over it. The glow also
        // comes before the lantern and so lies behind it.
        pen.Stroke(Curve(false, (0, 0), (0, 130)), 7, Ink);
        pen.Glow(0, 170, 150, Hex(0xFFC04A).Fade(.6), 1.3);
        pen.Cel(Polygon(2, 1, (-44, 136, 0, 6), (0, 100, 0, 10), (44, 136, 0, 6)), Hex(0x4A4560), 5, 5);
        var glass = Polygon(2, .5, (-34, 138), (34, 138), (24, 202), (-24, 202));
        // Ink goes first: the glass is filled over it, and only what reaches beyond the glass
        // remains as an outline.
        pen.Ink(glass, 5);
        pen.GradientDown(glass, Hex(0xFFF6C8), Hex(0xFFC04A));
        pen.Cel(RoundBox(-32, 200, 64, 12, 5), Hex(0x4A4560), 4, 3);
    });

    static void DrawQuestMark(Pen pen, bool active)
    {
        pen.Cel(Blob(48, 48, 42, 42, 2, .01), active ? Gold : Hex(0x9A6536), 4.6, 5);
        pen.Cel(Blob(48, 48, 33, 33, 2, .01), active ? Hex(0x2F8A84) : Wood, 3.4, 5);
        pen.Icon(Things.Scroll, 48, 47, 46);
    }

    /// <summary>
    /// Part uses these for the picture's size and DrawQuestTabs for its layout. The upper 130 that
    /// Border keeps from stretching are the 90 above the sheet and 40 of its frame.
    /// </summary>
    const int SheetWidth = 1230, SheetHeight = 500;

    /// <summary>The tabs stretch with the sheet, its frame doesn't.</summary>
    public override SKRect Border(ArtName name) => name[1] == "questtabsprites" ? new(40, 130, 40, 40) : SKRect.Empty;

    /// <summary>A sheet with three tabs on top, one of them chosen.</summary>
    static void DrawQuestTabs(Pen pen, int chosen)
    {
        const double Top = 90, Step = 400, Wide = 386;
        var timber = Hex(0x8A5730);
        var paper = Hex(0xF0E1BB);
        // The chosen number counts from 1, the places from 0. The other two tabs sit 14 lower and
        // come before the frame, which covers their lower ends.
        for (int i = 0; i < 3; i++) if (i != chosen - 1) Tab(i, Hex(0x9A6536), DarkGold, 14);
        var frame = RoundBox(2, Top, SheetWidth - 4, SheetHeight - Top - 4, 18);
        pen.Cel(frame, timber, 5, 6);
        pen.Fill(RoundBox(18, Top + 16, SheetWidth - 36, SheetHeight - Top - 36, 10), DarkGold);
        pen.GradientDown(RoundBox(21, Top + 19, SheetWidth - 42, SheetHeight - Top - 42, 8), paper.Light(.4), paper, paper.Shade(.12));
        Tab(chosen - 1, paper.Light(.4), Gold, 0);
        // This strip from y = 88 to 112 paints over the frame between the chosen tab and the
        // paper, which starts at 109. It has the colour at the top of the paper's gradient, so tab
        // and sheet look like one piece.
        pen.Box(Left(chosen - 1) + 7, Top - 2, Wide - 14, 24, paper.Light(.4));

        // The places start at 22, 422 and 822. The last tab ends at 1208, which leaves the same 22
        // on the right as on the left, with gaps of 14 between tabs.
        static double Left(int place) => 22 + place * Step;

        void Tab(int place, SKColor colour, SKColor rim, double top)
        {
            pen.Canvas.Save();
            // Tabs are 150 high, but the clip ends them at y = 94, just inside the sheet, so their
            // lower corners never show. Save and Restore keep the clip from reaching what is drawn
            // next.
            pen.Canvas.ClipRect(new SKRect(0, 0, SheetWidth, (float)Top + 4));
            var tab = RoundBox(Left(place), top + 6, Wide, 150, 22);
            pen.Ink(tab, 5);
            pen.Fill(tab, rim);
            var face = RoundBox(Left(place) + 7, top + 13, Wide - 14, 150, 17);
            pen.Fill(face, colour);
            pen.Band(face, 3, 5, colour.Light(1.2));
            pen.Canvas.Restore();
        }
    }
}
