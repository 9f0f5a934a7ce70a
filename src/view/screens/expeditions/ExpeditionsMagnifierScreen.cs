namespace KestroGames.Varnquist.View.Screens;

/// <summary>A page of the field guide: the stories of the encounters on offer.</summary>
public sealed class ExpeditionsMagnifierScreen : AVQScreen<NullScreenProperties>
{
    [Bound] List<EncounterCycleInfo> cycleInfos = [];

    public override ScreenType Type => ScreenType.ExpeditionsMagnifier;

    public override void OnOpenScreen()
    {
        foreach (var (index, info) in cycleInfos.Index())
        {
            if (GameModel.Expeditions.CrossroadEncounters.ElementAtOrDefault(index) is { ID: var id })
                info.UpdateData(ExpeditionsHelper.EncounterToCycleID(id), id);
            else info.Object.Active = false;
        }
    }
}
