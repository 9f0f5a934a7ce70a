namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the circus. It leads to the intro or to the choice of a way first, where one of them is due.</summary>
public sealed class ShowCircusScreenCommand(CircusScreenState newScreen, bool isJoined, CircusScreenProperties? circusScreenProperties = null) : AUIAction
{
    [Opens(NavigationSection.Circus)]
    static ACommand FromPortal() => new ExecuteActionAction(() => CircusHelper.OpenCircus(CircusScreenState.Trash));

    [Opens(NavigationSection.CircusRanking)]
    static ACommand FromRankingTab() => new ShowCircusScreenCommand(CircusScreenState.Ranking, isJoined: true);

    protected override void DoExecute()
    {
        var circus = GameModel.Circus;
        // Who has seen the closed curtain need not be told of it by the town.
        TownViewHelper.HasShownCircusClaimReminder |= circus.IsInClaimPhase;
        if (circus.IsInClaimPhase) Open(new(newScreen));
        else if (!circus.IsActive) IngameEventLocaHelper.ShowCannotEnterErrorText();
        else if (!isJoined) new OpenScreenAction<NullScreenProperties>(ScreenType.CircusIntro, NullScreenProperties.Properties).Execute();
        else if (CircusHelper.AwaitsChoice(circus) is { } state) new OpenCircusSelectionModeScreenCommand(state).Execute();
        else Open(circusScreenProperties ?? new(newScreen));
    }

    void Open(CircusScreenProperties properties)
    {
        var (type, side) = newScreen == CircusScreenState.Ranking
            ? (ScreenType.CircusRanking, ScreenPosition.Left)
            : (ScreenType.CircusInteractionFrame, ScreenPosition.Right);
        new OpenScreenAction<CircusScreenProperties>(type, properties, position: ScreenManager.IsPortrait ? ScreenPosition.Default : side).Execute();
    }
}
