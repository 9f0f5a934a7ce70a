/*
 * Brings the client before the open toilet, from which every state here takes one further step or
 * none. AtToilet does the shared work: it enters, pays for two wares, puts them into the backpack
 * and opens the toilet, returning the client for chaining.
 */
namespace KestroGames.Varnquist.Stage;

public static class ToiletStates
{
    /// <summary>Before the open toilet, with two wares in the backpack.</summary>
    public static PlayedClient AtToilet(this PlayedClient client, SpecialSubEvent day = SpecialSubEvent.None)
    {
        client.Enter(level: 100).Bless("gold", 987_654_300);
        client.Bless("mushrooms", 100);
        // Given before the toilet opens; without a special day the flag for none is sent.
        client.Bless("sub", (long)day);
        client.Visit(NavigationSection.WeaponShop).OpenBackpack();
        for (int place = 1; place <= 2; place++)
            client.Drag(ItemPlay.SlotAt(DragDropArea.WeaponShop, place), ItemPlay.SlotAt(DragDropArea.Backpack, place)).Settle();
        client.CloseDialogs();
        // The last drag left the pointer over a backpack slot. Moving it away keeps it from
        // pointing at something there when the toilet opens.
        Pointer.Move(Vector2.Zero);
        new OpenToiletCommand().Execute();
        return client.CloseDialogs().Await(ScreenType.Toilet);
    }

    [State("Toilet", "empty")]
    static void Empty(PlayedClient client) => client.AtToilet();

    [State("Toilet", "backpack closed")]
    static void Closed(PlayedClient client) => client.AtToilet().Click("closeBackpack");

    /// <summary>
    /// Uses the ware that AtToilet laid in backpack place 1.
    /// </summary>
    [State("Toilet", "used")]
    static void Used(PlayedClient client) =>
        client.AtToilet().Drag(ItemPlay.SlotAt(DragDropArea.Backpack, 1), ItemPlay.SlotAt(DragDropArea.Toilet, 0)).Settle();

    /// <summary>
    /// The mana is added with the toilet already open, so the open screen has to follow the change.
    /// </summary>
    [State("Toilet", "full on cleaning day")]
    static void Full(PlayedClient client) => client.AtToilet(SpecialSubEvent.CleaningDay).Bless("mana", 999);

    [State("Toilet", "washing")]
    static void Washing(PlayedClient client) => client.AtToilet().Click(PlayedClient.OnTop.Object.GetAllBelow<TabController>().First().TabButtons[1].Object);
}
