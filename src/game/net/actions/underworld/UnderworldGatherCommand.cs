namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Brings in what a building has made. Most make nothing.</summary>
/// <param name="followCommand">Only for the time machine, whose quests are then shown.</param>
public sealed class UnderworldGatherCommand(UnderworldBuildingType buildingType, ACommand<GameModel>? followCommand = null) : AGameAction(followCommand)
{
    /// <summary>What the quests bring waits until the replay has shown them. A refusal or a lost answer releases it all.</summary>
    static readonly string[] heldForReplay = ["ownplayersave", "achievement", "resources"];

    readonly UnderworldResourceType resource = buildingType switch
    {
        UnderworldBuildingType.GoldPit => UnderworldResourceType.Gold,
        UnderworldBuildingType.SoulExtractor => UnderworldResourceType.Souls,
        UnderworldBuildingType.TimeMachine => UnderworldResourceType.AdventureTime,
        _ => UnderworldResourceType.None,
    };

    public override bool CanExecute => base.CanExecute && resource != UnderworldResourceType.None;

    protected override void DoExecute() => Send(resource == UnderworldResourceType.AdventureTime
        ? new UnderworldGatherRequest(resource) { ResponseAction = ExecuteFollowCommand, HeldBack = heldForReplay }
        : new UnderworldGatherRequest(resource));
}
