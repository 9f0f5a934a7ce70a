namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes sure that there is a fortress to attack and somebody to send, and then looks at it through the spyglass.</summary>
/// <param name="combatLogID">The raid that is to be paid back; 0 for an ordinary attack.</param>
public sealed class OpenFortressAttackScreen(long combatLogID)
    : OpenDialogAction<NullScreenProperties>(ScreenType.FortressAttack, NullScreenProperties.Properties)
{
    protected override void DoExecute()
    {
        long enemy = GameModel.Fortresses.Own.NextEnemyID;
        var players = GameModel.Players;
        var isStillHere = OpeningRequests.WatchPlace();
        if (combatLogID > 0 || enemy == 0) AskForEnemy();
        else if (players.HasPlayer(enemy) || players.TryGetPlayer(enemy, OnLookedUp, out _, dontShowErrors: true, invokeWithNullOnError: true))
            OpenAttackScreen();

        void OnLookedUp(Player? found)
        {
            if (!isStillHere()) return;
            if (found != null) OpenAttackScreen();
            else AskForEnemy();
        }
    }

    void AskForEnemy() => new FortressEnemyRequest(useCoins: false, combatLogID).SendThenOpen(OnNewFortressEnemyResponse);

    void OnNewFortressEnemyResponse(Response? response)
    {
        if (response is { Success: true }) OpenAttackScreen();
    }

    void OpenAttackScreen()
    {
        if (GameModel.Fortresses.Own.Soldiers > 0) base.DoExecute();
        else
            new OpenDialogAction(new()
            {
                TitelTextID = "fort_error_no_soldiers_title",
                ContentTextID = "fort_error_no_soldiers_text",
            }, PopupType.Automatic).Execute();
    }
}
