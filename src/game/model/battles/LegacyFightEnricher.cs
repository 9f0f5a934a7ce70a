namespace KestroGames.Varnquist.Models;

/// <summary>Completes a battle whose rounds came in the older form.</summary>
public sealed class LegacyFightEnricher(GameModel model, Battle battle)
{
    public void EnrichBattle() => _ = (model, battle); // shell
}
