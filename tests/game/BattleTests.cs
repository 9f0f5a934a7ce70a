/*
 * Checks how a battle of several fights is walked through, which weapon or effect a round shows,
 * and how the combat log sorts pinned entries. MakeFight writes a fight as short words, one for
 * each round, and Battle then searches across the fights by their numbers and round numbers, both
 * counted from 0. The drawing test builds single rounds, and the log test works on the current
 * game model.
 */
namespace KestroGames.Tests;

public class BattleTests : Fresh
{
    const int Hero = 7, Foe = 8;

    /// <summary>
    /// A word starting with "h" is a round of the hero, any other one of the foe, and the ending
    /// "revive" makes it a revival. The attacker has 50 life in each round; the different maxima of
    /// 200 and 100 let a share of life tell who it belongs to.
    /// </summary>
    static Fight MakeFight(params string[] rounds)
    {
        var fight = new Fight { FightType = FightType.Quest };
        fight.Combatants[0] = new() { ID = Hero, LifeMax = 200 };
        fight.Combatants[1] = new() { ID = Foe, LifeMax = 100 };
        fight.SetRounds([.. rounds.Select(r => new FightRound
        {
            AttackerID = r[0] == 'h' ? Hero : Foe,
            ActionType = r.HasSuffix("revive") ? AttackerActionType.Revive : AttackerActionType.Normal,
            AttackerState = { Life = 50 },
        })]);
        return fight;
    }

    [Fact]
    public void A_battle_is_walked_through_round_by_round()
    {
        var battle = new Battle();
        battle.SetFight(0, MakeFight("h", "f revive", "h revive", "f"));
        battle.SetFight(1, MakeFight("f", "h revive", "f", "h"));
        var first = battle.GetFight(0)!;
        var second = battle.GetFight(1)!;

        Assert.True(battle.TryFindNextReviveAction(0, 0, Hero, out int fight, out int round));
        // The round handed out is the one before the revival: the hero revives in round 2, so 1 is
        // given, and the foe's own revival is passed over. From the end of the first fight the
        // search goes on into the second, where the revival in round 1 gives 0.
        Assert.Equal((0, 1), (fight, round));
        Assert.True(battle.TryFindNextReviveAction(0, 3, Hero, out fight, out round));
        Assert.Equal((1, 0), (fight, round));
        Assert.False(battle.TryFindNextReviveAction(1, 2, Hero, out _, out _));

        Assert.True(battle.TryGetNextRound(0, 3, out var foundFight, out var found));
        // Stepping past the end of a fight lands on round 1 of the next one, not on round 0. Going
        // back from round 0 lands on the last round of the fight before.
        Assert.Equal((second, second.GetRound(1)), (foundFight, found));
        Assert.False(battle.TryGetNextRound(1, 3, out _, out _));
        Assert.True(battle.TryGetPreviousRound(1, 0, out foundFight, out found));
        Assert.Equal((first, first.GetRound(3)), (foundFight, found));
        Assert.False(battle.TryGetPreviousRound(0, 0, out _, out _));

        // A number below the first round is treated as 0, so the next one is 1.
        Assert.True(first.TryGetNextRound(-5, out found) && found == first.GetRound(1));
        Assert.False(first.TryGetNextRound(9, out _));
        // 99 is brought down to the last round, 3, and the search starts before it. That is why
        // the foe's round 1 is found and not his round 3.
        Assert.True(first.TryGetPreviousRound(99, out found, r => r.AttackerID == Foe) && found == first.GetRound(1));
        Assert.Equal(first.GetRound(0), first.GetPrevRoundOfAttacker(2, Hero));
        // Round 1 is the foe's and the hero's round 0 is two steps back, so a reach of one step
        // finds nothing.
        Assert.Null(first.GetPrevRoundOfAttacker(2, Hero, maxRoundDelta: 1));
        // The last round decides: the foe ends the first fight with 50 of 100, the hero the second
        // with 50 of 200. A fight without rounds gives 0.
        Assert.Equal((0.5f, 0.25f, 0f), (first.RemainingLifeWinner, second.RemainingLifeWinner, new Fight().RemainingLifeWinner));
        Assert.Equal((0, -1), (battle.FindFightWithPlayer(Foe), battle.FindFightWithPlayer(99)));
    }

    [Fact]
    public void A_round_draws_what_strikes()
    {
        Item sword = new(ItemType.Weapon, 1, 1, Class.Warrior);
        Item shield = new(ItemType.Weapon, 2, 1, Class.Warrior);
        var attacker = new Combatant { Weapon = sword, Shield = shield };
        // Builds one round and returns what it draws. Without a minion tier no status effect is
        // added, which also covers a minion's attack with no minion present.
        Item? Drawn(AttackerActionType action, FightMode mode = FightMode.None, FightTransition transition = FightTransition.None, int minion = 0)
        {
            var round = new FightRound { ActionType = action, AttackerState = { Mode = mode, Transition = transition } };
            if (minion > 0) round.AttackerState.StatusEffects.Add(new() { Type = StatusEffectType.NecromancerMinion, Tier = minion });
            return round.GetHit(attacker);
        }
        // Both lists run in the same order. Rage turns the weapon into a claw, but not in the
        // round in which it ends. A minion strikes with its fist at tier 1 and a claw at tier 2,
        // and without the effect the attacker's own weapon is drawn.
        Assert.Equal(
            [sword, shield, FightRound.Claw, sword, FightRound.MinionFist, FightRound.Claw, sword, FightRound.DruidEagle, FightRound.PaladinRay],
            [
                Drawn(AttackerActionType.Critical), Drawn(AttackerActionType.CriticalSecondary), Drawn(AttackerActionType.Normal, FightMode.DruidRage),
                Drawn(AttackerActionType.Normal, FightMode.DruidRage, FightTransition.End), Drawn(AttackerActionType.MinionCrit, minion: 1),
                Drawn(AttackerActionType.MinionAttack, minion: 2), Drawn(AttackerActionType.MinionAttack), Drawn(AttackerActionType.SwoopAttack),
                Drawn(AttackerActionType.PaladinAttack),
            ]);
    }

    [Fact]
    public void A_pin_moves_an_entry_of_the_log()
    {
        var log = GameModelManager.CurrentGameModel.CombatLog;
        // IsMarked is derived from the status so that the two cannot disagree, and the ID equals
        // the date so that Order shows both.
        CombatLogEntry Entry(int date, FightType type, CombatLogStatus status) =>
            new()
            {
                ID = date,
                Date = date,
                FightType = type,
                Status = status,
                IsMarked = status is CombatLogStatus.MarkedRead or CombatLogStatus.MarkedUnread
            };
        log.SetCombatLogs([Entry(50, FightType.PVP, CombatLogStatus.MarkedRead), Entry(45, FightType.Battle, CombatLogStatus.UnmarkedUnread),
            Entry(40, FightType.Raid, CombatLogStatus.MarkedUnread), Entry(30, FightType.PVP, CombatLogStatus.UnmarkedRead)]);
        string Order() => string.Join(' ', Enumerable.Range(0, log.Count).Select(i => log.GetCombatLogFromIndex(i)!.ID));

        // Pinned entries come first, and within both groups the later date leads: 50 and 40, then
        // 45 and 30.
        Assert.Equal(("50 40 45 30", 3, 45), (Order(), log.GetIndexFromID(30), log.GetGuildBattleID()?.ID));
        log.ChangeMark(45);
        Assert.Equal("50 45 40 30", Order());
        // Once pinned, the battle is no longer offered as the guild battle, and the pinned raid
        // does not take its place.
        Assert.Null(log.GetGuildBattleID());
        log.ChangeMark(50);
        // An unknown ID changes nothing, so only the unpinning of 50 shows in the order.
        log.ChangeMark(999);
        Assert.Equal("45 40 50 30", Order());
        Assert.Null(log.GetCombatLogFromIndex(-1));
    }
}
