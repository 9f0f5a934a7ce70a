namespace KestroGames.Varnquist.Sso;

public sealed class SsoGooglePlayGames : AKitSsoMethod
{
    public override string MethodName => SsoManager.MethodNameGooglePlayGames;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.GooglePlayGames;
    public override string LocaKey => "google_play_games";
}
