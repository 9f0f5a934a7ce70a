namespace KestroGames.Varnquist.Sso;

public sealed class SsoGoogle : ABrowserSsoMethod
{
    public override string MethodName => "googleauth";
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.Google;
    public override string LocaKey => "google";
}
