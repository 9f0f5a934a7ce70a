/*
 * Classifies chapters by item type, class, rarity and dungeon, partly by name and partly by
 * arithmetic on enum values. The arithmetic needs each class's armour to fill ten consecutive
 * values, five normal kinds and then the same five epic ones, in the order ArmorPieces also uses.
 * Reordering ScrapbookChapterType, ItemType or DungeonType changes results without a compile
 * error.
 */
using static KestroGames.Varnquist.ScrapbooksModel.ScrapbookChapterType;

namespace KestroGames.Varnquist.ScrapbooksModel;

public static class ScrapbookChapterTypeExtensions
{
    /// <summary>
    /// Chapters from here on must run in the same order as DungeonType from 0.
    /// </summary>
    const int DungeonStartIndex = (int)MonsterDesecratedCatacombs;

    /// <summary>Chapters of each class's armour: five kinds of normal pieces, then five of epic ones.</summary>
    const int PiecesPerClass = 5;

    /// <summary>The items come in five colours.</summary>
    public static bool HasColors(this ScrapbookChapterType chapter) => chapter is WarriorWeapons or ScoutWeapons or MageWeapons or Shields
        or MageArmor or ScoutArmor or WarriorArmor or Necklaces or Rings;

    /// <summary>
    /// Leaves out single epic pieces such as WarriorClothesEpic, which IsEpicPiece recognises;
    /// callers that mean both have to ask both.
    /// </summary>
    public static bool IsEpic(this ScrapbookChapterType chapter) => chapter is WarriorWeaponsEpic or ScoutWeaponsEpic or MageWeaponsEpic or ShieldsEpic
        or MageArmorEpic or ScoutArmorEpic or WarriorArmorEpic or NecklacesEpic or RingsEpic or TalismansEpic;

    public static bool IsLegendary(this ScrapbookChapterType chapter) => chapter is >= LegendariesWizard and <= LegendariesHoliday;

    /// <summary>Epic pieces of armour, whose chapters are only parts of an epic one.</summary>
    internal static bool IsEpicPiece(this ScrapbookChapterType chapter) => IsPiece(chapter) && (chapter - WarriorClothes) / PiecesPerClass % 2 == 1;

    /// <summary>
    /// WarriorGlovesEpic lies 7 after WarriorClothes: 7 / 5 = 1 is odd, so it is epic, and 7 % 5 =
    /// 2 gives the third armour type.
    /// </summary>
    public static ItemType ToItemType(this ScrapbookChapterType chapter) => chapter switch
    {
        WarriorWeapons or ScoutWeapons or MageWeapons or WarriorWeaponsEpic or ScoutWeaponsEpic or MageWeaponsEpic => ItemType.Weapon,
        Shields or ShieldsEpic => ItemType.Shield,
        Necklaces or NecklacesEpic => ItemType.Necklace,
        Rings or RingsEpic => ItemType.Ring,
        Talismans or TalismansEpic => ItemType.Talisman,
        _ => IsPiece(chapter) ? ItemType.Armor + (chapter - WarriorClothes) % PiecesPerClass : ItemType.None,
    };

    /// <summary>The class whose items a chapter shows; jewellery counts as the warriors'.</summary>
    internal static Class ToClass(this ScrapbookChapterType chapter) => chapter switch
    {
        MageWeapons or MageWeaponsEpic or (>= MageClothes and <= MageBeltsEpic) => Class.Mage,
        ScoutWeapons or ScoutWeaponsEpic or (>= ScoutClothes and <= ScoutBeltsEpic) => Class.Scout,
        _ => Class.Warrior,
    };

    /// <summary>
    /// A chapter that joins all five kinds of armour has no single item type, so the range accepts
    /// it before ToItemType is asked.
    /// </summary>
    public static bool IsItem(this ScrapbookChapterType chapter) => chapter is >= MageArmor and <= WarriorArmorEpic || chapter.ToItemType() != ItemType.None;

    /// <summary>
    /// The two named chapters stand outside the shared order; the rest are converted by distance,
    /// so the caller must pass a dungeon's chapter.
    /// </summary>
    public static DungeonType ToDungeonType(this ScrapbookChapterType chapter) => chapter switch
    {
        MonsterTrainingCamp => DungeonType.TrainingCamp,
        MonsterYtDungeon => DungeonType.YTDungeon,
        _ => (DungeonType)(chapter - DungeonStartIndex),
    };

    static bool IsPiece(ScrapbookChapterType chapter) => chapter is >= WarriorClothes and <= ScoutBeltsEpic;
}
