/*
 * Stores single values about the session, the world and the account, mostly in model.Server and
 * partly in the own player. Many handlers copy one text or number as it comes; those for the
 * crypto values, the languages and the registration times check the form first and keep the old
 * value when it does not fit. Added worlds and debug lines go to the event bus instead of the
 * model. No handler here marks a model dirty.
 */
using System.Text;

namespace KestroGames.Varnquist.Network.Responses;

/// <summary>The session, the world and the account.</summary>
public static class MisResponseHandler
{
    /// <summary>
    /// Counts characters for the id and bytes for the key.
    /// </summary>
    const int KeyLength = 16;

    public static void TimeStamp(GameModel model, Response response, string type) => model.Server.LastTimeStamp = response.Number(type);

    public static void CryptoID(GameModel model, Response response, string type)
    {
        // An id of another length leaves the present one in use.
        if (response.Text(type) is { Length: KeyLength } id) model.Server.CryptoIDString = id;
        else Log.Warning("Invalid crypto id");
    }

    public static void CryptoKey(GameModel model, Response response, string type)
    {
        byte[] key = Encoding.ASCII.GetBytes(response.Text(type));
        // An empty key is passed over in silence and any other wrong length is logged; in both
        // cases the present key stays.
        if (key.Length == KeyLength) model.Server.CryptoKey = key;
        else if (key.Length > 0) Log.Warning("Invalid crypto key");
    }

    public static void ServerVersion(GameModel model, Response response, string type) => model.Server.Version = response.Number(type);
    public static void ShopVersion(GameModel model, Response response, string type) => model.Server.ShopVersion = response.Number(type);
    public static void LoginCount(GameModel model, Response response, string type) => model.Server.LoginCount = response.Number(type);
    public static void SkipVideo(GameModel model, Response response, string type) => model.Server.SkipAllowVideo = response.Number(type) != 0;
    public static void VQHomeID(GameModel model, Response response, string type) => model.Server.VQHomeID = response.Text(type);
    public static void VQHomeLink(GameModel model, Response response, string type) => model.Server.VQHomeURL = response.Text(type);

    /// <summary>The server's number for each language code.</summary>
    public static void LanguageCodeList(GameModel model, Response response, string type)
    {
        // Entries are added to the mapping without clearing it, so a number that comes again gets
        // the newer code and the others remain.
        foreach (var p in response.Entries(type))
            if (p.Count == 2 && p.IsNumber(1)) model.Server.LanguageCodeMapping[p.Int(1)] = p.Text(0);
    }

    public static void UserCountry(GameModel model, Response response, string type)
    {
        model.Server.Country = response.Text(type);
        // The region follows from the country just stored, so the two change together. Without a
        // country no lookup is made.
        model.Server.Region = model.Server.Country.Length == 0 ? Region.Europe : Config.GetRegionForCountry(model.Server.Country);
    }

    /// <summary>When a new world takes registrations, when it opens, and its time zone in two pieces.</summary>
    public static void PreRegister(GameModel model, Response response, string type)
    {
        var p = new Fields(response.Texts(type) ?? []);
        // Both times must be numbers, or nothing is changed; one time is never stored without the
        // other.
        if (!p.IsNumber(0) || !p.IsNumber(1)) return;
        model.Server.PreRegistrationTime = p.Number(0);
        model.Server.ServerStartTime = p.Number(1);
        // The pieces "America" and "New_York" become "America/New York". With fewer than four
        // fields the time zone stays as it was.
        if (p.Count > 3) model.Server.ServerTimezone = $"{p.Text(2)}/{p.Text(3).Replace('_', ' ')}";
    }

    /// <summary>The names that must be changed after worlds were merged.</summary>
    public static void Need(GameModel model, Response response, string type)
    {
        // Names are compared whole after the split, so "usernameUpdate,groupnameUpdate" sets both
        // flags. This handler only sets them and does not take them back.
        string[] needs = response.Text(type).Split(',');
        if (needs.Contains("usernameUpdate")) model.Players.Own.CharacterRenamedAfterMerge = true;
        if (needs.Contains("groupnameUpdate")) model.Players.Own.GuildRenamedAfterMerge = true;
    }

    public static void InvoiceMail(GameModel model, Response response, string type) =>
        model.Players.Own.CharacterInvoiceMail = response.Text(type);

    public static void AddServer(GameModel model, Response response, string type) => EventBus.Instance.OnSetWorld(response.Text(type));

    /// <summary>Lines that a test world writes into the chat.</summary>
    public static void Debug(GameModel model, Response response, string type)
    {
        // The separator is a backslash followed by the letter n, two characters in the text, and
        // not a real line break.
        foreach (string line in response.Text(type).Split("\\n"))
        {
            Log.Info("svdebug: " + line);
            EventBus.Instance.OnWhisperMessage("", "", line);
        }
    }

    public static void StarterPackage(GameModel model, Response response, string type) => Log.Warning("StarterPackage not handled!");

    public static void MountExpired(GameModel model, Response response, string type) => Log.Warning("MountExpired not handled!");
}
