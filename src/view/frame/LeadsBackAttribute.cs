namespace KestroGames.Varnquist.View.Screens;

/// <summary>Marks a static method that takes a <see cref="VQSourceScreenInfo"/> and makes the command leading back to its own feature,
/// or gives null when the screen was opened from elsewhere. The lowest order is asked first: guild 0, founded guild 1, message 2,
/// inbox 3, rankings 5, dungeons and expeditions 6.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LeadsBackAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
