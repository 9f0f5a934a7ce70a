/*
 * Hands out the picture for a sign-in method, either through a property of its own or through
 * GetSprite, which maps the enum value to that property. The properties share one NamedSprites
 * set, "signon".
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One sign for each way of signing in.</summary>
public static class SSOIcons
{
    static readonly NamedSprites pictures = new("signon");

    public static Sprite Mail => pictures.Get();
    public static Sprite Facebook => pictures.Get();
    public static Sprite Steam => pictures.Get();
    public static Sprite GooglePlayGames => pictures.Get();
    public static Sprite Google => pictures.Get();
    public static Sprite GameCenter => pictures.Get();
    public static Sprite SignInWithApple => pictures.Get();

    /// <summary>
    /// Both Steam values share one picture. A value without an arm, such as None, gets the default
    /// sprite rather than an exception.
    /// </summary>
    public static Sprite GetSprite(SsoAuthenticationMethods method) => method switch
    {
        SsoAuthenticationMethods.Mail => Mail,
        SsoAuthenticationMethods.Facebook => Facebook,
        SsoAuthenticationMethods.GameCenter => GameCenter,
        SsoAuthenticationMethods.SignInWithApple => SignInWithApple,
        SsoAuthenticationMethods.GooglePlayGames => GooglePlayGames,
        SsoAuthenticationMethods.Steam or SsoAuthenticationMethods.SteamExternal => Steam,
        SsoAuthenticationMethods.Google => Google,
        _ => SpriteProvider.DefaultSprite,
    };
}
