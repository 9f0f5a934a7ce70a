/*
 * Opens level-up, achievement, unlock and comic popups and a quest fight on demand, through the
 * game's ordinary commands. Three of the buttons walk through fixed lists: Next returns the
 * current entry and moves that list's own counter on, wrapping at the end. The counters belong to
 * the component, so a new one starts each list from the beginning. The fight instead feeds a
 * canned server answer through the response handling before opening its screen.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Shows celebrations and a fight that nobody has earned. Each click brings the next of its kind.</summary>
public sealed class FakePopups : Component
{
    const int NoIndex = OpenFeatureUnlockedCommand.NoIndex;

    /// <summary>The world's answer to a quest that was won with one blow.</summary>
    const string FightAnswer = "fightversion:2&fightheader.fighters:1/0/0/1/1"
        + "/7/Ann/10/100/100/1/2/3/4/5/1/1/1/1/1/1/1/1/1/0/1/1/1/1/5/10/20/1/2/3/4/5/6/100/0/2/5/0/0/0/0/0/0/0/0/0/0"
        + "/-139/Wolf/10/80/80/1/2/3/4/5/-139/1/1/1/1/1/1/1/1/0/1/1/1/1/5/10/20/1/2/3/4/5/6/100/0/2/5/0/0/0/0/0/0/0/0/0/0"
        + "&fight.s:7/0/0/0/0/100/0/0/0&winnerid:7&fightresult.battlereward:1/1/500/60/0/0/0/0/0/0/0/0/0/0/0/0/0/0";

    /// <summary>
    /// Shown in this order, one for each click. Each frame index stands twice, so it comes up on
    /// two clicks in a row.
    /// </summary>
    static readonly (UnlockType Type, int Index)[] unlocks =
    [
        (UnlockType.ScrapbookLibrary, 1), (UnlockType.DiceGame, NoIndex), (UnlockType.Companions, NoIndex), (UnlockType.TrainingCampDungeon, NoIndex),
        (UnlockType.DailyTasks, NoIndex), (UnlockType.Fortress, NoIndex), (UnlockType.Blacksmith, NoIndex), (UnlockType.IdleGame, NoIndex),
        (UnlockType.Witch, NoIndex), (UnlockType.PetNest, 1), (UnlockType.HolyGrail, 1), (UnlockType.Toilet, 1), (UnlockType.Doll, 1),
        (UnlockType.Underworld, 1), (UnlockType.WheelOfFortune, 1),
        (UnlockType.Frame, 1), (UnlockType.Frame, 1), (UnlockType.Frame, 2), (UnlockType.Frame, 2), (UnlockType.Frame, 3), (UnlockType.Frame, 3),
    ];

    /// <summary>
    /// The chapter ranges are flattened into one list and each index is raised by one, so index 0
    /// becomes achievement 1.
    /// </summary>
    static readonly int[] achievements =
        [.. ScrapbookHelper.AchievementEncyclopedia.ChapterRanges.Values.SelectMany(range => range.GetIndices()).Select(index => index + 1)];
    /// <summary>
    /// None is left out, since it would use up a click on no comic.
    /// </summary>
    static readonly ComicType[] comics = [.. Enum.GetValues<ComicType>().Where(comic => comic != ComicType.None)];

    int currentUnlockIndex, currentAchievementIndex, currentComicIndex;

    public void OnLevelUpClicked()
    {
        var screens = ScreenManager.Instance!;
        // An open dialog lies over the screen, so it counts as the source before the screen does.
        var source = screens.CurrentDialog != null ? screens.CurrentDialogType : screens.CurrentScreenType;
        new OpenPlayerLevelUpCommand(new() { SourceScreenType = source }) { ForceOpen = true }.Execute();
    }

    public void OnAchievementClicked()
    {
        new OpenAchievementUnlockedCommand(Next(achievements, ref currentAchievementIndex)).Execute();
        // The popup is asked for at once, overriding the screen's own preference about popups.
        ScreenManager.Instance!.TryOpenNextPopup(overrideScreenPreference: true);
    }

    public void OnUnlockClicked()
    {
        var (type, index) = Next(unlocks, ref currentUnlockIndex);
        new OpenFeatureUnlockedCommand(type, index, PopupType.Automatic, ignoreComplexRule: true).Execute();
    }

    public void OnComicClicked() => new OpenComicCommand(Next(comics, ref currentComicIndex), debugOpen: true).Execute();

    public void OnFightClicked()
    {
        // Must come first: the command below is given no fight data, only the kind of fight.
        new HandleFakeResponseAction(FightAnswer).Execute();
        new OpenFightScreenCommand(FightType.Quest, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true }.Execute();
    }

    /// <summary>
    /// The counter is passed by reference so that the step is kept in the caller's field. The list
    /// must not be empty.
    /// </summary>
    static T Next<T>(T[] all, ref int index)
    {
        var next = all[index];
        // With the 21 unlocks, index 20 is followed by 0.
        index = (index + 1) % all.Length;
        return next;
    }
}
