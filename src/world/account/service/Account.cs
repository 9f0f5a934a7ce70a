using System.Security.Cryptography;
using System.Text;

namespace KestroGames.PracticeWorld;

/// <summary>An account that holds characters of several worlds. Its owner is its id.</summary>
sealed class Account
{
    const int TokensKept = 10, SecretLength = 40;

    public string ID { get; set; } = "";
    public string Name { get; set; } = "";

    /// <summary>Empty for those who signed up by another service, and until the first letter is confirmed.</summary>
    public string Mail { get; set; } = "";

    /// <summary>The address whose letter is not confirmed yet; empty for none.</summary>
    public string WaitingMail { get; set; } = "";

    public string PaymentMail { get; set; } = "";
    public string Language { get; set; } = "";

    /// <summary>Those of others that open the account, by the client's names for them.</summary>
    public List<string> Services { get; set; } = [];

    /// <summary>As the client sends it.</summary>
    public string PasswordHash { get; set; } = "";

    /// <summary>At the streaming service.</summary>
    public bool HasStreamUser { get; set; }

    public int WrongPasswords { get; set; }
    public long LockedUntil { get; set; }

    /// <summary>The newest last. What is secret about them is hashed.</summary>
    public List<string> AccessTokens { get; set; } = [];

    public List<string> RefreshTokens { get; set; } = [];

    /// <summary>What the player said in the survey; empty until then.</summary>
    public Dictionary<string, string> SurveyAnswers { get; set; } = [];

    /// <summary>In the player's order.</summary>
    public List<AccountCharacter> Characters { get; set; } = [];

    /// <summary>A new pair of tokens, which begin with the ids of the account and of the device.</summary>
    /// <param name="renewed">The token that this renews. It counts until its successor is used, as the answer may get lost.</param>
    public (string Access, string Refresh) SignIn(string renewed = "")
    {
        string device = renewed == "" ? Guid.NewGuid().ToString() : DeviceOf(renewed);
        RefreshTokens.RemoveAll(token => DeviceOf(token) == device && token != Hashed(renewed));
        return (Add(AccessTokens, device), Add(RefreshTokens, device));
    }

    /// <summary>For the whole device that the token was given to.</summary>
    public void SignOut(string token)
    {
        foreach (var tokens in new[] { AccessTokens, RefreshTokens }) tokens.RemoveAll(other => DeviceOf(other) == DeviceOf(token));
    }

    public static bool Holds(List<string> tokens, string token) => tokens.Contains(Hashed(token));

    public static string OwnerOf(string token) => token.Split('.')[0];

    static string DeviceOf(string token) => token.Split('.')[1];

    /// <summary>Tokens of older accounts have two parts only, and are stored as they were given out.</summary>
    static string Hashed(string token) => token.Split('.') is [var owner, var device, var secret]
        ? $"{owner}.{device}.{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)))}" : token;

    string Add(List<string> tokens, string device)
    {
        string token = $"{ID}.{device}.{RandomNumberGenerator.GetHexString(SecretLength, lowercase: true)}";
        tokens.Add(Hashed(token));
        if (tokens.Count > TokensKept) tokens.RemoveAt(0);
        return token;
    }
}

/// <summary>One character of an account.</summary>
/// <param name="ID">Another than the one in its world.</param>
sealed record AccountCharacter(string ID, string World, int Hero, long Since)
{
    public bool IsFavorite { get; set; }

    /// <summary>When it will be gone; 0 for one that stays.</summary>
    public long DeleteAt { get; set; }

    public bool Is(Hero hero) => World == hero.World && Hero == hero.ID;
}

partial class Hero
{
    /// <summary>The one that holds him; null for none.</summary>
    public Account? Account => Character.Account == "" ? null : Realm.Ledger.Part<Account>(Character.Account);
}

/// <summary>All accounts, by name and mail in lower case.</summary>
sealed class AccountRoster
{
    public const string Owner = "accounts";

    public Dictionary<string, string> IDs { get; set; } = [];
}
