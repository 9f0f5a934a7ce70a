/*
 * Holds the door backgrounds and the day numbers, where day 1 is at index 0.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The doors of the login calendar.</summary>
public sealed class DailyLoginSprites
{
    public Sprite? DoorOpened { get; set; }
    public Sprite? DoorClosed { get; set; }
    public Sprite? DoorCanOpen { get; set; }
    public List<Sprite> DoorNumbers { get; set; } = [];
}
