/*
 * Starts a pet's dungeon fight, sending the coin choice first and the pet last.
 */
namespace KestroGames.Varnquist.Network.Requests;

/// <param name="dungeonID">The element, counted from 1.</param>
public sealed class PetsDungeonFightRequest(bool useCoin, int dungeonID, int dungeonLevel, int petID)
    : ARequest("PetsDungeonFight", useCoin, dungeonID, dungeonLevel, petID)
{
    /// <summary>
    /// Replaces the base class's group; the string holds two words with a space between.
    /// </summary>
    protected override string Group => "pets petfight";
}
