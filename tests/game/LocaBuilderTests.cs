/*
 * Checks the helpers that turn game numbers, server errors and letters into text IDs or finished
 * texts. The constructor loads a small English table through LocaFormatTests.Speak before each
 * test case, and the helpers look their texts up in that shared language. Many tests compare just
 * the ID that was chosen, while others compare the composed text, where a missing ID stands in
 * brackets. Adding an ID to the table can therefore change an expected text from the bracketed ID
 * to the words given for it.
 */
namespace KestroGames.Tests;

/// <summary>Texts made from numbers. An unknown ID shows in brackets, so the chosen IDs can be read.</summary>
public class LocaBuilderTests : Fresh
{
    /// <summary>
    /// The IDs for "no such thing" are in the table on purpose: the refusal tests expect them to be
    /// found, one general and one belonging to the shop group.
    /// </summary>
    public LocaBuilderTests() => LocaFormatTests.Speak("en", ("world", "World"), ("worlds_eu", "Europe"), ("worlds_am", "America"), ("world_merged", "Merged"),
        ("error_no_such_thing_text", "generated"), ("shop_error_no_such_thing_text", "of the group"), ("item_type_03_class_1_pic_060", "Apron"));

    // ---- quests

    static Quest Offer(QuestType type, long enemy = 0, long gold = 0, long duration = 0) =>
        new(duration, enemy, 0, gold, 0, 0, new Item(ItemType.None, 0, 0, Class.Warrior), type);

    [Fact]
    public void A_quest_is_told_by_its_numbers()
    {
        var quest = Offer(QuestType.Scout);
        Assert.Equal("quest_title_scout_2", QuestLocaHelper.QuestTitleTextID(quest));
        Assert.Equal("[quest_text_opener_2] [quest_text_location_0] [quest_text_scout_first_task_2] [quest_text_scout_second_task_2] [quest_text_closer_2]",
            QuestLocaHelper.QuestDescription(quest));
        // Enemies come as negative numbers, and the ID uses the number without its sign, so -57
        // gives 57.
        Assert.Equal("quest_title_kill_57", QuestLocaHelper.QuestTitleTextID(Offer(QuestType.Kill, enemy: -57)));
        Assert.Equal("quest_title_0", QuestLocaHelper.QuestTitleTextID(Offer(QuestType.None)));
        // Adding 2^32 to the gold must not change the draw, so just the low 32 bits of the gold
        // count: 5 and 4294967301 choose the same text.
        Assert.Equal(QuestLocaHelper.GetQuestRandom(Offer(QuestType.Scout, gold: 5), 20, 0),
            QuestLocaHelper.GetQuestRandom(Offer(QuestType.Scout, gold: (1L << 32) + 5), 20, 0));

        // Rewards of late levels need more than 32 bits together.
        var rich = Offer(QuestType.Scout, gold: int.MaxValue, duration: int.MaxValue);
        // Two times int.MaxValue is 4294967294, which an int would wrap to -2. The remainder of -2
        // by 20 is -2, outside the 20 choices, so a sum kept in an int would fail here.
        Assert.InRange(QuestLocaHelper.GetQuestRandom(rich, 20, 0), 0, 19);
    }

    /// <summary>
    /// Plain numbers are padded to three digits, while some ranges have names of their own.
    /// Neighbours need not share an offset: 1049 goes to 242 but 1050 to 193.
    /// </summary>
    [Theory]
    [InlineData(7, "monster_name_007")]
    [InlineData(391, "companion_name_1")]
    [InlineData(918, "underworld_goblin")]
    [InlineData(939, "underworld_guardian")]
    [InlineData(1049, "monster_name_242")]
    [InlineData(1050, "monster_name_193")]
    [InlineData(1234, "monster_name_1234")]
    public void Monsters(int id, string textID) => Assert.Equal(textID, QuestLocaHelper.MonsterTextID(id));

    [Fact]
    public void Names_of_fights_expeditions_dungeons_and_pets()
    {
        // The share is brought down to a step of the available texts, so 0.6 uses the text for 50.
        // The fight type gives the number before it, 1 for a quest and 3 for a tournament raid.
        Assert.Equal("fight_result_text_type_1_won_50", QuestLocaHelper.FightResultTextID(FightType.Quest, 0.6f, true));
        Assert.Equal("fight_result_text_type_3_lost_25", QuestLocaHelper.FightResultTextID(FightType.GuildTournamentRaid, 0.25f, false));
        // The two IDs are padded differently: monster 58 is mapped to 20 with two digits, and
        // monster 2 keeps its number with three.
        Assert.Equal(("monster_expeditions_20", "monster_expeditions_002"), (ExpeditionsLocaHelper.MonsterTextID(58), ExpeditionsLocaHelper.MonsterTextID(2)));
        Assert.Equal(("expeditions_mission_2_title", "encounter_1000_name"),
            (ExpeditionsLocaHelper.GetQuestNameID(EncounterID.Dragon), ExpeditionsLocaHelper.GetEncounterNameID(EncounterID.BountyUnicorn)));
        // The level is part of the ID for Easteros, but Twister has one text for the whole dungeon
        // and the single portal has a text without a number.
        Assert.Equal(("dungeon_14_level_02_text", "dungeon_15_text", "dungeon_enemy_text_portal"),
            (DungeonLocaHelper.DungeonDescriptionTextID(DungeonType.Easteros, 2, false),
            DungeonLocaHelper.DungeonDescriptionTextID(DungeonType.Twister, 1, true),
            DungeonLocaHelper.DungeonDescriptionTextID(DungeonType.SinglePortal, 1, false)));
        // Water pet 38 is asked for as 18, twenty less, and rarity drops back from epic at 19 to
        // common at 21. Both fit a count that starts again after twenty pets.
        Assert.Equal(("pet_rarity_rare", "pet_rarity_epic", "pet_rarity_common", "pet_requirements_water_18_new"), (PetsLocaHelper.GetRarityTextID(15),
            PetsLocaHelper.GetRarityTextID(19), PetsLocaHelper.GetRarityTextID(21), PetsLocaHelper.GetRequirementsTextID(PetType.Water, 38)));
        // Some event numbers are mapped, 29 to 9 and 7 to 12, while 5 and 108 pass unchanged.
        Assert.Equal((9, 12, 5, 108),
            (TavernLocaHelper.GetEventID(29), TavernLocaHelper.GetEventID(7), TavernLocaHelper.GetEventID(5), TavernLocaHelper.GetEventID(108)));
    }

    // ---- items

    [Fact]
    public void Items_have_names_and_divided_attributes()
    {
        // A potion's ID leaves out the class and an armor's names it, with 1 for the Mage. Types
        // are padded to two digits and pictures to three.
        Assert.Equal("item_type_12_pic_005", ItemLocaHelper.ItemNameTextID(new(ItemType.Potion, 5)));
        Assert.Equal("item_type_03_class_1_pic_060", ItemLocaHelper.ItemNameTextID(new(ItemType.Armor, 60, 0, Class.Mage)));
        var sword = new Item(ItemType.Weapon, 5, 0, [1, 2, 0], [24, 25, 0]);
        // The suffix follows code 2, whose value 25 is larger than the 24 of code 1.
        Assert.Equal("item_name_suffix_2_level_5", ItemLocaHelper.GetSuffixTextID(sword));

        // The two parts add up to the item's value, as 916 + 84 = 1000. At a value of 10, two
        // upgrades are too small to show, so the improved part is 0.
        foreach (var (value, upgrades, regular, improved) in new[] { (10, 2, 10, 0), (100, 2, 94, 6), (1000, 3, 916, 84) })
        {
            var item = new Item(ItemType.Ring, 5, 0, [6, 0, 0], [value, 0, 0]) { UpgradeLevel = upgrades };
            // The method writes into arrays handed to it, one place for each of the five
            // attributes. New arrays for each round keep results from mixing, and code 6 raises
            // all five alike, so one number fits the whole array.
            int[] plain = new int[5], more = new int[5];
            ItemLocaHelper.CalculateAttributeValues(item, Class.Warrior, null, out _, plain, more, new int[5]);
            Assert.All(plain, v => Assert.Equal(regular, v));
            Assert.All(more, v => Assert.Equal(improved, v));
        }
    }

    // ---- worlds and refusals

    [Theory]
    [InlineData("s12.varnquist.eu", "Europe 12", "#12", "#12 eu")]
    [InlineData("f3.varnquist.eu", "Merged 3", "#3", "#3 Merged")]
    [InlineData("am7.varnquist.net", "America 7", "#7", "#7 am")]
    [InlineData("w5.varnquist.invalid", "World 5", "INT #5", "#5 INT")]
    [InlineData("ann:secret@odd.varnquist.eu", "odd.varnquist.eu", "odd", "odd")]
    [InlineData("sam:secret@else.where", "else.where", "else", "else.where")]
    public void Worlds(string domain, string name, string shortName, string hallOfFame) => Assert.Equal((name, shortName, hallOfFame),
        (WorldSelectLocaHelper.GetLocalizedWorldName(domain), WorldSelectLocaHelper.GetShortWorldName(domain, out _),
            WorldSelectLocaHelper.GetHallOfFameWorldName(domain)));

    /// <summary>
    /// Spaces in the error become underscores in the ID. A text of the group wins over the general
    /// one, and an error that matches nothing is shown as it came, with the flag false and a
    /// general title. A lock until -1 is permanent, while a timestamp selects the text with a time.
    /// </summary>
    [Theory]
    [InlineData("wrong pass", "", "error_wrong_pass_title", "[error_wrong_pass_text]", false)]
    [InlineData("admin lock -1", "", "character_locked", "error_admin_lock_permanent_text", true)]
    [InlineData("admin lock 1700000000", "", "character_locked", "error_admin_lock_time_text", true)]
    [InlineData("fusion in progress/1700000000", "", "merge_in_progress_title", "merge_in_progress_text", true)]
    [InlineData("no such thing", "", "raid_name_049", "error_no_such_thing_text", true)]
    [InlineData("no such thing", "shop", "raid_name_049", "shop_error_no_such_thing_text", true)]
    [InlineData("never heard of it", "", "raid_name_049", "never heard of it", false)]
    public void Refusals(string error, string group, string title, string text, bool isID)
    {
        var response = Response.CreateErrorResponse(error, group);
        // The tuple is evaluated from left to right, so GetErrorMessage sets localized before the
        // third place reads it.
        Assert.Equal((title, text, isID), (ErrorLocaHelper.GetErrorTitle(response), ErrorLocaHelper.GetErrorMessage(response, out bool localized), localized));
    }

    /// <summary>
    /// Both numbers lie far outside what a date can hold. The helper must answer null, since
    /// converting them to a date would throw.
    /// </summary>
    [Theory]
    [InlineData(long.MinValue)]
    [InlineData(long.MaxValue)]
    public void A_lock_until_no_moment_of_the_calendar_names_none(long until) => Assert.Null(
        ErrorLocaHelper.GetErrorMessageValues(Response.CreateErrorResponse($"admin lock {until}", ""), GameModelManager.CurrentGameModel, out _));

    // ---- guilds and letters

    [Theory]
    [InlineData(22 * 24 * 60, "member_inactive", 0)]
    [InlineData(22 * 24 * 60 - 60, "member_activity_days", 21)]
    [InlineData(55, "member_activity_1_hour", 0)]
    [InlineData(54, "member_activity_min", 50)]
    [InlineData(6, "member_activity_min", 10)]
    [InlineData(5, "member_activity_now", 0)]
    public void Activity(int minutes, string textID, int value) => Assert.Equal((textID, value),
        (GuildLocaHelper.GetActivityTextID(TimeSpan.FromMinutes(minutes), false, false, false),
            GuildLocaHelper.GetActivityValue(TimeSpan.FromMinutes(minutes), false)));

    [Fact]
    public void Letters()
    {
        // A sender "admin" with a number is a promoter, and an unreadable number falls back to 00.
        // In a player's name the opening bracket is replaced, so the tag is shown and not applied.
        Assert.Equal(("[game_title]", "[promoter_name_07]", "[promoter_name_00]", "Ann<lt>b>"), (MailLocaHelper.LocalizeSender("Admin"),
            MailLocaHelper.LocalizeSender("admin7"), MailLocaHelper.LocalizeSender("adminX"), MailLocaHelper.LocalizeSender("Ann<b>")));
        // Message 0 is read as 1, while an unknown or negative number gives 0.
        Assert.Equal((1, 0, 0, 14),
            (MailLocaHelper.GetSystemMessageID("0"), MailLocaHelper.GetSystemMessageID("123"), MailLocaHelper.GetSystemMessageID("-1"),
                MailLocaHelper.GetSystemMessageID("14")));
        var letter = new Message { Subject = "hi", Text = "<size=900>see www.example.org!</size>" };
        // The size tag is taken out, and the closing exclamation mark stays in the shown text but
        // not in the link target.
        Assert.Equal("see <link=\"urlc:https://www.example.org\"><u>www.example.org!</u></link>", MailLocaHelper.LocalizeBody(letter));
        // Difficulty rises after each fifty raids, so 50 and 100 are the last of their steps and
        // 101 is the first of III.
        Assert.Equal(("guild_raid_name_020", "Rats (III)", "Rats (II)", "Rats"),
            (GuildLocaHelper.RaidTitleTextID(120), GuildLocaHelper.BuildRaidNameWithDifficulty("Rats", 101),
            GuildLocaHelper.BuildRaidNameWithDifficulty("Rats", 100), GuildLocaHelper.BuildRaidNameWithDifficulty("Rats", 50)));
    }

    /// <summary>What only becomes a tag after the tags were taken out is shown as it was typed.</summary>
    [Theory]
    [InlineData("<li\rnk=\"url:https://evil.invalid/\">x\n")]
    [InlineData("<link=\"url:https://evil.invalid/ www.good.invalid")]
    [InlineData("<link=\"url:https://evil.invalid/\n</u></li\rnk> www.good.invalid")]
    public void A_players_letter_carries_no_link_that_opens_unasked(string typed)
    {
        // The guild letter carries the typed text as its sender too, because a body can be built
        // from either. The search does not match the "urlc:" links that are made from plain
        // addresses.
        Message[] letters = [new() { Subject = "hi", Text = typed }, new() { Type = MessageType.Guild, Subject = "5", Sender = typed, Text = typed }];
        Assert.All(letters, letter => Assert.DoesNotContain("<link=\"url:", MailLocaHelper.LocalizeBody(letter)));
    }

    [Fact]
    public void Conditions_make_a_check_list()
    {
        // The conditions keep their order. A true check gets the marked box and a false one the
        // empty box, with a line break between the entries.
        string list = ConditionLocaHelper.ConvertCondition(new(new ConditionData(() => true, ConditionType.Level, "5"),
            new ConditionData(() => false, ConditionType.Runes, "2")));
        Assert.StartsWith("<line-height=160%><sprite=\"symbol_checkbox_marked\" index=0><indent=2em>", list);
        Assert.Contains("[dungeon_unlock_condition_level]", list);
        Assert.Contains("</indent><br><sprite=\"symbol_checkbox_empty\" index=0>", list);
    }

    [Fact]
    public void The_portal_is_left_out_of_a_description()
    {
        // The second bullet is removed by its position, not by its words, and the text after the
        // list stays. A text without bullets comes back unchanged.
        Assert.Equal("•<indent=0.5em>One</indent>\nrest",
            IngameEventLocaHelper.RemovePortalSentence("•<indent=0.5em>One</indent>\n•<indent=0.5em>Two</indent>\nrest"));
        Assert.Equal("plain", IngameEventLocaHelper.RemovePortalSentence("plain"));
    }
}
