/*
 * Chooses and sets the sprite and colour behind a monster. LoadFightBackground picks a loader by
 * the kind of fight; portals and guild tournaments tint a gradient, while the other loaders work
 * out a sprite, bundle and atlas name and pass them to SetBackground. That method takes the sprite
 * from the shared dictionary of known sprites or has LoadFromAtlas fetch the atlas, which then
 * fills the dictionary for later calls. Raid numbers must go through FromRaid before the table of
 * ranges can place them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What stands behind a monster's picture. The backgrounds lie in a few atlases, each of which is fetched whole.</summary>
public static class MonsterBackgroundSprites
{
    const string Folder = "monsters/backgrounds/";
    const string General = "bg_monster_general";
    /// <summary>
    /// A hundred raid numbers share fifty monsters: 1000 and 1050 both become 193, 1049 and 1099
    /// both become 242. This works because 1000 is a multiple of RaidMonsters.
    /// </summary>
    const int FirstRaidID = 1000, LastRaidID = 1099, FirstRaidMonster = 193, LastRaidMonster = 242, RaidMonsters = 50, RaidVariants = 3;
    const int FirstHydra = 1300, LastHydra = 1319;
    const int PetsPerHabitat = 20, FirstBoss = 18;

    /// <summary>
    /// The bundle already contains Folder here, whereas the rows of ranges leave it out and RangeOf
    /// adds it.
    /// </summary>
    static readonly (string Bundle, string Atlas) petAtlas = ($"{Folder}petsbackgrounds", "PetsBackgrounds");

    /// <summary>
    /// Both ends are inclusive and the first match wins, so keep the ranges from overlapping.
    /// Several rows may share an atlas.
    /// </summary>
    static readonly (int First, int Last, string Sprite, string Bundle, string Atlas)[] ranges =
    [
        (1, 172, General, "monsterbackgroundsgeneral", "General"),
        (FirstRaidMonster, LastRaidMonster, "", "monsterbackgroundsguild", "Guild"),
        (400, 499, "bg_monster_tower", "monsterbackgroundstower", "Tower"),
        (600, 619, "bg_monster_easteros", "monsterbackgroundeasteros", "Easteros"),
        (1100, 1112, "bg_monster_academy_1", "monsterbackgroundsacademy", "Academy"),
        (1113, 1119, "bg_monster_academy_2", "monsterbackgroundsacademy", "Academy"),
        (1120, 1129, "bg_monster_birthday", "monsterbackgroundbirthday", "Birthday"),
        (1130, 1139, "bg_monster_dragon", "monsterbackgrounddragons", "Dragons"),
        (1140, 1149, "bg_monster_horror", "monsterbackgroundhorror", "Horror"),
        (1150, 1159, "bg_monster_superheroes", "monsterbackgroundsuperheroes", "Superheroes"),
        (1160, 1169, "bg_monster_anime", "monsterbackgroundanime", "Anime"),
        (1170, 1179, "bg_monster_monster", "monsterbackgroundgiantmonsters", "GiantMonsters"),
        (1180, 1189, General, "monsterbackgroundsgeneral", "General"),
        (1200, 1219, "bg_monster_ring", "monsterbackgroundsring", "Ring"),
        (FirstHydra, LastHydra, "bg_monster_hydra", "monsterbackgroundsguild", "Guild"),
        (1320, 1329, General, "monsterbackgroundsgeneral", "General"),
        (1400, 1409, "bg_monster_nordic", "monsterbackgroundsnordic", "Nordic"),
        (1410, 1419, "bg_monster_greek", "monsterbackgroundsgreek", "Greek"),
    ];

    /// <summary>By tens of the monster's number, from 500.</summary>
    static readonly Color[] portalColors =
    [
        new(0.645283f, 0.6765816f, 1), new(0.9528302f, 0.7735099f, 0.4260769f), new(0.2935565f, 0.7169812f, 0.4319838f),
        new(0.7075472f, 0.1524486f, 0.04271979f), new(0.38f, 0.38f, 0.38f),
        new(0.2800285f, 0.4895874f, 0.7169812f), new(0.6226415f, 0.4717723f, 0.2431826f), new(0.5943396f, 0.4157426f, 0.3947312f),
        new(0.5283019f, 0.3209683f, 0.4182881f), new(0.2657707f, 0.4687104f, 0.5943396f),
    ];

    /// <summary>By fifties of the tower's levels.</summary>
    static readonly Color[] tournamentColors =
    [
        Of(71, 23, 16), Of(229, 81, 2), Of(97, 89, 10), Of(255, 231, 65), Of(55, 226, 187), Of(89, 34, 115), Of(32, 23, 20), Of(157, 8, 0), Of(25, 62, 152),
        Of(71, 23, 16),
    ];

    /// <summary>
    /// Keyed by atlas and sprite together, because the general background exists in more than one
    /// atlas under the same name.
    /// </summary>
    static readonly Dictionary<string, Sprite> known = [];

    /// <summary>The monsters of guild raids have numbers of their own.</summary>
    public static int FromRaid(int id) => id is >= FirstRaidID and <= LastRaidID ? FirstRaidMonster + id % RaidMonsters : id;

    public static string GetAssetName(int id) => RangeOf(id).Sprite;
    public static string GetAssetBundleName(int id) => RangeOf(id).Bundle;
    public static string GetSpriteAtlasName(int id) => RangeOf(id).Atlas;

    /// <summary>
    /// The last two of each twenty are bosses: a remainder of 18 gives "_boss1", 19 gives "_boss2",
    /// all others the plain habitat.
    /// </summary>
    public static string GetAssetName(PetType type, int id) =>
        $"pet_bg_{ContentIdentifierHelper.ToPetHabitat((int)type)}{(id % PetsPerHabitat) switch { FirstBoss => "_boss1", FirstBoss + 1 => "_boss2", _ => "" }}";

    /// <summary>The atlas that a monster's background lies in.</summary>
    public static ContentIdentifier GetIdentifier(int id) => MonsterSprites.IsPet(id)
        ? new(typeof(SpriteAtlas), petAtlas.Bundle, petAtlas.Atlas)
        : new(typeof(SpriteAtlas), GetAssetBundleName(FromRaid(id)), GetSpriteAtlasName(FromRaid(id)));

    /// <summary>
    /// Integer division makes steps of ten: 500 to 509 take the first colour, 590 to 599 the tenth.
    /// Numbers below 500 take the second, and from 600 on the default applies.
    /// </summary>
    public static Color GetPortalEnemyBackgroundColor(int id) => (id / 10 - 50) switch
    {
        < 0 => portalColors[1],
        var tens => tens < portalColors.Length ? portalColors[tens] : ColorProvider.PortraitDefault,
    };

    /// <summary>
    /// Levels 1 to 50 take the first colour, 51 to 100 the second. Clamp keeps the tenth from level
    /// 451 upwards, and the first for zero or less.
    /// </summary>
    public static Color GetGuildTournamentBackgroundColor(long currentLevel) =>
        tournamentColors[Math.Clamp((currentLevel - 1) / 50, 0, tournamentColors.Length - 1)];

    /// <summary>
    /// Only raids read gameModel for their background, and level and isReplay matter only in guild
    /// tournaments. Kinds not listed fall back to the monster's own range.
    /// </summary>
    public static void LoadFightBackground(Image image, int id, GameModel gameModel, FightType fightType, DungeonType dungeonType,
        bool isShadow, int level, bool isReplay)
    {
        switch (fightType)
        {
            case FightType.Raid: LoadRaidBackground(image, id, gameModel, isFight: true); break;
            case FightType.ClassicDungeon or FightType.Tower or FightType.Shadow: LoadDungeonBackground(image, id, dungeonType, isShadow); break;
            case FightType.PlayerPortal or FightType.GuildPortal: LoadPortalBackground(image, id); break;
            case FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend: LoadPetBackground(image, id); break;
            case FightType.GuildPet: LoadHydraBackground(image, id); break;
            case FightType.GuildTournament or FightType.GuildTournamentRaid: LoadGuildTournamentBackground(image, gameModel, level, isReplay); break;
            default: LoadOwnBackground(image, id); break;
        }
    }

    public static void LoadDungeonBackground(Image image, int monsterID, DungeonType dungeonType, bool isShadowWorld)
    {
        // Training camp and sandstorm are general in both worlds, the twister only in the shadow
        // world.
        if (dungeonType is DungeonType.TrainingCamp or DungeonType.Sandstorm || (dungeonType == DungeonType.Twister && isShadowWorld))
            LoadGeneralMonsterBackground(image);
        else LoadOwnBackground(image, monsterID);
    }

    public static void LoadGeneralMonsterBackground(Image image) =>
        SetBackground(image, General, $"{Folder}monsterbackgroundsgeneral", "MonsterBackgroundsGeneral");

    /// <summary>
    /// Habitats are blocks of twenty counted from PetStartIndex, but the boss remainder is taken
    /// from petID itself; the two line up only while PetStartIndex is a multiple of twenty.
    /// </summary>
    public static void LoadPetBackground(Image image, int petID) =>
        SetBackground(image, GetAssetName((PetType)((petID - MonsterSprites.PetStartIndex) / PetsPerHabitat), petID), petAtlas.Bundle, petAtlas.Atlas);

    public static void LoadHydraBackground(Image image, int id)
    {
        // Numbers outside 1300 to 1319 are treated as pets.
        if (id is >= FirstHydra and <= LastHydra) LoadOwnBackground(image, id);
        else LoadPetBackground(image, id);
    }

    /// <summary>In the guild's own view each raid has another background.</summary>
    public static void LoadRaidBackground(Image image, int id, GameModel gameModel, bool isFight)
    {
        id = FromRaid(id);
        // No guild, zero and negative variants all count as 1; the next line sends anything above
        // 3 back to 1 as well.
        int variant = Math.Max(1, gameModel.Guilds.Own?.NextRaidVariant ?? 1);
        if (variant > RaidVariants) variant = 1;
        bool isPlain = isFight || id is < FirstRaidMonster or > LastRaidMonster;
        // The sprite changes with the view, but the atlas stays that of the monster's range, so a
        // raid fight takes the general background out of the guild's atlas.
        SetBackground(image, isPlain ? General : $"bg_monster_raid_{variant}", GetAssetBundleName(id), GetSpriteAtlasName(id));
    }

    public static void LoadPortalBackground(Image image, int id)
    {
        image.Sprite = SpriteProvider.LinearGradientBottom;
        image.Color = GetPortalEnemyBackgroundColor(id);
    }

    public static void LoadGuildTournamentBackground(Image image, GameModel gameModel, int level, bool isReplay)
    {
        image.Sprite = SpriteProvider.LinearGradientTop;
        // A replay always gets the colour of level 1, whatever level is passed.
        image.Color = GetGuildTournamentBackgroundColor(isReplay ? 1 : level);
    }

    /// <summary>Shows a sprite of an atlas, or a plain glow for a monster without background.</summary>
    public static void SetBackground(Image image, string assetName, string assetBundleName, string spriteAtlasName)
    {
        // Set on every call, since the image may still carry the tint of a portal or tournament.
        image.Color = assetName == "" ? ColorProvider.PortraitDefault : Color.White;
        if (assetName == "") image.Sprite = SpriteProvider.PortraitGlowSprite;
        // The guild's atlas has a general background of its own.
        else if (known.TryGetValue(KeyOf(spriteAtlasName, assetName), out var sprite)) image.Sprite = sprite;
        else LoadFromAtlas(image.ShowLater(), assetName, new(typeof(SpriteAtlas), assetBundleName, spriteAtlasName));
    }

    static void ForgetAssets() => known.Clear();

    static void LoadOwnBackground(Image image, int id) => SetBackground(image, GetAssetName(id), GetAssetBundleName(id), GetSpriteAtlasName(id));

    static void LoadFromAtlas(Action<Sprite?> show, string assetName, ContentIdentifier atlas) => ContentManager.LoadContent(atlas, () =>
    {
        // Stores all sprites of the atlas, not just the wanted one, so its other backgrounds need
        // no further load. Assigning by key lets a repeated load overwrite entries instead of
        // throwing; an atlas that is null adds nothing.
        foreach (var sprite in ContentManager.GetContent<SpriteAtlas>(atlas)?.Sprites ?? []) known[KeyOf(atlas.AssetName, sprite.Name)] = sprite;
        // If the atlas lacks the sprite, show is not called.
        if (known.TryGetValue(KeyOf(atlas.AssetName, assetName), out var found)) show(found);
    });

    static string KeyOf(string atlas, string sprite) => $"{atlas}/{sprite}";

    /// <summary>
    /// Without a match Array.Find returns a default tuple whose Bundle is null, which the pattern
    /// rejects. Number 173 lies in no range and so ends in the plain glow.
    /// </summary>
    static (string Sprite, string Bundle, string Atlas) RangeOf(int id) =>
        Array.Find(ranges, range => id >= range.First && id <= range.Last) is { Bundle: not null } found
            ? (found.Sprite, Folder + found.Bundle, $"MonsterBackgrounds{found.Atlas}")
            : ("", "", "");

    /// <summary>
    /// Dividing by a float keeps the fraction: 51 would give 0.2, where integers would give 0.
    /// </summary>
    static Color Of(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f);
}
