namespace KestroGames.Varnquist.View.Components;

/// <summary>A ranking of all worlds, whose entries are looked up in the world that they name.</summary>
public abstract class AGlobalRankingController<T> : ARankingController<T> where T : class, IRankItem
{
    protected abstract string DomainOf(T entry);
    protected abstract ACommand CreateShowEntryCommand(T entry, VQSourceScreenInfo source, ServerDomainProvider world);

    /// <summary>The address comes with the ranking, so only a world of the configuration is asked.</summary>
    protected override ACommand? CreateShowEntryCommand(T entry, VQSourceScreenInfo source) =>
        GameModel.Config is { request_int: true, servers: { } worlds } && worlds.Any(world => world.d == DomainOf(entry))
            ? CreateShowEntryCommand(entry, source, new CustomServerDomainProvider(DomainOf(entry)))
            : null;
}
