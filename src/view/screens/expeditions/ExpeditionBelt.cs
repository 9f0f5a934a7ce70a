/*
 * Shows the mission's progress and the recent encounters, and hands each entry a callback that
 * opens the shared note beside it. Show is called again whenever the progress changes; the
 * crossroad screen reads IsLogInfoShown to let Escape close the note first.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The mission on the buckle and the last four encounters in the pouches. A click on one of them tells more.</summary>
public sealed class ExpeditionBelt : Component
{
    [Bound] ExpeditionsEncounterLogEntry questLog = null!;
    [Bound] LocaText questTitle = null!;
    [Bound] KestroText questProgressText = null!;
    [Bound] Image questCheckMark = null!;
    [Bound] List<ExpeditionsEncounterLogEntry> logEntries = [];
    [Bound] ExpeditionsLogInfo logInfo = null!;

    public bool IsLogInfoShown => logInfo.Object.Active;

    public void Show(Expeditions expeditions)
    {
        questLog.UpdateValues(expeditions.QuestEncounter, () => logInfo.SetMission(expeditions, questLog.Rect));
        questTitle.TextID = ExpeditionsLocaHelper.GetQuestNameID(expeditions.QuestEncounter);
        // Zip ends with the shorter list, so a pouch without a logged encounter is not touched.
        foreach (var (entry, encounter) in logEntries.Zip(expeditions.EncounterLog))
            entry.UpdateValues(encounter, () => logInfo.SetLogEntry(encounter, entry.Rect));

        short amount = expeditions.QuestEncounterAmount;
        short wanted = expeditions.QuestEncounterMaxAmount;
        bool isCounted = expeditions.QuestType == ExpeditionQuestType.Counter;
        // A Counter mission has no goal and is never done: it shows "3", while others show "3/5"
        // and, at 5 of 5, the check mark.
        bool isDone = !isCounted && amount >= wanted;
        questCheckMark.Object.Active = isDone;
        questProgressText.Object.Active = !isDone;
        questProgressText.Text = isCounted ? $"{amount}" : $"{amount}/{wanted}";
    }

    public void OnCloseLogInfoClicked() => logInfo.Object.Active = false;
}
