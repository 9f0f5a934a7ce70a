/*
 * Gathers separate rankings under one model and clears them together. Each is created once with
 * the same root and has no setter, so references to it stay valid across a reset. FightRanking and
 * InternationalWBRanking are not among them.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The halls of fame and the rankings of events.</summary>
public sealed class Ranking(GameModel root) : AModel<GameModel>(root)
{
    public HeroRanking Hero { get; } = new(root);
    public GuildRanking Guild { get; } = new(root);
    public GlobalHeroRanking GlobalHero { get; } = new(root);
    public GlobalGuildRanking GlobalGuild { get; } = new(root);
    public FortressRanking Fortress { get; } = new(root);
    public UnderworldRanking Underworld { get; } = new(root);
    public PetsRanking Pets { get; } = new(root);
    public GuildTournamentRanking GuildTournament { get; } = new(root);
    public CircusDailyRanking CircusDaily { get; } = new(root);
    public CircusTotalRanking CircusTotal { get; } = new(root);
    public WbWorldRanking WbWorldRanking { get; } = new(root);

    /// <summary>
    /// Resets the rankings in place instead of replacing them. The list is written out by hand, so
    /// a ranking added above must be added here too, or its entries would outlive the reset.
    /// </summary>
    public override void ResetModel()
    {
        Hero.ResetModel();
        Guild.ResetModel();
        GlobalHero.ResetModel();
        GlobalGuild.ResetModel();
        Fortress.ResetModel();
        Underworld.ResetModel();
        Pets.ResetModel();
        GuildTournament.ResetModel();
        CircusDaily.ResetModel();
        CircusTotal.ResetModel();
        WbWorldRanking.ResetModel();
    }
}
