/*
 * Looks up its label when first needed; without one, TextID reads as empty and ignores writes.
 */
namespace KestroGames.Core.UI;

/// <summary>A plain button with a label.</summary>
public class TextButton : Button
{
    LocaText? text;

    public LocaText? Text => text ??= Object.GetBelow<LocaText>();

    [Names(NameKind.Text)]
    public string TextID
    {
        get => Text?.TextID ?? "";
        set
        {
            if (Text is { } label) label.TextID = value;
        }
    }
}
