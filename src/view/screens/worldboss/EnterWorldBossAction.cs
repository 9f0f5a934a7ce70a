namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the siege. It leads to the intro first, and asks the server before anything of the fight is shown.</summary>
public sealed class EnterWorldBossAction : AUIAction
{
    public bool ForceNoIntroScreen { get; init; }

    [Opens(NavigationSection.WorldBoss)]
    static ACommand FromPortal() => new EnterWorldBossAction();

    protected override void DoExecute()
    {
        var worldBoss = GameModel.WorldBoss;
        if (!worldBoss.IsActive && !worldBoss.IsInClaimPhase) IngameEventLocaHelper.ShowCannotEnterErrorText();
        else if (!worldBoss.HasJoinedEvent && !ForceNoIntroScreen && !worldBoss.IsInClaimPhase)
            new OpenScreenAction<NullScreenProperties>(ScreenType.WorldBossIntro, NullScreenProperties.Properties).Execute();
        // After an entry that failed there is no tower to show.
        else if (!worldBoss.EnteredWorldBossThisCharacterSession || worldBoss.TowerLevels.Count == 0) Enter(worldBoss);
        else if (worldBoss.IsInClaimPhase || !new WorldBossPollAction { Open = OpenAfter }.TryExecute()) OpenMainScreen();
    }

    void Enter(WorldBoss worldBoss)
    {
        worldBoss.EnteredWorldBossThisCharacterSession = true;
        new WorldBossEnterRequest { ResponseAction = _ => WorldBossPollAction.LastPoll = Time.Real }.SendThenOpen(OpenAfter);
    }

    void OpenAfter(Response? response)
    {
        if (response is { Success: true }) OpenMainScreen();
    }

    void OpenMainScreen()
    {
        if (!ScreenManager.IsPortrait || GameModel.WorldBoss.IsInClaimPhase) new OpenWBRankingCommand().Execute();
        else new OpenWbFightAction().Execute();
    }
}
