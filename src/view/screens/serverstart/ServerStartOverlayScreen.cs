/*
 * Drives the ServerStartOverlay that the screen manager holds, instead of components of its own.
 * Opening the screen activates and fills that overlay, and closing it deactivates it again. Until
 * the player chooses, OnUpdate feeds the timer; a click on either button or the end of the
 * countdown leads to character selection or creation and stops further updates.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Announces a world that has not started, before anybody has logged in. When its time has come, a character is created.</summary>
public sealed class ServerStartOverlayScreen : AVQScreen<NullScreenProperties>
{
    static readonly string[] advantages = ["serverstart_overlay_advantage_01", "serverstart_overlay_advantage_02", "serverstart_overlay_advantage_03"];

    /// <summary>The player went on, or the countdown has run out.</summary>
    bool hasLedOn;

    public override ScreenType Type => ScreenType.ServerStartOverlay;
    public override string AmbientSound => "prestart_ambient";
    public override float AmbientVolumeFactor => 4;

    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(PrestartOverlayAssets)), ContentIdentifierHelper.GetIdentifier(typeof(PrestartCommonAssets))];

    /// <summary>
    /// Throws on use if the manager has no overlay, so it must exist before events are registered
    /// or the screen opens.
    /// </summary>
    static ServerStartOverlay Overlay => screenManager.ServerStartOverlay!;

    public override void RegisterEvents()
    {
        Overlay.LoginClicked += Login;
        Overlay.CreateCharacterClicked += CreateCharacter;
    }

    public override void UnregisterEvents()
    {
        // Goes through the nullable instance instead of Overlay, so that unregistering does
        // nothing when the manager or its overlay is already gone.
        if (ScreenManager.Instance?.ServerStartOverlay is not { } overlay) return;
        overlay.LoginClicked -= Login;
        overlay.CreateCharacterClicked -= CreateCharacter;
    }

    public override void OnOpenScreen()
    {
        // The screen can be opened again, and a flag left from last time would keep the timer
        // still.
        hasLedOn = false;
        var common = ContentManager.GetContent<PrestartCommonAssets>()!;
        var own = ContentManager.GetContent<PrestartOverlayAssets>()!;
        Overlay.Object.Active = true;
        Overlay.SetAssets(common.Brannock, common.Quibbet, own.Background, own.Machine, own.Lights, common.FrameLeft, common.FrameRight);
        OnLocalize();
    }

    public override void OnLocalize()
    {
        LocaText.LocalizeBelow(Overlay.Object);
        MiscLocaHelper.SetGameWorldStartValues(GameModel.Server, Overlay.TitleText);
        string reward = SsoManager.PreLaunchCharacterConnectReward.ToNumberString().Colorize(ColorProvider.FontColors.Default);
        Overlay.SetBulletPoints([.. advantages.Select(id => LocaProvider.Localize(id, reward))]);
    }

    public override void OnCloseScreen() => Overlay.Object.Active = false;

    protected override void OnUpdate()
    {
        // Login sets the start time to 0, so without this check the next update could take the
        // countdown for finished and open character creation over the selection.
        if (hasLedOn) return;
        int left = GameModel.Server.SecondsTillServerStart;
        if (left > 0) Overlay.UpdateTimer(left);
        else CreateCharacter();
    }

    /// <summary>Characters play on worlds that have started.</summary>
    void Login()
    {
        // Set before the server's times are changed, for the sake of the check in OnUpdate. The
        // domain is then set to the newest server of the same region before the selection opens.
        hasLedOn = true;
        var server = GameModel.Server;
        server.PreRegistrationTime = server.ServerStartTime = 0;
        server.SetCurrentServerDomain(GameModel.Config.GetNewestServer(server.Region));
        new OpenPlayerSelectAction(userTriggered: true).Execute();
    }

    void CreateCharacter()
    {
        // Reached by the button and by the countdown; the flag keeps the following updates from
        // opening the class selection again.
        hasLedOn = true;
        new OpenRegisterSelectClassAction { SetNameTo = "" }.Execute();
    }
}
