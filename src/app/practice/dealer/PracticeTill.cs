/*
 * Asks the player for a payment's outcome and hands it to the caller of Show, after the page has
 * been closed.
 */
namespace KestroGames.Varnquist.App;

/// <summary>The practice store's page: the player says how a payment ends.</summary>
public sealed class PracticeTill : Component
{
    public enum Outcome { Buy, Defer, Fail, Cancel }

    [Bound] KestroText priceText = null!;

    Action<Outcome> onChosen = null!;

    public static void Show(StoreProduct product, Action<Outcome> onChosen)
    {
        PracticeTill? till = null;
        // Closing the sheet counts as Cancel, so the caller hears of that too. The lambda reads
        // till only when it runs, after Open has returned.
        till = PracticeSheet.Open<PracticeTill>(nameof(PracticeTill), () => till!.Choose(Outcome.Cancel));
        till.onChosen = onChosen;
        IAPLocaHelper.GetPriceString(till.priceText, product.Price, product.CurrencyCode);
    }

    public void Choose(Outcome outcome)
    {
        PracticeSheet.Close(this);
        if (outcome == Outcome.Buy) SoundPlayer.LoadAndPlay("sounds/misc/till");
        onChosen(outcome);
    }
}
