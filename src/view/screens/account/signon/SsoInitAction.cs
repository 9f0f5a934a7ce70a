namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes the account service and the sign-on methods ready, once the configuration has told where the service is. A restart changes nothing.</summary>
public sealed class SsoInitAction : AUIAction
{
    const string UseTestService = "useTestSSO";

    string Address
    {
        get
        {
            var config = GameModel.Config;
            string host = Preferences.GetInt(UseTestService) != 0 || config.use_test_sso ? BuildSettings.TestAccountHost
                : config.sso.domain != "" ? config.sso.domain : BuildSettings.AccountHost;
            return WebConstants.https + host;
        }
    }

    protected override void DoExecute()
    {
        if (SsoManager.GetFirstMethod() != null) return;
        SsoRequest.Init(Address);
        VQAccountRequest.Init(Address);
        SsoManager.InitializeNewMethod(new SsoGooglePlayGames(), null);
        if (DeviceInfo.IsMobile) SsoManager.InitializeNewMethod(new SsoFacebook(), null);
        SsoManager.InitializeNewMethod(new SsoGoogle(), null);
        SsoManager.InitializeNewMethod(new SsoSteamExternal(), null);
        SsoManager.CurrentVQAccount.LoadDeviceID();
    }
}
