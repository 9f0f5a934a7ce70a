using System.Diagnostics.CodeAnalysis;

namespace KestroGames.PracticeWorld;

/// <summary>One command under way: who sent it, with what, and what it has to say.</summary>
sealed class Call(GameServer server, GameRequest request, Session? session, WebRequest web)
{
    readonly List<(string Name, string Value)> replies = [], lastReplies = [];

    public Realm Realm => server.Realm;
    public GameServer Server => server;
    public string World => request.World;
    public WebRequest Web => web;
    public long Now => Realm.Now;
    public Random Random => Realm.Random;
    public Session? Session { get; set; } = session;

    /// <summary>The character that sent the command.</summary>
    public Hero Me => Session!.Hero;

    /// <summary>An answer in another form than the usual one.</summary>
    public string? Document { get; set; }

    /// <summary>What stands before the usual answer, with its separator.</summary>
    public string Preface { get; set; } = "";

    public int Count => request.Parameters.Length;

    /// <summary>A parameter as a number; 0 past the end and for what is none.</summary>
    public int Int(int index) => (int)Math.Clamp(Long(index), int.MinValue, int.MaxValue);

    /// <summary>A parameter that must lie within bounds, both included; any other is refused.</summary>
    public int Int(int index, int least, int most)
    {
        int number = Int(index);
        Refuse(number < least || number > most);
        return number;
    }

    /// <summary>A parameter that counts from 1, as an index from 0 into so many things; any other is refused.</summary>
    public int Index(int index, int count) => Int(index, 1, count) - 1;

    /// <summary>A parameter that is a member of an enumeration; any other is refused.</summary>
    public T Enum<T>(int index) where T : struct, Enum
    {
        var member = (T)System.Enum.ToObject(typeof(T), Int(index));
        Refuse(!System.Enum.IsDefined(member) || Convert.ToInt64(member, CultureInfo.InvariantCulture) != Long(index));
        return member;
    }

    /// <summary>A parameter that is 0 for no.</summary>
    public bool Flag(int index) => Long(index) != 0;

    public long Long(int index) => long.TryParse(Raw(index), CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>A parameter as a text; empty past the end.</summary>
    public string Text(int index) => Raw(index).UnescapeString();

    /// <summary>A last parameter that may hold "/".</summary>
    public string Rest(int index) => string.Join('/', request.Parameters.Skip(index)).UnescapeString();

    string Raw(int index) => index < request.Parameters.Length ? request.Parameters[index] : "";

    /// <summary>Adds a message that no sheet writes.</summary>
    /// <param name="value">Made by <see cref="Wire"/>.</param>
    public void Reply(string name, string value) => replies.Add((name, value));

    public void Reply(IEnumerable<(string Name, string Value)> messages) => replies.AddRange(messages);

    /// <summary>Adds a message that the client must read after the sheets, such as the loot of a list of brackets.</summary>
    public void ReplyLast(string name, string value) => lastReplies.Add((name, value));

    /// <summary>Has sheets sent with the answer even if they have not changed.</summary>
    public void Send(params IEnumerable<string> sheets)
    {
        foreach (string sheet in sheets) Session!.Doubt(sheet);
    }

    /// <summary>Adds a battle that the character has just fought. It enters the log, and each monster that fell is a deed.</summary>
    /// <param name="dungeon">Where it was fought, if in a dungeon; the battle's level is the floor.</param>
    public void ReplyBattle(Battle battle, DungeonType? dungeon = null)
    {
        var messages = battle.Messages.ToArray();
        Reply(messages);
        Me.Memories.Last = [.. messages.Select(message => new[] { message.Name, message.Value })];
        Me.Mail.Log(battle, dungeon: dungeon);
        foreach (var deed in MonsterBeaten.In(battle)) Me.Report(deed);
    }

    /// <summary>Replies, notices and sheets, in the order in which the client must read them. From now on they count as sent.</summary>
    public IReadOnlyList<(string Name, string Value)> Answer()
    {
        if (Session == null) return [.. replies, .. lastReplies];
        var taken = replies.Concat(lastReplies).Select(reply => reply.Name).ToHashSet();
        var notices = Session.Dispatch(web, taken);
        taken.UnionWith(notices.Select(notice => notice.Name));
        Send(notices.Select(notice => notice.Before));
        return
        [
            .. replies,
            .. from notice in notices where notice.Before != "" select (notice.Name, notice.Value),
            .. Sheets.News(Session, taken),
            .. lastReplies,
            .. from notice in notices where notice.Before == "" select (notice.Name, notice.Value),
        ];
    }

    public void Refuse([DoesNotReturnIf(true)] bool when, string text = Refusal.NotPossible)
    {
        if (when) throw new Refusal(text);
    }

    /// <summary>Charges the character, or refuses.</summary>
    public void Pay(long coins = 0, long mushrooms = 0, long metal = 0, long arcane = 0) => Me.Purse.Pay(coins, mushrooms, metal, arcane);

    /// <summary>Ends a wait: for nothing once it is over, else for what the player chose to give.</summary>
    /// <param name="film">Under which name a film is watched for this wait, if one can be.</param>
    public void PayForWait(SkipFlag skip, long end, PlacementType film = PlacementType.Undefined)
    {
        if (end <= Now) return;
        switch (skip)
        {
            case SkipFlag.Paid: Me.Purse.Pay(mushrooms: 1); break;
            case SkipFlag.HourGlass: Me.Purse.Pay(hourglasses: 1); break;
            case SkipFlag.VideoAd: Me.Viewing.Spend(film); break;
            default: throw new Refusal(Refusal.NotPossible);
        }
    }

    /// <summary>Hands over what a fight brought. An item that finds no room is lost.</summary>
    public void Give(Spoils spoils)
    {
        Me.Give(new Reward(RewardType.Gold, spoils.Coins), new Reward(RewardType.Mushrooms, spoils.Mushrooms));
        Me.Give(new Reward(RewardType.Honor, spoils.Honor), new Reward(RewardType.XP, spoils.Experience));
        if (spoils.Item != null && Me.Bags.TryStore(spoils.Item)) Me.Report(new ItemGained(spoils.Item));
    }
}
