/*
 * Decides which picture, font, help tab and lock belong to a chapter or book. SetCategoryIcon
 * tries IconOf first and falls back to ItemOf, which takes an example item from the table or, for
 * dungeon chapters, a key. LockOf returns a chapter's rules only while one of them is false; a
 * chapter without an entry counts as open. The table is only read, and the setters change just the
 * image or text they are given.
 */
using static KestroGames.Varnquist.ScrapbooksModel.ScrapbookChapterType;

namespace KestroGames.Varnquist.View.Components;

/// <summary>What the library and the album show alike.</summary>
public static class ScrapbookViewHelper
{
    public static readonly Color ClosedChapterColor = new(0.3f, 0.3f, 0.3f);

    /// <summary>The item that stands for a chapter of items.</summary>
    static readonly Dictionary<ScrapbookChapterType, ItemIdentifier> examples = new()
    {
        [WarriorWeapons] = new(ItemType.Weapon, 21, 1, Class.Warrior),
        [ScoutWeapons] = new(ItemType.Weapon, 4, 1, Class.Scout),
        [MageWeapons] = new(ItemType.Weapon, 2, 5, Class.Mage),
        [Shields] = new(ItemType.Shield, 5, 1, Class.Warrior),
        [WarriorWeaponsEpic] = new(ItemType.Weapon, 67, 1, Class.Warrior),
        [ScoutWeaponsEpic] = new(ItemType.Weapon, 68, 1, Class.Scout),
        [MageWeaponsEpic] = new(ItemType.Weapon, 65, 1, Class.Mage),
        [ShieldsEpic] = new(ItemType.Shield, 68, 1, Class.Warrior),
        [MageArmor] = new(ItemType.Armor, 3, 5, Class.Mage),
        [ScoutArmor] = new(ItemType.Armor, 6, 1, Class.Scout),
        [WarriorArmor] = new(ItemType.Armor, 7, 4, Class.Warrior),
        [MageArmorEpic] = new(ItemType.Armor, 65, 1, Class.Mage),
        [ScoutArmorEpic] = new(ItemType.Armor, 66, 1, Class.Scout),
        [WarriorArmorEpic] = new(ItemType.Armor, 64, 1, Class.Warrior),
        [Necklaces] = new(ItemType.Necklace, 21, 5, Class.Warrior),
        [Rings] = new(ItemType.Ring, 4, 1, Class.Warrior),
        [Talismans] = new(ItemType.Talisman, 4, 0, Class.Warrior),
        [NecklacesEpic] = new(ItemType.Necklace, 64, 1, Class.Warrior),
        [RingsEpic] = new(ItemType.Ring, 64, 1, Class.Warrior),
        [TalismansEpic] = new(ItemType.Talisman, 68, 0, Class.Warrior),
        [LegendariesWizard] = new(ItemType.Helmet, 102, 1, Class.Warrior),
        [LegendariesBirthday] = new(ItemType.Armor, 103, 1, Class.Warrior),
        [LegendariesTreat] = new(ItemType.Weapon, 104, 1, Class.Mage),
        [LegendariesVevuzu] = new(ItemType.Ring, 101, 1, Class.Warrior),
        [LegendariesMmo] = new(ItemType.Talisman, 108, 0, Class.Warrior),
        [LegendariesCthulhu] = new(ItemType.Weapon, 109, 1, Class.Warrior),
        [LegendariesDragonTemple] = new(ItemType.Weapon, 110, 1, Class.Warrior),
        [LegendariesHoliday] = new(ItemType.Weapon, 111, 1, Class.Warrior),
    };

    /// <summary>A chapter without an icon leaves the image as it is.</summary>
    public static void SetCategoryIcon(Image image, ScrapbookChapterType chapter)
    {
        // The icon wins over an item. AchievementsTavern stops here with the beer icon, while
        // WarriorWeapons has no icon and goes on to its example weapon from the table.
        if (IconOf(chapter) is { } icon) image.Sprite = icon;
        else if (ItemOf(chapter) is { } item)
        {
            // Set before the loading starts, so that an image used for another chapter before does
            // not go on showing that one's picture until the item is there.
            image.Sprite = SpriteProvider.DefaultSprite;
            ItemSprites.LoadItem(image, item);
        }
    }

    /// <summary>
    /// Both cases set a font, so a text that is used again loses the encoded look once showEncoded
    /// is false. The letters themselves stay unchanged.
    /// </summary>
    public static void SetItemFont(RichText text, bool showEncoded) => text.Font = showEncoded ? FontProvider.EncodedFont : FontProvider.BoldFont;

    /// <summary>The tab of the library's help that explains a book.</summary>
    public static int GetInfoTabIndex(ScrapbookEncyclopediaType encyclopedia) => encyclopedia switch
    {
        ScrapbookEncyclopediaType.Collection => 1,
        ScrapbookEncyclopediaType.Achievements => 2,
        ScrapbookEncyclopediaType.Legendaries => 3,
        _ => 0,
    };

    /// <summary>What still keeps a chapter shut; null for an open one.</summary>
    public static Ruleset? LockOf(ScrapbookChapterType chapter) =>
        ScrapbookHelper.ChapterPreConditions.TryGetValue(chapter, out var rules) && rules.OneIsFalse() ? rules : null;

    /// <summary>
    /// The table goes first. After it the comparison rests on the order of the enum: a chapter from
    /// MonsterDesecratedCatacombs upward is taken for a dungeon and shown by its key, in the form
    /// that is not shadow. A new chapter above that value which is no dungeon therefore needs an
    /// entry in IconOf or the table, or it reaches ToDungeonType. A chapter below it that is not in
    /// the table gives null.
    /// </summary>
    static ItemIdentifier? ItemOf(ScrapbookChapterType chapter) => examples.TryGetValue(chapter, out var item) ? item
        : chapter >= MonsterDesecratedCatacombs ? new(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(chapter.ToDungeonType(), isShadow: false))
        : null;

    /// <summary>
    /// Null is no failure here: it sends SetCategoryIcon on to ItemOf. The chapters in the examples
    /// table have no arm for that reason, and adding one would hide their item. Monster chapters
    /// listed here, such as MonsterTower, are settled before the key rule can apply to them.
    /// </summary>
    static Sprite? IconOf(ScrapbookChapterType chapter) => chapter switch
    {
        AchievementsGeneral => IconProvider.AchievementsIcon,
        AchievementsTavern => IconProvider.Beer,
        AchievementsGuild or MonsterRaid => IconProvider.GuildIcon,
        AchievementsDungeons => IconProvider.DungeonsIcon,
        AchievementsFortress => IconProvider.FortressIcon,
        AchievementsEpics => IconProvider.EpicsIcon,
        AchievementsWitch => IconProvider.WitchIcon,
        AchievementsPets => IconProvider.PetIcon,
        AchievementsHolyGrail => IconProvider.HolyGrailIcon,
        AchievementsBlacksmith => IconProvider.BlacksmithIcon,
        AchievementsToilet => IconProvider.ToiletIcon,
        AchievementsIdleGame => IconProvider.RuneRewardSmall,
        AchievementsDoll => IconProvider.DollIcon,
        AchievementsCompanion => IconProvider.CompanionsIcon,
        AchievementsUnderworld => IconProvider.UnderworldIcon,
        AchievementsGambler => IconProvider.DiceGameIcon,
        AchievementsWheel2 => IconProvider.WheelIcon,
        MonsterYtDungeon => IconProvider.YouTubeDungeonIcon,
        MonsterAdventure => IconProvider.ExpeditionsIcon,
        MonsterTrainingCamp => IconProvider.TrainingCampDungeonIcon,
        MonsterTower => IconProvider.TowerDungeonIcon,
        MonsterPortal => IconProvider.SinglePlayerPortalIcon,
        _ => null,
    };
}
