/*
 * Sums up the runes, enchantments and upgrades on the worn equipment, one number for each tile,
 * with the details in its tool tip. UpdateEquipmentInfos is the last step of Setup: it groups the
 * worn items by type once, then asks Unlock about each tile and fills only those that are open.
 * The items belong to the subject, who may be a companion or the doll, while the level asked for
 * is the player's. An open tile ends in ShowCount; a locked one gets its number and text from
 * Unlock.
 */
namespace KestroGames.Varnquist.View.Components;

// The three tiles that sum up what is worn. They open with the player's level, also for his companions.
partial class CharacterInfoTab
{
    /// <summary>
    /// The first level at which a tile is open, since Unlock compares with &gt;=. The same number
    /// goes into the text of a locked tile.
    /// </summary>
    const int RunesLevel = Restrictions.IdleGameUnlockLevel + 1, EnchantmentsLevel = Restrictions.WitchUnlockLevel + 1;
    const int UpgradesLevel = Restrictions.BlacksmithUnlockLevel + 1;
    const int CompanionEnchantments = 2;

    [Bound] CharacterInfoIcon runeInfo = null!;
    [Bound] CharacterInfoIcon enchantmentInfo = null!;
    [Bound] CharacterInfoIcon upgradeInfo = null!;

    void UpdateEquipmentInfos(IAttributeHolder subject)
    {
        var worn = GetItemMapping(subject.Inventory, subject.Class);
        if (Unlock(runeInfo, RunesLevel)) ShowRunes(subject);
        if (Unlock(enchantmentInfo, EnchantmentsLevel, GameModel.MagicShop.HasAtLeastOneScroll)) ShowEnchantments(worn);
        if (Unlock(upgradeInfo, UpgradesLevel)) ShowUpgrades(worn);
    }

    /// <summary>What is worn of each type, none for an empty place. Two weapons stand in one list.</summary>
    static Dictionary<ItemType, List<Item?>> GetItemMapping(Inventory inventory, Class wearer)
    {
        // Each list starts with exactly one entry, null for an empty place, so ShowEnchantments
        // can read index 0 without asking.
        var worn = CharacterLocaHelper.ItemTypeViewOrder.Where(type => type != ItemType.Shield).ToDictionary(type => type,
            type => new List<Item?> { inventory.ItemsEquippedWithoutSecondaryWeapon.FirstOrDefault(item => item.Type == type) });
        if (wearer.GetSecondarySlotType() is var second and not ItemType.None)
        {
            // A second weapon joins the list of the first, as [first, second]. A shield has no
            // list yet, as it was left out above; without this the next line would throw for it.
            worn.TryAdd(second, []);
            worn[second].Add(inventory.GetWeapon(secondaryWeapon: true));
        }
        return worn;
    }

    /// <summary>True if the tile is open; else it is locked, and says until when.</summary>
    bool Unlock(CharacterInfoIcon icon, int level, bool isAvailable = true)
    {
        bool isOpen = Player.Level >= level && isAvailable;
        icon.SetLocked(!isOpen);
        icon.Background!.Sprite = isOpen ? UiSprites?.InfoContainer : UiSprites?.InfoContainerInactive;
        if (isOpen) return true;
        icon.Write("0");
        // The level is named first: the text about the scroll appears only once the level is
        // reached.
        Explain(icon, "locked", Player.Level < level ? "character_info_locked_level" : "character_info_locked_scroll", () => [level.ToNumberString()]);
        return false;
    }

    static void ShowCount(CharacterInfoIcon icon, string titleID, int count, int? possible, Func<string> getText)
    {
        // Without a maximum the header ends in (5), with one in (3/9).
        string share = possible == null ? $"({count})" : $"({count}/{possible})";
        icon.Write(count.ToNumberString());
        icon.Explain($"{LocaProvider.Localize(titleID)} {share.ApplyTooltipStylePlain4InHeader()}", getText);
    }

    void ShowRunes(IAttributeHolder subject)
    {
        var inventory = subject.Inventory;
        var runes = CalculatedStats.GetElementalResistanceRuneValues(inventory) ?? [];
        foreach (var type in CharacterLocaHelper.GetNonDamageNonResistanceRuneOrder(IsCompanionShown))
            runes[type] = CalculatedStats.GetRuneBonus(inventory, type);
        bool hasTwoWeapons = subject.Class.HasTwoWeapons();
        var first = ItemHelper.GetRuneAndValue(inventory.GetWeapon(secondaryWeapon: false));
        // The rune of a shield is among the others already.
        var second = ItemHelper.GetRuneAndValue(hasTwoWeapons ? inventory.GetWeapon(secondaryWeapon: true) : null);
        // The runes of the weapons are not in the map, so they are counted beside it. With 10 and
        // 0 in the map, 5 on the first weapon and 0 for the second, the tile shows 2.
        int active = runes.Values.Append(first.Value).Append(second.Value).Count(value => value > 0);
        ShowCount(runeInfo, "active_runes_title", active, CharacterLocaHelper.GetMaxAmountOfRunes(hasTwoWeapons, IsCompanionShown),
            () => CharacterLocaHelper.GetRuneOverviewTooltipText(runes, first.Type, first.Value, second.Type, second.Value, hasTwoWeapons, IsCompanionShown));
    }

    void ShowEnchantments(Dictionary<ItemType, List<Item?>> worn)
    {
        // Only entry 0 is asked, so a second weapon adds nothing to the count.
        var enchanted = worn.Where(place => place.Key != ItemType.Shield && (!IsCompanionShown || place.Key.CanBeEnchantedForCompanions()))
            .ToDictionary(place => place.Key, place => place.Value[0]?.IsEnchanted == true);
        int possible = IsCompanionShown ? CompanionEnchantments : GameModel.MagicShop.Scrolls?.Length ?? 0;
        ShowCount(enchantmentInfo, "active_enchantments_title", enchanted.Count(place => place.Value), possible,
            () => CharacterLocaHelper.GetEnchantmentOverviewTooltipText(enchanted, IsCompanionShown));
    }

    void ShowUpgrades(Dictionary<ItemType, List<Item?>> worn)
    {
        // An empty place counts as level 0. Two weapons at 3 and 2 and one other item at 1 add up
        // to 6.
        var upgrades = worn.ToDictionary(place => place.Key, place => place.Value.ConvertAll(item => item?.UpgradeLevel ?? 0));
        ShowCount(upgradeInfo, "active_improvements_title", upgrades.Values.Sum(levels => levels.Sum()), possible: null,
            () => CharacterLocaHelper.GetUpgradeOverviewTooltipText(upgrades, Blacksmith.MaxUpgradeLevel));
    }
}
