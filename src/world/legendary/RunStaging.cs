namespace KestroGames.PracticeWorld;

/// <summary>Arranges a run as the developer's words ask. A number that means nothing changes nothing.</summary>
sealed class RunStaging(Hero me) : RunRules(me)
{
    /// <summary>The left door as words have left it; before the first word a dark one. Whoever is in a room is taken out of it.</summary>
    RunDoor Door
    {
        get
        {
            if (Descent.Status != DungeonStatus.Decision) LeaveRoom(Math.Min(Descent.Room, Descent.Rooms - 1));
            return Descent.Doors[0].IsStaged ? Descent.Doors[0] : new(DungeonStep.Dark) { IsStaged = true };
        }
        set => Descent.Doors = [value, Descent.Doors[1].IsFree ? Descent.Doors[1] : new(DungeonStep.Dark)];
    }

    /// <summary>Stands the hero before the doors that follow a room, alive and with a gem for each boss behind him.</summary>
    public void LeaveRoom(int room)
    {
        if (Descent.Status == DungeonStatus.Dead) Run.Rise(share: 1);
        Descent.Room = room;
        Descent.ChallengeWins = 0;
        Descent.RoomOfLastFall = Math.Min(Descent.RoomOfLastFall, room);
        Descent.Haul.LayOut();
        Gems.Kept = [.. Gems.Kept.Union(RunGemKinds.All.Select(gem => gem.Type)).Take(Descent.FloorOf(room + 1))];
        new DoorBuilder(Me).OfferNext();
    }

    public void SetLife(int percent)
    {
        if (Descent.Status == DungeonStatus.Dead) Run.FellAt = Me.Realm.Now - Varnquist.Models.Dungeons.FullLifeDuration * percent / 100;
        else Descent.Life.Before = Descent.Life.Now = Math.Max(1, Descent.Life.Most * percent / 100);
    }

    public void AddCharm(DungeonBuffType type)
    {
        if (type == DungeonBuffType.None || !Enum.IsDefined(type) || Descent.Status == DungeonStatus.Dead) return;
        Receive(RunCharm.Of(type, isBig: false, Gems));
        Descent.BeginTurn();
    }

    public void AddGem(DungeonGemOfFate gem) => Gems.Kept = [.. Gems.Kept.Union([gem]).TakeLast(RunGems.Most)];

    public void SetDoor(DungeonStep kind)
    {
        if (Enum.IsDefined(kind) && (kind is DungeonStep.Monster or DungeonStep.MiniBoss or DungeonStep.Boss or >= DungeonStep.Blocked))
            Door = Door with { Kind = kind };
    }

    public void SetTrap(DungeonTrap trap)
    {
        if (Enum.IsDefined(trap)) Door = Door with { Trap = trap };
    }

    public void SetRoom(DungeonStep kind)
    {
        if (RoomBuilder.CanBuild(kind)) Door = Door with { Behind = new RoomBuilder(Me).Build(kind) };
    }

    public void SetContainer(ContainerType container)
    {
        if (Enum.IsDefined(container)) Door = Door with { Behind = RunStep.Of(container) };
    }

    public void SetVariant(long variant)
    {
        if (Door.Behind is { } room && variant >= 1 && variant <= RoomBuilder.Variants(room.Kind))
            Door = Door with { Behind = room with { Value = variant } };
    }
}
