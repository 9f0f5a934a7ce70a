/*
 * Sorts the glyphs of a layout by ink into batches that keep their places, and lists underlines
 * and symbols beside them. The constructor does this once; RichText builds a new picture when
 * layout or tints change, while colour, fading, look and outline arrive with each Draw and need no
 * rebuilding. Draw paints edges first, then underlines, letters and symbols. The static paints are
 * shared by all pictures and altered while drawing, so drawings must not overlap in time.
 */
namespace KestroGames.Engine;

/// <summary>A layout ready for drawing: one batch of glyphs for each colour and look. Colours of the label itself are applied while drawing.</summary>
sealed class TextPicture
{
    /// <summary>Place and thickness of underlines, parts of the font size.</summary>
    const float UnderlineTop = 0.09f, UnderlineHeight = 0.055f;

    /// <summary>How far a symbol, as high as the font size, reaches above the baseline.</summary>
    const float SymbolTop = 0.85f;

    /// <summary>Parts of the font size. Widths count from the edge of the letter outwards.</summary>
    const float OutlinedWidth = 0.095f, ReadableWidth = 0.035f, ReadableDrop = 0.035f, CapitalHeight = 0.7f;
    const float ReadableAlpha = 0.6f;
    /// <summary>
    /// Each strip draws a whole batch again for each line, so this bounds the cost: three lines
    /// make at most 48 draws a batch.
    /// </summary>
    const int MostStrips = 16;

    /// <summary>With a stroke, even one of no width, letters are made from their outlines. Some systems put small ones on whole pixels.</summary>
    static readonly SKPaint fill = new() { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill };
    static readonly SKPaint stroke = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    static readonly SKPaint picture = new() { IsAntialias = true };
    static readonly SKPaint layer = new();

    /// <param name="Color">Null for the label's own.</param>
    readonly record struct Ink(Color? Color, TextLook? Look, Color Tint);

    readonly record struct Batch(Ink Ink, SKTextBlob Glyphs);
    readonly record struct Line(Ink Ink, SKRect Place);
    readonly record struct Symbol(Ink Ink, Sprite Sprite, SKRect Place);

    readonly List<Batch> batches = [];
    readonly List<Line> underlines = [];
    readonly List<Symbol> symbols = [];
    /// <summary>
    /// Needed only while constructing. Inks compare by value, so glyphs of equal colour, look and
    /// tint share a batch.
    /// </summary>
    readonly Dictionary<Ink, GlyphBatch> collecting = [];
    readonly TextLayout layout;

    /// <param name="tints">Factors by character, or null.</param>
    public TextPicture(TextLayout layout, Color[]? tints)
    {
        this.layout = layout;
        foreach (var line in layout.Lines)
            for (int i = line.First; i < line.First + line.Count; i++)
                Collect(layout.Pieces[i], line, tints);
        foreach (var (ink, glyphs) in collecting)
            if (glyphs.Build() is { } blob) batches.Add(new(ink, blob));
        collecting.Clear();
    }

    void Collect(in TextPiece piece, in TextLine line, Color[]? tints)
    {
        ref readonly var token = ref layout.Text.Parsed.Tokens[piece.Token];
        var style = token.Style;
        float baseline = line.Baseline - (style.Lift?.In(piece.Size, piece.Size) ?? 0);
        // Underlines and symbols take the tint of the token's first character; letters look up
        // their own below.
        var ink = new Ink(style.Color, style.Look, TintAt(token.First));
        if (token.Kind == TokenKind.Symbol)
        {
            // An unknown symbol draws nothing but keeps its room. White instead of null stops the
            // label's colour from dyeing the sprite.
            if (TextSymbols.Find(token.Text, token.Index) is { } sprite)
                symbols.Add(new(ink with { Color = token.Tint ?? Color.White }, sprite,
                    SKRect.Create(piece.X, baseline - SymbolTop * piece.Size, piece.Width, piece.Size)));
            return;
        }
        // Comes before the return for gaps, so that the underline runs on between words.
        if (style.Underlined) Underline(ink, piece, baseline);
        if (token.Kind == TokenKind.Gap) return;

        var word = layout.Text.Words[piece.Token];
        // In fixed cells a glyph is centred: a cell of 24 and an advance of 16 move it by 4.
        float cell = style.Cell?.In(piece.Size, piece.Size) ?? 0;
        GlyphBatch? batch = null;
        for (int i = piece.From; i < piece.To; i++)
        {
            ref readonly var glyph = ref word.Glyphs[i];
            float x = layout.LeftOf(piece, i);
            if (cell > 0) x += (cell - glyph.Advance * piece.Size) / 2;
            if (batch == null || tints != null)
            {
                // Without tints the batch found for the first glyph serves the whole piece; with
                // them each glyph looks up its own.
                var own = ink with { Tint = TintAt(token.First + glyph.Character) };
                if (!collecting.TryGetValue(own, out batch)) collecting[own] = batch = new();
            }
            batch.Add(glyph, piece.Size, new(x, baseline + glyph.Y * piece.Size));
        }

        Color TintAt(int character) => tints != null && character < tints.Length ? tints[character] : Color.White;
    }

    /// <summary>
    /// Extends the last underline when ink and top agree and the ends nearly touch: one ending at
    /// 120 and one starting at 120.3 become a single bar. Another font size changes the top and
    /// begins a new one.
    /// </summary>
    void Underline(in Ink ink, in TextPiece piece, float baseline)
    {
        var place = SKRect.Create(piece.X, baseline + UnderlineTop * piece.Size, piece.Width, UnderlineHeight * piece.Size);
        if (underlines is [.., var last] && last.Ink == ink && last.Place.Top == place.Top && MathF.Abs(last.Place.Right - place.Left) < 0.5f)
            underlines[^1] = last with { Place = new(last.Place.Left, place.Top, place.Right, place.Bottom) };
        else
            underlines.Add(new(ink, place));
    }

    public void Draw(SKCanvas canvas, in TextPaint how, float scale)
    {
        bool faded = how.Alpha < 1 && (how.OutlineWidth > 0 || how.Look != TextLook.Default);
        // Outline and letter overlap: fade them as one, or the outline would shine through.
        if (faded)
        {
            layer.Color = SKColors.White.WithAlpha((byte)(how.Alpha * 255));
            canvas.SaveLayer(Reach(how), layer);
        }
        // The layer already fades; using the alpha again would turn 0.5 into 0.25.
        float alpha = faded ? 1 : how.Alpha;
        // All edges come before any letter, or one batch's outline would cover its neighbour's
        // letters.
        foreach (var batch in batches) DrawEdge(canvas, batch, how, alpha);
        foreach (var line in underlines)
        {
            fill.Color = ColorOf(line.Ink, how, alpha);
            canvas.DrawRect(line.Place, fill);
        }
        foreach (var batch in batches)
        {
            if (how.LowerColor is { } lower && batch.Ink.Color == null)
            {
                DrawShaded(canvas, batch, how, lower, alpha, scale);
                continue;
            }
            fill.Color = ColorOf(batch.Ink, how, alpha);
            canvas.DrawText(batch.Glyphs, 0, 0, fill);
        }
        foreach (var symbol in symbols) DrawSymbol(canvas, symbol, how, alpha, scale);
        if (faded) canvas.Restore();
    }

    void DrawEdge(SKCanvas canvas, in Batch batch, in TextPaint how, float alpha)
    {
        var look = batch.Ink.Look ?? how.Look;
        float size = layout.Setup.Size;
        // A given width wins over the look, even over Default. By look alone, Outlined at size 40
        // reaches 0.095 * 40 = 3.8 beyond the letter, a stroke of 7.6.
        float width = how.OutlineWidth > 0 ? how.OutlineWidth : look switch
        {
            TextLook.Outlined => OutlinedWidth * size,
            TextLook.Readable => ReadableWidth * size,
            _ => 0,
        };
        if (width == 0) return;
        // Half of the stroke lies below the letter.
        stroke.StrokeWidth = 2 * width;
        stroke.Color = how.OutlineColor.ToSkia(alpha * (look == TextLook.Readable ? ReadableAlpha : 1));
        canvas.DrawText(batch.Glyphs, 0, look == TextLook.Readable ? ReadableDrop * size : 0, stroke);
    }

    static void DrawSymbol(SKCanvas canvas, in Symbol symbol, in TextPaint how, float alpha, float scale)
    {
        // Text units for one unit of the sprite: at height 40 a sprite 80 high gives 0.5, and an
        // overflow of 10 reaches 5 beyond its place.
        float unit = symbol.Place.Height / symbol.Sprite.Size.Y;
        if (Pixels.Of(symbol.Sprite, scale * unit) is not { } pixels) return;
        // The paper rule would turn a white symbol brick red, so it is switched off here.
        var color = ColorOf(symbol.Ink, how with { OnPaper = false }, alpha);
        picture.Color = SKColors.White.WithAlpha(color.Alpha);
        using var filter = color.WithAlpha(255) == SKColors.White ? null : SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.Modulate);
        picture.ColorFilter = filter;
        var place = symbol.Place;
        var beyond = symbol.Sprite.Overflow;
        var target = new SKRect(place.Left - beyond.Left * unit, place.Top - beyond.Top * unit,
            place.Right + beyond.Right * unit, place.Bottom + beyond.Bottom * unit);
        canvas.DrawImage(pixels, target, Pixels.Sampling(target.Height * scale / pixels.Height), picture);
        // The filter is disposed on return, so the shared paint must let go of it.
        picture.ColorFilter = null;
    }

    /// <summary>In strips of one colour each: a shader would cost ten times as much.</summary>
    void DrawShaded(SKCanvas canvas, in Batch batch, in TextPaint how, Color lower, float alpha, float scale)
    {
        const float Far = 1e5f;
        // A batch spans all lines, so the clip picks out one strip of one line at a time.
        foreach (var line in layout.Lines)
        {
            float height = CapitalHeight * line.Size;
            float top = line.Baseline - height;
            // About two pixels a strip: capitals 28 high at scale 1 make 14, at scale 2 the limit
            // of 16. At least two keep the division by strips - 1 below from being by zero.
            int strips = Math.Clamp((int)(height * scale / 2), 2, MostStrips);
            for (int i = 0; i < strips; i++)
            {
                // The outer strips take what reaches beyond the capitals.
                float from = i == 0 ? line.Baseline - TextFlow.Ascent * line.Size : top + height * i / strips;
                float to = i == strips - 1 ? line.Baseline + TextFlow.Descent * line.Size : top + height * (i + 1) / strips;
                canvas.Save();
                canvas.ClipRect(new(-Far, from, Far, to));
                fill.Color = ColorOf(batch.Ink, how with { Color = Color.Lerp(how.Color, lower, i / (strips - 1f)) }, alpha);
                canvas.DrawText(batch.Glyphs, 0, 0, fill);
                canvas.Restore();
            }
        }
    }

    /// <summary>A tag's colour keeps the label's alpha, so that fading the label fades all of it.</summary>
    static SKColor ColorOf(in Ink ink, in TextPaint how, float alpha)
    {
        // Only a tag's colour is adapted to its ground; the label's is used as given. A tag's
        // alpha of 0.8 under a label's 0.5 becomes 0.4.
        var color = ink.Color is { } own ? Readable(own, how) with { A = own.A * how.Color.A } : how.Color;
        return (color * how.Tint * ink.Tint).ToSkia(alpha);
    }

    static Color Readable(Color color, in TextPaint how) =>
        how.OnPaper ? PaperInk.For(color) : how.Look == TextLook.Outlined ? PaperInk.Outlined(color) : color;

    SKRect Reach(in TextPaint how)
    {
        float margin = layout.Setup.Size / 2 + how.OutlineWidth;
        float left = 0;
        float right = layout.Setup.Width;
        foreach (var piece in layout.Pieces)
        {
            left = MathF.Min(left, piece.X);
            right = MathF.Max(right, piece.Right);
        }
        return new(left - margin, -margin, right + margin, layout.Size.Y + margin);
    }
}
