namespace KestroGames.PracticeWorld;

/// <summary>What strangers write to a hero: answers, letters of their own accord, and invitations to their guilds.</summary>
sealed class Correspondence : Part
{
    const int BetweenLetters = 2 * Balance.Day, MostAfterAbsence = 5, InvitationLasts = 3 * Balance.Day, CelebratedLevels = 10;
    const int SlowestAnswer = 10 * Balance.Minute, OneInSoManyIgnored = 5, GuildsThatInvite = 8;

    static readonly string[] idleTopics = ["chain", "prince", "everyday", "everyday"];

    /// <summary>Answers on their way, each dated when it arrives.</summary>
    public List<Letter> Coming { get; set; } = [];

    /// <summary>How many letters strangers have written. It picks the next one's words.</summary>
    public int Written { get; set; }

    public int Answers { get; set; }
    public int SentToday { get; set; }

    /// <summary>0 until the hero has been welcomed.</summary>
    public long NextLetter { get; set; }

    public long NextInvitation { get; set; }
    public int CelebratedLevel { get; set; }

    /// <summary>The last battle of the log that somebody has written about.</summary>
    public long DiscussedFight { get; set; }

    Population Population => Me.Realm.Population(Me.World);
    Random Dice => Me.Realm.Random;

    /// <summary>The first letter is always answered.</summary>
    public void AwaitAnswer(Stranger stranger, Letter letter)
    {
        if (Answers > 0 && Dice.Next(OneInSoManyIgnored) == 0) return;
        string prefix = TextFiles.Find(Me.Settings.Language, "reply_prefix")!;
        string subject = letter.Subject.Contains(prefix) ? letter.Subject : $"{prefix} {letter.Subject}";
        string text = SmallTalk.Pick(Me, $"mail_answer_{SmallTalk.TopicOf(Me, letter.Text)}_", stranger.ID + Answers++);
        Coming.Add(new Letter(stranger.Name, subject, text) { SenderID = stranger.ID, Date = Me.Realm.Now + Dice.Next(Balance.Minute, SlowestAnswer) });
    }

    /// <summary>A stranger writes of his own accord, about the last duel if there was one.</summary>
    public void ReceiveAny(long date)
    {
        var duel = Me.Mail.Fights.FindLast(fight => fight.Type == FightType.PVP && fight.ID > DiscussedFight && fight.Date <= date);
        int friend = Me.Talk.Known.Keys.Where(id => Me.Talk.StatusOf(id) == FriendStatus.Friend).OrderBy(_ => Dice.Next()).FirstOrDefault();
        if (duel != null && Population.Find(duel.Enemy) is { } opponent)
        {
            DiscussedFight = duel.ID;
            Receive(opponent, duel.Won ? "loser" : "winner", date);
        }
        else if (Population.Find(friend) is { } gossip && Dice.Next(2) == 0) Receive(gossip, "gossip", date);
        else Receive(Anybody(), idleTopics[Dice.Next(idleTopics.Length)], date);
    }

    /// <summary>The leader of one of the strangers' guilds near his level asks the hero in.</summary>
    public void ReceiveInvitation()
    {
        var inviting = Population.Guilds.Where(guild => guild.Leader.Stranger != null && !guild.IsFull)
            .OrderBy(guild => Math.Abs(guild.Leader.Level - Me.Character.Level)).Take(GuildsThatInvite).ToArray();
        var guild = inviting[Dice.Next(inviting.Length)];
        Me.Mail.Post(new Letter(guild.Leader.Name, Letter.Invitation, guild.Name, MessageType.Guild)
        {
            SenderID = guild.Leader.ID,
            Expires = Me.Realm.Now + InvitationLasts,
        });
    }

    public override void NewDay() => SentToday = 0;

    public override void Settle(long now)
    {
        foreach (var answer in Coming.Where(letter => letter.Date <= now)) Me.Mail.Post(answer);
        Coming.RemoveAll(letter => letter.Date <= now);
        if (!Me.Realm.SendsPostUnasked) return;
        if (NextLetter == 0) Welcome(now);
        var dates = new List<long>();
        for (; NextLetter <= now; NextLetter += Pause()) dates.Add(NextLetter);
        foreach (long date in dates.TakeLast(MostAfterAbsence)) ReceiveAny(date);
        Congratulate(now);
        Invite(now);
    }

    void Welcome(long now)
    {
        Receive(SmallTalk.BeginnerBeside(Me), "welcome", now);
        NextLetter = now + Pause();
    }

    void Congratulate(long now)
    {
        int level = Me.Character.Level / CelebratedLevels * CelebratedLevels;
        if (level <= CelebratedLevel) return;
        CelebratedLevel = level;
        Receive(Anybody(), "level", now);
    }

    void Invite(long now)
    {
        bool isWanted = Me.Character.Level >= Restrictions.GuildTutorialLevel && Me.Membership.GuildID == 0 && !Me.Settings.RefusesInvitations;
        if (now < NextInvitation || !isWanted) return;
        NextInvitation = now + InvitationLasts;
        ReceiveInvitation();
    }

    /// <summary>In the texts a bar divides subject and body, and %1 is the hero's level.</summary>
    void Receive(Stranger sender, string topic, long date)
    {
        string[] words = SmallTalk.Pick(Me, $"mail_stranger_{topic}_", Me.ID + Written++)
            .Replace("%1", Me.Character.Level.ToString(CultureInfo.InvariantCulture)).Split('|');
        Me.Mail.Post(new Letter(sender.Name, words[0], words[1]) { SenderID = sender.ID, Date = date });
    }

    Stranger Anybody() => Population.Find(Dice.Next(1, Population.Strangers + 1))!;
    int Pause() => BetweenLetters / 2 + Dice.Next(BetweenLetters);
}

partial class Hero
{
    public Correspondence Correspondence => Part<Correspondence>();
}
