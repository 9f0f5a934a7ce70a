using System.Text.RegularExpressions;

namespace KestroGames.Varnquist.Stage;

/// <summary>Reads all texts that are shown just now, as a proofreader would.</summary>
public static partial class TextReview
{
    /// <summary>The least size of any text as it is drawn, in reference pixels.</summary>
    const float LeastSize = 26, LeastPortraitSize = 40;

    /// <summary>A text that nobody wrote shows its ID in brackets; a value that nobody gave leaves its placeholder.</summary>
    [GeneratedRegex(@"\[[a-z0-9]+(_\w*)+\]|^\[[a-z]\w+\]$|%\d")]
    private static partial Regex Gap { get; }

    static IEnumerable<RichText> Shown => Main.Root.GetAllBelow<RichText>().Where(text => text.Running && text.PlainText.Trim() != "" && IsOpaque(text));

    /// <summary>Texts that are missing or lack a value, and texts that do not fit even at their smallest size.</summary>
    public static IEnumerable<string> Faults()
    {
        foreach (var text in Shown)
        {
            if (Gap.IsMatch(text.PlainText)) yield return $"{Describe(text)} lacks its words or a value";
            else if (!text.Fits && !Scrolls(text))
                yield return $"{Describe(text)} does not fit into {text.Rect.Size.X:0} x {text.Rect.Size.Y:0} at size {text.ChosenSize:0}";
        }
    }

    /// <summary>Texts that are hard to read, after shrinking and after the scale of their parents. A moment of an animation may have some.</summary>
    public static IEnumerable<string> TooSmall()
    {
        float least = Templates.Portrait ? LeastPortraitSize : LeastSize;
        return
            from text in Shown
            let size = DrawnSize(text)
            where size > 0 && size < least
            select $"{Describe(text)} is drawn at size {size}, below {least}";
    }

    /// <summary>What is typed into a field may be any length, and a scrolled text with all the height it needs may break a word that a player wrote.</summary>
    static bool Scrolls(RichText text) =>
        text.Object.GetAbove<InputField>() != null
        || (text is { Wrap: true, AutoSize: false } && text.Object.GetAbove<ScrollRect>() != null
        && text.PreferredSize(text.Rect.Size).Y <= text.Rect.Size.Y + 1);

    static float DrawnSize(RichText text) =>
        MathF.Round(text.ChosenSize * MathF.Sqrt(MathF.Abs(text.Rect.ToPixels.GetDeterminant())) / (Canvas.Of(text.Rect)?.PixelsPerUnit ?? 1));

    static bool IsOpaque(RichText text) => text.Color.A * text.RenderAlpha > 0 && !Ancestors(text).Any(Hides);

    static bool Hides(SceneObject above) => above.Get<CanvasGroup>() is { Enabled: true, Alpha: <= 0 } || above.Get<NestedCanvas>() is { Enabled: false };

    static IEnumerable<SceneObject> Ancestors(RichText text)
    {
        for (var rect = text.Rect; rect != null; rect = rect.Parent) yield return rect.Object;
    }

    /// <summary>Its screen, the names on the way to it, and its first words.</summary>
    static string Describe(RichText text)
    {
        const int MostLetters = 60;
        string words = text.PlainText.ReplaceLineEndings(" ");
        string screen = text.Object.GetAbove<AScreen>() is { } above ? $"{above.Type} " : "";
        string path = string.Join('/', Ancestors(text).Take(3).Reverse().Select(above => above.Name));
        return $"{screen}{path}: \"{(words.Length > MostLetters ? words[..MostLetters] + "…" : words)}\"";
    }
}
