/*
 * Sets how the hero regards another hero or a stranger of the same world, with Neutral kept as the
 * absence of an entry.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerFriendSet : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        int id = call.Int(0);
        var status = call.Enum<FriendStatus>(1);
        call.Refuse(id == me.ID || (call.Realm.Population(call.World).Find(id) == null && call.Realm.Find(call.World, id) == null), "player not found");
        // Compared before the write below, so naming the same friend again reports nothing.
        if (status == FriendStatus.Friend && me.Talk.StatusOf(id) != status) me.Report(TaskType.GroupAddFriends);
        if (status == FriendStatus.Neutral) me.Talk.Known.Remove(id);
        else me.Talk.Known[id] = status;
    }
}
