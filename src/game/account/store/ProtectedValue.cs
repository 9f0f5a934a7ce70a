namespace KestroGames.Varnquist.Sso;

/// <summary>Secrets among the stored values. What an older version left among the preferences is still read; the next writing moves it.</summary>
static class ProtectedValue
{
    public static bool Has(string key) => Secrets.Has(key) || Preferences.Has(key);

    public static string Get(string key) => Secrets.Has(key) ? Secrets.Get(key) : Preferences.GetText(key);

    /// <summary>A character's password, plain.</summary>
    public static string GetPassword(string key) => Secrets.Has(key) ? Secrets.Get(key) : PasswordEncryption.DecodePW(Preferences.GetText(key));

    /// <summary>The old one stays where it is until the new one is on the disk.</summary>
    public static void Set(string key, string value)
    {
        if (Secrets.Set(key, value)) Preferences.Delete(key);
    }

    public static void Delete(string key)
    {
        Secrets.Delete(key);
        Preferences.Delete(key);
    }
}
