/*
 * Fights one floor in a fixed order: refusals first, then the wait's price, the duel, and last the
 * new progress, spoils and reply.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Fights the traveling dungeon's next enemy. It has a wait of its own.</summary>
sealed class TravelingDungeonBattle : Command
{
    /// <summary>Minutes of questing that a floor is worth.</summary>
    const int Worth = 40;

    public override void Run(Call call)
    {
        var me = call.Me;
        var wagon = call.Me.Wagon;
        var enemy = call.Me.Wagon.Enemy;
        // Read before a win raises FloorsWon, so the prize and the reply speak of the floor
        // fought: 0 won is reported as Level 1.
        int floor = wagon.FloorsWon;
        call.Refuse(!wagon.IsOpen || enemy == null);
        call.Refuse(Wagon.HasEpic(floor) && me.Bags.IsFull, Bags.NoRoom);
        call.PayForWait(call.Flag(0) ? SkipFlag.Paid : SkipFlag.None, wagon.NextFight);

        var duel = new Duel(me.Fighter, enemy, call.Random);
        var spoils = duel.LeftWon ? Prize(me, Wagon.HasEpic(floor)) : new Spoils(Won: false);
        // Defeat starts the wait too, but leaves the floor as it was.
        wagon.NextFight = call.Now + Balance.Hour;
        if (duel.LeftWon) wagon.FloorsWon++;
        call.Give(spoils);
        call.ReplyBattle(new Battle(FightType.TravelingDungeon, duel, spoils) { Level = floor + 1 });
    }

    static Spoils Prize(Hero me, bool hasEpic) => new(Won: true)
    {
        Coins = me.CoinsFor(Worth),
        Experience = me.ExperienceFor(Worth),
        Item = hasEpic ? me.Loot.Epic() : null,
    };
}
