namespace KestroGames.Varnquist.Sso;

/// <summary>Characters found through sign-on methods that the player does not want to import.</summary>
public sealed class SsoIgnoredAccountsList() : IgnoreList("ignoreimport")
{
    public void Add(SsoAccount account) => Add(account.PlayerID, account.ServerID);

    public bool Contains(SsoAccount account) => Contains(account.PlayerID, account.ServerID);
}
