/*
 * Fills the attribute view for one of four kinds of character. Each entry method first sets the
 * buttons, then the primary and secondary values, then armour and highlight, so a view used for a
 * hero before shows no leftovers for a companion. The buttons exist for the own player only: a
 * click runs a command, and a refusal for lack of gold is explained at the button.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The attributes of a hero, a companion, the doll or a pet, what they lead to, and the armour. The hero buys his points here.</summary>
public sealed class StatsView : Component
{
    /// <summary>
    /// Compared letter by letter with the error of the command, so it must not be translated or
    /// reworded.
    /// </summary>
    const string NeedMoreGold = "need more gold";

    [Bound] PlayerStatsComponent primaryStats = null!;
    [Bound] PlayerSecondaryStatsComponent secondaryStats = null!;
    /// <summary>In the order of the attributes, each with the tool tip for its price; none where nothing is ever bought.</summary>
    [Bound] List<KestroButton> increaseButtons = [];
    [Bound] KestroText totalArmorText = null!;
    [Bound] KestroText damageReductionText = null!;
    [Bound] ToolTip damageReductionToolTip = null!;
    [Bound] RectTransform mainStatHighlight = null!;

    /// <summary>
    /// Read only by SetStats for a player, so it must be set before that call to take effect.
    /// </summary>
    public bool ShowAttributeLevelButtons { get; set; }

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void SetStats(Player player)
    {
        // Another player's sheet gets no buttons even if they are asked for.
        SetAttributeButtons(show: ShowAttributeLevelButtons && player is OwnPlayer);
        primaryStats.SetStats(player.Stats, player);
        secondaryStats.SetSecondaryStats(player.Stats, player.Class, player.Level, player.GetPotion(AttributeType.Life),
            player.Inventory.SecondWeaponMinDamage, player.Inventory.SecondWeaponMaxDamage, player);
        ShowArmorAndMainAttribute(player);
    }

    public void SetStats(Companion companion)
    {
        SetAttributeButtons(show: false);
        primaryStats.SetStats(companion);
        // The zeros stand for no second weapon, which makes a class with two weapons count its
        // unarmed damage. With a null player the secondary stats look the companion up by its
        // class.
        secondaryStats.SetSecondaryStats(companion.Stats, companion.Class, companion.Level, companion.GetPotion(AttributeType.Life), 0, 0, player: null);
        ShowArmorAndMainAttribute(companion);
    }

    public void SetStatsDoll(Doll doll, Player player)
    {
        SetAttributeButtons(show: false);
        primaryStats.SetStats(doll, player.Stats, player);
        secondaryStats.SetDollSecondaryStats(doll, player.Stats, player.Class, player.Level, player.GetPotion(AttributeType.Life), player,
            doll.Inventory.SecondWeaponMinDamage, doll.Inventory.SecondWeaponMaxDamage);
        ShowArmorAndMainAttribute(doll);
    }

    public void SetStats(Pet pet)
    {
        SetAttributeButtons(show: false);
        primaryStats.SetStats(pet);
        // A pet is its own source of stats, but no attribute holder; hence the nulls here and in
        // the next call.
        secondaryStats.SetSecondaryStats(pet, pet.Class, pet.Level, potion: null, 0, 0, player: null);
        SetDamageReduction(pet.Class, pet.Armor, pet.DamageReduction, holder: null);
        SetMainStatHighlight(pet.Class);
    }

    void ShowArmorAndMainAttribute(IAttributeHolder holder)
    {
        SetDamageReduction(holder.Class, holder.GetArmorValue(), holder.GetDamageReduction(), holder);
        SetMainStatHighlight(holder.Class);
    }

    void SetDamageReduction(Class characterClass, long armor, int reduction, IAttributeHolder? holder)
    {
        totalArmorText.Text = armor.ToNumberString();
        damageReductionText.Text = reduction.ToPercentString(signed: false);
        damageReductionToolTip.GetText = () => AttributeLocaHelper.GetDamageReductionTooltipText(characterClass, holder);
    }

    /// <summary>Moves the highlight to the height of the main attribute's cell.</summary>
    void SetMainStatHighlight(Class characterClass)
    {
        // The value's parent is the cell. A main attribute outside the list gives null, and the
        // highlight is hidden.
        var cell = primaryStats.ValueTexts.ElementAtOrDefault((int)Character.GetMainAttribute(characterClass))?.Rect.Parent;
        mainStatHighlight.Object.Active = cell != null;
        if (cell == null) return;
        // Only the vertical anchors follow the cell; the highlight keeps its own width.
        mainStatHighlight.AnchorMin = mainStatHighlight.AnchorMin with { Y = cell.AnchorMin.Y };
        mainStatHighlight.AnchorMax = mainStatHighlight.AnchorMax with { Y = cell.AnchorMax.Y };
    }

    // ---- buying

    static int PriceOf(AttributeType type) => PriceCalculations.CalculateAttributeBoostPrice(GameModel.Players.Own.AttributeBought[(int)type]);

    /// <summary>
    /// Asks the model anew at each call, as both the price and the gold change with a purchase.
    /// </summary>
    static bool CanAfford(AttributeType type) => GameModel.Ressources.HasEnoughMoney(PriceOf(type), mushrooms: 0);

    void SetAttributeButtons(bool show)
    {
        for (int i = 0; i < increaseButtons.Count; i++)
        {
            var button = increaseButtons[i];
            var type = (AttributeType)i;
            button.Object.Active = show;
            // Hidden buttons are left as they are, so no price is calculated for companions, dolls
            // and pets.
            if (!show) continue;
            button.Interactable = CanAfford(type);
            var priceTip = button.Get<ToolTip>()!;
            // Price and affordability are worked out when the text is needed, not when the button
            // is set up.
            priceTip.GetText = () => ResourceLocaHelper.ToGoldCostNumberString(PriceOf(type), CanAfford(type));
            // After a purchase the pointer is still on the button, so a tool tip that is already
            // open is shown again with the new price.
            if (priceTip.IsShowing) priceTip.Show();
        }
    }

    void OnIncreaseClicked(AttributeType type)
    {
        var place = increaseButtons[(int)type].Rect;
        // The callback returns true if the refusal has been explained here and false if it has
        // not.
        new PlayerIncreaseAttributeCommand(type, place, error => TryExplainRefusal(error, place)).Execute();
    }

    /// <summary>Quick clicks may outrun the purse. Any other refusal is left to the usual display.</summary>
    static bool TryExplainRefusal(string error, RectTransform place)
    {
        if (error != NeedMoreGold) return false;
        // In portrait the error appears in the centre, otherwise at the button that was clicked.
        FloatingError.ShowFloatingError(ScreenManager.IsPortrait ? FloatingTextManager.Center : place, "floating_error_need_more_gold");
        return true;
    }
}
