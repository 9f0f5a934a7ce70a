namespace KestroGames.Varnquist.Models;

/// <summary>Who lives in the legendary dungeon, by monster id. Floors count from 0.</summary>
public static class DotCast
{
    public const int Floors = 4;

    /// <summary>The plain monsters are those of the road and of the first dungeons.</summary>
    public const int FirstMonster = 1, LastMonster = 136;

    /// <summary>The look in which the two of the birthday's last floor have changed places.</summary>
    public const int SecondLook = 2;

    const int Mimic = 5149;

    /// <summary>From a corpse's or a special room's number to its monster's.</summary>
    const int MonsterOffset = 4700;

    /// <summary>By theme, then by floor.</summary>
    static readonly int[][] bosses =
    [
        [5045, 5072, 5044, 5073], [5159, 5160, 5172, 5168], [5197, 5198, 5199, 5200], [5141, 5143, 5145, 5147],
        [5293, 5294, 5295, 5296], [5297, 5298, 5299, 5300], [5340, 5341, 5342, 5343], [5387, 5388, 5389, 5390],
    ];

    /// <summary>Each row serves two themes.</summary>
    static readonly int[][] miniBosses = [[5214, 5215, 5216, 5217], [5226, 5227, 5228, 5229], [5236, 5237, 5238, 5239], [5142, 5144, 5146, 5148]];

    public static int Boss(IADungeonType theme, int floor, int look) => Masters(theme, floor, look).Boss;

    public static int MiniBoss(IADungeonType theme, int floor, int look) => Masters(theme, floor, look).MiniBoss;

    /// <summary>Where a boss or a mini boss usually stands; null for any other monster.</summary>
    public static (int Floor, bool IsMiniBoss)? PlaceOf(int monster) => bosses.Concat(miniBosses).FirstOrDefault(row => row.Contains(monster)) is { } found
        ? (Array.IndexOf(found, monster), miniBosses.Contains(found))
        : null;

    public static int MonsterOf(DungeonStep specialRoom) => MonsterOffset + (int)specialRoom;

    /// <summary>What comes alive when a mimic or a corpse is touched.</summary>
    public static int MonsterOf(ContainerType container) => container == ContainerType.Mimic ? Mimic : MonsterOffset + (int)container;

    /// <summary>What the monsters of a floor may leave one with; the first floor has none.</summary>
    public static DungeonBuffType FloorMishap(int floor) => floor switch
    {
        1 => DungeonBuffType.Modesty,
        2 => DungeonBuffType.Poisoned,
        3 => DungeonBuffType.BrokenArmor,
        _ => DungeonBuffType.None,
    };

    /// <summary>The pet whose egg lies at the end of a theme; 0 for none.</summary>
    public static int Pet(IADungeonType theme) => theme switch { IADungeonType.Wizard => 854, IADungeonType.Birthday => 896, _ => 0 };

    static (int Boss, int MiniBoss) Masters(IADungeonType theme, int floor, int look)
    {
        int row = (int)theme - 1;
        int boss = bosses[row][floor];
        int miniBoss = miniBosses[row % miniBosses.Length][floor];
        return (theme, floor, look) is (IADungeonType.Birthday, Floors - 1, SecondLook) ? (miniBoss, boss) : (boss, miniBoss);
    }
}
