/*
 * Fills the message lists, the combat log and the friend list of the model from the entries of one
 * answer. Player, guild and news messages all pass through Replace, which swaps the content of the
 * existing list and saves texts fetched earlier. Fights and friends are read completely before the
 * old ones are reset. These lists then mark their model dirty on the response, while the inbox
 * capacity and the dungeon of the current fight are only stored.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class MessagesResponseHandler
{
    public static void PlayerMessageList(GameModel model, Response response, string type)
    {
        Replace(model.Messages.PlayerMessageList, response.Entries(type).Select(p => new Message
        {
            ID = MessageID(p.Number(0), p.Int(4)),
            Sender = p.Text(1),
            Status = (MessageStatus)p.Number(2),
            Subject = p.Text(3),
            Date = p.Int(4),
            Type = MessageType.Player,
        }).OrderByDescending(message => message.Date));
        response.AddDirtyModel(model.Messages);
    }

    public static void GuildMessageList(GameModel model, Response response, string type)
    {
        // The order of the answer is kept here, unlike in the player list, which is sorted by
        // date. The entries are read only once Replace walks through them.
        Replace(model.Messages.GuildMessageList, response.Entries(type).Select(GuildMessage));
        model.Messages.WasMergedListUpdated = false;
        response.AddDirtyModel(model.Messages);
    }

    /// <summary>A message of the guild or the system. Only a whole one, with its kind of fight, has dates.</summary>
    static Message GuildMessage(Fields p)
    {
        // Field 6 must exist, so at least seven fields are needed. With fewer, or with a date that
        // is no number, both dates become 0.
        bool isWhole = p.Count > 6 && p.IsNumber(4) && p.IsNumber(5);
        int date = isWhole ? p.Int(4) : 0;
        // Field 6 is tried first as a battle mode in its raw form. Only if that gives None is it
        // read as a plain number, and -1 stands for neither.
        var mode = GuildFightBlameMessageParser.ParseBattleMode(p.Raw(6));
        return new Message
        {
            ID = MessageID(p.Number(0), date),
            Sender = p.Text(1),
            Status = (MessageStatus)p.Number(2),
            Subject = p.Text(3),
            Date = date,
            DeleteDate = isWhole ? p.Int(5) : 0,
            FightType = mode != GuildFightBlameMessage.BattleModes.None ? FightType.Battle : (FightType)(p.IsNumber(6) ? p.Int(6) : -1),
            BattleMode = mode,
            Type = MessageType.Guild,
        };
    }

    public static void NewsMessageList(GameModel model, Response response, string type)
    {
        // Field 2 is both ID and date, so two news of the same time share an ID.
        Replace(model.Messages.NewsMessageList, response.Entries(type).Select(p => new Message
        {
            ID = p.Number(2),
            Status = (MessageStatus)p.Number(0),
            Subject = p.Text(1),
            Date = p.Int(2),
            IconPath = p.Text(3),
            Type = MessageType.News,
        }));
        model.Messages.WasMergedListUpdated = false;
        response.AddDirtyModel(model.Messages);
    }

    /// <summary>
    /// A message without an id is known by its negated date: id 0 and date 500 give -500. Replace
    /// can thus find it again in the next list.
    /// </summary>
    static long MessageID(long id, int date) => id != 0 ? id : -date;

    /// <summary>What has been fetched of a letter is kept; news are written anew in each language.</summary>
    static void Replace(List<Message> list, IEnumerable<Message> messages)
    {
        // The query must run before the list is cleared, because the old texts are still needed.
        // The array also makes sure that the messages given a text are the same objects that are
        // added below.
        var read = messages.ToArray();
        foreach (var message in read.Where(message => message.Type != MessageType.News))
            message.Text = list.Find(known => known.ID == message.ID)?.Text ?? "";
        list.Clear();
        list.AddRange(read);
    }

    public static void InboxCapacity(GameModel model, Response response, string type) => model.Messages.Capacity = response.Number(type);

    public static void CombatLogList(GameModel model, Response response, string type)
    {
        // An entry is left out when any of its numeric fields 0, 2, 3, 4 or 5 is no number.
        var entries = response.Entries(type).Where(p => p.IsNumber(0) && p.IsNumber(2) && p.IsNumber(3) && p.IsNumber(4) && p.IsNumber(5)).Select(p =>
        {
            var status = p.Number(5).ToCombatLogStatus();
            return new CombatLogEntry
            {
                ID = p.Number(0),
                Enemy = p.Text(1),
                Won = p.Number(2) != 0,
                FightType = p.Number(3).ToFightType(),
                Date = p.Int(4),
                Status = status,
                IsMarked = status is CombatLogStatus.MarkedRead or CombatLogStatus.MarkedUnread,
            };
        }).OrderByDescending(entry => entry.Date).ToList();
        model.CombatLog.ResetModel();
        model.CombatLog.SetCombatLogs(entries);
        response.AddDirtyModel(model.CombatLog);
    }

    public static void CurrentCombatLogDungeonInfo(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.CombatLog.CurrentCombatLogDungeonInfo = new CombatLogDungeonInfo((DungeonType)v[0], v.Int(1), v.Int(2), (Class)v[3], (ElementalType)v[4]);
    }

    public static void FriendList(GameModel model, Response response, string type)
    {
        // Ordinal order of the lowered names ignores case and does not depend on the device's
        // language: "anna", "Bert", "carl".
        var friends = response.Entries(type).Where(p => p.IsNumber(0) && p.IsNumber(3) && p.IsNumber(4)).Select(p => new Friend
        {
            PlayerID = p.Number(0),
            Name = p.Text(1),
            Guild = p.Text(2),
            Level = p.Number(3),
            FriendStatus = (FriendStatus)p.Number(4),
            Class = (Class)p.Number(5),
        }).OrderBy(friend => friend.Name.ToLowerInvariant(), StringComparer.Ordinal).ToArray();
        model.Friends.ResetModel();
        foreach (var friend in friends)
        {
            model.Chat.AddAutoCompleteName(friend.Name);
            model.Friends.AddFriend(friend);
        }
        response.AddDirtyModel(model.Friends);
    }
}
