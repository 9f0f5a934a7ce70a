namespace KestroGames.PracticeWorld;

/// <summary>A message in a character's inbox: from a player, or from the guild or the system.</summary>
/// <param name="Subject">Of a system message, the number by which the client knows its words.</param>
sealed record Letter(string Sender, string Subject, string Text, MessageType Type = MessageType.Player)
{
    /// <summary>Subjects of a guild's letters.</summary>
    public const string ThrownOut = "3", Invitation = "5", Report = "14";

    /// <summary>Of a player who wrote it; else 0.</summary>
    public int SenderID { get; init; }

    /// <summary>Of the battle that a guild's message reports.</summary>
    public FightType Fight { get; init; } = FightType.None;

    /// <summary>Seconds since 1970; posted without one, it gets the present moment.</summary>
    public long Date { get; init; }

    /// <summary>Posted without one, a player's letter stays for ever and any other for two weeks.</summary>
    public long Expires { get; init; }

    public long ID { get; init; }
    public MessageStatus Status { get; set; }
}
