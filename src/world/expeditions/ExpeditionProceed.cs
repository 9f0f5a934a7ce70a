/*
 * Moves the current expedition one step on, by the state it is in. A crossroad takes the chosen
 * way, a fight is fought out and paid at once, half-time hands over the chosen gift and begins a
 * rest, and any other state ends a rest whose time has run out. Fight leads on to half-time, or
 * after the last crossroad to Conclude, which adds the stars' experience and starts the final
 * rest. What the fights bring gathers in expedition.Earned until then.
 */
using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

/// <summary>The next step of an expedition, whatever it is waiting for: a way, a fight, a gift or the end of a rest.</summary>
sealed class ExpeditionProceed : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var expedition = call.Me.Expeditions.Current;
        call.Refuse(expedition == null);
        switch (expedition.State)
        {
            case ExpeditionState.Crossroad:
                Choose(call, expedition, call.Index(0, expedition.Ways.Length));
                break;
            case ExpeditionState.Fight:
                // Checked before the duel is drawn, so a full backpack stops even a fight that
                // would be lost, and the step can be repeated later.
                call.Refuse(expedition.Item != null && me.Bags.IsFull, "your backpack is full");
                Fight(call, expedition);
                break;
            case ExpeditionState.Halftime:
                me.Give(expedition.Gifts[call.Index(0, expedition.Gifts.Length)]);
                expedition.Rest(me);
                break;
            default:
                call.Refuse(me.Character.ActionEnd > call.Now);
                me.Expeditions.EndRest(expedition);
                break;
        }
    }

    static void Choose(Call call, Expedition expedition, int way)
    {
        // The extra in a chest is drawn at random, so one array serves both the gift and the
        // reply.
        if (expedition.Ways[way] == (int)EncounterID.Chest)
        {
            var rewards = new Prizes(call.Me).Chest();
            call.Me.Give(rewards);
            call.Reply([ExpeditionSheets.Rewards(rewards)]);
        }
        expedition.Take(call.Me, way);
    }

    static void Fight(Call call, Expedition expedition)
    {
        var me = call.Me;
        var duel = Decide(me, expedition);
        var spoils = SpoilsOf(me, expedition, duel.LeftWon);
        call.Give(spoils);
        me.Report(TaskType.EarnExpeditionGold, spoils.Coins);
        expedition.Earned.AddRange(new(RewardType.Gold, spoils.Coins), new(RewardType.XP, spoils.Experience), new(RewardType.Mushrooms, spoils.Mushrooms));
        // A lost fight finds nothing, which leaves the list empty and reports 0 fruits.
        var found = duel.LeftWon ? Finds.After(me, new AdventureWon(expedition.Place, spoils.Experience, spoils.Honor)).Rewards : [];
        expedition.Earned.AddRange(found);
        me.Report(TaskType.EarnFruitsExpedition, found.Where(find => find.Type is >= RewardType.Fruit1 and <= RewardType.Fruit5).Sum(find => find.Amount));

        call.ReplyBattle(new Battle(FightType.Expeditions, duel, spoils) { Place = expedition.Place });
        call.Reply("expeditionrewarditems", spoils.Item == null ? Wire.Numbers() : Wire.Items(spoils.Item));
        if (expedition.IsAtLastCrossroad) Conclude(call, expedition);
        else expedition.ReachHalftime(me);
    }

    /// <summary>A guided hero is given as many tries as he needs.</summary>
    static Duel Decide(Hero me, Expedition expedition)
    {
        var fighter = me.Fighter;
        var monster = Foes.MonsterFor(fighter, expedition.Monster, expedition.IsGuided ? FirstExpedition.MonsterStrength : Bestiary.QuestStrength);
        Duel duel;
        // Each pass fights a whole new duel. Lost ones are dropped, so a guided hero's reply and
        // spoils know only the won one.
        do duel = new Duel(fighter, monster, me.Realm.Random);
        while (expedition.IsGuided && !duel.LeftWon);
        return duel;
    }

    /// <summary>Each fight pays half of the expedition. A lost one forfeits half of that, and the item.</summary>
    static Spoils SpoilsOf(Hero me, Expedition expedition, bool isWon)
    {
        var prizes = new Prizes(me);
        // With 20 minutes, a won fight pays for 10 and a lost one for 5.
        double minutes = expedition.Minutes / (isWon ? 2 : 4);
        // Lifts the last guided fight's experience to what a first-level hero still lacks; 0
        // leaves the usual prize as it is.
        long leastExperience = expedition is { IsGuided: true, IsAtLastCrossroad: true } ? FirstExpedition.LeastExperience(me) : 0;
        return new(isWon)
        {
            Coins = prizes.Coins(minutes),
            Experience = Math.Max(prizes.Experience(minutes), leastExperience),
            Mushrooms = isWon ? me.Loot.QuestMushrooms() : 0,
            Honor = isWon && expedition.IsAtLastCrossroad ? AdventureWon.UsualHonor : 0,
            Item = isWon ? expedition.Item : null,
        };
    }

    /// <summary>Adds up what both fights have brought; the stars' share follows as a second entry of experience.</summary>
    static void Conclude(Call call, Expedition expedition)
    {
        // Both fights add their own gold and experience entries, so equal types are summed: 300
        // and 200 gold become one entry of 500.
        Reward[] totals = [.. expedition.Earned.GroupBy(reward => reward.Type, (type, all) => new Reward(type, all.Sum(reward => reward.Amount)))];
        double share = Rules.GetStarXPPercentage(expedition.Stars) / 100.0;
        // Fight has added an experience entry before this runs, so First finds one. Rounded up: 15
        // percent of 1,001 is 150.15 and gives 151.
        var forStars = new Reward(RewardType.XP, (long)Math.Ceiling(totals.First(reward => reward.Type == RewardType.XP).Amount * share));
        // Only the stars' share is given here, because the spoils were handed out after each
        // fight.
        call.Me.Give(forStars);
        call.Reply([ExpeditionSheets.Rewards([.. totals, forStars])]);
        expedition.Rest(call.Me);
    }
}
