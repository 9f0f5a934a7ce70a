/*
 * Starts a pets' dungeon fight through AFightCommand, telling the server whether the free try is
 * used up.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightPetsDungeonCommand(PetType petType, int petID, ACommand<GameModel>? followCommand, Action<Response>? followAction = null)
    : AFightCommand(followCommand, followAction)
{
    /// <summary>
    /// The pet type and the dungeon stage are sent counted from one; a type past the end of Dungeon
    /// yields 0 and so sends 1.
    /// </summary>
    protected override ARequest CreateRequest() => new PetsDungeonFightRequest(
        !GameModel.Dungeons.HasFreePetTry, (int)petType + 1, GameModel.Pets.Own!.Dungeon.ElementAtOrDefault((int)petType) + 1, petID);
}
