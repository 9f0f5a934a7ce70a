namespace KestroGames.PracticeWorld;

/// <summary>Shows the sheet of a stranger or of a player's hero, also the own.</summary>
sealed class PlayerLookAt : Command
{
    public override void Run(Call call)
    {
        string idOrName = call.Text(0);
        var found = LookUp.Find(call.Realm, call.World, idOrName, call.Me);
        call.Refuse(found == null, "player not found");
        call.Reply(found.Messages);
    }
}
