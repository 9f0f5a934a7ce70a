namespace KestroGames.PracticeWorld;

sealed class GroupChat : Command
{
    public override void Run(Call call)
    {
        var (me, text) = (call.Me, call.Text(0));
        call.Refuse(text.Trim() == "");
        call.Refuse(text.Length > PlayerWhisper.Longest, "message too long");
        if (me.Membership.Hall is not { } hall || me.Membership.Guild is not { } guild) throw new Refusal("not in a guild");
        hall.Add(Saying.Write(me.Character.Name, text));
        if (call.Random.Next(3) > 0)
            hall.Answer(me, guild.Members[call.Random.Next(guild.Members.Count)], SmallTalk.Pick(me, "chat_guild_talk_", (int)(hall.Count % int.MaxValue)));
    }
}
