namespace KestroGames.PracticeWorld;

sealed class GroupGetHallOfFame : Command
{
    public override void Run(Call call)
    {
        var guilds = call.Realm.Population(call.World).Guilds;
        var page = Page.Read(call, name => 1 + guilds.ToList().FindIndex(guild => guild.Name.Equals(name, StringComparison.OrdinalIgnoreCase)));
        var lines = guilds.Select((guild, index) => (Guild: guild, Rank: index + 1)).Where(line => line.Rank >= page.First && line.Rank <= page.Last)
            .Select(line => string.Create(CultureInfo.InvariantCulture,
                $"{line.Rank},{line.Guild.Name},{line.Guild.Leader.Name},{line.Guild.Members.Count},{line.Guild.Honor}"));
        call.Reply("ranklistgroup", ".s:" + string.Join(';', lines));
        call.Reply("maxrankgroup", Wire.Number(guilds.Count));
    }
}
