/*
 * Tests dungeon runs by sending the client's requests and comparing what the model shows
 * afterwards. Bless fixes what chance or long play would otherwise decide, such as the next room,
 * the keys, the life or the state of the event, and so has to come before the request that depends
 * on it. Most tests call Start for a rich hero with a run under way, then use EnterRoom, BeatBoss
 * or Fall to reach the situation they examine. Refusal gives the text of a request that must fail,
 * and several tests go on afterwards to show that nothing was lost by it.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;
using static KestroGames.Varnquist.Network.Requests.DungeonInteractionType;

namespace KestroGames.Tests;

/// <summary>The legendary dungeon as the client's model learns of it.</summary>
public class RunWorldTests : WithHero
{
    const int Hour = 3600, GoodLuck = 100;
    const string Closed = "the dungeon is closed";

    /// <summary>
    /// Asks the Model at each use, so an assertion after Do sees the state that the answer has
    /// left.
    /// </summary>
    static Varnquist.Models.Dungeons Run => Model.Dungeons;

    /// <summary>
    /// The theme is set before the request that names it, and the hero must have entered before
    /// either.
    /// </summary>
    void Start(IADungeonType theme = IADungeonType.Treat, bool isUltimate = false, int level = 66, Class own = Class.Warrior)
    {
        EnterRich(level, own);
        Bless("runtheme", (int)theme);
        Do(new DungeonStartRequest(theme, isUltimate));
    }

    static void Choose(params DungeonInteractionType[] choices)
    {
        foreach (var choice in choices) Do(new DungeonInteractRequest(choice));
    }

    /// <summary>
    /// Sets the variant even when none is given, so that one from an earlier call cannot linger.
    /// Tests call it for one room after another without a Proceed between them.
    /// </summary>
    void EnterRoom(DungeonStep room, int variant = 0)
    {
        Bless("runstep", (int)room);
        Bless("runvariant", variant);
        Choose(GoLeft);
    }

    /// <summary>
    /// The room is set to one less because going through the door adds one: for 25 it sets 24. It
    /// stops once the item is collected, so later steps, such as the gem of fate, are left to the
    /// caller.
    /// </summary>
    void BeatBoss(int room)
    {
        Bless("runroom", room - 1);
        Choose(GoLeft, MonsterFight, ItemCollect);
    }

    /// <summary>
    /// With life at 1 the fight is sure to end in a fall, whatever the hero's level and gear.
    /// </summary>
    void Fall()
    {
        Bless("runlife", 1);
        EnterRoom(MonsterStrong);
        Choose(MonsterFight);
    }

    /// <summary>
    /// ToArray fixes the list before the first move, since each answer can change the rewards being
    /// looped over. Target 0 names no particular slot, as slots count from 1: the album test finds
    /// three such moves side by side in the backpack.
    /// </summary>
    static void MovePending(DragDropArea target)
    {
        foreach (var reward in Run.PendingItemRewards.Where(reward => !reward.Handled).ToArray())
            Do(new PlayerItemMoveRequest(DragDropArea.DOTMultiRewardScreen, reward.SlotIndex, target, 0, reward.Item));
    }

    [Fact]
    public void A_run_begins_only_while_open_from_level_50_and_is_paid_once()
    {
        EnterRich(level: 49);
        Bless("legendary", 1);
        Assert.False(Run.DotGracePeriodActive);
        Assert.Equal(Closed, Refusal(new DungeonStartRequest(Run.DungeonType, false)));
        Bless("legendary", 2);
        // The dungeon is open now, so what still stands in the way is level 49; level 50 below is
        // enough.
        Assert.NotEmpty(Refusal(new DungeonStartRequest(Run.DungeonType, false)));

        Bless("level", 50);
        long mushrooms = Purse.Mushrooms;
        Do(new DungeonStartRequest(Run.DungeonType, true));
        // The same request again must not charge again: 650 mushrooms are gone after both, not
        // 1300.
        Do(new DungeonStartRequest(Run.DungeonType, true));
        Assert.Equal((mushrooms - 650, true, DungeonStatus.Decision), (Purse.Mushrooms, Run.IsUltimate, Run.Status));
        Assert.Equal((Run.DotLifeMax, Run.DotLifeMax), (Run.PlayerHealth, Run.PlayerHealthMax));
        Assert.Equal([25, 50, 75, 100], Run.Floors.Select(floor => floor.EndRoom));
        Assert.All(Run.Floors, floor => Assert.Equal(2, floor.Extra.Count(extra => extra is { StepType: Special_Merchant, HasBeenVisited: false })));
    }

    [Fact]
    public void An_answer_tells_what_its_own_turn_has_changed()
    {
        Start();
        foreach (var (word, number) in new[] { ("runluck", GoodLuck), ("runkeys", 3), ("runbuff", 3), ("runbuff", 101), ("runbuff", 105) }) Bless(word, number);
        Bless("rundoor", (int)DoorLocked);
        Bless("runtrap", (int)DungeonTrap.Hammer);
        EnterRoom(DungeonStep.Monster);
        // The locked door took two of the three keys, hence KeysLast 3 and Keys 1, and its hammer
        // cost life.
        Assert.Equal((3, 1, DungeonTrap.Hammer, true), (Run.KeysLast, Run.Keys, Run.DoorTrap[0], Run.HealthDiff < 0));

        Choose(MonsterFight);
        Assert.Equal([DungeonBuffType.Masquerade], Run.UsedBuffs);
        Assert.Equal([DungeonBuffType.BrokenArmor], Run.UsedDebuffs);
        Choose(ItemCollect);
        // Collecting a key lifts Keys from 1 to 2. Life did not change in this turn, so the
        // difference shown after the hammer must be gone.
        Assert.Equal((ItemType.Key, 1, 2, false), (Run.LootItem!.Type, Run.LootItem.AttributeValues[0], Run.Keys, Run.HasHealthDiff));
        Choose(Proceed, Proceed);
        Assert.Equal((DungeonStatus.Decision, 1, 2), (Run.Status, Run.Room, Run.KeysLast));
        // One finished room takes one from each mishap's duration, 4 to 3 and 5 to 4, while an
        // empty place reads as zeros.
        Assert.Equal([(4, 3, 30), (5, 4, 0), (0, 0, 0)], Run.Debuffs.Select(mishap => (mishap.OriginalDuration, mishap.Duration, mishap.Power)));
        Assert.Equal(1, Hero.Tally.Of(TaskType.InteractiveDungeonFight));
    }

    [Fact]
    public void Doors_refuse_who_cannot_pay_and_charge_what_the_client_shows()
    {
        Start();
        foreach (var door in new[] { Blocked, DoorLocked, HungryDoorSouls })
        {
            Bless("rundoor", (int)door);
            Assert.NotEmpty(Refusal(new DungeonInteractRequest(GoLeft)));
        }
        // The door is still the hungry one from the last round of the loop, so only the souls were
        // lacking. Room 1 afterwards shows that the three refusals moved him nowhere.
        Bless("souls", 1000);
        Choose(GoLeft);
        Assert.Equal((1, 10), (Run.Room, Purse.Souls));

        Bless("runluck", GoodLuck);
        Bless("rundoor", (int)WheelOfFortuneDoor);
        Choose(GoLeft);
        Assert.Equal((RewardType.Mushrooms, 1), Run.Reward);
    }

    [Fact]
    public void A_deposit_and_the_well_hand_over_at_the_second_step()
    {
        Start();
        long arcane = Purse.Arcane;
        EnterRoom(Special_Arcane);
        Choose(SpecialUse, ItemCollect);
        // The amount on the loot item must be the very amount that reached the purse.
        Assert.Equal((20L, Purse.Arcane - arcane), (Run.LootItem!.Index, (long)Run.LootItem.AttributeValues[0]));

        while (!Hero.Bags.IsFull) Find(ItemType.Ring);
        // The backpack was filled first, so that the well's potion finds no slot and collecting it
        // is refused.
        EnterRoom(Special_Wishing_Well, variant: 1);
        Choose(SpecialUse);
        Assert.Equal("need a free slot", Refusal(new DungeonInteractRequest(ItemCollect)));
        Do(Move(DragDropArea.Backpack, 1, DragDropArea.WeaponShop));
        // Read after the move to the shop, so that whatever the shop pays stays out of the
        // comparison and only the well is measured.
        long coins = Purse.Coins;
        Choose(SpecialUse, ItemCollect);
        Assert.Equal((true, coins), (Backpack[0].IsPotion, Purse.Coins));
    }

    [Fact]
    public void Merchants_trade_in_keys_and_reroll_for_a_mushroom()
    {
        Start();
        EnterRoom(Special_DebuffMerchant);
        var mishap = Run.MerchantItems[1];
        Do(new DungeonDebuffMerchantBuyRequest(mishap.Type, mishap.KeyPrice));
        // This merchant pays instead of charging: taking the mishap leaves a hero who had no keys
        // with KeyPrice of them.
        Assert.Equal((mishap.KeyPrice, mishap.Type, mishap.Duration), (Run.Keys, Run.Debuffs[0].Type, Run.Debuffs[0].Duration));

        EnterRoom(Special_Merchant);
        var former = Run.MerchantItems.Select(offer => offer.Type).ToArray();
        long mushrooms = Purse.Mushrooms;
        Choose(MerchantReroll);
        var offer = Run.MerchantItems[0];
        Assert.Equal((mushrooms - 1, false), (Purse.Mushrooms, former.Contains(offer.Type)));
        // One key short, then exactly enough. Between the two, an offer of KeyPrice - 1 is refused
        // although he has that many keys, because the price sent must match the one shown.
        Bless("runkeys", offer.KeyPrice - 1);
        Assert.Equal("need more keys", Refusal(new DungeonMerchantBuyRequest(offer.Type, offer.KeyPrice)));
        Assert.NotEmpty(Refusal(new DungeonMerchantBuyRequest(offer.Type, offer.KeyPrice - 1)));
        Bless("runkeys", offer.KeyPrice);
        Do(new DungeonMerchantBuyRequest(offer.Type, offer.KeyPrice));
        Assert.Equal((0, offer.Type, DungeonStatus.RoomCompleted), (Run.Keys, Run.LatestBuffType, Run.Status));
    }

    [Fact]
    public void A_boss_leaves_an_epic_and_then_a_gem()
    {
        Start();
        BeatBoss(room: 25);
        Assert.Equal([Boss, LootItem, LootGemOfFate], Run.StepType);
        Assert.True(Assert.Single(Run.PendingItemRewards).Item.IsEpic);
        var gem = Run.OfferedGemsOfFate[2];
        Do(new DungeonSelectGemOfFateRequest(gem.Type));
        // One gem may be taken from an offer, so a second choice is refused.
        Assert.NotEmpty(Refusal(new DungeonSelectGemOfFateRequest(Run.OfferedGemsOfFate[0].Type)));
        // The epic still lies among the pending rewards, and Proceed is barred until it has been
        // moved.
        Assert.Equal("rewards are waiting", Refusal(new DungeonInteractRequest(Proceed)));

        MovePending(DragDropArea.WeaponShop);
        Choose(Proceed);
        // A reward that was moved stays listed with slot -1 until the next room is entered, which
        // empties the list.
        Assert.Equal((gem, 1, -1), (Run.GemsOfFate[0], Run.Level, Run.PendingItemRewards[0].SlotIndex));
        EnterRoom(Empty);
        Assert.Empty(Run.PendingItemRewards);
    }

    [Fact]
    public void After_a_fall_life_comes_back_by_waiting_or_for_mushrooms()
    {
        Start();
        Bless("runroom", 25);
        Fall();
        // Going through the door from room 25 leads to 26, which is already on the second floor,
        // and Level counts from 0.
        Assert.Equal((DungeonStatus.Dead, 26, 1, 1, 0f), (Run.Status, Run.VisualRoom, Run.Level, Run.Attempts, Run.DotLifePercent));
        Assert.Equal("need more life", Refusal(new DungeonStartRequest(Run.DungeonType, false)));

        long mushrooms = Purse.Mushrooms;
        Do(new DungeonGetLifeRequest(Run.DungeonType, IADungeonGetLifeType.LifePartial, 10));
        Do(new DungeonStartRequest(Run.DungeonType, false));
        // He resumes in room 25, the one before his fall, while RunRoomPrev keeps the 26. The 10
        // mushrooms bought a fifth of his life.
        Assert.Equal((DungeonStatus.Decision, 25, 26, mushrooms - 10), (Run.Status, Run.Room, Run.RunRoomPrev, Purse.Mushrooms));
        Assert.Equal(0.2, (double)Run.PlayerHealth / Run.PlayerHealthMax, precision: 2);

        Fall();
        Bless("time", 12 * Hour);
        // After 12 hours of waiting a full life costs 24. An offer of 23 is too low, while 48 is
        // accepted and only 24 of it is taken, as the purse shows below.
        Assert.NotEmpty(Refusal(new DungeonGetLifeRequest(Run.DungeonType, IADungeonGetLifeType.LifeFull, 23)));
        Do(new DungeonGetLifeRequest(Run.DungeonType, IADungeonGetLifeType.LifeFull, 48));
        Do(new DungeonStartRequest(Run.DungeonType, false));
        Assert.Equal((mushrooms - 10 - 24, Run.PlayerHealthMax), (Purse.Mushrooms, Run.PlayerHealth));
    }

    [Theory]
    [InlineData(IADungeonType.MMO, Class.Assassin, 108)]
    [InlineData(IADungeonType.Holiday, Class.Berserker, 111)]
    public void Four_ultimate_runs_fill_a_chapter_of_the_album_with_what_he_can_wear_first(IADungeonType theme, Class own, int set)
    {
        Start(theme, isUltimate: true, own: own);
        var found = new List<Item>();
        for (int run = 1; run <= 4; run++)
        {
            // In the first round this repeats the request from Start, which changes nothing in a
            // run under way; from the second on it opens a new run.
            Do(new DungeonStartRequest(theme, true));
            BeatBoss(room: 100);
            Choose(Proceed);
            Assert.Equal((DungeonStatus.DungeonCompleted, true, run), (Run.Status, Run.LegendariesToClaim, Run.CompleteRuns));
            found.AddRange(Run.PendingItemRewards.Select(reward => reward.Item));
            // The first run's items are kept to check that his class can wear them; later ones are
            // sold, but found still holds them for the check of the set. Three items a run make
            // the 12 below.
            MovePending(run == 1 ? DragDropArea.Backpack : DragDropArea.WeaponShop);
        }
        Assert.All(found, item => Assert.Equal(set, item.Index));
        Assert.All(Backpack[..3], item => Assert.True(item.IsLegendary && item.IsEquippableByClass(own)));
        Assert.Equal(12, AchievementRules.Of(AchievementType.LivingLegend)!(Hero));
        Assert.Equal((12, 4), (Hero.Tally.Of(TaskType.EarnLegendaryNormal), Hero.Tally.Of(TaskType.InteractiveDungeonRuns)));
    }

    [Theory]
    [InlineData(IADungeonType.Wizard, 55)]
    [InlineData(IADungeonType.Birthday, 97)]
    public void Two_themes_end_with_an_egg(IADungeonType theme, int pet)
    {
        Start(theme, level: 100);
        // The nest is opened and its unlock taken before the boss falls, so the run is ended by a
        // hero who already has one.
        Bless("feature", (int)UnlockType.PetNest);
        Hero.Unlocks.Take(UnlockType.PetNest);
        BeatBoss(room: 100);
        Choose(Proceed);
        Assert.Contains(new Unlock(UnlockType.Pet, pet), Hero.Unlocks.Waiting);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(100, true)]
    public void Legendary_items_in_the_album_bring_legendary_gems_into_the_mine(int albumPercent, bool areFound)
    {
        EnterRich(level: 66);
        Bless("album", albumPercent);
        // The digs are lazy: Any stops at the first legendary gem, so all hundred are made only
        // when none turns up.
        var gems = Enumerable.Range(0, 100).Select(_ => FortressGemstoneFinished.Dig(Hero));
        Assert.Equal(areFound, gems.Any(gem => gem.Index == Gems.Legendary));
    }

    [Fact]
    public void A_run_can_be_finished_in_the_grace_period_and_what_is_left_comes_by_post()
    {
        Start();
        // In this state a run already begun can be finished, but a new one is refused as closed,
        // even after the old one is complete.
        Bless("legendary", 3);
        Assert.True(Run.CanFinishLastRun);
        BeatBoss(room: 100);
        Choose(Proceed);
        var prize = Run.PendingItemRewards[0].Item;
        Assert.Equal(Closed, Refusal(new DungeonStartRequest(Run.DungeonType, false)));

        // Past the grace period even Proceed is refused, and the prize left behind has become the
        // single item of a single parcel.
        Bless("time", 49 * Hour);
        Assert.Equal(Closed, Refusal(new DungeonInteractRequest(Proceed)));
        Assert.Equal(prize.Identifier, Hero.Mail.Parcels.Single().Items.Single().Identifier);

        Bless("runtheme", (int)IADungeonType.Treat);
        // Each theme keeps its own run: Treat still reads as completed with nothing left to
        // collect, while a theme never played reads as None.
        Assert.Equal((DungeonStatus.DungeonCompleted, 0, true), (Run.Status, Run.Room, Run.AllItemsCollected));
        Bless("runtheme", (int)IADungeonType.Vevuzu);
        Assert.Equal((DungeonStatus.None, 0), (Run.Status, Run.CompleteRuns));
    }

    [Fact]
    public void A_refusal_reads_the_room_back_from_the_store_unchanged()
    {
        Start();
        Bless("runbuff", (int)DungeonBuffType.Greed);
        EnterRoom(Empty);
        Choose(Proceed, Proceed);
        EnterRoom(Special_Auction);
        Choose(SpecialUse);
        // Noted before the refusal, so that the item collected after it can be compared. Had the
        // refusal rolled the room anew, the identifier would differ.
        var prize = Hero.Run.Descent.Step!.Items[0];
        Assert.NotEmpty(Refusal(new DungeonInteractRequest(MerchantReroll)));
        Choose(ItemCollect);
        Assert.Equal((prize.Identifier, 5), (Run.PendingItemRewards[0].Item.Identifier, Run.Buffs[0].Duration));
    }
}
