/*
 * Turns a painted place and an index into the bundle and asset name of its picture. NameOf holds
 * the table of bare names; GetAssetBundlePath and GetAssetName add the graphics suffix to its
 * halves, and GetIdentifier joins them. Pets and dungeon fights first turn their own enums into an
 * index and then go the same way.
 */
namespace KestroGames.Varnquist.View.Components;

// The painted places: each is one picture in a bundle of its own.
partial class ContentIdentifierHelper
{
    /// <summary>The grounds of the dungeons follow those of the quests.</summary>
    const int FirstDungeonPlace = 51;
    /// <summary>
    /// NameOf has no arm for the sandstorm, so this number leads to questbackground78 and
    /// location78.
    /// </summary>
    const int SandstormPlace = 78;

    /// <summary>
    /// The position has to match the number of the PetType, which GetPetBackground casts to an
    /// index: 0 is shadow, 4 is water.
    /// </summary>
    static readonly string[] habitats = ["shadow", "light", "earth", "fire", "water"];

    /// <summary>
    /// An index outside 0 to 4 gives an empty name instead of throwing.
    /// </summary>
    public static string ToPetHabitat(int index) => habitats.ElementAtOrDefault(index) ?? "";

    /// <summary>
    /// The suffix comes twice, after the outer folder and after the bundle: the tower in low
    /// resolution is locations_sd/towerbackground_sd.
    /// </summary>
    public static string GetAssetBundlePath(BackgroundType bgType, int index) => $"locations{Suffix}/{NameOf(bgType, index).Folder}{Suffix}";

    public static string GetAssetName(BackgroundType bgType, int index) => NameOf(bgType, index).Asset + Suffix;

    public static ContentIdentifier GetIdentifier(BackgroundType bgType, int index) =>
        new(typeof(Sprite), GetAssetBundlePath(bgType, index), GetAssetName(bgType, index));

    public static ContentIdentifier GetPetBackground(PetType petType) => GetIdentifier(BackgroundType.Pets, (int)petType);

    /// <summary>Where the fights of a dungeon take place.</summary>
    public static ContentIdentifier GetBackgroundIdentifier(GameModel model, DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower when !isShadow => GetIdentifier(BackgroundType.Tower, 0),
        DungeonType.SinglePortal when !isShadow => GetIdentifier(BackgroundType.Portal, model.Dungeons.PlayerPortalLocation),
        DungeonType.Sandstorm => GetIdentifier(BackgroundType.Sandstorm, SandstormPlace),
        _ => GetIdentifier(BackgroundType.Quest, (int)type + FirstDungeonPlace),
    };

    /// <summary>
    /// The index counts only for pets, portals, guild tournaments and the last arm. Portal folders
    /// count from 0 but their assets from 1: index 0 is portalbackground0 with location_portal_1.
    /// The last arm takes quests, dungeons and whatever else has no arm, and pads the asset to two
    /// digits: 5 is questbackground5 with location05. The arena folders end in -ol, by which
    /// BgOverlayProvider knows that an overlay lies in the bundle.
    /// </summary>
    static (string Folder, string Asset) NameOf(BackgroundType type, int index) => type switch
    {
        BackgroundType.Pets => ($"petsbackground{index}", $"location_pets_{ToPetHabitat(index)}"),
        BackgroundType.FortressDay => ("fortressdaybackground", "bg_fort"),
        BackgroundType.FortressBattle => ("fortressbattlebackground", "fortress_battle"),
        BackgroundType.Underworld => ("underworldbackground", "location_underworld"),
        BackgroundType.UnderworldBuildings => ("underworldbuildingsbackground", "bg_underworld"),
        BackgroundType.GuildRaid => ("guildraidbackground", "location_raid"),
        BackgroundType.GuildBattle => ("guildbattlebackground", "location_battle"),
        BackgroundType.Portal => ($"portalbackground{index}", $"location_portal_{index + 1}"),
        BackgroundType.Tower => ("towerbackground", "location_tower"),
        BackgroundType.Wheel => ("wheelbackground", "bg_wheel"),
        BackgroundType.Work => ("workbackground", "bg_guard"),
        BackgroundType.ArenaDay => ("arenadaybackground-ol", "arena_day"),
        BackgroundType.ArenaNight => ("arenanightbackground-ol", "arena_night"),
        BackgroundType.Options => ("optionsbackground", "bg_options"),
        BackgroundType.Hydra => ("hydrabackground", "location_hydra"),
        BackgroundType.Registration => ("registrationbackground", "bg_registration"),
        BackgroundType.GoldenFrameGuy => ("goldenframeguy_portrait", "goldenframeguy_portrait"),
        BackgroundType.ClassSelectBg => ("classselectbackground", "bg_classselect"),
        BackgroundType.GuildTournament => ($"gtbackground{index}", $"location_gt_{index}"),
        BackgroundType.Gambler => ("gamblerbackground", "bg_gambler"),
        BackgroundType.TravelingDungeon => ("travelingdungeonbackground", "location_travelingdungeon"),
        BackgroundType.CircusBoss => ("circusbossbackground", "location_circus_boss"),
        BackgroundType.CircusTrash => ("circustrashbackground", "location_circus_trash"),
        _ => ($"questbackground{index}", $"location{index:00}"),
    };
}
