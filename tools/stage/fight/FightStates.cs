/*
 * Writes fights by hand into the client's model, opens the fight screen on them and stops at a
 * chosen frame. Quest, Duel and End pick the fighters and hand a text of rounds to Show, which
 * turns it into battle 77 with the help of Round, has it enriched and waits for the screen. At, or
 * End with its own times, then runs the clock to the moment of the picture. Nothing computes the
 * blows: lives, winner and rewards are all given, so they must agree with each other.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Moments of fights, each made for its picture.</summary>
static class FightStates
{
    /// <summary>
    /// The base of the IDs that Person gives: seed 3 makes 903. Monsters have negative IDs, so the
    /// two kinds cannot meet.
    /// </summary>
    const long Foe = 900;

    static readonly FaceData barnaby = new()
    {
        Mouth = 1,
        Hair = 1,
        HairColor = 1,
        Brows = 1,
        Eyes = 1,
        Beard = 2,
        Nose = 1,
        Ears = 2,
        Special = 1,
        Special2 = 1
    };

    /// <summary>The frames of 1/25 s until something shows.</summary>
    static void At(PlayedClient client, double frames)
    {
        // Counted from the moment Show has seen the fight screen visible: 20 frames are 0.8
        // seconds.
        client.Host.Run(seconds: frames / 25);
        client.IsMoment = true;
    }

    /// <summary>Several moments may follow each other in one client.</summary>
    static void Enter(PlayedClient client, Class own = Class.Warrior)
    {
        // In a client that is already connected the class is ignored here; the fighter's class
        // comes from Hero, so later moments can still show another one.
        if (!PlayedClient.Model.Server.IsConnected) client.Enter(own, level: 57).CloseDialogs();
    }

    /// <summary>
    /// The own side, under the player's real ID. Life sets both the maximum and the start, so the
    /// lives in the rounds should go down from it, 2600 unless told otherwise. Only the warrior and
    /// the paladin carry a shield, and both carry a warrior's.
    /// </summary>
    static Combatant Hero(Class own, long life = 2600) => new()
    {
        ID = PlayedClient.Model.Players.Own.ID, Name = PlayedClient.Name, Level = 57, Class = own, Race = Race.Human, Gender = Gender.Male, Portrait = barnaby,
        LifeMax = life, LifeStart = life,
        Strength = 226, Dexterity = 69, Intelligence = 53, Constitution = 208, Luck = 117, Weapon = WeaponOf(own),
        Shield = own is Class.Warrior or Class.Paladin ? new(ItemType.Shield, 4, 2, Class.Warrior) : null,
    };

    /// <summary>
    /// The item is made for the class whose weapons the fighter uses, which need not be his own.
    /// The class must have an entry in ClassValues.
    /// </summary>
    static Item WeaponOf(Class own) => new(ItemType.Weapon, 4, 3, ClassValues.Get(own)!.WeaponClass);

    /// <summary>
    /// The seed gives both the ID and the face. Seed 3 makes ID 903, mouth 3, hair 4, eyes 5 and
    /// hair color 3 % 5 + 1 = 4; the remainder keeps the color from 1 to 5. The life is 1620 for
    /// every person, and the rounds of a duel start from that.
    /// </summary>
    static Combatant Person(string name, Class own, Race race, Gender gender, int seed) => new()
    {
        ID = Foe + seed, Name = name, Level = 59, Class = own, Race = race, Gender = gender, LifeMax = 1620, LifeStart = 1620, Strength = 44, Dexterity = 70,
        Intelligence = 268, Constitution = 122, Luck = 143,
        Portrait = new()
        {
            Mouth = seed, Hair = seed + 1, HairColor = seed % 5
            + 1, Brows = seed, Eyes = seed + 2, Beard = seed, Nose = seed, Ears = 2, Special = 1, Special2 = seed
        }, Weapon = WeaponOf(own),
        Shield = own is Class.Warrior or Class.Paladin ? new(ItemType.Shield, 3, 4, Class.Warrior) : null,
    };

    /// <summary>
    /// A monster is known by its negative number, used as the ID and as the mouth of its portrait:
    /// 6 becomes -6 in both. Its weapon is a special one whose value is put in place of an item
    /// type.
    /// </summary>
    static Combatant Monster(int number, long life = 2710, FightSpecialWeapon weapon = FightSpecialWeapon.Claw) => new()
    {
        ID = -number, Name = "", Level = 58, Class = Class.Warrior, LifeMax = life, LifeStart = life, Strength = 240, Dexterity = 88, Intelligence = 31,
        Constitution = 190, Luck = 66,
        Portrait = new() { Mouth = -number }, Weapon = new((ItemType)weapon, 0, 0, Class.Warrior),
    };

    /// <param name="rounds">"h 0 0 2600 2300": attacker, action, reaction, his life, the other's.</param>
    static void Show(PlayedClient client, FightType type, Combatant left, Combatant right, string rounds, bool won = true,
        int place = 3, Action<Battle>? change = null)
    {
        var model = PlayedClient.Model;
        // A fight that is still open is left first. Otherwise its model would be reset while it is
        // shown, and the wait at the end would be met at once by the old screen.
        if (ScreenManager.Instance!.CurrentScreenType == ScreenType.Fight)
        {
            new OpenTownCommand().Execute();
            client.Host.Until(() => ScreenManager.Instance.CurrentScreen is TownScreen { Visible: true }, what: "the town");
        }
        // Without the reset, asking for battle 77 could hand back the one of an earlier moment
        // with its fights and fighters.
        model.Battles.ResetModel();
        var battle = model.Battles.GetOrCreateBattle(77);
        var fight = battle.GetOrCreateFight(0);
        fight.FightType = type;
        fight.PicIndex = place;
        fight.FightVersion = 2;
        // The winner follows the argument and not the rounds, so a text that ends with the right
        // side at 0 belongs with won: true.
        fight.WinnerID = won ? left.ID : right.ID;
        battle.Won = won;
        fight.Combatants[0] = left;
        fight.Combatants[1] = right;
        // Rounds are parted by a comma and a space, their words by single spaces. Both marks must
        // be kept exactly, or the parsing of the numbers fails.
        fight.SetRounds([.. rounds.Split(", ").Select(text => Round(text.Split(' '), left, right))]);
        // Runs when fight 0 is complete and before the enricher, so that fights and fighters added
        // here are enriched too.
        change?.Invoke(battle);
        new FightEnricher(model, battle).EnrichBattle();
        model.Battles.SetCurrentBattleID(77);
        new OpenFightScreenCommand(type, false, 0, DungeonType.None, false).Execute();
        client.Host.Until(() => ScreenManager.Instance.CurrentScreen is FightScreen { Visible: true }, what: "the fight");
    }

    static FightRound Round(string[] words, Combatant left, Combatant right)
    {
        // "h" means that the left side attacks, any other letter the right. The attacker's life
        // always comes first, so the two lives trade places with the turn: "f 0 3 2277 2600"
        // leaves the foe 2277 and the hero 2600.
        var round = new FightRound
        {
            AttackerID = words[0] == "h" ? left.ID : right.ID, ActionType = (AttackerActionType)int.Parse(words[1]),
            ReactionType = (DefenderActionType)int.Parse(words[2]),
            AttackerState = { Life = long.Parse(words[3]) }, DefenderState = { Life = long.Parse(words[4]) },
        };
        // Words after the fifth are optional. A small letter speaks of the attacker, a capital of
        // the defender: "m=30" sets the attacker's mode to 30, and "E=1/2/3" gives the defender an
        // effect of type 1, tier 2 and duration 3.
        foreach (string word in words[5..])
        {
            // The letter and the sign after it are cut off unread, so "m:10000" works as well as
            // "m=10000". An effect needs all three numbers, a mode only the first.
            int[] value = [.. word[2..].Split('/').Select(int.Parse)];
            var state = char.IsUpper(word[0]) ? round.DefenderState : round.AttackerState;
            if (char.ToLower(word[0]) == 'm') state.Mode = (FightMode)value[0];
            else state.StatusEffects.Add(new() { Type = (StatusEffectType)value[0], Tier = value[1], Duration = value[2] });
        }
        return round;
    }

    /// <summary>
    /// The monster starts with 2710, so a first blow that leaves 2277 has taken 433.
    /// </summary>
    static void Quest(PlayedClient client, string rounds, double frames, Class own = Class.Warrior, int monster = 6)
    {
        Enter(client, own);
        Show(client, FightType.Quest, Hero(own), Monster(monster), rounds);
        At(client, frames);
    }

    /// <summary>
    /// Each round carries the lives on from the one before. The monster goes 2710, 2277, 1151, 700,
    /// 0 and the hero 2600, 2300, 1700; the second and the fifth round change neither. A changed
    /// figure has to be carried through to the end.
    /// </summary>
    const string WholeFight =
        "h 0 0 2600 2277, f 0 3 2277 2600, h 1 0 2600 1151, f 0 0 1151 2300, h 0 4 2300 1151, f 1 0 1151 1700, h 0 0 1700 700, h 1 0 1700 0";

    [State("Fight", "from the start")]
    static void Start(PlayedClient client) => Quest(client, WholeFight, 0);

    [State("Fight", "again, at full speed")]
    static void Again(PlayedClient client)
    {
        Enter(client);
        // The speed is set before Show, so that the screen opens with it. No frame is chosen
        // afterwards.
        PlayedClient.Model.Settings.SaveSpeed = true;
        PlayedClient.Model.Settings.FightSpeed = 4.2f;
        Show(client, FightType.Quest, Hero(Class.Warrior), Monster(6), WholeFight);
    }

    [State("Fight", "a broken fight in the middle")]
    static void Broken(PlayedClient client)
    {
        Enter(client);
        Show(client, FightType.Quest, Hero(Class.Warrior), Monster(6), "h 0 0 2600 0", change: battle =>
        {
            // Fight 1 has neither fighters nor rounds, and fight 2 is the very same object as
            // fight 0, so the broken one lies between two that can be played. All three are there
            // before the enricher runs.
            battle.SetFight(1, new Fight { FightType = FightType.Quest });
            battle.SetFight(2, battle.GetFight(0)!);
        });
    }

    /// <summary>
    /// Uses the same rounds as the hit and differs only in the frame: 12 is 0.48 seconds, before
    /// the blow lands at about 0.8.
    /// </summary>
    [State("Fight", "wind up")]
    static void WindUp(PlayedClient client) => Quest(client, "h 0 0 2600 2277, f 0 0 2277 2300", 12);

    [State("Fight", "hit")]
    static void Hit(PlayedClient client) => Quest(client, "h 0 0 2600 2277, f 0 0 2277 2300", 20);

    [State("Fight", "small pictures")]
    static void SmallPictures(PlayedClient client)
    {
        // Must be set before Hit, which opens the fight and its pictures.
        PlayedClient.Model.Settings.SdGraphics = true;
        Hit(client);
    }

    [State("Fight", "critical")]
    static void Critical(PlayedClient client) => Quest(client, "h 1 0 2600 1584, f 0 0 1584 2300", 22);

    /// <summary>
    /// The foe strikes first, so his 2710 stands before the hero's 2600, which the block leaves
    /// whole.
    /// </summary>
    [State("Fight", "block")]
    static void Block(PlayedClient client) => Quest(client, "f 0 3 2710 2600, h 0 0 2600 2300", 18);

    [State("Fight", "miss")]
    static void Miss(PlayedClient client) => Quest(client, "h 0 4 2600 2710, h 0 0 2600 2300", 19);

    [State("Fight", "club")]
    static void Club(PlayedClient client)
    {
        Enter(client);
        Show(client, FightType.Quest, Hero(Class.Warrior), Monster(9, weapon: FightSpecialWeapon.Club), "f 0 0 2710 2300, h 0 0 2300 2200");
        At(client, 16);
    }

    /// <summary>A duel of two people before the crowd.</summary>
    static void Duel(PlayedClient client, Class own, Class foe, string rounds, double frames, Race race = Race.Gnome,
        Gender gender = Gender.Female, string name = "Wilma Wick")
    {
        Enter(client, own);
        // Seed 3 gives every duel's foe the same face numbers; race, gender and class make the
        // difference.
        Show(client, FightType.PVP, Hero(own), Person(name, foe, race, gender, 3), rounds);
        At(client, frames);
    }

    [State("Fight", "mage")]
    static void Mage(PlayedClient client) => Duel(client, Class.Warrior, Class.Mage, "f 0 0 1620 2200, h 0 0 2200 1300", 15);

    [State("Fight", "scout")]
    static void Scout(PlayedClient client) =>
        Duel(client, Class.Scout, Class.Warrior, "h 0 0 2600 1300, h 0 0 2600 1300", 14, Race.Orc, Gender.Female, "Olga Anvil");

    [State("Fight", "battle mage")]
    static void BattleMage(PlayedClient client) => Duel(client, Class.Warlock, Class.Scout, "h 10 0 2600 900, h 0 0 2600 800", 11);

    /// <summary>
    /// The same action as in the battle mage's state, but reaction 5 leaves the foe his full 1620,
    /// where there he falls to 900.
    /// </summary>
    [State("Fight", "counterspell")]
    static void Counterspell(PlayedClient client) => Duel(client, Class.Warlock, Class.Mage, "h 10 5 2600 1620, h 0 0 2600 800", 14);

    [State("Fight", "berserker")]
    static void Berserker(PlayedClient client) => Duel(client, Class.Berserker, Class.Warrior, "h 0 0 2600 1400 m=30, h 0 0 2600 1200", 9, Race.Elf);

    /// <summary>
    /// Mode 30 is given for both sides in the first round, and the hero has all three turns.
    /// </summary>
    [State("Fight", "everything at once")]
    static void Everything(PlayedClient client) =>
        Duel(client, Class.Berserker, Class.Berserker, "h 1 0 2600 1400 m=30 M=30, h 1 0 2600 900 m=30, h 1 0 2600 0 m=30", 14, Race.Elf);

    [State("Fight", "assassin")]
    static void Assassin(PlayedClient client) => Duel(client, Class.Assassin, Class.Druid, "h 100 0 2600 1400, h 0 0 2600 1200", 17, Race.DarkElf);

    [State("Fight", "bear")]
    static void Bear(PlayedClient client) => Duel(client, Class.Druid, Class.Scout, "h 0 0 2600 1400 m=11, f 0 0 1400 2500", 18);

    [State("Fight", "eagle")]
    static void Eagle(PlayedClient client) => Duel(client, Class.Druid, Class.Scout, "h 13 0 2600 1400, h 0 0 2600 1100, f 0 0 1100 2500", 19);

    /// <summary>
    /// The effect stays with the bard, so its letter changes with the turn: small while he attacks,
    /// capital while he defends. Its duration falls from 3 to 2 in the third round. Frame 52 is
    /// 2.08 seconds in, past the first blow.
    /// </summary>
    [State("Fight", "song")]
    static void Song(PlayedClient client) =>
        Duel(client, Class.Bard, Class.Necromancer, "h 0 0 2600 1400 e=1/2/3, f 0 0 1400 2500 E=1/2/3, h 0 0 2500 1300 e=1/2/2", 52, Race.Demon);

    [State("Fight", "minion")]
    static void Minion(PlayedClient client) => Duel(client, Class.Necromancer, Class.Bard,
        "h 11 0 2600 1620 e=2/2/2, h 12 0 2600 1300 e=2/2/1, f 0 0 1300 2000 E=2/2/1", 48, Race.Goblin, Gender.Male, "Lorin Longnote");

    /// <summary>
    /// The necromancer's effect must be repeated as a capital in the foe's rounds, or the minion
    /// would not be there to block.
    /// </summary>
    [State("Fight", "minion blocks")]
    static void MinionBlocks(PlayedClient client) => Duel(client, Class.Necromancer, Class.Warrior,
        "h 11 0 2600 1620 e=2/3/3, f 0 3 1620 2600 E=2/3/3, f 0 0 1300 2000 E=2/3/2", 51, Race.Dwarf, Gender.Male, "Gundur");

    [State("Fight", "stance")]
    static void Stance(PlayedClient client) => Duel(client, Class.Paladin, Class.Scout, "h 0 0 2600 1400 m=20, h 0 0 2600 1200 m=20", 14);

    /// <summary>
    /// The rounds of the stance with mode 21 in place of 20, seen later, at 1.48 seconds.
    /// </summary>
    [State("Fight", "ray")]
    static void Ray(PlayedClient client) => Duel(client, Class.Paladin, Class.Scout, "h 0 0 2600 1400 m=21, h 0 0 2600 1200 m=21", 37);

    /// <summary>
    /// The hero's life rises in the foe's round, from 2400 to 2550, and that is the healing. He is
    /// the defender there, so his mode is written with a capital.
    /// </summary>
    [State("Fight", "healing block")]
    static void HealingBlock(PlayedClient client) =>
        Duel(client, Class.Paladin, Class.Warrior, "h 0 0 2400 1400 m=20, f 0 6 1400 2550 M=20, h 0 0 2600 1200 m=20", 92, Race.Human);

    /// <summary>
    /// The foe's blow brings the hero to 0, and the next round has him attack with 2300 while the
    /// foe keeps his 1620. Frame 62, at 2.48 seconds, falls in the rise.
    /// </summary>
    [State("Fight", "revival")]
    static void Revival(PlayedClient client) => Duel(client, Class.DemonHunter, Class.Warrior, "f 0 0 1620 0, h 14 0 2300 1620, h 0 0 2300 1200", 62, Race.Orc);

    [State("Fight", "catapult")]
    static void Catapult(PlayedClient client) => Duel(client, Class.Warrior, Class.Mage, "h 2 0 2600 900, h 0 0 2600 700", 19);

    // ---- the end

    static void End(PlayedClient client, FightType type, Combatant foe, bool won, Action<Battle>? change = null, double seconds = 1.4)
    {
        Enter(client);
        // One round is enough, since the rest is skipped. It has to fit the result: the hero wins
        // with 1204 left and the foe at 0, or the foe wins with 412 left and the hero at 0.
        Show(client, type, Hero(Class.Warrior), foe, won ? "h 0 0 1204 0" : "f 1 0 412 0 m:10000", won, change: change);
        // The fight runs a little before its skip button is clicked; the time after the click
        // decides how much of the ending is seen.
        client.Host.Run(seconds: 1.2);
        client.Host.Click("skipBattleButton");
        client.Host.Run(seconds: seconds);
        client.IsMoment = true;
    }

    [State("Fight", "won")]
    static void Won(PlayedClient client) => End(client, FightType.Quest, Monster(6), won: true, battle =>
    {
        battle.XP = 1210;
        battle.Gold = 1240;
        battle.Mushrooms = 1;
        battle.RewardItems = [new(ItemType.Shoes, 3, 2, Class.Warrior)];
    });

    [State("Fight", "lost")]
    static void Lost(PlayedClient client) => End(client, FightType.PVP, Person("Wilma Wick", Class.Druid, Race.Gnome, Gender.Female, 3), won: false, battle =>
    {
        // Losses are negative, and a rank that got worse is a higher number: 210 to 213.
        battle.Honor = -14;
        battle.OldRank = 210;
        battle.NewRank = 213;
        battle.Gold = -210;
    });

    [State("Fight", "all rewards")]
    static void AllRewards(PlayedClient client) => End(client, FightType.FortAttack, Monster(912), won: true, battle =>
    {
        battle.XP = 1_234_567;
        battle.Gold = 98_765_400;
        battle.Mushrooms = 3;
        battle.Wood = 48_000;
        battle.Stone = 16_500;
        battle.Souls = 120;
        battle.FortressHonor = 66;
        battle.OldRank = 12;
        battle.NewRank = 4;
        battle.Soldiers = 12;
        battle.Archers = 1;
        battle.Mages = 3;
        battle.RewardItems = [new(ItemType.Weapon, 52, 1, Class.Mage), new(ItemType.Ring, 101, 1, Class.Warrior)];
    });

    [State("Fight", "won in the tournament")]
    static void WonInTournament(PlayedClient client)
    {
        // These rewards are read from the tournament's model and not from the battle, so they are
        // put there before End opens the fight.
        PlayedClient.Model.GuildTournament.ReceivedRewards.AddRange([new(RewardType.XP, 1200), new(RewardType.Mushrooms, 2)]);
        End(client, FightType.GuildTournament, Monster(60), won: true);
    }

    // ---- several in a row

    [State("Fight", "companions")]
    static void Companions(PlayedClient client)
    {
        Enter(client);
        // Companions share ID 0, which is enough because their foe has -412 and Round only has to
        // tell the two sides apart. Bert is given a warrior's weapon.
        Combatant Friend(Class own) => new()
        {
            ID = 0,
            Name = "",
            Level = 61,
            Class = own,
            LifeMax = 4400,
            LifeStart = 4400,
            Strength = 310,
            Dexterity = 64,
            Intelligence = 40,
            Constitution = 288,
            Luck = 90,
            Weapon = WeaponOf(own == Class.Bert ? Class.Warrior : own)
        };
        Show(client, FightType.Tower, Friend(Class.Bert), Monster(412, 9600), "h 0 0 4400 8900, f 0 0 8900 3000", change: battle =>
        {
            // Show makes only fight 0. The three others are added here, each with its own type,
            // fighters and rounds, and each with a new monster at 9600.
            var second = battle.GetOrCreateFight(1);
            second.FightType = FightType.Tower;
            second.Combatants[0] = Friend(Class.Mage);
            second.Combatants[1] = Monster(412, 9600);
            // Round is called with ready words, as no text has to be split.
            second.SetRounds([Round(["h", "0", "0", "4400", "0"], second.Combatants[0]!, second.Combatants[1]!)]);
            foreach (var (number, friend) in new[] { (2, Friend(Class.Scout)), (3, Hero(Class.Warrior)) })
            {
                var later = battle.GetOrCreateFight(number);
                later.FightType = FightType.Tower;
                later.Combatants[0] = friend;
                later.Combatants[1] = Monster(412, 9600);
                later.SetRounds([Round(["h", "0", "0", "4400", "0"], friend, later.Combatants[1]!)]);
            }
            // Total must match the fighters of the side: three companions and the player make 4.
            foreach (int id in new[] { 391, 392, 393 }) battle.AddFighters(0, new() { ID = id, Total = 4, IsFirstRound = true });
            battle.AddFighters(0, new() { ID = 5, Name = PlayedClient.Name, Total = 4, IsFirstRound = true });
            battle.AddFighters(1, new() { ID = 412, IsFirstRound = true });
        });
        At(client, 20);
    }

    [State("Fight", "guild battle, long names")]
    static void GuildBattle(PlayedClient client)
    {
        Enter(client, Class.Scout);
        // The life is far above the usual 2600, and the first two rounds go on from the same
        // figure: 123456789, then 100000000.
        var hero = Hero(Class.Scout, 123_456_789);
        hero.Name = "Sir Barnaby Wigglesworth III <b>";
        Show(client, FightType.Battle, hero, Person("Hildegard von Hammerschlag", Class.Warrior, Race.Orc, Gender.Female, 5),
            "h 0 0 123456789 1300, f 0 0 1300 100000000, h 1 0 100000000 0", change: battle =>
        {
            battle.GuildNames[0] = "The Soup Spoons of Lower Wobbleton";
            battle.GuildNames[1] = "The Iron Ladles";
            // Both places hold one and the same fight object, so a change to either shows in both.
            battle.SetFight(1, battle.GetFight(0)!);
            // Twelve names, parted by bare commas, are added to both sides, so Total is 12.
            // Another name means another Total.
            foreach (string name in "A,Old Turnip,Lady Lint,Sir Barnaby,Count Crumb,Finn,Brunhilde the Unhurried,Mott,Pim,Aunt Agony,Odo,Wilma".Split(','))
            {
                battle.AddFighters(0, new() { ID = 3, Name = name, Total = 12, IsFirstRound = true });
                battle.AddFighters(1, new() { ID = 4, Name = name, Total = 12, IsFirstRound = true });
            }
        });
        At(client, 26);
    }
}
