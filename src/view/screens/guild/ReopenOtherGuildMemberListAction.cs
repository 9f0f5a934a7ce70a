namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Marks the chosen member in the list of the guild on screen again, after a comparison has stood in its place.</summary>
public sealed class ReopenOtherGuildMemberListAction : AUIAction
{
    protected override void DoExecute() =>
        screenManager.GetScreen<OtherGuildMemberListScreen>(ScreenType.OtherGuildMemberList, searchInSubscreens: true)?.HighlightCurrentMember();
}
