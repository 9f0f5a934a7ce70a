/*
 * Brings the wheel to its states, partly by clicks and partly by requests that bypass the screen.
 * A blessing picks the field before a turn, which makes results repeatable. Turns by request come
 * before the visit, so the wheel opens with them already counted.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The wheel of fortune, from the free turn to the last.</summary>
public static class WheelStates
{
    /// <summary>
    /// Numbers for the "wheel" blessing. FillBackpack ends only if ItemField really puts something
    /// into the storage, so a wrong number would let it turn on and on.
    /// </summary>
    const int ItemField = 5, GoldField = 4;

    /// <summary>With what the wheel gives.</summary>
    public static void FillBackpack(PlayedClient client)
    {
        while (PlayedClient.Model.Players.Own.OwnInventory.FreeStorageSlots > 0) Turn(client, ItemField);
    }

    /// <summary>Past the screen.</summary>
    public static void Turn(PlayedClient client, int field)
    {
        // Must come before the request, which uses up the chosen field.
        client.Bless("wheel", field);
        client.Do(new WheelOfFortuneRequest(WheelTurnType.UseMushroom));
    }

    [State("Wheel", "free turn")]
    static void Free(PlayedClient client) => client.Enter(level: 12).Visit(NavigationSection.Wheel);

    [State("Wheel", "paying out")]
    static void Won(PlayedClient client)
    {
        Free(client);
        client.Bless("wheel", GoldField);
        client.Click("spinButton");
        client.Click("spinButton");
    }

    [State("Wheel", "second wheel on a special day")]
    static void Second(PlayedClient client)
    {
        client.Enter(level: 120).Bless("feature", (long)UnlockType.WheelOfFortune);
        // The feature is unlocked by request before the coins and the turn that depend on it.
        client.Do(new UnlockFeatureRequest(new(UnlockType.WheelOfFortune, 1)));
        client.Bless("luckycoins", 9_999_999);
        client.Bless("sub", (long)(SpecialSubEvent.Gold | SpecialSubEvent.XP | SpecialSubEvent.LuckyDay));
        Turn(client, GoldField);
        client.Visit(NavigationSection.Wheel);
    }

    [State("Wheel", "no more turns")]
    static void Spent(PlayedClient client)
    {
        // Turns by request until the model reports the limit; the screen is opened only
        // afterwards, with nothing left to turn.
        client.Enter(level: 12);
        while (!PlayedClient.Model.Wheel.ReachedMaxTurns) Turn(client, field: 0);
        client.Visit(NavigationSection.Wheel);
    }
}
