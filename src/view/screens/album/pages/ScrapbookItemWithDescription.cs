namespace KestroGames.Varnquist.View.Components;

/// <summary>An item that comes in one colour, with what is said of it.</summary>
public sealed class ScrapbookItemWithDescription : ScrapbookItem
{
    [Bound] KestroText itemDescription = null!;

    protected override void SetText(ItemPage page, int startIndex, bool obfuscateText, string itemId)
    {
        base.SetText(page, startIndex, obfuscateText, itemId);
        itemDescription.Text = obfuscateText || DebugPanel.IsEnabled ? "" : LocaProvider.Localize(itemId, LocaSettings.SecondPart);
        itemDescription.Object.Active = itemDescription.Text != "";
    }
}
