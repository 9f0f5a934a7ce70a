namespace KestroGames.PracticeWorld;

/// <summary>The character's way through the classic dungeons.</summary>
sealed class Dungeons : Part, IGivesBonuses, IWritesTower
{
    public const int Closed = -1;

    /// <summary>A key of the road turns up on every so-manieth adventure once it is due.</summary>
    const int AdventuresPerKey = 3;

    /// <summary>Floors won, by the dungeon's number.</summary>
    public Dictionary<int, int> Light { get; set; } = [];
    public Dictionary<int, int> Shadow { get; set; } = [];

    /// <summary>When the next fight is free. One wait serves all but the portal.</summary>
    public long NextFight { get; set; }

    public int AdventuresWithoutKey { get; set; }

    /// <summary>The share of his life that the demon behind the portal has lost, and the day of the last fight with him.</summary>
    public double DemonWounds { get; set; }
    public long PortalDay { get; set; }

    /// <summary>The dungeon that was opened or fought in last.</summary>
    public DungeonType LastType { get; set; } = DungeonType.TrainingCamp;
    public bool LastWasShadow { get; set; }

    /// <summary>Camp and portal are open by level alone, as the client has it; the others once their key is taken.</summary>
    public int FloorsWon(Dungeon dungeon) =>
        ListOf(dungeon).TryGetValue((int)dungeon.Type, out int floors) ? floors : IsOpenWithoutKey(dungeon) ? 0 : Closed;

    /// <summary>Companions who joined before the tower's key was found have let the hero in.</summary>
    bool IsOpenWithoutKey(Dungeon dungeon) => dungeon == Dungeon.Tower ? Me.Companions.HaveJoined
        : (dungeon == Dungeon.Camp || dungeon == Dungeon.Portal) && Me.Character.Level >= DungeonKeys.LevelOf(dungeon);

    public bool IsCleared(Dungeon dungeon) => FloorsWon(dungeon) >= dungeon.Floors;

    public bool HasEnemy(Dungeon dungeon) => FloorsWon(dungeon) != Closed && !IsCleared(dungeon);

    public bool CanFightDemon => HasEnemy(Dungeon.Portal) && PortalDay != Me.Realm.Today;

    public void SetFloorsWon(Dungeon dungeon, int floors)
    {
        ListOf(dungeon)[(int)dungeon.Type] = floors;
        (LastType, LastWasShadow) = dungeon;
    }

    /// <summary>For a search in the gem mine: lays the next key ready that is found there. False when none is due.</summary>
    public bool FindKeyInMine() => DueKeys(KeySource.Mine).FirstOrDefault() is { } key && Me.Unlocks.AddFirst(key.Type, key.ID);

    public override void Review()
    {
        foreach (var key in DueKeys(KeySource.AtOnce)) Me.Unlocks.Add(key.Type, key.ID);
    }

    /// <summary>Lays a key that a victory has made due where the fight's result looks for it.</summary>
    public void FindKeyAfterFight()
    {
        if (DueKeys(KeySource.AtOnce).FirstOrDefault(UnlockHelper.IsFightOrExpeditionRewardUnlock) is { } key) Me.Unlocks.AddFirst(key.Type, key.ID);
    }

    public override void Search(Finds finds)
    {
        if (DueKeys(KeySource.Road).FirstOrDefault() is not { } key) return;
        AdventuresWithoutKey++;
        if (AdventuresWithoutKey >= AdventuresPerKey && finds.TryAdd(key.Type, key.ID)) AdventuresWithoutKey = 0;
    }

    public override void Open(Unlock unlock)
    {
        if (DungeonKeys.All.FirstOrDefault(key => key.Opens.Key == unlock)?.Opens is not { } dungeon) return;
        SetFloorsWon(dungeon, Math.Max(0, FloorsWon(dungeon)));
        if (dungeon == Dungeon.Tower) Me.Companions.Join();
    }

    public void AddTo(Bonuses bonuses)
    {
        bonuses.Life += Math.Max(0, FloorsWon(Dungeon.Portal));
        bonuses.QuestGold += Math.Max(0, FloorsWon(Dungeon.Tower));
    }

    public override void Write(playersaveDataType save) => save.dungeonquestnextfreetry = NextFight;

    public void Write(towersaveDataType tower) => tower.towerlevel = Math.Max(0, FloorsWon(Dungeon.Tower));

    Dictionary<int, int> ListOf(Dungeon dungeon) => dungeon.IsShadow ? Shadow : Light;

    IEnumerable<Unlock> DueKeys(KeySource source) =>
        from key in DungeonKeys.All
        where key.Source == source && key.IsDue(Me) && !Me.Unlocks.Found.Contains(key.Opens.Key)
        select key.Opens.Key;
}

partial class Hero
{
    public Dungeons Dungeons => Part<Dungeons>();
}
