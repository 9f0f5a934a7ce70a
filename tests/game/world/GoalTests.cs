/*
 * Brings a hero to the limits of what the world allows and checks that each bonus, achievement and
 * frame can really be had. Most of it is set directly on the Hero within Change, because playing
 * there would take far too long; Bless covers what has a word of its own. Each bonus is a pair of
 * functions, one that grants it and one that measures its effect. For the achievements a year is
 * run through day by day, after GoToTheLimits has prepared everything once.
 */
using KestroGames.Content;
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Nothing that the game promises lies beyond what it allows.</summary>
public class GoalTests : WithHero
{
    /// <summary>
    /// The number is a sample amount for measuring bonuses and a count that is meant to exceed what
    /// achievements ask for.
    /// </summary>
    const int Plenty = 1000, Year = 366;

    /// <summary>Whatever betters a hero beside what he wears and drinks, and what he must notice of it.</summary>
    static readonly Dictionary<string, (Action<Hero> Gain, Func<Hero, long> Feel)> bonuses = new()
    {
        ["album"] = (me => Bless(me, "album", 50), me => me.ExperienceFor(Plenty)),
        ["achievements"] = (me => Bless(me, "achieve", 0), me => me.Fighter.Attribute[0]),
        ["pets"] = (me => Array.Fill(me.Pets.Levels, 100), me => me.Fighter.Attribute[0]),
        ["portal"] = (me => me.Dungeons.SetFloorsWon(Dungeon.Portal, Dungeon.Portal.Floors), me => me.Fighter.Life),
        ["tower"] = (me => me.Dungeons.SetFloorsWon(Dungeon.Tower, Dungeon.Tower.Floors), me => me.CoinsFor(Plenty)),
        ["gladiator"] = (me => me.Underworld.SetLevel(UnderworldBuildingType.GladiatorTrainer, 10), me => me.Fighter.CriticalBonus),
        ["guild's treasure"] = (me => Bless(me, "guildskill", 1000), me => me.CoinsFor(Plenty)),
        ["guild's instructor"] = (me => Bless(me, "guildskill", 1000), me => me.ExperienceFor(Plenty)),
        ["guild's portal"] = (me => Bless(me, "guildportal", 40), me => me.Fighter.DamageBonus),
    };

    /// <summary>
    /// The test cases are the keys of the dictionary, so a new entry there is tested without
    /// further work.
    /// </summary>
    public static TheoryData<string> Sources => [.. bonuses.Keys];

    [Theory]
    [MemberData(nameof(Sources))]
    public void Every_bonus_acts(string source)
    {
        Enter();
        Bless("level", 150);
        // Without a guild the words that improve its skills and its portal would have nothing to
        // act on.
        Bless("guild", 1);
        Change(me =>
        {
            var (gain, feel) = bonuses[source];
            // Measured before the gain and within the same Change, so that nothing but the gain
            // lies between the two values.
            long before = feel(me);
            gain(me);
            Assert.True(feel(me) > before, $"{source}: {before} before, {feel(me)} after");
        });
    }

    /// <summary>
    /// Gives the blessing to a hero already at hand, inside a Change, and fails if the word is not
    /// accepted.
    /// </summary>
    static void Bless(Hero me, string word, long number) => Assert.True(me.Realm.Blessings.Give(me, word, number));

    [Fact]
    public void Who_has_gone_as_far_as_everything_goes_earns_every_achievement_within_a_year()
    {
        Enter();
        foreach (var (word, number) in new[] { ("level", 700), ("album", 100), ("scrolls", 9), ("companions", 0), ("hatch", 20), ("guild", 1), ("runes", 160) })
            Bless(word, number);
        Change(GoToTheLimits);
        // In the evening somebody plays before an audience.
        Bless("time", 7 * Balance.Hour);
        // Shrinks as the year goes by. An achievement counts once its target was reached on some
        // day, so they need not all be fulfilled at the same time.
        var missing = PracticeWorld.Achievements.All.ToHashSet();
        for (int day = 1; day <= Year; day++)
        {
            Change(me =>
            {
                me.Unlocks.Waiting.Clear();
                me.Underworld.CountStock();
                // Happens once, on day 183. Until then he wears everything, afterwards nothing, so
                // achievements that exclude each other get their time.
                if (day == Year / 2) LiveNaked(me);
                me.LoginCalendar.Opened = me.LoginCalendar.Doors.Count();
                me.LoginCalendar.NextDate = long.MaxValue;
                // Set anew each day, so that achievements which look at a single day find every
                // deed done twenty times.
                foreach (var deed in Enum.GetValues<TaskType>()) me.Achievements.Today[deed] = 20;
                // A target of 0 is raised to 1, or such an achievement would count as earned with
                // no progress at all.
                missing.RemoveWhere(type => me.Achievements.ProgressOf(type) >= Math.Max(1, AchievementTables.GetTarget(type)));
            });
            World.Control.Bless("time", Balance.Day);
        }
        Assert.Empty(missing);
    }

    /// <summary>What is merely counted has none.</summary>
    static void GoToTheLimits(Hero me)
    {
        Array.Fill(me.Character.Attribute, 10_000);
        // One day longer than the year, so the mount does not run out while the days are counted.
        me.Character.Lease(StableMounts.Tiers.Max(mount => mount.Tier), (Year + 1) * Balance.Day);
        me.Toilet.Aura = Varnquist.Models.Tavern.AuraMaxLevel;
        me.Achievements.NoteLogin("telephone, android");
        foreach (var type in PracticeWorld.Achievements.All) me.Achievements.Count(type, Plenty);
        foreach (var deed in Enum.GetValues<TaskType>()) me.Tally.Sums[deed] = Plenty;
        // Every dungeon that needs a key is marked as found and won up to its last floor.
        foreach (var key in DungeonKeys.All)
        {
            me.Unlocks.Found.Add(key.Opens.Key);
            me.Dungeons.SetFloorsWon(key.Opens, key.Opens.Floors);
        }
        // Each is first added to what is waiting and then taken, the two steps by which a feature
        // opens.
        foreach (var type in new[] { UnlockType.HolyGrail, UnlockType.WheelOfFortune, UnlockType.Underworld })
        {
            me.Unlocks.Add(type);
            me.Unlocks.Take(type);
        }

        // The enumeration also has values outside 1 to Buildings; these have no level to set and
        // are passed over.
        foreach (var building in Enum.GetValues<BuildingType>().Where(type => (int)type is > 0 and <= FortressBalance.Buildings))
            me.Fortress.SetLevel(building, FortressBalance.TopLevelOf(building));
        foreach (var building in Enum.GetValues<UnderworldBuildingType>().Where(type => (int)type is > 0 and <= UnderworldBalance.Buildings))
            me.Underworld.SetLevel(building, UnderworldBalance.TopLevelOf(building));
        me.Fortress.BattleHonor = me.Character.Honor = 1_000_000;
        // The stores are filled to the brim only now, after the buildings have got their final
        // levels.
        me.Purse.Wood = me.Fortress.WoodRoom;
        me.Purse.Stone = me.Fortress.StoneRoom;
        me.Purse.Souls = me.Underworld.SoulRoom;
        foreach (var business in me.Manager.Businesses) business.Level = Business.HighestLevel;
        Dress(me);
    }

    /// <summary>
    /// Puts an epic piece with all upgrades into every slot of the companions, the hero himself and
    /// a doll that is created in passing. The slot is the seed, so all of them get the same pieces
    /// in every run. Types and class are a warrior's throughout, even for the companions.
    /// </summary>
    static void Dress(Hero me)
    {
        foreach (var worn in me.Companions.Worn.Append(me.Bags.Worn).Append(me.Bags.Doll = new Item?[Bags.WornSlots]))
        {
            for (int slot = 0; slot < Bags.WornSlots; slot++)
            {
                var type = Bags.WornType(slot, Class.Warrior);
                worn[slot] = Forge.Make(new Random(slot), type, Class.Warrior, me.Character.Level, Forge.Epic);
                worn[slot]!.UpgradeLevel = Blacksmith.MaxUpgradeLevel;
            }
        }
    }

    /// <summary>
    /// Takes off what he wears himself and fills the backpack with epics; companions and doll stay
    /// dressed.
    /// </summary>
    static void LiveNaked(Hero me)
    {
        Array.Clear(me.Bags.Worn);
        for (int slot = 0; slot < me.Bags.Backpack.Length; slot++) me.Bags.Backpack[slot] = me.Loot.Epic();
    }

    /// <summary>
    /// Collects the frames from their various sources: a purchase, an account with a stream user, a
    /// pack, the prizes of a siege and a vacation. The last line lists those still lacking, so a
    /// failure names them.
    /// </summary>
    [Fact]
    public void Every_frame_can_be_won()
    {
        Enter();
        Bless("mushrooms", 10_000);
        Do(new PlayerGoldFrameBuyRequest());
        Change(me =>
        {
            // The ledger is looked up by account name, so the hero must bear the name whose entry
            // is changed next.
            me.Character.Account = "ann";
            me.Realm.Ledger.Part<Account>("ann").HasStreamUser = true;
            me.Custom.Take(Wares.PacksOf(SpecialEvent.SummerSale)[^1]);
            foreach (int rank in new[] { 1, 2, 4 }) me.Give(SiegeBrackets.World.PrizesOf(rank));
        });
        Bless("timemachine", 1000);
        Do(new VacationStartRequest());
        // The vacation has to last a while before the login that ends the sequence.
        Bless("time", 3 * Balance.Day);
        Login();
        Assert.Equal(Enum.GetValues<FrameType>().Where(frame => frame != FrameType.None && !Own.HasFrame(frame)), []);
    }
}
