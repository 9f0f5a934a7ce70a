using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

/// <summary>An account that holds characters of several worlds. Its owner is its id.</summary>
sealed class Account
{
    const int DevicesSignedIn = 5;

    public string ID { get; set; } = "";
    public string Name { get; set; } = "";

    /// <summary>Empty for those who signed up by another service.</summary>
    public string Mail { get; set; } = "";

    public string PaymentMail { get; set; } = "";
    public string Language { get; set; } = "";

    /// <summary>As the client sends it.</summary>
    public string PasswordHash { get; set; } = "";

    public int WrongPasswords { get; set; }
    public long LockedUntil { get; set; }

    /// <summary>The newest last.</summary>
    public List<string> AccessTokens { get; set; } = [];

    public List<string> RefreshTokens { get; set; } = [];

    /// <summary>What the player said in the survey; empty until then.</summary>
    public Dictionary<string, string> SurveyAnswers { get; set; } = [];

    /// <summary>In the player's order.</summary>
    public List<AccountCharacter> Characters { get; set; } = [];

    /// <summary>A new pair of tokens, which begin with the account's id.</summary>
    public (string Access, string Refresh) SignIn() => (Add(AccessTokens), Add(RefreshTokens));

    public static string OwnerOf(string token) => token.Split('.')[0];

    string Add(List<string> tokens)
    {
        tokens.Add($"{ID}.{RandomNumberGenerator.GetHexString(40, lowercase: true)}");
        if (tokens.Count > DevicesSignedIn) tokens.RemoveAt(0);
        return tokens[^1];
    }
}

/// <summary>One character of an account.</summary>
/// <param name="ID">Another than the one in its world.</param>
sealed record AccountCharacter(string ID, string World, int Hero, long Since)
{
    public bool IsFavorite { get; set; }

    /// <summary>When it will be gone; 0 for one that stays.</summary>
    public long DeleteAt { get; set; }
}

/// <summary>All accounts, by name and mail in lower case.</summary>
sealed class AccountRoster
{
    public const string Owner = "accounts";

    public Dictionary<string, string> IDs { get; set; } = [];
}
