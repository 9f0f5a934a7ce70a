/*
 * Checks how items are read from picture keys, how their numbers give class, colour, damage and
 * bonuses, and where they lie or may be used in the player's game. Make builds an item from its
 * numbers and Slots lays items out in an otherwise empty row, so a test states the values it
 * depends on. The tests of places, comparisons and slot verdicts first fill Model and then ask the
 * helpers, which read that state. Rows in the model are indexed from 0, while the slots passed to
 * and returned by the helpers count from 1.
 */
namespace KestroGames.Tests;

public class ItemTests : WithModel
{
    /// <summary>
    /// Codes and values left out become new arrays of three zeros for that item, so two items made
    /// by default never share an array.
    /// </summary>
    static Item Make(ItemType type, long picture = 0, int min = 0, int max = 0, long coins = 0, int[]? codes = null, int[]? values = null,
        int socket = 0, int gem = 0, int upgrades = 0, byte enchantment = 0) =>
        new(type, picture, min, max, coins, 0, codes ?? new int[3], values ?? new int[3], socket, gem, enchantment, 0, upgrades, 0);

    static Item Nothing => Make(ItemType.None);

    static Item[] Slots(int count, params (int Slot, Item Item)[] items)
    {
        // Nothing is built anew for each slot, so the empty places are separate items. Slot
        // numbers start at 0; one outside the row throws, and a repeated one keeps the last item
        // given.
        var slots = Enumerable.Range(0, count).Select(_ => Nothing).ToArray();
        foreach (var (slot, item) in items) slots[slot] = item;
        return slots;
    }

    /// <summary>
    /// With four numbers the order is type, index, colour, class, so 1_104_1_2 is weapon 104 in
    /// colour 1 for the Mage. The rows with three numbers expect colour 0 and the Warrior, so their
    /// last number is not the colour. Writing must give back the same key, including a negative
    /// type.
    /// </summary>
    [Theory]
    [InlineData("itm1_104_1_2", ItemType.Weapon, 104, 1, Class.Mage)]
    [InlineData("itm11_20_1", ItemType.Key, 20, 0, Class.Warrior)]
    [InlineData("itm9_70_1", ItemType.Ring, 70, 0, Class.Warrior)]
    [InlineData("itm9_12_4_3", ItemType.Ring, 12, 4, Class.Scout)]
    [InlineData("itm-50_3_1_2", ItemType.BardHarp, 3, 1, Class.Mage)]
    public void A_picture_key_is_read_and_written(string key, ItemType type, long index, long color, Class @class)
    {
        var identifier = new ItemIdentifier(key);
        Assert.Equal((type, index, color, @class, key), (identifier.Type, identifier.Index, identifier.Color, identifier.Class, identifier.ToString()));
    }

    [Theory]
    [InlineData("", "'' to item identifier: bad/missing type (value 1)")]
    [InlineData("itm25_3", "'25_3' to item identifier: too large type index (value 1)")]
    [InlineData("itm3", "'3' to item identifier: bad/missing index (value 2)")]
    [InlineData("itm3_4", "'3_4' to item identifier: bad/missing color (value 3)")]
    [InlineData("itm3_4_1_x", "'3_4_1_x' to item identifier: bad/missing class (value 4)")]
    public void A_broken_picture_key_gives_an_invalid_item(string key, string complaint)
    {
        // The listener is added before the key is read, because the complaint is written while the
        // identifier is being made. The whole list is compared, so a second complaint about the
        // same key would fail the test.
        var log = new List<string>();
        Log.Written += (_, line) => log.Add(line);
        Assert.True(new ItemIdentifier(key).IsInvalid);
        Assert.Equal(["Failed to convert " + complaint], log);
    }

    [Fact]
    public void Unique_jewellery_looks_alike_in_every_colour()
    {
        static ItemIdentifier Ring(long index, long color) => new(ItemType.Ring, index, color, Class.Mage);
        // Index 70 ignores the colour when compared, while index 12 does not. Equal identifiers
        // must also have equal hash codes, or a dictionary or set would miss one of them.
        Assert.Equal(Ring(70, 2), Ring(70, 5));
        Assert.Equal(Ring(70, 2).GetHashCode(), Ring(70, 5).GetHashCode());
        Assert.NotEqual(Ring(12, 2), Ring(12, 5));
    }

    [Fact]
    public void The_values_of_an_item_give_its_look()
    {
        // The thousands of a picture choose the class and the rest is the index: 2043 is 2 and 43,
        // which gives the Scout, and 1999 is still the Mage with index 999.
        Assert.Equal((Class.Scout, 43L), (Make(ItemType.Armor, 2043).Class, Make(ItemType.Armor, 2043).Index));
        Assert.Equal((Class.Mage, 999L), (Make(ItemType.Armor, 1999).Class, Make(ItemType.Armor, 1999).Index));
        // Picture 50 gives colour 0 on a talisman but 1 on armor. The last two share picture and
        // damage, yet colour 1 turns into 4 once codes and values are filled, so attributes take
        // part in the colour.
        Assert.Equal([0, 1, 1, 4], new[]
        {
            Make(ItemType.Talisman, 50), Make(ItemType.Armor, 50), Make(ItemType.Armor, 5, 10, 20),
            Make(ItemType.Armor, 5, 10, 20, codes: [1, 2, 0], values: [10, 20, 0]),
        }.Select(i => i.Color));
        // Halves go to the even neighbour: 3 and 4 average 3.5 and give 4, while 1 and 4 average
        // 2.5 and give 2.
        Assert.Equal([4, 2], new[] { Make(ItemType.Weapon, 1, 3, 4), Make(ItemType.Weapon, 1, 1, 4) }.Select(i => i.AverageDamage));
        // A lute with index 1 fights as a weapon, a lute with index 0 as nothing, and a shield
        // stays a shield.
        Assert.Equal([ItemType.Weapon, ItemType.None, ItemType.Shield],
            new Item[] { new(ItemType.BardLute, 1, 1, Class.Bard), new(ItemType.BardLute, 0, 1, Class.Bard), new(ItemType.Shield, 1, 1, Class.Bard) }
                .Select(i => i.FightWeaponIdentifier.Type));
    }

    /// <summary>
    /// Picture 1000 marks a Mage's piece and 2000 a Scout's. The Assassin takes a Warrior's weapon
    /// but a Scout's armor, so class and item type must be judged together. Rings ignore the class
    /// in the picture, yet still need a wearer with a class.
    /// </summary>
    [Theory]
    [InlineData(ItemType.Shield, 1000, Class.Scout, false)]
    [InlineData(ItemType.Shield, 1000, Class.Mage, true)]
    [InlineData(ItemType.Shield, 1000, Class.Warrior, true)]
    [InlineData(ItemType.Ring, 1000, Class.Warrior, true)]
    [InlineData(ItemType.Ring, 1000, Class.None, false)]
    [InlineData(ItemType.Weapon, 0, Class.Assassin, true)]
    [InlineData(ItemType.Weapon, 2000, Class.Assassin, false)]
    [InlineData(ItemType.Armor, 2000, Class.Assassin, true)]
    [InlineData(ItemType.Key, 0, Class.Warrior, false)]
    public void Classes_wear_what_suits_them(ItemType type, long picture, Class wearer, bool suits) =>
        Assert.Equal(suits, Make(type, picture).IsEquippableByClass(wearer));

    [Theory]
    [InlineData(AttributeType.Strength, Class.Warrior, 115)] // its own, all, the combined one, and the gem twice
    [InlineData(AttributeType.Strength, Class.Assassin, 75)] // two weapons: the gem counts once
    [InlineData(AttributeType.Constitution, Class.Warrior, 25)]
    [InlineData(AttributeType.Intelligence, Class.Warrior, 5)]
    public void An_item_raises_attributes(AttributeType type, Class owner, int bonus)
    {
        // Strength for the Warrior is 10 + 5 + 20 + 2 × 40 = 115, and for the Assassin 10 + 5 + 20
        // + 40 = 75. Constitution gets 5 from code 6 and 20 from code 21, and Intelligence just
        // the 5.
        var weapon = Make(ItemType.Weapon, 1, codes: [1, 6, 21], values: [10, 5, 20], socket: 10, gem: 40);
        Assert.Equal(bonus, ItemHelper.GetAttributeBonus(weapon, type, owner, false, true, AttributeType.Strength));
    }

    [Fact]
    public void A_gem_of_the_main_attribute_raises_constitution_too()
    {
        var armor = Make(ItemType.Armor, 1, socket: 16, gem: 7);
        // The attribute types are walked by number, 0 to 4. The 7 shows up twice, for the main
        // attribute passed in last and for constitution, and is not doubled on armor.
        Assert.Equal([0, 7, 0, 7, 0], Enumerable.Range(0, 5).Select(type =>
            ItemHelper.GetAttributeBonus(armor, (AttributeType)type, Class.Scout, false, true, AttributeType.Dexterity)));
        // A socket without a gem value counts as empty, so neither a gem nor its type is reported.
        Assert.Equal((false, AttributeType.None), (Make(ItemType.Armor, socket: 1).HasGem, Make(ItemType.Armor, socket: 1).GemType));
    }

    [Fact]
    public void Items_are_found_where_they_lie()
    {
        var own = Model.Players.Own.OwnInventory;
        var ring = Make(ItemType.Ring, 3);
        var sameRing = Make(ItemType.Ring, 3);
        var shield = Make(ItemType.Shield, 2);
        var helmet = Make(ItemType.Helmet, 5);
        // Backpack index 5 is the first place of the fortress chest, because the first five places
        // belong to the backpack area. The 17 places therefore leave chest slots 1 to 12, and slot
        // 13 below finds nothing.
        own.Backpack = Slots(17, (5, ring));
        own.ItemsEquipped = Slots(10, (0, sameRing), (9, shield));
        // The doll has to exist before its equipment can be set.
        Model.Players.Own.Doll = new(Model);
        Model.Players.Own.Doll.Inventory.ItemsEquipped = Slots(10, (2, helmet));

        // The search goes by equal values: sameRing is worn, but the equal ring in the chest is
        // what comes back.
        Assert.True(own.TryGetItemAreaAndSlot(sameRing, out var found));
        Assert.Equal((DragDropArea.FortressChest, 1, ring), (found.Area, found.Index, found.Item));
        Assert.True(own.TryGetItemAreaAndSlot(Make(ItemType.Helmet, 5), out found));
        Assert.Equal((DragDropArea.Doll, 3), (found.Area, found.Index));
        // The helmet lies on the doll, so a search limited to the backpack area must miss it.
        Assert.False(own.TryGetItemAreaAndSlot(helmet, [DragDropArea.Backpack], out _));
        Assert.True(own.TryFindPlayerOwnedItem(new(DragDropArea.Inventory, 10), out var item) && item == shield);
        Assert.True(own.TryFindPlayerOwnedItem(new(DragDropArea.FortressChest, 1), out item) && item == ring);
        Assert.False(own.TryFindPlayerOwnedItem(new(DragDropArea.FortressChest, 13), out _));
        Assert.False(own.TryFindPlayerOwnedItem(new(DragDropArea.WeaponShop, 1), out _));
        Assert.Equal((false, true), (own.HasSecondWeapon, Model.Players.Own.OwnsItem(helmet, false, true)));
        // A new ring with the same values as the owned ones does not count as owned here, unlike
        // in the search above.
        Assert.False(Model.Players.Own.OwnsItem(Make(ItemType.Ring, 3), true, true));

        // One gap at index 9 is reported as chest slot 5, since 9 - 5 + 1 = 5. Once it is filled,
        // the inventory is full.
        for (int i = 0; i < own.Backpack.Length; i++) own.Backpack[i] = i == 9 ? Nothing : ring;
        Assert.True(own.TryGetFreeBackpackSlot(out var area, out int slot));
        Assert.Equal((DragDropArea.FortressChest, 5), (area, slot));
        own.Backpack[9] = ring;
        Assert.True(own.InventoryFull);
    }

    [Fact]
    public void A_new_item_is_compared_with_what_it_would_replace()
    {
        Model.Players.Own.Character.Class = Class.Assassin;
        var first = Make(ItemType.Weapon, 1);
        var second = Make(ItemType.Weapon, 2);
        var offer = Make(ItemType.Weapon, 3);
        // An Assassin wears weapons at both index 8 and index 9, so an offered weapon is compared
        // with the two of them, in that order.
        Model.Players.Own.Inventory.ItemsEquipped = Slots(10, (8, first), (9, second));
        Assert.Equal([first, second], ItemCompareHelper.GetCompareItems(offer, Model, CompanionType.Player)!);
        // No comparison is made for a piece already worn, for a Scout's weapon the Assassin cannot
        // use, or for a companion the weapon does not suit.
        Assert.Null(ItemCompareHelper.GetCompareItems(first, Model, CompanionType.Player));
        Assert.Null(ItemCompareHelper.GetCompareItems(Make(ItemType.Weapon, 2003), Model, CompanionType.Player));
        Assert.Null(ItemCompareHelper.GetCompareItems(offer, Model, CompanionType.Mark));
    }

    [Theory]
    [InlineData(ItemEvaluationContext.OwnInventory, "weapon2", "WrongClass")]
    [InlineData(ItemEvaluationContext.OwnInventory, "ring2", "")]
    [InlineData(ItemEvaluationContext.OwnInventory, "key", "")]
    [InlineData(ItemEvaluationContext.Potion, "key", "NotAPotion")]
    [InlineData(ItemEvaluationContext.Potion, "potion", "PotionLimitReached")]
    [InlineData(ItemEvaluationContext.Potion, "smallPotion", "PotionLimitReached, PotionOfHigherValueUsed")]
    [InlineData(ItemEvaluationContext.Toilet, "key", "ToiletWasUsedToday")]
    [InlineData(ItemEvaluationContext.Shops, "key", "Sellable")]
    [InlineData(ItemEvaluationContext.Shops, "worn", "CannotUseEquippedItems")]
    [InlineData(ItemEvaluationContext.WitchKettle, "ring2", "WitchUnwantedItem")]
    [InlineData(ItemEvaluationContext.WitchKettle, "shield", "SellableWitch")]
    [InlineData(ItemEvaluationContext.WitchEnchant, "worn", "Enchantable")]
    [InlineData(ItemEvaluationContext.WitchEnchant, "wornShield", "DoesNotAllowShield, WitchScrollLocked, FeatureLocked")]
    [InlineData(ItemEvaluationContext.WitchEnchant, "companionHelmet", "WitchNotEnchantableCompanionItem")]
    [InlineData(ItemEvaluationContext.WitchEnchant, "companionGloves", "Enchantable")]
    [InlineData(ItemEvaluationContext.WitchEnchant, "weapon2", "HasToBeEquipped, WitchScrollLocked, FeatureLocked")]
    [InlineData(ItemEvaluationContext.BlacksmithDismantle, "weapon2", "Dismantling, SmithInsufficientDismantlePoints")]
    [InlineData(ItemEvaluationContext.BlacksmithAddSocket, "shield", "DoesNotAllowShield")]
    [InlineData(ItemEvaluationContext.BlacksmithUpgradeItem, "finished", "SmithFullyUpgradedAlready, Upgradable")]
    [InlineData(ItemEvaluationContext.BlacksmithUpgradeItem, "key", "DoesNotAllowNonEquippable")]
    [InlineData(ItemEvaluationContext.BlacksmithSwitchRunes, "runeRing", "SmithSameRuneTypeAndValue")]
    [InlineData(ItemEvaluationContext.BlacksmithSwitchRunes, "weapon2", "SmithItemHasNoRune, SmithIncompatibleRuneType")]
    public void A_slot_tells_whether_its_item_can_take_part(ItemEvaluationContext context, string name, string verdict)
    {
        int[] rune = [1, 2, 31], values = [10, 10, 5];
        // A row of the theory picks one entry by name, so two entries may claim the same slot.
        // Backpack and chest pieces are not put into the model; their place is known just from the
        // area and slot passed along.
        var items = new Dictionary<string, (Item Item, DragDropArea Area, int Slot)>
        {
            ["weapon2"] = (Make(ItemType.Weapon, 2003, 10, 20, codes: [2, 0, 0], values: [100, 0, 0]), DragDropArea.Backpack, 1),
            ["ring2"] = (Make(ItemType.Ring, 2003), DragDropArea.Backpack, 2),
            ["key"] = (Make(ItemType.Key, 1), DragDropArea.FortressChest, 1),
            ["potion"] = (Make(ItemType.Potion, 10), DragDropArea.Backpack, 3),
            ["smallPotion"] = (Make(ItemType.Potion, 1), DragDropArea.Backpack, 3),
            ["shield"] = (Make(ItemType.Shield, 3), DragDropArea.Backpack, 4),
            ["worn"] = (Make(ItemType.Helmet, 3), DragDropArea.Inventory, 1),
            ["wornShield"] = (Make(ItemType.Shield, 4), DragDropArea.Inventory, 10),
            ["companionHelmet"] = (Make(ItemType.Helmet, 7), DragDropArea.TowerCompanion1, 1),
            ["companionGloves"] = (Make(ItemType.Gloves, 7), DragDropArea.TowerCompanion1, 2),
            ["finished"] = (Make(ItemType.Belt, 3, upgrades: 20), DragDropArea.Backpack, 5),
            ["runeRing"] = (Make(ItemType.Ring, 9, codes: rune, values: values), DragDropArea.Backpack, 5),
        };
        var own = Model.Players.Own;
        own.Character.Class = Class.Warrior;
        // Three running potions reach the limit. The potion with picture 1 also meets one of
        // higher value, which the potion with picture 10 does not.
        own.Potions = [new(6, 0, 10), new(2, 0, 10), new(3, 0, 10)];
        // Worn pieces must really lie where their entries say: index 0 is inventory slot 1 and
        // index 9 is slot 10.
        own.Inventory.ItemsEquipped = Slots(10, (0, items["worn"].Item), (9, items["wornShield"].Item));
        var bert = new Companion(Model) { Class = Class.Bert };
        bert.Inventory.ItemsEquipped = [items["companionHelmet"].Item, items["companionGloves"].Item];
        Model.Towers.Own.Companions = [bert];
        // On a weapon day the witch also accepts the shield, but not the ring.
        Model.MagicShop.TodayItemType = ItemType.Weapon;
        Model.MagicShop.Scrolls = [new(1, 60, 5), new(2, 10, 0), new(3, 50, 5)];
        Model.Blacksmith.SmithSpendCountToday = 1;
        // The rune switch compares against this static item, so it has to be set before the state
        // is asked for. It carries the same rune and value as runeRing, which causes that refusal.
        ItemSlotHelper.ItemEvaluationReferenceItem = Make(ItemType.Ring, 8, codes: rune, values: values);

        var (item, area, slot) = items[name];
        var state = ItemSlotHelper.GetItemSlotState(Model, item, Class.Warrior, area, slot, context);
        var said = state.ErrorReasons.Select(r => r.ToString());
        // The slot state joins the error reasons unless it is None, so a verdict can hold both, as
        // with a finished belt that is still Upgradable.
        if (state.SlotInfoState != SlotInfoState.None) said = said.Append(state.SlotInfoState.ToString());
        // Both sides are sorted because the order of reasons does not matter. Dropping empty
        // entries turns the verdict "" into an empty list instead of a list with one empty text.
        Assert.Equal(verdict.Split(", ", StringSplitOptions.RemoveEmptyEntries).Order(), said.Order());
    }

    [Fact]
    public void The_witch_takes_all_equipment_of_value_during_her_event()
    {
        Model.MagicShop.TodayItemType = ItemType.Ring;
        Assert.False(ItemSlotHelper.IsCurrentWitchItemType(ItemType.Belt, 5, Model));
        // With the event running, a belt is taken although rings are wanted today. A value of 0 or
        // a key is still refused.
        Model.Tavern.SpecialSub = SpecialSubEvent.Witch;
        Model.MagicShop.NextXP = -1;
        Assert.True(ItemSlotHelper.IsCurrentWitchItemType(ItemType.Belt, 5, Model));
        Assert.False(ItemSlotHelper.IsCurrentWitchItemType(ItemType.Belt, 0, Model));
        Assert.False(ItemSlotHelper.IsCurrentWitchItemType(ItemType.Key, 5, Model));
    }

    [Fact]
    public void A_new_context_is_told_once()
    {
        int told = 0;
        EventBus.Instance.OnItemEvaluationContextChangeEvent += _ => told++;
        // Setting None over None and Shops over Shops must stay silent, so the three assignments
        // give one call. The count relies on the context being None beforehand.
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.None;
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.Shops;
        ItemSlotHelper.ItemEvaluationContext = ItemEvaluationContext.Shops;
        Assert.Equal(1, told);
    }
}
