/*
 * Shows a countdown to a character's world start and opens the town when it reaches zero.
 * OnOpenScreen fills the images from the two preloaded asset sets and restarts the countdown
 * state, then OnUpdate reads the remaining seconds at each update. The validate box offers
 * registration or connecting the character, depending on whether an account is signed in.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where a character waits for its world. When the gate opens, the town lies behind it.</summary>
public sealed class ServerStartIngameScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Countdown countdown = null!;
    [Bound] SceneObject validateBox = null!;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText validateText = null!;
    [Bound] LocaText validateButtonText = null!;
    [Bound] Image brannock = null!;
    [Bound] Image quibbet = null!;
    [Bound] Image background = null!;
    [Bound] Image gateTimer = null!;
    [Bound] Image? frameLeft;
    [Bound] Image? frameRight;

    /// <summary>
    /// Keeps the move to the town to one time per opening. Without it, each update after zero would
    /// switch the player and open the town again.
    /// </summary>
    bool countdownEnded;

    public override ScreenType Type => ScreenType.ServerStartIngame;
    public override string AmbientSound => "prestart_ambient";
    public override float AmbientVolumeFactor => 4;

    /// <summary>
    /// These must stay the same types that OnOpenScreen fetches, since it uses both results without
    /// a null check.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(PrestartIngameAssets)), ContentIdentifierHelper.GetIdentifier(typeof(PrestartCommonAssets))];

    static bool IsSignedIn => SsoManager.CurrentVQAccount.IsLoggedIn;

    public override void OnOpenScreen()
    {
        countdownEnded = false;
        var common = ContentManager.GetContent<PrestartCommonAssets>()!;
        var own = ContentManager.GetContent<PrestartIngameAssets>()!;
        background.Sprite = own.Background;
        gateTimer.Sprite = ScreenManager.IsPortrait ? own.GateTimerPortrait : own.GateTimer;
        brannock.Sprite = common.Brannock;
        quibbet.Sprite = common.Quibbet;
        if (frameLeft != null) frameLeft.Sprite = common.FrameLeft;
        if (frameRight != null) frameRight.Sprite = common.FrameRight;
        // A character that is already connected to an account has nothing to validate, so the box
        // is hidden.
        validateBox.Active = !GameModel.Server.VQAccountConnected;
        OnLocalize();
    }

    /// <summary>The dialog over this screen may have signed the player in.</summary>
    public override void OnRefocusScreen() => OnLocalize();

    public override void OnLocalize()
    {
        MiscLocaHelper.SetGameWorldStartValues(GameModel.Server, titleText);
        validateText.Values = [[SsoManager.ConnectReward.ToNumberString().Colorize(ColorProvider.FontColors.Default)]];
        // OnValidateClicked tests the same property, so text and action belong together.
        // OnRefocusScreen sets the texts again after a dialog, as the sign-in may have changed.
        validateText.TextID = IsSignedIn ? "serverstart_connect_character" : "serverstart_create_account";
        validateButtonText.TextID = IsSignedIn ? "vqa_connect_character" : "register_now";
    }

    protected override void OnUpdate()
    {
        // Stands before the countdownEnded check, so input is still handled after the countdown
        // has run out.
        HandleInput();
        if (countdownEnded) return;
        int left = GameModel.Server.SecondsTillServerStart;
        // Updated before the check for zero, so the countdown also receives the final value: at 1
        // the method returns here, at 0 it goes on to the town.
        countdown.UpdateValue(left, playSound: true);
        if (left > 0) return;
        countdownEnded = true;
        EventBus.Instance.OnPlayerSwitched(GameModel.Players.Own);
        new OpenTownCommand().Execute();
    }

    public void OnValidateClicked()
    {
        if (IsSignedIn) new VQAccountOpenCharacterConnectAction(automaticOpen: false, openCharacterSelectionOnClose: false).Execute();
        else new OpenDialogAction<VQAccountRegistrationScreenProperties>(ScreenType.VQAccountRegistration, new()).Execute();
    }

    public void OnBuyMushroomsClicked() => Features.Open(NavigationSection.Dealer);
}
