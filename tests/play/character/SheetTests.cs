/*
 * Plays through the own character sheet, from clicks, keys and drags to the state that the model
 * holds afterwards. A test has to set the client first, by Start or with a Collector, since the
 * static helpers read the model and the sheet which that client has brought up. Bless hands out
 * what a test needs, and Settle, Await and Until let answers arrive before texts and slots are
 * compared. Suffer and Control.Fail make a named command go wrong, to show that typed text and
 * worn items survive it.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;
using static KestroGames.Varnquist.Stage.SheetPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The own sheet: buying, writing, drinking, and dressing the doll and the companions.</summary>
public class SheetTests : WithClient
{
    /// <summary>
    /// These names must match the commands for which faults are ordered. As constants they can
    /// stand in the EveryFault attribute and as patterns in the switch of the last test.
    /// </summary>
    const string Buy = "PlayerAttributIncrease", Describe = "PlayerSetDescription", Swap = "PlayerDummySwap", Hang = "PlayerSetActiveFrame";
    const string PollAlbum = "PlayerPollScrapbook";
    const int SmallStrengthPotion = 1;

    static OwnPlayer Hero => Model.Players.Own;
    /// <summary>
    /// Several texts on the sheet share one object name, so the index picks among them in the order
    /// in which they are found; ElementAt throws if there are too few.
    /// </summary>
    static string Shown(string name, int index = 0) => OnSheet<RichText>(name).ElementAt(index).PlainText;
    static KestroInputField Input => OnSheet<KestroInputField>("descriptionInput").Single();
    /// <summary>
    /// Texts that have stopped running are left out, so a message has to be looked for while it
    /// still floats.
    /// </summary>
    static IEnumerable<string> Rising => FloatingTextManager.Instance!.FloatingTexts.Where(text => text.Running).Select(text => text.Text.PlainText);

    void Start(bool portrait = false) => client = new PlayedClient(portrait).Enter().CloseDialogs();

    /// <summary>
    /// The field keeps the focus afterwards, and the text is not sent until the focus goes
    /// elsewhere. Tests use that gap to let news arrive or to order a fault.
    /// </summary>
    void Write(string text)
    {
        client.TurnTo(CharacterTab.Description).Click(Input.Object);
        client.Host.Type(text);
    }

    /// <summary>
    /// This marks the gold cell without confirming it; a click on confirmFrame has to follow before
    /// the frame is hung.
    /// </summary>
    void ChooseGoldFrame()
    {
        client.OpenOptions(SettingsTab.Character).Reach("frameButton");
        client.Settle().Click(Main.Root.GetAllBelow<GridCell>().Single(cell => cell.Frame.Type == FrameType.Gold).Object);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Points_are_bought_until_the_gold_runs_out(bool portrait)
    {
        Start(portrait);
        client.Host.Press(Key.C);
        client.Settle();
        int price = PriceCalculations.CalculateAttributeBoostPrice(0);
        int dexterity = int.Parse(Shown("valueTexts", 1));
        // The gift tops the purse up to exactly one price: with 30 coins and a price of 100 it
        // would be 70. One purchase therefore leaves 0, and the buttons must lock.
        client.Bless("gold", price - Model.Ressources.Coins);
        client.ClickOnSheet("increaseButtons", 1);
        Assert.Equal(($"{dexterity + 1}", 0), (Shown("valueTexts", 1), Model.Ressources.Coins));
        Assert.All(OnSheet<KestroButton>("increaseButtons"), button => Assert.False(button.Interactable));
    }

    [Fact]
    public void A_description_outlasts_news_from_the_server_and_the_closing_of_the_sheet()
    {
        Start();
        client.OpenSheet();
        Write("Bold");
        // Its answer brings news of the hero while the field is still being written in. The words
        // typed next must join on to "Bold" and not find the field emptied.
        client.Do(new PlayerAttributeIncreaseRequest(1));
        client.Host.Type(" & brave");
        // The sheet is left without a click elsewhere first, so closing it has to save the text as
        // well.
        new OpenTownCommand().Execute();
        client.Await(ScreenType.Town).Settle().OpenSheet();
        Assert.Equal(("Bold & brave", "Bold & brave"), (Hero.Description, Input.Text));
    }

    [Theory]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Unsent)]
    public void A_description_that_could_not_be_saved_is_not_lost(FaultKind fault)
    {
        Start();
        client.OpenSheet();
        Write("Bold & brave");
        // Taking the focus away is what sends the description. The full name is needed because
        // Input alone means the property of this class.
        Suffer(Describe, fault, () => KestroGames.Engine.Input.Selected = null);
        client.Do(new PlayerAttributeIncreaseRequest(1));
        // The model still has no description, yet the field keeps the typed words even after
        // another answer has come in.
        Assert.Equal(("", "Bold & brave"), (Hero.Description, Input.Text));
        new OpenTownCommand().Execute();
        client.Await(ScreenType.Town).Settle().OpenSheet();
        // Now the model has the text too, so it was sent again after the failed attempt.
        Assert.Equal(("Bold & brave", "Bold & brave"), (Hero.Description, Input.Text));
    }

    [Fact]
    public void A_potion_is_drunk_prolonged_and_poured_away()
    {
        Start();
        client.Bless("potion", SmallStrengthPotion);
        client.Bless("potion", SmallStrengthPotion);
        client.OpenSheet();
        string prolonged = LocaProvider.Localize("floating_text_potion_prolonged");
        foreach (int place in (int[])[1, 2])
        {
            // The first potion is dropped on the face, place 0 of the inventory, and the second on
            // the last potion field, so both ways of drinking are covered.
            Component mouth = place == 1 ? SlotAt(DragDropArea.Inventory, 0) : OnSheet<CharacterPotionInfo>("potionInfos").Last();
            client.Drag(SlotAt(DragDropArea.Backpack, place), mouth);
            // Backpack slots count from one and Packed from zero, hence place - 1: the potion from
            // slot 2 has to vanish from Packed[1].
            client.Host.Until(() => Packed[place - 1].Type == ItemType.None);
            // The first drink starts the effect and must not be called a prolonging; the second,
            // of the same kind, must.
            Assert.Equal(place == 2, Rising.Contains(prolonged));
        }
        client.Settle().ClickOnSheet("potionInfos").Await(ScreenType.RemovePotionDialog);
        Click("removeButton");
        client.Settle();
        // Two drinks of one kind made a single effect, so one removal leaves every field empty.
        Assert.All(OnSheet<CharacterPotionInfo>("potionInfos"), info => Assert.Null(info.Potion));
    }

    /// <summary>The one before it is gone by the time that the player says yes.</summary>
    /// <param name="fault">What became of the answer when it was poured away a moment ago; none if it ran out.</param>
    /// <param name="delay">Milliseconds that the other answers take, by which the clock here is behind.</param>
    [Theory]
    [InlineData(null, 0)]
    [InlineData(null, 3000)]
    [InlineData(FaultKind.Late, 3000)]
    [InlineData(FaultKind.Lost, 3000)]
    public void Only_the_potion_that_was_asked_about_is_poured_away(FaultKind? fault, int delay)
    {
        const int Dexterity = 2, Intelligence = 3, Hour = 3600;
        Start();
        foreach (int kind in (int[])[SmallStrengthPotion, Dexterity, Intelligence])
        {
            client.Bless("potion", kind);
            // Each potion arrives in the first backpack place and is drunk at once. The hour after
            // it staggers the effects, so strength has run longest and stands first.
            client.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 1, DragDropArea.Inventory, 0, Packed[0]));
            client.Wait(Hour);
        }
        client.OpenSheet();
        // Set after the preparations, so that these are not slowed down.
        client.World.Control.Slowness = () => delay;
        if (fault is { } wrong)
        {
            // The strength potion is poured away first, with its answer held back or lost, so the
            // list here still shows it when the next dialog is opened.
            client.World.Control.Fail("PlayerPotionKill", wrong, 5000);
            client.ClickOnSheet("potionInfos");
            client.Host.Click("removeButton");
        }
        else client.Do(new PollRequest());
        // Index 1 is dexterity for as long as strength is still listed; once that is gone the
        // others move up, and the dialog must not follow the index.
        client.Host.Click(OnSheet<CharacterPotionInfo>("potionInfos").ElementAt(1).Object);
        client.Host.Run(seconds: 1);
        // A second before it ends by the clock here.
        if (fault == null) client.Wait(Hero.Potions[0]!.Time - (long)Model.Server.EstimatedServerTime - 1);
        client.Host.Until(() => CanClick("removeButton"), what: "news of the other");
        client.Host.Click("removeButton");
        client.Settle();
        client.Do(new PollRequest());
        // Strength has gone by time or by the first removal and dexterity by the second, so
        // intelligence, 3, is left alone. Entries with a RawType of 0 are passed over.
        Assert.Equal([Intelligence], Hero.Potions.OfType<Potion>().Where(potion => potion.RawType > 0).Select(potion => (int)potion.RawType));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_doll_takes_and_gives_back_all_that_is_worn(bool portrait)
    {
        client = new PlayedClient(portrait).Collector(equipment: 0).OpenSheet();
        var weapon = Hero.Inventory.GetWeapon(secondaryWeapon: false)!.Identifier;
        // The second button turns to the doll and the first then swaps the equipment, so the order
        // of the clicks matters.
        client.ClickOnSheet("actionButton2").ClickOnSheet("actionButton1");
        // Place 0 is the portrait and the worn items follow it, hence the + 1 on the weapon's
        // index.
        Assert.Equal(("Doll", weapon), (Shown("nameText"), SlotAt(DragDropArea.Doll, Inventory.WeaponIndex + 1).Item?.Identifier));
        client.ClickOnSheet("actionButton2");
        Assert.False(SlotAt(DragDropArea.Inventory, Inventory.WeaponIndex + 1).HasItem);
        client.ClickOnSheet("actionButton1");
        Assert.Equal(weapon, SlotAt(DragDropArea.Inventory, Inventory.WeaponIndex + 1).Item?.Identifier);
    }

    [Fact]
    public void A_companion_is_dressed_and_stays_on_the_sheet_from_room_to_room()
    {
        client = new PlayedClient().Collector(equipment: 0).OpenSheet();
        var ring = Packed[0].Identifier;
        client.Host.Press(Key.Right);
        client.Settle().ClickOnSheet("companionButtons", (int)CompanionType.Mark);
        // The texts are copied into an array before the drag; a lazy query would read the new
        // values on both sides of the comparison.
        string[] bare = [.. OnSheet<RichText>("valueTexts").Select(text => text.PlainText)];
        client.Drag(SlotAt(DragDropArea.Backpack, 1), SlotAt(DragDropArea.TowerCompanion2, 0)).Settle();
        Assert.NotEqual(bare, OnSheet<RichText>("valueTexts").Select(text => text.PlainText));

        Visit(NavigationSection.WeaponShop);
        // The companion stays in view in the shop, but items are now judged in the context of
        // shops.
        Assert.Equal(("Mark", ItemEvaluationContext.Shops), (Shown("nameText"), ItemSlotHelper.ItemEvaluationContext));
        Assert.Contains(Sheet.InventoryView.InventorySlots, slot => ring.Equals(slot.Item?.Identifier));

        client.Host.Press(Key.C);
        Await(ScreenType.Character);
        client.Host.Press(Key.C);
        client.Settle();
        Assert.Equal(("Kunigunde", ItemEvaluationContext.OwnInventory), (Shown("nameText"), ItemSlotHelper.ItemEvaluationContext));
        // Moving between rooms and pressing C twice must not leave a second sheet under the root.
        Assert.Single(Main.Root.GetAllBelow<CharacterPortraitScreen>());
    }

    [Fact]
    public void The_library_tells_of_a_new_item_and_is_not_asked_again_and_again()
    {
        client = new PlayedClient().Enter(level: 20).CloseDialogs();
        client.Bless("gold", 987_654_300);
        client.OpenSheet().CloseDialogs().TurnTo(CharacterTab.Info);
        Scrapbooks.ResetFoundNewItems();
        client.Visit(NavigationSection.WeaponShop).OpenBackpack();
        // The item has to be one that the scrapbook lacks, or no "+1" would rise. First throws if
        // all six places hold known ones.
        var unknown = Enumerable.Range(1, 6).Select(place => SlotAt(DragDropArea.WeaponShop, place))
            .First(slot => !Scrapbooks.HasFoundItem(slot.Item!.Identifier));
        client.Drag(unknown, SlotAt(DragDropArea.Backpack, 1));
        client.Host.Until(() => Rising.Contains("+1"));
        client.World.Control.Fail(PollAlbum, FaultKind.Refused);
        client.Host.Run(seconds: 10);
        // An ordered fault is used up by the command that it strikes. If it is still waiting after
        // ten seconds, no poll was sent in that time.
        Assert.True(client.World.Control.WillFail(PollAlbum));
    }

    [Fact]
    public void A_new_doll_is_celebrated_and_shown()
    {
        Start();
        client.OpenSheet().Bless("feature", (long)UnlockType.Doll);
        // The gift came while the sheet was open; opening it again brings up the celebration,
        // which must be closed before the doll is shown.
        client.OpenSheet().Await(ScreenType.FeatureUnlock).Settle();
        OnTop.OnCloseClicked();
        client.Host.Until(() => Dialog == ScreenType.None);
        client.Settle();
        Assert.Equal(CompanionType.Doll, Sheet.CurrentCompanion);
    }

    [Fact]
    public void A_lent_frame_runs_out_without_taking_the_choice_along_and_gold_gilds_the_sheet()
    {
        Start();
        client.Bless("frame", (long)FrameType.Gold);
        client.Bless("frame", (long)FrameType.WorldBossGold);
        ChooseGoldFrame();
        Assert.Equal(3, Main.Root.GetAllBelow<GridCell>().Count());
        // A day and a second outlast the lent frame, and the three cells become two. The gold cell
        // was marked before that and must still be marked when it is confirmed.
        client.Wait(Config.DAY_AS_SECONDS + 1);
        client.Host.Run(seconds: 2);
        Assert.Equal(2, Main.Root.GetAllBelow<GridCell>().Count());
        client.Click("confirmFrame");
        client.Settle().CloseDialogs().OpenSheet();
        Assert.True(Sheet.Object.Find("goldInventoryOverlay")!.ActiveInHierarchy);
    }

    [Fact]
    public void An_item_is_taken_off_and_put_on_again_by_a_drop_on_the_face_which_a_click_changes()
    {
        Start();
        client.OpenSheet();
        var hand = SlotAt(DragDropArea.Inventory, Inventory.WeaponIndex + 1);
        string damage = Shown("valueTexts", 5);
        client.Drag(hand, SlotAt(DragDropArea.Backpack, 2)).Settle();
        Assert.Equal((false, ItemType.Weapon), (hand.HasItem, Packed[1].Type));
        // A drop on the portrait has to find the right slot by itself: the weapon goes back into
        // the hand, and the damage is the same as before.
        client.Drag(SlotAt(DragDropArea.Backpack, 2), SlotAt(DragDropArea.Inventory, 0)).Settle();
        Assert.Equal((true, damage), (hand.HasItem, Shown("valueTexts", 5)));

        // The same place answers a plain click by opening the face editor, so a drop and a click
        // must be told apart.
        client.Click(SlotAt(DragDropArea.Inventory, 0).Object);
        Await(ScreenType.CharacterEdit);
        client.Host.Press(Key.Escape);
        Await(ScreenType.Character);
    }

    [Theory]
    [EveryFault(Buy, Describe, Swap, Hang)]
    public void The_sheet_stays_usable(string command, FaultKind fault)
    {
        client = new PlayedClient().Collector(equipment: 0);
        client.Bless("frame", (long)FrameType.Gold);
        client.Bless("gold", 987_654_300);
        client.CloseDialogs().OpenSheet();
        if (command == Describe) Write("Beware of the hero");
        if (command == Hang) ChooseGoldFrame();
        // The description has no button of its own: a click on a tab takes the focus from the
        // field and so sends it.
        Suffer(command, fault, () => client.Host.Click(command switch
        {
            Buy => "increaseButtons",
            Swap => "actionButton1",
            Hang => "confirmFrame",
            _ => "tabButtons",
        }));
        if (command == Hang) client.CloseDialogs().OpenSheet();
        client.Bless("gold", 1);
        var shown = Sheet.InventoryView.InventorySlots.Select(slot => slot.Item?.Type ?? ItemType.None);
        // An empty slot counts as ItemType.None, so the comparison runs place by place and notices
        // an item that is shown where none is worn.
        Assert.Equal(Hero.Inventory.ItemsEquipped.Select(item => item.Type), shown);
    }
}
