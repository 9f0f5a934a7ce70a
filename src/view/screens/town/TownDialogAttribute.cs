namespace KestroGames.Varnquist.View.Screens;

/// <summary>Marks a static method that takes the <see cref="GameModel"/> and makes the command which shows that kind in the town, or gives
/// null when there is nothing to show. A command that cannot run leaves its turn to the next kind.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TownDialogAttribute(TownDialogType type) : Attribute
{
    public TownDialogType Type { get; } = type;
}
