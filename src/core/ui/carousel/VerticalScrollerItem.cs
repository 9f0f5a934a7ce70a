/*
 * Hands its LocaText either a text ID with one set of values, or null when there are none, or
 * plain text.
 */
namespace KestroGames.Core.UI;

/// <summary>An entry of a <see cref="UIVerticalScroller"/>.</summary>
public class VerticalScrollerItem : Component
{
    [Bound] LocaText itemText = null!;

    public void SetTextID(string textID, params string[] values)
    {
        itemText.Values = values.Length > 0 ? [values] : null;
        itemText.TextID = textID;
    }

    public void SetText(string text) => itemText.Text = text;
}
