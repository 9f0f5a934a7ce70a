namespace KestroGames.PracticeWorld;

/// <summary>Ways in which an answer can go wrong on its road.</summary>
public enum FaultKind
{
    /// <summary>The command never arrives.</summary>
    Unsent,

    /// <summary>It is carried out, but no answer comes back.</summary>
    Lost,

    /// <summary>The answer takes a number of milliseconds, and newer ones may overtake it.</summary>
    Late,

    /// <summary>The command is refused with a text.</summary>
    Refused,

    /// <summary>The answer breaks off in the middle.</summary>
    Broken,

    /// <summary>An HTTP status comes in place of an answer.</summary>
    Status,

    /// <summary>A login is refused because the character has logged in more often than the client knows; the answer brings the number.</summary>
    LoginCount,
}

/// <summary>The faults that tests and developers ordered. Each counts down and then vanishes.</summary>
sealed class Faults
{
    const string Any = "*";

    readonly List<(string Command, Fault Fault, int Times)> waiting = [];

    /// <inheritdoc cref="Control.Slowness"/>
    public Func<int>? Slowness { get; set; }

    public void Add(string command, Fault fault, int times) => waiting.Add((command, fault, times));

    public bool Has(string command) => waiting.Exists(entry => entry.Command == command);

    /// <param name="byName">Whether a fault that any command may have is not meant for this one.</param>
    public Fault? Take(string command, bool byName = false)
    {
        var usual = Slowness == null ? null : new Fault(FaultKind.Late, Slowness());
        int index = waiting.FindIndex(entry => (!byName && entry.Command == Any) || entry.Command.Equals(command, StringComparison.OrdinalIgnoreCase));
        if (index < 0) return usual;
        var entry = waiting[index];
        if (entry.Times > 1) waiting[index] = entry with { Times = entry.Times - 1 };
        else waiting.RemoveAt(index);
        return entry.Fault;
    }
}

/// <param name="Number">Milliseconds, an HTTP status or a login count.</param>
sealed record Fault(FaultKind Kind, int Number = 0, string Text = "")
{
    /// <summary>What comes back without the command being run; null when it is to be run.</summary>
    /// <param name="command">An account's character logs in without a text, which the client takes for a wish to begin again.</param>
    public WebAnswer? Before(Session? session, string command)
    {
        if (Kind == FaultKind.LoginCount)
            return WebAnswer.Of(
                $"error:{(command == nameof(VQAccountCharLogin) ? "" : "login_count_to_low")}&login count:{Number.ToString(CultureInfo.InvariantCulture)}");
        if (Kind is not (FaultKind.Unsent or FaultKind.Status)) return null;
        session?.Doubt();
        return Kind == FaultKind.Unsent ? WebAnswer.Failed("no connection") : WebAnswer.Of("", Number);
    }

    /// <summary>What becomes of the answer; null for nothing. The client is then sent everything again.</summary>
    public WebAnswer? After(WebAnswer answer, Session? session, WebRequest request)
    {
        if (Kind == FaultKind.Refused) return null;
        if (Kind != FaultKind.Late) session?.Lose(request);
        switch (Kind)
        {
            case FaultKind.Late:
                session?.Delay(request, session.Hero.Realm.Now + Number / 1000 + 1);
                answer.Delay = TimeSpan.FromMilliseconds(Number);
                return answer;
            case FaultKind.Broken:
                return WebAnswer.Of(answer.Text[..(answer.Text.Length / 2)]);
            default:
                return WebAnswer.Failed("the connection was closed");
        }
    }
}
