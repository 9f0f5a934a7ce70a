namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Talks to the barkeeper, in the tavern: who is elsewhere goes there first.</summary>
public sealed class OpenBarkeeperCommand(BarkeeperScreenProperties properties, bool forceOpenTavern) : AUIAction
{
    /// <summary>She has been talked to since the login.</summary>
    public static bool HasBeenExecutedThisSession { get; set; }

    protected override void DoExecute()
    {
        if (screenManager.IsOpen(ScreenType.Tavern)) new OpenDialogAction<BarkeeperScreenProperties>(ScreenType.Barkeeper, properties).Execute();
        else new OpenTavernCommand(TavernScreenProperties.WithBarkeeper, forceOpenTavern).Execute();
    }

    static void Forget() => HasBeenExecutedThisSession = false;
}
