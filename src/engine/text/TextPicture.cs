namespace KestroGames.Engine;

/// <summary>A layout ready for drawing: one batch of glyphs for each colour and look. Colours of the label itself are applied while drawing.</summary>
sealed class TextPicture
{
    /// <summary>Place and thickness of underlines, parts of the font size.</summary>
    const float UnderlineTop = 0.09f, UnderlineHeight = 0.055f;

    /// <summary>How far a symbol, as high as the font size, reaches above the baseline.</summary>
    const float SymbolTop = 0.85f;

    /// <summary>Parts of the font size. Half an outline lies below the letter.</summary>
    const float OutlinedWidth = 0.1f, ReadableWidth = 0.07f, ReadableDrop = 0.035f, CapitalHeight = 0.7f;
    const float ReadableAlpha = 0.6f;

    static readonly SKPaint fill = new() { IsAntialias = true };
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
        var ink = new Ink(style.Color, style.Look, TintAt(token.First));
        if (token.Kind == TokenKind.Symbol)
        {
            if (TextSymbols.Find(token.Text, token.Index) is { } sprite)
                symbols.Add(new(ink with { Color = token.Tint ?? Color.White }, sprite,
                    SKRect.Create(piece.X, baseline - SymbolTop * piece.Size, piece.Width, piece.Size)));
            return;
        }
        if (style.Underlined) Underline(ink, piece, baseline);
        if (token.Kind == TokenKind.Gap) return;

        var word = layout.Text.Words[piece.Token];
        float cell = style.Cell?.In(piece.Size, piece.Size) ?? 0;
        GlyphBatch? batch = null;
        for (int i = piece.From; i < piece.To; i++)
        {
            ref readonly var glyph = ref word.Glyphs[i];
            float x = layout.LeftOf(piece, i);
            if (cell > 0) x += (cell - glyph.Advance * piece.Size) / 2;
            if (batch == null || tints != null)
            {
                var own = ink with { Tint = TintAt(token.First + glyph.Character) };
                if (!collecting.TryGetValue(own, out batch)) collecting[own] = batch = new();
            }
            batch.Add(glyph, piece.Size, new(x, baseline + glyph.Y * piece.Size));
        }

        Color TintAt(int character) => tints != null && character < tints.Length ? tints[character] : Color.White;
    }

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
        float alpha = faded ? 1 : how.Alpha;
        foreach (var batch in batches) DrawEdge(canvas, batch, how, alpha);
        foreach (var line in underlines)
        {
            fill.Color = ColorOf(line.Ink, how, alpha);
            canvas.DrawRect(line.Place, fill);
        }
        foreach (var batch in batches)
        {
            fill.Color = ColorOf(batch.Ink, how, alpha);
            if (how.LowerColor is { } lower && batch.Ink.Color == null) fill.Shader = Shade(how, lower, batch.Ink, alpha);
            canvas.DrawText(batch.Glyphs, 0, 0, fill);
            fill.Shader = null;
        }
        foreach (var symbol in symbols) DrawSymbol(canvas, symbol, how, alpha, scale);
        if (faded) canvas.Restore();
    }

    void DrawEdge(SKCanvas canvas, in Batch batch, in TextPaint how, float alpha)
    {
        var look = batch.Ink.Look ?? how.Look;
        float size = layout.Setup.Size;
        float width = how.OutlineWidth > 0 ? how.OutlineWidth : look switch
        {
            TextLook.Outlined => OutlinedWidth * size,
            TextLook.Readable => ReadableWidth * size,
            _ => 0,
        };
        if (width == 0) return;
        stroke.StrokeWidth = width;
        stroke.Color = how.OutlineColor.ToSkia(alpha * (look == TextLook.Readable ? ReadableAlpha : 1));
        canvas.DrawText(batch.Glyphs, 0, look == TextLook.Readable ? ReadableDrop * size : 0, stroke);
    }

    static void DrawSymbol(SKCanvas canvas, in Symbol symbol, in TextPaint how, float alpha, float scale)
    {
        if (Pixels.Of(symbol.Sprite, scale * symbol.Place.Height / symbol.Sprite.Size.Y) is not { } pixels) return;
        var color = ColorOf(symbol.Ink, how, alpha);
        picture.Color = SKColors.White.WithAlpha(color.Alpha);
        using var filter = color.WithAlpha(255) == SKColors.White ? null : SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.Modulate);
        picture.ColorFilter = filter;
        canvas.DrawImage(pixels, symbol.Place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), picture);
        picture.ColorFilter = null;
    }

    /// <summary>One sweep from top to bottom for every line.</summary>
    SKShader Shade(in TextPaint how, Color lower, in Ink ink, float alpha)
    {
        float size = layout.Setup.Size, baseline = layout.Lines[0].Baseline;
        float height = layout.Lines.Length > 1 ? layout.Lines[1].Baseline - baseline : size;
        return SKShader.CreateLinearGradient(
            new(0, baseline - CapitalHeight * size), new(0, baseline - CapitalHeight * size + height),
            [ColorOf(ink, how, alpha), ColorOf(ink, how with { Color = lower }, alpha), ColorOf(ink, how with { Color = lower }, alpha)],
            [0, CapitalHeight * size / height, 1], SKShaderTileMode.Repeat);
    }

    /// <summary>A tag's colour keeps the label's alpha, so that fading the label fades all of it.</summary>
    static SKColor ColorOf(in Ink ink, in TextPaint how, float alpha)
    {
        var color = ink.Color is { } own ? own with { A = own.A * how.Color.A } : how.Color;
        return (color * how.Tint * ink.Tint).ToSkia(alpha);
    }

    SKRect Reach(in TextPaint how)
    {
        float margin = layout.Setup.Size / 2 + how.OutlineWidth, left = 0, right = layout.Setup.Width;
        foreach (var piece in layout.Pieces) (left, right) = (MathF.Min(left, piece.X), MathF.Max(right, piece.Right));
        return new(left - margin, -margin, right + margin, layout.Size.Y + margin);
    }
}
