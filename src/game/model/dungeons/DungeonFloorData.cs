namespace KestroGames.Varnquist.Models;

/// <summary>A floor of the legendary dungeon, from its first room to its boss.</summary>
public sealed class DungeonFloorData
{
    public int StartRoom { get; set; }
    public int EndRoom { get; set; }
    public int BossFaceID { get; set; }
    public List<DungeonFloorExtraData> Extra { get; set; } = [];

    public bool IsActive(int room) => StartRoom <= room && room <= EndRoom;
    public bool InfoIsVisible(int room) => EndRoom >= room;
    public bool HasAreaStarted(int current) => current >= StartRoom;
    public bool IsAreaFinished(int current) => EndRoom < current;
}
