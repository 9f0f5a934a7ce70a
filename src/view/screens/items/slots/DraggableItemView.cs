/*
 * Draws an item from separate images for picture, socket, gem, rune and badge. UpdateView loads
 * the sprites and ends in ShowPartsOf, which can also be called alone to bring back hidden parts
 * without loading again. Clear and ShowPlaceholder serve slots without an item, and MirrorInfosOf
 * copies what UpdateView does not set.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An item's picture with its socket, gem and rune, a badge, and the small texts that say what it yields.</summary>
public sealed class DraggableItemView : Component
{
    [Bound] public Image SocketImage = null!;
    [Bound] public Image GemImage = null!;
    [Bound] public Image RuneImage = null!;
    [Bound] public Image StateImage = null!;
    [Bound] public KestroText StateImageText = null!;
    /// <summary>Hidden unless somebody counts something.</summary>
    [Bound] public KestroText Amount = null!;
    [Bound] public List<KestroText> ResourceInfos = [];

    public HighlightedImage Image => field ??= Get<HighlightedImage>()!;

    public void UpdateView(Item item)
    {
        // Removes the old picture first, so it does not stand for the new item while the sprite
        // loads.
        Image.Sprite = null;
        ItemSprites.LoadItem(Image, item.Identifier);
        // Undoes the scale that a placeholder may have left.
        Rect.LocalScale = Vector3.One;
        // Without a gem the old sprite stays in the image, but ShowPartsOf hides it; the rune
        // works alike.
        if (item.HasGem) SpriteProvider.SetGemSprite(GemImage, item.Socket);
        if (item.HasRune) SpriteProvider.SetRuneSprite(RuneImage, ItemHelper.GetRuneAndValue(item).Type);
        ShowPartsOf(item);
    }

    /// <summary>Shows the picture, and those marks that the item has.</summary>
    public void ShowPartsOf(Item item)
    {
        ShowImage(true);
        ShowSocket(item.HasSocket);
        ShowGem(item.HasGem);
        ShowRune(item.HasRune);
        ShowStateImage(true);
        ShowResourceInfos(true);
    }

    public void Clear()
    {
        Image.Sprite = null;
        Show(false);
    }

    /// <summary>Shows something in place of an item: an outline or a lock.</summary>
    public void ShowPlaceholder(Sprite sprite, float scale)
    {
        // Leaves the marks as they are, so those of an earlier item must already be hidden, as
        // Clear does.
        Image.Sprite = sprite;
        Rect.LocalScale = new(scale);
        ShowImage(true);
    }

    /// <summary>
    /// Amount is left out and changes only through ShowAmount.
    /// </summary>
    public void Show(bool show)
    {
        ShowImage(show);
        ShowSocket(show);
        ShowGem(show);
        ShowRune(show);
        ShowStateImage(show);
        ShowResourceInfos(show);
    }

    public void ShowImage(bool show) => Image.Enabled = show;
    public void ShowSocket(bool show) => SocketImage.Object.Active = show;
    public void ShowGem(bool show) => GemImage.Object.Active = show;
    public void ShowRune(bool show) => RuneImage.Object.Active = show;
    public void ShowStateImage(bool show) => StateImage.Object.Active = show;
    public void ShowAmount(bool show) => Amount.Object.Active = show;

    public void ShowResourceInfos(bool show)
    {
        foreach (var text in ResourceInfos) text.Object.Active = show;
    }

    /// <summary>
    /// Tints the picture and its marks alike, but not the badge.
    /// </summary>
    public void SetColor(Color color) => Image.Color = SocketImage.Color = GemImage.Color = RuneImage.Color = color;

    public void SetHighlighting(bool highlighted) => Image.Highlighted = highlighted;

    /// <summary>Takes over tint, badge and yields.</summary>
    public void MirrorInfosOf(DraggableItemView other)
    {
        SetColor(other.Image.Color);
        StateImage.Sprite = other.StateImage.Sprite;
        StateImage.Material = other.StateImage.Material;
        StateImageText.Text = other.StateImageText.Text;
        ShowStateImage(other.StateImage.Object.Active);
        // Zip stops at the shorter list: with 3 own texts and 2 of theirs, the third keeps its
        // text and visibility.
        foreach (var (own, theirs) in ResourceInfos.Zip(other.ResourceInfos))
        {
            own.Text = theirs.Text;
            own.Object.Active = theirs.Object.Active;
        }
    }
}
