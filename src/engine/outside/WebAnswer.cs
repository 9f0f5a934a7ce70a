using System.Text;

namespace KestroGames.Engine;

public sealed class WebAnswer
{
    public WebResult Result { get; init; }
    public int Status { get; init; }
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    public byte[] Bytes { get; init; } = [];
    public string Text => Encoding.UTF8.GetString(Bytes);
    /// <summary>Contains " 404 " for a 404.</summary>
    public string ErrorText { get; init; } = "";

    /// <summary>How long it stays under way before it is handed over. Only for answers made inside the program.</summary>
    public TimeSpan Delay { get; set; }

    public bool Success => Result == WebResult.Success;

    public static WebAnswer Of(string text, int status = 200) => Of(Encoding.UTF8.GetBytes(text), status);

    public static WebAnswer Of(byte[] bytes, int status = 200) => new()
    {
        Status = status,
        Bytes = bytes,
        Result = status is >= 200 and < 300 ? WebResult.Success : WebResult.HttpError,
        ErrorText = status is >= 200 and < 300 ? "" : $"HTTP error {status} ",
    };

    public static WebAnswer Failed(string why) => new() { Result = WebResult.ConnectionFailure, ErrorText = why };
}
