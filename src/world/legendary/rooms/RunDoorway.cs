/*
 * Each command changes the shared Descent, and the order of those changes carries the rules. Enter
 * takes keys and goods first, then lets the door's gift, mishap or trap act, then makes the room
 * the current one, and takes life last. Leave wears out the charms that count rooms and then has
 * new doors offered, or closes the run after the last room. A refusal is thrown as an exception by
 * Need, SpendKeys or Feed.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The way from room to room: through a door with its toll and its trap, and out again to the next two.</summary>
sealed class RunDoorway(Hero me) : RunRules(me)
{
    /// <summary>In per cent of the life.</summary>
    const int LifeToll = 10, TrapWound = 8;

    const int BigBlessingPercent = 25, WheelHourglasses = 3, WheelLuckyCoins = 5;

    /// <returns>What a door with a wheel has paid, unless that was a blessing or a mishap.</returns>
    public Reward? Enter(bool isLeft)
    {
        Need(Descent.Status == DungeonStatus.Decision);
        var door = Descent.Doors[isLeft ? 0 : 1];
        Need(door.Kind != DungeonStep.Blocked);
        Unlock(door);
        Feed(door.Kind);
        // What the door brings comes before the room, and so counts in it.
        var prize = door.Kind == DungeonStep.WheelOfFortuneDoor ? SpinWheel() : null;
        if (door.Kind == DungeonStep.BlessDoor) Bless(AnyBlessing, isBig: Dice.Grants(BigBlessingPercent));
        if (door.Kind == DungeonStep.DoorCurse) Curse(AnyMishap);
        // The trap's wound and the door's own are added up here but taken only after StepInto.
        // Survives counts Room down by one on a fall, so Room must have been counted up before.
        double wound = SpringTrap(door) + (door.Kind == DungeonStep.DoorHP ? Gems.Scale(DungeonGemOfFateEffect.HPDoorDamage, LifeToll) : 0);
        StepInto(door);
        if (Survives(wound) && Descent.Step is { IsMerchant: true }) new RunMerchants(Me).Stock();
        return prize;
    }

    /// <summary>Leaves a room that is done, for the next doors or for the end of the run.</summary>
    public void Leave()
    {
        if (Descent.IsInLastRoom)
        {
            Win();
            return;
        }
        Need(!Descent.Haul.IsWaiting, "rewards are waiting");
        // CountRoom wears the charms out before they act here, and returns them even if that has
        // removed them, so a charm still heals or hurts in its last room. Used is filled by hand
        // because nothing here goes through Charms.Use. Poison bypasses Survives, so no fall is
        // recorded here.
        foreach (var charm in Charms.CountRoom(Descent.Room).Where(charm => charm.Type is DungeonBuffType.HealOverTime or DungeonBuffType.Poisoned))
        {
            Charms.Used.Add(charm.Type);
            if (charm.IsMishap) Descent.Life.Lose(charm.Power, least: 1);
            else Heal(charm.Power);
        }
        if (Descent.Entered.Kind == DungeonStep.ChallengeDoorExit) Descent.ChallengeWins = 0;
        new DoorBuilder(Me).OfferNext();
    }

    void StepInto(RunDoor door)
    {
        // The first step is settled while Descent still shows the previous room and door. Steps
        // must be emptied before GoOn, which derives the status from their count: one step gives
        // Step1.
        var first = door.Behind ?? new RoomBuilder(Me).Behind(door.Kind);
        Descent.Room++;
        Descent.Entered = door;
        Descent.Steps = [];
        Gems.Offered = [];
        Descent.Haul.LayOut();
        Descent.GoOn(first);
        if (Descent.Sights.Find(sight => sight.Room == Descent.Room && sight.Door == door.Kind) is { } sight) sight.IsVisited = true;
        if (!door.IsChallenge) Descent.ChallengeWins = 0;
    }

    void Unlock(RunDoor door)
    {
        // The order of the tests spares charms: a crowbar wears only on a locked door, and
        // TwoLeftHands is asked only when no crowbar has helped.
        if (door.IsLocked && Charms.Use(DungeonBuffType.Crowbar) == null)
            SpendKeys(DotRules.KeysNeeded(door.Kind, hasTwoLeftHands: Charms.Use(DungeonBuffType.TwoLeftHands) != null));
    }

    /// <summary>Wood and stone come from the store or from the secret depot, never from both.</summary>
    void Feed(DungeonStep door)
    {
        var purse = Me.Purse;
        // A door of another kind matches no case and costs nothing. At a price of 100, with 80
        // wood in the store and 150 in the depot, the store keeps its 80 and the depot falls to
        // 50.
        long price = HungryDoors.Price(door, Me.Character.Level, Me.Fortress.WoodRoom, Me.Fortress.StoneRoom, Me.Underworld.SoulsPerHour);
        switch (door)
        {
            case DungeonStep.HungryDoorWood when purse.Wood >= price: purse.Wood -= price; break;
            case DungeonStep.HungryDoorWood: purse.SecretWood = Rest(purse.SecretWood); break;
            case DungeonStep.HungryDoorStone when purse.Stone >= price: purse.Stone -= price; break;
            case DungeonStep.HungryDoorStone: purse.SecretStone = Rest(purse.SecretStone); break;
            case DungeonStep.HungryDoorSouls: purse.Souls = Rest(purse.Souls); break;
            case DungeonStep.HungryDoorMetal: purse.Metal = Rest(purse.Metal); break;
            case DungeonStep.HungryDoorArcane: purse.Arcane = Rest(purse.Arcane); break;
            case DungeonStep.HungryDoorHourglass: purse.Hourglasses = Rest(purse.Hourglasses); break;
        }

        // Throws before the caller assigns, so a stock that is too small stays as it was.
        long Rest(long stock) => stock >= price ? stock - price : throw new Refusal("the door is still hungry");
    }

    /// <returns>The wound, in per cent of the life.</returns>
    double SpringTrap(RunDoor door)
    {
        // Without a trap the defuser is not touched; with one, it loses one of its uses.
        if (door.Trap == DungeonTrap.None || Charms.Use(DungeonBuffType.TrapDefuser) != null) return 0;
        if (!Gems.Has(DungeonGemOfFateGenerationEffect.CursedTraps)) return Gems.Scale(DungeonGemOfFateEffect.TrapDamage, TrapWound);
        Curse(AnyMishap);
        return 0;
    }

    /// <summary>
    /// The lots hold functions, so that only the one drawn is run and pays. They must stay ordered
    /// from best to worst, since a low roll is good. The weights add up to 100: a roll of 0.2 marks
    /// 20, which passes 5 and 10 and ends in the hourglasses.
    /// </summary>
    Reward? SpinWheel() => Dice.Draw<Func<Reward?>>(
        (() => Pay(RewardType.Mushrooms, 1), 5),
        (() => Pay(RewardType.LuckyCoins, WheelLuckyCoins), 10),
        (() => Pay(RewardType.Hourglass, WheelHourglasses), 10),
        (() => Pay(RewardType.Gold, Prizes.Gold().Value), 30),
        (() => Charm(AnyBlessing), 25),
        (() => Charm(AnyMishap), 20))();

    Reward? Pay(RewardType type, long amount)
    {
        var reward = new Reward(type, amount);
        Prizes.Give(reward);
        return reward;
    }

    /// <summary>
    /// Returns null so that Enter reports no reward; the charm shows in Charms.Latest instead.
    /// </summary>
    Reward? Charm(DungeonBuffType type)
    {
        Prizes.Give(type);
        return null;
    }

    void Win()
    {
        Descent.Status = DungeonStatus.DungeonCompleted;
        Run.Record.CountVictory(Descent.Falls);
        Me.Report(TaskType.InteractiveDungeonRuns);
        if (Me.HasPets && DotCast.Pet(Run.Theme) is > 0 and var pet) Me.Pets.FindEgg(Breed.OfMonster(pet));
    }
}
