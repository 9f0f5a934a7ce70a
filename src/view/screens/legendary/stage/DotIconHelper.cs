/*
 * Maps a dungeon interaction to the cursor icon that announces it, with several interactions
 * sharing an icon.
 */
using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.Varnquist.View.Components;

public static class DotIconHelper
{
    /// <summary>
    /// An interaction not listed gives None, for which CursorComponent shows the system's cursor.
    /// MapInteract and Coin do not come from here.
    /// </summary>
    public static DotIconType ToIconType(this DungeonInteractionType type) => type switch
    {
        GoLeft or GoLeftWithKey => DotIconType.ArrowLeft,
        GoRight or GoRightWithKey => DotIconType.ArrowRight,
        MonsterFight => DotIconType.Fight,
        MonsterFlee => DotIconType.Flee,
        ContainerOpen or ContainerOpenWithKey or ItemCollect or SpecialUse => DotIconType.Interact,
        ContainerIgnore or SpecialIgnore or Proceed => DotIconType.ArrowForward,
        _ => DotIconType.None,
    };
}
