namespace KestroGames.Varnquist.PlayTests;

public sealed class CommercialTests : WithClient
{
    void Start(bool portrait = false, bool isAllowed = true)
    {
        client = new PlayedClient(portrait);
        Model.TV.HasUserPermission = isAllowed;
        client.Enter(level: 20).WithFilms();
    }

    void WatchToTheEnd()
    {
        Assert.NotNull(PracticeSheet.Top);
        client.Host.Run(seconds: 7);
        client.Settle();
    }

    void SwitchOn()
    {
        new OpenTVAction().Execute();
        client.Settle();
    }

    [Fact]
    public void The_television_asks_first_and_pays_for_five_whole_films()
    {
        Start(isAllowed: false);
        Visit(NavigationSection.Adventure);
        SwitchOn();
        client.Press("okButton");
        SwitchOn();
        client.Press("closeButton");
        Assert.Equal((0, ScreenType.None), (Model.Ressources.LuckyCoins, Dialog));
        for (int film = 1; film <= 5; film++)
        {
            SwitchOn();
            WatchToTheEnd();
            Assert.Equal((3 * film, "Thanks for watching"), (Model.Ressources.LuckyCoins, TextOf("titleText")));
            client.CloseDialogs();
        }
        SwitchOn();
        Assert.Contains("last film", PracticeSheet.Top!.Find("contentText")!.Get<RichText>()!.PlainText);
    }

    [Fact]
    public void A_film_restocks_a_shop_once_a_day_and_nothing_else_does_so_for_free()
    {
        Start();
        Assert.Throws<InvalidOperationException>(() => client.Do(new PlayerNewWaresRequest(ShopType.Weapon, true)));
        Visit(NavigationSection.WeaponShop);
        long mushrooms = Model.Ressources.Mushrooms;
        client.CloseDialogs().Press("newGoodsButton");
        if (Dialog == ScreenType.Dialog && PracticeSheet.Top == null) client.Press("okButton");
        WatchToTheEnd();
        Assert.Equal((1, 0, mushrooms), (Model.Players.Own.StoreSkipWeapon, Model.Players.Own.StoreSkipMagic, Model.Ressources.Mushrooms));
    }

    [Fact]
    public void On_a_phone_a_film_ends_the_wait_in_the_arena()
    {
        Start(portrait: true);
        Visit(NavigationSection.Arena);
        client.Do(new PlayerArenaFightRequest(Main.Root.GetAllBelow<OpponentComponent>().First().Enemy!.Name, SkipFlag.None));
        Visit(NavigationSection.Arena);
        Main.Root.GetAllBelow<OpponentComponent>().First().OnFightOpponentClicked();
        Await(ScreenType.PvPPrefightDialog);
        client.Press("skipArenaVideoButton");
        WatchToTheEnd();
        Assert.Equal(ScreenType.Fight, Screen);
    }

    [Fact]
    public void On_a_phone_a_film_ends_a_journey()
    {
        Start(portrait: true);
        client.Do(new PlayerAdventureStartRequest(1, false));
        client.Visit(NavigationSection.Adventure).Press("skipJourneyVideoButton");
        WatchToTheEnd();
        Assert.Equal(ScreenType.Fight, Screen);
    }
}
