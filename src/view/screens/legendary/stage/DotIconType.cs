/*
 * Names the icons that CursorComponent can show, where None stands for the system's cursor.
 */
namespace KestroGames.Varnquist.View.Components;

public enum DotIconType
{
    None = 0,
    ArrowLeft = 1,
    ArrowRight = 2,
    ArrowForward = 3,
    Interact = 4,
    MapInteract = 5,
    Fight = 6,
    Flee = 7,
    Coin = 8,
}
