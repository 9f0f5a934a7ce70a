/*
 * Fills one note box with either of two contents and points it at a log entry. SetMission writes
 * the quest texts and SetLogEntry the story cycle; both end in Show, which makes only the matching
 * half visible. The texts are thus set before the box appears.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The note above the belt: about the mission, or about the story of an encounter in the log.</summary>
public sealed class ExpeditionsLogInfo : Component
{
    [Bound] LocaText title = null!;
    [Bound] RectTransform pointer = null!;
    [Bound] SceneObject questContainer = null!;
    [Bound] LocaText questDescription = null!;
    [Bound] LocaText questSuccessText = null!;
    [Bound] LocaText questFailureText = null!;
    [Bound] EncounterCycleInfo cycleInfo = null!;

    public void SetMission(Expeditions expeditions, RectTransform logEntry)
    {
        // A counter quest pays for each thing collected, so its reward line shows the points per
        // piece; other quests show the points for winning.
        bool isCounted = expeditions.QuestType == ExpeditionQuestType.Counter;
        int won = isCounted ? expeditions.QuestPointsPerCollected : expeditions.QuestWinPoints;
        int lost = expeditions.QuestLosePoints;
        title.TextID = ExpeditionsLocaHelper.GetQuestNameID(expeditions.QuestEncounter);
        questDescription.TextID = ExpeditionsLocaHelper.GetQuestDescriptionID(expeditions.QuestEncounter);
        questSuccessText.SetValues(won.ToSignedNumberString().MakeGreen());
        questSuccessText.TextID = isCounted ? "expeditions_mission_counter_points" : "expeditions_mission_success_points";
        // A loss is stored below zero and brings its own minus: -5 appears as a red "-5", while 0
        // stays uncoloured.
        questFailureText.SetValues(lost < 0 ? $"{lost}".MakeRed() : $"{lost}");
        questFailureText.TextID = "expeditions_mission_failure_points";
        Show(logEntry, isMission: true);
    }

    public void SetLogEntry(EncounterID encounter, RectTransform logEntry)
    {
        title.TextID = "expeditions_encounters";
        cycleInfo.UpdateData(ExpeditionsHelper.EncounterToCycleID(encounter), EncounterID.None);
        Show(logEntry, isMission: false);
    }

    void Show(RectTransform logEntry, bool isMission)
    {
        // Only X follows the entry; the pointer keeps its height and depth.
        pointer.Position = pointer.Position with { X = logEntry.Position.X };
        questContainer.Active = isMission;
        cycleInfo.Object.Active = !isMission;
        Object.Active = true;
    }
}
