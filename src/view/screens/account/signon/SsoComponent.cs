namespace KestroGames.Varnquist.View.Components;

/// <summary>Says on a character's card by which service it was made, and stands in for a face that is not known.</summary>
public sealed class SsoComponent : Component
{
    /// <summary>What the stored names contain. They were written by many versions of the program.</summary>
    static readonly (string Key, SsoAuthenticationMethods Method)[] names =
    [
        ("facebook", SsoAuthenticationMethods.Facebook), ("gamecenter", SsoAuthenticationMethods.GameCenter),
        ("googleplaygames", SsoAuthenticationMethods.GooglePlayGames),
        ("steam", SsoAuthenticationMethods.Steam), ("appleid", SsoAuthenticationMethods.SignInWithApple),
    ];

    [Bound] SceneObject noFace = null!;
    [Bound] Image ssoMethod = null!;

    public void UpdateView(PlayerData playerData, bool showSocialOverlays)
    {
        noFace.Active = !playerData.HasFaceData;
        var method = showSocialOverlays ? MethodOf(playerData.SSO) : SsoAuthenticationMethods.None;
        ssoMethod.Object.Active = method != SsoAuthenticationMethods.None;
        if (ssoMethod.Object.Active) ssoMethod.Sprite = SSOIcons.GetSprite(method);
    }

    public static SsoAuthenticationMethods MethodOf(string storedName)
    {
        string name = storedName.Replace("_", "").Replace(" ", "").ToLowerInvariant();
        var known = Array.Find(names, entry => name.Contains(entry.Key, StringComparison.Ordinal));
        return known.Key == null ? SsoAuthenticationMethods.None : known.Method;
    }
}
