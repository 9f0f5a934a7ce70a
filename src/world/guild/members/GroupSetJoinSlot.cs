namespace KestroGames.PracticeWorld;

/// <summary>Opens a place for anybody from a level on, or with a slot's number removes it.</summary>
sealed class GroupSetJoinSlot : GuildCommand
{
    const int NewSlot = -1, HighestLevel = 999, ShortestWait = 5 * Balance.Minute;

    protected override GuildRankType LeastRank => GuildRankType.Officier;

    protected override void Run(Call call, Club guild, Seat own)
    {
        int slot = call.Int(0, NewSlot, guild.Seats.Count - 1);
        if (slot == NewSlot)
        {
            call.Refuse(guild.IsFull, Full);
            guild.Seats.Add(new() { ID = Seat.Open, Level = call.Int(1, 1, HighestLevel), TakenAt = call.Now + call.Random.Next(ShortestWait, Balance.Hour) });
            return;
        }
        var seat = guild.Listed[slot];
        call.Refuse(seat.ID != Seat.Open);
        guild.Remove(seat);
    }
}
