/*
 * Prepares letters for display by sorting them into player letters, system messages and news.
 * GetSystemMessageID makes the choice: a player's letter is always 0, and otherwise a subject of
 * one or two plain digits is the number, with 0 raised to 1. LocalizeSubject and LocalizeBody then
 * take their words from the language files or from the letter itself. Names and texts from the
 * letter are escaped, stripped of tags or passed to LinkCreator, depending on their kind.
 * GetOpponentText does similar work for fight reports.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Sender, subject and body of letters. One that no player wrote and whose subject is a number of one or two digits is a system
/// message, and its words stand in the language files.</summary>
public static class MailLocaHelper
{
    public const string Admin = "admin";

    /// <summary>Numbers of system messages.</summary>
    public const int GuildDissolved = 2, GuildKick = 3, GuildInvitation = 5, GuildReport = 14;

    const int KickedByGuild = 1, LastGuildMessage = 4;
    const string TournamentWaitHours = "12";

    public static string LocalizeSender(string sender)
    {
        // Any sender that does not begin with "admin", in whatever case, is shown as a name,
        // escaped so that markup in it stays plain text.
        if (!sender.StartsWith(Admin, StringComparison.OrdinalIgnoreCase)) return RichText.Escape(sender);
        if (sender.Length == Admin.Length) return LocaProvider.Localize("game_title");
        // Digits after the prefix choose the promoter: "admin7" gives "promoter_name_07", and a
        // rest that is no number falls back to "promoter_name_00".
        return LocaProvider.Localize($"promoter_name_{(int.TryParse(sender.AsSpan(Admin.Length), out int number) ? number : 0):00}");
    }

    /// <summary>0 for a player's letter, whatever he has called it.</summary>
    public static int GetSystemMessageID(Message message) => message.Type == MessageType.Player ? 0 : GetSystemMessageID(message.Subject);

    /// <summary>0 for an ordinary letter.</summary>
    public static int GetSystemMessageID(string subject) =>
        subject is { Length: 1 or 2 } && int.TryParse(subject, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? Math.Max(1, number) : 0;

    public static string GetSystemMessageSubjectIcon(int systemMessageID, bool showIcon) => !showIcon ? "" : systemMessageID switch
    {
        1 or 3 or 5 or 14 => TextIcons.IconGuild,
        2 or 4 or 10 => TextIcons.IconGuildAdmin,
        _ => "",
    };

    public static string LocalizeSubject(Message message, bool showPrefixIcon)
    {
        // Handled before any number is looked for, so a player's letter with the subject "5" keeps
        // that subject and is not shown as a guild invitation.
        if (message.Type == MessageType.Player) return RichText.Escape(message.Subject);
        string subject = message.Subject.RemoveTags();
        // The tags are removed first, because they would make the subject longer than the two
        // characters a system number may have.
        int id = GetSystemMessageID(subject);
        if (id == 0) return subject;
        return GetSystemMessageSubjectIcon(id, showPrefixIcon)
            + LocaProvider.Localize(id == GuildReport ? "system_message_subject_14_new" : $"system_message_subject_{id:00}");
    }

    public static string LocalizeBody(Message message)
    {
        int id = GetSystemMessageID(message);
        if (id > 0) return SystemBody(message, id);
        // System messages have left by now, so just news goes on to get a heading and have its
        // markup kept; other letters are passed with trustSource false.
        if (message.Type != MessageType.News) return LinkCreator.MakeLinksClickable(message.Text, trustSource: false);
        string heading = VQRichTextHelper.ToSize(message.Subject.Colorize("#F0C042"), 125) + "<br><br>";
        return LinkCreator.MakeLinksClickable(heading + VQRichTextHelper.CorrectRichTextStatic(message.Text), trustSource: true);
    }

    /// <summary>The words of the language files, around a name and a text that players wrote.</summary>
    static string SystemBody(Message message, int id)
    {
        var model = GameModelManager.CurrentGameModel;
        string text = LinkCreator.MakeLinksClickable(message.Text, trustSource: false);
        // For message 1 sent by exactly "admin", the own player's name takes the sender's place in
        // the sentence.
        string sender = RichText.Escape(id == KickedByGuild && message.Sender == Admin ? model.Players.Own.Name : message.Sender);
        // Messages 1, 3 and 5 take the sender as first value and the text as second; the others
        // take the text alone, so the placeholders in the language files must match.
        string body = LocaProvider.Localize($"system_message_body_{id:00}", id is 1 or 3 or 5 ? [sender, text] : [text]);
        // Concerns messages 1 to 4 alone, and only if the letter's date lies within the joined
        // tournament, both ends included. The note about the wait is then added below the body.
        bool duringTournament = id <= LastGuildMessage && model.GuildTournament is { Joined: true } tournament
            && message.Date >= tournament.StartTime && message.Date <= tournament.EndTime;
        return duringTournament ? $"{body}<br><br>{LocaProvider.Localize("gt_kick_info", TournamentWaitHours)}" : body;
    }

    /// <summary>In reports of fights against monsters and raids the opponent is a number.</summary>
    public static string GetOpponentText(string opponent, FightType type)
    {
        // What does not parse as a number is taken for a name and escaped. A number in a fight
        // type not listed below is returned unchanged, so a player called "123" keeps his name.
        if (!int.TryParse(opponent, CultureInfo.InvariantCulture, out int number)) return RichText.Escape(opponent);
        return type switch
        {
            FightType.Raid => LocaProvider.Localize(GuildLocaHelper.RaidTitleTextID(number)),
            FightType.Quest or FightType.ClassicDungeon or FightType.Tower or FightType.PlayerPortal or FightType.GuildPortal or FightType.Shadow
                or FightType.PetsDungeon or FightType.GuildTournament or FightType.TrainingCampDungeon or FightType.Twister or FightType.Sandstorm
                or FightType.Idol or FightType.TravelingDungeon or FightType.GuildPet or FightType.CircusBoss or FightType.CircusTrash =>
                LocaProvider.Localize(QuestLocaHelper.MonsterTextID(number), LocaSettings.FirstPart),
            _ => opponent,
        };
    }
}
