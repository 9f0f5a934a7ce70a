/*
 * Finds out which bonuses raise a reward at the moment and words them for tool tips. What can
 * apply is the intersection of two flag sets: the ApplicableBonuses of the reward's view data and
 * the set that the calling feature passes in. BonusLines then checks each remaining flag against
 * the game model and yields a line only where the bonus really holds. The exact set
 * RewardBoni.Expeditions also switches the event check from the events active now to those stored
 * with the expedition rewards.
 */
namespace KestroGames.Varnquist.View.Components;

// What raises a reward right now. Each feature names the bonuses that its rewards can have.
partial class RewardHelper
{
    /// <summary>
    /// Also the start of Indent, so an indented line always begins on a new row.
    /// </summary>
    const string NextLine = "\n";

    /// <summary>The colour and the factor of a running event that raises the reward.</summary>
    public static bool TryGetEventColorAndMultiplier(RewardType rewardType, out Color color, out string? eventMultiplier, RewardBoni featureBonusSet)
    {
        // An event counts only if the reward highlights it and its flag is in both sets. For gold
        // shown by a feature without EventGold, the switch gives None, and the method returns
        // false with the default colour and a null multiplier.
        var data = DataOf(rewardType);
        var bonuses = data.ApplicableBonuses & featureBonusSet;
        var subEvent = data.SubEventToHighlight switch
        {
            SpecialSubEvent.Gold when bonuses.HasFlag(RewardBoni.EventGold) => SpecialSubEvent.Gold,
            SpecialSubEvent.XP when bonuses.HasFlag(RewardBoni.EventXp) => SpecialSubEvent.XP,
            _ => SpecialSubEvent.None,
        };
        // None has to be ruled out first: in the expedition branch of ShowEventBonus a mask of
        // zero would match any stored value.
        bool isRaised = subEvent != SpecialSubEvent.None && ShowEventBonus(GameModelManager.CurrentGameModel, subEvent, IsExpedition(featureBonusSet));
        color = isRaised ? SpecialEventProvider.GetSubEventColor(subEvent) : default;
        eventMultiplier = isRaised ? Plain(SpecialEventProvider.GetSubEventMultiplicator(subEvent)) : null;
        return isRaised;
    }

    /// <summary>For an expedition counts what was running when its rewards were set.</summary>
    public static bool ShowEventBonus(GameModel model, SpecialSubEvent subEvent, bool isExpedition) =>
        isExpedition ? (model.Tavern.RewardSubEvent & subEvent) == subEvent : model.Tavern.IsSubEventActive(subEvent);

    /// <summary>Name, description and, if there are any, the bonuses. Tells whether there are.</summary>
    public static bool GetRewardTooltip(GameModel model, RewardType type, long amount, out string result, RewardBoni featureBonusSet)
    {
        // The bonuses go below name and description after two line breaks, which leave an empty
        // row between. Without bonuses nothing is appended, so the text has no trailing breaks.
        bool hasBonuses = TryGetRewardBoniTooltip(model, type, out string? bonuses, featureBonusSet);
        result = $"{GetRewardName(type, amount).FirstCharToUpper()}{NextLine}{GetRewardDescription(type, amount).Colorize(ColorProvider.FontColors.White)}";
        if (hasBonuses) result += NextLine + NextLine + bonuses;
        return hasBonuses;
    }

    /// <summary>
    /// Drops the returned flag, since the text already contains the bonuses if there are any.
    /// </summary>
    public static string GetExpeditionsRewardTooltip(GameModel model, RewardType type, long amount)
    {
        GetRewardTooltip(model, type, amount, out string? result, RewardBoni.Expeditions);
        return result;
    }

    /// <summary>
    /// Turns the lines into an array because they are counted and then joined; the iterator would
    /// otherwise check the model twice. The heading appears only with at least one line, and result
    /// is an empty string, not null, without any.
    /// </summary>
    public static bool TryGetRewardBoniTooltip(GameModel model, RewardType reward, out string result, RewardBoni featureBoni)
    {
        string[] lines = BonusLines(model, DataOf(reward).ApplicableBonuses & featureBoni, IsExpedition(featureBoni)).ToArray();
        result = lines.Length == 0 ? "" : LocaHelper.Localize("reward_boni") + string.Concat(lines);
        return lines.Length > 0;
    }

    /// <summary>
    /// Builds a rich text position tag from LineIndent times the text scale, cut to a whole number:
    /// a scale of 1.5 gives position 30.
    /// </summary>
    public static string GetRewardIdentation() => $"<pos={Plain((int)(VQRichTextHelper.Scale * LineIndent))}>";

    /// <summary>How many times as many expeditions fit into a day; 1 without a mount.</summary>
    public static float GetExpeditionsMountBonusFactor(GameModel model)
    {
        // Which mount data applies depends on the mount type and on the attitude of the character.
        var own = model.Players.Own;
        return GameDataProvider.MountData.GetMount(own.MountType, CharacterHelper.GetAttitude(own.Character)) is { } mount
            ? GetExpeditionsMountBonusFactor(mount)
            : 1;
    }

    /// <summary>
    /// The modifier is a percentage added to the travel time, rounded down to two decimals as a
    /// factor. A modifier of -50 halves the time and gives 2; -30 gives 100 / 70, cut to 1.42. Zero
    /// or a longer time gives at most 1, for which BonusLines shows no line. The modifier has to
    /// stay above -100.
    /// </summary>
    public static float GetExpeditionsMountBonusFactor(Mount mount) => MathF.Floor(100f / (mount.TravelDurationModfier + 100) * 100) / 100;

    /// <summary>One line for each bonus of the set that holds now. Texts that stand alone bring their own line break.</summary>
    static IEnumerable<string> BonusLines(GameModel model, RewardBoni bonuses, bool isExpedition)
    {
        // Each hydra bonus adds a quarter: a DailyQuestHydraBonus of 2 gives 2 * 25 / 100 + 1,
        // shown as x 1.5.
        const int percentPerHydraBonus = 25;
        var own = model.Players.Own;
        var tavern = model.Tavern;
        // Null without a guild, which rules out the guild and hydra lines even if the tavern still
        // holds bonus values above zero.
        var guild = model.Guilds.HasOwnGuild ? model.Guilds.Own : null;
        bool Has(RewardBoni bonus) => (bonuses & bonus) != 0;

        // The order of these checks is the order of the lines in the tool tip: experience, then
        // gold, then mount and stars.
        if (Has(RewardBoni.GuildBonusXp) && guild != null && tavern.RewardGuildXPBonus > 0)
            yield return Line("quest_offer_exp_bonus_popup_guild", Plain(tavern.RewardGuildXPBonus));
        if (Has(RewardBoni.ScrapbookXp) && model.Scrapbooks.CollectionPercentage is > 0 and var percent)
            yield return Line("quest_offer_exp_bonus_popup_album", percent.ToDecimalString());
        if (Has(RewardBoni.RuneXp) && Restrictions.HasIdleGame(model) && own.RuneQuestXPBonus > 0)
            yield return Line("quest_offer_bonus_popup_runes", Plain(own.RuneQuestXPBonus));
        // The helmet carries the experience enchantment and the ring further down the one for
        // gold; the power is cut to a whole number.
        if (Has(RewardBoni.EnchantmentXp) && Enchanted(ItemType.Helmet) is { } helmet)
            yield return Indented("enchantment_effect_61", ((int)helmet.EnchantmentPower).ToNumberString());
        if (Has(RewardBoni.HydraXp) && guild?.PetID > 0 && tavern.DailyQuestHydraBonus > 0)
            yield return $"{Indent}x {(tavern.DailyQuestHydraBonus * percentPerHydraBonus / 100f + 1).ToNumberStringOptionalDecimals()} "
                + LocaProvider.Localize("monster_name_208");
        if (Has(RewardBoni.EventXp) && ShowEventBonus(model, SpecialSubEvent.XP, isExpedition)) yield return OfEvent(SpecialSubEvent.XP);

        if (Has(RewardBoni.GuildBonusGold) && guild != null && tavern.RewardGuildGoldBonus > 0)
            yield return Line("quest_offer_exp_bonus_popup_guild", Plain(tavern.RewardGuildGoldBonus));
        // The number of completed levels is itself the value shown, so 12 levels appear as 12.
        if (Has(RewardBoni.TowerGold) && model.Towers.Own.CompletedLevels is >= 1 and var levels)
            yield return Line("quest_offer_gold_bonus_popup_tower", Plain(levels));
        if (Has(RewardBoni.RuneGold) && Restrictions.HasIdleGame(model) && own.RuneQuestGoldBonus > 0)
            yield return Line("quest_offer_bonus_popup_runes", Plain(own.RuneQuestGoldBonus));
        if (Has(RewardBoni.EnchantmentGold) && Enchanted(ItemType.Ring) is { } ring)
            yield return Indented("enchantment_effect_91", ((int)ring.EnchantmentPower).ToNumberString());
        if (Has(RewardBoni.EventGold) && ShowEventBonus(model, SpecialSubEvent.Gold, isExpedition)) yield return OfEvent(SpecialSubEvent.Gold);

        // Only a factor above 1 is a bonus; without a mount the factor is 1 and the line is left
        // out.
        if (Has(RewardBoni.Mount) && GetExpeditionsMountBonusFactor(model) is > 1 and var mount)
            yield return Indented("reward_bonus_mount", mount.ToNumberStringOptionalDecimals());
        if (Has(RewardBoni.StarXp) && model.Expeditions.StarXPFactor is > 1 and var stars)
            yield return Indented("reward_exp_bonus_stars", stars.ToNumberStringOptionalDecimals());

        // Gives null both for an empty slot and for an item without enchantment, so the callers
        // need only one check.
        Item? Enchanted(ItemType type) => own.OwnInventory.GetEquippedItem(type) is { IsEnchanted: true } item ? item : null;
    }

    static string Indent => NextLine + GetRewardIdentation();
    static string Line(string textID, string value) => LocaProvider.Localize(textID, value);
    static string Indented(string textID, string value) => Indent + Line(textID, value);
    static string OfEvent(SpecialSubEvent subEvent) => Indented("event_bonus", Plain(SpecialEventProvider.GetSubEventMultiplicator(subEvent)));
    /// <summary>
    /// Digits without grouping or local signs, which the position tag needs as well.
    /// </summary>
    static string Plain(long value) => value.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// Compares for equality, not for contained flags: a feature that adds or removes a single flag
    /// no longer counts as an expedition.
    /// </summary>
    static bool IsExpedition(RewardBoni featureBonuses) => featureBonuses == RewardBoni.Expeditions;
}
