/*
 * Writes titles and descriptions of events and sales into the slots of tab 0. Serves accepts a
 * type if it has a name key; Describe then builds the text from the description key and its
 * values.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells what the running events and sales bring.</summary>
public sealed class EventInfoHelper : AInfoHelper
{
    const int EpicShopLevel = 50;

    public override InfoType Type => InfoType.EventXP;

    public override bool Serves(InfoType type) => IngameEventLocaHelper.GetSubEventNameKey(type) != "";

    public override bool SetText(InfoTextSlot slot) => slot is { Tab: 0, Element: InfoTabContentID.Title or 0 }
        && Write(slot,
            slot.Element == 0 ? Describe(slot.GameModel, slot.ID.Type) : LocaProvider.Localize(IngameEventLocaHelper.GetSubEventNameKey(slot.ID.Type)));

    static string Describe(GameModel model, InfoType type)
    {
        string id = IngameEventLocaHelper.GetSubEventDescriptionKey(type);
        // A type without a description key gets the sale text, which depends on the running event.
        if (id == "") return IngameEventLocaHelper.GetSaleEventDescription(model.Tavern.SpecialEvent);
        string text = LocaProvider.Localize(id, IngameEventLocaHelper.GetEventValues(type));
        // A restriction is put in red above the usual text: level 49 sees the shop's minimum
        // level, level 50 only the text.
        return type switch
        {
            InfoType.EventWitch when !model.MagicShop.HasAllScrolls => Restricted(LocaProvider.Localize("event_restriction_witch")),
            InfoType.EventEpicShop when model.Players.Own.Character.Level < EpicShopLevel =>
                Restricted(LocaProvider.Localize("dot_min_level", EpicShopLevel.ToNumberString())),
            _ => text,
        };

        string Restricted(string why) => $"{why.MakeRed()}<br><br>{text}";
    }
}
