namespace KestroGames.PracticeWorld;

/// <summary>A circular to everybody in the guild. Whose inbox is full misses it.</summary>
sealed class GroupMessageSendAround : LetterCommand
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var guild = call.Me.Membership.Guild;
        call.Refuse(guild == null, "not in a guild");
        var letter = Accept(call, subject: call.Text(0), text: call.Text(1));
        foreach (var mate in guild.Heroes.Where(hero => hero != me)) mate.Mail.Post(letter);
        if (guild.Around.ToArray() is { Length: > 0 } mates) me.Correspondence.AwaitAnswer(mates[call.Random.Next(mates.Length)].Stranger!, letter);
    }
}
