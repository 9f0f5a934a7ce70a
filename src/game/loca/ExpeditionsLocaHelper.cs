/*
 * Builds the text IDs that expedition screens look up, mostly from a prefix and a number;
 * GetLimitText goes further and returns localized text. Bounties share one number and some
 * monsters share a name, so an ID does not always carry the enum value or monster ID it was asked
 * for. Where several texts fit one situation, GetEventID and GetLocationWaitID choose by a
 * remainder over the expedition's own data, so the same data gives the same text again.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names the missions, encounters, events and results of expeditions.</summary>
public static class ExpeditionsLocaHelper
{
    /// <summary>
    /// GetEventID takes a remainder by this and adds 1, so event numbers run from 1 to 3. A sum of
    /// 134 leaves 2 and gives event 3. A higher amount needs a title, a text and a select text for
    /// each new number.
    /// </summary>
    public const int EventTextAmount = 3;
    public const string ExpeditionMountBonus = "expeditions_mount_bonus";
    public const string ExpeditionNoMountBonus = "expeditions_no_mount_bonus";

    const int SharedBountyID = 1000;
    const int RewardTurn = 788;

    /// <summary>Monsters that share a name, in the order of the names.</summary>
    static readonly int[][] monsterGroups =
    [
        [120], [45], [119], [70], [100], [117], [138], [67], [96],
        [121], [26], [5], [74], [4], [148, 152], [29, 127], [32, 54], [123, 124],
        [50, 71, 72, 91], [1, 58, 126], [76, 162], [8, 169], [104, 145], [112, 113], [18, 19, 20, 22], [10, 11], [13, 14],
        [24, 25], [63, 65], [79, 80], [109, 111], [95, 142], [34, 35, 83, 85, 87, 88, 105, 108, 132], [115, 116], [133, 134], [155, 157],
        [40, 41, 44],
    ];

    // ---- missions and encounters

    public static string GetQuestNameID(EncounterID questEncounter) => $"expeditions_mission_{ExpeditionsHelper.EncounterToCycleNumber(questEncounter)}_title";
    public static string GetQuestDescriptionID(EncounterID questEncounter) =>
        $"expeditions_mission_{ExpeditionsHelper.EncounterToCycleNumber(questEncounter)}_text";
    public static string GetEncounterNameID(EncounterID encounterID) => $"encounter_{(encounterID.IsBounty() ? SharedBountyID : (int)encounterID)}_name";

    public static bool TryGetCycleDescription(EncounterCycleID cycleID, out string textID)
    {
        textID = $"encounter_cycle_{(cycleID.IsBounty() ? SharedBountyID : (int)cycleID)}_text";
        if (LocaProvider.HasLoca(textID)) return true;
        // Clears the ID that was tried, so a caller does not receive a key without a text.
        textID = "";
        return false;
    }

    /// <summary>How many encounters of a story count.</summary>
    public static string GetLimitText(EncounterCycleData cycle) => cycle.Limit switch
    {
        >= 0 => LocaProvider.Localize(cycle.CycleID.IsBounty() ? "expeditions_limit_bounty" : "expeditions_limit_number", cycle.Limit.ToString()),
        _ when cycle.EncounterIDs.Count <= 1 => LocaProvider.Localize("expeditions_limit_endless"),
        _ => LocaProvider.Localize("expeditions_limit_number_last", (-cycle.Limit).ToString()),
    };

    public static string MonsterTextID(int id)
    {
        // The position in monsterGroups is the number of the shared name, so inserting or
        // reordering groups renames monsters. Monster 148 is in the group at index 14 and gets
        // "15", as does 152; an ungrouped 7 gets "007". Two digits against three keep both kinds
        // of key apart.
        int group = Array.FindIndex(monsterGroups, g => g.Contains(id));
        return "monster_expeditions_" + (group >= 0 ? (group + 1).ToString("00") : id.ToString("000"));
    }

    // ---- half way

    /// <summary>The offered rewards choose the event, so an offer always tells the same.</summary>
    public static int GetEventID(Expeditions expeditions) =>
        (expeditions.HalfTimeRewardOptions.Sum(r => (int)(r.Amount % RewardTurn) + (int)r.Type) + expeditions.MonsterFaceId) % EventTextAmount + 1;

    public static string GetHalfTimeEventTitleID(int eventID) => $"expeditions_event_{eventID}_title";
    public static string GetHalfTimeEventTextID(int eventID) => $"expeditions_event_{eventID}_text";
    public static string GetHalfTimeSelectTextID(int eventID) => $"expeditions_event_{eventID}_select_text";

    // ---- result and journey

    public static string GetEndResultTitleID(byte stars) => $"expeditions_result_{stars}_stars_title";
    public static string GetEndResultTextID(byte stars) => $"expeditions_result_{stars}_stars_text";
    public static string GetLocationID(int location) => "location_" + location;

    /// <summary>Each place has two texts.</summary>
    public static string GetLocationWaitID(Expeditions expeditions)
    {
        int sum = expeditions.Location + (int)expeditions.QuestEncounter + expeditions.Score
            + expeditions.BonusEncounters.Concat(expeditions.EncounterLog).Sum(e => (int)e);
        // Only the parity of the sum counts: an odd sum picks text 2, an even one text 1. Logging
        // an encounter with an odd number therefore switches the text.
        return $"expeditions_location_{expeditions.Location}_wait_text_{sum % 2 + 1}";
    }
}
