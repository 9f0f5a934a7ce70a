/*
 * Fills the medal popup from one number, the achievement index in the screen's properties. Title,
 * text and icon are looked up by the same three-digit key, and the icon that is preloaded is the
 * one that opening the screen reads.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Celebrates a medal for the album.</summary>
public sealed class AchievementScreen : ASpecialScreen
{
    [Bound] Image achievementImage = null!;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText contentText = null!;

    public override ScreenType Type => ScreenType.Achievement;
    public override ContentIdentifier[] PreloadList => [Icon];

    /// <summary>
    /// Index 7 gives 007. Missing properties count as 0 and give 000.
    /// </summary>
    string Key => (Properties?.AchievementIndex ?? 0).ToString("000", CultureInfo.InvariantCulture);
    ContentIdentifier Icon => new(typeof(Sprite), $"achievements/ach_icon_{Key}", $"ach_icon_{Key}");

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        titleText.TextID = $"album_ach_{Key}_title";
        contentText.Values = AchievementLocaHelper.GetAchievementValues((AchievementType)Properties!.AchievementIndex) is { } values ? [values] : null;
        contentText.TextID = $"album_ach_{Key}_text";
        achievementImage.Sprite = ContentManager.GetContent<Sprite>(Icon);
        PlayJingle();
        OnUpdate();
    }
}
