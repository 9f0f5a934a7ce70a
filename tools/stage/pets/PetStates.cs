/*
 * Shows the boarding house of the pets and what is reached from it: duels, hatching, habitats,
 * fights and the card. WithPets prepares nearly everything, by logging in, blessing the world with
 * pets, habitats and fruits, and then visiting the house. TurnTo, OpenDuels and Explore move on
 * from there and expect that screen to be open. Where upright and wide screens differ, the code
 * asks ScreenManager.IsPortrait and takes another way.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The boarding house, its card and its habitats.</summary>
public static class PetStates
{
    /// <summary>
    /// Throws if another screen is current, so read it only while the boarding house is shown.
    /// </summary>
    public static PetsScreen Boarding => (PetsScreen)ScreenManager.Instance!.CurrentScreen!;

    /// <summary>In the boarding house, with so many pets of each element and twenty more of each fruit.</summary>
    public static PlayedClient WithPets(this PlayedClient client, int each, int level, int beaten = 0)
    {
        // The blessings all come before the visit, so the screen opens with the pets, their level
        // and the beaten habitats in place.
        client.Enter(level: 80).Bless("hatch", each);
        client.Bless("habitat", beaten);
        client.Bless("petlevel", level);
        client.Bless("fruits", 20);
        return client.CloseDialogs().Visit(NavigationSection.Pets);
    }

    public static PlayedClient TurnTo(this PlayedClient client, PetType element)
    {
        // The element's number is the index of its tab, so the order of PetType and that of the
        // tab buttons must agree.
        client.Click(Boarding.Object.Find("tabController")!.Get<TabController>()!.TabButtons[(int)element].Object);
        return client;
    }

    public static PlayedClient OpenDuels(this PlayedClient client)
    {
        // Only the upright layout has the duels behind a button; otherwise there is nothing to do.
        if (ScreenManager.IsPortrait) client.Click("overlayButton");
        return client;
    }

    public static PlayedClient Explore(this PlayedClient client)
    {
        // The habitat button sits in the icon bar, which an upright screen shows only after
        // OpenDuels.
        client.OpenDuels().Click(Main.Root.GetAllBelow<PetIconBar>().First().Object.Find("habitatButton")!);
        return client.Await(ScreenType.PetDungeon);
    }

    [State("Pets", "first pets")]
    static void First(PlayedClient client)
    {
        // Both eggs are blessed after the visit, while the boarding house is already open.
        client.WithPets(each: 1, level: 1).Bless("egg", 22);
        client.Bless("egg", 82);
    }

    /// <summary>
    /// One method serves two state names, one of them for the upright screen.
    /// </summary>
    [State("Pets", "usual")]
    [State("PetsPortraitScreen", "usual")]
    static void Usual(PlayedClient client)
    {
        client.WithPets(each: 11, level: 40, beaten: 13).TurnTo(PetType.Fire).Do(new PlayerPetFeedRequest(61, 0, multiFeed: false));
        client.Do(new PlayerPetFeedRequest(63, 0, multiFeed: true));
    }

    [State("Pets", "fullest")]
    static void Fullest(PlayedClient client)
    {
        client.WithPets(each: 20, level: 190, beaten: 20).Bless("sub", (long)SpecialSubEvent.PetDay);
        client.Bless("fruits", 12_000);
        client.CloseDialogs().Do(new PlayerPetFeedRequest(2, 0, multiFeed: true));
    }

    [State("Pets", "duels")]
    static void Duels(PlayedClient client)
    {
        // WithPets has run before the request's arguments are worked out, so Own and its enemy are
        // there to be read.
        client.WithPets(each: 6, level: 25, beaten: 5).Do(new PetsPvPFightRequest(false, PlayedClient.Model.Pets.Own!.PvPEnemyID, PetType.Light));
        client.TurnTo(PetType.Water).OpenDuels();
    }

    [State("Pets", "hatching")]
    static void Hatching(PlayedClient client)
    {
        client.WithPets(each: 19, level: 30, beaten: 19).Bless("egg", 60);
        // The egg is given first; turning to its element then brings up the unlock screen, whose
        // button must be clicked before the hatching can be caught.
        client.TurnTo(PetType.Earth).Await(ScreenType.ElementUnlock).Click("takeButton");
        client.IsMoment = true;
    }

    [State("Fight", "pet duel")]
    static void Duel(PlayedClient client)
    {
        client.WithPets(each: 4, level: 20);
        // Plays a ready replay and sends no request, so the duel leaves the model's pets as they
        // were.
        new FightPetsPvPCommand(PetType.Fire, PetViewExtensions.Replay(FightType.PetsAttack)).Execute();
        client.Await(ScreenType.Fight).IsMoment = true;
    }

    [State("Fight", "egg won")]
    static void EggWon(PlayedClient client)
    {
        client.WithPets(each: 1, level: 30, beaten: 1).Explore().Click("okButton");
        client.Await(ScreenType.Fight).Click("skipBattleButton");
        // Skipping jumps over the fight, and four seconds let its outcome appear.
        client.Host.Run(seconds: 4);
    }

    [State("Fight", "pet raid")]
    static void Raid(PlayedClient client)
    {
        client.WithPets(each: 3, level: 20).Bless("petraid");
        // Takes the first entry of whatever type, since object matches all but null. The raid is
        // blessed just before, to be found in the list.
        client.OpenInbox(InboxScreenMode.Battles).ClickRow<object>(_ => true);
        // Upright, the fight is started from the first context menu button; otherwise the button
        // has a name.
        if (ScreenManager.IsPortrait) client.Click(Main.Root.GetAllBelow<ContextMenuButton>().First().Object);
        else client.Click("showCombatButton");
        client.Await(ScreenType.Fight).IsMoment = true;
    }

    [State("PetStats", "card")]
    static void Card(PlayedClient client)
    {
        client.WithPets(each: 3, level: 64, beaten: 7).TurnTo(PetType.Light);
        // A wide screen needs no more than the chosen tab. An upright one opens the card as a
        // screen of its own, and CurrentPet is read before that happens, while the boarding house
        // is still current.
        if (!ScreenManager.IsPortrait) return;
        new OpenScreenAction<PetPortraitScreenProperties>(ScreenType.PetStats, new(Boarding.CurrentPet)).Execute();
        client.Await(ScreenType.PetStats);
    }

    [State("PetDungeon", "free")]
    static void Free(PlayedClient client) => client.WithPets(each: 1, level: 60, beaten: 13).TurnTo(PetType.Water).Explore();

    [State("PetDungeon", "waiting")]
    static void Waiting(PlayedClient client)
    {
        // The fight is requested before the habitat is opened, so the screen finds the waiting
        // time already running.
        client.WithPets(each: 1, level: 1, beaten: 6).Do(new PetsDungeonFightRequest(false, 1, 7, 1));
        client.Explore();
    }
}
