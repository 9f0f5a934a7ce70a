namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonInteractRequest(DungeonInteractionType interaction) : ARequest("IADungeonInteract", interaction)
{
    /// <summary>An achievement of the last fight is shown only after its replay.</summary>
    protected override void DoExecute()
    {
        if (interaction == DungeonInteractionType.MonsterFight && GameModel.Dungeons.Room == GameModel.Dungeons.RoomsTotal)
            HeldBack = [.. HeldBack, "achievement"];
        base.DoExecute();
    }
}
