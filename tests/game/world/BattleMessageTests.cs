/*
 * Builds battles with the world's own classes, writes them as messages and checks what the client
 * makes of them. Read is the bridge: it joins the messages into one answer, sends it through the
 * client's parser and handler, and returns the battle then found in the model. The tests differ in
 * who fights, and Weak and Strong settle the outcome where it matters.
 */
using KestroGames.PracticeWorld;
using Battle = KestroGames.PracticeWorld.Battle;
using Fighter = KestroGames.PracticeWorld.Fighter;

namespace KestroGames.Tests;

/// <summary>Battles as the world writes them, read by the client.</summary>
public class BattleMessageTests : WithHero
{
    /// <summary>
    /// The seed is fixed, but the tests share the sequence, so their checks must hold whatever
    /// blows are rolled.
    /// </summary>
    static readonly Random random = new(1);

    /// <summary>
    /// The text in sheets is appended as it stands and has to bring its own leading ampersand.
    /// </summary>
    static Varnquist.Models.Battle Read(Battle battle, string sheets = "")
    {
        string text = string.Join('&', battle.Messages.Select(message => message.Name + message.Value)) + sheets;
        ResponseHandling.HandleResponse(Model, Response.Parse(text, ""), false);
        return Model.Battles.CurrentBattle!;
    }

    static Fighter Weak(int monster) => Foes.Monster(monster, 1, 1);

    static Fighter Strong(int monster) => Foes.Monster(monster, 300, 1);

    [Fact]
    public void A_winner_fights_on_with_his_wounds_until_a_team_has_fallen()
    {
        EnterRich(125);
        Bless("companions");
        var foe = Foes.Monster(400, 125, 1.1);
        // The hero comes last, behind his three companions. The foe has five times his usual life,
        // less 1000 for wounds, which is enough to outlast all three.
        var chain = new Chain([.. Hero.Companions.Fighters, Hero.Fighter], [foe with { Life = 5 * foe.Life, Wounds = 1000 }], random);
        var battle = Read(new Battle(FightType.Tower, chain, new Spoils(chain.LeftWon)));

        var fights = Enumerable.Range(0, battle.FightAmount).Select(index => battle.GetFight(index)!).ToArray();
        Assert.Equal([(Class.Warrior, true), (Class.Mage, true), (Class.Scout, true), (Class.Warrior, false)],
            fights.Select(fight => (fight.LeftCombatant!.Class, fight.LeftCombatant.ID < 1)));
        // The life with which the foe should begin each fight: first his full life less the
        // wounds, then what the last round of the fight before has left him. The last fight has no
        // successor and is cut off.
        long[] lifeLeft = [5 * foe.Life - 1000, .. fights[..^1].Select(fight => fight.GetRound(fight.RoundAmount - 1)!.RightState.Life)];
        Assert.Equal(lifeLeft, fights.Select(fight => fight.RightCombatant!.LifeStart));
        Assert.Equal(["Bert", "Mark", "Kunigunde", Name], battle.LeftFighters.Select(fighter => fighter.Name));
    }

    [Fact]
    public void Like_pets_are_told_apart_and_those_who_wait_are_all_listed()
    {
        Enter();
        Fighter[] own = [.. new[] { Strong(800), Weak(800), Weak(801) }.Select(pet => pet.OnHeroSide())];
        var chain = new Chain(own, [Weak(800), Weak(802)], random);
        var battle = Read(new Battle(FightType.PetsAttack, chain, new Spoils(Won: true)) { Groups = (new(Own.ID, Name), new(7, "Bob")) });
        Assert.Equal([Name, "Bob"], battle.GuildNames);
        // In a fight the sides are told apart by sign, so the foe's pet 800 is -800. The lists of
        // fighters below give plain numbers for both sides.
        Assert.True(battle.GetFight(0) is { WinnerID: > 0, RightCombatant.ID: -800 });
        Assert.Equal([800, 800, 801], battle.LeftFighters.Select(fighter => fighter.ID));
        Assert.Equal([800, 802], battle.RightFighters.Select(fighter => fighter.ID));
    }

    [Fact]
    public void A_fortress_has_troops_and_a_result_of_its_own()
    {
        Enter();
        // Three like defenders differ by their place in the troop, as 1, 2 or 3 of 3.
        var chain = new Chain([Weak(710)], [.. Enumerable.Range(1, 3).Select(number => Strong(730) with { Troop = (number, 3) })], random);
        var battle = Read(new Battle(FightType.FortAttack, chain, new Spoils(Won: false)) { Result = new fortresspillagerv1DataType { fortresssoldiers = 1 } });
        Assert.Equal((false, 1), (battle.Won, battle.Soldiers));
        Assert.Equal([(730, 1, 3), (730, 2, 3), (730, 3, 3)], battle.RightFighters.Select(fighter => (fighter.ID, fighter.Number, fighter.Total)));
    }

    [Fact]
    public void A_result_without_an_item_shows_a_find_and_a_monster_its_element()
    {
        Enter();
        var duel = new Duel(Hero.Fighter, Weak(8).OfElement(ElementalType.Ice), random);
        // The spoils hold no item, so the key among the rewards comes from the unlocked feature in
        // the appended text.
        var battle = Read(new Battle(FightType.Quest, duel, new Spoils(Won: true)), $"&unlockfeature(2):{(int)UnlockType.Dungeon}/2");
        Assert.Equal(ItemType.Key, Assert.Single(battle.RewardItems).Type);
        // The client finds the element as a rune on the monster's weapon.
        Assert.Equal(RuneAttributeType.DamageIce, ItemHelper.GetRuneAndValue(battle.LastFight!.RightCombatant!.Weapon).Type);
    }
}
