namespace KestroGames.PracticeWorld;

/// <summary>Tells how far each member has come, also to one who has not joined: he may be about to show somebody the door.</summary>
sealed class GroupTournamentRankingOwnGroup : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        call.Refuse(!call.Me.Lift.IsInTown);
        var hotel = call.Me.Lift.Hotel;
        call.Reply("gtinternal", Wire.Raw(string.Join(';', hotel.PartyOf(guild).ClimbersAt(hotel.Now).Select(Line))));
    }

    static string Line(Climber climber)
    {
        var (mate, points, floor, best) = climber;
        return FormattableString.Invariant(
            $"{mate.ID},{points},{climber.CountsFrom},{mate.Name},{mate.Level},{best},{floor},{(climber.IsLocked ? 1 : 0)},{climber.LockedUntil}");
    }
}
