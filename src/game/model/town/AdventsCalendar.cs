namespace KestroGames.Varnquist.Models;

/// <summary>What waits behind today's door of the advent calendar.</summary>
public sealed class AdventsCalendar(GameModel root) : AModel<GameModel>(root)
{
    public Reward AdventsReward { get; set; }

    public override void ResetModel() => AdventsReward = default;
}
