namespace KestroGames.PracticeWorld;

/// <summary>Time off, paid from the mushrooms in the underworld's time machine. Logging in ends it.</summary>
sealed class Vacation : Part
{
    public const int Price = 70, PricePerDay = 50;

    /// <summary>So many whole days away earn a frame.</summary>
    const int DaysToInnerPeace = 3;

    public long Mushrooms { get; set; }
    public long Began { get; set; }

    /// <summary>0 for somebody who is here.</summary>
    public long Until { get; set; }

    public bool Covers(long time) => time >= Began && time < Until;

    /// <summary>Ends it and pays for each whole day of it; nothing for those who were not away.</summary>
    public long[] End(long now)
    {
        const int source = 4, hoursADay = 8;
        if (Until == 0) return [];
        long days = (Math.Min(now, Until) - Began) / Balance.Day;
        Began = 0;
        Until = 0;
        // The fee has paid for the first day; each further one that was begun is paid now.
        Mushrooms -= PricePerDay * Math.Min(days, Mushrooms / PricePerDay);
        if (days == 0) return [];
        long coins = Me.CoinsFor(days * hoursADay * Balance.WorkHour);
        Me.Give(new Reward(RewardType.Gold, coins), new Reward(RewardType.Hourglass, days));
        if (days >= DaysToInnerPeace) Me.Settings.GainFrame(FrameType.Zen);
        return [source, (long)RewardType.Gold, coins, (long)RewardType.Hourglass, days];
    }

    public override void Write(playersaveDataType save) => save.timemachinecoins = Mushrooms;
}

partial class Hero
{
    public Vacation Vacation => Part<Vacation>();
}
