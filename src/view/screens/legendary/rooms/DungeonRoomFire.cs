/*
 * Lights at most two of a room's four torches and gives all four one shared look. Setup tints the
 * shared material, colours the torches and passes the rects of both pairs to the theme's data,
 * without changing which are active. Set then turns all of them off, picks one pair by the room's
 * category and decides by theme, category and level which side of it burns.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The torches of a room: two for corridors and two for halls, of which each theme lights its own choice.</summary>
public sealed class DungeonRoomFire : Component
{
    const float DimmedAlpha = 0.5f;

    readonly Material torchMaterial = Material.Named("Hsv");

    [Bound] Image corridorFireLeft = null!, corridorFireRight = null!, roomFireLeft = null!, roomFireRight = null!;

    Image[] Torches => [corridorFireLeft, corridorFireRight, roomFireLeft, roomFireRight];

    public void Setup(DotInfo info, IADungeonType dungeonType, int currentLevel, int look)
    {
        info.TintTorches(torchMaterial, currentLevel);
        // Only level 0 of the Birthday theme gets half alpha; its other levels, like the other
        // themes, get 1.
        var colour = Color.White.WithAlpha(dungeonType == IADungeonType.Birthday && currentLevel == 0 ? DimmedAlpha : 1);
        foreach (var torch in Torches)
        {
            torch.Material = torchMaterial;
            torch.Color = colour;
        }
        info.SetCorridorTorches(corridorFireLeft.Rect, corridorFireRight.Rect, dungeonType, currentLevel, look);
        info.SetRoomTorches(roomFireLeft.Rect, roomFireRight.Rect, dungeonType, currentLevel, look);
    }

    public void Set(DungeonStep stepType, IADungeonType dungeonType, int currentLevel)
    {
        // The switch below writes to one pair only, so without this the other pair could go on
        // burning from the room before.
        TurnOff();
        var category = DotTools.GetRoomCategory(stepType);
        // Event rooms share the hall pair. The arms below are tried in order, so narrow cases must
        // stay above broad ones: a Holiday corridor at level 2 gives (false, true), while at level
        // 3 it falls through to (true, true).
        var (left, right) = category == DotRoomCategory.Corridor ? (corridorFireLeft, corridorFireRight) : (roomFireLeft, roomFireRight);
        (left.Object.Active, right.Object.Active) = (dungeonType, category, currentLevel) switch
        {
            (IADungeonType.Wizard, _, 2) or (IADungeonType.MMO, _, 0) => (false, false),
            (IADungeonType.Cthulhu, _, 0 or 1) or (IADungeonType.Cthulhu, DotRoomCategory.Corridor, _) => (false, false),
            (IADungeonType.Holiday, DotRoomCategory.Corridor, <= 2) or (IADungeonType.Holiday, DotRoomCategory.Event1, 2) => (false, true),
            (IADungeonType.MMO or IADungeonType.Cthulhu or IADungeonType.DragonTemple or IADungeonType.Holiday, _, _) => (true, true),
            (IADungeonType.Birthday, _, 0) => (true, true),
            _ => (category != DotRoomCategory.Event2, true),
        };
    }

    public void TurnOff()
    {
        foreach (var torch in Torches) torch.Object.Active = false;
    }
}
