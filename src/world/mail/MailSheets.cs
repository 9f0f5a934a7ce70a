namespace KestroGames.PracticeWorld;

/// <summary>The lists of the inbox, each with the newest first. An empty one is sent too: that is how the client learns of it.</summary>
sealed class MailSheets : Sheets
{
    const string Mirror = "-1";

    protected override IEnumerable<Sheet> List =>
    [
        new("inboxcapacity", _ => Wire.Number(Mail.Capacity)),
        new("messagelist", me => Entries(me.Mail.Letters.Where(letter => letter.Type == MessageType.Player), Heading)),
        new("systemmessagelist", me => Entries(me.Mail.Letters.Where(letter => letter.Type != MessageType.Player), SystemHeading)),
        new("pendingrewards", me => me.Mail.Parcels.Count == 0 ? Wire.Raw("") : Wire.Texts([.. me.Mail.Parcels.SelectMany(Label)])),
        new("combatloglist", me => Entries(me.Mail.Fights, Line)),
    ];

    static string Entries<T>(IEnumerable<T> oldestFirst, Func<T, string> write) => Wire.Raw(string.Join(';', oldestFirst.Reverse().Select(write)));

    static string Heading(Letter letter) =>
        Invariant($"{letter.ID},{letter.Sender.EscapeString()},{(int)letter.Status},{letter.Subject.EscapeString()},{letter.Date}");

    /// <summary>The report of a guild battle begins by saying whether it was an attack or a defence.</summary>
    static string SystemHeading(Letter letter) =>
        Invariant($"{Heading(letter)},{letter.Expires},{(letter.Fight == FightType.Battle ? letter.Text.Split('/')[0] : (int)letter.Fight)}");

    static string[] Label(Parcel parcel) =>
        Invariant($"{parcel.ID}/{(int)parcel.Status}/{(int)parcel.Type}/{parcel.Name.EscapeString()}/{parcel.Date}/{parcel.Expires}").Split('/');

    /// <summary>The client's list can show nothing of an expedition's fight, so it passes for a quest's. Some dungeons have a type of their own.</summary>
    static string Line(LoggedFight fight)
    {
        var type = (fight.Type, fight.Dungeon?.DungeonId) switch
        {
            (FightType.Expeditions, _) => FightType.Quest,
            (FightType.ClassicDungeon, DungeonType.Twister) => FightType.Twister,
            (FightType.ClassicDungeon, DungeonType.Sandstorm) => FightType.Sandstorm,
            (FightType.Shadow, DungeonType.YTDungeon) => FightType.Idol,
            _ => fight.Type,
        };
        string enemy = fight is { EnemyID: 0, Dungeon: not null } ? Mirror : fight.Enemy != "" ? fight.Enemy.EscapeString() : Invariant($"{-fight.EnemyID}");
        return Invariant($"{fight.ID},{enemy},{(fight.Won ? 1 : 0)},{(int)type},{fight.Date},{(int)StatusOf(fight)}");
    }

    static CombatLogStatus StatusOf(LoggedFight fight) => fight.IsPinned
        ? fight.IsUnread ? CombatLogStatus.MarkedUnread : CombatLogStatus.MarkedRead
        : fight.IsUnread ? CombatLogStatus.UnmarkedUnread : CombatLogStatus.UnmarkedRead;

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
