/*
 * Names four kinds of world boss chest as text constants and keeps the reward rows of the chests
 * in a single list.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the chests of the world boss hold.</summary>
public sealed class WbChestConfig
{
    public const string ChestFight = "CHEST_NORMAL";
    public const string ChestParticipation = "CHEST_PARTICIPATION";
    public const string ChestMostDamage = "CHEST_MOST_DAMAGE";
    public const string ChestLastHit = "CHEST_LASTHIT";

    public static ContentIdentifier ContentIdentifier { get; } = new(typeof(WbChestConfig), "worldboss/chestdata", nameof(WbChestConfig));

    /// <summary>
    /// A flat list: a row tells its chest by the text in ChestType.
    /// </summary>
    public List<WbChestData> Data { get; set; } = [];
}
