/*
 * Puts a member's words into the guild's talk once they are neither blank nor too long. Two times
 * out of three, a random stranger who is around then answers through the talk's queue.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupChat : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var me = call.Me;
        string text = call.Text(0);
        call.Refuse(text.Trim() == "");
        call.Refuse(text.Length > PlayerWhisper.Longest, "message too long");

        guild.Talk.Add(Saying.Write(me.Character.Name, text));
        if (call.Random.Next(3) > 0 && guild.Around.ToArray() is { Length: > 0 } around)
            guild.Talk.Answer(me, around[call.Random.Next(around.Length)].Stranger!, SmallTalk.Pick(me, "chat_guild_talk_", call.Random.Next()));
    }
}
