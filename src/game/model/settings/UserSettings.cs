namespace KestroGames.Varnquist.Models;

/// <summary>The character's settings that the server keeps.</summary>
public sealed class UserSettings(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The test group that gets the new behaviour.</summary>
    public const string AbTestA = "a";

    public string Language { get; set; } = "";
    public string Flag { get; set; } = "";

    /// <summary>The character takes invitations to guilds.</summary>
    public bool GroupInvite { get; set; }

    public string AbTest { get; set; } = "";

    /// <summary>The tavern offers quests in place of expeditions.</summary>
    public bool UseOldQuests { get; set; }

    public bool ShowIntroComics { get; set; }
    public bool GuildFightReports { get; set; }
    public PushNotificationStatus NotificationStatus { get; set; }

    public void SetValues(string language, string flag, PushNotificationStatus pushSettings, bool noGroupInvite, string abTest, string abTestRetention,
        bool receiveGuildFightReports)
    {
        Language = language;
        Flag = flag;
        NotificationStatus = pushSettings;
        GroupInvite = !noGroupInvite;
        AbTest = abTest;
        GuildFightReports = receiveGuildFightReports;
        UseOldQuests = abTest != AbTestA;
        ShowIntroComics = abTestRetention == AbTestA;
        Changed();
    }

    public override void ResetModel()
    {
        Language = Flag = AbTest = "";
        GroupInvite = GuildFightReports = false;
        NotificationStatus = PushNotificationStatus.None;
    }
}
