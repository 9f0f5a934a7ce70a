namespace KestroGames.Varnquist.View.Components;

/// <summary>Writes a workshop's prices onto buttons, which can be clicked only if the player can pay.</summary>
static class PriceButtons
{
    static GameModel Model => GameModelManager.CurrentGameModel;

    /// <param name="costsMushrooms">Such a button has its own colour.</param>
    public static void Offer(this KestroButton button, string caption, bool isPossible, bool costsMushrooms = false)
    {
        button.ShowCost(costsMushrooms);
        button.Text!.Text = KeepPriceTogether(caption);
        button.Interactable = isPossible;
    }

    /// <param name="isReady">Everything else that the job needs is there.</param>
    public static void OfferForMushrooms(this KestroButton button, string textID, int price, bool isReady = true) => button.Offer(
        ResourceLocaHelper.LocalizeMushRoomsColored(LocaProvider.Localize(textID), price, showZero: true, useSmallIcon: true),
        isReady && Model.Ressources.Mushrooms >= price, costsMushrooms: true);

    public static void OfferForMaterials(this KestroButton button, string textID, BlacksmithPrice price) => button.Offer(
        ResourceLocaHelper.LocalizeMaterialsColored(Model, LocaProvider.Localize(textID), price),
        Model.Ressources.Metal >= price.Metal && Model.Ressources.Arcane >= price.Arcane);

    /// <summary>The first button takes mushrooms, the second metal and arcane.</summary>
    /// <param name="materials">None while no item is chosen: both only show what they take.</param>
    public static void OfferBothWays(this List<KestroButton> buttons, string textID, int mushrooms, BlacksmithPrice? materials)
    {
        if (materials is { } price)
        {
            buttons[0].OfferForMushrooms(textID, mushrooms);
            buttons[1].OfferForMaterials(textID, price);
            return;
        }
        string caption = LocaProvider.Localize(textID);
        buttons[0].Offer($"{caption} ({TextIcons.IconMushroom})", isPossible: false, costsMushrooms: true);
        buttons[1].Offer($"{caption} ({TextIcons.IconMetal}{TextIcons.IconArcane})", isPossible: false);
    }

    /// <summary>A line must not end between an amount and its icon.</summary>
    static string KeepPriceTogether(string caption) => caption.Replace(" <sprite", "\u00A0<sprite");
}
