namespace KestroGames.PracticeWorld;

/// <summary>Buys the snack that the client has shown. More of the active one adds to it; any other takes its place.</summary>
sealed class GroupTournamentMerchantBuy : LiftCommand
{
    protected override void Run(Call call, Lift lift, Party party)
    {
        int tray = call.Index(0, lift.Offers.Length);
        int type = call.Int(1);
        int cost = call.Int(2);
        var currency = call.Enum<GuildTournamentSnackCurrency>(3);
        var offer = lift.Offers[tray];
        int left = offer.IsLike(lift.Snack) ? lift.Snack.Fights : 0;
        call.Refuse(type != (int)offer.Type || cost != offer.Cost || left == GuildTournament.MaxActiveSnackAmount);
        if (currency == GuildTournamentSnackCurrency.Mushrooms) call.Pay(mushrooms: cost);
        else lift.Spend(tickets: cost);

        lift.Snack = offer with { Fights = Math.Min(GuildTournament.MaxActiveSnackAmount, left + offer.Fights) };
        lift.Restock(tray);
        call.Me.Report(TaskType.BuyGroupTournamentSnacks);
    }
}
