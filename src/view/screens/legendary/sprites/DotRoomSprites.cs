namespace KestroGames.Varnquist.View.Components;

/// <summary>The four views of a floor.</summary>
public sealed class DotRoomSprites
{
    const int LastLevel = 4;

    public Sprite DoorRoom { get; set; } = null!;
    public Sprite InteractionRoom { get; set; } = null!;
    public Sprite EventRoom { get; set; } = null!;
    public Sprite RightDoorRoom { get; set; } = null!;

    /// <param name="level">From 1.</param>
    public static ContentIdentifier GetContentIdentifier(IADungeonType dungeonType, int level, int look)
    {
        string theme = DotTools.GetName(dungeonType);
        string variant = dungeonType != IADungeonType.Birthday || level != LastLevel ? "" : look == DotCast.SecondLook ? "a" : "b";
        string name = string.Create(CultureInfo.InvariantCulture, $"rooms{level:00}{variant}{ContentIdentifierHelper.Suffix}");
        return new(typeof(DotRoomSprites), theme == "" ? $"dot/{name}" : $"dot/{theme}_{name}", name);
    }
}
