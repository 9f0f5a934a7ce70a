/*
 * Paints the parts of the album, each chosen by the second piece of its name. Sizes lists the
 * parts and their measures, and Paint picks a method by the part's beginning, its end or the whole
 * word. Watermarks and tab icons are not drawn here but borrowed from other painters' pictures
 * through Samples. A name that fits nothing still gives a picture: Size falls back to 256 by 256
 * and Paint to the icon for the unknown.
 */
namespace KestroGames.Content;

/// <summary>The album's book, pages, watermarks, and what stands in its library: "album/booksprite".</summary>
[Draws("album")]
sealed class AlbumParts : Painter
{
    /// <summary>
    /// Examples offers just these keys, so a part missing here may still be painted but is not
    /// listed, and it gets the fallback size.
    /// </summary>
    static readonly Dictionary<string, (int Width, int Height)> Sizes = new()
    {
        ["booksprite"] = (2200, 1280), ["pageleftsprite"] = (1040, 1180), ["pagerightsprite"] = (1040, 1180), ["book"] = (560, 700), ["bookglow"] = (900, 900),
        ["unknown"] = (256, 256), ["contentsicon"] = (128, 128), ["achievementstar"] = (96, 96),
        ["bookbannerachievements"] = (520, 170), ["bookbannercollection"] = (520, 170), ["bookbannerlegendaries"] = (520, 170),
        ["tabbackgroundblue"] = (170, 150), ["tabbackgroundbrown"] = (170, 150), ["tabbackgroundgreen"] = (170, 150), ["tabbackgroundpurple"] = (170, 150), ["tabbackgroundselected"] = (170, 150),
        ["tabiconarmors"] = (110, 110), ["tabiconweapons"] = (110, 110), ["tabiconaccessories"] = (110, 110), ["tabiconmonsters"] = (110, 110),
        ["armorswatermark"] = (640, 640), ["weaponswatermark"] = (640, 640), ["accessorieswatermark"] = (640, 640), ["monsterswatermark"] = (640, 640),
    };

    /// <summary>
    /// Keyed by what is left of a part's name without "watermark" or "tabicon". A new tab needs its
    /// entry here, or the lookup in Paint throws.
    /// </summary>
    static readonly Dictionary<string, string> Samples = new()
    {
        ["armors"] = "item/armor/1/6/1", ["weapons"] = "item/weapon/1/13/1", ["accessories"] = "item/necklace/1/1/1", ["monsters"] = "monster/153",
    };

    public override IEnumerable<string> Examples => Sizes.Keys.Select(part => $"album/{part}");

    public override SKSizeI Size(ArtName name) => Sizes.TryGetValue(name[1], out var size) ? new(size.Width, size.Height) : new(256, 256);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // The part's name seeds the dice, so a part looks the same at each painting, while the
        // left and right page get different stains.
        var (part, size) = (name[1], Size(name));
        var pen = new Pen(canvas, new Dice(part));
        // "armorswatermark" without its ending and "tabiconarmors" without its beginning both give
        // "armors", and so the same sample: once as a faint stain, once in full colour.
        if (part.EndsWith("watermark")) PaintSample(canvas, Samples[part[..^"watermark".Length]], size, .13f);
        else if (part.StartsWith("tabicon")) PaintSample(canvas, Samples[part["tabicon".Length..]], size, 1);
        else if (part.StartsWith("tabbackground")) PaintTab(pen, size, part["tabbackground".Length..]);
        else if (part.StartsWith("bookbanner")) PaintBanner(pen, size, part["bookbanner".Length..]);
        else if (part.StartsWith("page")) PaintPage(pen, size, isLeft: part == "pageleftsprite");
        else if (part == "booksprite") PaintOpenBook(pen, size);
        else if (part == "book") PaintClosedBook(canvas, size);
        else if (part == "bookglow") pen.Glow(size.Width / 2.0, size.Height / 2.0, size.Width / 2.0, Tone.Hex(0xFFE08A).Fade(.9));
        else if (part == "achievementstar") pen.Icon(Things.Star, size.Width / 2.0, size.Height / 2.0, size.Width * .92);
        else pen.Icon(part == "contentsicon" ? Things.Book : Things.Unknown, size.Width / 2.0, size.Height / 2.0, size.Width * .9);
    }

    /// <param name="strength">1 as it is; less for a brown stain on paper.</param>
    static void PaintSample(SKCanvas canvas, string picture, SKSizeI size, float strength)
    {
        // The matrix drops the picture's own colours for one brown and keeps only its alpha, times
        // strength: at .13 an opaque spot comes out 13 % opaque.
        using var stain = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, .36f, 0, 0, 0, 0, .2f, 0, 0, 0, 0, .08f, 0, 0, 0, strength, 0]);
        using var paint = new SKPaint { ColorFilter = strength < 1 ? stain : null };
        // The filter works on the finished layer at Restore, not on single strokes, so overlapping
        // shapes in the sample do not add up to darker spots.
        canvas.SaveLayer(paint);
        PaintOther(canvas, picture, SKRect.Create(size.Width, size.Height));
        canvas.Restore();
    }

    static void PaintOpenBook(Pen pen, SKSizeI size)
    {
        var (leather, gold) = (Tone.Hex(0x7A3326), Tone.Hex(0xE8B84A));
        var cover = Forms.RoundBox(12, 12, size.Width - 24, size.Height - 24, 40);
        pen.GradientDown(cover, leather.Lighter(.12), leather.Darker(.25));
        pen.Stroke(cover, 9, Tone.Ink);
        pen.Stroke(Forms.RoundBox(34, 34, size.Width - 68, size.Height - 68, 28), 6, gold.Darker(.1));
        // Counts down so that the undermost sheet is painted first. Each sheet further down is 4
        // wider on both sides and 3 lower: at a width of 2200, sheet 4 runs from 52 to 2148 and
        // sheet 0 from 68 to 2132, which leaves a stepped rim of paper.
        for (var sheet = 4; sheet >= 0; sheet--)
        {
            var edge = Forms.RoundBox(52 + sheet * -4 + 16, 46 + sheet * 3, size.Width - 136 + sheet * 8, size.Height - 96, 16);
            pen.Fill(edge, Tone.Hex(0xE8D8B0).Darker(sheet % 2 * .1 + .04));
            pen.Stroke(edge, 3, Tone.Hex(0x8A6A42));
        }
        // The fold between the pages: a strip of 120 around the middle, darkest at its centre and
        // fading to nothing on both sides.
        pen.Gradient(Forms.RoundBox(size.Width / 2.0 - 60, 50, 120, size.Height - 100, 4), new(size.Width / 2f - 60, 0), new(size.Width / 2f + 60, 0),
            Tone.Ink.Fade(0), Tone.Ink.Fade(.4), Tone.Ink.Fade(0));
        // One corner fitting, drawn for the top left, serves all four: it is moved to each corner
        // of the cover and turned by a further 90 degrees.
        foreach (var (x, y, turn) in new[] { (12, 12, 0), (size.Width - 12, 12, 90), (size.Width - 12, size.Height - 12, 180), (12, size.Height - 12, 270) })
            pen.At(x, y, turn, 1, 1, () => pen.Cel(Forms.Smooth(Forms.Sharp(-4, -4), Forms.Sharp(150, -4), (110, 40), (56, 56), (40, 110), Forms.Sharp(-4, 150)), gold, 7));
    }

    static void PaintPage(Pen pen, SKSizeI size, bool isLeft)
    {
        var paper = Tone.Hex(0xF6E8C6);
        var sheet = Forms.RoundBox(4, 4, size.Width - 8, size.Height - 8, 14);
        // The shading below runs from spine to outside, so swapping the two mirrors it for the
        // other page.
        float spine = isLeft ? size.Width : 0, outside = isLeft ? 0 : size.Width;
        pen.GradientDown(sheet, paper.Lighter(.2), paper, paper.Darker(.06));
        pen.Clip(sheet, () =>
        {
            // Each stain takes four numbers from the dice in turn; another draw before or between
            // them would change all stains that follow. The clip cuts off what sticks out over the
            // sheet.
            for (var spot = 0; spot < 26; spot++)
                pen.Fill(Forms.Blob(pen.Dice.Between(0, size.Width), pen.Dice.Between(0, size.Height), pen.Dice.Between(20, 90), pen.Dice.Between(16, 70), spot), Tone.Hex(0xB89058).Fade(.07));
            // Dark at the spine, almost gone after 12 % of the width, clear at 30 % and slightly
            // brown again at the outer edge. On the left page of 1040 the clear spot is at x =
            // 728.
            pen.Gradient(sheet, new(spine, 0), new(outside, 0),
                [Tone.Hex(0x6A4A2A).Fade(.5), Tone.Hex(0x6A4A2A).Fade(.08), Tone.Hex(0x6A4A2A).Fade(0), Tone.Hex(0x6A4A2A).Fade(.12)], [0, .12f, .3f, 1]);
        });
        pen.Stroke(Forms.RoundBox(34, 34, size.Width - 68, size.Height - 68, 22), 4, Tone.Hex(0xA87A42).Fade(.7));
    }

    static void PaintClosedBook(SKCanvas canvas, SKSizeI size)
    {
        var figure = new Figure(new Dice("album")) { InkWidth = 8, ContourWidth = 10 };
        var (leather, gold) = (Tone.Hex(0x8A3A2A), Material.Metal(0xF0C042));
        // The block of pages goes first and reaches further right and down than the cover, to 196
        // against 172, so a strip of paper stays in sight.
        figure.Part(figure.Slab(16, (-170, -250), (196, -240), (196, 262), (-170, 252)), Tone.Hex(0xF0E2C0), () =>
        {
            // The edges of the sheets, at 176 to 194, lie within the strip that the cover leaves
            // free.
            for (var line = 0; line < 7; line++) figure.Line(Tone.Hex(0xB89A6A), 4, (176 + line * 3, -250), (176 + line * 3, 270));
        });
        figure.Part(figure.Slab(22, (-190, -272), (172, -262), (172, 242), (-190, 252)), leather,
            () => figure.Stroke(figure.Slab(18, (-140, -236), (140, -230), (140, 210), (-140, 216)), 7, gold.Colour));
        foreach (int band in (int[])[-180, 0, 170]) figure.Part(figure.Slab(8, (-202, band - 26), (-150, band - 24), (-150, band + 20), (-202, band + 22)), gold);
        figure.Part(figure.Oval(0, -10, 92), gold);
        figure.Part(figure.Oval(0, -10, 70), Tone.Hex(0x3A5A9A));
        new Emblems(figure).Draw(1, 0, -10, 56);
        // The numbers above count from the middle of the book; only here is the finished figure
        // set into the picture, 16 from each edge.
        figure.DrawIn(canvas, new SKRect(16, 16, size.Width - 16, size.Height - 16), ground: false, centred: true);
    }

    static void PaintBanner(Pen pen, SKSizeI size, string volume)
    {
        var cloth = Tone.Hex(volume switch { "achievements" => 0x3F8F6A, "collection" => 0x3F6FB8, _ => 0xB8803A });
        // The tails come first, so that the cloth covers their inner ends: these lie 170 from the
        // middle, while the cloth reaches 210 at a width of 520.
        foreach (int side in Forms.Sides)
            pen.Cel(Forms.Polygon(3, 1, (size.Width / 2.0 + side * 170, 58), (size.Width / 2.0 + side * 250, 48), (size.Width / 2.0 + side * 214, 100),
                (size.Width / 2.0 + side * 250, 152), (size.Width / 2.0 + side * 170, 144)), cloth.Darker(.25), 6);
        pen.Cel(Forms.Smooth(Forms.Sharp(50, 26), (size.Width / 2.0, 12), Forms.Sharp(size.Width - 50, 26), Forms.Sharp(size.Width - 50, 126),
            (size.Width / 2.0, 112), Forms.Sharp(50, 126)), cloth, 7);
    }

    static void PaintTab(Pen pen, SKSizeI size, string colour)
    {
        // "selected" has no case of its own and takes the last colour, the same as the paper in
        // PaintPage, so the open tab matches its page.
        var cloth = Tone.Hex(colour switch { "blue" => 0x3F6FB8, "brown" => 0x9A6A42, "green" => 0x4F9A5A, "purple" => 0x7A56B0, _ => 0xF6E8C6 });
        // The box runs past the right edge: at a width of 170 it ends at 196, and its corners of
        // 26 begin to bend just at 170. So the tab is round on the left and cut off straight,
        // without an outline, on the right.
        var tab = Forms.RoundBox(6, 6, size.Width + 20, size.Height - 12, 26);
        pen.GradientDown(tab, cloth.Lighter(.2), cloth.Darker(.15));
        pen.Stroke(tab, 6, Tone.Ink);
    }
}
