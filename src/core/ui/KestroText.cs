/*
 * Assigning the text stores it as markup and then calls UpdateText, whose callback runs even when
 * the value is unchanged.
 */
namespace KestroGames.Core.UI;

/// <summary>The common text of every screen.</summary>
public class KestroText : RichText
{
    public Action? TextUpdated { get; set; }

    public string Text
    {
        get => Markup;
        set
        {
            Markup = value;
            UpdateText();
        }
    }

    public virtual void UpdateText() => TextUpdated?.Invoke();
}
