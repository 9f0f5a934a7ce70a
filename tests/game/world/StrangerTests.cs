/*
 * Checks the strangers who people the world, and a hero beside them, from two sides. The client's
 * model shows what requests have brought, while Hero and Population reach into the world itself.
 * Bless also polls, so the client is up to date after it; Change does not, and a test that needs
 * the client to know must poll. Duels use a random source with a fixed seed, so that their shares
 * of wins repeat.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class StrangerTests : WithHero
{
    /// <summary>
    /// Kept from its first use in a test, which must come after Enter, since it is reached through
    /// the hero.
    /// </summary>
    Population Population => field ??= Hero.Realm.Population(Hero.World);

    static Player LookAt(long id)
    {
        Do(new PlayerLookAtRequest(id.ToString(CultureInfo.InvariantCulture)));
        return Model.Players.CurrentPlayer!;
    }

    [Fact]
    public void A_stranger_is_whole_and_fights_as_his_sheet_adds_up()
    {
        Enter();
        var seen = Enumerable.Range(1, 80).Select(id => LookAt(id)).ToArray();
        foreach (var player in seen)
        {
            var fighter = Population.Find((int)player.ID)!.Fighter;
            // The client adds up the sheet from its parts, the world fights with a finished
            // number; both must agree for each attribute.
            for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++)
                Assert.Equal(player.Basis(type) + player.EquipmentBonus(type, true) + player.ClassBonus(type) + player.PotionBonus(type)
                    + player.PetBonus(type),
                    fighter.Attribute[(int)type]);
            Assert.Equal((player.LifeBarValue, player.Stats.Armor, 1), (fighter.Life, fighter.Armor, player.OriginServerID));
            Assert.InRange(player.XP, 0, player.XPNext - 1);
            Assert.Equal(player.Level >= 10, player.HasScrapbookLibrary);
        }
        Predicate<Player>[] marks =
        [
            player => player.HasMount, player => player.ShowFrame, player => player.Description != "", player => player.Potions[0] != null,
            player => player.Inventory.ItemsEquipped.Any(item => item.HasGem), player => player.Inventory.ItemsEquipped.Any(item => item.IsEnchanted),
        ];
        // Each mark must be seen on at least one of the 80 and be missing on at least one, so a
        // mark that all or none bear fails.
        Assert.All(marks, mark => Assert.InRange(Array.FindAll(seen, mark).Length, 1, seen.Length - 1));
    }

    [Theory]
    [InlineData(10, 49)]
    [InlineData(50, 104)]
    [InlineData(105, 300)]
    public void With_all_they_wear_strangers_are_a_match_for_a_typical_hero(int lowest, int highest)
    {
        Enter();
        var random = new Random(1);
        var strangers = Enumerable.Range(1, Population.Strangers).Select(id => Population.Find(id)!).Where(one => one.Level >= lowest && one.Level <= highest);
        // The typical hero stands on the left, so the share is his: he wins 40 to 80 of 100 duels,
        // one against each stranger. A range of levels without strangers fails too, as an average
        // of nothing throws.
        Assert.InRange(strangers.Average(one => new Duel(Foes.Typical(one.Class, one.Level), one.Fighter, random).LeftWon ? 1 : 0), 0.4, 0.8);
    }

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Mage)]
    [InlineData(Class.Scout)]
    [InlineData(Class.Warlock)]
    public void A_newcomer_who_has_only_bought_a_weapon_mostly_wins_his_first_arena_fight(Class own)
    {
        Enter(own);
        Change(me => me.Expeditions.TutorialProgress = 1);
        // The experience of levels 1 and 2 together lifts a new hero to level 3, which the wares
        // below confirm.
        Change(me => me.Character.Learn(Balance.ExperienceFor(1) + Balance.ExperienceFor(2)));
        // The move below names the ware that the client has in the slot, so the client must first
        // learn of the new level.
        Do(new PollRequest());
        Assert.All(Model.WeaponShop.Items, ware => Assert.Equal(3, ware.ItemQualityLevel));
        Do(Move(DragDropArea.WeaponShop, 1, DragDropArea.Inventory, WeaponSlot));

        var random = new Random(1);
        // Twenty searches give enough opponents for a share; those of one search would leave it to
        // chance.
        var offered = Enumerable.Range(0, 20).SelectMany(_ =>
        {
            Change(me => me.Arena.FindEnemies());
            return Hero.Arena.Enemies;
        });
        Assert.InRange(offered.Average(id => new Duel(Hero.Fighter, Population.Find(id)!.Fighter, random).LeftWon ? 1 : 0), 0.7, 1);
    }

    [Fact]
    public void Looking_at_oneself_changes_nothing()
    {
        EnterRich(40);
        // From here to the description, each thing on the sheet gets a value of its own, so that
        // one lost in the answer would show.
        Do(new UnlockFeatureRequest(new Unlock(UnlockType.ScrapbookLibrary, 1)));
        Bless("frame", (long)FrameType.Gold);
        Do(new PlayerSetActiveFrameRequest(FrameType.Gold));
        Do(new PlayerMountBuyRequest(2));
        Bless("potion", 4);
        Use();
        Do(new PlayerSetDescriptionRequest(new string('a', 1499) + "/"));
        // A tuple of values, so the two sheets are compared by content and not as objects.
        object before = Sheet();
        LookAt(Own.ID);
        Assert.Equal(before, Sheet());

        static object Sheet() =>
            (Own.Scrapbook, Own.ActiveFrame, Own.SpecialFlags, Own.Mount, Own.Potions[0]!.Time, Own.OriginServerID,
                Own.Description, Own.XPNext, Own.LifeBarValue);
    }

    /// <summary>The chat completes names in small letters.</summary>
    [Fact]
    public void Whoever_is_named_in_small_letters_is_found()
    {
        Enter();
        string told = "";
        // Either callback ends the waiting below, so a name that is not found fails the comparison
        // instead of hanging.
        new SetFriendStatusCommand(FriendStatus.Friend, Population.Find(7)!.Name.ToLowerInvariant(), () => told = "friend", () => told = "nobody").Execute();
        while (told == "") Main.Frame(0.04);
        Assert.Equal("friend", told);
    }

    [Fact]
    public void After_an_absence_six_strangers_have_attacked_and_honour_has_only_changed_hands()
    {
        EnterRich(40);
        long honor = Own.Honor;
        Bless("day", 60);
        var attacks = Hero.Mail.Fights.Where(fight => fight.Type == FightType.PVP).ToArray();
        Assert.Equal(6, attacks.Length);
        Assert.All(attacks, attack => Assert.InRange(attack.Date, Hero.Realm.Now - 5 * 86_400, Hero.Realm.Now));
        // Compared as sets: whoever had attacked twice would count once.
        Assert.Equal(attacks.Select(attack => (int)attack.EnemyID).ToHashSet(), Population.Records.Touched.Keys.ToHashSet());
        // A record holds the change of a stranger's honour, not its total. If the hero falls from
        // 1000 to 940, the records must add up to 60.
        Assert.Equal(honor, Own.Honor + Population.Records.Touched.Values.Sum(record => record.Honor));
    }

    [Fact]
    public void A_stranger_keeps_his_rank_by_the_honour_that_is_stored()
    {
        Enter();
        var last = Population.Find(Population.Ranks(900, 900).Single().Name)!;
        var ledger = Hero.Realm.Ledger;
        Population.AddHonor(last, 1_000_000);
        Assert.Equal(last.Name, Population.Ranks(1, 1).Single().Name);
        // Taking back the stored honour must also take back the rank, so no order from before the
        // undoing may be used.
        ledger.Undo();
        Assert.Equal(last.Name, Population.Ranks(900, 900).Single().Name);
    }

    [Fact]
    public void The_rank_of_the_pets_is_the_one_in_their_hall_of_fame()
    {
        Enter();
        Bless("hatch", 1);
        // Puts the first hero's pets far ahead, so that Bob's rank has to count another player and
        // not only strangers.
        Change(me => me.Pets.Honor = 1_000_000);
        Create(name: "Bob");
        Login("Bob");
        Bless("hatch", 1);
        Do(new PetsGetHallOfFameRequest { Name = "Bob" });
        // The left rank comes from the list that was asked for, the right one from Bob's own pets.
        Assert.Equal(Model.Ranking.Pets.GetRank("Bob")!.Rank, Model.Pets.Own!.Rank);
    }
}
