namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a fight of the traveling dungeon.</summary>
public sealed class OpenTravelingDungeonFightCommand : AUIAction
{
    public bool UserTriggered { get; set; }

    protected override void DoExecute() =>
        new OpenFightScreenCommand(FightType.TravelingDungeon, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = UserTriggered }
            .Execute();
}
