namespace KestroGames.Varnquist.Models;

/// <summary>An event with a begin and an end. After most of them there is a time in which rewards can still be claimed.</summary>
public abstract class AEventModel(GameModel root) : AModel<GameModel>(root), IEventGameModel
{
    public long StartTime { get; set; }
    public long EndTime { get; set; }

    /// <summary>0 for an event that leaves nothing to claim.</summary>
    public long ClaimTime { get; set; }

    public double SecondsUntilOpening => StartTime - Root.Server.EstimatedServerTime;
    public double SecondsLeft => EndTime - Root.Server.EstimatedServerTime;
    public double SecondsLeftClaiming => ClaimTime - Root.Server.EstimatedServerTime;
    public virtual bool IsActive => Root.Server.IsBetween(StartTime, EndTime);
    public bool IsInClaimPhase => !IsActive && Root.Server.IsBetween(EndTime, ClaimTime);

    public override void ResetModel() => StartTime = EndTime = ClaimTime = 0;
}
