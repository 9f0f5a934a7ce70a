/*
 * Plays the dealer's shop against a practice store: mushroom packages, special packs, the black
 * market, frames, vouchers and the offer wall. Start opens the shop and assigns the client; a test
 * then usually notes a balance, picks an offer, goes through the till or a dialog, and compares
 * the balance afterwards. Balances are read live from Model, so AwaitNews, or LogInAs which ends
 * with it, comes before checks that depend on a payment being delivered. Fault tests break one
 * command and then require that the goods arrive once.
 */
using KestroGames.PracticeWorld;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

public sealed class DealerTests : WithClient
{
    /// <summary>
    /// Mushrooms in the first basic package, also used as the unit for larger sums: 3 * Handful is
    /// 75.
    /// </summary>
    const int Handful = 25;

    static long Mushrooms => Model.Ressources.Mushrooms;
    /// <summary>
    /// Gives an empty text unless a plain dialog is open, so waiting loops can compare it at any
    /// moment without looking for a title that is not there.
    /// </summary>
    static string Notice => Dialog == ScreenType.Dialog ? TextOf("titleText") : "";

    PlayedClient Start(bool portrait = false, int level = 1) => client = new PlayedClient(portrait).Enter(level: level).Visit(NavigationSection.Dealer);

    /// <summary>
    /// Buys the first basic offer; the button decides how the till ends, by payment, cancelling or
    /// deferral.
    /// </summary>
    PlayedClient Pay(string button = "payButton") => client.Pick<BasicOfferItem>().GoToTill().Press(button);

    /// <summary>Long enough for the news of a payment to be fetched.</summary>
    void AwaitNews()
    {
        client.Do(new PollRequest());
        client.Settle();
    }

    /// <summary>
    /// Logs out first, even when the name is the current player's, because a fresh login is what
    /// makes the game take up purchases left open. The closing poll fetches what they brought.
    /// </summary>
    void LogInAs(string name)
    {
        new LogoutCommand("another hero").Execute();
        client.Settle();
        new LoginCommand(name, PlayedClient.Password).Execute();
        client.Host.Until(() => Model.Server.IsConnected, what: "the login");
        client.Settle();
        AwaitNews();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_package_is_called_off_fails_and_is_bought(bool portrait)
    {
        Start(portrait);
        long before = Mushrooms;
        Assert.Equal(!portrait, OnTop.HasSubscreen(ScreenType.MushroomDealer));
        Pay("cancelButton");
        // Cancelling leads back to the offer's dialog with the loading screen released, so the
        // next line can return to the till without picking again.
        Assert.Equal((ScreenType.InAppPurchaseDialog, "1 play money", false), (Dialog, TextOf("priceLabel"), LoadingScreen.Instance!.ForceShow));
        client.GoToTill().Press("failButton");
        Assert.Equal("No deal", Notice);
        client.CloseDialogs();
        Pay().Host.Until(() => Notice == "It's a deal", what: "the notice");
        Assert.Contains("A Handful", TextOf("contentText"));
        Assert.Equal((before + Handful, Handful), (Mushrooms, Model.Players.Own.MushroomsPaid));
        // A finished purchase must leave nothing behind, neither an open entry in the store nor a
        // Guid-named key in the preferences.
        Assert.Empty(PracticeStore.OpenPurchases);
        Assert.DoesNotContain(Preferences.Keys, key => Guid.TryParse(key, out _));

        // The refund takes back the 25 mushrooms, so the balance returns to where it began.
        client.CloseDialogs().Bless("refund");
        client.Settle();
        Assert.Equal((before, "Payment returned"), (Mushrooms, Notice));
    }

    [Theory]
    [EveryFault("ShopPreCheckout", "ShopCheckout")]
    public void A_paid_package_is_credited_once_whatever_happens(string command, FaultKind fault)
    {
        Start();
        long before = Mushrooms;
        Suffer(command, fault, () => Pay());
        // The new login gives an interrupted purchase its second chance. Exactly 25 more is
        // required: 0 would mean a lost payment, 50 a double credit.
        LogInAs(PlayedClient.Name);
        Assert.Equal(before + Handful, Mushrooms);
        Assert.Empty(PracticeStore.OpenPurchases);
    }

    [Fact]
    public void Deferred_purchases_wait_for_their_buyer_and_come_together()
    {
        const string Other = "Dame Edna";
        Start();
        long before = Mushrooms;
        client.Do(new AccountCreateRequest(Other, PlayedClient.Password, "edna@example.com", Gender.Female, Race.Elf, Class.Mage, new FaceData(), 0, "", "en"));
        // Returns to the first hero after the second account is made, so that the deferred
        // purchases belong to him.
        LogInAs(PlayedClient.Name);
        client.Visit(NavigationSection.Dealer);
        Pay("deferButton").CloseDialogs().Pick<BasicOfferItem>(1).GoToTill().Press("deferButton");
        Assert.Equal("Put aside for you", Notice);
        LogInAs(Other);
        // The other hero gets nothing and both purchases stay open. Comparing with the first
        // hero's balance relies on both new heroes starting with equally many mushrooms.
        Assert.Equal((before, 2), (Mushrooms, PracticeStore.OpenPurchases.Length));
        LogInAs(PlayedClient.Name);
        // Both arrive at their buyer's login: 25 from the first package and 50 from the second
        // make 3 * Handful.
        Assert.Equal((before + 3 * Handful, 0), (Mushrooms, PracticeStore.OpenPurchases.Length));

        client.Visit(NavigationSection.Dealer);
        // Opens another offer's dialog while the third deferred payment is still out, to see that
        // its arrival credits the mushrooms without pushing the open dialog aside.
        Pay("deferButton").CloseDialogs().Pick<BasicOfferItem>(5).Wait(seconds: 60);
        client.Host.Until(() => Mushrooms == before + 4 * Handful, what: "the late payment");
        client.Settle();
        Assert.Equal(ScreenType.InAppPurchaseDialog, Dialog);
        // The notice held back for the late payment and the one for this purchase now come in
        // turn, the older first.
        client.GoToTill().Press("payButton").Host.Until(() => Notice == "It's a deal", what: "the notices");
        Assert.Contains("A Handful", TextOf("contentText"));
        Click("okButton");
        Assert.Contains("The Whole Forest", TextOf("contentText"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_run_finishes_what_the_last_one_left_at_the_till(bool wasPaid)
    {
        Start();
        long before = Mushrooms;
        client.Pick<BasicOfferItem>().GoToTill();
        // The store goes on, but the game hears nothing of it any more.
        DeviceStore.Service = new PracticeStore();
        // The old sheet is still open and can be paid although the game's store was replaced. Paid
        // or not, the login must close the purchase: 25 mushrooms in one case, 0 in the other.
        if (wasPaid) client.Press("payButton");
        LogInAs(PlayedClient.Name);
        Assert.Equal((wasPaid ? Handful : 0, 0), (Mushrooms - before, PracticeStore.OpenPurchases.Length));
    }

    /// <summary>
    /// The proof is written for the first product. The first case claims just that, the second
    /// claims another product, and the third names another buyer; only the first may be credited.
    /// </summary>
    [Theory]
    [InlineData("package_play1", "", true)]
    [InlineData("package_play100", "", false)]
    [InlineData("package_play1", "9_7009_1_1", false)]
    public void A_receipt_buys_its_own_product_for_its_own_buyer(string product, string buyer, bool isTaken)
    {
        Start();
        long before = Mushrooms;
        // Rings up the payment directly, without the shop screens. Its tag comes from the observer
        // and is sent again as TransactionUUID, so receipt and request speak of the same
        // transaction.
        var paid = Till.Ring(new("1", Till.Products[0].PlatformID, TransactionObserver.GetUUID(), StoreTransactionState.Purchasing));
        string proof = PurchaseProof.Write(paid, Till.Products[0], buyer == "" ? Model.PlayerIDString : buyer);
        new ShopCheckoutRequest { Platform = PaymentPlatformID.Android, ProductID = product, Signature = proof, TransactionUUID = paid.Tag }.Execute();
        AwaitNews();
        Assert.Equal(isTaken ? Handful : 0, Mushrooms - before);
    }

    [Theory]
    [EveryFault("ShopCatalog", "ShopCheckout")]
    public void The_free_pack_is_had_once(string command, FaultKind fault)
    {
        Start();
        long before = Model.Ressources.LuckyCoins;
        Suffer(command, fault, () => client.Pick<SpecialOfferItem>().Press("okButton"));
        client.Visit(NavigationSection.Dealer);
        // Takes the pack again only if it is still offered free in first place, which means the
        // fault kept it from being had. Either way the gain must be 20 coins, not 40.
        if (Model.Payment.SpecialOffers[0].IsFree) client.Pick<SpecialOfferItem>().Press("okButton");
        AwaitNews();
        Assert.Equal(before + 20, Model.Ressources.LuckyCoins);
        Assert.Equal("pack_rider", Assert.Single(DealerPlay.Offers<SpecialOfferItem>()).SpecialOffer.TitleLocaKey);
    }

    [Fact]
    public void What_was_bought_is_read_while_the_shop_is_fetched_anew()
    {
        // Armed after Start has opened the dealer, so the delay falls on the catalog fetched after
        // the purchase.
        Start().World.Control.Fail("ShopCatalog", FaultKind.Late, 5000);
        client.Pick<SpecialOfferItem>().Click("okButton");
        client.Host.Until(() => Notice == "It's a deal", what: "the notice");
        client.Host.Run(seconds: 1);
        // The slow fetch must not cover the notice with a loading screen, or the player could not
        // read it.
        Assert.False(LoadingScreen.Instance!.ForceShow);
        client.Host.Click("okButton");
        client.Host.Run(seconds: 0.5);
        // It is still there, but not sold twice.
        client.Host.Click(DealerPlay.Offers<SpecialOfferItem>()[0].Object.Find("buyButton")!);
        client.Host.Run(seconds: 0.5);
        // The old catalog still shows the pack, but clicking it must open nothing until the new
        // one leaves a single pack.
        Assert.Equal(ScreenType.None, Dialog);
        client.Host.Until(() => DealerPlay.Offers<SpecialOfferItem>().Length == 1, what: "the new catalog");
    }

    [Fact]
    public void What_was_bought_is_not_sold_again_when_the_new_catalog_comes_behind_a_dialog()
    {
        Start().World.Control.Fail("ShopCatalog", FaultKind.Late, 2000);
        client.Pick<SpecialOfferItem>().Click("okButton");
        client.Host.Until(() => Notice == "It's a deal", what: "the notice");
        client.Host.Click("okButton");
        // Opens the voucher dialog while the catalog is under way, so that it arrives behind it.
        // Once the dialog is closed, the shop must show the new offers and not the ones it
        // covered.
        client.Host.Click("voucherButton");
        client.Settle();
        Assert.Equal(ScreenType.Voucher, Dialog);
        client.Host.Press(Key.Escape);
        client.Settle();
        Assert.Equal("pack_rider", Assert.Single(DealerPlay.Offers<SpecialOfferItem>()).SpecialOffer.TitleLocaKey);
    }

    [Theory]
    [InlineData(FaultKind.Late)]
    [InlineData(FaultKind.Refused)]
    public void A_pack_that_is_paid_for_is_not_sold_again_before_it_is_there(FaultKind fault)
    {
        // Armed between the till and the payment, so the money is taken while the goods are
        // delayed or refused.
        Start().Pick<SpecialOfferItem>(1).GoToTill().World.Control.Fail("ShopCheckout", fault, 5000, "the till is full");
        client.Host.Click("payButton");
        // Leaving for the stable and coming back shows that the block on a second sale outlives
        // the shop screen. The next click then brings the notice and no new till.
        foreach (var section in (NavigationSection[])[NavigationSection.Stable, NavigationSection.Dealer])
        {
            client.Host.Run(seconds: 1);
            Features.Open(section);
        }
        client.Host.Run(seconds: 1);
        var pack = DealerPlay.Offers<SpecialOfferItem>()[1];
        client.ScrollTo(pack).Host.Click(pack.Object.Find("buyButton")!);
        client.Host.Run(seconds: 0.5);
        Assert.Equal("Put aside for you", Notice);
    }

    [Fact]
    public void Packs_bring_a_mount_a_potion_and_in_their_season_the_silver_frame()
    {
        Start().Pick<SpecialOfferItem>(1).GoToTill().Press("payButton");
        AwaitNews();
        Assert.Equal((MountType.GriffinDragon, 50_100), (Model.Players.Own.MountType, Model.Ressources.Coins));

        long before = Mushrooms;
        client.Bless("sub", (long)SpecialSubEvent.MushroomSale);
        client.Bless("special", (long)SpecialEvent.WinterSale);
        client.Bless("time", 60);
        // The shop is visited anew after the blessings so that it offers the seasonal pack, which
        // now stands first.
        client.Visit(NavigationSection.Dealer).Pick<SpecialOfferItem>().GoToTill().Press("payButton");
        AwaitNews();
        Assert.Equal(before + 600, Mushrooms);
        Assert.True(Model.Players.Own.HasFrame(FrameType.Silver));
    }

    [Fact]
    public void The_black_market_wants_its_price_sells_out_and_refills()
    {
        Start();
        // Finds the offer priced in wood wherever it stands. The same index serves the model's
        // list and the items on screen, so both must keep the same order.
        int place = Model.Payment.BlackMarketOffers.FindIndex(offer => offer.Cost.Type == OfferContentType.Wood);
        // Without the wood, the attempt ends in the client's exception, which shows that the price
        // really bars the way.
        Assert.Contains("lies over", Assert.Throws<InvalidOperationException>(() => client.Pick<BlackMarketOfferItem>(place)).Message);
        // Grants exactly the price, so a remainder of 0 proves it was paid in full.
        client.Bless("wood", Model.Payment.BlackMarketOffers[place].Cost.Amount);
        client.Pick<BlackMarketOfferItem>(place).Press("okButton").CloseDialogs();
        Assert.Equal((0, true), (Model.Ressources.Wood, DealerPlay.Offers<BlackMarketOfferItem>()[place].Offer.Purchased));
        client.Bless("market");
        client.Settle();
        Assert.DoesNotContain(DealerPlay.Offers<BlackMarketOfferItem>(), item => item.Offer.Purchased);
    }

    [Theory]
    [EveryFault("PlayerGoldFrameBuy")]
    public void The_golden_frame_is_paid_once(string command, FaultKind fault)
    {
        // Tops the balance up to exactly 1000; a hero with 25 would get 975. As the frame costs
        // all of it, the final 0 shows one full payment.
        Start().Bless("mushrooms", 1000 - Mushrooms);
        Suffer(command, fault, () => client.Visit(NavigationSection.Dealer).Pick<FrameOfferItem>().Press("okButton"));
        AwaitNews();
        // Buys again only if the poll shows that the frame is not owned, since a lost answer may
        // hide a purchase that went through.
        if (!Model.Players.Own.HasGoldFrame) client.Visit(NavigationSection.Dealer).Pick<FrameOfferItem>().Press("okButton");
        // A lost answer is exempt: the frame may be owned without its unlock screen having been
        // shown.
        if (fault != FaultKind.Lost) Assert.Equal(ScreenType.FeatureUnlock, Dialog);
        Assert.Equal((0, true), (Mushrooms, Model.Players.Own.HasGoldFrame));
    }

    [Fact]
    public void A_guest_is_told_of_accounts_and_leaves()
    {
        client = new PlayedClient().Enter();
        // Start is not used because it would open the dealer before the player is marked as
        // unsaved.
        PlayerPrefHandling.Local.SetCurrentPlayerUnsaved(Model, true, savePrefs: false);
        Visit(NavigationSection.Dealer);
        Assert.Equal((ScreenType.InAppPurchase, ScreenType.VQAccountInfo), (Screen, Dialog));
        client.CloseDialogs();
        Assert.NotEqual(ScreenType.InAppPurchase, Screen);
        client.SignIn().Visit(NavigationSection.Dealer);
        Assert.Equal((ScreenType.VQAccountCharacterConnect, false), (Screen, LoadingScreen.Instance!.ForceShow));
    }

    [Fact]
    public void A_voucher_counts_once_and_leads_to_the_mail()
    {
        Start().Press("voucherButton");
        Assert.False(CanClick("okButton"));
        Assert.Contains("does not know", Redeem("<b>nonsense"));
        Assert.Contains("expired", Redeem("LASTYEAR"));
        // The first "flush" never reaches the partner, so the code must stay unspent and work on
        // the next try.
        client.World.Control.Fail(Partners.Coupons, FaultKind.Unsent);
        Assert.Contains("No answer", Redeem("flush"));
        Assert.Contains("waiting in the mail", Redeem("flush"));
        client.Press("okButton").Await(ScreenType.Inbox).Visit(NavigationSection.Dealer);
        // The capital spelling must count as the same used code.
        Assert.Contains("already", Redeem("FLUSH"));

        // Closes the previous answer, enters the code in a fresh dialog and returns the text of
        // the reply.
        string Redeem(string code)
        {
            client.CloseDialogs().Press("voucherButton").Fill("voucherInput", code).Press("okButton");
            return TextOf("contentText");
        }
    }

    [Fact]
    public void The_offer_wall_pays_for_what_was_done()
    {
        Start();
        long before = Mushrooms;
        client.Press("offerwallButton").Press("closeButton");
        Assert.Equal((before, ""), (Mushrooms, Notice));
        client.Press("offerwallButton").Press("doneButton").Press("closeButton");
        // The pay varies, so a range is checked and not one sum.
        Assert.InRange(Mushrooms - before, 2, 5);
        Assert.Equal("Paid in mushrooms", Notice);
    }

    [Theory]
    [EveryFault(Partners.Wall, Partners.WallDone)]
    public void A_note_on_the_wall_is_paid_once_whatever_happens(string call, FaultKind fault)
    {
        Start();
        long before = Mushrooms;
        client.World.Control.Fail(call, fault, 2000, text: "server full");
        client.Press("offerwallButton");
        if (call == Partners.WallDone) client.Press("doneButton");
        client.Host.Run(seconds: 3);
        // Only a late answer leaves the normal hint; a refusal, too, is shown as "No answer".
        Assert.Equal(fault != FaultKind.Late, PracticeSheet.Top!.Find("hintText")!.Get<RichText>()!.PlainText.HasPrefix("No answer"));
        client.Press("closeButton").CloseDialogs().Press("offerwallButton");
        // Presses done again only if nothing has been paid, so a note credited despite the fault
        // is not handed in twice.
        if (Mushrooms == before) client.Press("doneButton");
        client.Press("closeButton");
        Assert.InRange(Mushrooms - before, 2, 5);
    }

    [Fact]
    public void Before_a_world_has_started_vouchers_and_the_wall_are_shut()
    {
        client = new PlayedClient().Enter();
        client.Settle();
        long now = (long)Model.Server.EstimatedServerTime;
        // Puts the present between pre-registration, 5 before now, and the start, 500 after it.
        // The dealer must still open, with just these two buttons shut.
        Model.Server.PreRegistrationTime = now - 5;
        Model.Server.ServerStartTime = now + 500;
        new OpenDealerCommand().Execute();
        Await(ScreenType.InAppPurchase);
        Assert.Equal((false, false), (CanClick("voucherButton"), CanClick("offerwallButton")));
    }
}
