/*
 * Settles a meeting with a monster in one go, by fight or by flight. Both take the wound through
 * Survives, and stop at once if it returns false, because the fall has then already been written
 * into the Descent. Otherwise they end in Descent.GoOn, which either adds the prize as the room's
 * next step or, given null, completes the room.
 */
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateEffect;

namespace KestroGames.PracticeWorld;

/// <summary>Fights and flights. There is no battle to replay: a monster costs life, and who has some left has won.</summary>
sealed class RunFights(Hero me) : RunRules(me)
{
    public const int ChallengeRounds = 5;

    /// <summary>In per cent of the life.</summary>
    const int LightestWound = 4, HeaviestWound = 10, MiniBossWound = 15, BossWound = 30;

    const double Weak = 0.6, Strong = 1.5;
    const int FlightPercent = 55, KeyPercent = 35, GoldPercent = 60, FloorMishapPercent = 25, SpecialEquipmentPercent = 40, SecondKeyPercent = 30;
    const int MiniBossPurses = 5, SpecialPurses = 2, UltimatePrizes = 3;

    public void Fight(RunStep monster)
    {
        Me.Report(TaskType.InteractiveDungeonFight);
        // Bosses are tested first, so the charm is not even marked as used against them. A monster
        // that falls at once deals no wound and leaves no mishap.
        bool fallsAtOnce = !monster.IsBoss && Charms.Use(DungeonBuffType.OneHitWonder) != null;
        if (!fallsAtOnce && !Survives(Wound(monster))) return;
        if (!fallsAtOnce && !monster.IsBoss) LeaveMishap();
        Run.Record.Monsters++;
        Me.Report(new MonsterBeaten((int)-monster.Value));
        // The wins are read from the door's place in the enum, not counted up: ChallengeDoor1
        // gives 1. The numbered doors must therefore stay consecutive.
        if (Descent.Entered is { IsChallenge: true, Kind: not DungeonStep.ChallengeDoorExit and var numeral })
            Descent.ChallengeWins = numeral - DungeonStep.ChallengeDoor1 + 1;
        Descent.GoOn(monster.IsBoss ? Treasure(monster) : Spoils(monster));
    }

    /// <summary>Even a flight that fails leads out of the room, with a wound. It ends a challenge.</summary>
    public void Flee(RunStep monster)
    {
        Descent.ChallengeWins = 0;
        // Where no gem changes the 55, a flight fails in 45 of 100 cases; a small OpenShoelace
        // with power 50 makes that 67.5.
        double failure = (100 - Gems.Scale(FleeChance, FlightPercent)) * Charms.More(DungeonBuffType.OpenShoelace);
        if (Dice.Inflicts(failure) && !Survives(Gems.Scale(FleeDamage, Wound(monster)))) return;
        if (Dice.Grants(Gems.Amount(FleeKeyChance))) FindKeys(1);
        if (Dice.Inflicts(Gems.Amount(FleeDebuffChance))) Curse(AnyMishap);
        Descent.GoOn();
    }

    /// <summary>
    /// BrokenArmor matters only for ordinary monsters, Masquerade for bosses too. Before gems, a
    /// strong monster's heaviest wound is 10 * 1.5 = 15, and 19.5 with a small BrokenArmor of 30.
    /// </summary>
    double Wound(RunStep monster)
    {
        double plain = monster.Kind switch
        {
            DungeonStep.Boss => BossWound,
            DungeonStep.MiniBoss => MiniBossWound,
            var kind => Dice.Between(LightestWound, HeaviestWound) * Charms.More(DungeonBuffType.BrokenArmor)
                * kind switch { DungeonStep.MonsterWeak => Weak, DungeonStep.Monster => 1, _ => Strong },
        };
        return Gems.Scale(MonsterDamage, plain) * Charms.Less(DungeonBuffType.Masquerade);
    }

    /// <summary>
    /// At most one mishap comes of a fight: the gems' chance is rolled only if the floor has no
    /// usual mishap or its roll has missed.
    /// </summary>
    void LeaveMishap()
    {
        if (DotCast.FloorMishap(Descent.Floor) is not DungeonBuffType.None and var usual && Dice.Inflicts(FloorMishapPercent)) Curse(usual);
        else if (Dice.Inflicts(Gems.Amount(MonsterDebuffChance))) Curse(AnyMishap);
    }

    /// <summary>
    /// The first roll that succeeds decides, so there is one prize at most. The magnet is asked
    /// before all of them and so wears even when a blessing or equipment comes; a small one of 70
    /// raises 35 to 59.5. Special monsters leave at least gold, others may leave nothing.
    /// </summary>
    RunStep? Spoils(RunStep monster)
    {
        double magnetism = Charms.More(DungeonBuffType.Magnet);
        if (Dice.Grants(Gems.Amount(MonsterBuffChance))) return RunPrizes.Charm(AnyBlessing);
        if (monster.IsSpecialMonster && Prizes.HoldsEquipment(SpecialEquipmentPercent)) return Prizes.Equipment();
        if (Prizes.HoldsKeys(KeyPercent * magnetism)) return RunPrizes.Keys(magnetism > 1 && Dice.Grants(SecondKeyPercent) ? 2 : 1);
        return monster.IsSpecialMonster ? Prizes.Gold(SpecialPurses) : Dice.Grants(GoldPercent) ? Prizes.Gold() : null;
    }

    RunStep Treasure(RunStep boss)
    {
        if (boss.Kind == DungeonStep.MiniBoss) return Prizes.Gold(MiniBossPurses);
        int count = Descent.IsUltimate ? UltimatePrizes : 1;
        return Descent.IsInLastRoom ? RunStep.Of([.. Legendaries.Draw(Me, Run.Theme).Take(count)]) : Prizes.Epics(count);
    }
}
