/*
 * Builds fights by hand and stops them at a chosen frame for a picture. Quest enters the game,
 * makes a hero and a monster and passes them to Show, which fills a battle in the model from a
 * short text of rounds, enriches it and opens the fight screen. At then lets the fight run to the
 * wanted moment. The lives in the text must suit the starting lives of the fighters, 2600 for the
 * hero and 2710 for the monster unless told otherwise.
 */
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.DungeonModel;

namespace KestroGames.Varnquist.Preview;

/// <summary>Moments of fights, each made for its picture.</summary>
static class FightStates
{
    /// <summary>
    /// Added to the seed for a person's ID, while monsters have negative IDs; rounds and winner are
    /// told apart by these IDs.
    /// </summary>
    const long Foe = 900;

    static readonly FaceData barnaby = new() { Mouth = 1, Hair = 1, HairColor = 1, Brows = 1, Eyes = 1, Beard = 2, Nose = 1, Ears = 2, Special = 1, Special2 = 1 };

    /// <summary>The frames of 1/25 s until something shows.</summary>
    static void At(PlayedClient client, double frames)
    {
        // 26 frames are 1.04 seconds, counted from when Show has seen the fight screen open.
        client.Host.Run(seconds: frames / 25);
        client.IsMoment = true;
    }

    static Combatant Hero(Class own, long life = 2600) => new()
    {
        ID = PlayedClient.Model.Players.Own.ID, Name = PlayedClient.Name, Level = 57, Class = own, Race = Race.Human, Gender = Gender.Male, Portrait = barnaby, LifeMax = life, LifeStart = life,
        Strength = 226, Dexterity = 69, Intelligence = 53, Constitution = 208, Luck = 117, Weapon = WeaponOf(own), Shield = own is Class.Warrior or Class.Paladin ? new(ItemType.Shield, 4, 2, Class.Warrior) : null,
    };

    static Item WeaponOf(Class own) => new(ItemType.Weapon, 4, 3, ClassValues.Get(own)!.WeaponClass);

    static Combatant Person(string name, Class own, Race race, Gender gender, int seed) => new()
    {
        ID = Foe + seed, Name = name, Level = 59, Class = own, Race = race, Gender = gender, LifeMax = 1620, LifeStart = 1620, Strength = 44, Dexterity = 70, Intelligence = 268, Constitution = 122, Luck = 143,
        Portrait = new() { Mouth = seed, Hair = seed + 1, HairColor = seed % 5 + 1, Brows = seed, Eyes = seed + 2, Beard = seed, Nose = seed, Ears = 2, Special = 1, Special2 = seed }, Weapon = WeaponOf(own),
        Shield = own is Class.Warrior or Class.Paladin ? new(ItemType.Shield, 3, 4, Class.Warrior) : null,
    };

    static Combatant Monster(int number, long life = 2710) => new()
    {
        ID = -number, Name = "", Level = 58, Class = Class.Warrior, LifeMax = life, LifeStart = life, Strength = 240, Dexterity = 88, Intelligence = 31, Constitution = 190, Luck = 66,
        Portrait = new() { Mouth = -number }, Weapon = new(ItemType.Claw, 0, 0, Class.Warrior),
    };

    /// <param name="rounds">"h 0 0 2600 2300": attacker, action, reaction, his life, the other's.</param>
    static void Show(PlayedClient client, FightType type, Combatant left, Combatant right, string rounds, bool won = true, int place = 3, Action<Battle>? change = null)
    {
        var model = PlayedClient.Model;
        // Battle 77 and its fight 0 are used again if they exist, so the values below replace
        // earlier ones.
        var battle = model.Battles.GetOrCreateBattle(77);
        var fight = battle.GetOrCreateFight(0);
        (fight.FightType, fight.PicIndex, fight.FightVersion, fight.WinnerID, battle.Won) = (type, place, 2, won ? left.ID : right.ID, won);
        (fight.Combatants[0], fight.Combatants[1]) = (left, right);
        fight.SetRounds([.. rounds.Split(", ").Select(text => Round(text.Split(' '), left, right))]);
        // Runs after the rounds are set and before the enriching, so that the enricher works on
        // the changed battle.
        change?.Invoke(battle);
        new FightEnricher(model, battle).EnrichBattle();
        model.Battles.SetCurrentBattleID(77);
        new OpenFightScreenCommand(type, false, 0, DungeonType.None, false).Execute();
        client.Host.Until(() => ScreenManager.Instance!.CurrentScreenType == ScreenType.Fight, what: "the fight");
    }

    /// <summary>
    /// Reads one round: in "h 0 0 2600 2277" the left fighter attacks and keeps 2600, and the other
    /// is left with 2277. Any first word but "h" makes the right one the attacker, and then the
    /// lives swap places too, as the attacker's comes first.
    /// </summary>
    static FightRound Round(string[] words, Combatant left, Combatant right)
    {
        var round = new FightRound
        {
            AttackerID = words[0] == "h" ? left.ID : right.ID, ActionType = (AttackerActionType)int.Parse(words[1]), ReactionType = (DefenderActionType)int.Parse(words[2]),
            AttackerState = { Life = long.Parse(words[3]) }, DefenderState = { Life = long.Parse(words[4]) },
        };
        // Further words are a letter, one separating character and numbers. A capital means the
        // defender: "M:2" sets his mode to 2, while "s:3/1/2" gives the attacker an effect of type
        // 3, tier 1 and duration 2. An effect needs all three numbers.
        foreach (string word in words[5..])
        {
            int[] value = [.. word[2..].Split('/').Select(int.Parse)];
            var state = char.IsUpper(word[0]) ? round.DefenderState : round.AttackerState;
            if (char.ToLower(word[0]) == 'm') state.Mode = (FightMode)value[0];
            else state.StatusEffects.Add(new() { Type = (StatusEffectType)value[0], Tier = value[1], Duration = value[2] });
        }
        return round;
    }

    static void Quest(PlayedClient client, string rounds, double frames, Class own = Class.Warrior, int monster = 6)
    {
        client.Enter(own, level: 57);
        Show(client, FightType.Quest, Hero(own), Monster(monster), rounds);
        At(client, frames);
    }

    [State("Fight", "wind up")]
    static void WindUp(PlayedClient client) => Quest(client, "h 0 0 2600 2277, f 0 0 2277 2300", 12);

    [State("Fight", "hit")]
    static void Hit(PlayedClient client) => Quest(client, "h 0 0 2600 2277, f 0 0 2277 2300", 26);

    /// <summary>
    /// Takes 2710 - 1584 = 1126 from the monster, against 433 in the plain hit.
    /// </summary>
    [State("Fight", "critical")]
    static void Critical(PlayedClient client) => Quest(client, "h 1 0 2600 1584, f 0 0 1584 2300", 27);

    /// <summary>
    /// The monster attacks first here, so that the hero is the one who blocks; his life stays at
    /// 2600.
    /// </summary>
    [State("Fight", "block")]
    static void Block(PlayedClient client) => Quest(client, "f 0 3 2710 2600, h 0 0 2600 2300", 18);

    /// <summary>
    /// The monster's life stays at its full 2710, as nothing hit it.
    /// </summary>
    [State("Fight", "miss")]
    static void Miss(PlayedClient client) => Quest(client, "h 0 4 2600 2710, h 0 0 2600 2300", 19);
}
