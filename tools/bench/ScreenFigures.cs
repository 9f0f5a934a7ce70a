/*
 * Times a dialog's opening and closing, a change of language and the lookup of one text, all
 * against one scene. The lazy field builds that scene on first use, and each figure reads it
 * first, so they can run in any order. The chosen language outlasts a run.
 */
using KestroGames.Content;
using KestroGames.Core.Loca;
using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.Varnquist.App;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.View.Panels;
using KestroGames.Varnquist.View.Screens;

namespace KestroGames.Varnquist.Bench;

/// <summary>The game scene with its panels. Drawing is left out.</summary>
static class ScreenFigures
{
    static readonly Lazy<ScreenManager> scene = new(() =>
    {
        // Set first, because the language packages below are read through it.
        ContentSource.Current = new GameContent();
        Wiring.Fill();
        // Both languages are loaded here, so that a switch later needs no loading of its own.
        foreach (string language in (string[])["de", "en"])
            LocaProvider.AddLocalization(Localization.FromBytes(language, ContentSource.Current.Package("assets/lang/" + language)!));
        LocaProvider.SetLanguage("en");
        Templates.Open("LandscapeScene", Main.Root.Rect);
        var panels = PanelManager.Instance!;
        panels.GameModel = GameModelManager.CurrentGameModel;
        panels.SetUpPanels();
        Main.Frame(0.04);
        return ScreenManager.Instance!;
    });

    static readonly DialogScreenProperties quit = new() { TitelTextID = "quit_confirmation_title", ContentTextID = "quit_confirmation_text" };

    /// <summary>A dialog from the pool, up to the end of the frame that shows it.</summary>
    [Figure("screen.open", "ms", Repeat = 20)]
    static void Open()
    {
        scene.Value.OpenDialog(ScreenType.Dialog, quit, PopupType.UserTriggered);
        Main.Frame(0.04);
        // Closed within the run, so that twenty repeats do not pile up dialogs.
        scene.Value.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
    }

    /// <summary>Between two loaded languages, with everything that shows texts.</summary>
    [Figure("language.switch", "ms", Repeat = 20)]
    static void Switch()
    {
        _ = scene.Value;
        // Set-up leaves "en", so the first run goes to "de" and the second back: each run is a
        // real change.
        LocaProvider.SetLanguage(LocaProvider.CurrentLanguage == "en" ? "de" : "en");
        Main.Frame(0.04);
    }

    [Figure("text.lookup", "ms", Repeat = 100000)]
    static void LookUp()
    {
        _ = scene.Value;
        LocaProvider.Localize("exp_bar_popup", "12,480", "19,500");
    }
}
