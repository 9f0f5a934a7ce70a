namespace KestroGames.Engine;

/// <summary>Shows a text with markup. Every answer is right as soon as <see cref="Markup"/> is set.</summary>
public class RichText : Graphic, IMeasured
{
    /// <summary>Automatic sizes lie on this grid, so that few glyph sizes are ever drawn.</summary>
    const float SizeStep = 0.5f;

    string markup = "";
    ShapedText? shaped;
    TextLayout? layout;
    TextPicture? picture;
    TextLink[]? links;
    Color[]? tints;
    Vector2 laidFor, linkedFor;
    float condensed = 1;

    public virtual string Markup
    {
        get => markup;
        set
        {
            value ??= "";
            if (markup == value) return;
            markup = value;
            tints = null;
            Reshape();
        }
    }

    public Font Font
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Reshape();
        }
    } = Font.Regular;
    public TextLook Look
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }
    public Color OutlineColor
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    } = Color.Black;
    /// <summary>How far the outline reaches beyond the letters; 0 leaves it to the look. Shrinks with the text.</summary>
    public float OutlineWidth
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }
    /// <summary>Stands on light ground: colours inside the markup, most of them made for dark ground, are darkened.</summary>
    public bool OnPaper
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }

    /// <summary>When given, the letters fade from <see cref="Graphic.Color"/> into this colour from top to bottom.</summary>
    public Color? LowerColor
    {
        get;
        set
        {
            field = value;
            MarkDirty();
        }
    }

    public float FontSize { get; set => Set(ref field, value); } = 32;
    /// <summary>
    /// Chooses the largest size that fits, from <see cref="MinSize"/> up to <see cref="MaxSize"/> or, without one, to <see cref="FontSize"/>.
    /// </summary>
    public bool AutoSize { get; set => Set(ref field, value); }
    public float MinSize { get; set => Set(ref field, value); } = 18;
    /// <summary>Setting it switches <see cref="AutoSize"/> on.</summary>
    public float MaxSize
    {
        get;
        set
        {
            Set(ref field, value);
            AutoSize = value > 0;
        }
    }

    /// <summary>A single line that is too wide even at <see cref="MinSize"/> is condensed, to this share of its width at most.</summary>
    public float Narrowest { get; set => Set(ref field, value); } = 1;
    /// <summary>If that is not enough either, it shrinks on, down to this size. 0 for not at all.</summary>
    public float TinySize { get; set => Set(ref field, value); }

    public TextAlign Align { get; set => Set(ref field, value); } = TextAlign.Center;
    public VerticalAlign VAlign { get; set => Set(ref field, value); } = VerticalAlign.Middle;
    public bool Wrap { get; set => Set(ref field, value); } = true;
    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Margins { get; set => Set(ref field, value); }
    /// <summary>Hundredths of the font size, like the other spacings.</summary>
    public float LineSpacing { get; set => Set(ref field, value); }
    /// <summary>Added where a line was ended by the text itself.</summary>
    public float ParagraphSpacing { get; set => Set(ref field, value); }
    public float CharacterSpacing { get; set => Set(ref field, value); }
    /// <summary>Off: the markup is shown as it is.</summary>
    public bool RichTags
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Reshape();
        }
    } = true;

    /// <summary>The size used, right as soon as the text is set.</summary>
    public float ChosenSize => Laid.Setup.Size;
    /// <summary>False when the text is too large for its rectangle, even at its smallest size.</summary>
    public bool Fits => FitsAt(Laid.Setup.Size, new(Laid.Setup.Width, Room(Rect.Size).Y));

    /// <summary>The text without its tags.</summary>
    public string PlainText => Shaped.Parsed.Plain;
    public int CharacterCount => PlainText.Length;

    /// <summary>The size that the text needs, margins included. Only one with a <see cref="MaxSize"/> offers to shrink for the limit.</summary>
    public Vector2 PreferredSize(Vector2 limit)
    {
        var room = Room(limit);
        return TextFlow.Shared.Measure(Shaped, Setup(MaxSize > 0 ? Choose(room) : FontSize, room.X)) + MarginSize;
    }

    public Vector2 PreferredSize() => PreferredSize(new(1e6f));
    public virtual Vector2 Measure(Vector2 limit) => PreferredSize(limit);
    public bool HasGlyph(char character) => Font.HasGlyph(character);

    /// <summary>Writes a text so that it is shown as it is: use it for whatever a player typed.</summary>
    public static string Escape(string text) => text.Replace("<", "<lt>");

    // ---- places of characters and links

    public IReadOnlyList<TextLink> Links
    {
        get
        {
            var current = Laid;
            if (links != null && linkedFor == Rect.Pivot) return links;
            linkedFor = Rect.Pivot;
            return links = TextPlaces.Links(current, Corner(current));
        }
    }

    public TextLink? LinkAt(Vector2 screenPoint) =>
        Shaped.Parsed.Links.Length > 0 && Rect.ToLocal(screenPoint, out var point)
            ? Links.FirstOrDefault(l => l.Places.Any(p => p.Contains(point)))
            : null;

    /// <summary>Where a character of <see cref="PlainText"/> stands, seen from the pivot and as high as its line.
    /// The place behind the last one has no width.</summary>
    public Area CharacterPlace(int character) => TextPlaces.Of(Laid, Corner(Laid), character);

    /// <summary>The character nearest to a point seen from the pivot, or the length of the text behind the last one.</summary>
    public int CharacterAt(Vector2 point) => TextPlaces.At(Laid, Corner(Laid), point);

    /// <summary>Multiplies the colour of some characters, without a new layout. A second factor that undoes the first leaves no trace.</summary>
    public void TintCharacters(int first, int count, Color factor)
    {
        var changed = new Color[CharacterCount];
        for (int i = 0; i < changed.Length; i++)
        {
            changed[i] = tints != null && i < tints.Length ? tints[i] : Color.White;
            if (i >= first && i < first + count) changed[i] = Rounded(changed[i] * factor);
        }
        tints = changed.All(c => c == Color.White) ? null : changed;
        picture = null;
        MarkDirty();
    }

    protected internal override void Draw(in Drawing drawing)
    {
        var current = Laid;
        picture ??= new(current, tints);
        var place = Place(current);
        float shrunk = AutoSize ? ChosenSize / Largest : 1;
        drawing.Canvas.Save();
        drawing.Canvas.Translate(place.X, place.Y);
        drawing.Canvas.Scale(condensed, 1);
        picture.Draw(drawing.Canvas,
            new(Color, LowerColor, StateTint, RenderAlpha * drawing.Alpha, Look,
                OutlineColor.WithAlpha(OutlineColor.A * Color.A), OutlineWidth * shrunk, OnPaper), drawing.Scale);
        drawing.Canvas.Restore();
    }

    // ---- from markup to layout, each step only when something before it changed

    ShapedText Shaped
    {
        get
        {
            if (shaped?.Generation == Font.Generation) return shaped;
            layout = null;
            return shaped = new(MarkupParser.Parse(markup, RichTags), Font);
        }
    }

    TextLayout Laid
    {
        get
        {
            var text = Shaped;
            var size = Rect.Size;
            if (layout != null && laidFor == size) return layout;
            laidFor = size;
            picture = null;
            links = null;
            var room = Room(size);
            (float chosen, condensed) = Condense(Choose(room), room);
            return layout = TextFlow.Shared.Lay(text, Setup(chosen, room.X / condensed));
        }
    }

    void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        Relayout();
    }

    void Reshape()
    {
        shaped = null;
        Relayout();
    }

    void Relayout()
    {
        layout = null;
        Object?.Rect.MarkLayout();
        MarkDirty();
    }

    TextSetup Setup(float size, float width) => new(size, width, Wrap, Align, LineSpacing, ParagraphSpacing, CharacterSpacing);

    float Largest => MaxSize > 0 ? MaxSize : FontSize;

    float Choose(Vector2 room)
    {
        if (!AutoSize) return FontSize;
        if (Largest <= MinSize || FitsAt(Largest, room)) return Largest;
        int low = 0;
        int high = (int)MathF.Ceiling((Largest - MinSize) / SizeStep);
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (FitsAt(MinSize + middle * SizeStep, room)) low = middle;
            else high = middle;
        }
        return MinSize + low * SizeStep;
    }

    /// <summary>Size and share of its width for a line that is still too large. Texts with links keep their width: the links' places would be wrong.</summary>
    (float Size, float Share) Condense(float size, Vector2 room)
    {
        if (!AutoSize || Wrap || size > MinSize) return (size, 1);
        float narrowest = Shaped.Parsed.Links.Length > 0 ? 1 : Narrowest;
        var needed = TextFlow.Shared.Measure(Shaped, Setup(size, room.X));
        if (needed.X <= room.X + 0.5f && needed.Y <= room.Y + 0.5f) return (size, 1);
        float fitting = size * MathF.Min(room.X / narrowest / needed.X, room.Y / needed.Y);
        float chosen = TinySize > 0 && fitting < size ? MathF.Max(TinySize, MathF.Floor(fitting / SizeStep) * SizeStep) : size;
        float width = needed.X * chosen / size;
        return (chosen, width > room.X ? MathF.Max(narrowest, room.X / width) : 1);
    }

    bool FitsAt(float size, Vector2 room)
    {
        var needed = TextFlow.Shared.Measure(Shaped, Setup(size, room.X), out bool breaksWord);
        return !breaksWord && needed.X <= room.X + 0.5f && needed.Y <= room.Y + 0.5f;
    }

    Vector2 MarginSize => new(Margins.X + Margins.Z, Margins.Y + Margins.W);

    Vector2 Room(Vector2 size) => size - MarginSize;

    /// <summary>Upper left corner of the text, from the upper left corner of the rectangle, y downwards.</summary>
    Vector2 Place(TextLayout current)
    {
        // An empty text takes no room, but the caret in it stands where a line would.
        float height = current.Size.Y > 0 ? current.Size.Y : current.Lines[0].Baseline + TextFlow.Descent * current.Lines[0].Size;
        float spare = Room(Rect.Size).Y - height;
        return new(Margins.X, Margins.Y + VAlign switch { VerticalAlign.Top => 0, VerticalAlign.Middle => spare / 2, _ => spare });
    }

    /// <summary>The same corner seen from the pivot, y upwards.</summary>
    Vector2 Corner(TextLayout current)
    {
        var area = Rect.Rect;
        var place = Place(current);
        return new(area.X + place.X, area.Top - place.Y);
    }

    static Color Rounded(Color c) => new(Rounded(c.R), Rounded(c.G), Rounded(c.B), Rounded(c.A));

    static float Rounded(float factor) => MathF.Abs(factor - 1) < 0.01f ? 1 : factor;
}
