namespace KestroGames.Varnquist.Models;

/// <summary>A chest of the tasks.</summary>
public sealed class TaskRewardPreview
{
    public bool Collected { get; set; }

    /// <summary>The points that it needs.</summary>
    public int Required { get; set; }

    public List<Reward> Rewards { get; set; } = [];
}
