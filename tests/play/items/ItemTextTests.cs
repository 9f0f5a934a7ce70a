/*
 * Fills one tool tip with item after item and compares its text line by line. The local function
 * Lines does the filling and strips the markup; it reads the captured variable context, so
 * assigning that changes what all later calls show.
 */
using System.Text.RegularExpressions;
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What the tool tips of items say, and what they leave out.</summary>
public class ItemTextTests : Fresh
{
    static readonly int[] none = [0, 0, 0];

    static Item Make(ItemType type, long picture, int min = 0, int max = 0, int[]? types = null, int[]? values = null, long coins = 500,
        int socket = 0, int power = 0, int upgrades = 0) =>
        new(type, picture, min, max, coins, 0, types ?? none, values ?? none, socket, power, 0, 0, upgrades, 0);

    [Fact]
    public void Every_line_stands_where_it_belongs()
    {
        using var client = new PlayedClient().Enter();
        var model = PlayedClient.Model;
        var tip = new SceneObject("tip", Main.Root.Rect).Add<ToolTip>();
        var context = ItemEvaluationContext.None;

        // Position tags become spaces to keep columns apart, the other tags vanish and blank lines
        // are dropped, so an index counts visible lines only.
        string[] Lines(Item item, bool isReward = false, Item? rival = null)
        {
            ItemToolTipHelper.SetItemToolTip(tip, model, item, Class.Warrior, showPrice: true, compare: rival != null, rival, isReward, context);
            return
            [
                .. tip.ToolTipTextID.Split('\n')
                    .Select(line => Regex.Replace(Regex.Replace(line, "<pos[^>]*>", " "), "<[^>]*>", "").Trim()).Where(line => line != "")
            ];
        }

        var sword = Make(ItemType.Weapon, 13, 10, 21, [1, 0, 0], [40, 0, 0], socket: 10, power: 3);
        // The mean of 10 and 21 is 15.5 and is told as 16; 500 coins are told as a price of 5.
        Assert.Equal(["A hilt, a point, no tricks.", "Damage 10-21 (~16)", "Strength 40 +3x2", "Small Ruby in the socket",
            "With a single weapon the gem counts twice.", "Price 5"], Lines(sword)[..6]);
        Assert.Contains("Sale:  5", Lines(sword, isReward: true));
        // An attribute that only the other one has is told, too.
        Assert.Equal(["Damage 10-21 (~16) 6 +10", "Strength 40 +3x2 0 +40", "Luck 0 9 -9"],
            Lines(sword, rival: Make(ItemType.Weapon, 1, 4, 8, [5, 0, 0], [9, 0, 0]))[1..4]);

        Assert.Equal("All attributes 7", Lines(Make(ItemType.Ring, 3, types: [6, 0, 0], values: [7, 0, 0]))[1]);
        Assert.DoesNotContain(Lines(Make(ItemType.Shield, 5, 25, types: [5, 0, 0], values: [3, 0, 0])), line => line.Contains("25"));
        Assert.Contains(Lines(Make(ItemType.Weapon, 1004, 10, 21)), line => line.HasSuffix("not for you"));
        // Without coins there is no price line, which leaves the name alone.
        Assert.Single(Lines(Make(ItemType.Hourglass, 1, coins: 0)));

        context = ItemEvaluationContext.BlacksmithUpgradeItem;
        Assert.Equal("It cannot get any better.", Lines(Make(ItemType.Weapon, 13, 10, 21, [1, 0, 0], [40, 0, 0], upgrades: 20))[^1]);
        Assert.Contains("The next upgrade costs", Lines(sword));

        // An item of no type switches the tool tip off; the returned lines do not matter.
        Lines(new Item(new ItemIdentifier(ItemType.None, 0)));
        Assert.False(tip.Enabled);
    }
}
