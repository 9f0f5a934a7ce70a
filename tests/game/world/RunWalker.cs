/*
 * Plays a dungeon run from its beginning until it is no longer under way, sending one choice after
 * another and asserting on the state that each leaves. Walk is the loop: a dead hero rises, a
 * living one gets TakeATurn, which picks a door, acts on the current step or proceeds. Choices are
 * made from the hero's Descent, read anew after the courier has changed it. The careful flag
 * steers doors, fights and trades, while the seed settles which of equally good doors is taken.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;
using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.Tests;

/// <summary>Plays whole runs by the world's commands alone, and holds every answer against what the client's rooms can show.</summary>
/// <param name="isCareful">Avoids what hurts, runs from monsters and buys help. Else takes any door that opens, and touches everything.</param>
sealed class RunWalker(Courier courier, bool isCareful, int seed)
{
    /// <summary>
    /// Bounds the loop in Walk, so a run that makes no progress fails an assertion instead of
    /// hanging the tests.
    /// </summary>
    const int MostTurns = 2000;

    readonly Hero me = courier.Me;
    readonly Random random = new(seed);

    /// <summary>The kinds of doors and steps that have come up.</summary>
    public HashSet<DungeonStep> Met { get; } = [];

    Descent Descent => me.Run.Descent;

    /// <returns>The lives that it took, each a full one.</returns>
    public int Walk()
    {
        me.Run.Begin(isUltimate: false);
        for (int turn = 0; Descent.IsUnderWay; turn++)
        {
            Assert.InRange(turn, 0, MostTurns);
            Descent.Haul.LayOut();
            // Emptied before each turn, because TakeATurn counts on room for whatever a step hands
            // over.
            Array.Clear(me.Bags.Backpack);
            if (Descent.Status == DungeonStatus.Dead) me.Run.Rise(share: 1);
            else TakeATurn();
        }
        // The last life ends with the run and not with a fall, so it is added: two falls make
        // three lives.
        return Descent.Falls + 1;
    }

    /// <summary>Of a hero who lives, and has room in his backpack.</summary>
    public void TakeATurn()
    {
        if (Descent.Status == DungeonStatus.Decision) ChooseDoor();
        else if (Descent.Step is { } step) Act(step);
        else Take(Proceed);
        Assert.InRange(Descent.Steps.Count, 0, 3);
    }

    void Take(DungeonInteractionType choice) => courier.Send<IADungeonInteract>(choice);

    void ChooseDoor()
    {
        Assert.Contains(Descent.Doors, door => door.IsFree);
        Met.UnionWith(Descent.Doors.Select(door => door.Kind));
        // MinBy keeps the first of equals, so the shuffle decides ties; a careless walker rates
        // every door 0 and thus picks at random.
        var door = Descent.Doors.Where(Opens).Shuffled(random).MinBy(door => isCareful ? Danger(door) : 0);
        Take(ReferenceEquals(door, Descent.Doors[0]) ? GoLeft : GoRight);
        Assert.True(RoomBuilder.CanBuild(Descent.Steps[0].Kind));
    }

    /// <summary>Hungry doors are left shut: what a hero can feed them is no matter of care.</summary>
    bool Opens(RunDoor door) => door.Kind != Blocked && !HungryDoors.IsHungry(door.Kind) && (Descent.Charms.Find(DungeonBuffType.Crowbar) != null
        || Descent.Keys >= DotRules.KeysNeeded(door.Kind, Descent.Charms.Find(DungeonBuffType.TwoLeftHands) != null));

    /// <summary>
    /// Only the order of the sums counts: a trapped monster door makes 8 + 3 = 11 and is shunned
    /// more than an untrapped DoorHP at 10.
    /// </summary>
    static int Danger(RunDoor door) => (door.Trap == DungeonTrap.None ? 0 : 8) + door.Kind switch
    {
        MiniBoss => 15,
        DoorHP => 10,
        DoorCurse or (>= ChallengeDoor1 and <= ChallengeDoor5) => 5,
        DungeonStep.Monster => 3,
        Dark or Special => 1,
        _ => 0,
    };

    void Act(RunStep step)
    {
        Met.Add(step.Kind);
        if (step.IsPrize) Take(step.Kind == LootItem ? ItemCollect : Proceed);
        else if (step.Kind == LootGemOfFate) KeepGem();
        else if (step.IsMerchant) Trade(step);
        else if (step.IsPlainMonster || step.IsSpecialMonster || step.IsBoss) Meet(step);
        else if (isCareful && IsRisky(step)) Pass(step.Kind == Container ? ContainerIgnore : SpecialIgnore);
        else if (step is { Kind: Special_Grave, Value: DotRules.LockedGrave } && Descent.Keys == 0) Pass(SpecialIgnore);
        else Take(step.Kind switch { Container => ContainerOpen, Special_Rock_Paper_Scissors => RPSShowPaper, _ => SpecialUse });
    }

    /// <summary>
    /// Value is read as a container type only once the kind is Container, since other steps keep
    /// other things in it, such as a grave's state or a monster's negative number.
    /// </summary>
    static bool IsRisky(RunStep step) => step.Kind is Special_Sewer or Special_Spider or Special_Rock_Paper_Scissors
        || (step.Kind == Container && (ContainerType)step.Value is ContainerType.Mimic or ContainerType.ChestHP or ContainerType.ChestCurse);

    void Meet(RunStep monster)
    {
        Assert.True(monster.Value < 0);
        // Even a careful walker fights a boss, or any monster while he holds OneHitWonder.
        if (isCareful && !monster.IsBoss && Descent.Charms.Find(DungeonBuffType.OneHitWonder) == null)
        {
            Pass(monster.IsSpecialMonster ? SpecialIgnore : MonsterFlee);
            return;
        }
        Take(monster.IsSpecialMonster ? SpecialUse : MonsterFight);
        if (Descent.Status == DungeonStatus.Dead) return;
        // Nullable, because Descent.Step is null when nothing follows; only the last case allows a
        // fight to leave nothing.
        DungeonStep?[] shown = monster.Kind switch
        {
            Boss => [LootItem],
            MiniBoss => [LootGold],
            _ when monster.IsSpecialMonster => [LootItem, LootGold, ReceiveBuffDebuff],
            _ => [LootItem, LootGold, ReceiveBuffDebuff, null],
        };
        Assert.Contains(Descent.Step?.Kind, shown);
    }

    void Pass(DungeonInteractionType choice)
    {
        Take(choice);
        Assert.True(Descent.Status is DungeonStatus.RoomCompleted or DungeonStatus.Dead);
    }

    void KeepGem()
    {
        // Except drops doubles as well as kept gems, so the offer must hold exactly RunGems.Most
        // different gems that he does not have yet.
        Assert.Equal(RunGems.Most, Descent.Gems.Offered.Except(Descent.Gems.Kept).Count());
        courier.Send<IADungeonSelectSoulStone>(Descent.Gems.Offered[0]);
    }

    void Trade(RunStep merchant)
    {
        Assert.Equal(2, Descent.Offers.Count);
        // Takes the first offer that suits: a mishap only if careless and without a look at the
        // keys, anything else only if the keys suffice.
        var offer = Descent.Offers.Find(offer => offer.Charm.IsMishap ? !isCareful : offer.Keys <= Descent.Keys);
        if (offer == null) Pass(SpecialIgnore);
        else if (merchant.Kind == Special_Merchant) courier.Send<IADungeonMerchantBuy>(offer.Charm.Type, offer.Keys);
        else courier.Send<IADungeonDebuffMerchantBuy>(offer.Charm.Type, offer.Keys);
    }
}
