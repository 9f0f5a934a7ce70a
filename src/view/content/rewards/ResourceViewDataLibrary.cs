/*
 * Holds one shared view object for each kind of reward or resource, with its icon, text IDs, text
 * icons and the bonuses that can raise it, and finds that object by RewardType. The static
 * properties are built once, many of them through the small factory methods at the end, which set
 * what the kinds of a group have in common. GetResourceViewData looks in a dictionary that
 * reflection fills from the public properties at the first lookup, so a new property is found
 * without being listed elsewhere. Owned amounts are not kept here: a spendable entry holds a
 * delegate that asks the current game model when called.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>How every kind of reward and resource looks. Screens ask <see cref="RewardHelper"/> and <see cref="ResourcePriceHelper"/>.</summary>
public static class ResourceViewDataLibrary
{
    /// <summary>
    /// RewardHelper intersects these flags with the set of the feature that shows the reward. A
    /// flag missing here therefore gives gold no bonus line, even where the feature allows it.
    /// </summary>
    const RewardBoni GoldBonuses =
        RewardBoni.GuildBonusGold | RewardBoni.TowerGold | RewardBoni.RuneGold | RewardBoni.EnchantmentGold | RewardBoni.EventGold | RewardBoni.Mount;
    /// <summary>
    /// Works like GoldBonuses. Mount is in both sets, so a mount is listed for gold and for
    /// experience alike, while the scrapbook, hydra and star flags have no counterpart for gold and
    /// TowerGold has none here.
    /// </summary>
    const RewardBoni XPBonuses =
        RewardBoni.GuildBonusXp | RewardBoni.ScrapbookXp | RewardBoni.RuneXp | RewardBoni.EnchantmentXp | RewardBoni.EventXp | RewardBoni.HydraXp
        | RewardBoni.Mount | RewardBoni.StarXp;
    /// <summary>
    /// Relative to the scale of 1 that Material uses when none is given.
    /// </summary>
    const float SmallIcon = 0.8f;

    /// <summary>
    /// Evaluated at each access, so the GetSpendableAmount delegates follow a change of the current
    /// model although the view objects are built only once. It has to stay private: GetProperties
    /// returns public properties, and byType would take a public one for a reward entry.
    /// </summary>
    static GameModel Model => GameModelManager.CurrentGameModel;

    // ---- currencies and materials

    public static SpendableResourceIconViewData Mushrooms { get; } = new()
    {
        RewardType = RewardType.Mushrooms, Icon = IconProvider.Mushrooms, NameTextID = "mushrooms", DescriptionTextID = "exp_mushrooms",
        ApplicableBonuses = RewardBoni.Mount,
        TextIcon = TextIcons.IconMushroomGuildEvent, TextIconPrice = TextIcons.IconMushroom, GetSpendableAmount = () => Model.Ressources.Mushrooms,
    };

    /// <summary>
    /// TryGetEventColorAndMultiplier reports a running gold event only if SubEventToHighlight is
    /// set and EventGold is among the applicable bonuses, so both belong together. TextIcon goes
    /// into reward texts and TextIconPrice into cost texts, which is why the two can differ.
    /// </summary>
    public static GoldViewData Gold { get; } = new()
    {
        RewardType = RewardType.Gold, Icon = IconProvider.Gold, NameTextID = "gold", DescriptionTextID = "exp_gold", ApplicableBonuses = GoldBonuses,
        SubEventToHighlight = SpecialSubEvent.Gold,
        TextIcon = TextIcons.IconGoldGuildEvent, TextIconPrice = TextIcons.IconGold, GetSpendableAmount = () => Model.Ressources.Coins,
    };

    /// <summary>
    /// Needs its own initializer because its text icon for rewards differs from the one for prices;
    /// Material would use a single icon for both.
    /// </summary>
    public static SpendableResourceIconViewData LuckyCoins { get; } = new()
    {
        RewardType = RewardType.LuckyCoins, Icon = IconProvider.LuckyCoinsBig, NameTextID = "item_type_12_pic_022", DescriptionTextID = "exp_luckycoins",
        ApplicableBonuses = RewardBoni.Mount,
        TextIcon = TextIcons.IconLuckyCoinsSmall, TextIconPrice = TextIcons.IconLuckyCoins, GetSpendableAmount = () => Model.Ressources.LuckyCoins,
    };

    public static SpendableResourceIconViewData Wood { get; } = Material(RewardType.Wood, IconProvider.Wood, "item_type_12_pic_017", "exp_wood",
        TextIcons.IconWood, () => Model.Ressources.Wood);
    public static SpendableResourceIconViewData Stone { get; } = Material(RewardType.Stone, IconProvider.Stone, "item_type_12_pic_018", "exp_stone",
        TextIcons.IconStone, () => Model.Ressources.Stone);
    /// <summary>
    /// Passes SmallIcon as the last argument, as metal does; the other materials leave it out and
    /// keep the scale of 1.
    /// </summary>
    public static SpendableResourceIconViewData Arcane { get; } = Material(RewardType.Arcane, IconProvider.Arcane, "item_type_12_pic_020",
        "exp_arcane", TextIcons.IconArcane, () => Model.Ressources.Arcane, SmallIcon);
    public static SpendableResourceIconViewData Metal { get; } = Material(RewardType.Metal, IconProvider.Metal, "item_type_12_pic_021", "exp_metal",
        TextIcons.IconMetal, () => Model.Ressources.Metal, SmallIcon);
    public static SpendableResourceIconViewData Souls { get; } = Material(RewardType.Souls, IconProvider.Souls, "item_type_12_pic_019", "exp_souls",
        TextIcons.IconSouls, () => Model.Ressources.Souls);
    public static SpendableResourceIconViewData Hourglass { get; } = Material(RewardType.Hourglass, IconProvider.HourglassBig, "hourglasses",
        "exp_hourglasses", TextIcons.IconHourglass, () => Model.Ressources.HourGlassCount);

    /// <summary>
    /// Picture, name and amount of the five fruits follow from the distance of their RewardType to
    /// Fruit1, so only the type and the text icon are given here.
    /// </summary>
    public static SpendableResourceItemViewData Fruit1 { get; } = Fruit(RewardType.Fruit1, TextIcons.IconFruitBlackberry);
    public static SpendableResourceItemViewData Fruit2 { get; } = Fruit(RewardType.Fruit2, TextIcons.IconFruitLemon);
    public static SpendableResourceItemViewData Fruit3 { get; } = Fruit(RewardType.Fruit3, TextIcons.IconFruitApple);
    public static SpendableResourceItemViewData Fruit4 { get; } = Fruit(RewardType.Fruit4, TextIcons.IconFruitStrawberry);
    public static SpendableResourceItemViewData Fruit5 { get; } = Fruit(RewardType.Fruit5, TextIcons.IconFruitPlum);

    // ---- what events pay with

    public static SpendableResourceIconViewData GtRankingPoints { get; } = OfEvent(RewardType.RankingPoints, IconProvider.GTRanking, "gt_points",
        "", TextIcons.IconGuildTournamentPoints, () => Model.GuildTournament.Points);
    /// <summary>
    /// The empty description is passed on as an empty DescriptionTextID, as for the ranking points
    /// above.
    /// </summary>
    public static SpendableResourceIconViewData GtTickets { get; } = OfEvent(RewardType.Tickets, IconProvider.GTTickets, "gt_tickets", "",
        TextIcons.IconTournamentTickets, () => Model.GuildTournament.Tickets);
    public static SpendableResourceIconViewData CircusTickets { get; } = OfEvent(RewardType.CircusTickets, IconProvider.CircusTicket,
        "circus_ticket", "exp_circus_ticket", TextIcons.IconCircusTicket, () => Model.Circus.Tickets);
    public static SpendableResourceIconViewData CircusSuperTickets { get; } = OfEvent(RewardType.CircusGoldenTickets,
        IconProvider.CircusSuperTicket, "circus_ticket_golden", "exp_circus_ticket_golden", TextIcons.IconCircusSuperTicket, () => Model.Circus.SuperTickets);
    public static SpendableResourceIconViewData CircusRankingPointsDaily { get; } = OfEvent(RewardType.CircusRankingPointsDaily,
        IconProvider.CircusRankingDailyPoint, "circus_silver_coins", "exp_circus_silver_coins",
        TextIcons.IconCircusRankingPointsDaily, () => Model.Circus.RankingPointsDaily);
    /// <summary>
    /// Reads the total of the ranking points, while the daily entry above reads RankingPointsDaily.
    /// The two are separate kinds with their own RewardType, icon and texts.
    /// </summary>
    public static SpendableResourceIconViewData CircusRankingPointsSuper { get; } = OfEvent(RewardType.CircusRankingPointsSuper,
        IconProvider.CircusRankingPoint, "circus_golden_coins", "exp_circus_golden_coins",
        TextIcons.IconCircusRankingPointsSuper, () => Model.Circus.RankingPointsTotal);
    public static SpendableResourceIconViewData WorldBossBanners { get; } = OfEvent(RewardType.WorldBossBanners, IconProvider.WorldBossBanners,
        "wb_banner", "exp_wb_banner", TextIcons.IconWbBanner, () => Model.WorldBoss.Banners);
    public static SpendableResourceIconViewData WorldBossCatalysts { get; } = OfEvent(RewardType.WorldBossCatalysts,
        IconProvider.WorldBossCatalysts, "wb_catalyst", "exp_wb_catalyst", TextIcons.IconWbCatalyst, () => Model.WorldBoss.Catalysts);

    // ---- what is only won

    public static ResourceIconViewData XP { get; } = new()
    {
        RewardType = RewardType.XP, Icon = IconProvider.XP, NameTextID = "experience", DescriptionTextID = "exp_experience", TextIcon = TextIcons.IconXP,
        ApplicableBonuses = XPBonuses, SubEventToHighlight = SpecialSubEvent.XP,
    };

    /// <summary>
    /// Sets neither a text icon nor bonuses, so both stay at what HonorViewData and its base
    /// classes provide.
    /// </summary>
    public static HonorViewData Honor { get; } = new()
    {
        RewardType = RewardType.Honor,
        Icon = IconProvider.Honor,
        NameTextID = "honor",
        DescriptionTextID = "exp_honor"
    };

    /// <summary>
    /// Shares the description text and the Mount bonus with the single fruits, but has no
    /// GetSpendableAmount or price icon here: those belong to the spendable entries above.
    /// </summary>
    public static FruitBasketViewData FruitBasket { get; } = new()
    {
        RewardType = RewardType.PetMixedFruits, Icon = IconProvider.FruitBasket, NameTextID = "fruit_basket", DescriptionTextID = "nutrition_hint",
        TextIcon = TextIcons.IconFruitBasket,
        ApplicableBonuses = RewardBoni.Mount,
    };

    public static ResourceIconViewData ItemRandom { get; } = SomeItem(RewardType.ItemRandom);
    public static ResourceIconViewData ItemCommon { get; } = SomeItem(RewardType.ItemCommon);
    /// <summary>
    /// Written out because SomeItem fixes the icon and the name, and the epic item has its own for
    /// both. Description and text icon are the same as there, so a change to these in SomeItem has
    /// to be repeated here.
    /// </summary>
    public static ResourceIconViewData ItemEpic { get; } = new()
    {
        RewardType = RewardType.ItemEpic,
        Icon = IconProvider.EpicReward,
        NameTextID = "epic_item",
        DescriptionTextID = "exp_item",
        TextIcon = TextIcons.IconWbLoot
    };
    public static ResourceIconViewData ItemLegendary { get; } = SomeItem(RewardType.ItemLegendary);

    /// <summary>
    /// The three backgrounds differ in type, icon and text icon only; PortraitBackground gives them
    /// no name or description ID.
    /// </summary>
    public static ResourceIconViewData HellevatorBgBronze { get; } = PortraitBackground(RewardType.HellevatorProfileBackgroundBronze,
        IconProvider.PortraitBgBronze, TextIcons.IconPortraitBgBronze);
    public static ResourceIconViewData HellevatorBgSilver { get; } = PortraitBackground(RewardType.HellevatorProfileBackgroundSilver,
        IconProvider.PortraitBgSilver, TextIcons.IconPortraitBgSilver);
    public static ResourceIconViewData HellevatorBgGold { get; } = PortraitBackground(RewardType.HellevatorProfileBackgroundGold,
        IconProvider.PortraitBgGold, TextIcons.IconPortraitBgGold);

    public static ResourceIconViewData WorldBossMedal { get; } = new()
    {
        RewardType = RewardType.WorldBossMedals, Icon = IconProvider.WorldBossMedals, NameTextID = "wb_medal", DescriptionTextID = "exp_wb_medal",
        TextIcon = TextIcons.IconWbMedal,
    };

    public static BeerViewData Beer { get; } = new()
    {
        RewardType = RewardType.Beer,
        Icon = IconProvider.Beer,
        NameTextID = "extra_beer",
        DescriptionTextID = "exp_extra_beer",
        TextIcon = TextIcons.IconBeer
    };
    /// <summary>
    /// Sets no Icon, unlike the beer above, so the picture is left to PetEggViewData.
    /// </summary>
    public static PetEggViewData PetEgg { get; } = new()
    {
        RewardType = RewardType.PetEgg,
        NameTextID = "petegg",
        DescriptionTextID = "exp_petegg",
        TextIcon = TextIcons.IconPetEgg
    };
    /// <summary>
    /// Both pet kinds use the text icon of the egg and set no icon or text IDs here; the rest is
    /// left to PetViewData.
    /// </summary>
    public static PetViewData PetCommon { get; } = new() { RewardType = RewardType.PetCommon, TextIcon = TextIcons.IconPetEgg };
    public static PetViewData PetRare { get; } = new() { RewardType = RewardType.PetRare, TextIcon = TextIcons.IconPetEgg };
    /// <summary>
    /// Leaves MainAttributeGem unset, unlike the three gems that follow.
    /// </summary>
    public static GemViewData LegendaryGemBig { get; } = new() { RewardType = RewardType.LegendaryGem, GemIndex = 36 };
    public static GemViewData MainAttributeGemSmall { get; } = new() { RewardType = RewardType.GemSmall, GemIndex = 10, MainAttributeGem = true };
    public static GemViewData MainAttributeGemMedium { get; } = new() { RewardType = RewardType.GemMedium, GemIndex = 20, MainAttributeGem = true };
    public static GemViewData MainAttributeGemBig { get; } = new() { RewardType = RewardType.GemBig, GemIndex = 30, MainAttributeGem = true };
    /// <summary>
    /// MountIndex repeats the number in the RewardType. Keep the two in step when copying a line,
    /// since nothing here compares them.
    /// </summary>
    public static MountViewData Mount1 { get; } = new() { RewardType = RewardType.Mount1, MountIndex = 1 };
    public static MountViewData Mount2 { get; } = new() { RewardType = RewardType.Mount2, MountIndex = 2 };
    public static MountViewData Mount3 { get; } = new() { RewardType = RewardType.Mount3, MountIndex = 3 };
    public static MountViewData Mount4 { get; } = new() { RewardType = RewardType.Mount4, MountIndex = 4 };
    public static FrameViewData ProfileFrame { get; } = new() { RewardType = RewardType.ProfileFrame };
    /// <summary>
    /// Sets no RewardType here, and neither does the feature flag below. Their classes have to
    /// supply it, as it becomes the key in byType, where two entries with the same key are not
    /// allowed.
    /// </summary>
    public static EventRewardViewData EventReward { get; } = new();
    public static FeatureFlagRewardViewData FeatureFlag { get; } = new();

    /// <summary>Stands for kinds that nobody knows.</summary>
    public static ResourceIconViewData EmptyResourceData { get; } = new();

    /// <summary>
    /// Lazy puts the reflection off until the first lookup, when the static properties have their
    /// values. Each public property must hold a non-null IResourceViewData with a RewardType of its
    /// own: another type fails the cast, and a duplicate makes ToDictionary throw. Lazy keeps such
    /// an exception, so later lookups would throw it again. EmptyResourceData is left out because
    /// it stands for no particular kind and its RewardType is never set.
    /// </summary>
    static readonly Lazy<Dictionary<RewardType, IResourceViewData>> byType = new(() =>
        typeof(ResourceViewDataLibrary).GetProperties().Where(entry => entry.Name != nameof(EmptyResourceData))
            .Select(entry => (IResourceViewData)entry.GetValue(null)!).ToDictionary(entry => entry.RewardType));

    /// <summary>
    /// Gives an object for unknown types too, so RewardHelper can call members on the result
    /// without a null check.
    /// </summary>
    public static IResourceViewData GetResourceViewData(RewardType type)
    {
        if (byType.Value.TryGetValue(type, out var data)) return data;
        // Logged at each failed lookup, not once for each type, so a screen that asks repeatedly
        // repeats the warning.
        Log.Warning($"Resource view data for type '{type}' could not be found. Using empty data!");
        return EmptyResourceData;
    }

    /// <summary>
    /// Uses one text icon for rewards and prices and lets only Mount raise the amount. The amount
    /// comes as a delegate because the properties are built once, while the stock changes during
    /// play.
    /// </summary>
    static SpendableResourceIconViewData Material(RewardType type, Sprite icon, string name, string description, string textIcon,
        Func<long> amount, float iconScale = 1) => new()
        {
            RewardType = type, Icon = icon, IconScale = iconScale, NameTextID = name, DescriptionTextID = description, ApplicableBonuses = RewardBoni.Mount,
            TextIcon = textIcon, TextIconPrice = textIcon, GetSpendableAmount = amount,
        };

    /// <summary>
    /// Unlike Material it sets no ApplicableBonuses and no IconScale, so both keep the defaults of
    /// the view class. Without bonus flags an entry gets no bonus lines in its tool tip.
    /// </summary>
    static SpendableResourceIconViewData OfEvent(RewardType type, Sprite icon, string name, string description, string textIcon, Func<long> amount) => new()
    {
        RewardType = type, Icon = icon, NameTextID = name, DescriptionTextID = description, TextIcon = textIcon, TextIconPrice = textIcon,
        GetSpendableAmount = amount,
    };

    /// <summary>
    /// Derives everything from the type. For Fruit3 the distance is 2, so the picture is 33, the
    /// name ID is item_type_16_pic_033 and the amount is the element at index 2 of Fruits.
    /// </summary>
    static SpendableResourceItemViewData Fruit(RewardType type, string textIcon)
    {
        // Picture number of the first fruit; the others follow it without a gap.
        const int picture = 31;
        // Subtracting two enum values gives their numeric distance. This relies on Fruit1 to
        // Fruit5 having consecutive values in RewardType, in the same order as the pictures and
        // the elements of Fruits.
        int fruit = type - RewardType.Fruit1;
        var item = new ItemIdentifier(ItemType.Egg, picture + fruit);
        // The format 000 pads the picture to three digits, as the text IDs need.
        // ElementAtOrDefault makes the amount 0 where the model has fewer fruits than the index
        // asks for, instead of throwing.
        return new()
        {
            RewardType = type, ItemIdentifier = item, NameTextID = $"item_type_16_pic_{picture + fruit:000}",
            PluralTextID = ItemLocaHelper.GetFruitPlural(item), DescriptionTextID = "nutrition_hint",
            ApplicableBonuses = RewardBoni.Mount, TextIcon = textIcon, TextIconPrice = textIcon,
            GetSpendableAmount = () => Model.Ressources.Fruits.ElementAtOrDefault(fruit),
        };
    }

    /// <summary>
    /// Random, common and legendary items look alike and differ by their type only.
    /// </summary>
    static ResourceIconViewData SomeItem(RewardType type) =>
        new() { RewardType = type, Icon = IconProvider.ItemReward, NameTextID = "item", DescriptionTextID = "exp_item", TextIcon = TextIcons.IconWbLoot };

    /// <summary>
    /// The backgrounds are drawn at SmallIcon scale.
    /// </summary>
    static ResourceIconViewData PortraitBackground(RewardType type, Sprite icon, string textIcon) =>
        new() { RewardType = type, Icon = icon, IconScale = SmallIcon, TextIcon = textIcon };
}
