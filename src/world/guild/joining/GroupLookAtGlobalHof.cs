/*
 * Looks a guild up in the world that the call names and sends it in the form for outsiders,
 * followed by that world's host.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Shows a guild to somebody from another world.</summary>
sealed class GroupLookAtGlobalHof : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var guild = call.Realm.Population(call.World).Clubs.Find(call.Text(0));
        call.Refuse(guild == null, GuildCommand.NotFound);

        // Without a session there is no player to view it as.
        call.Reply(new ClubSave(guild, viewer: null).AsOther);
        call.Reply("othergroupworld", Wire.Raw(call.World + World.HostEnding));
    }
}
