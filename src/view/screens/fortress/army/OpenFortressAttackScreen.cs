namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether the fortress of a logged attacker shall be attacked in revenge.</summary>
public sealed class OpenFortressAttackScreen(long combatLogID) : AUIAction
{
    protected override void DoExecute()
    {
        _ = combatLogID; // shell
        Features.ShowClosed();
    }
}
