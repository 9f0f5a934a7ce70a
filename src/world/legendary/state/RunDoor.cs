namespace KestroGames.PracticeWorld;

/// <summary>One of the two doors before which the hero stands.</summary>
sealed record RunDoor(DungeonStep Kind, DungeonTrap Trap = DungeonTrap.None)
{
    /// <summary>Whether a developer's word has put it there.</summary>
    public bool IsStaged { get; init; }

    /// <summary>What such a word has put behind it; else that is drawn when the door opens.</summary>
    public RunStep? Behind { get; init; }

    public bool IsChallenge => Kind is >= DungeonStep.ChallengeDoor1 and <= DungeonStep.ChallengeDoorExit;
    public bool IsLocked => DotRules.KeysNeeded(Kind, hasTwoLeftHands: false) > 0;

    /// <summary>Whether it opens without keys, life or materials.</summary>
    public bool IsFree => Kind is not (DungeonStep.Blocked or DungeonStep.DoorHP) && !IsLocked && !HungryDoors.IsHungry(Kind);
}
