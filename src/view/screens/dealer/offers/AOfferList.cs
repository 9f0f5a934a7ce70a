namespace KestroGames.Varnquist.View.Components;

/// <summary>A section of the shop. It makes its items as it needs them, keeps them, and is hidden while it has nothing to offer.</summary>
public abstract class AOfferList<TItem> : Component where TItem : Component, IOfferItem
{
    [Bound] TItem itemTemplate = null!;
    [Bound] RectTransform contentRect = null!;

    readonly List<TItem> offerItems = [];

    public event Action<TItem>? OfferItemSelected;

    public IEnumerable<TItem> ShownItems => offerItems.Where(item => item.Object.Active);

    /// <param name="fill">Gets the item, its offer and its place.</param>
    protected void Show<TOffer>(IReadOnlyList<TOffer> offers, Action<TItem, TOffer, int> fill)
    {
        while (offerItems.Count < offers.Count)
        {
            var item = Templates.Instantiate(itemTemplate, contentRect);
            item.Clicked += () => OfferItemSelected?.Invoke(item);
            offerItems.Add(item);
        }
        foreach (var (place, item) in offerItems.Index())
        {
            item.Object.Active = place < offers.Count;
            if (place < offers.Count) fill(item, offers[place], place);
        }
        Object.Active = offers.Count > 0;
    }
}
