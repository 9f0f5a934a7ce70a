namespace KestroGames.Varnquist.View.Components;

/// <summary>The flames of the three torches around the doors.</summary>
public sealed class TorchesComponent : Component
{
    const int RoomsPerFloor = 25;

    /// <summary>The floor on which the wizards have no light.</summary>
    const int DarkFloor = 2;

    [Bound] Image torch1 = null!, torch2 = null!, torch3 = null!;

    readonly Material torchMaterial = Material.Named("Hsv");

    /// <summary>Places and colours the flames, and lights those that burn in this theme and room.</summary>
    public void Show(DotInfo info, Dungeons run)
    {
        info.TintTorches(torchMaterial, run.Level);
        torch1.Material = torch2.Material = torch3.Material = torchMaterial;
        info.SetDoorRoomTorches(torch1.Rect, torch2.Rect, torch3.Rect, run.DungeonType, run.Level, run.Look);
        var (sides, middle) = (run.DungeonType, run.Room / RoomsPerFloor) switch
        {
            (IADungeonType.Wizard, _) when run.CurrentFloor == DarkFloor => (false, false),
            (IADungeonType.Holiday or IADungeonType.Cthulhu, 0) => (false, false),
            (IADungeonType.Holiday, 1) or (IADungeonType.Cthulhu, 2) => (false, true),
            (IADungeonType.Holiday or IADungeonType.Cthulhu, _) => (true, false),
            _ => (true, true),
        };
        torch1.Object.Active = torch3.Object.Active = sides;
        torch2.Object.Active = middle;
    }
}
