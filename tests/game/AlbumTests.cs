/*
 * Checks the scrapbook and the achievements, which the model receives as flat lists where a
 * position decides what an entry means. Flags and List build such lists, the tests assign them to
 * the model, and counts, books, pages and bonuses are then read back. Some tests look only at the
 * encyclopedias, which map chapters to positions. Others change the own character, the clock or
 * other features first, because some results depend on them.
 */
namespace KestroGames.Tests;

public class AlbumTests : WithModel
{
    const int CollectionSize = 4232;

    static Scrapbooks Album => Model.Scrapbooks;
    static Achievements Achievements => Model.Achievements;

    /// <summary>
    /// Marks the given places as found and leaves all others false. A place of CollectionSize or
    /// more would throw here.
    /// </summary>
    static bool[] Flags(params int[] places)
    {
        bool[] flags = new bool[CollectionSize];
        foreach (int place in places) flags[place] = true;
        return flags;
    }

    /// <summary>Finished achievements, then the progress of each, then one number more.</summary>
    static long[] List(int finished, long progress = 0) =>
        [.. Enumerable.Range(0, 115).Select(i => i < finished ? 1L : 0), .. Enumerable.Repeat(progress, 116)];

    [Fact]
    public void Every_place_has_one_meaning_at_most()
    {
        var collection = ScrapbookHelper.CollectionEncyclopedia.ChapterRanges;
        // The sum of the chapter sizes equals the number of different places, so no place belongs
        // to two chapters.
        Assert.Equal((2374, 2374), (collection.Values.Sum(range => range.Total), collection.Values.SelectMany(range => range.GetIndices()).Distinct().Count()));
        Assert.Equal(692, collection.Where(range => range.Key.ToItemType() == ItemType.None).Sum(range => range.Value.Total));
        // Sorted, the places must be exactly 0 to 114, so a gap or a place used twice would both
        // show.
        Assert.Equal(Enumerable.Range(0, 115), ScrapbookHelper.AchievementEncyclopedia.ChapterRanges.Values.SelectMany(range => range.GetIndices()).Order());

        var ordered = ScrapbookHelper.ChapterOrder.Values.SelectMany(chapters => chapters).ToArray();
        Assert.Equal(ordered.Length, ordered.Distinct().Count());
        // An empty list is allowed: nothing is found, while the total still comes from the
        // chapters.
        Album.FoundCollectionThings = [];
        Assert.Equal((0, 2374), (Album.CollectionFound, Album.CollectionTotal));
    }

    [Fact]
    public void Found_things_are_counted_in_their_chapter()
    {
        // Five flags are set, the last of them one place past CollectionSize, but only three
        // count: one for the monsters and two for the armour. A flag that belongs to no chapter
        // adds nothing to the sum.
        Album.FoundCollectionThings = [.. Flags(619, 1953, 1844, 1984), true];
        Assert.Equal((1, 30), ScrapbookHelper.GetFoundAndTotal(ScrapbookChapterType.MonsterYtDungeon));
        Assert.Equal((2, 250), ScrapbookHelper.GetFoundAndTotal(ScrapbookChapterType.WarriorArmor));
        // A chapter without places gives zeros instead of failing.
        Assert.Equal((0, 0), ScrapbookHelper.GetFoundAndTotal(ScrapbookChapterType.UNUSED));
        Assert.Equal(3, Album.CollectionFound);
    }

    /// <summary>
    /// The chapter and the place together give the item. Within LegendariesMmo alone, place 328 is
    /// a belt for scouts and 376 a talisman. Necklaces and talismans come out with Class.Warrior,
    /// and the colour is 0 for the talismans, 1 for most others here and 5 for the first scout belt
    /// listed.
    /// </summary>
    [Theory]
    [InlineData(ScrapbookChapterType.Necklaces, 1000, ItemType.Necklace, 41, 1, Class.Warrior)]
    [InlineData(ScrapbookChapterType.NecklacesEpic, 1010, ItemType.Necklace, 50, 1, Class.Warrior)]
    [InlineData(ScrapbookChapterType.Talismans, 1250, ItemType.Talisman, 1, 0, Class.Warrior)]
    [InlineData(ScrapbookChapterType.TalismansEpic, 1324, ItemType.Talisman, 50, 0, Class.Warrior)]
    [InlineData(ScrapbookChapterType.WarriorClothesEpic, 1955, ItemType.Armor, 61, 1, Class.Warrior)]
    [InlineData(ScrapbookChapterType.ScoutBelts, 4088, ItemType.Belt, 1, 5, Class.Scout)]
    [InlineData(ScrapbookChapterType.MageWeaponsEpic, 2644, ItemType.Weapon, 50, 1, Class.Mage)]
    [InlineData(ScrapbookChapterType.LegendariesBirthday, 7, ItemType.Weapon, 107, 1, Class.Warrior)]
    [InlineData(ScrapbookChapterType.LegendariesMmo, 328, ItemType.Belt, 108, 1, Class.Scout)]
    [InlineData(ScrapbookChapterType.LegendariesMmo, 376, ItemType.Talisman, 108, 1, Class.Warrior)]
    public void A_place_names_an_item(ScrapbookChapterType chapter, int place, ItemType type, int index, int color, Class itemClass)
    {
        var item = ItemScrapbookVolume.GetItemIdentifier(chapter, place);
        Assert.Equal((type, index, color, itemClass), (item.Type, (int)item.Index, (int)item.Color, item.Class));
    }

    [Fact]
    public void Armour_in_the_legendary_book_is_for_the_own_character()
    {
        // The range is fetched once, before the class is set, so GetIndices has to look up the own
        // class when it is called.
        var range = ScrapbookHelper.LegendaryEncyclopedia.ChapterRanges[ScrapbookChapterType.LegendariesMmo];
        Model.Players.Own.Character.Class = Class.Mage;
        Assert.Equal([8, 24, 40, 56, 120, 168, 216, 264, 312, 344, 360, 376], range.GetIndices());
        Model.Players.Own.Character.Class = Class.Scout;
        // The fifth to ninth places are those of the class: each lies 16 above the mage's, as 136
        // does above 120. The number of places stays 12.
        Assert.Equal([136, 184, 232, 280, 328], range.GetIndices().Skip(4).Take(5));
        Assert.Equal(12, range.Total);
    }

    [Fact]
    public void Books_are_laid_out_in_pages()
    {
        Album.FoundCollectionThings = Flags(0, 769, 1844 + 49);
        var weapons = (ItemScrapbookVolume)Album.GetBook(ScrapbookVolumeType.Weapons, isEpic: false)!;
        // Start pages are counted through the whole book, so a chapter's page depends on the
        // length of those before it.
        Assert.Equal((10, 14, 18),
            (weapons.GetStartPage(ScrapbookChapterType.ScoutWeapons), weapons.GetStartPage(ScrapbookChapterType.MageWeapons),
                weapons.GetStartPage(ScrapbookChapterType.Shields)));

        // The flag at 1844 + 49 shows up as Items[4], the Armor on this page. Items[5] is Shoes
        // already and not found, so one page can hold two types of item.
        var armor = ((ItemScrapbookVolume)Album.GetBook(ScrapbookVolumeType.Armors, isEpic: false)!).Pages[3];
        Assert.Equal((ScrapbookChapterType.WarriorArmor, ItemType.Armor, ItemType.Shoes, true, false),
            (armor.Chapter, armor.Items[4].Type, armor.Items[5].Type, armor.Found[4], armor.Found[5]));

        var monsters = (MonsterScrapbookVolume)Album.GetBook(ScrapbookVolumeType.Monster, isEpic: false)!;
        Assert.Equal([1, 4, 5, 8], monsters.Pages[0].Monsters);
        // A page shows four monsters. Flag 0 belongs to monster 1, so places start at 0 while the
        // monsters' numbers start at 1.
        Assert.Equal([true, false, false, false], monsters.Pages[0].Found);
        Assert.Equal([1328, 1329, 1330, 1331], monsters.Pages[monsters.GetStartPage(ScrapbookChapterType.MonsterYtDungeon) + 2].Monsters);
    }

    [Fact]
    public void New_items_are_those_found_since_the_first_flags()
    {
        // The first flags after a reset are the base line and count as nothing new. The second
        // list adds places 830 and 831, hence 2.
        Album.FoundCollectionThings = Flags([.. Enumerable.Range(800, 30)]);
        Assert.Equal(0, Scrapbooks.FoundNewItems);
        Album.FoundCollectionThings = Flags([.. Enumerable.Range(800, 32)]);
        Assert.Equal(2, Scrapbooks.FoundNewItems);
        // The potion counts as found although only places 800 to 831 are set, whereas the ring
        // does not.
        Assert.Equal([true, false, true],
            new ItemIdentifier[] { new(ItemType.Necklace, 1, 1,
                Class.Warrior), new(ItemType.Ring, 1, 1, Class.Warrior), new(ItemType.Potion, 1) }.Select(Scrapbooks.HasFoundItem));

        // The reset also clears the base line: the next list is a first one again, so its flag is
        // found but not new.
        Model.ResetModel();
        Assert.Equal((0, 0, true), (Album.CollectionFound, Scrapbooks.FoundNewItems, Album.NeedsUpdate));
        Album.FoundCollectionThings = Flags(800);
        Assert.Equal((0, 1), (Scrapbooks.FoundNewItems, Album.CollectionFound));
    }

    [Fact]
    public void Finished_achievements_raise_the_attributes()
    {
        Assert.Equal((105, 0, 0f, false),
            (Achievements.AmountOfAchievements(), Achievements.AttributeBonus, Achievements.CompletedPercentage,
                Achievements.IsFinished(AchievementType.Globetrotter)));
        // Each finished achievement is worth 5, so 12 give 60. The percentage is 12 / 115 = 10.43,
        // taken from the length of the list and not from the 105 expected before a list is set.
        Achievements.ListOfAchievements = List(12, progress: 7);
        Assert.Equal((12, 60, 10.43f), (Achievements.Completed, Achievements.AttributeBonus, MathF.Round(Achievements.CompletedPercentage, 2)));
        // The types are numbered from 1: type 12 is the last of the finished entries, at position
        // 11, and type 13 the first open one.
        Assert.Equal((true, false, 7),
            (Achievements.IsFinished((AchievementType)12), Achievements.IsFinished((AchievementType)13), Achievements.GetStatus(AchievementType.Shroomer)));

        // An older server knows fewer: the progress that follows is not taken for finished ones.
        Achievements.ListOfAchievements = [1, 1, 0, 0, 9, 9, 9, 9, 0];
        // Nine numbers are four flags, four progress values and one more, just as 231 are 115, 115
        // and one. Only the two flags that are set count, not the nines behind them.
        Assert.Equal(2, Achievements.Completed);
        Model.ResetModel();
        Assert.Equal(0, Achievements.Completed);
    }

    [Fact]
    public void Some_achievements_are_read_from_other_features()
    {
        // With 99 as the progress of all, any other status below must have come from another
        // feature.
        Achievements.ListOfAchievements = List(0, progress: 99);
        Clock.StopAt(new DateTime(2026, 11, 30, 12, 0, 0, DateTimeKind.Utc));
        // The server's last time is set to the stopped clock, so both agree on the date. On 30
        // November the bonus of 5 is not counted, a day later, on 1 December, it is.
        Model.Server.LastTimeStamp = new DateTimeOffset(Clock.Utc, TimeSpan.Zero).ToUnixTimeSeconds();
        Model.DailyLogin.Bonus = 5;
        Assert.Equal(0, Achievements.GetStatus(AchievementType.DoorOpener));
        Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(5, Achievements.GetStatus(AchievementType.DoorOpener));

        Assert.Equal(0, Achievements.GetStatus(AchievementType.UnderworldDeepMiningMaster));
        Model.Players.Own.Character.Level = 25;
        // The fifth building has level 60 but counts as 50 at most. The underworld's third
        // building then adds its 12, which makes 62.
        Model.Fortresses.Own.BuildingLevel = [0, 0, 0, 0, 60];
        Assert.Equal(50, Achievements.GetStatus(AchievementType.UnderworldDeepMiningMaster));
        Model.Underworld.BuildingLevel = [1, 0, 12];
        Assert.Equal(62, Achievements.GetStatus(AchievementType.UnderworldDeepMiningMaster));

        // Only the Loki achievement follows the shadow progress; the Odin one stays at 0.
        Model.Dungeons.DungeonProgressShadow[DungeonType.Nordic] = 4;
        Assert.Equal((0, 4, 10, 0),
            (Achievements.GetStatus(AchievementType.DungeonsOdin), Achievements.GetStatus(AchievementType.DungeonsLoki),
                Achievements.GetMax(AchievementType.DungeonsLoki), Achievements.GetMax(AchievementType.Globetrotter)));
    }

    [Fact]
    public void A_long_chapter_of_achievements_goes_on_under_its_head()
    {
        Achievements.ListOfAchievements = List(0);
        var pages = Achievements.ScrapbookVolume.Pages;
        // The lists that open the first three pages hold 10, 10 and 8 achievements.
        Assert.Equal([10, 10, 8], pages.Take(3).Select(page => page.Achievements[0].Count));
        Assert.All(pages, page => Assert.InRange(page.CurrentRows, 1, AchievementPage.Rows));
        // Splitting chapters over pages may drop nothing, so all 115 must still be there, on pages
        // neither empty nor longer than Rows.
        Assert.Equal(115, pages.Sum(page => page.Achievements.Sum(list => list.Count)));
    }
}
