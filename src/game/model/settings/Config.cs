namespace KestroGames.Varnquist.Models;

/// <summary>The remote configuration.</summary>
public sealed class Config(GameModel? root = null) : AModel<GameModel>(root)
{
    public bool no_enc { get; set; }

    public static int GetServerID(string domain) => default; // shell

    /// <summary>Nothing to do: the configuration outlives every login.</summary>
    public override void ResetModel() { }
}
