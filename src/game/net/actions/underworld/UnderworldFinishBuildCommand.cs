namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Pays for the time that is left. The heart of darkness is celebrated.</summary>
public sealed class UnderworldFinishBuildCommand(UnderworldBuildingType buildingType) : AGameAction
{
    protected override void DoExecute() =>
        Send(new UnderworldBuildFinishedRequest(buildingType, Costs.UnderworldBuildSkipCost(GameModel, buildingType)) { ResponseAction = OnAnswer });

    void OnAnswer(Response response)
    {
        if (response.Success && buildingType == UnderworldBuildingType.HeartOfDarkness)
            SoundPlayer.LoadAndPlay("sounds/jingles/jingle_dungeon", restartExisting: true);
    }
}
