/*
 * Groups tabs under one info type; batches with separate List objects are unequal even if the tabs
 * match.
 */
namespace KestroGames.Varnquist.Models;

public sealed record InfoTabBatch(InfoType Type, IReadOnlyList<InfoTab> Tabs);
