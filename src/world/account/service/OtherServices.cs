using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

/// <summary>
/// Services of others through which a player signs in. Here each has a single user: whoever sits before this machine. Opening a
/// service's page is signing in there. What is under way ends with the program; the tokens of the kits last.
/// </summary>
sealed class OtherServices(Ledger ledger)
{
    public const string GameServices = "googleplaygames";

    /// <summary>Of each sign-in that was begun: the service, and the token once its page was opened.</summary>
    readonly Dictionary<string, (string Service, string Token)> begun = [];

    readonly Dictionary<string, Hero> tickets = [];

    Dictionary<string, string> KitTokens => ledger.Part<KitUsers>(AccountRoster.Owner).Tokens;

    public string Begin(string service)
    {
        string id = NewSecret();
        begun[id] = (service, "");
        return id;
    }

    /// <summary>False for a sign-in that nobody has begun.</summary>
    public bool Confirm(string id)
    {
        if (!begun.TryGetValue(id, out var signIn)) return false;
        if (signIn.Token == "") begun[id] = (signIn.Service, NewSecret());
        return true;
    }

    /// <summary>Empty until the page was opened.</summary>
    public string TokenOf(string id) => begun.GetValueOrDefault(id).Token ?? "";

    public bool Knows(string service, string token) => token != "" && ServiceOf(token) == service;

    /// <summary>Which one gave out the token; empty for none.</summary>
    public string ServiceOf(string token) => token == "" ? ""
        : begun.Values.FirstOrDefault(signIn => signIn.Token == token).Service ?? KitTokens.FirstOrDefault(kit => kit.Value == token).Key ?? "";

    /// <summary>For a service that has a kit on the device instead of a page.</summary>
    public string KitToken(string service) => KitTokens.TryGetValue(service, out string? token) ? token : KitTokens[service] = NewSecret();

    /// <summary>Lets a character into his world once.</summary>
    public string MakeTicket(Hero hero)
    {
        string ticket = NewSecret();
        tickets[ticket] = hero;
        return ticket;
    }

    public Hero? TakeTicket(string ticket) => tickets.Remove(ticket, out var hero) ? hero : null;

    static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);
}

/// <summary>The token of each kit's user, by service.</summary>
sealed class KitUsers
{
    public Dictionary<string, string> Tokens { get; set; } = [];
}
