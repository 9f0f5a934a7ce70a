namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows what things cost in the fortress and the underworld.</summary>
public static class Prices
{
    /// <summary>On paper white would turn brick red, and look like a price that cannot be paid.</summary>
    const string PaperInkTag = "<color=#3A2415>";

    /// <summary>The lines of a price side by side, for paper.</summary>
    public static string InOneLine(string lines) => lines.Replace("\n", "  ").Replace(VQRichTextHelper.WhiteColorTag, PaperInkTag);

    /// <summary>One amount of a price for paper; red if the player owns less.</summary>
    public static string Amount(long price, long owned) =>
        ResourceLocaHelper.ToCostNumberString(price, owned >= price, PaperInkTag, VQRichTextHelper.RedColorTag);

    /// <summary>Puts the price of finishing at once on a button, which cannot be pressed without the mushrooms.</summary>
    public static void OfferToFinish(this KestroButton button, int mushrooms, GameModel model)
    {
        button.Interactable = model.Ressources.Mushrooms >= mushrooms;
        button.Text!.TextID = "finish_paid";
        button.Text.SetValues(button.Interactable ? mushrooms.ToNumberString() : mushrooms.ToNumberString().MakeRed());
    }
}
