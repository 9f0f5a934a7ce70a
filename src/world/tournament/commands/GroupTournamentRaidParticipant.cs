namespace KestroGames.PracticeWorld;

/// <summary>Signs up for tonight's raid in an area. Only the day's first choice is paid, whatever the client offers for a later one.</summary>
sealed class GroupTournamentRaidParticipant : LiftCommand
{
    protected override void Run(Call call, Lift lift, Party party)
    {
        const int Price = GuildTournament.TicketsNeededForGuildFight;
        var currency = call.Enum<GuildTournamentCurrency>(0);
        int area = call.Int(1, 1, Shaft.HighestRaidFrom(lift.Floor));
        var signUps = party.Booking.SignUps;
        call.Refuse(call.Now > lift.Hotel.SignUpEnd);
        if (!signUps.ContainsKey(call.Me.ID))
        {
            call.Refuse(currency == GuildTournamentCurrency.Free);
            if (currency == GuildTournamentCurrency.Mushroom) call.Pay(mushrooms: Price);
            else lift.Spend(tickets: Price);
        }
        signUps[call.Me.ID] = area;
    }
}
