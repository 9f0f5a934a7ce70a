namespace KestroGames.PracticeWorld;

sealed class GroupSetEmblem : GuildCommand
{
    /// <summary>Two for each of seven parts and four colours.</summary>
    const int Digits = 22;

    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        string arms = call.Text(0);
        call.Refuse(arms.Length != Digits || !arms.All(char.IsAsciiHexDigit));
        guild.Arms = arms;
    }
}
