/*
 * Adds lootable materials to the common fortress data and rates a planned attack on it.
 * GetStrategyAdvice picks one of three ratings, which combine the server's soldier advice with the
 * attacker's own fortress.
 */
namespace KestroGames.Varnquist.Models;

public sealed class OtherFortress(GameModel root) : AFortress(root)
{
    /// <summary>What can be looted.</summary>
    public long Wood { get; set; }

    public long Stone { get; set; }

    /// <summary>Rates an attack: 0 the chance to win, 1 the loot, 2 the losses; 0 is best and -1 unknown.</summary>
    public int GetStrategyAdvice(OwnFortress ownFortress, int soldierAmount, int returnDetail)
    {
        // Without advice there is nothing to compare with.
        if (SoldierAdvice < 1) return -1;
        return returnDetail switch
        {
            0 or -1 => RateChance(ownFortress, soldierAmount),
            1 => RateLoot(ownFortress, soldierAmount),
            _ => RateLosses(soldierAmount),
        };
    }

    int RateChance(OwnFortress ownFortress, int soldierAmount)
    {
        // With one soldier against an advice of one, the ratio says little, so his level must
        // exceed that of the fortifications.
        if (soldierAmount == 1 && SoldierAdvice == 1) return ownFortress.GetUnitLevel(UnitType.Soldier) > GetUnitLevel(UnitType.None) ? 0 : 4;
        float soldiers = soldierAmount, advice = SoldierAdvice;
        // For an advice of 10, 7 soldiers rate 4, 9 rate 3, 11 rate 2, 14 rate 1 and 15 rate 0.
        return soldiers < 0.8f * advice ? 4 : soldiers < advice ? 3 : soldiers < 1.2f * advice ? 2 : soldiers < 1.5f * advice ? 1 : 0;
    }

    int RateLoot(OwnFortress ownFortress, int soldierAmount)
    {
        var soldier = ownFortress.UnitPrices.FirstOrDefault();
        // Stone counts double, and the price of the soldiers sent is subtracted.
        long loot = Wood + 2 * Stone - soldierAmount * (soldier.Wood + 2 * soldier.Stone);
        float share = (ownFortress.WoodMax + 2 * ownFortress.StoneMax) / 300f;
        // Counts the limits missed: with a share of 100, a loot of 500 rates 0, 300 rates 1, 150
        // rates 2, 50 rates 3 and 0 rates 4.
        return new[] { loot < 1, loot < share, loot < 2 * share, loot <= 4 * share }.Count(isPoor => isPoor);
    }

    /// <summary>More soldiers than needed only die in vain.</summary>
    int RateLosses(int soldierAmount)
    {
        float soldiers = soldierAmount, advice = SoldierAdvice;
        if (soldiers < 1.5f * advice || (soldierAmount == 1 && SoldierAdvice == 1)) return 0;
        // For an advice of 10, 18 soldiers rate 2, and 20 or more rate 4.
        return (int)Math.Clamp(MathF.Round(soldiers - 1.6f * advice), 0, 4);
    }

    public override void ResetModel()
    {
        base.ResetModel();
        Wood = Stone = 0;
    }
}
