namespace KestroGames.PracticeWorld;

/// <summary>A world's guilds by honour. The last field is 1 for a guild that the own one cannot attack.</summary>
sealed class GroupGetHallOfFame : Command
{
    public override void Run(Call call)
    {
        var guilds = call.Realm.Population(call.World).Guilds.ToList();
        var war = call.Me.Membership.Guild is { } own ? new War(own) : null;
        Page.Reply(call, "ranklistgroup", guilds, guild => guild.Name,
            guild => $"{guild.Name},{guild.Leader.Name},{guild.Members.Count},{guild.Honor},{(war?.CanAttack(guild) == false ? 1 : 0)}");
        call.Reply("maxrankgroup", Wire.Number(guilds.Count));
    }
}
