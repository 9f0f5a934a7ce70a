namespace KestroGames.Varnquist.Models;

/// <summary>The server's prices, reproduced so that the client can show them. Single precision is part of the numbers.</summary>
public static class PriceCalculations
{
    public const int MaxGoldCoins = 1_000_000_000;

    const int LastTableIndex = 631;

    static readonly int[] goldCurve = BuildGoldCurve();

    public static long GuildRaidPrice => 1_000_000;
    public static long GuildAttackPrice => 10_000;

    /// <summary>The value that most prices grow with.</summary>
    public static long GoldCurve(long value) => value > LastTableIndex ? MaxGoldCoins : goldCurve[Math.Max(0, value)];

    static int[] BuildGoldCurve()
    {
        int[] curve = new int[LastTableIndex + 1];
        curve[1] = 25;
        curve[2] = 50;
        curve[3] = 75;
        for (int n = 4; n < curve.Length; n++)
        {
            curve[n] = Math.Min(5 * ((curve[n - 1] + curve[n / 2] / 3 + curve[n / 3] / 4) / 5), MaxGoldCoins);
        }
        return curve;
    }

    /// <summary>Coins for the next point of an attribute.</summary>
    public static int CalculateAttributeBoostPrice(int timesBought)
    {
        const int points = 5;
        const int endOfCurve = 799;
        float sum = 0f;
        for (int i = 0; i < points; i++)
        {
            int index = (int)MathF.Floor((timesBought + i) / (float)points + 1);
            sum = index > endOfCurve ? 5_000_000_000 : sum + GoldCurve(index);
        }
        float price = 5 * MathF.Floor(MathF.Floor(sum / points) / 5);
        if (price > 9999) price = 100 * MathF.Floor(price / 100);
        return (int)MathF.Min(price, MaxGoldCoins);
    }

    /// <summary>What the next level of a guild building costs, in coins or in mushrooms.</summary>
    public static long CalculateGuildBuildingPrice(int level, bool mushroomMode)
    {
        const int firstWithMushrooms = 26;
        const int firstExpensive = 51;
        if (mushroomMode) return level < firstWithMushrooms ? 0 : 5 * level - 125;
        float gold = MathF.Max(100 * MathF.Floor(GoldCurve(2 * level) * 10f / 100), 100);
        return (long)(level < firstExpensive ? gold : gold * 30);
    }

    /// <summary>The stake of the shell game.</summary>
    /// <param name="multiplier">Tenths of the coins.</param>
    public static long SilverCoinDonateAmount(long totalCoins, long multiplier)
    {
        double coins = Math.Min(totalCoins, 10_000_000_000);
        return (long)Math.Round(Math.Min(multiplier / 10.0 * coins, coins));
    }

    /// <summary>Coins that come with the premium mount.</summary>
    public static int GetEnvironmentReward(int level)
    {
        float value = MathF.Floor(GoldCurve(level) / 5f * 0.5f);
        if (value >= 10_000) value = MathF.Floor(value / 100) * 100;
        return Math.Min((int)value * 12, MaxGoldCoins);
    }

    /// <summary>The price of an item's next upgrade.</summary>
    public static BlacksmithPrice GetBlacksmitUpgradePricing(Item? item) => IsWorkable(item) ? new Workpiece(item).UpgradePrice : default;

    /// <summary>What the next upgrades cost together, as many as the limit and the materials allow.</summary>
    public static BlacksmithPrice GetBlacksmitUpgradeDetails(Item? item, long metalAvailable, long arcaneAvailable, int upgradeLimit, out int upgradesPossible)
    {
        upgradesPossible = 0;
        if (!IsWorkable(item)) return default;
        var work = new Workpiece(item);
        long metal = 0, arcane = 0;
        while (upgradesPossible < upgradeLimit && work.UpgradeLevel < Blacksmith.MaxUpgradeLevel)
        {
            var price = work.UpgradePrice;
            if (metal + price.Metal > metalAvailable || arcane + price.Arcane > arcaneAvailable) break;
            metal += price.Metal;
            arcane += price.Arcane;
            upgradesPossible++;
            work.Upgrade();
        }
        return new((int)metal, (int)arcane);
    }

    /// <summary>What an item's attributes come to after so many more upgrades.</summary>
    public static IReadOnlyList<int> GetUpgradedValues(Item item, int upgrades)
    {
        var work = new Workpiece(item);
        for (int i = 0; i < upgrades; i++) work.Upgrade();
        return work.Values;
    }

    /// <summary>What selling returns for an item's upgrades.</summary>
    public static BlacksmithPrice GetArcaneMetalSellPrice(Item? item) => IsWorkable(item) ? new Workpiece(item).TakeUpgradesBack() : default;

    public static BlacksmithPrice GetBlacksmithAddingGemSocketPricing(Item? item)
    {
        if (!IsWorkable(item) || item.Type == ItemType.Shield) return default;
        var work = new Workpiece(item);
        int arcaneRate = work.Quality switch { 1 => 25, 2 => 50, _ => 100 };
        return new((int)MathF.Floor(work.Level * 500f / 100), 10 * Math.Max((int)MathF.Floor((float)work.Level * arcaneRate / 100), 1));
    }

    public static BlacksmithPrice GetBlacksmithRemoveStonePricing(Item? item)
    {
        if (!IsWorkable(item) || item.Type == ItemType.Shield) return default;
        var work = new Workpiece(item);
        float arcaneRate = work.Quality switch { 1 => 1f, 2 => 5f, _ => 50f };
        return new(10 * Math.Max((int)MathF.Floor(work.Level * 25f / 100), 1), 5 * Math.Max((int)MathF.Floor(arcaneRate * work.Level / 100), 1));
    }

    public static BlacksmithPrice GetBlacksmithDismantleReward(Item? item) =>
        GetBlacksmithDismantleReward(item, GameModelManager.CurrentGameModel.Tavern.IsBlacksmithEvent);

    /// <summary>The materials that an item falls apart into, with those of its upgrades.</summary>
    public static BlacksmithPrice GetBlacksmithDismantleReward(Item? item, bool isBlacksmithEvent)
    {
        if (!IsWorkable(item)) return default;
        var work = new Workpiece(item);
        var upgrades = work.TakeUpgradesBack();
        var (metalShare, arcaneShare) = work.Quality switch
        {
            3 => (25 + GetBlacksmithRandom(item, 25), 50 + GetBlacksmithRandom(item, 50)),
            2 => (50 + GetBlacksmithRandom(item, 30), 5 + GetBlacksmithRandom(item, 5)),
            _ => (75 + GetBlacksmithRandom(item, 25), GetBlacksmithRandom(item, 1)),
        };
        return new(Part(metalShare) + upgrades.Metal, Part(arcaneShare) + upgrades.Arcane);

        int Part(int share) => GetMultiplier(isBlacksmithEvent) * (int)MathF.Floor((float)work.Level * share / 100) * work.PriceFactor;
    }

    public static int GetMultiplier(bool isBlacksmithEvent) => isBlacksmithEvent ? 4 : 2;
    public static int CalculateItemLevel(Item item) => new Workpiece(item).Level;

    /// <summary>1 to 3, by how many attributes an item raises.</summary>
    public static int GetBlacksmithQuality(Item item) => new Workpiece(item).Quality;

    /// <summary>A number up to the greatest one, always the same for the same item, so that the yield shown is the server's.</summary>
    public static int GetBlacksmithRandom(Item item, int max)
    {
        long mixed = unchecked(item.RawPicIndex * 83 + (int)item.Type * 37 + item.MinDamage * 1731 + item.MaxDamage * 162);
        return (int)(mixed % (max + 1));
    }

    /// <summary>Rounds to the nearest whole number, halves away from zero.</summary>
    public static double RoundPureBasicEquivalent(double value) => Math.Round(value, MidpointRounding.AwayFromZero);

    public static double RoundPureBasicEquivalent(float value) => RoundPureBasicEquivalent((double)value);

    static bool IsWorkable([NotNullWhen(true)] Item? item) => item is { Type: not ItemType.None and <= ItemType.Talisman };

    /// <summary>An item on the blacksmith's anvil: its level and values change there, never in the item.</summary>
    sealed class Workpiece(Item item)
    {
        const int FirstPictureOfOtherClasses = 1000;

        readonly int[] codes = FirstThree(item.AttributeTypes);
        readonly int[] values = FirstThree(item.AttributeValues);

        public IReadOnlyList<int> Values => values;
        public int UpgradeLevel { get; private set; } = item.UpgradeLevel;

        /// <summary>Mages and scouts pay and get double for their weapons, which have half the attributes.</summary>
        public int PriceFactor => IsWeaponOfOtherClass ? 2 : 1;

        bool IsWeaponOfOtherClass => item.Type == ItemType.Weapon && item.RawPicIndex >= FirstPictureOfOtherClasses;

        public int Quality
        {
            get
            {
                if (values[0] >= 1 && values[1] >= 1 && values[2] >= 1 && !codes[2].IsRuneAttribute()) return 3;
                if (codes[0] is 6 or 21 or 22 or 23) return 3;
                return values[0] >= 1 && values[1] >= 1 ? 2 : 1;
            }
        }

        public int Level
        {
            get
            {
                double value = values[0];
                if (codes[0] == 6) value = RoundPureBasicEquivalent(value * 1.2);
                if (IsWeaponOfOtherClass) value = RoundPureBasicEquivalent(value * 0.5);
                if (item.RawPicIndex is 52 or 66 or 1052 or 1066 or 2052 or 2066)
                {
                    if (codes[0] == 5 && codes[1] <= 0) value = RoundPureBasicEquivalent(value / 5);
                }
                else if (value >= 67 && Quality == 1) value = RoundPureBasicEquivalent(value * 0.75);
                return (int)Math.Pow(value, 1.2);
            }
        }

        public BlacksmithPrice UpgradePrice
        {
            get
            {
                int step = 25 * Quality;
                var (metalRate, arcaneRate) = UpgradeLevel switch
                {
                    0 => (150, 0),
                    1 => (200, 1),
                    >= 2 and <= 7 => (50 * UpgradeLevel + 150, (UpgradeLevel - 1) * step),
                    8 => (600, 8 * step),
                    >= 9 and <= 19 => (50 * UpgradeLevel + 300, (2 * UpgradeLevel - 8) * step),
                    _ => (50, step),
                };
                return new(Level * metalRate / 100 * PriceFactor, Level * arcaneRate / 100 * PriceFactor);
            }
        }

        public void Upgrade()
        {
            UpgradeLevel++;
            ChangeValues(value => value > 0 ? RoundPureBasicEquivalent(value * 1.03) : value);
        }

        public BlacksmithPrice TakeUpgradesBack()
        {
            int metal = 0, arcane = 0;
            while (UpgradeLevel >= 1)
            {
                UpgradeLevel--;
                ChangeValues(value => RoundPureBasicEquivalent(value / 1.04f));
                metal += UpgradePrice.Metal;
                arcane += UpgradePrice.Arcane;
            }
            return new(metal, arcane);
        }

        /// <summary>A rune in the third place stays as it is.</summary>
        void ChangeValues(Func<int, double> change)
        {
            for (int i = 0; i < values.Length; i++)
            {
                if (i < 2 || !codes[i].IsRuneAttribute()) values[i] = (int)change(values[i]);
            }
        }

        static int[] FirstThree(int[] list) => [list.ElementAtOrDefault(0), list.ElementAtOrDefault(1), list.ElementAtOrDefault(2)];
    }
}
