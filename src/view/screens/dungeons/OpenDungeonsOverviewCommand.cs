namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the overview of all dungeons on one of its cards.</summary>
public sealed class OpenDungeonsOverviewCommand(DungeonCardType cardType, bool isUnlock, bool playSound) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Rulesets.DungeonUnlock.AreAllTrue();

    /// <summary>Only the town's gate creaks.</summary>
    [Opens(NavigationSection.Dungeons)]
    static ACommand FromMenu() =>
        new OpenDungeonsOverviewCommand(DungeonCardType.None, isUnlock: false, playSound: screenManager.CurrentScreenType == ScreenType.Town);

    protected override void DoExecute()
    {
        new OpenScreenAction<DungeonsOverviewProperties>(ScreenType.DungeonsOverview, new(cardType, isUnlock)).Execute();
        if (playSound) SoundPlayer.LoadAndPlay("sounds/misc/dungeon_gate");
    }
}
