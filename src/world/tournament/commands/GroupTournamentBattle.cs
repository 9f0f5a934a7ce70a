namespace KestroGames.PracticeWorld;

/// <summary>Fights the monster of the next floor. A ticket is taken even where a mushroom is offered: it may have come since the client last asked.</summary>
sealed class GroupTournamentBattle : LiftCommand
{
    protected override void Run(Call call, Lift lift, Party party)
    {
        var currency = call.Enum<GuildTournamentCurrency>(0);
        int floor = lift.Floor;
        var me = call.Me;
        call.Refuse(floor > GuildTournament.MaxLevels);
        if (lift.Tickets == 0 && currency == GuildTournamentCurrency.Mushroom) call.Pay(mushrooms: 1);
        else lift.Spend(tickets: 1);

        var duel = new Duel(lift.Fed, lift.Monster, call.Random);
        Reward[] prizes = duel.LeftWon ? [.. lift.Prizes] : [];
        me.Give(prizes);
        me.Report(TaskType.GroupTournamentFights);
        lift.Snack = lift.Snack.Fights > 1 ? lift.Snack with { Fights = lift.Snack.Fights - 1 } : Snack.None;
        if (duel.LeftWon)
        {
            lift.BestFloor = Math.Max(lift.BestFloor, ++lift.Floor);
            me.Report(TaskType.GroupTournamentLevelUps);
            call.Reply("gtreward", Wire.Numbers([.. TournamentSheets.Triples(prizes)]));
        }
        call.ReplyBattle(new Battle(FightType.GuildTournament, duel, new Spoils(duel.LeftWon)) { Place = GuildTournamentTools.GetArea(floor), Level = floor });
    }
}
