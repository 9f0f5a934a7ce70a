/*
 * Maps the cards of the overview to a sort index, to the single dungeon behind them and to
 * companion support.
 */
namespace KestroGames.Varnquist.Models;

public static class DungeonCardTypeExtension
{
    /// <summary>
    /// The training camp gets -1 and so sorts ahead of Light at 0; the other cards sort by their
    /// enum number, so renumbering them reorders the cards.
    /// </summary>
    public static int ToOrderIndex(this DungeonCardType type) => type == DungeonCardType.TrainingCamp ? -1 : (int)type;
    /// <summary>The one dungeon that a card leads to; null for a card with a map.</summary>
    public static (DungeonType Type, bool IsShadow)? ToSingleDungeon(this DungeonCardType type) => type switch
    {
        DungeonCardType.SinglePortal => (DungeonType.SinglePortal, false),
        DungeonCardType.Tower => (DungeonType.Tower, false),
        DungeonCardType.Twister => (DungeonType.Twister, true),
        DungeonCardType.YTDungeon => (DungeonType.YTDungeon, true),
        DungeonCardType.Sandstorm => (DungeonType.Sandstorm, false),
        _ => null,
    };

    public static bool IsCompanionSupported(this DungeonCardType type) => type is DungeonCardType.Shadow or DungeonCardType.Tower or DungeonCardType.YTDungeon;
}
