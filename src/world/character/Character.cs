namespace KestroGames.PracticeWorld;

/// <summary>Who the character is, how it logs in and what it is doing.</summary>
sealed class Character : Part
{
    public const int Attributes = 5;

    public string Name { get; set; } = "";

    /// <summary>After a merger of worlds another has the same one.</summary>
    public bool NeedsNewName { get; set; }

    public string Mail { get; set; } = "";

    /// <summary>Where invoices go.</summary>
    public string InvoiceMail { get; set; } = "";

    /// <summary>The account that holds it, if any does.</summary>
    public string Account { get; set; } = "";

    /// <summary>The service of others that the character logs in by, if he does.</summary>
    public string Service { get; set; } = "";

    /// <summary>Of the salted password.</summary>
    public string PasswordHash { get; set; } = "";

    public long LoginCount { get; set; }
    public long Registered { get; set; }
    public long LastLogin { get; set; }

    /// <summary>The last day on which the character did something, counted from 1970.</summary>
    public long Day { get; set; }

    public string Description { get; set; } = "";

    public Gender Gender { get; set; }
    public Race Race { get; set; }
    public Class Class { get; set; }
    public long[] Face { get; set; } = new long[10];

    public int Level { get; set; } = 1;
    public long Experience { get; set; }
    public long Honor { get; set; } = Balance.FirstHonor;

    /// <summary>Strength, dexterity, intelligence, constitution, luck.</summary>
    public long[] Attribute { get; set; } = new long[Attributes];

    /// <summary>How many points of each were bought, which sets the next one's price.</summary>
    public long[] Bought { get; set; } = new long[Attributes];

    public ActionStatus Action { get; set; }
    public int ActionIndex { get; set; }
    public long ActionStart { get; set; }
    public long ActionEnd { get; set; }

    /// <summary>1 to 4, or 0.</summary>
    public int Mount { get; set; }

    public long MountUntil { get; set; }

    /// <summary>How much of a journey's time is left with the mount.</summary>
    public double TravelShare => 1 - StableMounts.TravelPercent(Mount) / 100.0;

    /// <summary>The potions in the blood: kind and the moment when each wears off.</summary>
    public List<ActivePotion> Potions { get; set; } = [];

    /// <summary>Whether nothing is going on that takes time.</summary>
    public bool IsFree => Action == ActionStatus.None;

    public void Start(ActionStatus action, int index, long duration)
    {
        Action = action;
        ActionIndex = index;
        ActionStart = Me.Realm.Now;
        ActionEnd = Me.Realm.Now + duration;
    }

    public void Stop()
    {
        Action = ActionStatus.None;
        ActionIndex = 0;
        ActionStart = 0;
        ActionEnd = 0;
    }

    /// <summary>The same mount for longer, or another one from now on. The tavern's quests take its pace.</summary>
    public void Lease(int mount, long seconds)
    {
        MountUntil = Math.Max(Me.Realm.Now, mount == Mount ? MountUntil : 0) + seconds;
        Mount = mount;
        if (IsFree) Me.Tavern.MakeOffers();
    }

    /// <summary>Adds experience; each level begins at 0 again.</summary>
    public void Learn(long experience)
    {
        Experience += experience;
        for (; Experience >= Balance.ExperienceFor(Level); Level++) Experience -= Balance.ExperienceFor(Level);
        Me.Report(TaskType.EarnXpNormal, experience);
    }

    public override bool Receive(Reward reward)
    {
        switch (reward.Type)
        {
            case RewardType.XP: Learn(reward.Amount); break;
            case RewardType.Honor: Honor = Math.Max(0, Honor + reward.Amount); break;
            default: return false;
        }
        return true;
    }

    public override void Settle(long now)
    {
        Potions.RemoveAll(potion => potion.Until <= now);
        if (MountUntil <= now)
        {
            Mount = 0;
            MountUntil = 0;
        }
    }

    public override void Write(playersaveDataType save)
    {
        Me.Figures.Write(save);
        save.playerid = Me.ID;
        save.originserverid = (short)GameConfig.NumberOf(Me.World);
        save.registrationdate = Registered;
        save.lastactiondate = LastLogin;
        save.logincount = LoginCount;
        save.level = (short)Level;
        save.exp = Experience;
        save.expnext = Balance.ExperienceFor(Level);
        save.honor = Honor;
        save.rank = Me.Realm.Population(Me.World).RankOf(Honor);
        save.face = [.. Face.Select(part => (long?)part)];
        save.race = (short)Race;
        save.gender = (byte)Gender;
        save._class = (short)Class;
        save.attributbuyed = [.. Bought.Select(points => (long?)points)];
        save.actionstatus = (short)Action;
        save.actionindex = (short)ActionIndex;
        save.actionstarttime = ActionStart;
        save.actionendtime = ActionEnd;
        save.mount = (short)Mount;
        save.mountdurationto = MountUntil;
        save.vqaconnected = Account == "" ? 0 : 1;
        save.email_valid = (long)EmailValidationState.Validated;
    }
}

sealed record ActivePotion(int Kind, long Until);

partial class Hero
{
    public Character Character => Part<Character>();
}
