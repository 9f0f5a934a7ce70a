namespace KestroGames.Varnquist.View.Components;

/// <summary>The look of a theme: its light, its torches, the points that the camera goes to, and its effects. Levels count from 0.</summary>
public sealed class DotInfo
{
    const int LastLevel = 3;

    // ---- light

    /// <summary>One for each floor, and a fifth for the last floor's other look.</summary>
    public List<Color> Tints { get; set; } = [];

    /// <summary>Hue shift and saturation of each floor's flames.</summary>
    public List<Vector2> Flames { get; set; } = [];

    public Color GetDungeonLevelColor(int level, int look) => Tints.Count == 0 ? Color.White : At(Tints, IndexByLook(level, look));

    /// <summary>Gives the material of the torches the colour of a floor's flames.</summary>
    public void TintTorches(Material material, int level)
    {
        var flame = level >= 0 && level < Flames.Count ? Flames[level] : new(0, 1);
        material.Set("_HueShift", flame.X);
        material.Set("_Sat", flame.Y);
    }

    // ---- torches: their anchors for each index. Where a list ends, its last entry holds.

    public List<Vector4> DoorLeftTorchPos { get; set; } = [];
    public List<Vector4> DoorCenterTorchPos { get; set; } = [];
    public List<Vector4> DoorRightTorchPos { get; set; } = [];
    public List<Vector4> CorridorLeftTorchPos { get; set; } = [];
    public List<Vector4> CorridorRightTorchPos { get; set; } = [];
    public List<Vector4> RoomLeftTorchPos { get; set; } = [];
    public List<Vector4> RoomRightTorchPos { get; set; } = [];

    /// <summary>Which entry of the lists of torches and effects holds. The early themes are the same on all floors.</summary>
    public static int GetIndex(IADungeonType dungeonType, int currentLevel, int look) => dungeonType switch
    {
        IADungeonType.Cthulhu or IADungeonType.DragonTemple or IADungeonType.Holiday => currentLevel,
        IADungeonType.Birthday => IndexByLook(currentLevel, look),
        _ => 0,
    };

    public void SetDoorRoomTorches(RectTransform leftTorch, RectTransform middleTorch, RectTransform rightTorch,
        IADungeonType dungeonType, int currentLevel, int look)
    {
        int index = GetIndex(dungeonType, currentLevel, look);
        Place(leftTorch, DoorLeftTorchPos, index);
        Place(middleTorch, DoorCenterTorchPos, index);
        Place(rightTorch, DoorRightTorchPos, index);
    }

    public void SetCorridorTorches(RectTransform leftTorch, RectTransform rightTorch, IADungeonType dungeonType, int currentLevel, int look)
    {
        int index = GetIndex(dungeonType, currentLevel, look);
        Place(leftTorch, CorridorLeftTorchPos, index);
        Place(rightTorch, CorridorRightTorchPos, index);
    }

    public void SetRoomTorches(RectTransform leftTorch, RectTransform rightTorch, IADungeonType dungeonType, int currentLevel, int look)
    {
        int index = GetIndex(dungeonType, currentLevel, look);
        Place(leftTorch, RoomLeftTorchPos, index);
        Place(rightTorch, RoomRightTorchPos, index);
    }

    // ---- the camera's targets

    public Vector2 PassageZoomPoint { get; set; } = new(0, 100);
    public Vector2 ContainerZoomPoint { get; set; } = new(-166, -162);
    public Vector2 FleeZoomPoint { get; set; } = new(104.3f, -17.42f);
    public Vector2 HoleZoomPoint { get; set; } = new(0, -459.37f);
    public Vector2 SpecialLeftZoomPoint { get; set; } = new(-210, 78.8f);
    public Vector2 SpecialRightZoomPoint { get; set; } = new(196.2f, 40.7f);
    public Vector2 SpecialCenterExitPoint { get; set; } = new(0, 100);
    public Vector2 DoorRoomLeftZoomPoint { get; set; } = new(-300, 0);
    public Vector2 DoorRoomRightZoomPoint { get; set; } = new(300, 0);

    // ---- bosses and effects

    public List<DotBossOverviewInfo> Bosses { get; set; } = [];

    /// <summary>The effects of the rooms, for each index.</summary>
    public List<List<DotEffectDefinition>> Effects { get; set; } = [];
    public List<DotEffectDefinition> EffectsOtherScreens { get; set; } = [];

    public List<DotEffectDefinition> GetEffectList(IADungeonType dungeonType, int currentLevel, int look) =>
        Effects.ElementAtOrDefault(GetIndex(dungeonType, currentLevel, look)) ?? [];

    /// <summary>A boss without an entry sits as the template has it.</summary>
    public void GetBossOverviewAnchor(Image bossImage, int curID)
    {
        if (Bosses.FindLast(boss => boss.Id == curID) is not { } entry) return;
        bossImage.Rect.SizeDelta = entry.Size;
        bossImage.Rect.AnchoredPosition = entry.Position;
    }

    static int IndexByLook(int level, int look) => level is < 0 or > LastLevel ? 0 : level == LastLevel && look != DotCast.SecondLook ? level + 1 : level;

    static T At<T>(List<T> entries, int index) => entries[Math.Clamp(index, 0, entries.Count - 1)];

    static void Place(RectTransform torch, List<Vector4> anchors, int index)
    {
        if (anchors.Count == 0) return;
        var entry = At(anchors, index);
        torch.AnchorMin = new(entry.X, entry.Y);
        torch.AnchorMax = new(entry.Z, entry.W);
    }
}
