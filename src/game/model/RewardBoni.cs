/*
 * Gives each single source its own bit and names some sums of them, so a new source needs an
 * unused bit.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Where the bonus on a reward comes from.</summary>
[Flags]
public enum RewardBoni
{
    None = 0,
    GuildBonusXp = 1,
    ScrapbookXp = 4,
    RuneXp = 8,
    EnchantmentXp = 16,
    EventXp = 32,
    HydraXp = 64,
    GuildBonusGold = 128,
    TowerGold = 256,
    RuneGold = 512,
    EnchantmentGold = 1024,
    EventGold = 2048,
    Mount = 4096,
    StarXp = 8192,
    GuildBoni = 129,
    RuneBoni = 520,
    EnchantmentBoni = 1040,
    EventBoni = 2080,
    /// <summary>
    /// EventXp and HydraXp: 32 + 64.
    /// </summary>
    DailyQuest = 96,
    /// <summary>
    /// Every single source up to EventGold except HydraXp.
    /// </summary>
    Adventure = 4029,
    /// <summary>
    /// Adventure with Mount and StarXp: 4029 + 4096 + 8192.
    /// </summary>
    Expeditions = 16317,
}
