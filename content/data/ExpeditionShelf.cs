/*
 * Turns the stories of ExpeditionStories into the encounters' configuration, and puts the scenery
 * and pictures of expeditions beside it. The pictures are shared out by encounter number:
 * PutPictures gets the Basic ones first, then one bundle for each of ten stories. A new number
 * must fit that scheme or its picture ends up in no bundle.
 */
namespace KestroGames.Content;

/// <summary>Encounters with their pictures, stories and points.</summary>
sealed class ExpeditionShelf : Shelf
{
    const int Places = 21, LastQuestMonster = 169;

    /// <summary>Stories whose pictures are always at hand lie together.</summary>
    static readonly int[] Basic = [1, 2, 3, 51, 61, 131, 132, 1000];

    public override void Fill()
    {
        // Both lists are drawn from the same stories, and CycleID is the story's name in each,
        // which ties an encounter to its cycle.
        Put("expeditions/encounter_data", "EncounterConfig", Data(new
        {
            CycleData = ExpeditionStories.All.Select(story => new
            {
                CycleID = story.Name,
                story.Limit,
                EncounterIDs = story.Encounters.Select(encounter => encounter.Name)
            }),
            EncounterData = ExpeditionStories.All.SelectMany(story =>
                story.Encounters.Select(encounter => new { Type = encounter.Name, encounter.Points, CycleID = story.Name })),
        }), twin: false);
        Put("expeditions/monster_positions", "ExpeditionsMonsterConfig",
            Data(new { Monster = Range(1, LastQuestMonster).Select(id => new { MonsterId = id }) }), twin: false);
        foreach (int place in Range(1, Places))
        {
            Put($"expeditions/knoll{place}", "wide", Art($"crossroad/knoll/{Soil.Of(place).Name}"), twin: false);
            Put($"expeditions/knoll{place}", "tall", Art($"crossroad/knoll/{Soil.Of(place).Name}/tall"), twin: false);
        }
        PutPictures("encounterbasics", "EncounterBasics", Basic);
        // Story 2 takes 21 and 22 by division and 1002 as its bounty. Stories 5 and 6 are left out
        // because 51 and 61 lie in Basic; 131 and 132 do too, so the range ends at 12.
        foreach (int story in Range(1, 12).Except([5, 6]))
            PutPictures($"encountercycle{story}", $"EncounterCycle{story}", ExpeditionStories.Encounters.Select(encounter => encounter.Number).Where(number =>
                number / 10 == story || number == 1000 + story));
        Put($"expeditions/crossroad{Q}", $"ExpeditionsCrossroadSprites{Q}", Rest("expedition"));
        Put($"expeditions/questresult{Q}", $"ExpeditionsQuestResultSprites{Q}", Rest("expedition"));
        Put($"expeditions/result{Q}", $"ExpeditionsResultSprites{Q}", Rest("expedition"));
    }

    /// <summary>
    /// Number 21 yields two sprites, encounter21 and encounter21_round.
    /// </summary>
    void PutPictures(string bundle, string asset, IEnumerable<int> encounters) => Put($"expeditions/{bundle}{Q}", $"{asset}{Q}", Data(new
    {
        Sprites = encounters.SelectMany(number =>
            new[] { Art($"encounter/{number}").As($"encounter{number}"), Art($"encounter/{number}/round").As($"encounter{number}_round") }),
    }));
}
