/*
 * Supplies only the name, type and text key; ABrowserSsoMethod does the whole sign-in.
 */
namespace KestroGames.Varnquist.Sso;

public sealed class SsoGoogle : ABrowserSsoMethod
{
    public override string MethodName => SsoManager.MethodNameGoogle;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.Google;
    public override string LocaKey => "google";
}
