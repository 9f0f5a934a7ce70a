namespace KestroGames.PracticeWorld;

sealed class PlayerWhisper : Command
{
    public const int Longest = 500;

    public override void Run(Call call)
    {
        var (me, name, text) = (call.Me, call.Text(0), call.Text(1));
        call.Refuse(text.Trim() == "");
        call.Refuse(text.Length > Longest, "message too long");
        call.Refuse(name.Equals(me.Character.Name, StringComparison.OrdinalIgnoreCase), "talking to yourself");
        if (call.Realm.Find(call.World, name) is { } hero) hero.Talk.Hear(me.ID, me.Character.Name, text, call.Now);
        else
        {
            var stranger = call.Realm.Population(call.World).Find(name);
            call.Refuse(stranger == null, "player not found");
            SmallTalk.Answer(me, stranger, text);
        }
    }
}

sealed class PlayerFriendSet : Command
{
    public override void Run(Call call)
    {
        var (me, id, status) = (call.Me, call.Int(0), (FriendStatus)call.Int(1));
        call.Refuse(!Enum.IsDefined(status));
        call.Refuse(id == me.ID || call.Realm.Population(call.World).Find(id) == null && call.Realm.Find(call.World, id) == null, "player not found");
        if (status == FriendStatus.Neutral) me.Talk.Known.Remove(id);
        else me.Talk.Known[id] = status;
    }
}
