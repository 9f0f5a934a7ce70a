/*
 * Pairs a snack with its cost; two pairs are equal by value.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct GuildTournamentSnackPurchaseData(GuildTournamentSnack Snack, long Cost);
