namespace KestroGames.Varnquist.View.Components;

/// <summary>The banner behind the chests of a task list.</summary>
public sealed class DailyTasksEventsSprite
{
    public Sprite? Background { get; set; }
}
