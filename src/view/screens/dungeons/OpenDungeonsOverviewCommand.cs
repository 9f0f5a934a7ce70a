namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the overview of all dungeons on one of its cards.</summary>
public sealed class OpenDungeonsOverviewCommand(DungeonCardType cardType, bool isUnlock, bool playSound) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (cardType, isUnlock, playSound); // shell
        Features.Return(NavigationSection.Dungeons);
    }
}
