namespace KestroGames.PracticeWorld;

/// <summary>What the player chose about this character, beside its looks.</summary>
sealed class Settings : Part
{
    public string Language { get; set; } = "";
    public string Flag { get; set; } = "";
    public long Notifications { get; set; }
    public bool RefusesInvitations { get; set; }

    public bool WantsReports { get; set; } = true;

    /// <summary>Owned frames, with the moment when each is gone; -1 for never.</summary>
    public Dictionary<FrameType, long> Frames { get; set; } = [];

    public FrameType Frame { get; set; }
    public bool HasRated { get; set; }

    public override void Write(playersaveDataType save)
    {
        save.activeframe = (long)Frame;
        save.nogroupinvite = RefusesInvitations ? 1 : 0;
        save.voteforapp = HasRated ? 1 : 0;
        save.disablepush = 0;
        save.specialflags = Frames.ContainsKey(FrameType.Gold) ? (long)PlayerSpecialFlags.HasGoldFrame : 0;
    }
}

partial class Hero
{
    public Settings Settings => Part<Settings>();
}

sealed class SettingsSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("usersettings", me => Write(me.Settings)),
        new("frames", me => Wire.Numbers([.. me.Settings.Frames.SelectMany(frame => new[] { (long)frame.Key, frame.Value })])),
        new("tutorial_game_entry", _ => ":max"),
        new("languagecodelist", _ => ".s:" + string.Concat(LocaProvider.SupportedLanguages.Select((code, number) => $"{code},{number};"))),
    ];

    static string Write(Settings own) => Wire.Texts(own.Language, own.Flag, own.Notifications.ToString(CultureInfo.InvariantCulture),
        own.RefusesInvitations ? "1" : "0", "", "", own.WantsReports ? "1" : "0");
}

sealed class UserSettingsUpdate : Command
{
    public override void Run(Call call)
    {
        var (own, value) = (call.Me.Settings, call.Text(1));
        switch ((UserSettingsUpdateRequest.UserSettingsID)call.Int(0))
        {
            case UserSettingsUpdateRequest.UserSettingsID.Language:
                call.Refuse(!LocaProvider.SupportedLanguages.Contains(value), "language not supported");
                own.Language = value;
                break;
            case UserSettingsUpdateRequest.UserSettingsID.Flag: own.Flag = value.EscapeString(); break;
            case UserSettingsUpdateRequest.UserSettingsID.PushSettings: own.Notifications = call.Long(1); break;
            case UserSettingsUpdateRequest.UserSettingsID.NoGroupInvite: own.RefusesInvitations = value == "1"; break;
            case UserSettingsUpdateRequest.UserSettingsID.UseOldQuests: call.Refuse(value == UserSettings.AbTestA); break;
            case UserSettingsUpdateRequest.UserSettingsID.GuildFightReports: own.WantsReports = value == "1"; break;
            default: call.Refuse(true); break;
        }
    }
}

sealed class PlayerSetActiveFrame : Command
{
    public override void Run(Call call)
    {
        var frame = (FrameType)call.Int(0);
        call.Refuse(frame != FrameType.None && !call.Me.Settings.Frames.ContainsKey(frame));
        call.Me.Settings.Frame = frame;
    }
}

sealed class PlayerGoldFrameBuy : Command
{
    public override void Run(Call call)
    {
        var own = call.Me.Settings;
        call.Refuse(own.Frames.ContainsKey(FrameType.Gold));
        call.Pay(mushrooms: Costs.GoldFrameCost);
        own.Frames[FrameType.Gold] = -1;
        own.Frame = FrameType.Gold;
    }
}

sealed class PlayerVoteForApp : Command
{
    public override void Run(Call call) => call.Me.Settings.HasRated = true;
}
