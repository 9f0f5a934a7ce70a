namespace KestroGames.Varnquist.Models;

/// <summary>Server times from which rerolls and dice rolls are free again.</summary>
public sealed class RerollTimes(GameModel root) : AModel<GameModel>(root)
{
    public long Quest { get; set; }

    /// <summary>The weapon shop.</summary>
    public long Brannock { get; set; }

    /// <summary>The magic shop.</summary>
    public long Quibbet { get; set; }

    /// <summary>Day of the witch's last change of the item she wants.</summary>
    public long Witch { get; set; }

    /// <summary>A price, not a time.</summary>
    public long FortressRerollPrice { get; set; }

    public long ArenaEnemy { get; set; }
    public long Adventure { get; set; }
    public long FreeDiceRoll { get; set; }

    public double TimeUntilNextDiceRoll => FreeDiceRoll - Root.Server.EstimatedServerTime;

    public override void ResetModel() =>
        Quest = Brannock = Quibbet = Witch = FortressRerollPrice = ArenaEnemy = Adventure = FreeDiceRoll = 0;
}
