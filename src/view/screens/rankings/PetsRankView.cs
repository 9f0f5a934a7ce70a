/*
 * Fills a row of the pets ranking with the entry's Number as amount.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class PetsRankView : APlayerRankView<PetsRank>
{
    protected override void SetData(PetsRank entry) =>
        SetPlayer(GameModel.Ranking.Pets, entry, entry.GuildName, entry.Number.ToNumberString(), entry.Honor);
}
