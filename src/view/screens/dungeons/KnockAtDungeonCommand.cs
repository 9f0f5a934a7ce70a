namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells the server that a dungeon is entered, and goes on whatever becomes of that, unless the player has gone elsewhere.</summary>
sealed class KnockAtDungeonCommand(bool isShadow, ACommand then) : AUIAction
{
    protected override void DoExecute() => new PlayerDungeonOpenRequest(isShadow).SendThenOpen(_ => then.Execute());
}
