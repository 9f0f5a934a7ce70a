namespace KestroGames.Varnquist.View.Components;

/// <summary>The marks of an item's socket, gem and rune, over a picture that somebody else shows.</summary>
public sealed class ItemView : Component
{
    [Bound] Image? socketImage;
    [Bound] Image? gemImage;
    [Bound] Image? runeImage;

    /// <param name="item">None hides all marks.</param>
    public void SetItem(Item? item)
    {
        socketImage?.Object.Active = item?.HasSocket == true;
        gemImage?.Object.Active = item?.HasGem == true;
        runeImage?.Object.Active = item?.HasRune == true;
        if (gemImage != null && item is { HasGem: true }) SpriteProvider.SetGemSprite(gemImage, item.Socket);
        if (runeImage != null && item is { HasRune: true }) SpriteProvider.SetRuneSprite(runeImage, ItemHelper.GetRuneAndValue(item).Type);
    }
}
