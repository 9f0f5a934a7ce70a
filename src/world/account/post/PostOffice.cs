using System.Security.Cryptography;

namespace KestroGames.PracticeWorld;

/// <summary>Writes the letters, and knows what their links do. A link works once, and not beyond the program's end.</summary>
sealed class PostOffice
{
    const int CodeLength = 32;

    static readonly string[] PasswordWords = ["Turnip", "Goblin", "Kettle", "Badger", "Pretzel", "Lantern", "Pudding", "Walrus"];

    readonly Dictionary<string, Action> links = [];
    readonly List<ServiceLetter> outbox = [];

    /// <summary>For tests: every link counts as opened at once, and no letter leaves.</summary>
    public bool ConfirmsAtOnce { get; set; }

    /// <summary>One that obeys the rules and can be remembered for a minute.</summary>
    public static string InventPassword() =>
        FormattableString.Invariant($"{PasswordWords[RandomNumberGenerator.GetInt32(PasswordWords.Length)]}{RandomNumberGenerator.GetInt32(1000, 10_000)}");

    /// <param name="confirm">Runs in a later call, so it has to look up again what it changes.</param>
    public void Send(ServiceLetterKind kind, string to, string name, Action confirm, string password = "")
    {
        if (ConfirmsAtOnce)
        {
            confirm();
            return;
        }
        string code = RandomNumberGenerator.GetHexString(CodeLength, lowercase: true);
        links[code] = confirm;
        outbox.Add(new(kind, to, name, $"https://{BuildSettings.AccountHost}/letter/{code}", password));
    }

    /// <summary>The letters that were written since the last time.</summary>
    public ServiceLetter[] Collect()
    {
        ServiceLetter[] letters = [.. outbox];
        outbox.Clear();
        return letters;
    }

    [Path("letter/*")]
    static object? OpenLink(AccountCall call)
    {
        call.Refuse(!call.Realm.Post.links.Remove(call.Piece(1), out var confirm), VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        confirm!();
        return null;
    }
}
