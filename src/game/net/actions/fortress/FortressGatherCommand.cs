/*
 * Collects a fortress building's output by translating the building into the resource that the
 * server's request expects.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Brings in what a building has made. Most make nothing.</summary>
public sealed class FortressGatherCommand(BuildingType buildingType) : AGameAction
{
    /// <summary>
    /// Worked out once at construction: a Quarry gives Stone, for example, while a building not
    /// listed gives None, which CanExecute turns down.
    /// </summary>
    readonly ResourceType type = buildingType switch
    {
        BuildingType.WoodCuttersHut => ResourceType.Wood,
        BuildingType.Quarry => ResourceType.Stone,
        BuildingType.Academy => ResourceType.XP,
        _ => ResourceType.None,
    };

    /// <summary>
    /// Keeps a request for ResourceType.None from being sent.
    /// </summary>
    public override bool CanExecute => base.CanExecute && type != ResourceType.None;

    protected override void DoExecute() => Send(new FortressGatherRequest(type));
}
