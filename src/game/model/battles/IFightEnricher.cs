/*
 * Completes a battle through one call that returns no result.
 */
namespace KestroGames.Varnquist.Models;

public interface IFightEnricher
{
    void EnrichBattle();
}
