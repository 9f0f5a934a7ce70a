/*
 * Follows the items that bosses leave, from the cards or the chest into the backpack, the shop or
 * the witch's cauldron. The tests bring a run to its pending rewards, act on the screens, and
 * compare coins and backpack slots with what the model listed before. Pending rewards survive
 * leaving the dialog and failed commands, so several tests come back to them and finish what is
 * left. Selling takes two clicks on the same button, which shapes the order of clicks in the
 * tests.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What the bosses of the legendary dungeon leave: the cards of a room, and the chest at the end.</summary>
public class RunRewardTests : WithClient
{
    static Dungeons Run => Model.Dungeons;
    static OwnInventory Backpack => Model.Players.Own.OwnInventory;

    /// <summary>Twice for what the witch wants.</summary>
    static long WorthOf(PendingItemReward reward) => reward.Item.Coins * (ItemActionHelper.CanThrowIntoCauldron(reward.Item, Model) ? 2 : 1);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_item_is_pocketed_the_others_are_sold_and_the_gems_follow(bool portrait)
    {
        client = new PlayedClient(portrait).BeforeRewards(ultimate: true);
        // Card 1 is pocketed, so only cards 0 and 2 bring coins. With items of 100 and 50 coins,
        // of which the witch wants the second, the sum grows by 100 + 2 * 50 = 200.
        long coins = Model.Ressources.Coins + WorthOf(Run.PendingItemRewards[0]) + WorthOf(Run.PendingItemRewards[2]);
        client.Click(GatePlay.OnCard(1, "pocketButton"));
        // In portrait the next card has to be swiped into reach first.
        if (portrait) client.Host.Drag(GatePlay.OnCard(1, "card"), new(-40, 0));
        client.Host.Run(seconds: 1);
        client.Click(GatePlay.OnCard(2, "sellButton"));
        Click("sellAllButton");
        client.Click(GatePlay.OnCard(2, "sellButton"));
        // Three clicks on changing buttons have sold nothing: each one only arms its own button
        // and disarms the other. Two of the three items are still open.
        Assert.Equal(2, Run.PendingItemRewards.Count(reward => !reward.Handled));

        // The second click in a row on this button sells card 2; the two on the other button then
        // sell the last item.
        client.Click(GatePlay.OnCard(2, "sellButton"));
        Click("sellAllButton");
        Click("sellAllButton");
        Await(ScreenType.DungeonGemOfFateScreen);
        Assert.Equal((coins, 1), (Model.Ressources.Coins, Backpack.UsedStorageSlots));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_single_card_stands_in_the_middle_even_after_three(bool portrait)
    {
        client = new PlayedClient(portrait).BeforeRewards(ultimate: true);
        client.Host.Press(Key.Escape);
        client.Await(ScreenType.Town).Bless("runultimate", 0);
        // The three cards have been shown before, so a layout left over from them would push the
        // single card off the middle.
        client.BeatBoss().ThroughPortal(ScreenType.DotMultiReward);
        Assert.Equal(MiddleOf(Find("dialogContainer")), MiddleOf(GatePlay.OnCard(0, "card")), tolerance: 1f);

        // Compares in screen space, because the card and the dialog have different parents.
        static float MiddleOf(SceneObject part) => part.Rect.ToScreen(part.Rect.Rect.Center).X;
    }

    [Fact]
    public void Leaving_the_rewards_leads_to_the_town_and_they_wait()
    {
        client = new PlayedClient().BeforeRewards(ultimate: false);
        client.Host.Press(Key.Escape);
        client.Await(ScreenType.Town);
        Assert.Equal(ScreenType.None, Dialog);
        client.ThroughPortal(ScreenType.DotMultiReward);
    }

    [Theory]
    [InlineData(false, 25, ScreenType.DotMultiReward)]
    [InlineData(true, 25, ScreenType.DotMultiReward)]
    [InlineData(false, 100, ScreenType.DungeonEnd)]
    [InlineData(true, 100, ScreenType.DungeonEnd)]
    public void A_full_backpack_takes_nothing_until_room_is_made_in_it(bool portrait, int room, ScreenType screen)
    {
        client = new PlayedClient(portrait).StartRun().FillBackpack().BeatBoss(room).ThroughPortal(screen);
        if (screen == ScreenType.DungeonEnd) Click("openButton");
        Assert.False(Take().Interactable);

        Click("backpackButton");
        Await(portrait ? ScreenType.CharacterPortrait : ScreenType.Character);
        // Dropping an item on the weapon shop empties a slot, which is all the take button was
        // waiting for.
        new MoveItemAction(DragDropArea.Backpack, 1, Backpack.Backpack[0], DragDropArea.WeaponShop, 0).Execute();
        client.Settle().Host.Press(Key.Escape);
        Await(screen);
        client.Click(Take().Object);
        Assert.True(Run.AllItemsCollected);

        // Looks the button up at each call, so the one clicked after the visit to the backpack
        // belongs to the screen as it stands then.
        KestroButton Take() => (screen == ScreenType.DungeonEnd ? Find("takeButton") : GatePlay.OnCard(0, "pocketButton")).Get<KestroButton>()!;
    }

    [Theory]
    [EveryFault("PlayerItemMove", "PlayerItemMovemultiple")]
    public void After_a_failed_choice_the_cards_offer_what_is_left(string command, FaultKind fault)
    {
        client = new PlayedClient().BeforeRewards(ultimate: true);
        // One command belongs to pocketing a single card and the other to pocketing all, so the
        // button must match the command that fails.
        Suffer(command, fault, () => client.Host.Click(command == "PlayerItemMove" ? GatePlay.OnCard(0, "pocketButton") : Find("pocketAllButton")));
        // The fault may have let none, one or all of the items through. Whatever remains is
        // pocketed here, and three slots must be used in the end.
        if (Run.PendingItemsLeft) Click("pocketAllButton");
        Await(ScreenType.DungeonGemOfFateScreen);
        Assert.Equal(3, Backpack.UsedStorageSlots);
    }

    [Theory]
    [EveryFault("PlayerWitchSpendItem")]
    public void The_witch_pays_double_and_once(string command, FaultKind fault)
    {
        // Beats the boss again until his first item is one that the witch wants.
        client = new PlayedClient().StartRun().BeatBoss();
        while (!ItemActionHelper.CanThrowIntoCauldron(Run.PendingItemRewards[0].Item, Model)) client.BeatBoss();
        long coins = Model.Ressources.Coins + 2 * Run.PendingItemRewards[0].Item.Coins;
        // This first click only arms the button. The second sends the command, so it alone is made
        // under the fault.
        client.ThroughPortal(ScreenType.DotMultiReward).Click("sellButton");
        Suffer(command, fault, () => client.Host.Click("sellButton"));
        if (Run.PendingItemsLeft)
        {
            // After a failure the button has to be armed anew, hence two clicks. If the sale did
            // go through, they are skipped, and the coins show that it was paid once.
            client.Click("sellButton");
            client.Click("sellButton");
        }
        Await(ScreenType.DungeonGemOfFateScreen);
        Assert.Equal(coins, Model.Ressources.Coins);
    }

    [Theory]
    [EveryFault("PlayerItemMove")]
    public void The_chest_gives_its_three_legendaries_one_by_one_even_if_a_take_fails(string command, FaultKind fault)
    {
        client = new PlayedClient().StartRun(ultimate: true).BeatBoss(100).ThroughPortal(ScreenType.DungeonEnd);
        Click("chestClosedImage");
        Suffer(command, fault, () => client.Host.Click(Find("takeButton")));
        // Two or three items are left here, depending on whether the first take went through. The
        // chest must show the first one that is not handled.
        while (Run.PendingItemRewards.Find(reward => !reward.Handled) is { Item: var item })
        {
            Assert.Equal(LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(item.Identifier), LocaSettings.FirstPart), TextOf("itemText"));
            int before = Backpack.UsedStorageSlots;
            Click("takeButton");
            // One click takes one item, neither none nor two.
            Assert.Equal(before + 1, Backpack.UsedStorageSlots);
        }
        Await(ScreenType.DotModeSelect);
        Assert.Equal(3, Backpack.Backpack.Count(item => item.IsLegendary));
    }
}
