/*
 * Builds the IDs under which the barkeeper's texts are looked up; it returns IDs, not translated
 * text. The can-buy and too-healthy getters hand a prefix and a fallback to GetBarkeeperTextID,
 * which prefers a text for the tavern's current special. The event builders append the number they
 * are given without checking that a text exists. GetEventID maps an event to the one whose texts
 * it shares, and there the first matching arm wins: 29 gives 9 and 24 stays 24 because their arms
 * stand above the range 6 to 43, which gives 12.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>What the barkeeper says, also during special events.</summary>
public static class TavernLocaHelper
{
    public const string BarkeeperBundleDepleted = "barkeeper/depleted";
    public const string BarkeeperBundleStandard = "barkeeper/standard";
    public const string BarkeeperBundleEventGeneric = "barkeeper/barkeeper_text_event_generic";
    public const string BarkeeperBundleEventTooHealthy = "barkeeper/barkeeper_text_too_healthy_event";
    public const string BarkeeperBundleEventCanBuy = "barkeeper/barkeeper_text_can_buy_event";
    public const string BarkeeperBundleDotHint = "barkeeper/dot_hint";
    public const string BarkeeperVariantDepleted = "depleted";
    public const string BarkeeperVariantBusy = "busy";
    public const string BarkeeperVariantTooHealthy = "too_healthy";
    public const string BarkeeperVariantCanBuy = "can_buy";
    public const string BarkeeperVariantEventGeneric = "barkeeper_text_event_generic";
    public const string BarkeeperVariantEventTooHealthy = "barkeeper_text_too_healthy_event";
    public const string BarkeeperVariantEventCanBuy = "barkeeper_text_can_buy_event";
    public const string BarkeeperDotHint = "barkeeper_dot_hint";
    public const string BarkeeperDotHintDepleted = "barkeeper_dot_hint_depleted";

    /// <summary>
    /// Shares its title prefix with the too-healthy title, so a special with its own title shows
    /// the same one in both states; they differ just in the fallback.
    /// </summary>
    public static string GetBarkeeperCanBuyTitleTextID(GameModel model) => GetBarkeeperTextID(model, "barkeeper_title_special_", "barkeeper_title_can_buy");
    public static string GetBarkeeperCanBuyDescriptionTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_text_can_buy_special_", "barkeeper_text_can_buy");
    public static string GetBarkeeperTooHealthyTitleTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_title_special_", "barkeeper_title_too_healthy");
    public static string GetBarkeeperTooHealthyDescriptionTextID(GameModel model) =>
        GetBarkeeperTextID(model, "barkeeper_text_too_healthy_special_", "barkeeper_text_too_healthy");

    static string GetBarkeeperTextID(GameModel model, string prefix, string fallback)
    {
        // The cast puts the special's number into the ID: a value of 3 gives
        // "barkeeper_title_special_3". Renumbering the specials would therefore point at other
        // texts.
        string id = prefix + (int)model.Tavern.Special;
        // The fallback is returned unchecked, so it must exist in the language files.
        return LocaProvider.HasLoca(id) ? id : fallback;
    }

    /// <summary>The event whose texts serve another one; most share those of number 12.</summary>
    public static int GetEventID(int eventType) => eventType switch
    {
        29 => 9,
        32 => 15,
        43 => 26,
        (>= 8 and <= 22) or 24 or 25 => eventType,
        (>= 6 and <= 43) or 106 or 107 or (>= 114 and <= 116) => 12,
        _ => eventType,
    };

    /// <summary>
    /// Takes the number as it is: 29 gives an ID ending in 29, while GetEventID(29) beforehand
    /// leads to the texts of 9.
    /// </summary>
    public static string GetBarkeeperTitleEvent(int id) => "barkeeper_title_event_generic_" + id;
    public static string GetBarkeeperTextEvent(int id) => "barkeeper_text_event_generic_" + id;
    public static string GetBarkeeperCanBuyEvent(int id) => "barkeeper_text_can_buy_event_" + id;
    public static string GetBarkeeperTooHealthyEvent(int id) => "barkeeper_text_too_healthy_event_" + id;
    public static string GetBarkeeperTitleSpecialEvent(int specialEventID) => "barkeeper_title_special_" + specialEventID;
    public static string GetBarkeeperTextSpecialEvent(int specialEventID) => "barkeeper_text_special_" + specialEventID;
}
