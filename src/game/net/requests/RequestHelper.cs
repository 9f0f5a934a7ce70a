using System.Security.Cryptography;
using System.Text;

namespace KestroGames.Varnquist.Network.Requests;

/// <summary>The forms in which parameters, passwords and headers travel, and the reading of what comes back.</summary>
public static class RequestHelper
{
    public static string AsString(long number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>A missing text is an empty one, so that the parameters behind it keep their places.</summary>
    public static string AsString(string? text) => text ?? "";

    public static string AsString(bool flag) => flag ? "1" : "0";

    /// <summary>An enumeration's number.</summary>
    public static string AsString(Enum value) => value.ToString("D");

    /// <summary>The server counts dungeons from 1.</summary>
    public static string AsString(DungeonType dungeon) => AsString((long)dungeon + 1);

    /// <param name="plusOne">Some commands count the elements from 1.</param>
    public static string AsString(PetType element, bool plusOne) => AsString((long)element + (plusOne ? 1 : 0));

    /// <summary>The word for what a test world grants.</summary>
    public static string AsString(BlessAction action) => action switch
    {
        BlessAction.Gold => "gold",
        BlessAction.Mushrooms => "mushrooms",
        BlessAction.Stone => "stone",
        BlessAction.Wood => "wood",
        BlessAction.LuckyCoins => "luckycoins",
        BlessAction.Unused => "mirrorclear",
        BlessAction.Unused2 => "mirrorgive",
        BlessAction.Souls => "souls",
        BlessAction.Dailytaskreload => "dailytaskreload",
        BlessAction.Dailytaskcomplete => "dailytaskcomplete",
        BlessAction.TravelingDungeonReset => "resetdd",
        _ => "",
    };

    public static string AsString(IEnumerable<int> numbers) => string.Join(',', numbers.Select(number => AsString(number)));

    public static string AsString(FaceData face) => face.ToString();

    /// <summary>40 lower-case hexadecimal digits.</summary>
    public static string GetSha1Hash(string text, Encoding? encoding = null) =>
        Convert.ToHexStringLower(SHA1.HashData((encoding ?? Encoding.UTF8).GetBytes(text)));

    /// <summary>The form in which a new password is set.</summary>
    public static string HashPasswordSaltOnly(string password, Encoding? encoding = null) =>
        GetSha1Hash(password + BuildSettings.PasswordSalt, encoding);

    /// <summary>The form in which a password is proved. It changes with every login.</summary>
    public static string HashPassword(string password, long loginCount, Encoding? encoding = null) =>
        GetSha1Hash(HashPasswordSaltOnly(password, encoding) + loginCount.ToString(CultureInfo.InvariantCulture), encoding);

    /// <summary>
    /// Old passwords were hashed without letters outside ASCII. A password that has such letters is proved in that form
    /// first, and if it is refused in the present one.
    /// </summary>
    public static string[] GetPossibleHashes(string password, long loginCount) =>
        [.. new[] { HashPassword(password, loginCount, Encoding.ASCII), HashPassword(password, loginCount) }.Distinct()];

    /// <summary>Reads a finished transfer as a text. Of a failed one the log and <paramref name="onError"/> learn why.</summary>
    public static bool TryGetResponseFromAsyncOperation(WebAnswer operation, out string text, Action<string>? onError = null)
    {
        text = operation.Success ? operation.Text : "";
        if (!operation.Success) ReportError(operation, onError);
        return operation.Success;
    }

    /// <summary>Reads a finished transfer as a picture with its pivot in the centre.</summary>
    public static bool TryGetResponseFromAsyncOperation(WebAnswer operation, [NotNullWhen(true)] out Sprite? picture)
    {
        picture = operation.Success && operation.Bytes.Length > 0 ? Sprite.Decode(operation.Bytes) : null;
        if (!operation.Success) ReportError(operation, null);
        return picture != null;
    }

    static void ReportError(WebAnswer operation, Action<string>? onError)
    {
        Log.Error($"{(operation.Result == WebResult.HttpError ? "Http" : "Network")} error: {operation.ErrorText}");
        onError?.Invoke(operation.ErrorText);
    }

    /// <summary>Says who asks: the session, if there is one, and the player.</summary>
    public static void AddSessionHeaders(WebRequest request, GameModel gameModel)
    {
        if (gameModel.Server.SessionID is { Length: > 0 } session) request.Headers["KG-Session"] = session;
        request.Headers["KG-Player"] = AsString(gameModel.Players.Own.ID);
    }

    /// <summary>Proves the account. Takes the place of other credentials.</summary>
    public static void SetJWTHeader(WebRequest request, string token) => request.Headers["Authorization"] = "Bearer " + token;

    /// <summary>Says which account service knows the account.</summary>
    public static void SetSSODomainHeader(WebRequest request) => request.Headers["Kg-Sso-Server"] = VQAccountRequest.Url;
}
