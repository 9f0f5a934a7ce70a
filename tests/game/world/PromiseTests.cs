/*
 * Compares two independent reckonings: what the client's formulas show from the data it was sent,
 * and what the practice world uses in duels, quests and loot. The tests dress a hero or companion
 * through requests or by placing items straight into the bags, read the promised figure, and then
 * fight, finish a quest or draw often enough to measure the real one. Promised, Equip and Quest
 * are the steps they share.
 */
using KestroGames.PracticeWorld;
using Fighter = KestroGames.PracticeWorld.Fighter;

namespace KestroGames.Tests;

/// <summary>What items, gems, runes, potions and enchantments promise by the client's formulas is what fights and quests bring.</summary>
public class PromiseTests : WithHero
{
    static readonly AttributeType[] attributes = [.. Enumerable.Range(0, 5).Select(index => (AttributeType)index)];

    /// <summary>
    /// Sums the five sources of each attribute by the client's methods. The result follows the
    /// numeric order of AttributeType, which the comparisons with the server's arrays rely on.
    /// </summary>
    static long[] Promised(IAttributeHolder holder) =>
    [
        .. attributes.Select(type =>
            holder.Basis(type) + holder.EquipmentBonus(type, addGemBonus: true) + holder.ClassBonus(type) + holder.PotionBonus(type) + holder.PetBonus(type)),
    ];

    /// <summary>A weapon of fire with a legendary gem, a ring of life, and two potions.</summary>
    void Equip(DragDropArea wearer = DragDropArea.Inventory)
    {
        foreach (var rune in new[] { RuneAttributeType.DamageFire, RuneAttributeType.AdventureHealthBonus })
        {
            Bless("runeitem", (long)rune);
            Use(wearer);
        }
        // The socket is bought before the gem comes, because the gem needs one to go into.
        Do(Move(wearer, WeaponSlot, DragDropArea.BlacksmithAddSocketPaid));
        Bless("gem", 36);
        Use(wearer, WeaponSlot);
        foreach (int potion in new[] { 14, 16 })
        {
            Bless("potion", potion);
            Use();
        }
        Bless("scrolls", 9);
        Enchant(ItemType.Weapon, wearer);
    }

    static Varnquist.Models.Battle Quest()
    {
        // Starts the first offered quest and pays to finish it at once, so no time has to pass.
        // The battle is the one the reply left in the model.
        Do(new PlayerAdventureStartRequest(1, true));
        Do(new PlayerAdventureFinishedRequest(SkipFlag.Paid));
        return Model.Battles.CurrentBattle!;
    }

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Assassin)]
    [InlineData(Class.Warlock)]
    [InlineData(Class.Bard)]
    public void The_hero_enters_a_fight_as_the_sheet_shows_him(Class own)
    {
        EnterRich(120, own);
        Equip();
        // Taken before the quest, whose rewards could change the hero.
        long[] promised = Promised(Own);
        long life = Own.LifeBarValue;
        Assert.Equal(promised, attributes.Select(type => (long)Own.Stats.GetTotalAttribute(type)));
        // WeaponSlot counts from one and the array of worn items from zero.
        Assert.Equal((life, Worn[WeaponSlot - 1].MaxDamage), (Own.Stats.Life, Own.Stats.DamageMax));

        var hero = Quest().LastFight!.LeftCombatant!;
        Assert.Equal([.. promised, life], new[] { hero.Strength, hero.Dexterity, hero.Intelligence, hero.Constitution, hero.Luck, hero.LifeMax });
    }

    /// <summary>
    /// The second number is the share of the fire bonus that still gets through. Resistance 50
    /// halves it, and 200 leaves a quarter instead of nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(50, 0.5)]
    [InlineData(200, 0.25)]
    public void First_blows_fill_the_range_of_the_tool_tips(int resistance, double felt)
    {
        EnterRich(120);
        Equip();
        Enchant(ItemType.Gloves);
        // With a fire bonus of 40 per cent and half of it felt, the factor is 1 + 0.5 * 40 / 100 =
        // 1.2.
        double fire = 1 + felt * Own.GetDamageRuneBonus(RuneAttributeType.DamageFire, secondaryWeapon: false) / 100;
        double factor = CalculatedStats.GetDamageFactor(Own.Stats, Own.Class) * fire;
        float critical = 1 + CalculatedStats.GetOwnTotalCriticalDamageBonus(Model, Own) / 100;
        // Guards the test itself: without an effective rune and a raised critical factor the
        // comparisons below would show little.
        Assert.True(fire > 1 && critical > 2);

        // Unarmoured, and it ends the fight with its first hit.
        var foe = new Fighter { ID = 1, Class = Class.Warrior, Life = 1_000_000, Damage = (1 << 30, 1 << 30), Resistance = new(resistance, 0, 0) };
        var hero = Hero.Fighter;
        var random = new Random(1);
        // One generator with a fixed seed serves all duels, so the blows differ from each other
        // but are the same in every run.
        var blows = Enumerable.Range(0, 5000).Select(_ => new Duel(hero, foe, random).Rounds).ToArray();
        Assert.All(blows, round => Assert.Equal(Own.ID, round[0]));
        // Field 2 of a round is the kind of blow and field 6 the life left to the foe, so full
        // life less field 6 is the damage.
        var damage = blows.ToLookup(round => (AttackerActionType)round[2], round => foe.Life - round[6]);
        foreach (var (action, times) in new[] { (AttackerActionType.Normal, factor), (AttackerActionType.Critical, factor * critical) })
        {
            // Among thousands of blows the smallest and largest must come within 2 points of the
            // ends of the promised range.
            Assert.Equal(Own.Stats.DamageMin * times, damage[action].Min(), 2.0);
            Assert.Equal(Own.Stats.DamageMax * times, damage[action].Max(), 2.0);
        }
        // Dividing by 50 turns a count out of 5000 into per cent: 1250 critical blows would be 25.
        Assert.Equal(Stats.CriticalHit(Own.Level, Own.Stats.TotalLuck), damage[AttackerActionType.Critical].Count() / 50.0, 2.0);
    }

    [Fact]
    public void Resistances_add_up_as_on_the_sheet()
    {
        EnterRich(200);
        Bless("runeitem", (long)RuneAttributeType.ResistanceAll);
        Use();
        // The helmet goes straight into the bags without a request, so the poll below is needed
        // before the client's figures are read. Its ice rune comes on top of the resistance to all
        // elements.
        Hero.Bags.Worn[0] = Forge.Make(new Random(1), ItemType.Helmet, Class.Warrior, 200, 1, new Rune(RuneAttributeType.ResistanceIce, 30));
        Do(new PollRequest());
        Assert.True(Own.TryGetElementalResistanceRuneValues(out var shown));
        Assert.Equal(new Elements(shown![RuneAttributeType.ResistanceFire], shown[RuneAttributeType.ResistanceIce], shown[RuneAttributeType.ResistanceThunder]),
            Hero.Fighter.Resistance);
    }

    [Fact]
    public void Companions_fight_as_their_sheets_show_them()
    {
        EnterRich(125);
        // The tower must be shut at first, or its opening by the blessing would go unproved.
        Assert.False(Restrictions.HasTower(Model));
        Bless("companions");
        Assert.True(Restrictions.HasTower(Model) && DungeonHelper.HasCurrentMonsters(Model, DungeonType.Tower, isShadow: false));
        Equip(DragDropArea.TowerCompanion1);
        // Zip pairs the client's companions with the server's by position and would silently stop
        // at the shorter list. The check for three fighters below also covers the server's count.
        Assert.All(Model.Towers.Own.Companions.Zip(Hero.Companions.Fighters), pair =>
        {
            Assert.Equal(Promised(pair.First), pair.Second.Attribute);
            Assert.Equal((pair.First.LifeBarValue, pair.First.Stats.DamageMax), (pair.Second.Life, pair.Second.Damage.Max));
        });
        // Equip has dressed the first companion only, so the bonus of the enchanted weapon must
        // not reach the other two.
        Assert.Equal([5, 0, 0], Hero.Companions.Fighters.Select(fighter => fighter.CriticalBonus));
    }

    [Fact]
    public void What_the_list_of_conditions_ticks_off_opens_also_for_companions_without_the_towers_key()
    {
        EnterRich(250);
        Bless("companions");
        foreach (var card in new[] { DungeonCardType.Twister, DungeonCardType.Shadow, DungeonCardType.YTDungeon })
        {
            // Both sides have to agree: the client's list of conditions is fulfilled, and the
            // server has found an unlock that the client maps to the same card.
            Assert.True(DungeonsRulesets.DungeonCardUnlockRulesets[card].AreAllTrue());
            Assert.Contains(Hero.Unlocks.Found, unlock => UnlockHelper.TryGetDungeonCardTypeToUnlock(unlock, out var opened, out _) && opened == card);
        }
    }

    [Fact]
    public void Quests_and_the_tavern_keep_the_word_of_runes_and_enchantments()
    {
        EnterRich(120);
        Bless("scrolls", 9);
        // The offer is kept before anything is put on and compared with the same place in the list
        // afterwards, so changed equipment must alter the standing offer and not replace it with
        // another quest.
        var plain = Model.Tavern.Quests[0];
        Bless("runeitem", (long)RuneAttributeType.AdventureGoldBonus);
        Use();
        foreach (var type in new[] { ItemType.Ring, ItemType.Helmet, ItemType.Shoes, ItemType.Belt }) Enchant(type);
        var offer = Model.Tavern.Quests[0];
        int thirst = Model.Tavern.AdventureTime;
        Assert.True(Own.RuneQuestGoldBonus > 0);
        // A plain 1000 gold with a rune bonus of 20 would have to become 1200. The quest is also
        // shorter by 30, and an eleventh beer is available.
        Assert.Equal((plain.Gold * (100 + Own.RuneQuestGoldBonus) / 100, plain.Duration - 30, 11), (offer.Gold, offer.Duration, Model.Tavern.MaxBeerAvailable));

        // The quest giver shows the offer with a tenth more.
        var battle = Quest();
        // Thirst falls by the shortened duration, not by the plain one.
        Assert.Equal((true, thirst - offer.Duration), (battle.Won, Model.Tavern.AdventureTime));
        Assert.Equal(offer.Gold * 1.1, battle.Gold, 0.6);
        Assert.Equal(offer.XP * 1.1, battle.XP, 0.6);
    }

    [Fact]
    public void An_enchanted_talisman_brings_a_fifth_more_from_the_arena()
    {
        EnterRich(120);
        Bless("scrolls", 9);
        var plain = Victory();
        Enchant(ItemType.Talisman);
        var charmed = Victory();
        // The first victory also fills the album a little, which raises the pay.
        Assert.Equal(1.2, charmed.Gold / (double)plain.Gold, 0.01);
        // Experience must rise by the same fifth, with a hundredth allowed either way.
        Assert.Equal(1.2, charmed.XP / (double)plain.XP, 0.01);

        Varnquist.Models.Battle Victory()
        {
            // Asking for rank 1000 alone gives both victories the same place in the ranking, so
            // their pay can be compared. Single throws if that rank is missing.
            string weakest = Hero.Realm.Population(Hero.World).Ranks(1000, 1000).Single().Name;
            Do(new PlayerArenaFightRequest(weakest, SkipFlag.Paid));
            // A lost fight has to stop the test here, because its pay would say nothing about the
            // talisman.
            Assert.True(Model.Battles.CurrentBattle!.Won);
            return Model.Battles.CurrentBattle;
        }
    }

    [Fact]
    public void Enchantments_and_runes_better_the_chances()
    {
        // At a share of 0.275 this many draws have a standard deviation of about 0.0022, so the
        // tolerance of 0.007 is a little over three of them.
        const int draws = 40_000;
        EnterRich(120);
        Bless("scrolls", 9);
        foreach (var type in new[] { ItemType.Armor, ItemType.Necklace }) Enchant(type);
        Hero.Bags.Worn[0] = Forge.Make(new Random(1), ItemType.Helmet, Class.Warrior, 120, 1, new Rune(RuneAttributeType.FindEpicChance, 50));
        Hero.Bags.Worn[2] = Forge.Make(new Random(1), ItemType.Gloves, Class.Warrior, 120, 1, new Rune(RuneAttributeType.BetterItemQuality, 2));
        var loot = Hero.Loot;
        Assert.Equal(0.075, Share(() => loot.QuestMushrooms() == 1), 0.007);
        Assert.Equal(0.275, Share(() => loot.QuestItem() != null), 0.007);
        Assert.Equal(0.06, Share(() => loot.Equipment().IsEpic), 0.007);
        // The rune adds its 2 to the hero's level of 120.
        Assert.Equal(122, loot.Equipment().ItemQualityLevel);

        static double Share(Func<bool> happens) => Enumerable.Range(0, draws).Count(_ => happens()) / (double)draws;
    }

    [Fact]
    public void Bonuses_on_attributes_life_and_damage_act_as_the_client_reckons_them()
    {
        EnterRich(120);
        Equip();
        var bonuses = new Bonuses { Life = 17, Damage = 9 };
        bonuses.Attribute[(int)AttributeType.Constitution] = 12;
        var figures = new Figures(Class.Warrior, 120, Hero.Character.Attribute, Hero.Bags.Worn, Hero.Character.Potions, bonuses);
        var save = Hero.Save;
        figures.Write(save);
        // This message has an order of its own: the 12 stands first but belongs to constitution,
        // which is fourth in AttributeType. The check that follows confirms where it lands.
        string pets = $"otherplayerpetbonus.petbonus:{Own.ID}/12/0/0/0/0";
        // The handler is fed a composed answer, so the client reckons from exactly the figures the
        // server's side has just written, without a request in between.
        ResponseHandling.HandleResponse(Model, Response.Parse($"ownplayersave{Wire.Record(save)}&{pets}", ""), false);

        Assert.True(Own.PetBonus(AttributeType.Constitution) > 0);
        Assert.Equal(Promised(Own), figures.Fighter.Attribute);
        Assert.Equal((Own.LifeBarValue, Own.Stats.GuildPortalBonus), (figures.Fighter.Life, figures.Fighter.DamageBonus));
    }
}
