using System.Diagnostics.CodeAnalysis;

namespace KestroGames.PracticeWorld;

/// <summary>One call to the account service.</summary>
sealed class AccountCall(Realm realm, WebRequest request, string path)
{
    const string Bearer = "Bearer ";

    public Realm Realm => realm;

    /// <summary>The last piece of the address's path that is no fixed word.</summary>
    public string Piece(int index) => path.Split('/', StringSplitOptions.RemoveEmptyEntries).ElementAtOrDefault(index) ?? "";

    public IReadOnlyDictionary<string, string> Form => request.Form ?? [];

    /// <summary>A piece of the address behind the question mark; empty for none.</summary>
    public string Query(string name) => new Uri(request.Address).Query.TrimStart('?').Split('&').Select(pair => pair.Split('=', 2))
        .FirstOrDefault(pair => pair[0] == name)?.ElementAtOrDefault(1) is { } value ? Uri.UnescapeDataString(value) : "";

    public int QueryNumber(string name) => int.TryParse(Query(name), CultureInfo.InvariantCulture, out int number) ? number : 0;

    public string Field(string name) => Form.GetValueOrDefault(name, "").Trim();

    public AccountRoster Roster => realm.Ledger.Part<AccountRoster>(AccountRoster.Owner);

    public Account? Find(string nameOrMail) =>
        Roster.IDs.TryGetValue(nameOrMail.ToLowerInvariant(), out string? id) ? realm.Ledger.Part<Account>(id) : null;

    /// <summary>The account that the call's token belongs to.</summary>
    public Account Me => SignedIn(realm, request) ?? throw new AccountError(VQAccountErrorCodes.SSO_TOKEN_INVALID, status: 401);

    public string Token => TokenOf(request);

    public static Account? SignedIn(Realm realm, WebRequest request) =>
        TokenOf(request) is { Length: > 0 } token && realm.Ledger.Find<Account>(Account.OwnerOf(token)) is { } account
            && Account.Holds(account.AccessTokens, token) ? account : null;

    static string TokenOf(WebRequest request) =>
        request.Headers.GetValueOrDefault("Authorization", "") is var header && header.HasPrefix(Bearer) ? header[Bearer.Length..] : "";

    public void Refuse([DoesNotReturnIf(true)] bool when, int code)
    {
        if (when) throw new AccountError(code);
    }

    /// <summary>Takes over a new name or mail that nobody else has.</summary>
    public void Claim(Account account, string key, int taken) => Refuse(!Roster.IDs.TryAdd(key.ToLowerInvariant(), account.ID), taken);
}
