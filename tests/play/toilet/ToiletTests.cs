/*
 * Plays the toilet through a simulated client by dragging items from the backpack into its slots,
 * then compares the model with what is shown. A test has to open its own session at the toilet
 * first, because Drop works on the client field. Faults and delays are set on the practice world
 * before the action they are to hit.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

public sealed class ToiletTests : WithClient
{
    [Fact]
    public void A_sacrifice_shuts_the_lid_and_a_full_tank_is_flushed_for_an_item()
    {
        client = new PlayedClient().AtToilet();
        Drop("toiletSlot");
        Assert.True(Model.Tavern.ArcaneXP > 0 && IsShown("toiletLidImage") && !IsShown("chainButton"));

        client.Bless("mana", 999);
        client.CloseDialogs().Click("chainButton");
        client.Host.Until(() => TextOf("auraText") == "Aura 2", what: "the new aura");
        Assert.NotEqual(ItemType.None, Packed[0].Type);
    }

    [Fact]
    public void An_item_is_washed_only_once()
    {
        client = new PlayedClient().AtToilet();
        client.Click(Find("tabController").Get<TabController>()!.TabButtons[1].Object);
        Drop("washingSlot");
        var washed = Packed[0];
        Assert.True(washed.Tags.HasFlag(ItemTags.Washed));
        Drop("washingSlot");
        Assert.Equal(washed.Identifier, Packed[0].Identifier);
    }

    [Fact]
    public void What_an_unanswered_move_has_put_in_the_place_of_an_item_is_not_thrown_in()
    {
        client = new PlayedClient().AtToilet();
        var other = Packed[1];
        client.World.Control.Fail("PlayerItemMove", FaultKind.Lost);
        client.World.Control.Slowness = () => 3000;
        // The short run leaves the slowed move unanswered, so Drop takes from slot 1 while the
        // client is still waiting to hear what lies there.
        client.Drag(SlotAt(DragDropArea.Backpack, 1), SlotAt(DragDropArea.Backpack, 2)).Host.Run(seconds: 0.5);
        Drop("toiletSlot");
        // The poll brings news from the server, so the item is looked for after an exchange and
        // not only in what the client assumed.
        client.Do(new PollRequest());
        Assert.Contains(Packed, other.Equals);
    }

    [Theory]
    [EveryFault("PlayerToilettLoad", "PlayerToilettFlush")]
    public void A_failed_command_leaves_the_truth_in_the_tank(string command, FaultKind fault)
    {
        client = new PlayedClient().AtToilet();
        bool flushes = command == "PlayerToilettFlush";
        // Only the flush needs a full tank; the load is tried with the tank as it is.
        if (flushes) client.Bless("mana", 999);
        Suffer(command, fault, flushes ? () => Click("chainButton") : () => Drop("toiletSlot"));
        client.Host.Run(seconds: 2);
        // Whether or not the server carried the command out, the text must end in the model's own
        // numbers.
        Assert.EndsWith($"{Model.Tavern.ArcaneXP} / {Model.Tavern.ToiletXPNext}", TextOf("tankFillText"));
    }

    void Drop(string slot) => client.Drag(SlotAt(DragDropArea.Backpack, 1), Find(slot).Get<Slot>()!).Settle();
}
