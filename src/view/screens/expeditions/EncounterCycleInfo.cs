namespace KestroGames.Varnquist.View.Components;

/// <summary>A story's encounters in their order, with what it is about and how often it counts.</summary>
public sealed class EncounterCycleInfo : Component
{
    [Bound] List<EncounterInfo> encounterInfos = [];
    [Bound] KestroText limitText = null!;
    [Bound] LocaText description = null!;

    /// <summary>The description takes the room beside the last encounter.</summary>
    public bool DescriptionFollows { get; set; }

    /// <summary>A story that the game does not know is left out.</summary>
    public void UpdateData(EncounterCycleID cycleID, EncounterID encounterToHighlight)
    {
        if (ExpeditionsHelper.Config is not { } config || !config.Cycles.TryGetValue(cycleID, out var cycle))
        {
            Object.Active = false;
            return;
        }
        Object.Active = true;
        var ids = cycle.EncounterIDs;
        foreach (var (index, slot) in encounterInfos.Index())
        {
            slot.Object.Active = index < ids.Count;
            if (slot.Object.Active) slot.UpdateValues(config.Encounters[ids[index]], ids[index] == encounterToHighlight, isFollowed: index < ids.Count - 1);
        }
        limitText.Text = ExpeditionsLocaHelper.GetLimitText(cycle);
        description.Object.Active = ExpeditionsLocaHelper.TryGetCycleDescription(cycleID, out string textID);
        description.TextID = textID;
        if (DescriptionFollows) description.Rect.OffsetMin = description.Rect.OffsetMin with { X = encounterInfos[ids.Count - 1].Rect.OffsetMax.X };
    }
}
