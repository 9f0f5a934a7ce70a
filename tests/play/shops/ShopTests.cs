/*
 * Trades in the weapon shop and the magic shop by pointer, buttons and keyboard against the
 * practice world. Start enters a hero of a given level and opens the weapon shop. FirstWare reads
 * the slot anew at each use, so a ware kept in a variable can be compared with what lies there
 * later. Bless grants gold, mushrooms and events, and failures are set on the command that renews
 * the wares.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Buying from Brannock and Quibbet, and asking them for new wares.</summary>
public class ShopTests : WithClient
{
    const string NewWares = "PlayerNewWares", NewGoodsButton = "newGoodsButton";

    static Item FirstWare => SlotAt(DragDropArea.WeaponShop, 1).Item!;

    void Start(bool portrait = false, int level = 20) => client = new PlayedClient(portrait).Enter(level: level).Visit(NavigationSection.WeaponShop);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ware_is_bought_by_a_drag_that_opens_the_closed_backpack_but_not_without_gold(bool portrait)
    {
        Start(portrait);
        var ware = FirstWare;
        // The pointer stays pressed: resting on the button has to open the small backpack before
        // slot 2 can be aimed at.
        client.Drag(SlotAt(DragDropArea.WeaponShop, 1), BackpackPanel.Instance!.Object.Find("openButton")!.Get<KestroButton>()!, release: false);
        client.Host.Frame();
        Assert.Equal(BackpackPanel.BackpackState.Small, BackpackPanel.Instance.ShownState);
        Pointer.Move(SlotAt(DragDropArea.Backpack, 2).Rect.ToScreen(Vector2.Zero));
        client.Host.Frame();
        client.LetGo().Settle();
        // Slots count from 1 and the list from 0, so slot 2 is Packed[1]. Without gold it stays
        // empty and a floating text appears.
        Assert.Equal((ItemType.None, true), (Packed[1].Type, FloatingTextManager.HasFloatingTexts));

        client.Bless("gold", ware.Coins);
        long coins = Model.Ressources.Coins;
        client.Drag(SlotAt(DragDropArea.WeaponShop, 1), SlotAt(DragDropArea.Backpack, 2)).Settle();
        Assert.Equal((ware.Identifier, coins - ware.Coins), (Packed[1].Identifier, Model.Ressources.Coins));
        Assert.False(ware.Equals(FirstWare));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ware_that_is_let_go_on_the_closed_backpack_takes_its_first_free_place(bool portrait)
    {
        Start(portrait);
        var ware = FirstWare;
        client.Bless("gold", ware.Coins);
        // This fills Packed[0], which makes Packed[1] the first free place.
        client.Bless("item");
        client.Carry(SlotAt(DragDropArea.WeaponShop, 1), BackpackPanel.Instance!.Object.Find("openButton")!.Get<KestroButton>()!).Settle();
        Assert.Equal(ware.Identifier, Packed[1].Identifier);
    }

    [Fact]
    public void A_ware_under_a_resting_pointer_is_explained_and_compared_once_it_moves()
    {
        Start();
        // The slot's position is taken in the shop, but the pointer goes there while the town is
        // shown, so the shop opens beneath it without a movement. One small step then brings up
        // two tooltips.
        var place = SlotAt(DragDropArea.WeaponShop, 1).Rect.ToScreen(Vector2.Zero);
        client.Visit(NavigationSection.Town);
        Pointer.Move(place);
        client.Visit(NavigationSection.WeaponShop);
        Assert.Empty(ToolTip.VisibleTooltips);
        Pointer.Move(place + Vector2.One);
        client.Settle();
        Assert.Equal(2, ToolTip.VisibleTooltips.Count);

        // Under a dialog even a moving pointer brings up no tooltip. Closing it brings both back
        // without another movement.
        new OpenDialogAction(new() { Title = "By the way" }).Execute();
        client.Settle();
        Pointer.Move(place);
        client.Settle();
        Assert.Empty(ToolTip.VisibleTooltips);
        client.CloseDialogs().Settle();
        Assert.Equal(2, ToolTip.VisibleTooltips.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_shop_tells_once_of_its_films_and_the_answer_outlives_the_program(bool isRefused)
    {
        client = new PlayedClient().Enter(level: 20);
        Model.TV.HasUserPermission = true;
        Visit(NavigationSection.WeaponShop);
        if (isRefused) Click("toggle");
        Click("okButton");
        // Reading the preferences again replaces what is in memory, so the answer counts only if
        // the click has saved it.
        Model.Settings.LoadFromPreferences();
        Assert.Equal((!isRefused, 2), (Model.Settings.TVInShopOn, Model.Settings.AutoEnabledAdsStatus));
    }

    [Theory]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Unsent)]
    public void New_wares_cost_a_mushroom_and_a_failure_gives_the_button_back(FaultKind fault)
    {
        Start();
        var ware = FirstWare;
        long mushrooms = Model.Ressources.Mushrooms;
        client.World.Control.Fail(NewWares, fault, text: "need more coins");
        Click(NewGoodsButton);
        client.CloseDialogs();
        Assert.True(ware.Equals(FirstWare));
        // The failed attempt has left the old ware. Return triggers the next one, which succeeds,
        // and one mushroom is the price of both together.
        client.Host.Press(Key.Return);
        client.Settle();
        Assert.Equal((false, mushrooms - 1), (ware.Equals(FirstWare), Model.Ressources.Mushrooms));

        // A negative blessing takes away all that he has. Return must then send no request.
        client.Bless("mushrooms", -Model.Ressources.Mushrooms);
        client.Host.Press(Key.Return);
        Assert.Equal((false, 0), (CanClick(NewGoodsButton), ARequest.RequestCount));
    }

    [Fact]
    public void Epics_hold_the_button_for_a_moment_and_are_not_rerolled_unasked()
    {
        Start(level: 50);
        client.Bless("mushrooms", 100);
        client.Bless("sub", (long)SpecialSubEvent.EpicShop);
        client.CloseDialogs();
        Assert.True(IsShown("weaponEpicOverlay"));
        // Renews the wares until an epic is among them. Each round waits for the button and
        // confirms if a dialog asks. The body runs before the first check, so the loop ends right
        // after a click on the button.
        do
        {
            client.Host.Until(() => CanClick(NewGoodsButton), what: "the button");
            client.Host.Click(Find(NewGoodsButton));
            if (Dialog == ScreenType.Dialog) client.Host.Click(Find("okButton"));
            client.Settle();
        }
        while (!Model.WeaponShop.HasAnyEpics);
        // One frame after the epic has come the button is still held. Two seconds later it works
        // again but asks first, and refusing keeps the ware.
        client.Host.Frame();
        Assert.Equal((false, true), (CanClick(NewGoodsButton), FloatingTextManager.HasFloatingTexts));
        client.Host.Run(seconds: 2);
        var ware = FirstWare;
        Click(NewGoodsButton);
        Click("cancelButton");
        Assert.True(ware.Equals(FirstWare) && CanClick(NewGoodsButton));
    }

    [Fact]
    public void After_a_video_the_shop_asks_silently_once_a_second_until_another_answer_comes()
    {
        Start();
        // Three refusals are lined up, two that ask for patience and one with another text. After
        // 1.5 seconds the shop shows dots and no dialog; by 2.5 seconds the third has come and the
        // placement is cleared.
        client.World.Control.Fail(NewWares, FaultKind.Refused, text: "need to watch more videos", times: 2);
        client.World.Control.Fail(NewWares, FaultKind.Refused, text: "need more coins");
        Model.TV.RewardedPlacement = PlacementType.RerollWeaponShop;
        client.Host.Run(seconds: 1.5);
        Assert.Equal(("...", false, ScreenType.None), (TextOf("newGoodsButtonText"), CanClick(NewGoodsButton), Dialog));
        client.Host.Run(seconds: 1);
        Assert.Equal(PlacementType.Undefined, Model.TV.RewardedPlacement);
        client.CloseDialogs();
        Assert.True(CanClick(NewGoodsButton));
    }

    [Fact]
    public void The_other_shop_takes_over_backpack_and_counter_and_its_keeper_tires_at_night()
    {
        Start();
        client.OpenBackpack().Visit(NavigationSection.MagicShop);
        Assert.Equal((ItemEvaluationContext.Shops, BackpackPanel.BackpackState.Small),
            (ItemSlotHelper.ItemEvaluationContext, BackpackPanel.Instance!.ShownState));
        Assert.Same(Model.MagicShop.Items[0], SlotAt(DragDropArea.MagicShop, 1).Item);
        // Four looks, six hours apart, go once round the day, whatever the hour at the start. The
        // set drops repeats, so exactly two pictures must remain.
        HashSet<string> looks = [];
        for (int hours = 0; hours < 24; hours += 6)
        {
            client.Wait(6 * 3600);
            looks.Add(Main.Root.GetBelow<ShopRoom>()!.Object.Find("quibbet")!.Get<Image>()!.Picture);
        }
        Assert.Equal(2, looks.Count);

        Visit(NavigationSection.Town);
        Assert.Equal((ItemEvaluationContext.None, false), (ItemSlotHelper.ItemEvaluationContext, BackpackPanel.Instance.Object.Active));
    }
}
