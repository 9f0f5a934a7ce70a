/*
 * Checks how dialogs, keys, navigation and the bars around the screen behave without the content
 * of any feature. The constructor opens the landscape scene in an offscreen host and swaps the
 * screen templates, so that screens are bare EmptyScreen objects while ordinary dialogs stay real.
 * The tests then run actions and commands, give the host a little time to carry them out, and read
 * the screen manager and the model that the constructor took over. The set-up has to keep its
 * order: content before language, scene before the managers' instances, panels before the player
 * who is logged in.
 */
using KestroGames.Tests;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The real game scene, with an empty screen in it.</summary>
public class GameFrameTests : Fresh
{
    /// <summary>
    /// Its type is set by the template, so one class can stand for any screen. The daily tasks
    /// alone name a section, because the test of the keys needs them to count as a place.
    /// </summary>
    sealed class EmptyScreen : AVQScreen<NullScreenProperties>
    {
        public ScreenType type;
        public override ScreenType Type => type;
        public override NavigationSection NavigationSection => type == ScreenType.DailyTasks ? NavigationSection.DailyTasks : NavigationSection.None;
        public override void RegisterEvents() { }
        public override void UnregisterEvents() { }
        public override void OnOpenScreen() { }
        public override void OnCloseScreen() { }
        public override void OnRefocusScreen() { }
        public override void HandleKeyInput() { }
    }

    readonly OffscreenHost host;
    readonly GameModel model;
    readonly ScreenManager screens;
    readonly ConsoleController chat;

    public GameFrameTests()
    {
        ContentSource.Current = StageContent.Create();
        Wiring.Fill();
        LocaProvider.AddLocalization(Localization.FromBytes("en", ContentSource.Current.Package("assets/lang/en")!));
        LocaProvider.SetLanguage("en");
        // The former template is kept for real dialogs, whose buttons and texts the tests use.
        var templates = ScreenPool.Template;
        ScreenPool.Template = (type, container) =>
        {
            if (type == ScreenType.Dialog) return templates(type, container);
            var made = new SceneObject(type.ToString()) { Active = false };
            made.Add<EmptyScreen>().type = type;
            made.Rect.SetParent(container, keepWorldPosition: false);
            return made;
        };
        host = new OffscreenHost { IsWatched = false };
        Templates.Open("LandscapeScene", Main.Root.Rect);
        // The test sets up the panels, and nothing is to be fetched or opened.
        Main.Root.GetBelow<GameRoot>()!.Enabled = false;
        screens = ScreenManager.Instance!;
        model = GameModelManager.CurrentGameModel;
        chat = new();
        var panels = PanelManager.Instance!;
        panels.GameModel = model;
        panels.SetUpPanels();
        host.Frame();

        panels.RegisterLoginDependentPanelEvents();
        model.Ressources.Mushrooms = 36;
        model.Server.IsConnected = true;
        model.Players.Own.ID = 7;
        // The name holds a tag on purpose: it has to appear letter by letter and not turn the text
        // bold.
        model.Players.Own.Character.Name = "Sir <b>arnaby";
        panels.NavigationEnabled = true;
        Open(ScreenType.Tavern);
    }

    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The action alone is not enough: the host needs some frames before the tests go on with the
    /// screen.
    /// </summary>
    void Open(ScreenType type)
    {
        new OpenScreenAction<NullScreenProperties>(type, NullScreenProperties.Properties).Execute();
        host.Run(seconds: 0.2);
    }

    [Fact]
    public void A_dialogs_button_closes_that_dialog_and_acts_once()
    {
        int bought = 0;
        new OpenDialogAction(new() { Title = "Buy?", OKAction = () => bought++, ForceShowCancelButton = true }, hideChat: false).Execute();
        host.Run(seconds: 0.2);
        chat.Show();
        host.Click("okButton");
        Assert.Equal(1, bought);
        Assert.Null(screens.CurrentDialog);
        Assert.True(chat.IsShown);

        // The closed dialog is still at hand as the previous one. Closing it once more must not
        // buy again.
        var dialog = (DialogScreen)screens.PreviousDialog!;
        dialog.CloseDialog();
        Assert.Equal(1, bought);
    }

    [Fact]
    public void Keys_confirm_open_features_and_go_back()
    {
        model.Settings.SelectedMenuShortcut = MenuShortcut.Feature;
        KeyInputHandler.ClearGeneralKeys();
        var closes = new List<DialogCloseType>();
        // The close action looks at PreviousDialog, because the dialog has already given up its
        // place when the action runs.
        new OpenDialogAction(new()
        {
            Title = "Well?", CloseAction = () =>
            closes.Add(((DialogScreen)screens.PreviousDialog!).CloseType), AlwaysCallCloseAction = true
        }).Execute();
        host.Run(seconds: 0.3);
        // A feature key does nothing while a dialog is open.
        host.Press(Key.S);
        Assert.Equal(ScreenType.Dialog, screens.CurrentDialogType);
        Assert.Equal("Well?", PlayedClient.ShownText("titleText"));
        host.Press(Key.Return);
        Assert.Equal([DialogCloseType.OkButton], closes);

        host.Run(seconds: 0.3);
        host.Press(Key.S);
        Assert.Equal(ScreenType.Stable, screens.CurrentScreenType);

        // The notice board is a dialog over the town, but a place like any other.
        Open(ScreenType.Town);
        new OpenDialogAction<NullScreenProperties>(ScreenType.DailyTasks, NullScreenProperties.Properties, PopupType.UserTriggered).Execute();
        host.Run(seconds: 0.3);
        host.Press(Key.S);
        Assert.Equal(ScreenType.Stable, screens.CurrentScreenType);

        // One thing at a time: chat, dialog, screen.
        bool isTold = false;
        new OpenDialogAction(new() { Title = "And now?", ToggleTextID = "tip_never_show_again", CloseWithToogleAction = _ => isTold = true }).Execute();
        host.Run(seconds: 0.3);
        chat.Show();
        host.Press(Key.Escape);
        Assert.False(chat.IsShown);
        Assert.NotNull(screens.CurrentDialog);
        host.Press(Key.Escape);
        Assert.Null(screens.CurrentDialog);
        // Escape counts as closing, too: the toggle's action is called though no button was
        // clicked.
        Assert.True(isTold);
        Open(ScreenType.Town);
        host.Press(Key.Escape);
        Assert.Equal("Leave Varnquist?", PlayedClient.ShownText("titleText"));
    }

    [Fact]
    public void Return_confirms_also_before_anybody_plays()
    {
        model.Server.IsConnected = false;
        model.Players.Own.ID = 0;
        bool confirmed = false;
        new OpenDialogAction(new() { Title = "Leave?", OKAction = () => confirmed = true }).Execute();
        host.Run(seconds: 0.3);

        // With Alt it only switches the full screen, even if Alt comes up first.
        Input.Press(Key.LeftAlt);
        Input.Press(Key.Return);
        host.Run(seconds: 0.1);
        // Alt is let go before Return, so when Return comes up, only what was remembered from its
        // press can tell that Alt was held.
        Input.Release(Key.LeftAlt);
        host.Run(seconds: 0.1);
        Input.Release(Key.Return);
        host.Run(seconds: 0.1);
        Assert.False(confirmed);

        host.Press(Key.Return);
        Assert.True(confirmed);
    }

    [Fact]
    public void A_dialog_may_insist_on_staying()
    {
        new OpenDialogAction(new() { Title = "Update", PreventClosing = true }, PopupType.Automatic).Execute();
        host.Run(seconds: 0.2);
        host.Click("okButton");
        host.Press(Key.Escape);
        Assert.Equal(ScreenType.Dialog, screens.CurrentDialogType);
        Assert.False(Main.Root.Find("closeButton")!.Active);

        // Another one may lie over it, but does not take its place.
        new OpenDialogAction(new() { Title = "By the way" }).Execute();
        host.Run(seconds: 0.5);
        // The first Escape closes the upper dialog, the second meets the one that must stay.
        host.Press(Key.Escape);
        host.Press(Key.Escape);
        Assert.Equal("Update", ((DialogScreen)screens.CurrentDialog!).Properties.Title);
    }

    [Fact]
    public void A_dialog_whose_place_another_takes_has_ended()
    {
        int aborted = 0;
        new OpenRequiresAppRestartDialog
        {
            OnAbort = () =>
            {
                aborted++;
                // Aborting opens a dialog itself, which might abort this one again; the limit of 3
                // ends such a circle so that the count can be checked.
                if (aborted < 3) new OpenDialogAction(new() { Title = "As you wish" }).Execute();
            },
        }.Execute();
        host.Run(seconds: 0.2);
        new OpenDialogAction(new() { Title = "By the way" }).Execute();
        host.Run(seconds: 0.5);
        host.Press(Key.Escape);
        // One abort, although two more dialogs were asked for, and a single Escape is enough to
        // clear the place.
        Assert.Equal((1, null), (aborted, screens.CurrentDialog));
    }

    [Fact]
    public void Nothing_that_waited_opens_after_a_logout()
    {
        // Only one can be open, so the second is still waiting when the logout comes.
        foreach (string title in (string[])["first", "second"]) new OpenDialogAction(new() { Title = title }, PopupType.Queueable).Execute();
        host.Run(seconds: 0.2);
        new LogoutCommand("test").Execute();
        host.Run(seconds: 0.2);
        Open(ScreenType.PlayerSelect);
        Assert.Null(screens.CurrentDialog);
    }

    [Fact]
    public void A_client_that_must_be_renewed_leads_nowhere()
    {
        PanelManager.Instance!.NavigationPanel!.AllowNavigation(false);
        // The ban must outlast this: switching the navigation on again may not unlock a button.
        PanelManager.Instance.NavigationEnabled = true;
        Assert.DoesNotContain(Main.Root.GetAllBelow<NavigationButton>(), button => button.Interactable);
    }

    [Fact]
    public void The_hud_follows_the_model()
    {
        // The coins are counted in hundredths: 24831500 shows as 248,315.
        model.Ressources.Coins = 24831500;
        model.Ressources.Changed();
        model.Players.Own.Changed();
        Assert.Equal(("248,315", "36", "Sir <b>arnaby"),
            (PlayedClient.ShownText("goldText"), PlayedClient.ShownText("mushroomsText"), PlayedClient.ShownText("nameText")));
        // The first values are taken as given and not as a gain.
        Assert.False(FloatingTextManager.HasFloatingTexts);

        // A gain of 1 floats no text, while the 2 from 37 to 39 do.
        model.Ressources.Mushrooms = 37;
        model.Ressources.Changed();
        Assert.False(FloatingTextManager.HasFloatingTexts);
        model.Ressources.Mushrooms = 39;
        model.Ressources.Changed();
        Assert.True(FloatingTextManager.HasFloatingTexts);

        // Without a connection gold and level vanish, but the crest stays.
        model.Server.IsConnected = false;
        model.Players.Own.Changed();
        Assert.False(Main.Root.Find("goldContainer")!.ActiveInHierarchy);
        Assert.False(Main.Root.Find("levelGroup")!.ActiveInHierarchy);
        Assert.True(Main.Root.Find("crest")!.ActiveInHierarchy);
    }
}
