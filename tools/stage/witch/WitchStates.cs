/*
 * Brings a client to the witch in the situations worth looking at. AtTheWitch does the common
 * part, from entering to opening her screen, and each state adds what sets it apart: a filled
 * kettle, an event or another tab. The number of scrolls is the main difference between them.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The witch's three tabs.</summary>
public static class WitchStates
{
    public const int AllScrolls = 9;

    /// <summary>With gold, fruits and some loot.</summary>
    public static PlayedClient AtTheWitch(this PlayedClient client, int scrolls)
    {
        const int Finds = 3, NestFruits = 3;
        client.Enter(level: 80).Bless("gold", 987_654_300);
        client.Bless("scrolls", scrolls);
        client.Bless("hatch", 1);
        // The nest already brings 3 fruits, so 11 are given to reach 14.
        client.Bless("fruits", 14 - NestFruits);
        for (int i = 0; i < Finds; i++) client.Bless("item");
        return client.Visit(NavigationSection.Witch);
    }

    [State("Witch", "gathering")]
    static void Gathering(PlayedClient client) => client.AtTheWitch(scrolls: 2).OpenBackpack().Bless("kettle", 10);

    [State("Witch", "cooking")]
    static void Cooking(PlayedClient client) => client.AtTheWitch(scrolls: 0).Bless("kettle", 5);

    [State("Witch", "event")]
    static void Event(PlayedClient client)
    {
        client.AtTheWitch(AllScrolls).Bless("sub", (long)SpecialSubEvent.Witch);
        // The event is blessed with the screen already open, so whatever dialog it raises is
        // cleared away last.
        client.CloseDialogs();
    }

    [State("Witch", "enchantment")]
    static void Enchantment(PlayedClient client) => client.AtTheWitch(AllScrolls).Click("enchantmentTab");

    [State("Witch", "no scrolls")]
    static void NoScrolls(PlayedClient client) => client.AtTheWitch(scrolls: 0).Click("enchantmentTab");

    /// <summary>
    /// Hovers instead of clicking, to show why the tab does not open.
    /// </summary>
    [State("Witch", "locked juicer")]
    static void LockedJuicer(PlayedClient client) => client.AtTheWitch(scrolls: 2).Host.Hover(PlayedClient.OnTop.Object.Find("juicerTab")!);

    [State("Witch", "juicer")]
    static void Juicer(PlayedClient client)
    {
        // The potion is brewed before the tab opens, so that it shows there from the start.
        client.AtTheWitch(AllScrolls).Do(new PlayerWitchBrewPotionRequest(PetType.Fire));
        client.Click("juicerTab");
    }
}
