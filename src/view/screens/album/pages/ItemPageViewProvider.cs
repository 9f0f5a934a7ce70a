/*
 * Chooses the template for a page of items by whether it has color variants; the base class makes
 * the view.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ItemPageViewProvider(ItemScrapbookVolume volume, RectTransform parent, ItemsPageView inColors, ItemsPageView described)
    : AVolumePageViewProvider<ItemPage>(volume, parent)
{
    protected override ItemsPageView TemplateFor(ItemPage page) => page.HasColorVariants ? inColors : described;
}
