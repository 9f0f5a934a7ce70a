/*
 * Fills a row of the fortress ranking with the entry's upgrades as amount, its rank readable even
 * while loading.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class FortressRankView : APlayerRankView<FortressRank>
{
    protected override bool KeepsRankWhileLoading => true;

    protected override void SetData(FortressRank entry) =>
        SetPlayer(GameModel.Ranking.Fortress, entry, entry.GuildName, entry.Upgrade.ToNumberString(), entry.Honor);
}
