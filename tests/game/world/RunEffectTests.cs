/*
 * Measures the legendary dungeon by staging small scenes and repeating them. Begin makes a fresh
 * Descent and then runs outfit, which puts on the gem or charm in question; Play, Open and Take
 * walk through the scene by the ordinary choices. Once runs a scene under a given luck, Share
 * averages many with luck 0, and Compare sets a measure without the outfit against one with it.
 * Other tests begin a scene themselves and read the Descent, and two walkers play whole runs.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.DungeonModel.DungeonBuffType;
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateEffect;
using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateGenerationEffect;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;
using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.Tests;

/// <summary>The legendary dungeon over many throws of the dice: runs end, care pays, and what is shown acts as its text says.</summary>
public class RunEffectTests : WithHero
{
    /// <summary>
    /// The three kinds of luck settle a throw, so that a single trial is enough. Life of 10,000
    /// makes one per cent equal to 100 points.
    /// </summary>
    const int Trials = 3000, WholeLife = 10_000, BadLuck = 1, MiddlingLuck = 50, GoodLuck = 100;

    readonly Hero me;
    readonly ITestOutputHelper output;

    /// <summary>What the hero has with him in each trial.</summary>
    Action outfit = () => { };

    public RunEffectTests(ITestOutputHelper output)
    {
        this.output = output;
        // The world has to be entered before Hero is read. The constructor runs for each test
        // case, so none inherits the hero or outfit of another.
        EnterRich(level: 66);
        Bless("runtheme", 1);
        me = Hero;
    }

    /// <summary>
    /// Read anew each time, because Begin replaces the object; a Descent kept from before would be
    /// out of date.
    /// </summary>
    Descent Descent => me.Run.Descent;
    /// <summary>
    /// A cure makes this negative, so measures of healing turn the sign.
    /// </summary>
    double Wound => Descent.Life.Before - Descent.Life.Now;

    [Fact]
    public void Every_run_ends_and_care_saves_lives()
    {
        const int Runs = 100;
        var careful = new RunWalker(new(me), isCareful: true, seed: 1);
        var blind = new RunWalker(new(me), isCareful: false, seed: 2);
        int[] withCare = Enumerable.Range(0, Runs).Select(_ => careful.Walk()).ToArray();
        int[] without = Enumerable.Range(0, Runs).Select(_ => blind.Walk()).ToArray();
        output.WriteLine($"careful {withCare.Min()} to {withCare.Max()}, {withCare.Average()}; blind {without.Min()} to {without.Max()}, {without.Average()}");

        Assert.InRange(withCare.Max(), 1, 7);
        // The blind walker's average must lie at least two above the careful one's. With 3 for the
        // careful, the blind has to come out between 5 and 9.
        Assert.InRange(without.Average(), withCare.Average() + 2, 9);
        // Each kind of step must be met by one of the walkers, apart from these three. Except
        // keeps the order of the enum, so the array must follow it, and a new kind that nobody
        // meets makes the test fail.
        DungeonStep[] neverSent = [DungeonStep.None, Trap, Stairs];
        Assert.Equal(neverSent, Enum.GetValues<DungeonStep>().Except(blind.Met).Except(careful.Met));
    }

    [Fact]
    public void Both_sides_of_every_gem_act_as_they_say()
    {
        // Skips the first value of the enum and compares in order, so the list of gems must have
        // each of the others at its place.
        Assert.Equal(Enum.GetValues<DungeonGemOfFate>().Skip(1), RunGemKinds.All.Select(gem => gem.Type));
        foreach (var gem in RunGemKinds.All)
        {
            Check(gem, gem.PositiveEffect, gem.PositiveValue, DotLocaHelper.GetGemOfFatePositiveEffectKey(gem.PositiveEffect));
            Check(gem, gem.NegativeEffect, gem.NegativeValue, DotLocaHelper.GetGemOfFateNegativeEffectKey(gem.NegativeEffect));
        }

        void Check(GemOfFateData gem, DungeonGemOfFateEffect effect, int amount, string textID)
        {
            // A side whose effect is None changes how the dungeon is built instead, and is then
            // measured by the gem's GenEffect.
            bool changesDungeon = effect == DungeonGemOfFateEffect.None;
            Assert.NotEmpty(changesDungeon ? DotLocaHelper.GetGemOfFateGenerationEffectKey(gem.GenEffect) : textID);
            // The gem is put on by the outfit, after Begin has made the new Descent; set any
            // earlier it would be lost.
            var (without, with) = Compare(() => changesDungeon ? Measure(gem.GenEffect) : Measure(effect), () => Descent.Gems.Kept = [gem.Type]);
            // The order of the arms matters. Changes to the dungeon only need a clear shift,
            // durations grow by whole rooms, and a chance that was zero must become the amount
            // itself, as no ratio can be formed. The rest is relative: an amount of 50 should turn
            // a chance of 0.1 into 0.15.
            bool holds = effect switch
            {
                _ when changesDungeon => gem.GenEffect is LessHpDoors or LessDebuffDoors or LessUnknownRooms ? with < 0.7 * without : with > 1.5 * without,
                BuffDuration or DebuffDuration => with == without + amount,
                _ when without == 0 => IsAbout(with, amount / 100.0),
                _ => IsAbout(with / without, 1 + amount / 100.0),
            };
            Assert.True(holds, $"{gem.Type}, {effect} {amount} {gem.GenEffect}: {without} without, {with} with it");
        }
    }

    [Theory]
    [InlineData(Greed, 1)]
    [InlineData(Magnet, 1)]
    [InlineData(BrokenArmor, 1)]
    [InlineData(OpenShoelace, 1)]
    [InlineData(Masquerade, -1)]
    [InlineData(Modesty, -1)]
    public void A_charm_changes_its_matter_by_its_power(DungeonBuffType type, int direction)
    {
        // Each charm is measured by what it touches: Greed by the gold of a small boss, Magnet and
        // Modesty by the same chance of a key. OpenShoelace spoils flight, so failures are counted
        // to make its power show as a rise.
        var (without, with) = Compare(() => type switch
        {
            Greed => Once(MiddlingLuck, () => Play(MiniBoss, MonsterFight).Step!.Value),
            Magnet or Modesty => Measure(KeyChance),
            OpenShoelace => 1 - Measure(FleeChance),
            _ => Measure(MonsterDamage),
        }, () => Staging.AddCharm(type));
        int power = RunCharm.Of(type, isBig: false, new RunGems()).Power;
        // A power of 30 means a ratio of 1.3 for direction 1 and of 0.7 for direction -1.
        Assert.True(IsAbout(with / without, 1 + direction * power / 100.0), $"{without} without, {with} with it");
    }

    [Theory]
    [InlineData(HealOverTime, 5 * 300)]
    [InlineData(Poisoned, -4 * 200)]
    [InlineData(DungeonBuffType.Potion, 1500)]
    public void Soup_and_poison_count_their_rooms_and_a_potion_none(DungeonBuffType type, int change)
    {
        Begin();
        Staging.AddCharm(type);
        // Eight rooms outlast both the five of the soup and the four of the poison, so the charm
        // must be gone at the end.
        for (int room = 0; room < 8; room++) Play(Empty, Proceed, Proceed);
        // From half life, 5000, soup leads to 6500 and poison to 4200. The potion gives its 1500
        // once, however many rooms follow.
        Assert.Equal(WholeLife / 2 + change, Descent.Life.Now);
        Assert.Null(Descent.Charms.Find(type));
    }

    [Fact]
    public void Poison_leaves_the_last_life()
    {
        Begin();
        Staging.AddCharm(Poisoned);
        Staging.SetLife(1);
        Play(Empty, Proceed, Proceed);
        // Poison would take 200 here, but stops at 1, and the run goes on.
        Assert.Equal((DungeonStatus.Decision, 1), (Descent.Status, Descent.Life.Now));
    }

    [Theory]
    [InlineData(OneHitWonder)]
    [InlineData(BrokenArmor)]
    public void Bosses_are_above_some_charms(DungeonBuffType type)
    {
        outfit = () => Staging.AddCharm(type);
        // Neither charm changes the wound from a boss, which stays at 3000.
        Assert.Equal(0.3 * WholeLife, Once(MiddlingLuck, () => WoundOf(Boss, MonsterFight)));
        // The Balrog is no such boss: OneHitWonder spares the hero his wound, BrokenArmor does
        // not. The comparison is between two truth values, not two amounts.
        Assert.Equal(type == OneHitWonder, Once(MiddlingLuck, () => WoundOf(Special_Balrog, SpecialUse)) == 0);
    }

    /// <summary>
    /// The keys count on from door to door, starting at 10. Without a charm the doors take 1, 2 and
    /// 1, which leaves 9, 7 and 6. Crowbar saves the keys of two doors, TwoLeftHands doubles each
    /// price, and TrapDefuser spares two traps but not the third.
    /// </summary>
    [Theory]
    [InlineData(DungeonBuffType.None, new[] { 9, 7, 6 }, new[] { true, true, true })]
    [InlineData(Crowbar, new[] { 10, 10, 9 }, new[] { true, true, true })]
    [InlineData(TwoLeftHands, new[] { 8, 4, 2 }, new[] { true, true, true })]
    [InlineData(TrapDefuser, new[] { 9, 7, 6 }, new[] { false, false, true })]
    public void Locks_take_keys_and_traps_hurt_but_for_charms(DungeonBuffType type, int[] keysLeft, bool[] hurts)
    {
        Begin();
        Staging.AddCharm(type);
        Descent.Keys = 10;
        foreach (var (index, door) in new[] { DoorLocked, DoorLockedDouble, DoorLockedEpic }.Index())
        {
            Staging.SetDoor(door);
            Staging.SetTrap(DungeonTrap.Shark);
            // Going through the door is enough to spend keys and spring the trap; the room behind
            // is empty.
            Play(Empty);
            Assert.Equal((keysLeft[index], hurts[index]), (Descent.Keys, Wound > 0));
        }
    }

    [Fact]
    public void Of_four_blessings_the_one_that_ends_first_gives_way()
    {
        Begin();
        foreach (var type in new[] { Greed, OneHitWonder, Masquerade, Greed, HealOverTime }) Staging.AddCharm(type);
        // Three blessings fit at once. The second Greed renews the first instead of taking another
        // place, and HealOverTime then pushes out OneHitWonder and stands where it stood.
        Assert.Equal([Greed, HealOverTime, Masquerade], Descent.Charms.Blessings.Select(charm => charm.Type));
    }

    [Theory]
    [InlineData(0, DungeonBuffType.None)]
    [InlineData(1, Modesty)]
    [InlineData(2, Poisoned)]
    [InlineData(3, BrokenArmor)]
    public void Monsters_leave_the_mishap_of_their_floor(int floor, DungeonBuffType mishap)
    {
        Begin(BadLuck);
        // Sets the hero at the start of the floor by counting rooms: floor 2 begins after twice
        // the rooms of one floor.
        Descent.Room = floor * Descent.RoomsOfAFloor;
        Assert.Equal(mishap, Play(DungeonStep.Monster, MonsterFight).Charms.Latest);
    }

    /// <param name="lifeChange">In per cent.</param>
    [Theory]
    [InlineData(Special_Life_Fountain, SpecialUse, BadLuck, 25, null)]
    [InlineData(Special_Narrator, SpecialUse, GoodLuck, 20, null)]
    [InlineData(Special_Narrator, SpecialUse, BadLuck, -8, null)]
    [InlineData(Special_Hole, SpecialUse, GoodLuck, -10, null)]
    [InlineData(Special_Water, SpecialUse, GoodLuck, -10, null)]
    [InlineData(Special_Water, SpecialIgnore, GoodLuck, -20, null)]
    [InlineData(Special_Sewer, SpecialUse, GoodLuck, -8, LootItem)]
    [InlineData(Special_Sewer, SpecialIgnore, BadLuck, 0, null)]
    [InlineData(Special_Spider, SpecialUse, BadLuck, 0, null)]
    [InlineData(Special_Rock_Paper_Scissors, RPSShowRock, GoodLuck, 0, LootItem)]
    [InlineData(Special_Rock_Paper_Scissors, RPSShowRock, MiddlingLuck, 0, ChangeHealth)]
    [InlineData(Special_Rock_Paper_Scissors, RPSShowRock, BadLuck, -8, ChangeHealth)]
    [InlineData(Special_Wheel, SpecialUse, MiddlingLuck, 0, LootGold)]
    [InlineData(Special_Wheel, SpecialUse, BadLuck, 0, ReceiveBuffDebuff)]
    public void Special_rooms_answer_as_the_client_reads_them(DungeonStep room, DungeonInteractionType choice, int luck, int lifeChange, DungeonStep? next)
    {
        Begin(luck);
        Play(room, choice);
        // A change of 25 per cent is 2500 points and one of -8 is -800. A null in next means that
        // no further step may be waiting.
        Assert.Equal((lifeChange * WholeLife / 100, next), (-Wound, Descent.Step?.Kind));
        Assert.Equal(room == Special_Spider ? Poisoned : DungeonBuffType.None, Descent.Charms.Latest);
        // The first step has to carry the hero's own choice as its value.
        if (room == Special_Rock_Paper_Scissors) Assert.Equal((long)choice, Descent.Steps[0].Value);
    }

    [Theory]
    [InlineData(1, ContainerType.ChestChallenge, 0)]
    [InlineData(4, ContainerType.ChestChallenge, 1)]
    [InlineData(5, ContainerType.ChestFull, 2)]
    public void The_challenge_counts_up_and_its_chest_grows(int wins, ContainerType chest, int epics)
    {
        // Masquerade lessens what monsters do to the hero, who starts with half his life and has
        // up to five fights ahead.
        outfit = () => Staging.AddCharm(Masquerade);
        Begin(GoodLuck);
        Staging.SetDoor(ChallengeDoor1);
        for (int round = 0; round < wins; round++)
        {
            // Counting up from the first door relies on the challenge doors having consecutive
            // values in the enum.
            Assert.Equal(ChallengeDoor1 + round, Descent.Doors[0].Kind);
            Take(GoLeft, MonsterFight, ItemCollect, Proceed);
        }
        // After four wins the fifth door is offered; after five the way on is blocked and the exit
        // remains.
        Assert.Equal([wins == 5 ? Blocked : ChallengeDoor1 + wins, ChallengeDoorExit], Descent.Doors.Select(door => door.Kind));
        Take(GoRight, ContainerOpen);
        // The kind of chest is in the first step's value, while the items belong to the step now
        // waiting.
        Assert.Equal(((long)chest, epics), (Descent.Steps[0].Value, Descent.Step!.Items.Count(item => item.IsEpic)));
    }

    [Fact]
    public void A_challenge_is_over_also_for_whoever_leaves_its_chest_shut()
    {
        Begin(GoodLuck);
        Staging.SetDoor(ChallengeDoor1);
        // The chest is ignored, not opened, and the doors after it must still be ordinary ones.
        Take(GoLeft, MonsterFight, ItemCollect, Proceed, GoRight, ContainerIgnore, Proceed);
        Assert.DoesNotContain(Descent.Doors, door => door.IsChallenge);
    }

    RunStaging Staging => new(me);

    /// <summary>
    /// Allows 15 per cent either way, so 0.2 accepts values between 0.17 and 0.23. It is no use for
    /// an expected zero, since the division then gives no finite number.
    /// </summary>
    static bool IsAbout(double measured, double told) => Math.Abs(measured / told - 1) < 0.15;

    (double Without, double With) Compare(Func<double> measure, Action wear)
    {
        // The bare measure comes first with an empty outfit. Afterwards the given one stays in
        // place until something else is set, so a later scene in the same test would still wear
        // it.
        outfit = () => { };
        double without = measure();
        outfit = wear;
        return (without, measure());
    }

    /// <summary>What an effect is about: a chance, a wound, a cure or a length.</summary>
    double Measure(DungeonGemOfFateEffect effect) => effect switch
    {
        KeyChance => Share(() => Play(DungeonStep.Monster, MonsterFight).Step?.Kind == LootItem),
        FleeChance => Share(() => WoundOf(DungeonStep.Monster, MonsterFlee) == 0),
        FleeKeyChance => Share(() => Play(DungeonStep.Monster, MonsterFlee).Keys > 0),
        FleeDebuffChance => Share(() => Play(DungeonStep.Monster, MonsterFlee).Charms.Mishaps.Count > 0),
        MonsterBuffChance => Share(() => Play(DungeonStep.Monster, MonsterFight).Step?.Kind == ReceiveBuffDebuff),
        MonsterDebuffChance => Share(() => Play(DungeonStep.Monster, MonsterFight).Charms.Mishaps.Count > 0),
        DebuffTier2Chance => Share(() => Open(ContainerType.ChestCurse).Charms.Mishaps.Exists(IsBig)),
        BarrelBuffChance => Share(() => Open(ContainerType.BuffBarrel).Charms.Mishaps.Count == 0),
        BarrelBuffTier2Chance => Share(() => Open(ContainerType.BuffBarrel).Charms.Blessings.Exists(IsBig))
            / Share(() => Open(ContainerType.BuffBarrel).Charms.Blessings.Count > 0),
        ContainerExtraBuff => Share(() => Open(ContainerType.ChestBronze).Charms.Latest != DungeonBuffType.None),
        ItemChance => Share(() => Open(ContainerType.ChestSilver).Step!.Items.Any(item => item.Type.IsEquippable())),
        FleeDamage => Once(BadLuck, () => WoundOf(DungeonStep.Monster, MonsterFlee)),
        MonsterDamage => Once(MiddlingLuck, () => WoundOf(DungeonStep.Monster, MonsterFight)),
        HealingPower => Once(MiddlingLuck, () => -WoundOf(Special_Life_Fountain, SpecialUse)),
        HPChestDamage => Once(MiddlingLuck, () => WholeLife / 2 - Open(ContainerType.ChestHP).Life.Now),
        HPDoorDamage => Once(MiddlingLuck, () => WoundAt(new(DoorHP))),
        TrapDamage => Once(MiddlingLuck, () => WoundAt(new(Dark, DungeonTrap.Spear))),
        BuffDuration => Once(GoodLuck, () => RunCharm.Of(Masquerade, isBig: false, Descent.Gems).Duration),
        DebuffDuration => Once(GoodLuck, () => RunCharm.Of(Poisoned, isBig: false, Descent.Gems).Duration),
        StartLife => Once(MiddlingLuck, LifeAfterAFall),
        _ => throw new ArgumentException($"Nothing measures {effect}."),
    };

    /// <summary>How often it comes up.</summary>
    double Measure(DungeonGemOfFateGenerationEffect effect) => Share(() => effect switch
    {
        WeakerMonster => Behind(DungeonStep.Monster).Kind == MonsterWeak,
        StrongerMonster => Behind(DungeonStep.Monster).Kind == MonsterStrong,
        MoreHpChests => Behind(DoorLockedHalf).Value == (long)ContainerType.ChestHP,
        MoreDebuffChests => Behind(DoorLockedHalf).Value == (long)ContainerType.ChestCurse,
        MoreTraps => NextDoors().Any(door => door.Trap != DungeonTrap.None),
        CursedTraps => WoundAt(new(Dark, DungeonTrap.Spear)) == 0 && Descent.Charms.Mishaps.Count == 1,
        _ => NextDoors()[0].Kind == effect switch
        {
            MoreHpDoors or LessHpDoors => DoorHP,
            MoreDebuffDoors or LessDebuffDoors => DoorCurse,
            MoreUnknownRooms or LessUnknownRooms => Dark,
            EpicDoors => DoorLockedEpic,
            AjarDoors => DoorLockedHalf,
            DoubleLockedDoors => DoorLockedDouble,
            _ => throw new ArgumentException($"Nothing measures {effect}."),
        },
    });

    /// <summary>
    /// Each trial begins a run of its own, and the ones and zeros are averaged. At a chance of 0.1,
    /// 3000 trials scatter by about 0.0055, well inside the 15 per cent that IsAbout allows.
    /// </summary>
    double Share(Func<bool> happens) => Enumerable.Range(0, Trials).Average(_ => Once(luck: 0, () => happens() ? 1 : 0));

    double Once(int luck, Func<double> trial)
    {
        Begin(luck);
        return trial();
    }

    /// <summary>Before the first doors of a run without sights, with half his life.</summary>
    void Begin(int luck = 0)
    {
        // Luck is set before the outfit runs, so it already holds for whatever that does.
        me.Run.Luck = luck;
        // The new object drops the keys, gems and charms of the trial before. Half life leaves
        // room for wounds as well as cures.
        me.Run.Descent = new() { Life = new() { Whole = WholeLife, Most = WholeLife, Now = WholeLife / 2 } };
        Descent.Status = DungeonStatus.Decision;
        // Two doors must be there, because the scenes go left and WoundAt replaces the first.
        Descent.Doors = [new(Dark), new(Dark)];
        // Comes last, since the outfit writes to the Descent made above.
        outfit();
    }

    /// <summary>
    /// Tells a big charm by its duration alone, so it works for types whose big and small forms
    /// last differently. The gems are passed along because they may lengthen or shorten both.
    /// </summary>
    bool IsBig(RunCharm charm) => charm.Duration == RunCharm.Of(charm.Type, isBig: true, Descent.Gems).Duration;

    /// <summary>
    /// Builds what would be behind such a door without walking through it, so neither life nor keys
    /// are touched by a step.
    /// </summary>
    RunStep Behind(DungeonStep door) => new RoomBuilder(me).Behind(door);

    RunDoor[] NextDoors()
    {
        // OfferNext puts its doors into the Descent, from where they are read back.
        new DoorBuilder(me).OfferNext();
        return Descent.Doors;
    }

    double LifeAfterAFall()
    {
        // With a single point left the lava is sure to fell him. Rise then brings him back with a
        // share of 0.5, which StartLife gems alter.
        Staging.SetLife(1);
        Play(Special_Lava, SpecialUse);
        me.Run.Rise(share: 0.5);
        return Descent.Life.Now;
    }

    double WoundAt(RunDoor door)
    {
        // Replaces the left door only, and the wound is read right after passing it, before
        // anything in the room is chosen.
        Descent.Doors[0] = door;
        Take(GoLeft);
        return Wound;
    }

    double WoundOf(DungeonStep room, DungeonInteractionType choice)
    {
        Play(room, choice);
        return Wound;
    }

    Descent Open(ContainerType container)
    {
        // The container has to be staged before the hero goes left, as that step leads him to it.
        Staging.SetContainer(container);
        return Take(GoLeft, ContainerOpen);
    }

    Descent Play(DungeonStep room, params DungeonInteractionType[] choices)
    {
        Staging.SetRoom(room);
        // GoLeft is put before the given choices, so callers name only what happens inside the
        // room. The returned Descent is the live one, not a copy.
        return Take([GoLeft, .. choices]);
    }

    Descent Take(params DungeonInteractionType[] choices)
    {
        foreach (var choice in choices)
        {
            // Every choice is a turn of its own and must be opened first. What is read after
            // several choices, such as Steps, therefore belongs to the last of them.
            Descent.BeginTurn();
            new RunChoices(me).Take(choice);
        }
        return Descent;
    }
}
