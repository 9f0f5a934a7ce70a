/*
 * Carries a tavern quest from its start to its end, and sells the beer that brings back thirst.
 * Starting takes the quest's duration off the thirst and sets the hero questing; from there he
 * either stops, which gives the duration back, or finishes with a fight against the quest's
 * monster. The quest's number, counted from 1, stays in ActionIndex, by which both ends find the
 * quest again.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerAdventureStart : Command
{
    public override void Run(Call call)
    {
        var (me, number) = (call.Me, call.Int(0));
        call.Refuse(!me.Character.IsFree || number < 1 || number > me.Tavern.Quests.Length);
        call.Refuse(me.Bags.IsFull && call.Int(1) == 0, "your backpack is full");
        var quest = me.Tavern.Quests[number - 1];
        call.Refuse(me.Tavern.Thirst <= 0);
        // Any thirst above 0 is enough for a quest of any length: with 100 seconds left, one of
        // 300 starts and leaves 0.
        me.Tavern.Thirst = Math.Max(0, me.Tavern.Thirst - quest.Duration);
        me.Character.Start(ActionStatus.Questing, number, quest.Duration);
    }
}

sealed class PlayerAdventureStop : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        call.Refuse(me.Character.Action != ActionStatus.Questing);
        me.Tavern.Thirst = Math.Min(Tavern.FullThirst, me.Tavern.Thirst + me.Tavern.Quests[me.Character.ActionIndex - 1].Duration);
        me.Character.Stop();
    }
}

sealed class PlayerAdventureFinished : Command
{
    /// <summary>Against somebody who keeps up with his level.</summary>
    const double MonsterStrength = 0.77;

    public override void Run(Call call)
    {
        var me = call.Me;
        call.Refuse(me.Character.Action != ActionStatus.Questing);
        call.PayForWait(call.Int(0), me.Character.ActionEnd);

        // Has to be read before MakeOffers below puts new quests in place of these.
        var quest = me.Tavern.Quests[me.Character.ActionIndex - 1];
        var fighter = me.Fighter;
        var duel = new Duel(fighter, Foes.MonsterFor(fighter, quest.Monster, MonsterStrength), call.Random);
        var spoils = new Spoils(duel.LeftWon);
        // A defeat adds none of the quest's pay, yet the quest is used up all the same.
        if (duel.LeftWon) spoils = spoils with { Coins = quest.Coins, Experience = quest.Experience, Item = quest.Item };
        me.Album.Meet(quest.Monster);
        me.Character.Stop();
        call.Give(spoils);
        me.Tavern.MakeOffers();
        call.ReplyBattle(Battle.Write(FightType.Quest, duel, spoils, quest.Place));
    }
}

sealed class PlayerBeerBuy : Command
{
    public override void Run(Call call)
    {
        var tavern = call.Me.Tavern;
        // Beer is refused above DrinkableThirst, which is why the thirst can be added below
        // without a cap.
        call.Refuse(!call.Me.Character.IsFree || tavern.Beers >= Tavern.BeersADay || tavern.Thirst > Tavern.DrinkableThirst);
        if (!call.Me.Celebrates(SpecialSubEvent.FreeBeer)) call.Pay(mushrooms: 1);
        tavern.Beers++;
        tavern.Thirst += Tavern.BeerThirst;
    }
}
