/*
 * Holds the numbers of one unit kind and derives its luck from Attribute.
 */
namespace KestroGames.Varnquist.UnderworldModel;

public sealed class UnderworldUnit
{
    /// <summary>
    /// Reached at an Attribute of 99,630; below that, 101 gives a luck of 50.
    /// </summary>
    const int MaxLuck = 49_815;

    public int UpgradeLevel { get; set; }
    public int Level { get; set; }
    public int Attribute { get; set; }
    public int Count { get; set; }
    public int Luck => Math.Min(Attribute / 2, MaxLuck);
}
