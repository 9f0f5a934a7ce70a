using System.Security.Cryptography;
using System.Text;

namespace KestroGames.PracticeWorld;

/// <summary>A login of one character. It lives until the program ends or the character logs in again.</summary>
sealed class Session(Hero hero)
{
    readonly Dictionary<string, string> sent = [];

    public Hero Hero => hero;
    public string ID { get; } = RandomNumberGenerator.GetHexString(32, lowercase: true);
    public string CryptoID { get; } = RandomNumberGenerator.GetHexString(16, lowercase: true);
    public string CryptoKey { get; } = RandomNumberGenerator.GetHexString(16, lowercase: true);
    public byte[] Key => Encoding.ASCII.GetBytes(CryptoKey);

    /// <summary>Until then an older answer may still arrive and bring back what is past.</summary>
    public long UnsureUntil { get; set; }

    /// <summary>Whether a sheet's text differs from what the client has, which from now on it is taken to be.</summary>
    public bool IsNews(string name, string value)
    {
        if (sent.TryGetValue(name, out var known) && known == value) return false;
        sent[name] = value;
        return true;
    }

    /// <summary>The client may not have what it was sent: the next answer is complete.</summary>
    public void Doubt() => sent.Clear();
}
