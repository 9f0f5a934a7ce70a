namespace KestroGames.PracticeWorld;

/// <summary>Something on its way to whoever is to hear it.</summary>
/// <param name="Due">Seconds since 1970: people need a while to answer.</param>
sealed record Saying(long Due, string Line)
{
    /// <summary>A line of the chat, as its sender's clock shows the time.</summary>
    public static string Write(string speaker, string text) => string.Create(CultureInfo.InvariantCulture, $"{Clock.Local:HH:mm} {speaker}:§ {text}");
}

/// <summary>Whom a character knows, and what is whispered to it.</summary>
sealed class Talk : Part
{
    const int MostWhispers = 50;

    /// <summary>By player id: friends, and who is ignored.</summary>
    public Dictionary<int, FriendStatus> Known { get; set; } = [];

    public List<Saying> Whispers { get; set; } = [];

    /// <summary>How often strangers have answered. It keeps them from telling the same story twice in a row.</summary>
    public int Answers { get; set; }

    public bool IsWelcomed { get; set; }

    public FriendStatus StatusOf(int id) => Known.GetValueOrDefault(id, FriendStatus.Neutral);

    /// <summary>An ignored player is heard by nobody here.</summary>
    public void Hear(int speaker, string name, string text, long due)
    {
        if (StatusOf(speaker) != FriendStatus.Ignore && Whispers.Count < MostWhispers) Whispers.Add(new Saying(due, Saying.Write(name, text)));
    }

    /// <summary>Hands over what is due, the newest first.</summary>
    public override void Settle(long now)
    {
        if (!IsWelcomed) SmallTalk.Welcome(Me);
        IsWelcomed = true;
        var due = Whispers.Where(whisper => whisper.Due <= now).ToArray();
        if (due.Length == 0) return;
        Whispers.RemoveAll(due.Contains);
        Me.Notices.Add("chatwhisper", Wire.Raw(string.Join('/', due.Reverse().Select(whisper => whisper.Line.EscapeString()))));
    }
}

partial class Hero
{
    public Talk Talk => Part<Talk>();
}

sealed class ChatSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
        [new("friendlist", me => Wire.Raw(string.Join(';', me.Talk.Known.Keys.Order().Select(id => Write(me, id)).OfType<string>())))];

    static string? Write(Hero me, int id)
    {
        int status = (int)me.Talk.StatusOf(id);
        if (me.Realm.Population(me.World).Find(id) is { } stranger)
            return string.Create(CultureInfo.InvariantCulture,
                $"{id},{stranger.Name},{stranger.GuildName},{stranger.Level},{status},{(int)stranger.Class}");
        if (me.Realm.Find(me.World, id) is not { Character: var character, Membership.GuildName: var guild }) return null;
        return string.Create(CultureInfo.InvariantCulture, $"{id},{character.Name},{guild},{character.Level},{status},{(int)character.Class}");
    }
}
