/*
 * Derives story texts, quest givers, monster names and fight results from the numbers of a quest,
 * expedition or fight. GetQuestRandom and GetExpeditionRandom replace a random generator: they add
 * up the offer's numbers and take the remainder, so the same offer leads to the same choice with
 * no state kept. QuestDescription joins an opener, middle pieces that depend on the quest type,
 * and a closer, each localized under a key that ends in such a number. The ranges passed in must
 * match the number of texts that exist for a key.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Tells a quest from its numbers alone: they choose the pieces of the story, so an offer reads the same everywhere.</summary>
public static class QuestLocaHelper
{
    const string QUEST_TITLE = "quest_title_";
    const string QUEST_TEXT = "quest_text_";
    const int QuestGivers = 10;
    /// <summary>
    /// Counted from 0 like the other results of QuestGiverIndex, so its keys end in 5.
    /// </summary>
    const int TutorialQuestGiver = 4;

    /// <summary>What is left out of the sum that chooses, so that the pieces of one story do not all change together.</summary>
    const int All = 0, NoLevel = 1, NoType = 2, NoEnemy = 3;

    // ---- who offers

    public static int QuestGiverIndex(GameModel gameModel)
    {
        // The tutorial comes before the offers. Otherwise the first offer of the active quest
        // system decides, and an empty list gives giver 0.
        if (Restrictions.ShowGameEntryTutorial(gameModel)) return TutorialQuestGiver;
        return gameModel.UserSettings.UseOldQuests
            ? gameModel.Tavern.Quests.FirstOrDefault() is { } quest ? GetQuestRandom(quest, QuestGivers, All) : 0
            : gameModel.Expeditions.TavernOptions.FirstOrDefault() is { } expedition ? GetExpeditionRandom(expedition, QuestGivers) : 0;
    }

    public static string QuestGiverTitleTextID(int index) => "quest_giver_title_" + (index + 1);
    public static string QuestGiverTextTextID(int index) => "quest_giver_text_" + (index + 1);

    // ---- chance without chance

    public static int GetQuestRandom(Quest quest, int randomRange, int randomMod)
    {
        // Part makes each summand non-negative, so the remainder lies between 0 and randomRange -
        // 1. A missing reward counts as 0, and a randomRange of 0 would throw.
        long sum = Part(quest.Location) + Part(quest.Duration) + Part(quest.XP) + Part(quest.Gold)
            + Part((long)(quest.Reward?.Type ?? 0)) + Part(quest.Reward?.Index ?? 0);
        // A value of randomMod that matches none of the three exclusions, such as All, keeps type,
        // level and enemy in the sum.
        if (randomMod != NoType) sum += Part((long)quest.Type);
        if (randomMod != NoLevel) sum += Part(quest.Level);
        if (randomMod != NoEnemy) sum += Part(quest.Enemy);
        return (int)(sum % randomRange);
    }

    /// <summary>
    /// Only the first two locations and the encounter count; a shorter list is fine, since Take
    /// accepts it.
    /// </summary>
    public static int GetExpeditionRandom(ExpeditionOption expedition, int randomRange) =>
        (int)((expedition.Locations.Take(2).Sum(l => Part(l)) + Part((long)expedition.QuestEncounter)) % randomRange);

    /// <summary>The low 32 bits without their sign. The sum needs more, or large rewards would choose pieces that do not exist.</summary>
    static long Part(long value) => Math.Abs((long)(int)value);

    // ---- the story

    public static string GetQuestTypePrefix(QuestType type) =>
        type is >= QuestType.Scout and <= QuestType.Escort ? type.ToString().ToLowerInvariant() + "_" : "";

    /// <summary>
    /// The switch binds tighter than the plus signs, so it yields just the number at the end. Kill
    /// quests use the enemy's number without its sign, so enemy -139 ends in 139. The other known
    /// types count from 1, and an unknown type ends in 0.
    /// </summary>
    public static string QuestTitleTextID(Quest quest) => QUEST_TITLE + GetQuestTypePrefix(quest.Type) + quest.Type switch
    {
        QuestType.Kill => Part(quest.Enemy),
        QuestType.Transport => GetQuestRandom(quest, 21, All) + 1,
        QuestType.Escort => GetQuestRandom(quest, 23, All) + 1,
        QuestType.Scout or QuestType.Collect or QuestType.Fetch => GetQuestRandom(quest, 20, All) + 1,
        _ => 0,
    };

    /// <param name="whiteReplacementHex">The colour for highlights on light ground.</param>
    public static string QuestDescription(Quest? quest, string whiteReplacementHex = "")
    {
        if (quest == null) return "";
        string prefix = GetQuestTypePrefix(quest.Type);
        // The closer's 4 equals none of the exclusions, so its sum is the full one. An unknown
        // type has no middle and leaves opener and closer.
        string text = string.Join(' ', [Piece("opener_", 10, NoEnemy), .. Middle(), Piece("closer_", 17, 4)]);
        return whiteReplacementHex == "" ? text : text.Replace(VQRichTextHelper.WhiteColorTag, $"<color=#{whiteReplacementHex}>");

        // The keys count from 1: a range of 10 gives remainders 0 to 9 and keys 1 to 10.
        string Piece(string name, int range, int mod) => LocaProvider.Localize(QUEST_TEXT + name + (GetQuestRandom(quest, range, mod) + 1));
        string Place(string of) => LocaProvider.Localize($"{QUEST_TEXT}{of}location_{quest.Location}");

        // The order within each list is the order of the sentences. For Collect, the amount passed
        // into the text is a remainder of 10 plus 2, thus 2 to 11, and it leaves out another part
        // of the sum than the wording around it does.
        string[] Middle() => quest.Type switch
        {
            QuestType.Scout => [Place(""), Piece(prefix + "first_task_", 20, All), Piece(prefix + "second_task_", 10, NoLevel)],
            QuestType.Collect =>
            [
                Piece(prefix + "what_", 20, All), Place(""),
                LocaProvider.Localize($"{QUEST_TEXT}{prefix}amount_{GetQuestRandom(quest, 11, NoLevel) + 1}",
                    (GetQuestRandom(quest, 10, NoType) + 2).ToString()),
            ],
            QuestType.Fetch => [Piece(prefix + "what_", 20, All), Place(""), Piece(prefix + "from_", 15, NoLevel), Piece(prefix + "pre_closer_", 20, All)],
            QuestType.Kill => [Place(prefix), LocaProvider.Localize($"{QUEST_TEXT}{prefix}enemy_{Part(quest.Enemy)}"), Piece(prefix + "pre_closer_", 10, All)],
            QuestType.Transport => [Piece(prefix + "what_", 21, All), Place(prefix), Piece(prefix + "pre_closer_", 10, All)],
            QuestType.Escort => [Piece(prefix + "whom_", 23, All), Place(prefix), Piece(prefix + "pre_closer_", 23, All)],
            _ => [],
        };
    }

    // ---- enemies and fights

    public static string MonsterTextID(long id) => id switch
    {
        >= 391 and <= 393 => "companion_name_" + (id - 390),
        >= 900 and <= 918 => "underworld_goblin",
        >= 919 and <= 938 => "underworld_troll",
        >= 939 and <= 999 => "underworld_guardian",
        >= 1000 and <= 1099 => $"monster_name_{id % 50 + 193:000}",
        _ => $"monster_name_{id:000}",
    };

    /// <param name="remainingLife">Of the winner, 0 to 1.</param>
    public static string FightResultTextID(FightType fightType, float remainingLife, bool won)
    {
        // Related fights share one set of texts; a type not listed uses its own enum number, so
        // renumbering FightType would change the keys.
        int type = fightType switch
        {
            FightType.GuildTournamentRaid => (int)FightType.Raid,
            FightType.FortDefend or FightType.FortDefendNoRevenge => 8,
            FightType.TrainingCampDungeon or FightType.TravelingDungeon => 4,
            FightType.CircusBoss or FightType.CircusTrash => 18,
            _ => (int)fightType,
        };
        // Lower bounds are inclusive and tested from the top: 0.8 gives 80, 0.6 gives 50, and
        // anything below 0.25 gives 0.
        int band = remainingLife switch { >= 0.8f => 80, >= 0.5f => 50, >= 0.25f => 25, _ => 0 };
        return $"fight_result_text_type_{type}_{(won ? "won" : "lost")}_{band}";
    }
}
