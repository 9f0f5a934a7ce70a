/*
 * Starts a fight between pets against the opponent stored in PvPEnemyID, telling the server
 * whether the free try is gone.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightPetsPvPCommand(PetType type, ACommand<GameModel>? followCommand) : AFightCommand(followCommand)
{
    protected override ARequest CreateRequest() => new PetsPvPFightRequest(!GameModel.Pets.Own!.HasFreePvPTry, GameModel.Pets.Own!.PvPEnemyID, type);
}
