namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which chests a claim has opened.</summary>
/// <param name="ChestIndex">The one that was clicked, from 1.</param>
/// <param name="ChestsToOpen">How many, ending with that one.</param>
public sealed record DailyTaskRewardScreenProperties(ChestType Type, int ChestIndex, int ChestsToOpen) : IScreenProperties
{
    /// <summary>From 0.</summary>
    public int FirstChest => ChestIndex - ChestsToOpen;
}
