/*
 * Adds only a name, a type and a text key to the inherited browser sign-in.
 */
namespace KestroGames.Varnquist.Sso;

public sealed class SsoSteamExternal : ABrowserSsoMethod
{
    public override string MethodName => SsoManager.MethodNameSteam;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.SteamExternal;
    public override string LocaKey => "steam";
}
