/*
 * Groups the elevator's sprites and names the content they belong to. GetContentIdentifier puts
 * the same suffix on both strings, so a new base name has to go into both.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The lift's cabin, its doors and its console.</summary>
public sealed class GTMonsterScreenBackground
{
    public Sprite? Elevator { get; set; }
    public Sprite? ElevatorDoorLeft { get; set; }
    public Sprite? ElevatorDoorRight { get; set; }
    public Sprite? ElevatorConsole { get; set; }
    public Sprite? ElevatorButton { get; set; }
    public Sprite? ElevatorButtonSelected { get; set; }

    public static ContentIdentifier GetContentIdentifier() =>
        new(typeof(GTMonsterScreenBackground), "gt/gtelevator" + ContentIdentifierHelper.Suffix, "gtelevator" + ContentIdentifierHelper.Suffix);
}
