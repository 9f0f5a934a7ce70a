namespace KestroGames.PracticeWorld;

/// <summary>The character's part in the fight against the giants. It begins anew with the first entry into each run; catalysts are kept.</summary>
sealed class Siege : Part
{
    /// <summary>The strangers gather so many medals a day that two shifts with a catapult reach the upper third.</summary>
    const int BesiegerCount = 120, LeastMedals = 100, MostMedals = 3400;

    static readonly Refill freeBanners = new(WorldBoss.MaxBannerAmount, WorldBoss.BannerGenerationTime * Balance.Minute);

    /// <summary>The run that all this belongs to. It is kept, so that its prizes also reach a player who comes back after it is over.</summary>
    public TimedEvent? Run { get; set; }
    public Rivals? Rivals { get; set; }
    public bool IsPaidOut { get; set; }
    /// <summary>Of a typical hero like this one at the first entry. The strangers' shots and the giants' life follow from it.</summary>
    public double TypicalShot { get; set; }
    /// <summary>Up to when the strangers have shot.</summary>
    public long Fought { get; set; }

    public int Banners { get; set; }
    /// <summary>0 while there is no room for another.</summary>
    public long NextBanner { get; set; }
    public long Catalysts { get; set; }
    public long Medals { get; set; }

    public Giant Giant { get; set; } = new();
    /// <summary>The first to fall stands first.</summary>
    public List<FallenGiant> Fallen { get; set; } = [];
    /// <summary>Null while the character is not on the tower.</summary>
    public Shift? Shift { get; set; }
    public Catapult? Catapult { get; set; }
    public SiegeChests Chests { get; set; } = new();

    /// <summary>Whether the run in the portal is the one that the character has entered.</summary>
    public bool IsEntered => Run != null && Me.EventOf(CurrentEventType.WorldBoss)?.ID == Run.ID;
    public bool IsOpen => IsEntered && !IsPaidOut;
    /// <summary>Now, or the end of a run that is over.</summary>
    public long Moment => Math.Min(Me.Realm.Now, Run!.End);
    /// <summary>The damage that earns a fight chest.</summary>
    public double ReferenceDamage => Aim.TypicalShot(Me);

    public EventRanking Ranking() =>
        new(new(Me.Character.Name, Medals, Me.Character.Level), Rivals!.Standings(Me.Realm.Population(Me.World), Run!.Start, Moment));

    /// <summary>Entering a second time changes nothing. The siege has gone on without the character since it opened.</summary>
    public void Enter()
    {
        if (IsEntered) return;
        var run = Me.Event!;
        Run = run;
        Rivals = Rivals.Near(Me, run, BesiegerCount, LeastMedals, MostMedals);
        IsPaidOut = false;
        TypicalShot = Aim.TypicalShot(Me);
        Fought = run.Start - run.Start % Bombardment.Step;
        Banners += WorldBoss.MaxBannerAmount;
        NextBanner = 0;
        Medals = 0;
        Fallen = [];
        Shift = null;
        Catapult = null;
        Chests = new();
        Giant = Giant.Arrive(WorldBoss.BossLevelsPerKill, new Besiegers(this).PartLife, Fought);
    }

    /// <summary>Banners that are missing cost a mushroom each.</summary>
    public void PayBanners(long price)
    {
        int banners = (int)Math.Min(Banners, price);
        Me.Purse.Pay(mushrooms: price - banners);
        Banners -= banners;
    }

    /// <summary>Takes the hours that a command asks for, as far as the run and the longest shift allow them, and their price.</summary>
    /// <returns>Their seconds.</returns>
    public int BuyHours(Call call)
    {
        int hours = call.Int(0, 1, WorldBoss.GetMaxJoinHours(Run!.End - call.Now, Shift?.End - call.Now ?? 0));
        PayBanners(hours * WorldBoss.JoinPerHourPrice.Amount);
        return hours * Balance.Hour;
    }

    public override bool Receive(Reward reward)
    {
        switch (reward.Type)
        {
            case RewardType.WorldBossBanners: Banners = (int)Math.Clamp(Banners + reward.Amount, 0, int.MaxValue / 2); break;
            case RewardType.WorldBossCatalysts: Catalysts += reward.Amount; break;
            case RewardType.WorldBossMedals: Medals += IsPaidOut ? 0 : reward.Amount; break;
            default: return false;
        }
        return true;
    }

    public override void Review()
    {
        if (Run == null) return;
        if (IsEntered) Run = Me.Event!;
        if (!IsPaidOut) Pass();
        if (IsPaidOut && !IsEntered)
        {
            Run = null;
            Rivals = null;
            Fallen = [];
        }
    }

    void Pass()
    {
        new Bombardment(this).Until(Moment);
        (Banners, NextBanner) = freeBanners.Until(Moment, Banners, NextBanner);
        if (Moment == Run!.End) PayOut();
    }

    /// <summary>Sends what the unopened chests held, and the prizes of both rankings. Free banners are not kept.</summary>
    void PayOut()
    {
        Chests.HandOver();
        var loot = Chests.OpenAll(Me);
        // By mail the last medals would come too late to count.
        Medals += loot.Take(RewardType.WorldBossMedals);
        Post(SiegeChests.MailName, loot.Rewards, loot.Items);
        if (Medals > 0)
        {
            Post("wb_mail_world_ranking", SiegeBrackets.World.PrizesOf(Ranking().OwnRank), []);
            Post("wb_mail_international_ranking", SiegeBrackets.International.PrizesOf(new WorldsAtWar(this).OwnRank), []);
        }
        IsPaidOut = true;
        Shift = null;
        Catapult = null;
        Banners = Math.Max(0, Banners - WorldBoss.MaxBannerAmount);
        NextBanner = 0;
    }

    /// <summary>Each item has a parcel of its own, since a parcel is only handed over if the backpack has room for all of it.</summary>
    void Post(string nameID, IReadOnlyList<Reward> rewards, IEnumerable<Item> items)
    {
        if (rewards.Count > 0) Me.Mail.Reward(RewardMessageType.WorldBoss, rewards, name: nameID);
        foreach (var item in items) Me.Mail.Reward(RewardMessageType.WorldBoss, [], [item], nameID);
    }
}

partial class Hero
{
    public Siege Siege => Part<Siege>();
}
