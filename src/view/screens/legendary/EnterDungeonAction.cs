namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes on in the legendary dungeon wherever the character is.</summary>
public sealed class EnterDungeonAction(bool isRespawn, bool openedFromInteraction) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (isRespawn, openedFromInteraction); // shell
        Features.Return(NavigationSection.LegendaryDungeon);
    }
}
