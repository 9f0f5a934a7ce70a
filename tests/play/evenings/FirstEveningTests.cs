/*
 * Has a warrior, a mage and a necromancer each play to level ten by sending requests instead of
 * clicking, then checks the time taken on the clock, the share of fights won, the number of things
 * bought and that nothing above or below plain information was logged. Each round runs a quest, a
 * duel if one is free, then the backpack, the shop and the attributes. Both kinds of fight end in
 * Count, and item moves go through Move. Clothes come before attributes, because BuyAttributes
 * spends until the next step is too dear.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Somebody who plays sensibly, with the whole client running: quests, better clothes, attributes, shops and now and then the arena.</summary>
public class FirstEveningTests : Fresh
{
    /// <summary>
    /// The position here is also the index into ItemsEquipped, and one more is the slot in a
    /// request: Helmet is 0 and goes out as 1, Weapon is 8 and goes out as 9.
    /// </summary>
    static readonly ItemType[] slots =
        [ItemType.Helmet, ItemType.Armor, ItemType.Gloves, ItemType.Shoes, ItemType.Necklace, ItemType.Belt, ItemType.Ring, ItemType.Talisman, ItemType.Weapon];

    PlayedClient client = null!;
    int fights, won, bought;

    static GameModel Model => PlayedClient.Model;
    static OwnPlayer Own => Model.Players.Own;

    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Mage)]
    [InlineData(Class.Necromancer)]
    public void Level_ten_is_reached_in_the_first_evening(Class own)
    {
        var complaints = new List<string>();
        using var played = client = new PlayedClient().Enter(own);
        Log.Written += (level, text) =>
        {
            if (level != LogLevel.Information) complaints.Add(text);
        };
        var began = Clock.Utc;
        while (Own.Level < 10)
        {
            Quest();
            if (Model.Arena.HasFreeTry) Duel();
            PutOnWhatIsBetter();
            BuySomethingToWear();
            BuyAttributes();
        }
        Assert.InRange((Clock.Utc - began).TotalMinutes, 60, 120);
        Assert.InRange((double)won / fights, 0.75, 1);
        Assert.InRange(bought, 1, 50);
        Assert.Empty(complaints);
    }

    void Quest()
    {
        var quests = Model.Tavern.Quests;
        // Takes the best XP for its time: 300 in 600 (0.5) beats 400 in 1200 (0.33). The cast
        // keeps the fractions that whole numbers would lose.
        var best = quests.MaxBy(quest => (double)quest.XP / quest.Duration)!;
        client.Do(new PlayerAdventureStartRequest(Array.IndexOf(quests, best) + 1, true));
        client.Wait(best.Duration);
        client.Do(new PlayerAdventureFinishedRequest(SkipFlag.None));
        Count();
    }

    void Duel()
    {
        client.Do(new PlayerArenaEnemyRequest());
        // The order is fixed: this needs the enemies from the request before, and the fight takes
        // its name from the player looked at here.
        client.Do(new PlayerLookAtRequest(Model.Arena.Enemies[0].ToString(CultureInfo.InvariantCulture)));
        client.Do(new PlayerArenaFightRequest(Model.Players.CurrentPlayer!.Name, SkipFlag.None));
        Count();
    }

    void Count()
    {
        fights++;
        if (Model.Battles.CurrentBattle!.Won) won++;
    }

    void PutOnWhatIsBetter()
    {
        for (int i = 0; i < Own.OwnInventory.Backpack.Length; i++)
        {
            var item = Own.OwnInventory.Backpack[i];
            int slot = Array.IndexOf(slots, item.Type);
            // Things that cannot be worn in one of the slots stay in the backpack.
            if (slot < 0) continue;
            if (item.IsEquippableByClass(Own.Class) && Worth(item) > Worth(Own.Inventory.ItemsEquipped[slot]))
                Move(DragDropArea.Backpack, i, DragDropArea.Inventory, slot + 1, item);
            // Reads the place again after a possible move, so the piece just taken off goes to the
            // shop as well as one not worth wearing. If the slot was empty, nothing is left to
            // hand over.
            if (Own.OwnInventory.Backpack[i] is { Type: not ItemType.None } rest) Move(DragDropArea.Backpack, i, DragDropArea.WeaponShop, 0, rest);
        }
    }

    /// <summary>For slots that are still empty.</summary>
    void BuySomethingToWear()
    {
        var goods = Model.WeaponShop.Items;
        // The variable slot is bound only when the type was found, so ItemsEquipped is never asked
        // for index -1. One piece at most is bought in a round.
        int index = Array.FindIndex(goods, item => Array.IndexOf(slots, item.Type) is >= 0 and var slot
            && Own.Inventory.ItemsEquipped[slot].Type == ItemType.None && item.Coins <= Model.Ressources.Coins);
        if (index < 0) return;
        Move(DragDropArea.WeaponShop, index, DragDropArea.Inventory, Array.IndexOf(slots, goods[index].Type) + 1, goods[index]);
        bought++;
    }

    void BuyAttributes()
    {
        // Ends when the next step costs more than two thirds of the coins then left: with 100
        // coins a price of 66 is paid and 67 is not.
        while (true)
        {
            int main = (int)Own.Character.MainAttribute;
            // Keeps the two in step, main attribute first: 5 and 5 picks the main one, 6 and 5
            // picks constitution.
            int next = Own.AttributeBought[main] <= Own.AttributeBought[(int)AttributeType.Constitution] ? main : (int)AttributeType.Constitution;
            // Two thirds for muscles, the rest for clothes.
            if (PriceCalculations.CalculateAttributeBoostPrice(Own.AttributeBought[next]) > Model.Ressources.Coins * 2 / 3) return;
            client.Do(new PlayerAttributeIncreaseRequest(next + 1));
        }
    }

    /// <summary>
    /// Adds 1 to the source index only; callers pass the target slot already counted from 1, or 0
    /// for the shop.
    /// </summary>
    void Move(DragDropArea from, int index, DragDropArea to, int slot, Item item) => client.Do(new PlayerItemMoveRequest(from, index + 1, to, slot, item));

    static int Worth(Item item) => item.AttributeValues.Sum() + item.MinDamage + item.MaxDamage;
}
