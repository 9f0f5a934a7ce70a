namespace KestroGames.PracticeWorld;

/// <summary>One classic dungeon: who lives on its floors, how strong they are and what they carry. Floors count from 0.</summary>
/// <param name="IsShadow">Kept in the shadow world's lists, as the twister and the gallery are too.</param>
sealed record Dungeon(DungeonType Type, bool IsShadow = false)
{
    /// <summary>The enemy who is the hero's own mirror image.</summary>
    public const int Mirror = -1;

    const int FloorsPerAct = 10, FirstDemon = 550, FirstGround = 51;
    const double FirstStrength = 0.9, LastStrength = 1.15;

    /// <summary>The numbers that a list of progress has a place for.</summary>
    public static readonly DungeonType[] Types = [.. Enum.GetValues<DungeonType>().Where(type => type != DungeonType.None).Distinct().Order()];

    public static readonly Dungeon Camp = new(DungeonType.TrainingCamp), Tower = new(DungeonType.Tower), Portal = new(DungeonType.SinglePortal);
    public static readonly Dungeon Gallery = new(DungeonType.YTDungeon, IsShadow: true);

    static readonly Dictionary<DungeonType, int[]> dwellers = ReadAlbum();

    /// <summary>Whom the storms sweep along.</summary>
    static readonly int[] everybody = [.. DungeonHelper.GetDungeonMapTypes(DungeonCardType.Light).SelectMany(type => dwellers[type])];

    public DungeonCardType Card => Type.ToCardType(IsShadow);
    public int Floors => DungeonHelper.GetMaxLevel(Type, IsShadow);
    public bool HasCompanions => Card.IsCompanionSupported();
    public bool IsStorm => Card is DungeonCardType.Twister or DungeonCardType.Sandstorm;

    /// <summary>The picture behind its fights. The upper academy's own number is the desert's.</summary>
    public int Ground => Type == DungeonType.Sandstorm ? FirstGround + (int)DungeonType.Academy_B
        : FirstGround + (int)(Type == DungeonType.Academy_B ? DungeonType.Academy : Type);

    public Unlock Key => Card switch
    {
        DungeonCardType.SinglePortal => new(UnlockType.SinglePortal, 1),
        DungeonCardType.TrainingCamp => new(UnlockType.TrainingCampDungeon, 1),
        DungeonCardType.Sandstorm => new(UnlockType.SandstormDungeon, 1),
        _ => new(IsShadow ? UnlockType.ShadowDungeon : UnlockType.Dungeon, (int)Type + 1),
    };

    public FightType FightType => Card switch
    {
        DungeonCardType.Tower => FightType.Tower,
        DungeonCardType.SinglePortal => FightType.PlayerPortal,
        DungeonCardType.TrainingCamp => FightType.TrainingCampDungeon,
        _ => HasCompanions ? FightType.Shadow : FightType.ClassicDungeon,
    };

    public int MonsterOn(int floor) => IsStorm ? everybody[new Random((int)Type * Floors + floor).Next(everybody.Length)]
        : this == Portal ? FirstDemon + floor
        : floor < dwellers[Type].Length ? dwellers[Type][floor] : Mirror;

    public int LevelOn(int floor) => DungeonKeys.LevelOf(this) + Card switch
    {
        DungeonCardType.TrainingCamp => floor,
        DungeonCardType.Tower => 2 * floor,
        DungeonCardType.SinglePortal => 4 * floor,
        DungeonCardType.YTDungeon => 5 * floor,
        DungeonCardType.Twister => floor / 2,
        DungeonCardType.Sandstorm => floor / 4,
        _ => floor * (1 + DungeonKeys.LevelOf(this) / 60),
    };

    /// <summary>Against a typical hero of the enemy's level. It rises through each ten floors.</summary>
    public static double StrengthOn(int floor) => double.Lerp(FirstStrength, LastStrength, floor % FloorsPerAct / (FloorsPerAct - 1.0));

    /// <summary>In some places all are of one element; from the fifth dungeon on, every fourth enemy elsewhere has one.</summary>
    public ElementalType ElementOn(int floor) => Type switch
    {
        DungeonType.MagmaStream or DungeonType.Hell => ElementalType.Fire,
        DungeonType.FrostBloodTemple => ElementalType.Ice,
        DungeonType.KestroServerRoom => ElementalType.Lightning,
        DungeonType.TrainingCamp or < DungeonType.EmeraldScaleAltar => ElementalType.None,
        _ => floor % 4 == 3 ? (ElementalType)(1 + (floor / 4 + (int)Type) % 3) : ElementalType.None,
    };

    public bool HasItem(int floor) => this != Portal && floor % FloorsPerAct % 3 == 2;

    public bool HasEpic(int floor) => this != Portal && floor % FloorsPerAct == FloorsPerAct - 1;

    /// <summary>Only where the client's picture of the next key is the right one.</summary>
    public bool HasKey(int floor) => floor == Floors - 1 && (Type.WasExtendedDungeon() || (!IsShadow && Type <= DungeonType.Hell));

    /// <summary>The album lists each dungeon's monsters from the first floor to the last.</summary>
    static Dictionary<DungeonType, int[]> ReadAlbum() => ScrapbookHelper.CollectionEncyclopedia.ChapterRanges
        .Where(chapter => !chapter.Key.IsItem()
            && chapter.Key is not (ScrapbookChapterType.MonsterAdventure or ScrapbookChapterType.MonsterRaid or ScrapbookChapterType.MonsterPortal))
        .ToDictionary(chapter => chapter.Key.ToDungeonType(), chapter => chapter.Value.GetIndices().Select(MonsterScrapbookVolume.GetMonsterID).ToArray());
}
