namespace KestroGames.Varnquist.Sso;

public sealed class SsoFacebook : AKitSsoMethod
{
    public override string MethodName => SsoManager.MethodNameFacebook;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.Facebook;
    public override string LocaKey => "facebook";
    public override bool IsUsingLazyInit => true;
}
