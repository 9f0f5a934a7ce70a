/*
 * Fills the game scenes without a played client, by writing a character and his resources straight
 * into the current game model. Playing prepares the panels and the data, and the other states call
 * it first and then open a dialog or a menu on top.
 */
using KestroGames.Varnquist.Models;

namespace KestroGames.Varnquist.Preview;

/// <summary>The game scene with a character in it.</summary>
static class FrameStates
{
    [State("scenes/LandscapeScene", "playing")]
    [State("scenes/PortraitScene", "playing")]
    static void Playing()
    {
        ScreenManager.Mode = Templates.Portrait ? ScreenManagerMode.Portrait : ScreenManagerMode.Landscape;
        var model = GameModelManager.CurrentGameModel;
        var panels = PanelManager.Instance!;
        // The panels get their model before they are set up, and one frame of 1/25 s runs before
        // the events that depend on a login are registered.
        panels.GameModel = model;
        panels.SetUpPanels();
        Main.Frame(0.04);
        panels.RegisterLoginDependentPanelEvents();
        model.Server.IsConnected = true;
        var player = model.Players.Own;
        (player.ID, player.Character.Name, player.Character.Level, player.Character.Class) = (7, "Sir Barnaby", 57, Class.Warrior);
        (player.XP, player.XPNext) = (12480, 19500);
        var resources = model.Ressources;
        (resources.Coins, resources.Mushrooms, resources.LuckyCoins, resources.HourGlassCount) = (24831500, 36, 120, 12);
        panels.NavigationEnabled = true;
        // The values are all set by now, so whoever listens to these notices finds them complete.
        player.Changed();
        resources.Changed();
    }

    [State("scenes/LandscapeScene", "asking to quit")]
    [State("scenes/PortraitScene", "asking to quit")]
    static void Quitting()
    {
        Playing();
        CloseCurrentScreenAction.ShowQuitDialog();
    }

    [State("scenes/PortraitScene", "choosing from a menu")]
    static void Choosing()
    {
        Playing();
        // "Visit" is left without Interactable, so that the menu has both kinds of entry.
        KestroGames.Varnquist.View.Components.PortraitContextMenu.Open([new("Write a letter", null) { Interactable = true }, new("Visit", null), new("Remove friend", null) { Interactable = true }], title: "Grumma");
    }
}
