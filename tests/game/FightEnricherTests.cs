/*
 * Runs FightEnricher and LegacyFightEnricher over battles written as short texts and compares the
 * outcome as text. Rounds splits a text and hands the pieces to Current or Legacy, Make puts the
 * rounds into fights between hero 7 and foe 8, the enricher changes the battle in place, and Tell
 * prints it. The short texts contain no life changes, resets or transitions, so whatever Tell
 * shows of these comes from the enricher.
 */
namespace KestroGames.Tests;

/// <summary>Battles in a short form, and what the replay is told about them.</summary>
public class FightEnricherTests : Fresh
{
    const int Hero = 7, Foe = 8;

    /// <summary>
    /// Takes one array of rounds per fight. Both fighters get a LifeStart of 100, against which the
    /// first life change is measured unless a winner brings his life over from the fight before.
    /// The hero is set as winner of every fight, whatever the rounds say.
    /// </summary>
    static Battle Make(Class hero, Class foe, params FightRound[][] fights)
    {
        var battle = new Battle();
        for (int i = 0; i < fights.Length; i++)
        {
            var fight = battle.GetOrCreateFight(i);
            fight.FightType = FightType.PVP;
            fight.WinnerID = Hero;
            fight.Combatants[0] = new() { ID = Hero, Class = hero, LifeStart = 100 };
            fight.Combatants[1] = new() { ID = Foe, Class = foe, LifeStart = 100 };
            fight.SetRounds(fights[i]);
        }
        return battle;
    }

    /// <summary>
    /// Rounds are parted by a comma and a space. Without the space, two rounds run together into a
    /// word like "90,h", which int.Parse refuses.
    /// </summary>
    static FightRound[] Rounds(string text, Func<string[], FightRound> read) => [.. text.Split(", ").Select(r => read(r.Split(' ')))];

    /// <summary>Each round as "attacker action>reaction | his state | the other's state".</summary>
    static string Tell(Battle battle)
    {
        var lines = new List<string>();
        // Both loops end at the first index that is not found, so a fight without rounds adds no
        // line and does not stop the fights after it.
        for (int i = 0; battle.TryGetFight(i, out var fight); i++)
            for (int n = 0; fight.TryGetRound(n, out var round); n++)
                lines.Add($"{(round.AttackerID == Hero ? "h" : "f")}{(round.IsLeftAttack ? "<" : ">")} {round.ActionType}>{round.ReactionType}"
                    + $"{(round.LegacySkipAnimation ? " skipped" : "")} | {State(round.AttackerState)} | {State(round.DefenderState)}");
        return string.Join('\n', lines);

        // The number format has a form for plus, minus and zero, so an unchanged life reads 100+0.
        // Parts with nothing to tell become empty words, which the filter at the end removes to
        // avoid double spaces.
        static string State(CombatantState s) => string.Join(' ', ((string[])
        [
            $"{s.Life}{s.LifeChange:+0;-0;+0}", s.ResetTriggered ? "reset" : "",
            s.Mode == FightMode.None ? "" : $"{s.Mode}", s.Transition == FightTransition.None ? "" : $"{s.Transition}",
            .. s.StatusEffects.Select(e =>
                $"{e.Type}{e.Tier}:{e.Duration}/{e.OriginalBuffDuration}{(e.Transition == FightTransition.None ? "" : $" {e.Transition}")}"),
        ]).Where(word => word != ""));
    }

    /// <summary>"h 0 0 90 80 mode=30 otherMode=0 effect=2/1/1": attacker, action, reaction, both lives.</summary>
    static FightRound Current(string[] words)
    {
        // The braces without "new" set Life on states that the round already holds, so FightRound
        // has to create both states itself.
        var round = new FightRound
        {
            AttackerID = words[0] == "h" ? Hero : Foe,
            ActionType = (AttackerActionType)int.Parse(words[1]),
            ReactionType = (DefenderActionType)int.Parse(words[2]),
            AttackerState = { Life = int.Parse(words[3]) },
            DefenderState = { Life = int.Parse(words[4]) },
        };
        // Words after the fifth are optional. An effect such as 2/1/1 is type, tier and duration.
        // A key other than mode, otherMode and effect ends up as an effect of the defender, so a
        // misspelt key raises no error.
        foreach (string word in words[5..])
        {
            string key = word.Split('=')[0];
            int[] value = word.Split('=')[1].Split('/').Select(int.Parse).ToArray();
            if (key == "mode") round.AttackerState.Mode = (FightMode)value[0];
            else if (key == "otherMode") round.DefenderState.Mode = (FightMode)value[0];
            else (key == "effect"
                ? round.AttackerState
                : round.DefenderState).StatusEffects.Add(new() { Type = (StatusEffectType)value[0], Tier = value[1], Duration = value[2] });
        }
        return round;
    }

    /// <summary>"h 5 80": attacker, code, the defender's life; "h 231 0": a buff of three rounds and kind 1.</summary>
    static FightRound Legacy(string[] words)
    {
        // From 200 on, the code packs a buff: 222 gives (222 - 200) / 10 = 2 rounds and 222 % 10 =
        // kind 2. Smaller codes go in as the raw attack type. The life is stored for buffs too,
        // but the enricher must not take it for a hit: after "h 222 0" the foe keeps his 90.
        int code = int.Parse(words[1]);
        return new FightRound
        {
            AttackerID = words[0] == "h" ? Hero : Foe,
            LegacyRawAttackType = code >= 200 ? AttackType.Buff : (AttackType)code,
            LegacyRawBuffDuration = code >= 200 ? (code - 200) / 10 : 0,
            LegacyRawBuffType = code >= 200 ? code % 10 : 0,
            LegacyRawDefenderLife = int.Parse(words[2]),
        };
    }

    /// <summary>
    /// The text says which state holds in a round, and the enricher compares rounds to find its
    /// start and end. The berserker has mode=30 in his first round and none in his second, where
    /// the mode is still told once, marked End, so the replay knows what is over. The bard's effect
    /// comes in with 1 left and is told as 1/2, stays so in the foe's round and ends at 0/2. Lives
    /// swap sides with the attacker: 90 and 80 become 80 and 90 when the other one strikes.
    /// </summary>
    [Theory]
    [InlineData(Class.Warrior, Class.Mage, "h 1 0 100 70, f 0 3 70 100", """
        h< Critical>None | 100+0 reset | 70-30 reset
        f> Normal>Blocked | 70+0 | 100+0 reset
        """)]
    [InlineData(Class.Berserker, Class.Scout, "h 0 0 100 90 mode=30, h 0 0 100 80, f 0 4 80 100, h 0 0 100 70", """
        h< Normal>None | 100+0 reset BerserkerRage Start | 90-10 reset
        h< Normal>None | 100+0 BerserkerRage End | 80-10
        f> Normal>Evaded | 80+0 | 100+0
        h< Normal>None | 100+0 | 70-10
        """)]
    [InlineData(Class.Bard, Class.Warrior, "h 0 0 100 90 effect=1/2/1, f 0 0 90 95 otherEffect=1/2/1, h 0 0 95 80 effect=1/2/0", """
        h< Normal>None | 100+0 reset BardLute2:1/2 Start | 90-10 reset
        f> Normal>None | 90+0 | 95-5 BardLute2:1/2
        h< Normal>None | 95+0 BardLute2:0/2 End | 80-10
        """)]
    [InlineData(Class.Necromancer, Class.Paladin, "h 11 0 100 100 effect=2/1/1, h 12 0 100 90 effect=2/1/1, f 0 3 90 100 mode=21, f 0 0 90 80 mode=21", """
        h< MinionSummon>None | 100+0 reset NecromancerMinion1:1/1 Start | 100+0 reset
        h< MinionAttack>None | 100+0 NecromancerMinion1:1/1 Renew | 90-10
        f> PaladinAttack>NecromancerMinionBlock | 90+0 PaladinStance3 Start | 100+0
        f> PaladinAttack>PaladinRayDamage | 90+0 PaladinStance3 | 80-20
        """)]
    [InlineData(Class.Druid, Class.Warlock, "h 13 0 100 90, h 0 0 100 80, f 10 0 80 70 otherMode=10, h 1 0 70 60 mode=11", """
        h< SwoopAttack>None | 100+0 reset DruidEagle Start | 90-10 reset
        h< Normal>None | 100+0 DruidEagle End | 80-10
        f> Fireball>BattleMageCometTakeDamage | 80+0 | 70-30 DruidHidden
        h< Critical>None | 70+0 DruidRage Start | 60-20
        """)]
    public void Rounds_with_states_learn_what_begins_and_ends(Class hero, Class foe, string rounds, string told)
    {
        // Plain numbers gain a meaning from the fighters' states. With mode=21, action 0 becomes
        // PaladinAttack, and reaction 3 becomes NecromancerMinionBlock because the minion is still
        // there from the rounds before. The druid's eagle is not in the text: action 13 brings it,
        // and his next attack ends it.
        var battle = Make(hero, foe, Rounds(rounds, Current));
        new FightEnricher(GameModelManager.CurrentGameModel, battle).EnrichBattle();
        // Raw strings take over the line endings of the source, while Tell joins with \n, so they
        // are made equal first.
        Assert.Equal(told.ReplaceLineEndings("\n"), Tell(battle));
    }

    /// <summary>
    /// Here a buff follows the blow it belongs to. The bard's "h 222 0" puts BardLute2:1/2 on the
    /// round before, and the buff round itself stays in the list, marked as skipped; "h 212 0" ends
    /// the effect in the same way. For the necromancer, a first 211 summons the minion, and a later
    /// one becomes a skipped revival that renews the minion on the preceding attack.
    /// </summary>
    [Theory]
    [InlineData(Class.Berserker, Class.Mage, "h 20 90, h 20 80, f 4 100, h 1 60", """
        h< Normal>None | 100+0 reset BerserkerRage Start | 90-10 reset
        h< Normal>None | 100+0 BerserkerRage End | 80-10
        f> Normal>Evaded | 80+0 | 100+0
        h< Critical>None | 100+0 | 60-20
        """)]
    [InlineData(Class.Bard, Class.Warrior, "h 0 90, h 222 0, f 0 95, h 0 80, h 212 0", """
        h< Normal>None | 100+0 reset BardLute2:1/2 Start | 90-10 reset
        h< None>None skipped | 100+0 BardLute2:1/2 | 90+0
        f> Normal>None | 90+0 | 95-5 BardLute2:1/2
        h< Normal>None | 95+0 BardLute2:0/2 End | 80-10
        h< None>None skipped | 95+0 | 80+0
        """)]
    [InlineData(Class.Necromancer, Class.DemonHunter, "h 211 0, h 5 50, h 211 0, h 25 0, h 100 40", """
        h< MinionSummon>None | 100+0 reset NecromancerMinion1:1/1 Start | 100+0 reset
        h< MinionAttack>None | 100+0 NecromancerMinion1:1/1 Renew | 50-50
        h< MinionRevival>None skipped | 100+0 NecromancerMinion1:1/1 | 50+0
        h< MinionCrit>None | 100+0 NecromancerMinion1:0/1 End | 0-50
        f> Revive>None | 40+40 | 100+0
        """)]
    [InlineData(Class.Druid, Class.Warlock, "f 4 100, h 0 80, f 5 60, h 5 50, h 0 40", """
        f> Normal>Evaded | 100+0 reset | 100+0 reset LegacyPreparing
        h< Normal>None | 100+0 DruidRage Start | 80-20
        f> Fireball>BattleMageCometTakeDamage | 80+0 | 60-40 DruidRage
        h< SwoopAttack>None | 60+0 DruidEagle Start | 50-30
        h< Normal>None | 60+0 DruidEagle End | 40-10
        """)]
    public void Older_rounds_are_translated(Class hero, Class foe, string rounds, string told)
    {
        // One code can differ by class: 5 is MinionAttack for the necromancer, Fireball for the
        // warlock and SwoopAttack for the druid. Code 100 turns the round round: "h 100 40" is
        // told as the foe's Revive, and the 40 is his own new life, hence 40+40. Older rounds
        // carry no life of the attacker, so it has to be remembered from earlier ones.
        var battle = Make(hero, foe, Rounds(rounds, Legacy));
        new LegacyFightEnricher(GameModelManager.CurrentGameModel, battle).EnrichBattle();
        Assert.Equal(told.ReplaceLineEndings("\n"), Tell(battle));
    }

    [Fact]
    public void A_winner_goes_on_as_he_is_and_the_own_guild_stands_on_the_left()
    {
        var model = GameModelManager.CurrentGameModel;
        model.Players.Own.GuildID = 5;
        // The hero ends the first fight with 60 and mode=20. In the second he must start from that
        // 60 and not from LifeStart, so 50 is told as 50-10, with neither a reset nor a new Start
        // of his stance. The foe starts afresh at 100.
        var battle = Make(Class.Paladin, Class.Warrior, Rounds("h 0 0 60 0 mode=20", Current), Rounds("f 0 0 100 50 otherMode=20", Current), []);
        battle.GetFight(0)!.FightType = FightType.Battle;
        // The own guild is second in the battle, which must swap the sides: the hero's blow is
        // told with > and the foe's with <, the reverse of the tests above.
        battle.GuildIDs[1] = 5;
        // An absent opponent in a fight without rounds must not make the enricher fail.
        battle.GetFight(2)!.Combatants[1] = null;
        new FightEnricher(model, battle).EnrichBattle();
        Assert.Equal("h> Normal>None | 60-40 reset PaladinStance2 Start | 0-100 reset\nf< Normal>None | 100+0 reset | 50-10 PaladinStance2", Tell(battle));
        Assert.True(battle.SwapSides && battle.GetFight(1)!.ShowDefenderLeft);
    }
}
