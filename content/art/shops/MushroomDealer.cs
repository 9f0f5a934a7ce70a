/*
 * Paints three kinds of picture, chosen by the parts of the name: a pair of eyes, a portrait, or a
 * whole stall by day or night. Size and Paint test the name in the same order and have to stay in
 * step, or a drawing lands on a canvas of the wrong size. Stall and portrait take colours and
 * goods from a Theme and share the figure that Mould builds. The eyes are a separate picture,
 * small enough for the hollow that DrawTree paints.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Mister Mould's stall below the oldest tree, by day and by night, in the dress of each event: "dealer/default/day", "dealer/xmas/night",
/// "dealer/xmas/portrait". Something lives in the hollow of the tree; its eyes are "dealer/eyes/1".
/// </summary>
[Draws("dealer")]
sealed class MushroomDealer : Painter
{
    public const int EyeFrames = 8;

    const double Width = Interiors.Width, Height = Interiors.Height, HollowX = 1830, HollowY = 430;

    public override IEnumerable<string> Examples =>
        [
            "dealer/default/day", "dealer/default/night", "dealer/defaultwinter/day", "dealer/xmas/night", "dealer/halloween/night", "dealer/sale/day", "dealer/default/portrait",
            "dealer/xmas/portrait", "dealer/goldenframe/portrait", "dealer/blackmarket/portrait", "dealer/eyes/1", "dealer/eyes/5"
        ];

    public override SKSizeI Size(ArtName name) => name[1] == "eyes" ? new(240, 120) : name[2] == "portrait" ? new(560, 640) : Interiors.Size;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        // The eyes come first because their third part is a frame number, not a time of day. An
        // event that Theme.Dealer doesn't know gets the default dress, and any third part other
        // than "portrait" or "night" gives the stall by day.
        if (name[1] == "eyes") DrawEyes(pen, name.Number(2, 1));
        else if (name[2] == "portrait") DrawPortrait(pen, name[1]);
        else DrawStall(pen, Theme.Dealer.GetValueOrDefault(name[1], Theme.Dealer["default"]), name[2] == "night");
    }

    /// <summary>
    /// Draw fills the figure with its parts; the caller then puts it on the canvas with pen.Figure.
    /// The seed is the same for each picture, and only the mood differs.
    /// </summary>
    static Figure Mould(Mood mood)
    {
        var figure = new Figure(new Dice("questgiver/questgiver"));
        QuestGivers.Create(figure, "questgiver", mood).Draw();
        return figure;
    }

    static void DrawStall(Pen pen, Theme theme, bool night)
    {
        SKColor main = Hex(theme.Main), accent = Hex(theme.Accent);
        // The pen keeps its light until it is set again, so this one is for the landscape and the
        // tree. Night wins over winter, but still carries the snow.
        pen.Light = night ? LightTable.Dusk with { HasSnow = theme.IsWinter } : theme.IsWinter ? LightTable.Winter : LightTable.Day;
        var view = new Panorama(pen, Interiors.Size, 77, 480).Sky(4).Hills(Hex(0x6A9A5A), .9).Earth(Hex(0xA8B858), Hex(0x7E9A48), Hex(0x4E6E3A));
        view.Trees(7, 620, 800, 560).Finish(tufts: 160, foreground: false);
        DrawTree(pen);
        // From here on the stall has daylight, even at night; the lantern glows and the dark
        // corners then make its evening.
        pen.Light = LightTable.Day;
        var cloth = accent;
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (640 + side * 500 - 17, 1190), (640 + side * 500 - 14, 330), (640 + side * 500 + 14, 330), (640 + side * 500 + 17, 1190)), Wood, 7, 9);
        // He has to come before the awning and the counter, which cover his head room and his
        // legs.
        pen.Figure(Mould(night ? Mood.Sly : Mood.Happy), 640, 1150, 1.2);
        pen.Awning(80, 230, 1120, 170, 11, cloth);
        pen.Cel(Polygon(7, 1, (60, 200), (1220, 200), (1226, 238), (54, 238)), Wood, 7, 9);
        pen.Counter(main, main.Light(.9), theme.Things[0]);
        // Even places hold mushrooms, odd ones the event's things in turn: places 1, 3 and 5 show
        // things 0, 1 and 2, and the remainder wraps round for a shorter list. The last term
        // scatters the tilt: -5, 2, -2, 5, 1, -3.
        for (var i = 0; i < 6; i++)
            pen.Thing(i % 2 == 0 ? Things.Mushroom : theme.Things[i / 2 % theme.Things.Length], 220 + i * 170, Interiors.CounterTop - 68, i % 2 == 0 ? 116 : 132, i * 7 % 11 - 5);
        for (var i = 0; i < theme.Things.Length; i++) pen.Thing(theme.Things[i], 1440 + i * 300, 1160 - i % 2 * 50, 230, i * 8 - 8);
        foreach (int side in Sides) pen.Lantern(640 + side * 520, 250);
        if (night) foreach (int side in Sides) pen.Glow(640 + side * 520, 330, 520, Hex(0xFFB45A).Fade(.4));
        if (theme.IsWinter) for (var i = 0; i < 150; i++) pen.FillUnlit(Oval(Dice.At(i, 1) * Width, Dice.At(i, 2) * Height, 3 + i % 5, 3 + i % 5), SKColors.White.Fade(.85));
        pen.Corners(night ? Hex(0x0A0A24) : Hex(0x1E1420));
    }

    static void DrawTree(Pen pen)
    {
        var bark = Hex(0x8A5E3A);
        pen.GroundShadow(HollowX, 1010, 420, 50, .6);
        pen.Cel(Smooth((HollowX - 330, 1030), (HollowX - 210, 880), (HollowX - 200, 420), (HollowX - 330, 60), (HollowX - 60, 150), (HollowX + 90, -40), (HollowX + 130, 170),
            (HollowX + 380, 40), (HollowX + 230, 430), (HollowX + 230, 880), (HollowX + 360, 1030)), bark, 8, 34);
        for (var i = 0; i < 9; i++) pen.Fill(Brush(15, (HollowX - 150 + i * 38, 560 + i % 3 * 60), (HollowX - 140 + i * 37, 720), (HollowX - 160 + i * 42, 930)), bark.Shade(1.2).Fade(.6));
        // The hollow is 264 by 192, so the eyes' picture of 240 by 120 fits inside. The wider rim
        // is painted first and the dark hole over it.
        var hollow = Blob(HollowX, HollowY, 132, 96, 4, .04, 14);
        pen.Cel(Blob(HollowX, HollowY, 162, 122, 5, .04, 14), bark.Shade(.5), 6, 12);
        pen.Ink(hollow, 5);
        pen.Fill(hollow, Hex(0x1E1220));
        foreach (int side in Sides)
            for (var i = 0; i < 3; i++) pen.Thing(Things.Mushroom, HollowX + side * (210 + i * 12), 620 + i * 120, 90 - i * 8, side * 24);
        pen.Crown(HollowX, 20, 620, 190, Hex(0x5E9A3E), 9, 8);
    }

    /// <summary>They look around, blink, and look around again.</summary>
    static void DrawEyes(Pen pen, int frame)
    {
        // Frames count from 1: straight ahead, two to the left, half shut, two nearly shut, half
        // open again, one to the right. EyeFrames has to match this list.
        double open = frame is 5 or 6 ? .12 : frame is 4 or 7 ? .6 : 1, look = frame switch { 2 => -9, 3 => -9, 8 => 9, _ => 0 };
        foreach (int side in Sides)
        {
            pen.FillUnlit(Oval(120 + side * 44, 60, 31, 31 * open), Hex(0xFFE27A));
            // At .12 the lids are nearly closed and the pupils are left out; at .6 they are only
            // flattened.
            if (open > .3) pen.Dot(120 + side * 44 + look, 60, 9, 19 * open, Ink);
        }
        pen.Glow(120, 60, 118, Hex(0xFFD45A).Fade(.3 * open), .5);
    }

    static void DrawPortrait(Pen pen, string name)
    {
        // These two names have a dress only here; a stall under either name falls back to the
        // default one.
        var theme = name switch
        {
            "goldenframe" => new Theme(0x8A6A2A, 0xFFE08A, Things.Crown, Things.Star, Things.Star),
            "blackmarket" => new Theme(0x1E1A28, 0x8A7AB0, Things.Mask, Things.Bag, Things.Lock),
            _ => Theme.Dealer.GetValueOrDefault(name, Theme.Dealer["default"]),
        };
        pen.Clip(RoundBox(0, 0, 560, 640, 24), () =>
        {
            theme.Draw(pen, 560, 640);
            pen.Fill(RoundBox(0, 0, 560, 640, 0), Hex(theme.Main).Fade(.72));
            pen.Glow(280, 280, 330, Hex(theme.Accent).Fade(.6), 1, SKBlendMode.SrcOver);
            // The feet lie at 760, below the picture's edge at 640, so the clip leaves only the
            // upper part of him.
            pen.Figure(Mould(name == "blackmarket" ? Mood.Sly : Mood.Happy), 280, 760, 1.16);
            pen.Thing(theme.Things[0], 96, 540, 170, -8);
            pen.Thing(theme.Things[1], 468, 546, 160, 8);
        });
    }
}
