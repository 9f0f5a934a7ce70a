/*
 * Leases mounts in the stable, with enough gold and without, with a failing request and with a
 * late answer. Buy clicks purchase and confirmation for whichever mount is on show, so a test
 * chooses the mount first.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public sealed class StableTests : WithClient
{
    [Fact]
    public void A_faster_mount_can_be_leased_when_it_can_be_paid_and_a_slower_one_no_more()
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.Stable);
        Click("nextButton");
        Assert.False(CanClick("purchaseButton"));
        client.Bless("gold", 100_000);
        Buy();
        Assert.Equal(2, Model.Players.Own.Mount);
        // Mount 2 is leased now, so its button offers to prolong. One step back stands the slower
        // mount 1, which has no button any more.
        Assert.StartsWith("Prolong", TextOf("purchaseButtonText"));
        Click("previousButton");
        Assert.False(IsShown("purchaseButton"));
    }

    [Theory]
    [EveryFault("PlayerMountBuy")]
    public void A_failed_purchase_leaves_the_button(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.Stable);
        client.Bless("gold", 100_000);
        Suffer(command, fault, Buy);
        Assert.True(IsShown("purchaseButton") && CanClick("purchaseButton"));
    }

    [Fact]
    public void Whoever_chooses_another_mount_while_a_lease_is_late_goes_on_looking_at_it()
    {
        const int LateMilliseconds = 5000;
        client = new PlayedClient().Enter().Visit(NavigationSection.Stable);
        client.Bless("gold", 100_000);
        // The answer for mount 1 takes 5000 milliseconds, and the player moves on to the next
        // mount meanwhile. When it arrives, the view must not jump back, or Buy would prolong
        // mount 1 instead of leasing mount 2.
        client.World.Control.Fail("PlayerMountBuy", FaultKind.Late, LateMilliseconds);
        client.Host.Click("purchaseButton");
        client.Host.Click("okButton");
        client.Host.Click("nextButton");
        client.Host.Until(() => Model.Players.Own.Mount == 1, what: "the lease");
        client.Settle();
        Buy();
        Assert.Equal(2, Model.Players.Own.Mount);
    }

    void Buy()
    {
        Click("purchaseButton");
        Click("okButton");
    }
}
