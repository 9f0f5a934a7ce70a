/*
 * Looks a hero up by name in the call's world and adds that world's domain to the reply.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Shows a hero's sheet to somebody from another world.</summary>
sealed class PlayerLookAtGlobalHof : Command
{
    /// <summary>
    /// Run then gets a call without a session, so it must not use call.Me.
    /// </summary>
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var found = LookUp.Find(call.Realm, call.World, call.Text(0), viewer: null);
        call.Refuse(found == null, "player not found");
        found.Set("otherplayerworld", Wire.Raw(call.World + World.HostEnding));
        call.Reply(found.Messages);
    }
}
