namespace KestroGames.Varnquist.View.Components;

/// <summary>An item that was won.</summary>
public sealed class RewardItemUI : Component
{
    [Bound] Image itemImage = null!;

    public RectTransform RectTransform => Rect;

    public void SetItem(GameModel? model, Item? item)
    {
        Object.Active = item is { Type: not ItemType.None };
        if (Object.Active) RewardHelper.SetItemImage(item!, itemImage);
    }
}
