/*
 * Supplies the album's monster pages with their view, the same template whatever the page holds.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class MonsterPageViewProvider(MonsterScrapbookVolume volume, RectTransform parent, MonsterPageView template)
    : AVolumePageViewProvider<MonsterPage>(volume, parent)
{
    protected override MonsterPageView TemplateFor(MonsterPage page) => template;
}
