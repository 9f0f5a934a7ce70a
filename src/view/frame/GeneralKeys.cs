/*
 * Fills the general bindings of KeyInputHandler in a single pass, from fixed tables of keys and
 * sections. Some shortcuts are bound for everybody; the player's menu shortcut setting then
 * decides whether the letters open single features or the menu's categories. AVQScreen calls Bind
 * while a screen sets up its keys, but only where the server allows gameplay.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The shortcuts that hold everywhere. Bound by the first screen, they stay until a world that has not started clears them.</summary>
static class GeneralKeys
{
    static readonly (Key Key, NavigationSection Section)[] always =
    [
        (Key.C, NavigationSection.OwnCharacter), (Key.E, NavigationSection.Events), (Key.O, NavigationSection.Options),
    ];

    /// <summary>
    /// Shares no key with the table above, nor with Space, X and Escape, so that both tables can be
    /// bound together.
    /// </summary>
    static readonly (Key Key, NavigationSection Section)[] features =
    [
        (Key.A, NavigationSection.Arena), (Key.B, NavigationSection.Blacksmith), (Key.D, NavigationSection.Dungeons), (Key.F, NavigationSection.Fortress),
        (Key.G, NavigationSection.Guild), (Key.H, NavigationSection.HallOfFameNational), (Key.I, NavigationSection.HallOfFameInternational),
        (Key.J, NavigationSection.Pets), (Key.K, NavigationSection.Witch), (Key.L, NavigationSection.ScrapbookLibrary), (Key.M, NavigationSection.MagicShop),
        (Key.N, NavigationSection.Gambler), (Key.P, NavigationSection.Mail), (Key.Q, NavigationSection.DailyTasks), (Key.R, NavigationSection.Wheel),
        (Key.S, NavigationSection.Stable), (Key.T, NavigationSection.Adventure), (Key.U, NavigationSection.Underworld), (Key.V, NavigationSection.IdleGame),
        (Key.W, NavigationSection.WeaponShop), (Key.Y, NavigationSection.Dealer), (Key.Z, NavigationSection.CityGuards),
        (Key.Digit0, NavigationSection.Toilet), (Key.Keypad0, NavigationSection.Toilet),
    ];

    /// <summary>In the order of the menu's categories.</summary>
    static readonly Key[] categories = [Key.T, Key.F, Key.M, Key.Q, Key.U, Key.B, Key.P];

    public static void Bind(GameModel? model)
    {
        // Every screen that sets its keys comes here, so existing bindings end the call. A changed
        // menu shortcut setting counts only once they have been cleared.
        if (KeyInputHandler.GeneralBindings.Count > 0) return;
        var back = new CloseCurrentScreenAction();
        // Without a model, or on a live server, these two keys stay unbound.
        if (model?.Server is { IsLive: false } server && (server.IsTest || server.IsDev))
            foreach (var key in (Key[])[Key.Slash, Key.Minus]) KeyInputHandler.BindGeneralKeys(key, new ShowChatCommand(show: true, "/bless "));
        Bind(always);
        KeyInputHandler.BindGeneralKeys(Key.Space, new ShowChatCommand(show: true));
        KeyInputHandler.BindGeneralKeys(Key.X, back);
        KeyInputHandler.BindGeneralKeys(Key.Escape, back);
        // A missing model falls to the categories.
        if (model?.Settings.SelectedMenuShortcut == MenuShortcut.Feature) Bind(features);
        else
        {
            KeyInputHandler.BindGeneralKeys(Key.L, new OpenFeatureAction(NavigationSection.Fights, byKey: true));
            // Categories count from 1: T opens 1, F opens 2, and P, the last, opens 7.
            for (int i = 0; i < categories.Length; i++)
                KeyInputHandler.BindGeneralKeys(categories[i], new OpenMenuShortcutCategoriesCommand(i + 1));
        }
    }

    static void Bind((Key Key, NavigationSection Section)[] keys)
    {
        foreach (var (key, section) in keys) KeyInputHandler.BindGeneralKeys(key, new OpenFeatureAction(section, byKey: true));
    }
}
