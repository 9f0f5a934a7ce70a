/*
 * Paints the circus pieces, choosing by the second part of the name. Size and Paint each switch on
 * that part, and Paint asks Size again for the pieces that fill their picture. Headers, choices,
 * lamps and places have a method each, which the cases call with different colours, signs or
 * names; the chests are handed to other painters through PaintOther.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Curtains, boards, lamps and chests of the circus: "circus/curtain01", "circus/rewardlampon".</summary>
[Draws("circus")]
sealed class CircusParts : Painter
{
    /// <summary>
    /// Feeds only Examples. A new piece needs a case in Paint as well, or it comes out as missing
    /// art, and one in Size unless it is 1138 by 1328.
    /// </summary>
    static readonly string[] All =
    [
        "curtain01", "curtain02", "headeroverlay01", "headeroverlay02", "rope", "progressboard", "reviveoptioneasy", "reviveoptionhard", "rewardheader", "rewardchestopen", "rewardchestclosed",
        "rewardlampon", "rewardlampoff",
        "circusbackgroundleft", "circusbackgroundright", "circusmonsterbackground", "circusbossbackground", "background",
    ];

    public override IEnumerable<string> Examples => All.Select(part => $"circus/{part}");

    public override SKSizeI Size(ArtName name) => name[1] switch
    {
        "curtain01" or "curtain02" => new(420, 1328),
        "headeroverlay01" or "headeroverlay02" or "rewardheader" => new(900, 240),
        "rope" => new(900, 60),
        "progressboard" => new(760, 200),
        "reviveoptioneasy" or "reviveoptionhard" => new(560, 760),
        "rewardchestopen" or "rewardchestclosed" => new(260, 240),
        "rewardlampon" or "rewardlampoff" => new(110, 130),
        "circusmonsterbackground" or "circusbossbackground" => new(768, 768),
        _ => new(1138, 1328),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        var size = Size(name);
        switch (name[1])
        {
            // The two curtains mirror each other in a picture 420 wide: this one leaves 20 free at
            // the right, the next one 20 at the left.
            case "curtain01": pen.Curtain(0, 400, -20, 1320, -1, Brick); break;
            case "curtain02": pen.Curtain(20, 420, -20, 1320, 1, Brick); break;
            case "headeroverlay01": DrawHeader(pen, Brick, Things.Mask); break;
            case "headeroverlay02": DrawHeader(pen, Hex(0x4A2A5A), Things.HornedSkull); break;
            case "rewardheader": DrawHeader(pen, Hex(0x2F7F79), Things.Gift); break;
            case "rope":
                pen.Cord(26, 16, Gold, (20, 18), (450, 40), (880, 18));
                // After the cord, so that the knobs at x 26 and 874 cover its ends.
                foreach (int side in Sides) pen.Cel(Blob(450 + side * 424, 20, 18, 18), DarkGold, 5, 5);
                break;
            case "progressboard":
                pen.Cel(Polygon(4, 2, (10, 14, 0, 22), (750, 10, 0, 22), (752, 186, 0, 22), (8, 190, 0, 22)), Hex(0xA8503A), 7, 13);
                pen.Cel(RoundBox(38, 40, 684, 120, 18), Hex(0x3A2018), 5, 8);
                break;
            case "reviveoptioneasy": DrawChoice(pen, "circus", Things.Heart); break;
            case "reviveoptionhard": DrawChoice(pen, "circus/boss", Things.HornedSkull); break;
            case "rewardchestopen": PaintOther(canvas, "occasion/chest/eventopen/3", SKRect.Create(size.Width, size.Height)); break;
            case "rewardchestclosed": PaintOther(canvas, "occasion/chest/event/3", SKRect.Create(size.Width, size.Height)); break;
            case "rewardlampon" or "rewardlampoff": DrawLamp(pen, name[1] == "rewardlampon"); break;
            case "circusmonsterbackground" or "circusbackgroundleft" or "background": DrawPlace(pen, size, "circus"); break;
            case "circusbossbackground" or "circusbackgroundright": DrawPlace(pen, size, "circus/boss"); break;
            default: MissingArt.Painter.Paint(canvas, name); break;
        }
    }

    /// <summary>The middle of the ring, as high as the picture.</summary>
    static void DrawPlace(Pen pen, SKSizeI size, string name)
    {
        // The mark only quiets the compiler, so the name has to be one that Place knows.
        var place = Place.Find(name)!;
        // Fits the height and centres the width, so a wide place hangs over at both sides. One of
        // 2000 by 1000 in 768 by 768 gets a scale of .768 and starts at x -384. The cast keeps the
        // fraction.
        double scale = size.Height / (double)place.Size.Height;
        pen.At(size.Width / 2.0 - place.Size.Width * scale / 2, 0, 0, scale, scale, () => place.Draw(pen, name));
    }

    static void DrawHeader(Pen pen, SKColor colour, Action<Pen> sign)
    {
        pen.Valance(10, 890, 40, 130, 6, colour);
        pen.Cel(Blob(450, 120, 100, 96, 3, .01, 16), Gold, 7, 12);
        // Smaller by 22 across and 21 down, which leaves the gold beneath as a rim.
        pen.Cel(Blob(450, 120, 78, 75, 3, .01, 16), colour.Shade(.4), 5, 8);
        pen.Thing(sign, 450, 118, 120);
    }

    static void DrawChoice(Pen pen, string place, Action<Pen> sign)
    {
        var card = RoundBox(8, 8, 544, 744, 30);
        // The size repeats the one that Size gives for both choices; change them together.
        pen.Clip(card, () => DrawPlace(pen, new SKSizeI(560, 760), place));
        // Both strokes follow the same edge after the clip has ended: gold 7 wide over ink 14 wide
        // leaves 3.5 of ink on either side. The ink reaches to 1 from the picture's edge.
        pen.Stroke(card, 14, Ink);
        pen.Stroke(card, 7, Gold);
        pen.Glow(280, 340, 240, Hex(0xFFF0C0).Fade(.7), 1, SKBlendMode.SrcOver);
        pen.Thing(sign, 280, 340, 290);
    }

    static void DrawLamp(Pen pen, bool on)
    {
        // Before the bulb, so that the light shows round it. Lit or not, the shapes are the same,
        // and one picture can replace the other without a jump.
        if (on) pen.Glow(55, 56, 54, Hex(0xFFE27A).Fade(.9));
        pen.Cel(Smooth((55, 14), (88, 32), (88, 66), (68, 88), (42, 88), (22, 66), (22, 32)), on ? Hex(0xFFE98A) : Hex(0x7A7068), 6, 9);
        pen.Cel(RoundBox(38, 86, 34, 34, 6), Hex(0x9AA8BC), 5, 5);
        pen.Dot(42, 38, 9, 7, SKColors.White.Fade(on ? .95 : .35));
    }
}
