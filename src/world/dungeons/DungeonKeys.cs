using static KestroGames.PracticeWorld.KeySource;
using static KestroGames.Varnquist.DungeonModel.DungeonType;

namespace KestroGames.PracticeWorld;

/// <summary>The key of every dungeon, as the client's lists of conditions promise it.</summary>
static class DungeonKeys
{
    /// <summary>Where the first dungeon of each world begins.</summary>
    const int LightLevel = 10, ShadowLevel = 140;

    /// <summary>In the shadow world each of the first dungeons opens halfway through the one before.</summary>
    const int Halfway = 5;

    /// <summary>Those whose key only asks for a level: how it is found, and from when in either world. The shadow's 0 is no such key.</summary>
    static readonly (DungeonType Type, KeySource Source, int Light, int Shadow)[] byLevel =
    [
        (MinesOfVevuzu, Road, 20, 0), (RuinsOfGnark, Road, 30, 0), (CutthroatGrotto, Road, 40, 0), (EmeraldScaleAltar, Road, 50, 0),
        (ToxicTree, Road, 70, 0), (MagmaStream, Road, 80, 0), (FrostBloodTemple, Road, 95, 0), (PyramidsOfMadness, Road, 110, 0),
        (Academy, AtOnce, 200, 350), (Nordic, Mine, 180, 280), (Greek, Mine, 200, 300), (Birthday, Mine, 270, 350), (Dragons, Mine, 210, 320),
        (Horror, Mine, 240, 350), (Superheroes, Mine, 280, 370), (Anime, Mine, 340, 500), (GiantMonsters, Mine, 480, 600), (RetroGames, Mine, 500, 620),
        (KestroServerRoom, Mine, 520, 640), (ZombieHunter, Mine, 540, 660), (RetroSeries, Mine, 560, 680), (KestroMeetingRoom, Mine, 580, 700),
    ];

    public static IReadOnlyList<DungeonKey> All { get; } =
    [
        new(Dungeon.Camp, AtOnce, Restrictions.DungeonsUnlockLevel),
        new(Light(DesecratedCatacombs), AtOnce, LightLevel),
        new(Dungeon.Portal, AtOnce, 99),
        new(Dungeon.Tower, AtOnce, 125) { NeedsFirstNine = true },
        new(Shadow(Twister), AtOnce, 130) { NeedsTower = true },
        new(Shadow(DesecratedCatacombs), AtOnce, ShadowLevel) { NeedsTower = true },
        new(Dungeon.Gallery, AtOnce, 222) { NeedsTower = true },
        new(Light(Sandstorm), AtOnce, 500, Light(GiantMonsters)),

        .. byLevel.Select(key => new DungeonKey(Light(key.Type), key.Source, key.Light)),
        new(Light(BlackSkullFortress), AtOnce, After: Light(PyramidsOfMadness)) { NeedsFirstNine = true },
        .. new[] { CircusOfTerror, Hell, _13thFloor }.Select(type => new DungeonKey(Light(type), AtOnce, After: Light(type - 1))),
        new(Light(Easteros), Mine, After: Light(CircusOfTerror)),
        new(Light(Ring), Mine, After: Light(CircusOfTerror), Floors: Halfway),

        .. byLevel.Where(key => key.Shadow > 0).Select(key => new DungeonKey(Shadow(key.Type), key.Source, key.Shadow) { NeedsTower = true }),
        .. from type in Dungeon.Types
           where type is > DesecratedCatacombs and <= Easteros
           select new DungeonKey(Shadow(type), Mine, After: Shadow(type - 1), Floors: Halfway),
        new(Shadow(Ring), Mine, After: Shadow(Hell), Floors: Halfway),

        .. from type in new[] { Easteros_B, Academy_B, Ring_B, _13thFloor_B }
           from isShadow in new[] { false, true }
           select new DungeonKey(new(type, isShadow), AtOnce, After: new(type.MapToAVariantsOnly(), isShadow)),
    ];

    static readonly Dictionary<Dungeon, DungeonKey> byDungeon = All.ToDictionary(key => key.Opens);

    public static bool Exists(Dungeon dungeon) => byDungeon.ContainsKey(dungeon);

    /// <summary>Of its first enemy: its key's level, or for a key without one where the dungeon before leaves off.</summary>
    public static int LevelOf(Dungeon dungeon) => byDungeon[dungeon] is { Level: 0, After: { } before } key
        ? before.LevelOn(key.Floors)
        : byDungeon[dungeon].Level;

    static Dungeon Light(DungeonType type) => new(type);

    static Dungeon Shadow(DungeonType type) => new(type, IsShadow: true);
}
