/*
 * Fills one album page with a watermark, a chapter heading and rows of items; each row reports
 * whether the page reaches that far, and that answer shows or hides it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A page of items, row by row.</summary>
public sealed class ItemsPageView : AAlbumPageView<ItemPage>
{
    [Bound] ScrapbookHeader pageHeader = null!;
    [Bound] List<ScrapbookItem> items = [];
    [Bound] Image stamp = null!;

    protected override void SetPageContent(ItemPage page)
    {
        stamp.Sprite = AlbumScreen.OverlaySprites.GetWaterMark(page.ScrapbookVolumeType);
        // Without a watermark of its own, a volume leaves the stamp switched off.
        stamp.Enabled = stamp.Sprite != SpriteProvider.DefaultSprite;
        pageHeader.SetChapter(page.Chapter);
        foreach (var (index, row) in items.Index()) row.Object.Active = row.SetItems(page, index);
    }
}
