/*
 * Prepares a hero with a known backpack at the blacksmith and shows the services and dialogs
 * there. AtTheForge hands out materials and items in a fixed order, and the place constants name
 * where each item ends up. Choose then turns to a service and clicks items by those places. Some
 * states send requests first to change an item without the screen, and choose it afterwards.
 */
using static KestroGames.Varnquist.Stage.ItemPlay;

namespace KestroGames.Varnquist.Stage;

/// <summary>The forge, its six services and its two dialogs.</summary>
public static class BlacksmithStates
{
    /// <summary>Places in the backpack of <see cref="AtTheForge"/>.</summary>
    public const int FireRunePlace = 1, GoldRunePlace = 2, EpicPlace = 3, GemPlace = 4;

    /// <summary>
    /// Two of these share the number 36, but one goes with the blessing "runeitem" and the other
    /// with "gem", so they can't be merged.
    /// </summary>
    const int FireResistance = 36, GoldBonus = 31, LegendaryGem = 36;

    /// <summary>
    /// Places count from 1, unlike the indices of Packed.
    /// </summary>
    public static Slot Place(int number) => SlotAt(DragDropArea.Backpack, number);

    /// <summary>With materials and mushrooms, and an open backpack that holds two rune items, an epic and a gem.</summary>
    public static PlayedClient AtTheForge(this PlayedClient client, int level = 110, long materials = 250_000)
    {
        client.Enter(level: level).Bless("mushrooms", 100);
        client.Bless("metal", materials);
        client.Bless("arcane", materials);
        // The order of these four blessings is what the place constants rely on: fire rune 1, gold
        // rune 2, epic 3, gem 4. Another item blessed in between would shift those after it.
        client.Bless("runeitem", FireResistance);
        client.Bless("runeitem", GoldBonus);
        client.Bless("epic");
        client.Bless("gem", LegendaryGem);
        return client.Visit(NavigationSection.Blacksmith).OpenBackpack();
    }

    /// <summary>Turns to a service by its tab and its button, and clicks items of the backpack.</summary>
    public static PlayedClient Choose(this PlayedClient client, string tab, int section, params int[] places)
    {
        // The tab comes first, because the section button is looked up after it. Section 1, for
        // example, clicks "section1".
        client.Click(tab);
        client.Click($"section{section}");
        foreach (int place in places) client.Click(Place(place).Object);
        return client;
    }

    [State("Blacksmith", "first visit")]
    static void FirstVisit(PlayedClient client) => client.Enter(level: 90).Visit(NavigationSection.Blacksmith);

    [State("Blacksmith", "dismantle")]
    static void Dismantle(PlayedClient client) => client.AtTheForge().Choose("recoveryTab", 0, EpicPlace);

    [State("Blacksmith", "no points")]
    static void NoPoints(PlayedClient client)
    {
        client.AtTheForge(materials: 98_765_432);
        // Each round gives away the item on the first place and blesses a new one, so that the
        // next round finds something there. The loop ends only when submitting has brought the
        // count down to 0.
        while (PlayedClient.Model.Blacksmith.SmithSpendCountToday > 0)
        {
            client.Choose("recoveryTab", 0, FireRunePlace).Click("submitButton");
            client.Bless("item");
        }
    }

    [State("Blacksmith", "gem")]
    static void Gem(PlayedClient client)
    {
        client.AtTheForge().Do(new PlayerSmithUpgradeItemRequest(DragDropArea.Backpack, EpicPlace, factor: 4));
        // Needs the epic and the gem still on places 3 and 4, so it must come before anything that
        // moves them.
        client.Do(new PlayerSmithAddSocketAndGemRequest(paid: true, DragDropArea.Backpack, EpicPlace, DragDropArea.Backpack, GemPlace));
        client.Choose("recoveryTab", 1, EpicPlace);
    }

    [State("Blacksmith", "upgrade")]
    static void Upgrade(PlayedClient client)
    {
        client.AtTheForge().Do(new PlayerSmithUpgradeItemRequest(DragDropArea.Backpack, EpicPlace, factor: 3));
        client.Choose("upgradeTab", 0, EpicPlace).Click("upgradeSlider");
    }

    /// <summary>
    /// Has 100 of each material instead of 250,000, at level 450 instead of 110, to put the price
    /// out of reach.
    /// </summary>
    [State("Blacksmith", "socket too dear")]
    static void Socket(PlayedClient client) => client.AtTheForge(level: 450, materials: 100).Choose("upgradeTab", 1, EpicPlace);

    [State("Blacksmith", "runes")]
    static void Runes(PlayedClient client) => client.AtTheForge().Choose("modificationTab", 0, FireRunePlace, GoldRunePlace);

    [State("Blacksmith", "look")]
    static void Look(PlayedClient client) => client.AtTheForge(level: 90).Choose("modificationTab", 1, EpicPlace);

    [State("BlacksmithLookDialog", "empty")]
    static void NoLooks(PlayedClient client) => client.AtTheForge().Choose("modificationTab", 1, EpicPlace).Click("secondSlot");

    [State("BlacksmithLookDialog", "full album")]
    static void AllLooks(PlayedClient client)
    {
        client.AtTheForge().Bless("album", 100);
        client.CloseDialogs().Choose("modificationTab", 1, EpicPlace).Click("secondSlot");
        client.Host.Press(Key.Right);
    }

    [State("BlacksmithAddSocketAndGemDialog", "usual")]
    static void SocketAndGem(PlayedClient client)
    {
        client.AtTheForge();
        // Places count from 1 and Packed from 0, so the epic on place 3 is Packed[2] and the gem
        // on place 4 is Packed[3].
        var offer = new AddSocketAndGemScreenProperties { ItemToSocket = Packed[EpicPlace - 1], Gem = Packed[GemPlace - 1] };
        new OpenDialogAction<AddSocketAndGemScreenProperties>(ScreenType.BlacksmithAddSocketAndGemDialog, offer).Execute();
        client.Await(ScreenType.BlacksmithAddSocketAndGemDialog);
    }
}
