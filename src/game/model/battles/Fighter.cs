namespace KestroGames.Varnquist.Models;

/// <summary>A participant of a group battle.</summary>
public sealed class Fighter
{
    public int ID { get; set; }

    /// <summary>The running number of a unit, of <see cref="Total"/>.</summary>
    public int Number { get; set; }

    public int Total { get; set; }
    public string Name { get; set; } = "";
    public bool IsFirstRound { get; set; }
    public bool IsAdditional { get; set; }
}
