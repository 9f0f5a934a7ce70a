/*
 * Gives the volume's achievement pages their one template; the base class makes and fills them.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class AchievementPageViewProvider(AchievementScrapbookVolume volume, RectTransform parent, AchievementPageView template)
    : AVolumePageViewProvider<AchievementPage>(volume, parent)
{
    protected override AchievementPageView TemplateFor(AchievementPage page) => template;
}
