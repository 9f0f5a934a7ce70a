using static KestroGames.Varnquist.DungeonModel.DungeonGemOfFateGenerationEffect;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.PracticeWorld;

/// <summary>Makes the two doors to the next room. One of them is always free to enter.</summary>
sealed class DoorBuilder(Hero me) : RunRules(me)
{
    const int TrapPercent = 12, MoreTrapsPercent = 30;

    /// <summary>Out of about a hundred.</summary>
    static readonly (DungeonStep Kind, int Weight)[] usual =
    [
        (Monster, 36), (Dark, 22), (DoorLocked, 9), (DoorLockedDouble, 2), (DoorLockedEpic, 1), (Special, 8), (Blocked, 6), (HungryDoorWood, 4),
        (DoorHP, 3), (DoorCurse, 3), (BlessDoor, 2), (WheelOfFortuneDoor, 2), (DoorLockedHalf, 2),
    ];

    /// <summary>What gems add to these weights.</summary>
    static readonly (DungeonGemOfFateGenerationEffect Effect, DungeonStep Kind, int Weight)[] changes =
    [
        (MoreHpDoors, DoorHP, 6), (LessHpDoors, DoorHP, -2), (MoreDebuffDoors, DoorCurse, 6), (LessDebuffDoors, DoorCurse, -2),
        (MoreUnknownRooms, Dark, 18), (LessUnknownRooms, Dark, -14), (EpicDoors, DoorLockedEpic, 4), (AjarDoors, DoorLockedHalf, 8),
        (DoubleLockedDoors, DoorLockedDouble, 8),
    ];

    static readonly DungeonStep[] hungry = [.. Enum.GetValues<DungeonStep>().Where(HungryDoors.IsHungry)];
    static readonly DungeonTrap[] traps = [.. Enum.GetValues<DungeonTrap>().Where(trap => trap != DungeonTrap.None)];

    /// <summary>The others would cover a hungry door's mouth, and what it asks for.</summary>
    static readonly DungeonTrap[] onFloor = [DungeonTrap.Beartrap, DungeonTrap.Tripwire, DungeonTrap.Shark];

    public void OfferNext() => (Descent.Doors, Descent.Status) = (Pair(Descent.Room + 1), DungeonStatus.Decision);

    RunDoor[] Pair(int room)
    {
        if (room % Descent.RoomsOfAFloor == 0) return [new(Boss), new(Blocked)];
        if (Descent.ChallengeWins > 0)
            return [new(Descent.ChallengeWins < RunFights.ChallengeRounds ? ChallengeDoor1 + Descent.ChallengeWins : Blocked), new(ChallengeDoorExit)];
        var first = Descent.Sights.Find(sight => sight.Room == room) is { } due ? new RunDoor(due.Door) : AnyDoor();
        var second = AnyDoor();
        while (!first.IsFree && !second.IsFree) second = AnyDoor();
        return Chance.Any(true, false) ? [first, second] : [second, first];
    }

    RunDoor AnyDoor()
    {
        var kind = Chance.Draw([.. usual.Select(lot => (lot.Kind, lot.Weight + Change(lot.Kind)))]);
        var door = new RunDoor(HungryDoors.IsHungry(kind) ? Chance.Any(hungry) : kind);
        // The client tells a trap's doing from a door's only where the door itself does nothing to the hero.
        bool canHoldTrap = kind is not (Blocked or DoorHP or DoorCurse or BlessDoor or WheelOfFortuneDoor);
        bool isTrapped = canHoldTrap && Chance.Inflicts(Gems.Has(MoreTraps) ? MoreTrapsPercent : TrapPercent);
        return isTrapped ? door with { Trap = Chance.Any(HungryDoors.IsHungry(kind) ? onFloor : traps) } : door;
    }

    int Change(DungeonStep kind) => changes.Where(change => change.Kind == kind && Gems.Has(change.Effect)).Sum(change => change.Weight);
}
