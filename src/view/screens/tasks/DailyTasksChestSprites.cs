namespace KestroGames.Varnquist.View.Components;

/// <summary>The closed chests of both task lists, the smallest first.</summary>
public sealed class DailyTasksChestSprites
{
    public List<Sprite> DailyChests { get; set; } = [];
    public List<Sprite> EventChests { get; set; } = [];

    /// <param name="index">From 0.</param>
    public static Sprite? Closed(ChestType type, int index) =>
        ContentManager.GetContent<DailyTasksChestSprites>(ContentIdentifierHelper.GetDailyTaskChestSprites()) is { } sprites
            ? (type == ChestType.DailyChest ? sprites.DailyChests : sprites.EventChests).ElementAtOrDefault(index)
            : null;
}
