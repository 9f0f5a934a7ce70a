namespace KestroGames.PracticeWorld;

/// <summary>A circular to everybody in the guild. Whose inbox is full misses it.</summary>
sealed class GroupMessageSendAround : LetterCommand
{
    public override void Run(Call call)
    {
        var (me, guild) = (call.Me, call.Me.Membership.GuildID);
        call.Refuse(guild == 0, "not in a guild");
        var letter = Accept(call, subject: call.Text(0), text: call.Text(1));
        var heroes = call.Realm.Roster(call.World).IDs.Values.Where(id => id != me.ID).Select(id => call.Realm.Hero(call.World, id));
        foreach (var mate in heroes.Where(hero => hero.Membership.GuildID == guild)) mate.Mail.Post(letter);
        if (me.Membership.Guild?.Members is { Count: > 0 } mates) me.Correspondence.AwaitAnswer(mates[call.Random.Next(mates.Count)], letter);
    }
}
