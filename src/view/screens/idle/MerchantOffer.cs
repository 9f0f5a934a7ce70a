namespace KestroGames.Varnquist.View.Screens;

/// <summary>One of the merchant's offers, and what it is called.</summary>
/// <param name="Price">In mushrooms.</param>
/// <param name="Metal">What the building would turn into; see <see cref="MetalPools"/>.</param>
public readonly record struct MerchantOffer(MerchantItemType Type, long Price, int Metal)
{
    public static MerchantOffer At(ArenaManager manager, int index)
    {
        var type = manager.MerchantItems.ElementAtOrDefault(index);
        int metal = !type.IsMoneyUpgrade() ? MetalPools.None
            : manager.MoneyUpgrade[type.BuildingIndex()] == MetalPools.Gold ? MetalPools.Platinum
            : MetalPools.Gold;
        return new(type, manager.MerchantItemPrices.ElementAtOrDefault(index), metal);
    }

    public bool Exists => Type != MerchantItemType.None;
    public bool IsAffordable => GameModelManager.CurrentGameModel.Ressources.Mushrooms >= Price;
    public string TitleID => Type.IsTimeSkip() ? "idle_game_time_skip" : Type.IsSpeedUpgrade() ? "idle_game_speed_boost" : "idle_game_money_boost";
    public string InfoID => Metal == MetalPools.Platinum ? "idle_game_money_platin_boost_info" : $"{TitleID}_info";

    /// <summary>The length of the skip, or the name of the building.</summary>
    public string Detail => Type switch
    {
        MerchantItemType.Jump24Hours => LocaProvider.Localize("hour_plural", "24"),
        MerchantItemType.Jump3Days => LocaProvider.Localize("days_plural", "3"),
        MerchantItemType.Jump7Days => LocaProvider.Localize("days_plural", "7"),
        _ => Type.IsTimeSkip() ? "" : IdleGameIcon.NameOf(Type.BuildingIndex()),
    };

    /// <summary>The values of the texts that speak of it.</summary>
    public string[] Names => [LocaProvider.Localize(TitleID), Detail];
}
