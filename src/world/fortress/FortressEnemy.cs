namespace KestroGames.PracticeWorld;

/// <summary>Finds a fortress to attack: a neighbour's, or that of somebody whose raid is to be paid back.</summary>
sealed class FortressEnemy : Command
{
    public override void Run(Call call)
    {
        bool pays = call.Flag(0);
        long raid = call.Long(1);
        var me = call.Me;
        var own = call.Me.Fortress;
        call.Refuse(own.Level == 0);
        if (raid > 0)
        {
            string? name = me.Mail.Fights.Find(fight => fight.ID == raid && fight.Type == FightType.FortDefend)?.Enemy;
            var raider = call.Realm.Population(call.World).Find(name ?? "");
            call.Refuse(raider == null, "player not found");
            own.Opponent = Opponent.Of(me, raider, raid);
            return;
        }

        // The first after an attack is always free.
        if (own.Opponent != null && own.NextFreeOpponent <= call.Now) own.NextFreeOpponent = call.Now + FortressBalance.FreeOpponentPause;
        else if (own.Opponent != null && pays) call.Pay(own.OpponentPrice);
        else if (own.Opponent != null) return;
        own.Opponent = Opponent.Of(me, Opponent.Neighbour(me));
    }
}
