/*
 * Formats resources, prices and very large numbers as rich text with inline icons. Plain amounts
 * run through LocalizeResourceAmount, mostly by way of Amount, and put the icon before the number.
 * Prices run through the two Cost overloads: one wraps a number in colour tags, the other adds the
 * icon and can hide empty prices. Most methods let the caller say whether the player can pay,
 * while a few compare the price with the current game model themselves. Gold has its own path,
 * because its amounts arrive in silver and must be divided first.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Amounts and costs with their icons. Costs are white, or red when the player cannot pay. Gold is counted in silver, 100 to one gold.</summary>
public static class ResourceLocaHelper
{
    public enum IconPosition { Left, Right }

    /// <summary>
    /// Rich text tag for a gap measured in em, so it grows with the font size.
    /// </summary>
    public const string Spacing = "<space=0.2em>";

    /// <summary>
    /// 999.99 gold. Up to here LocalizeCoinsNoIcon keeps the silver: 12345 is formatted from
    /// 123.45. An even 12300 is formatted as the whole number 123, and 123456 as 1234 with the
    /// remaining silver dropped.
    /// </summary>
    const int MostSilverWithDecimals = 99999;

    /// <summary>
    /// Read anew at each use, so a price is compared with the current balance. Methods that use it
    /// need a current game model.
    /// </summary>
    static Resources Own => GameModelManager.CurrentGameModel.Ressources;

    // ---- building blocks

    public static string ToCostNumberString(long n, bool hasEnoughResources) => Cost(n.ToNumberString(), hasEnoughResources);

    /// <summary>
    /// Both tags must be opening colour tags, since Cost ends with the shared closing tag whichever
    /// one it picks.
    /// </summary>
    public static string ToCostNumberString(long n, bool hasEnoughResources, string defaultColorTag, string errorColorTag) =>
        Cost(n.ToNumberString(), hasEnoughResources, defaultColorTag, errorColorTag);

    /// <summary>
    /// The icon follows the closing tag, so the red or white of the number does not reach it.
    /// </summary>
    public static string ToCostNumberString(long amount, bool hasEnoughResources, string textIcon, bool withSpace = true) =>
        Cost(amount.ToNumberString(), hasEnoughResources) + (withSpace ? " " : "") + textIcon;

    /// <summary>
    /// For fractional amounts. Whole numbers bind to the long overload, which spares large values
    /// the rounding of a float.
    /// </summary>
    public static string ToCostNumberString(float amount, bool hasEnoughResources, string textIcon, bool withSpace = true) =>
        Cost(amount.ToNumberString(), hasEnoughResources) + (withSpace ? " " : "") + textIcon;

    public static string LocalizeResourceAmount(string textIcon, long amount, bool showZero = true, bool useSpacingTag = false)
    {
        // Negative amounts are hidden along with zero; when showZero is true they are written with
        // their sign.
        if (amount < 1 && !showZero) return "";
        return textIcon == "" ? amount.ToNumberString() : IconFirst(textIcon, amount.ToNumberString(), useSpacingTag);
    }

    /// <summary>
    /// The limit is 0 here and not 1, so that a fraction such as 0.5 still shows when zero is
    /// hidden.
    /// </summary>
    public static string LocalizeResourceAmount(string textIcon, float amount, bool showZero = true, bool useSpacingTag = false) =>
        amount <= 0 && !showZero ? "" : IconFirst(textIcon, amount.ToNumberString(), useSpacingTag);

    /// <summary>
    /// The tag widens the gap; the ordinary space stays in either case.
    /// </summary>
    static string IconFirst(string icon, string number, bool useSpacingTag) => icon + (useSpacingTag ? Spacing : "") + " " + number;

    /// <summary>
    /// The optional tags serve the overload that brings its own colours. A call with a bool as
    /// second argument lands here, one with a long there goes to the overload with an icon.
    /// </summary>
    static string Cost(string number, bool enough, string defaultTag = VQRichTextHelper.WhiteColorTag, string errorTag = VQRichTextHelper.LightRedColorTag) =>
        (enough ? defaultTag : errorTag) + number + VQRichTextHelper.ColorClosingTag;

    // ---- amounts, icon first

    public static string LocalizeSouls(long amount, bool showZero = true, bool useSpacingTag = false) =>
        LocalizeResourceAmount(TextIcons.IconSouls, amount, showZero, useSpacingTag);
    /// <summary>
    /// Carries no colour tags and knows nothing of the player's balance; LocalizeMetal is the form
    /// for prices.
    /// </summary>
    public static string LocalizeMetalIconFirst(long amount, bool showZero = true, bool useSpacingTag = false) =>
        LocalizeResourceAmount(TextIcons.IconMetal, amount, showZero, useSpacingTag);
    public static string LocalizeArcaneIconFirst(long amount, bool showZero = true, bool useSpacingTag = false) =>
        LocalizeResourceAmount(TextIcons.IconArcane, amount, showZero, useSpacingTag);
    /// <summary>
    /// Goes through Amount and so has no showZero: an amount of 0 is written out.
    /// </summary>
    public static string LocalizeMushroomsGuildTournament(long amount, bool useSpacingTag = false) =>
        Amount(TextIcons.IconMushroomGuildEvent, amount, useSpacingTag);
    public static string LocalizeWood(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconWood, amount, useSpacingTag);
    public static string LocalizeStone(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconStone, amount, useSpacingTag);
    public static string LocalizeLuckyCoinsSmall(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconLuckyCoinsSmall, amount, useSpacingTag);
    public static string LocalizeTournamentTicket(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconTournamentTickets, amount, useSpacingTag);
    public static string LocalizeTournamentPoints(long amount, bool useSpacingTag = false) =>
        Amount(TextIcons.IconGuildTournamentPoints, amount, useSpacingTag);
    public static string LocalizeFruitApple(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconFruitApple, amount, useSpacingTag);
    public static string LocalizeFruitBlackberry(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconFruitBlackberry, amount, useSpacingTag);
    public static string LocalizeFruitLemon(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconFruitLemon, amount, useSpacingTag);
    public static string LocalizeFruitPlum(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconFruitPlum, amount, useSpacingTag);
    public static string LocalizeFruitStrawberry(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconFruitStrawberry, amount, useSpacingTag);
    public static string LocalizeCircusTickets(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconCircusTicket, amount, useSpacingTag);
    public static string LocalizeCircusGoldenTickets(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconCircusSuperTicket, amount, useSpacingTag);
    public static string LocalizeCircusRankingPointsDaily(long amount, bool useSpacingTag = false) =>
        Amount(TextIcons.IconCircusRankingPointsDaily, amount, useSpacingTag);
    public static string LocalizeCircusRankingPointsSuper(long amount, bool useSpacingTag = false) =>
        Amount(TextIcons.IconCircusRankingPointsSuper, amount, useSpacingTag);
    public static string LocalizeWbBanners(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconWbBanner, amount, useSpacingTag);
    public static string LocalizeWbMedals(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconWbMedal, amount, useSpacingTag);
    public static string LocalizeWbCatalysts(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconWbCatalyst, amount, useSpacingTag);
    /// <summary>
    /// The spacing tag is fixed to on, so callers cannot choose the narrow form.
    /// </summary>
    public static string LocalizePetEgg(long amount) => Amount(TextIcons.IconPetEgg, amount, true);

    /// <summary>
    /// Writes the same amount once for each of the five fruits, in this fixed order; the separator
    /// stands only between them.
    /// </summary>
    public static string LocalizeFruitBasket(long amount, string separator, bool useSpacingTag = false) => string.Join(separator,
        LocalizeFruitBlackberry(amount, useSpacingTag), LocalizeFruitLemon(amount, useSpacingTag), LocalizeFruitApple(amount, useSpacingTag),
        LocalizeFruitStrawberry(amount, useSpacingTag), LocalizeFruitPlum(amount, useSpacingTag));

    public static string LocalizeXP(long xp) => Amount(TextIcons.IconXP, xp, false);
    public static string LocalizeManaIconFirst(long amount, bool useSpacingTag = false) => Amount(TextIcons.IconMana, amount, useSpacingTag);
    /// <summary>
    /// Written with invariant digits and no grouping, so 12345 stays 12345. The leading space lets
    /// it follow another text directly.
    /// </summary>
    public static string LocalizeLegendaryGem(long amount) => string.Create(CultureInfo.InvariantCulture, $" {TextIcons.IconLegendarygem} {amount}");
    /// <summary>
    /// Adds a second line with the explanation of the beer's effect, so the result needs room for
    /// two lines.
    /// </summary>
    public static string LocalizeBeer(long amount) =>
        Amount(TextIcons.IconBeer, amount, false) + VQRichTextHelper.Break + LocaProvider.Localize("exp_extra_beer");
    /// <summary>
    /// Number first and no space before the icon, unlike the other amounts in this group.
    /// </summary>
    public static string LocalizeGuildMembers(long amount) => amount.ToNumberString() + TextIcons.IconGuildMembers;

    /// <summary>
    /// Fixes showZero to true, so a caller that wants nothing for zero must test for it or use
    /// LocalizeResourceAmount.
    /// </summary>
    static string Amount(string icon, long amount, bool useSpacingTag) => LocalizeResourceAmount(icon, amount, true, useSpacingTag);

    // ---- costs

    public static string LocalizeMetal(long amount, bool showZero = true, bool hasEnoughResources = true, IconPosition iconPosition = IconPosition.Right) =>
        Cost(TextIcons.IconMetal, amount, showZero, hasEnoughResources, iconPosition);

    public static string LocalizeArcane(long amount, bool showZero = true, bool hasEnoughResources = true, IconPosition iconPosition = IconPosition.Right) =>
        Cost(TextIcons.IconArcane, amount, showZero, hasEnoughResources, iconPosition);

    /// <summary>
    /// Zero is hidden by default, in contrast to metal and arcane, so a free action shows no price
    /// unless asked to.
    /// </summary>
    public static string LocalizeMushrooms(long amount, bool showZero = false, bool hasEnoughResources = true, bool useSmallIcon = false) =>
        Cost(useSmallIcon ? TextIcons.IconMushroomSmall : TextIcons.IconMushroom, amount, showZero, hasEnoughResources);

    /// <summary>Red when the own mushrooms do not suffice.</summary>
    public static string ToMushroomCost(long amount, bool showZero = false, bool useSmallIcon = false) =>
        LocalizeMushrooms(amount, showZero, Own.Mushrooms >= amount, useSmallIcon);

    /// <summary>
    /// Has no colour tags, so it does not tell whether the player can pay. Amounts of 0 or less
    /// give "" unless showZero is set.
    /// </summary>
    public static string LocalizeMushroomsIconFirst(long amount, bool showZero = false) =>
        amount > 0 || showZero ? $"{TextIcons.IconMushroom} {amount.ToNumberString()}" : "";

    /// <summary>
    /// Owning exactly the amount is enough. Use LocalizeHourglass where the caller has already
    /// decided this.
    /// </summary>
    public static string ToHourglassCost(long amount, bool showZero = false) => LocalizeHourglass(amount, showZero, Own.HourGlassCount >= amount);

    public static string LocalizeHourglass(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        Cost(TextIcons.IconHourglass, amount, showZero, hasEnoughResources);

    public static string LocalizeHourglassIconFirst(long amount, bool showZero = false, bool hasEnoughResources = true) =>
        Cost(TextIcons.IconHourglass, amount, showZero, hasEnoughResources, IconPosition.Left);

    /// <summary>
    /// Enough is fixed to true, so the number stays white whatever the player owns;
    /// LocalizeStoneSmall and LocalizeLuckyCoins do the same.
    /// </summary>
    public static string LocalizeWoodSmall(long amount) => Cost(TextIcons.IconWoodSmall, amount, true, true, IconPosition.Left);
    public static string LocalizeStoneSmall(long amount) => Cost(TextIcons.IconStoneSmall, amount, true, true, IconPosition.Left);
    public static string LocalizeLuckyCoins(long amount) => Cost(TextIcons.IconLuckyCoins, amount, true, true, IconPosition.Left);
    /// <summary>
    /// Also white at any balance, but with the icon on the default right side.
    /// </summary>
    public static string LocalizeTournamentTicketCost(long amount) => Cost(TextIcons.IconTournamentTickets, amount, true, true);
    public static string LocalizeCircusTicketCost(long amount) => Cost(TextIcons.IconCircusTicket, amount, true, true);
    public static string LocalizeCircusSuperTicketCost(long amount) => Cost(TextIcons.IconCircusSuperTicket, amount, true, true);
    /// <summary>
    /// Zero is hidden, so the result can be joined to others without a test: a building step that
    /// needs no wood adds "".
    /// </summary>
    public static string LocalizeWoodCost(long amount, bool hasEnoughResources = true) => Cost(TextIcons.IconWoodSmall, amount, false, hasEnoughResources);
    public static string LocalizeStoneCost(long amount, bool hasEnoughResources = true) => Cost(TextIcons.IconStoneSmall, amount, false, hasEnoughResources);

    /// <summary>
    /// The plus sign and the icon stand outside the number's own white or red tags, so the colour
    /// given to Colorize is for them. The plus appears from 1 upwards; a shown 0 has none.
    /// </summary>
    public static string LocalizeBonusSouls(long amount, bool showZero = true, bool hasEnoughResources = true) =>
        amount < 1 && !showZero ? ""
            : ((amount >= 1 ? "+" : "") + ToCostNumberString(amount, hasEnoughResources, TextIcons.IconSouls)).Colorize(ColorProvider.FontColors.EpicQuote);

    static string Cost(string icon, long amount, bool showZero, bool enough, IconPosition at = IconPosition.Right)
    {
        // Comes before any formatting, so a hidden price leaves neither an icon nor empty colour
        // tags behind.
        if (amount < 1 && !showZero) return "";
        string cost = Cost(amount.ToNumberString(), enough);
        return at == IconPosition.Left ? $"{icon} {cost}" : $"{cost} {icon}";
    }

    /// <summary>A caption with its price in brackets.</summary>
    public static string LocalizeMushRoomsColored(string locaText, long cost, bool showZero = false, bool useSmallIcon = false)
    {
        // One comparison feeds both the tag of the number and the colour around it, so number and
        // icon agree. The caption and the brackets stay outside the colour.
        bool enough = Own.Mushrooms >= cost;
        var color = enough ? ColorProvider.FontColors.White : ColorProvider.FontColors.Red;
        return $"{locaText} ({LocalizeMushrooms(cost, showZero, enough, useSmallIcon).Colorize(color)})";
    }

    /// <summary>A caption with its price in metal and arcane splinters; two prices take a line of their own.</summary>
    public static string LocalizeMaterialsColored(GameModel gameModel, string text, BlacksmithPrice price)
    {
        // When both prices are 0, metal is made to show its 0, so the brackets are not empty.
        // Otherwise a zero price disappears: metal 0 and arcane 5 leaves just the arcane price.
        bool free = price is { Metal: 0, Arcane: 0 };
        // Decides on the line break before the brackets and the space between the prices; a single
        // price needs neither.
        bool both = price is { Metal: >= 1, Arcane: >= 1 };
        // Each material is compared on its own, so one price can be red while the other is white.
        string metal = LocalizeMetal(price.Metal, free, gameModel.Ressources.Metal >= price.Metal);
        string arcane = LocalizeArcane(price.Arcane, false, gameModel.Ressources.Arcane >= price.Arcane);
        return $"{text}{(both ? "\n" : "")} ({metal.MakeWhite()}{(both ? " " : "")}{arcane.MakeWhite()})";
    }

    // ---- gold, in silver units

    public static string LocalizeCoins(long amount, bool showSilver = true) => LocalizeCoinsNoIcon(amount, showSilver) + TextIcons.IconGold;

    /// <summary>
    /// Only the icon differs in size; the number follows the same silver rule as in LocalizeCoins.
    /// </summary>
    public static string LocalizeCoinsIconFirst(long amount, bool showSilver = true, bool useSmallIcon = false) =>
        $"{(useSmallIcon ? TextIcons.IconGoldSmall : TextIcons.IconGold)} {LocalizeCoinsNoIcon(amount, showSilver)}";

    /// <summary>Silver shows as decimals, as long as there is little gold.</summary>
    public static string LocalizeCoinsNoIcon(long amount, bool showSilver = true) =>
        showSilver && amount <= MostSilverWithDecimals && amount % 100 != 0 ? (amount / 100f).ToNumberString() : (amount / 100).ToNumberString();

    /// <summary>
    /// The amount is in silver, and whether it suffices must be decided by the caller in the same
    /// unit.
    /// </summary>
    public static string ToGoldCostNumberString(long n, bool hasEnoughResources) =>
        Cost(LocalizeCoinsNoIcon(n), hasEnoughResources) + TextIcons.IconGold;

    /// <summary>
    /// For the event's gold, which is counted in whole pieces: 500 is written as 500, not divided
    /// by 100.
    /// </summary>
    public static string LocalizeCoinsNoDivision(long amount) => Amount(TextIcons.IconGoldGuildEvent, amount, false);

    // ---- the rest

    public static string LocalizeHonor(long amount) =>
        LocaProvider.Localize(amount < 0 ? "fight_result_honor_lost" : "fight_result_honor_gained", amount.ToNumberString());

    /// <summary>
    /// Zero counts as a gain and becomes a green +0. A loss brings its own minus sign, and the
    /// suffix stays uncoloured.
    /// </summary>
    public static string ToWinLossString(long n, string suffix) =>
        (n < 0 ? n.ToNumberString().MakeRed() : ("+" + n.ToNumberString()).MakeGreen()) + " " + suffix;

    /// <summary>
    /// The size is taken as decimal because Math.Abs on the smallest long would throw. The sign
    /// survives, since n itself is divided: -2500000 is passed on as -2.5 to the text for millions.
    /// Anything below a million is written in full.
    /// </summary>
    public static string LocalizeAndShorten(long n) => Math.Abs((decimal)n) switch
    {
        < 1_000_000 => n.ToNumberString(),
        < 1_000_000_000 => LocaProvider.Localize("million", (n / 1e6).ToNumberStringOptionalDecimals("0.#")),
        _ => LocaProvider.Localize("billion", (n / 1e9).ToNumberStringOptionalDecimals("0.#")),
    };

    public static string LocalizeHugeNumber(double x)
    {
        // UnitOf yields the divisor together with its name, and both must be used as a pair, or
        // number and unit would disagree.
        var (power, name) = HugeNumbers.UnitOf(x);
        // TrimEnd removes the space that is left when the unit has no name.
        return $"{(x / power).ToNumberString()} {name}".TrimEnd();
    }

    public static string LocalizeNotes(double x) => $"{LocalizeHugeNumber(x)} {TextIcons.IconNotes}";
    public static string LocalizeNotesIconFirst(double x) => $"{TextIcons.IconNotes} {LocalizeHugeNumber(x)}";
    /// <summary>
    /// Without a space before the icon, while LocalizeNotes puts one there.
    /// </summary>
    public static string LocalizeRunes(double x) => LocalizeHugeNumber(x) + TextIcons.IconRune;
    public static string LocalizeRunesIconFirst(double x) => $"{TextIcons.IconRune} {LocalizeHugeNumber(x)}";

    /// <summary>
    /// Wood and stone are the only types with a text here; another type throws, so callers must
    /// filter before.
    /// </summary>
    public static string GetResourceTypeLocaTextID(ResourceType type) => type switch
    {
        ResourceType.Wood => ItemLocaConstants.WOOD,
        ResourceType.Stone => ItemLocaConstants.STONE,
        _ => throw new ArgumentException($"Matching Loca Text ID for this resource ({type}) not found!"),
    };

    /// <summary>
    /// Accepts the same two types as GetResourceTypeLocaTextID. A new type needs an entry in both
    /// switches.
    /// </summary>
    public static string GetResourceTypeDisplayText(ResourceType type, bool useSmall)
    {
        string icon = type switch
        {
            ResourceType.Wood => useSmall ? TextIcons.IconWoodSmall : TextIcons.IconWood,
            ResourceType.Stone => useSmall ? TextIcons.IconStoneSmall : TextIcons.IconStone,
            _ => throw new ArgumentException($"No image referenced for {type}"),
        };
        return $"{icon} {LocaProvider.Localize(GetResourceTypeLocaTextID(type))}";
    }

    /// <summary>For captions that end in "1" and a mushroom: the lone 1 is dropped.</summary>
    public static string PostProcessMushroomValue(string text)
    {
        // Ordinal comparison finds the icon's tag character by character, whatever the language.
        // Only the first icon in the text is treated.
        int icon = text.IndexOf(TextIcons.IconMushroom, StringComparison.Ordinal);
        // Covers a missing icon (-1) and one at the very start, which has no character before it
        // to look at.
        if (icon <= 0) return text;
        // The index moves back first, so it names the space to remove and afterwards the icon's
        // new place. The space goes even if the number stays.
        if (text[icon - 1] == ' ') text = text.Remove(--icon, 1);
        // The character before the 1 must not be a digit, so 11 or 21 stay whole. For "Skip 1 "
        // and the icon, the icon moves from 7 to 6, the 1 at 5 follows a space, and "Skip " with
        // the icon remains. A text of just 1 and icon keeps its 1.
        bool alone = icon >= 2 && text[icon - 1] == '1' && !char.IsDigit(text[icon - 2]);
        return alone ? text.Remove(icon - 1, 1) : text;
    }
}
