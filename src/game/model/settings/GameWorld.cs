namespace KestroGames.Varnquist.Models;

/// <summary>A game world of the configuration. The fields are the document's keys; dates are UTC and may be unset.</summary>
public sealed class GameWorld
{
    /// <summary>Id.</summary>
    public int i;

    /// <summary>Domain, which is also the name.</summary>
    public string d = "";

    /// <summary>The domain of the world that this one is or will be merged into.</summary>
    public string md = "";

    /// <summary>Code of the country or category.</summary>
    public string c = "";

    public GameWorldType t;

    /// <summary>Registrations open.</summary>
    public DateTime p;

    /// <summary>The world starts.</summary>
    public DateTime r;

    /// <summary>The world no longer counts as new.</summary>
    public DateTime a;

    /// <summary>The world is merged.</summary>
    public DateTime m;

    /// <summary>The start in seconds since 1970, of a world that had not started when the configuration came.</summary>
    public long SecondsToStartStatic { get; set; }

    public long SecondsToStart => SecondsToStartStatic - (long)UnixTimestamp.UtcSecondsDouble;
    public bool WasMerged => md != "" && m != default && m <= Clock.Utc;
    public bool WillBeMerged => m > Clock.Utc;
    public bool HasStarted => r <= Clock.Utc;
    public string GetName() => d;

    internal bool IsInPreRegistration(DateTime now) => p != default && r > now && p < now;
    internal bool StartedRecently(DateTime now) => a > now && r < now;
}
