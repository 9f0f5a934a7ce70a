namespace KestroGames.Varnquist.Models;

/// <summary>Completes a battle for its replay.</summary>
public sealed class FightEnricher(GameModel model, Battle battle)
{
    public void EnrichBattle() => _ = (model, battle); // shell
}
