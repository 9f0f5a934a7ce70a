namespace KestroGames.Varnquist.View.UIActions;

public static class TravelingDungeonGameActionHelper
{
    /// <summary>The action that fights the next enemy and then shows the fight.</summary>
    public static AGameAction EnterTravelingDungeon(Action<Response>? callback) =>
        new FightPlayerTravelingDungeonCommand(new OpenTravelingDungeonFightCommand { UserTriggered = true }, callback);
}
