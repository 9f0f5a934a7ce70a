namespace KestroGames.PracticeWorld;

sealed class GroupSetDescription : GuildCommand
{
    const int Longest = 1500;

    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        // The coat of arms travels in front of it, but has a command of its own.
        string text = call.Text(0).Split('§', 2)[^1];
        call.Refuse(text.Length > Longest, "description too long");
        guild.Description = text;
    }
}
