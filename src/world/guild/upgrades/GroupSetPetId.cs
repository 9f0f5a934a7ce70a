namespace KestroGames.PracticeWorld;

/// <summary>Makes one of the leader's pets the guild's.</summary>
sealed class GroupSetPetId : GuildCommand
{
    public const int LeastLevel = 100;
    /// <summary>The guild can raise it to so many times the level that it has at home.</summary>
    const int Growth = 3;

    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        int pet = call.Int(0, 1, Breed.Count);
        int level = call.Me.Pets.LevelOf(new Breed(pet));
        call.Refuse(!guild.CanHavePet || level < LeastLevel);
        guild.Pet = pet;
        guild.HighestPetLevel = level * Growth;
    }
}
