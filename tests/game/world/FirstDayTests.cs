/*
 * Simulates an evening of sensible play and checks the pace of the early game. Each round picks a
 * quest, waits for it, fights, puts on better finds, sells the rest and spends the coins on
 * attributes, so the next fight depends on all of these. Decisions use only what the client's
 * Model shows, and every step is a command that the world may refuse. A second test covers the
 * rhythm of the arena.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Tests;

/// <summary>Somebody who plays sensibly for an evening, by the client's own commands and prices.</summary>
public class FirstDayTests : WorldClient
{
    static OwnPlayer Own => Model.Players.Own;

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Mage)]
    [InlineData(Class.Necromancer)]
    public void LevelTenIsReachedInTheFirstEvening(Class own)
    {
        Enter(own);
        long played = 0;
        int fights = 0, won = 0;
        while (Own.Level < 10)
        {
            var quests = Model.Tavern.Quests;
            // The best offer is the one with the most experience per second, not the biggest: 300
            // in 100 seconds beats 500 in 250.
            var best = quests.MaxBy(quest => (double)quest.XP / quest.Duration)!;
            Do(new PlayerAdventureStartRequest(Array.IndexOf(quests, best) + 1, true));
            Wait(best.Duration);
            Do(new PlayerAdventureFinishedRequest(SkipFlag.None));
            // Only the time on adventures counts, in seconds; below it becomes whole minutes.
            played += best.Duration;
            fights++;
            if (Model.Battles.CurrentBattle!.Won) won++;
            PutOnWhatIsBetter();
            BuyAttributes();
        }
        Assert.InRange(played / 60, 70, 120);
        Assert.InRange((double)won / fights, 0.8, 1);
    }

    /// <summary>
    /// Goes through the backpack place by place, wears a find if it is better than the worn piece,
    /// and sells what then lies there.
    /// </summary>
    static void PutOnWhatIsBetter()
    {
        for (var i = 0; i < Own.OwnInventory.Backpack.Length; i++)
        {
            // The first slot that takes this type, or -1, as 0 is a slot itself.
            var slot = Enumerable.Range(0, 10).FirstOrDefault(s => Bags.WornType(s, Own.Class) == Own.OwnInventory.Backpack[i].Type, -1);
            if (slot < 0) continue;
            if (Worth(Own.OwnInventory.Backpack[i]) > Worth(Own.Inventory.ItemsEquipped[slot]))
                Do(new PlayerItemMoveRequest(DragDropArea.Backpack, i + 1, DragDropArea.Inventory, slot + 1, Own.OwnInventory.Backpack[i]));
            // Read again, because after an exchange the old piece lies in this place. Either way
            // the worse of the two is sold.
            if (Own.OwnInventory.Backpack[i] is { Type: not ItemType.None } rest)
                Do(new PlayerItemMoveRequest(DragDropArea.Backpack, i + 1, DragDropArea.WeaponShop, 0, rest));
        }
        static int Worth(Item item) => item.AttributeValues.Sum() + item.MinDamage + item.MaxDamage;
    }

    /// <summary>
    /// Keeps the main attribute and constitution level, with the main one first on a tie: at 3 and
    /// 3 it buys the main one, at 4 and 3 constitution. It ends when the next in turn is too
    /// expensive, even if the other could be paid.
    /// </summary>
    static void BuyAttributes()
    {
        while (true)
        {
            var main = (int)Own.Character.MainAttribute;
            var next = Own.AttributeBought[main] <= Own.AttributeBought[(int)AttributeType.Constitution] ? main : (int)AttributeType.Constitution;
            if (PriceCalculations.CalculateAttributeBoostPrice(Own.AttributeBought[next]) > Model.Ressources.Coins) return;
            Do(new PlayerAttributeIncreaseRequest(next + 1));
        }
    }

    [Fact]
    public void TheArenaGivesThreeOpponentsAndAFightEveryTenMinutes()
    {
        Enter();
        World.Control.Bless("level", 20);
        Do(new PlayerArenaEnemyRequest());
        Assert.Equal(3, Model.Arena.Enemies.Distinct().Count());
        Do(new PlayerLookAtRequest(Model.Arena.Enemies[0].ToString(CultureInfo.InvariantCulture)));
        var enemy = Model.Players.CurrentPlayer!;
        Assert.InRange(enemy.Level, 15, 25);
        Assert.Equal(enemy.Stats.Life, enemy.LifeBarValue);

        var honor = Own.Honor;
        Do(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None));
        var battle = Model.Battles.CurrentBattle!;
        // The client's honor must already include what the battle brought, which may be a loss.
        Assert.Equal((FightType.PVP, honor + battle.Honor), (battle.FightType, Own.Honor));
        Assert.Equal(battle.Won ? Own.ID : enemy.ID, battle.LastFight!.WinnerID);
        Assert.Equal("not possible now", Refusal(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None)));
        // Ten minutes, after which the same fight that was just refused is allowed.
        Wait(600);
        Do(new PlayerArenaFightRequest(enemy.Name, SkipFlag.None));
    }
}
