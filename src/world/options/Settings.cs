namespace KestroGames.PracticeWorld;

/// <summary>What the player chose about this character, beside its looks.</summary>
sealed class Settings : Part
{
    public string Language { get; set; } = "";
    public string Flag { get; set; } = "";
    public long Notifications { get; set; }
    public bool RefusesInvitations { get; set; }

    public bool WantsReports { get; set; } = true;

    /// <summary>Heroes from before the comics go without them.</summary>
    public bool SeesComics { get; set; }

    /// <summary>The tavern offers them in place of quests.</summary>
    public bool PrefersExpeditions { get; set; }

    /// <summary>Owned frames, with the moment when each is gone; -1 for never.</summary>
    public Dictionary<FrameType, long> Frames { get; set; } = [];

    public FrameType Frame { get; set; }
    public bool HasRated { get; set; }

    public override void Settle(long now)
    {
        foreach (var (frame, until) in Frames)
            if (until >= 0 && until <= now) Frames.Remove(frame);
        if (!Frames.ContainsKey(Frame)) Frame = FrameType.None;
    }

    /// <summary>Adds a frame to the owned ones, and has it shown the first time.</summary>
    public void GainFrame(FrameType frame, long until = -1)
    {
        Frames[frame] = until;
        Me.Unlocks.Add(UnlockType.Frame, (int)frame);
    }

    /// <summary>A frame that is won lasts until the next chance to win it.</summary>
    public override bool Receive(Reward reward)
    {
        if (reward.Type != RewardType.ProfileFrame) return false;
        GainFrame((FrameType)reward.Amount, until: Me.Realm.Now + Calendar.Round * Balance.Day);
        return true;
    }

    public override void Write(playersaveDataType save)
    {
        save.activeframe = (long)Frame;
        save.nogroupinvite = RefusesInvitations ? 1 : 0;
        save.voteforapp = HasRated ? 1 : 0;
        save.disablepush = 0;
        save.specialflags = (save.specialflags ?? 0) | (Frames.ContainsKey(FrameType.Gold) ? (long)PlayerSpecialFlags.HasGoldFrame : 0);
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
        new("languagecodelist", _ => ".s:" + string.Concat(LocaProvider.SupportedLanguages.Select((code, number) => $"{code},{number};"))),
    ];

    static string Write(Settings own) => Wire.Texts(own.Language, own.Flag, own.Notifications.ToString(CultureInfo.InvariantCulture),
        own.RefusesInvitations ? "1" : "0", TestGroup(own.PrefersExpeditions), TestGroup(own.SeesComics), own.WantsReports ? "1" : "0");

    static string TestGroup(bool isNew) => isNew ? UserSettings.AbTestA : "";
}
