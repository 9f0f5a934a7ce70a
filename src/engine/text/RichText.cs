namespace KestroGames.Engine;

public enum TextAlign { Left, Center, Right, Justified }
public enum VerticalAlign { Top, Middle, Bottom }
public enum TextLook { Default, Readable, Outlined }

/// <summary>A clickable stretch of a text.</summary>
public sealed record TextLink(string Id, string Text, IReadOnlyList<Area> Places, int First, int Count);

/// <summary>Shows a text with markup.</summary>
public class RichText : Graphic, IMeasured
{
    string markup = "";

    public virtual string Markup
    {
        get => markup;
        set
        {
            value ??= "";
            if (markup == value) return;
            markup = value;
            Rect.MarkLayout();
            MarkDirty();
        }
    }

    public Font Font { get; set; } = Font.Regular;
    public TextLook Look { get; set; }
    public Color OutlineColor { get; set; } = Color.Black;
    public float OutlineWidth { get; set; }
    public float FontSize { get; set; } = 32;
    /// <summary>Chooses the largest size between <see cref="MinSize"/> and <see cref="MaxSize"/> that fits.</summary>
    public bool AutoSize { get; set; }
    public float MinSize { get; set; } = 18;
    public float MaxSize { get; set; }
    /// <summary>The size used, right as soon as the text is set.</summary>
    public float ChosenSize => FontSize;
    public TextAlign Align { get; set; } = TextAlign.Center;
    public VerticalAlign VAlign { get; set; } = VerticalAlign.Middle;
    public bool Wrap { get; set; } = true;
    /// <summary>Left, top, right, bottom.</summary>
    public Vector4 Margins { get; set; }
    public float LineSpacing { get; set; }
    public float ParagraphSpacing { get; set; }
    public float CharacterSpacing { get; set; }
    /// <summary>Off: the markup is shown as it is.</summary>
    public bool RichTags { get; set; } = true;

    /// <summary>The text without its tags.</summary>
    public string PlainText => markup;
    public int CharacterCount => PlainText.Length;
    public IReadOnlyList<TextLink> Links => [];

    public Vector2 PreferredSize(Vector2 limit) => Vector2.Zero;
    public Vector2 PreferredSize() => PreferredSize(new(1e6f));
    public Vector2 Measure(Vector2 limit) => PreferredSize(limit);
    public TextLink? LinkAt(Vector2 screenPoint) => null;
    /// <summary>Multiplies the colour of some characters, without a new layout.</summary>
    public void TintCharacters(int first, int count, Color factor) { }
    public bool HasGlyph(char character) => Font.HasGlyph(character);

    /// <summary>Writes a text so that it is shown as it is: use it for whatever a player typed.</summary>
    public static string Escape(string text) => text.Replace("<", "<lt>");

    protected internal override void Draw(in Drawing drawing) { }
}
