/*
 * Fills the slots through which configuration, sign-on, tracking and error handling reach the
 * account and the stored characters. The lambdas look up the current account and players when they
 * are called, not while the wiring runs.
 */
namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>What the model and the requests ask of the account and of the characters that this device knows.</summary>
    static void FillAccount()
    {
        Config.KnowsPlayer = () => PlayerPrefHandling.HasStoredPlayers() || Preferences.Has(VQAccount.AutoLoginPrefKey);
        // Either source is enough, but they are asked by different keys: the local players by
        // world.d, the account's characters by world.i.
        Config.HasCharacterOn = world =>
            PlayerPrefHandling.Local.HasPlayerOnGameWorld(world.d) || SsoManager.CurrentVQAccount.Characters.HasCharacterOnGameWorld(world.i);
        SsoGooglePlayGames.Kit = new PracticeGameServices();
        SsoFacebook.Kit = new PracticeSocialNetwork();
        Tracking.ReadCID = PlayerPrefHandling.GetCurrentPlayerCID;
        Tracking.WriteCID = (model, cid) => PlayerPrefHandling.SetCurrentPlayerCID(model, cid, savePrefs: true);
        ErrorHandling.Logout = reason => new LogoutCommand(reason).Execute();
        ErrorHandling.PostLogoutAction = () => new OpenPlayerSelectAction(userTriggered: false).Execute();

        // The three share one delegate, so they can't report different versions.
        LoginCommand.GetVersionNumber = ImportCharacterAction.GetVersionNumber = VQAccountCharacterLoginAction.GetVersionNumber = () =>
            AppInfo.GetFullVersionAsLong;
        PlayVideoAction.VersionNumber = AppInfo.BaseVersion;
    }
}
