namespace KestroGames.PracticeWorld;

/// <summary>What the makers of the game send to each hero once.</summary>
sealed class Presents : Part
{
    /// <summary>Late enough for the town's reminder to spare the first minutes.</summary>
    const int WelcomeLevel = 5;

    const int WelcomeHourglasses = 5, DropLuckyCoins = 10;

    public bool HasWelcomeGift { get; set; }
    public bool HasStreamDrop { get; set; }

    bool IsStreamLinked => Me.Account is { HasStreamUser: true };

    public override void Review()
    {
        if (!HasWelcomeGift && Me.Realm.SendsPostUnasked && Me.Character.Level >= WelcomeLevel)
        {
            HasWelcomeGift = true;
            Me.Mail.Reward(RewardMessageType.GenericReward, [new(RewardType.Hourglass, WelcomeHourglasses)], [Me.Loot.Equipment()]);
        }
        if (!HasStreamDrop && IsStreamLinked)
        {
            HasStreamDrop = true;
            Me.Settings.GainFrame(FrameType.Stream);
            Me.Mail.Reward(RewardMessageType.Twitch, [new(RewardType.LuckyCoins, DropLuckyCoins)], name: "mail_drop_name");
        }
    }
}

partial class Hero
{
    public Presents Presents => Part<Presents>();
}
