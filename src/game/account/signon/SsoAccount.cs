namespace KestroGames.Varnquist.Sso;

/// <summary>A character found through a sign-on method.</summary>
public sealed record SsoAccount(int PlayerID, string PlayerName, int ServerID, string SsoMethod)
{
    public const string MessageNameSuffix = "ssoaccounts";

    const int FewestParts = 3;

    public override string ToString() => FormattableString.Invariant($"{PlayerName} ({PlayerID}) on {Config.GetWorldDomain(ServerID)}, {SsoMethod}");

    /// <summary>Queues the characters of a message that can be imported. Each entry is an id, a name and a world.</summary>
    public static void Parse(Response response, string messageName)
    {
        string method = messageName.Replace(MessageNameSuffix, "");
        response.TryGetMessage(messageName, out var message);
        foreach (string entry in ResponseHelper.AsListString(message, ';', unescape: true))
        {
            string[] parts = entry.Split(',');
            if (parts.Length < FewestParts) continue;
            var account = new SsoAccount(ToInt(parts[0]), parts[1], ToInt(parts[2]), method);
            if (!SsoManager.IsAccountImportable(account)) continue;
            SsoManager.ImportableAccounts.Enqueue(account);
            SsoManager.ImportableAccountsFound++;
        }
    }

    static int ToInt(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : 0;
}
