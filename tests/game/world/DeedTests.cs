/*
 * Plays commands through the client and then checks what the hero's records in the world say about
 * them. Do and Refusal send a request and leave their answer in Model, whereas World.Control.With
 * and Change reach the hero directly. What Change alters shows in Model after a later answer, so a
 * poll or another request often follows it. EnterStrong gives most of the tests a hero who wins
 * and can pay, and Quest runs one adventure without any waiting.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>What commands report, and what comes of it: tallies, the album, finds, the log.</summary>
public class DeedTests : WorldClient
{
    long Tally(TaskType task) => World.Control.With(me => me.Tally.Of(task));

    /// <summary>
    /// The huge attributes make his fights foregone, so the tests can count on victories. The
    /// closing poll brings the blessed level, the gold and the attributes into Model before a test
    /// reads prices or unlocks from it.
    /// </summary>
    void EnterStrong()
    {
        Enter();
        World.Control.Bless("level", 40);
        World.Control.Bless("gold", 10_000_000);
        Change(me => Array.Fill(me.Character.Attribute, 100_000));
        Do(new PollRequest());
    }

    /// <summary>
    /// Takes the first offer and pays to skip the way, so no clock has to move. The answer to the
    /// finish is returned because it carries the fight, whose raw rounds the log test compares
    /// later.
    /// </summary>
    static Response Quest()
    {
        Do(new PlayerAdventureStartRequest(1, true));
        return Do(new PlayerAdventureFinishedRequest(SkipFlag.Paid));
    }

    [Fact]
    public void Commands_report_what_was_done_and_refused_ones_nothing()
    {
        EnterStrong();
        // Read before the adventure runs, because its place and duration are needed for the
        // comparison afterwards.
        var quest = World.Control.With(me => me.Tavern.Quests[0]);
        Quest();
        // Places count from 1, so place 1 is tallied under AdventureLocationID1 itself and place 3
        // two values further.
        Assert.Equal((1, 1), (Tally(TaskType.SkipAdventures), Tally(TaskType.AdventureLocationID1 + quest.Place - 1)));
        // Compares crosswise: the thirst used equals the quest's duration, and all experience so
        // far came from the adventure.
        Assert.Equal((quest.Duration, Tally(TaskType.EarnXpNormal)), (Tally(TaskType.UseThirstNormal), Tally(TaskType.EarnXPAdventure)));
        Assert.InRange(Tally(TaskType.EarnGoldNormal), 1, 10_000_000);

        Do(new PlayerAttributeIncreaseRequest(4));
        // Takes away exactly what the client shows, which leaves the purse at zero. The second
        // purchase is then refused, and the tallies below must still say one.
        World.Control.Bless("gold", -Model.Ressources.Coins);
        Assert.Equal("need more gold", Refusal(new PlayerAttributeIncreaseRequest(4)));
        Assert.Equal((1, 1, 0), (Tally(TaskType.AttributeConst), Tally(TaskType.AttributeNormal), Tally(TaskType.AttributeLuck)));
    }

    [Fact]
    public void The_album_notes_beaten_monsters_and_what_beaten_heroes_wear()
    {
        EnterStrong();
        Do(new UnlockFeatureRequest(new Unlock(UnlockType.ScrapbookLibrary, 1)));
        // Both opponents are noted before they are fought, since the album is later checked
        // against this monster and this hero's equipment.
        var (monster, enemy) = World.Control.With(me => (me.Tavern.Quests[0].Monster, me.Realm.Population(me.World).Find(me.Arena.Enemies[0])!));
        Quest();
        Do(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None));
        // These reports reach the hero without any fight or loot, so the album must learn from the
        // report alone.
        Change(me => me.Report(new MonsterBeaten(1180)));
        Change(me => me.Report(new ItemGained(new Item(ItemType.Ring, 103, 0, 0, new int[3], new int[3]))));
        Do(new PlayerPollScrapbookRequest());

        var album = Model.Scrapbooks;
        var monsters = Enumerable.Range(0, 800).Where(place => album.FoundCollectionThings![place]).Select(MonsterScrapbookVolume.GetMonsterID);
        // The order counts too: the album's places are walked upwards, and the quest's monster has
        // to come before 1180. The arena opponent adds no monster.
        Assert.Equal([monster, 1180], monsters);
        Assert.All(enemy.Worn.OfType<Item>(), item => Assert.Contains(item.Identifier, Scrapbooks.FoundItems));
        Assert.Contains(new ItemIdentifier(ItemType.Ring, 103, 1, Class.Warrior), Scrapbooks.FoundItems);
        Assert.Equal((album.CollectionFound, 1), (Model.Players.Own.ScrapbookCollectionAmount, album.LegendaryFound));
        Assert.Equal((1, 1), (Tally(TaskType.ArenaFightWin), Tally(TaskType.EarnLegendaryNormal)));
    }

    [Theory]
    [InlineData(50)]
    [InlineData(100)]
    public void A_word_fills_the_album(int percent)
    {
        Enter();
        World.Control.Bless("album", percent);
        Do(new PlayerPollScrapbookRequest());
        Assert.Equal(percent, Model.Scrapbooks.CollectionPercentage, tolerance: 0.2);
        // At 100 the legendary share must be exact, while at 50 anything from 35 to 65 will do.
        Assert.Equal(percent, Model.Scrapbooks.LegendaryPercent, tolerance: percent == 100 ? 0 : 15);
    }

    [Fact]
    public void A_find_stands_before_what_was_waiting_and_an_adventure_has_only_one()
    {
        EnterStrong();
        Change(me =>
        {
            var finds = Finds.After(me, new AdventureWon(Place: 1, Experience: 0));
            // An adventure takes one unlock: after the doll is accepted, the pet nest is refused.
            // The scrapbook is refused even before that; it is the unlock which the album test
            // redeems straight after EnterStrong.
            Assert.Equal([false, true, false], [finds.TryAdd(UnlockType.ScrapbookLibrary), finds.TryAdd(UnlockType.Doll), finds.TryAdd(UnlockType.PetNest)]);
            // Rewards are not bound by that limit. Fruit2 lands at index 1 of the fruits, and at
            // once.
            finds.Add(new Reward(RewardType.Fruit2, 3));
            Assert.Equal([0, 3, 0, 0, 0], me.Purse.Fruits);
        });
        Do(new PollRequest());
        Assert.Equal(UnlockType.Doll, Model.Players.Own.FeatureUnlocks[0].Type);
        Do(new UnlockFeatureRequest(Model.Players.Own.FeatureUnlocks[0]));
        Change(me => Assert.NotNull(me.Bags.Doll));
    }

    [Fact]
    public void The_log_keeps_the_last_hundred_fights_and_the_pinned_ones_with_their_replays()
    {
        EnterStrong();
        World.Control.Bless("mushrooms", 200);
        string rounds = Quest().Raw("fight");
        Quest();
        var (first, second) = World.Control.With(me => (me.Mail.Fights[0], me.Mail.Fights[1]));
        Change(me => me.Mail.Fights[0].IsPinned = true);
        // With the two quests before, this makes Capacity + 2 fights. The pinned one does not
        // count towards the limit, so Capacity + 1 remain, and the second fight is the one that
        // goes, along with its replay.
        for (int i = 0; i < Mail.Capacity; i++)
        {
            // Every quest uses up thirst, so it is refilled before each round.
            World.Control.Bless("thirst", 6000);
            Quest();
        }
        Change(me =>
        {
            Assert.Equal((Mail.Capacity + 1, first.ID), (me.Mail.Fights.Count, me.Mail.Fights[0].ID));
            Assert.Contains(("fight", Wire.Raw(rounds!)), me.Mail.ReplayOf(first));
            Assert.Empty(me.Mail.ReplayOf(second));
        });
    }

    [Fact]
    public void Who_attacked_while_the_player_was_away_stands_unread_in_the_log()
    {
        EnterStrong();
        Wait(2 * 86_400);
        Do(new PollRequest());
        var fights = World.Control.With(me => me.Mail.Fights);
        Assert.NotEmpty(fights);
        // The enemy must have a name, and it must not be the player's own.
        Assert.All(fights, fight => Assert.True(fight is { IsUnread: true, Won: true, Enemy: not ("" or Name) }));
    }

    [Fact]
    public void The_inbox_numbers_all_in_one_row_and_lets_go_of_what_is_old()
    {
        Enter();
        Do(new PlayerFriendSetRequest(17, FriendStatus.Ignore));
        Change(me =>
        {
            // A letter from an ignored sender is reported as posted but not kept: it takes no
            // number in the row checked below.
            Assert.True(me.Mail.Post(new Letter("Pest", "Hey", "Hey") { SenderID = 17 }));
            me.Mail.Reward(RewardMessageType.Coupon, [new(RewardType.Hourglass, 5)], [me.Bags.Worn[Inventory.WeaponIndex]!]);
            // Of 120 letters only Capacity are accepted. The guild's message after them still gets
            // in, so that limit does not hold for it.
            Assert.Equal(Mail.Capacity, Enumerable.Range(0, 120).Count(_ => me.Mail.Post(new Letter("Bob", "Hello", "Hello"))));
            Assert.True(me.Mail.Post(new Letter("admin", "3", "", MessageType.Guild)));
        });
        // A refusal has everything read from the store again.
        Refusal(new PlayerAdventureStopRequest());
        // The parcel has number 1 and the 101 letters have 2 to 102, so parcels and letters share
        // one counter.
        Change(me => Assert.Equal(Enumerable.Range(1, 102), me.Mail.Letters.Select(letter => (int)letter.ID).Prepend((int)me.Mail.Parcels[0].ID)));
        Change(me => Assert.Equal((new Reward(RewardType.Hourglass, 5), ItemType.Weapon), (me.Mail.Parcels[0].Rewards[0], me.Mail.Parcels[0].Items[0].Type)));
        Wait(15 * 86_400);
        Do(new PollRequest());
        // After fifteen days one of the 101 letters is gone, and the parcel is still there.
        Change(me => Assert.Equal((Mail.Capacity, 1), (me.Mail.Letters.Count, me.Mail.Parcels.Count)));
    }
}
