namespace KestroGames.PracticeWorld;

/// <summary>
/// A character's inbox, with the three ways by which other features put something into it. One counter numbers all of it, because the
/// client looks an id up in all its lists. Each list has the oldest first.
/// </summary>
sealed class Mail : Part
{
    /// <summary>Of players' letters, and of fights that are not pinned.</summary>
    public const int Capacity = 100;

    const int SystemMessageLasts = 14 * Balance.Day, ParcelLasts = 30 * Balance.Day;

    public long LastID { get; set; }
    public List<Letter> Letters { get; set; } = [];
    public List<Parcel> Parcels { get; set; } = [];
    public List<LoggedFight> Fights { get; set; } = [];

    public int LetterCount => Letters.Count(letter => letter.Type == MessageType.Player);
    public bool IsFull => LetterCount >= Capacity;

    public Letter? FindLetter(long id) => Letters.Find(letter => letter.ID == id);
    public Parcel? FindParcel(long id) => Parcels.Find(parcel => parcel.ID == id);
    public LoggedFight? FindFight(long id) => Fights.Find(fight => fight.ID == id);

    /// <summary>False when a player's letter finds the inbox full. One from somebody who is ignored vanishes, and he is not told.</summary>
    public bool Post(Letter letter)
    {
        bool isPersonal = letter.Type == MessageType.Player;
        if (isPersonal && IsFull) return false;
        if (Me.Talk.StatusOf(letter.SenderID) == FriendStatus.Ignore) return true;
        long date = letter.Date != 0 ? letter.Date : Me.Realm.Now;
        long expires = letter.Expires != 0 || isPersonal ? letter.Expires : date + SystemMessageLasts;
        Letters.Add(letter with { ID = ++LastID, Date = date, Expires = expires });
        return true;
    }

    /// <summary>Lays a reward ready to be claimed; also for items that found no room.</summary>
    /// <param name="name">What its message names, such as a voucher's code.</param>
    public void Reward(RewardMessageType type, IEnumerable<Reward> rewards, IEnumerable<Item>? items = null, string name = "") =>
        Parcels.Add(new Parcel(++LastID, type, name, [.. rewards], [.. items ?? []], Me.Realm.Now, Me.Realm.Now + ParcelLasts));

    /// <summary>Enters a battle into the log, from which the oldest that is not pinned may fall.</summary>
    /// <param name="date">Of a battle that was fought while the player was away, and which is therefore unread; 0 for one that he has just seen.</param>
    public void Log(Battle battle, long date = 0, DungeonType? dungeon = null)
    {
        var duel = battle.Duels[^1];
        bool isDefence = battle.Type is FightType.PetsDefend or FightType.FortDefend || battle.Duels.Any(fight => fight.Right.ID == Me.ID)
            || (battle.Type == FightType.Battle && battle.Groups?.Right.ID == Me.Membership.GuildID);
        var enemy = isDefence ? duel.Left : duel.Right;
        string name = battle.Groups is var (left, right) ? (isDefence ? left : right).Name : enemy.IsMonster ? "" : enemy.Name;
        if (battle.Type == FightType.Raid) name = battle.Level.ToString(CultureInfo.InvariantCulture);
        var shownClass = battle.Type is FightType.Quest or FightType.Expeditions ? default : enemy.Class;
        Fights.Add(new LoggedFight(++LastID, battle.Type, name, enemy.ID, battle.Won, date != 0 ? date : Me.Realm.Now)
        {
            Dungeon = dungeon is { } type ? new(type, battle.Level, enemy.Level, enemy.Class, enemy.Element) : null,
            Monster = new(default, battle.Level, enemy.Level, shownClass, enemy.Element),
            IsUnread = date != 0,
        });
        Me.Realm.Ledger.File(OwnerOf(LastID), Replay.Of(battle));
        foreach (var old in Fights.Where(fight => !fight.IsPinned).SkipLast(Capacity).ToArray()) Delete(old);
    }

    /// <summary>The battle's messages as they were sent; none once it has left the log.</summary>
    public IEnumerable<(string Name, string Value)> ReplayOf(LoggedFight fight) =>
        Me.Realm.Ledger.Fetch<Replay>(OwnerOf(fight.ID))?.Replies ?? [];

    public void Delete(LoggedFight fight)
    {
        Fights.Remove(fight);
        Me.Realm.Ledger.File<Replay>(OwnerOf(fight.ID), null);
    }

    public override void Settle(long now)
    {
        Letters.RemoveAll(letter => letter.Expires != 0 && letter.Expires <= now);
        Parcels.RemoveAll(parcel => parcel.Expires <= now);
    }

    public override void Write(playersaveDataType save)
    {
        save.messagecount = LetterCount;
        save.unreadmessages = Letters.Count(letter => letter.Status == MessageStatus.Unread);
    }

    string OwnerOf(long fight) => $"{Me.Owner}:{fight}";
}

partial class Hero
{
    public Mail Mail => Part<Mail>();
}
