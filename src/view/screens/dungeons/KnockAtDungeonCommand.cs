namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells the server that a dungeon is entered, and goes on whatever becomes of that, unless the player has gone elsewhere.</summary>
sealed class KnockAtDungeonCommand(bool isShadow, ACommand then) : AUIAction
{
    protected override void DoExecute()
    {
        var origin = screenManager.CurrentScreen;
        var request = new PlayerDungeonOpenRequest(isShadow);
        request.Ended = _ =>
        {
            if (!request.IsIgnored && screenManager.CurrentScreen == origin) then.Execute();
        };
        request.Execute();
    }
}
