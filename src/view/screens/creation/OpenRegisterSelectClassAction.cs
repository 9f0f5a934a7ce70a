namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the creation of a character at its first step, the class.</summary>
public sealed class OpenRegisterSelectClassAction : AUIAction
{
    /// <summary>The name to begin with; none keeps the one there is.</summary>
    public string? SetNameTo { get; set; }

    protected override void DoExecute()
    {
        GameModel.Server.VisitTempServer();
        VQAnalyticsHelper.OnboardingFirstScreenStart();
        var hero = GameModel.Players.Own.Character;
        if (SetNameTo != null) hero.Name = SetNameTo;
        if (hero.Name == "") hero.Name = GuestAccount.UnfinishedName;
        new OpenScreenAction<RegisterScreenProperties>(ScreenType.RegisterSelectClassScreen, new()).Execute();
    }
}
