/*
 * Writes the attribute part of an item's tool tip and picks the items it is measured against.
 * GetAttributeLines leads the way: GetCompareItems finds the rivals, Figures.Of works out the
 * values of the item and of its rivals, and AllAttributesEqual decides between one common line and
 * a line per attribute. The other methods read the open character sheets or the inventory panel to
 * tell whose equipment is seen, or set the look of slots. No result is kept here between calls, so
 * a changed screen shows at the next call.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

// What an item gives, beside what others would.
partial class ItemViewHelper
{
    /// <summary>
    /// Length of the arrays in Figures. Their indexes run from 0 to 4 while attribute IDs run from
    /// 1 to 5, hence the i + 1 where a name is looked up.
    /// </summary>
    const int AttributeCount = 5;

    /// <summary>Where the values stand.</summary>
    static string ValueColumn => ScreenManager.IsPortrait ? "<pos=300>" : "<pos=200>";

    /// <summary>An item's figures. The arrays hold one value for each attribute.</summary>
    /// <param name="Special">Damage, armour or block; -1 without.</param>
    /// <param name="Base">Before upgrades.</param>
    readonly record struct Figures(int Special, int[] Base, int[] Upgrades, int[] Gem)
    {
        public static Figures Of(Item item, Class equippedClass, GameModel model)
        {
            // Fresh arrays for every item: the helper fills the ones it is handed and the record
            // keeps them, so shared ones would let a rival overwrite the item.
            int[] own = new int[AttributeCount];
            int[] upgrades = new int[AttributeCount];
            int[] gem = new int[AttributeCount];
            ItemLocaHelper.CalculateAttributeValues(item, equippedClass, model, out int special, own, upgrades, gem);
            return new(special, own, upgrades, gem);
        }

        /// <summary>
        /// Serves the test for equality; the lines show the three parts separately. Base 10,
        /// upgrades 2 and gem 3 give 15.
        /// </summary>
        public int Sum(int attribute) => Base[attribute] + Upgrades[attribute] + Gem[attribute];
    }

    /// <param name="compareWithOverride">The one item to compare with, whatever is worn.</param>
    public static void GetAttributeLines(StringBuilder builder, Item item, GameModel model, Class equippedClass, CompanionType companionType,
        bool compare, Item? compareWithOverride)
    {
        // Stays empty if the caller or the player's setting turns comparison off, or if the item
        // cannot be worn. The checks against rivals below then have nothing to object to.
        var others = compare && model.Settings.CompareItems && item.Type.IsEquippable() ? GetCompareItems(item, model, companionType, compareWithOverride) : [];
        var figures = Figures.Of(item, equippedClass, model);
        // Keeps the order of others, because CompareSuffix gets both lists. Rivals are reckoned
        // for the same class as the item.
        Figures[] rivals = [.. others.Select(other => Figures.Of(other, equippedClass, model))];
        bool asCompanion = companionType.IsTowerCompanion();

        GetSpecialEquipmentLine(builder, item, figures.Special, Compare(figures.Special, rival => rival.Special));
        if (AllAttributesEqual(figures, rivals))
        {
            // The first attribute speaks for all five. An item without any base or gem value gets
            // no line at all.
            if (figures.Base[0] > 0 || figures.Gem[0] > 0) AppendLine(Label("all_attributes"), 0, GemColor(item, AttributeCount - 1));
            return;
        }
        // A rival's base value is enough to open a line, so that an attribute the item lacks
        // appears with 0 and its loss can be seen.
        for (int i = 0; i < AttributeCount; i++)
            if (figures.Base[i] > 0 || figures.Gem[i] > 0 || rivals.Any(rival => rival.Base[i] > 0)) AppendLine(GetAttributeName(i + 1), i, GemColor(item, i));

        string Compare(int value, Func<Figures, int> choose) => ItemLocaHelper.CompareSuffix(item, others, value, [.. rivals.Select(choose)], "");

        void AppendLine(string label, int attribute, int gemColor) => builder.Append(label).Append(ValueColumn).Append(figures.Base[attribute].ToNumberString())
            .Append(ItemLocaHelper.ImproveSuffix(figures.Upgrades[attribute]))
            .Append(ItemLocaHelper.SocketSuffix(figures.Gem[attribute], gemColor, model, item, equippedClass, asCompanion))
            .Append(Compare(figures.Base[attribute], rival => rival.Base[attribute])).Append('\n');
    }

    /// <summary>
    /// Gems 5 and 6 bring their own colour, others take that of the attribute. Socket 15 gives 15 %
    /// 10 = 5 and so colour 6; socket 12 on attribute 2 gives colour 3.
    /// </summary>
    static int GemColor(Item item, int attribute)
    {
        const int All = 5, Legendary = 6;
        int gem = item.Socket % 10;
        return (gem is All or Legendary ? gem : attribute) + 1;
    }

    /// <summary>Damage or armour. Shields have neither.</summary>
    static void GetSpecialEquipmentLine(StringBuilder builder, Item item, int value, string comparison)
    {
        if (item.Type == ItemType.Weapon)
            builder.Append(
                $"{Label("damage")}{ValueColumn}{item.MinDamage.ToNumberString()}-{item.MaxDamage.ToNumberString()} (~{value.ToNumberString()}){comparison}\n");
        else if (item.MinDamage >= 1 && item.Type is not (ItemType.None or ItemType.Egg or ItemType.Shield))
            builder.Append($"{Label("armor")}{ValueColumn}{value.ToNumberString()}{comparison}\n");
    }

    /// <summary>One line can speak for all attributes, of the item and of those beside it.</summary>
    static bool AllAttributesEqual(in Figures figures, Figures[] rivals)
    {
        // Index 0 is the yardstick, so the loop starts at 1. Rivals are held to base values alone:
        // with 10 everywhere, a rival with 8 at index 2 ends the test there and leads to separate
        // lines.
        for (int i = 1; i < AttributeCount; i++)
        {
            if (figures.Sum(i) != figures.Sum(0)) return false;
            foreach (var rival in rivals)
                if (rival.Base[i] != figures.Base[i] || rival.Base[0] != figures.Base[i]) return false;
        }
        return true;
    }

    /// <param name="attributeID">From 1.</param>
    public static string GetAttributeName(int attributeID) => attributeID is >= 1 and <= AttributeCount ? Label($"attribute_{attributeID}") : "";

    // ---- comparison

    static Item[] GetCompareItems(Item item, GameModel model, CompanionType companionType, Item? compareWithOverride)
    {
        // The order decides: a given item beats everything, then two sheets side by side, then the
        // kind of screen. A null from the last step becomes an empty list, which means no
        // comparison.
        if (compareWithOverride != null) return [compareWithOverride];
        if (IsSideBySideComparison())
            return GetCharacterCompareItems(item, ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true) ? ScreenPosition.Right : ScreenPosition.Left);
        return (ScreenManager.Instance?.CurrentScreenType is ScreenType.HallOfFame or ScreenType.GlobalHallOfFame or ScreenType.Inbox or ScreenType.Mail
            or ScreenType.GuildHUB
            ? model.Players.Own.Inventory.GetItemsOfSameType(item, limitToOne: false)
            : ItemCompareHelper.GetCompareItems(item, model, companionType)) ?? [];
    }

    /// <summary>The own character's sheet lies beside another one.</summary>
    public static bool IsSideBySideComparison() => ICharacterSheet.Open.Any(sheet => sheet.IsCompareView);

    /// <summary>What the character on that side wears of the item's kind.</summary>
    public static Item[] GetCharacterCompareItems(Item item, ScreenPosition screenPosition)
    {
        if (ICharacterSheet.Open.FirstOrDefault(sheet => sheet.Position == screenPosition) is { } sheet)
            return sheet.InventoryView.Inventory?.GetItemsOfSameType(item, limitToOne: false) ?? [];
        Log.Error("Did not find a Character screen");
        return [];
    }

    /// <summary>Where the equipment is seen now.</summary>
    public static IItemDisplay? GetCurrentInventoryView() =>
        ScreenManager.IsPortrait ? InventoryPanel.Instance : ICharacterSheet.Open.FirstOrDefault()?.InventoryView;

    /// <summary>Whose equipment is seen now.</summary>
    public static CompanionType GetCurrentActiveCharacter() => ICharacterSheet.Open.FirstOrDefault() is { } sheet ? sheet.CurrentCompanion
        : InventoryPanel.Instance is { Object.ActiveInHierarchy: true } panel ? panel.CurrentCompanionType : CompanionType.None;

    /// <summary>Called every frame: lets an item breathe that the own album does not have yet.</summary>
    /// <param name="beat">Sets neighbours apart.</param>
    public static void WobbleIfMissingInAlbum(Slot slot, int beat, GameModel model, bool mayWobble)
    {
        if (!slot.HasItem) return;
        bool isMissing = mayWobble && model.Scrapbooks.HasCollectionHelper && model.Players.Own.HasScrapbookLibrary
            && !slot.Item.IsLegendary && !Scrapbooks.HasFoundItem(slot.Item.Identifier);
        // Written on every call with an item, since the normal scale must come back once the item
        // is found or wobbling is no longer allowed.
        slot.DragItem.Rect.LocalScale = isMissing ? Vector3Helper.Wobble(beat) : Vector3.One;
    }

    /// <summary>Marks the slots whose items a feature offers, and tells their positions in the list.</summary>
    public static HashSet<int> SetSlotsFeatureSelected(IReadOnlyList<Slot> slots, IReadOnlyList<ItemPosition>? itemsToHighlight)
    {
        HashSet<int> selected = [];
        for (int i = 0; i < slots.Count; i++)
        {
            var slot = slots[i];
            // Equipment slots count even while inactive, others must be active. Without a list the
            // comparison with true fails, so every slot loses its mark.
            bool isOffered = (slot.Area.IsEquipment() || slot.Active) && itemsToHighlight?.Contains(new(slot.Area, slot.SlotNumber)) == true;
            if (isOffered)
            {
                slot.View?.SetSlotFeatureSelected();
                // The index in the given list, not the slot number, and added even if the slot has
                // no view.
                selected.Add(i);
            }
            else slot.View?.RemoveSelectedState(instantly: false);
        }
        return selected;
    }
}
