/*
 * Checks messages, friends, chat names and guild fight reports by filling the lists of a model by
 * hand and comparing what the model gives back. Model comes from WithModel, and the parser of
 * fight reports works without it. Expected values are tuples or lists, so one comparison covers
 * order and content together.
 */
namespace KestroGames.Tests;

public class MailTests : WithModel
{
    static Messages Messages => Model.Messages;

    [Fact]
    public void Messages_of_no_player_are_merged_by_kind_and_date()
    {
        // The kind of message goes before the date: news comes first although its dates, 200 and
        // 100, are older than the reward's 500 and the guild's 900. Within the news the later date
        // leads, hence 4 before 3.
        Messages.GuildMessageList.Add(new() { ID = 1, Date = 900, Type = MessageType.Guild });
        Messages.PendingRewardsMessageList.Add(new PendingRewardsMessage { ID = 2, Date = 500, PendingRewardStatus = PendingRewardStatus.ReadNotClaimed });
        Messages.NewsMessageList.AddRange([
            new() { ID = 3, Date = 100, Type = MessageType.News },
            new() { ID = 4, Date = 200, Type = MessageType.News, Status = MessageStatus.Read },
        ]);
        // ID 1 is also taken by the guild message. The lookup by ID must find that one, with date
        // 900, and reach the player messages only for 5; neither player message enters MergedList.
        Messages.PlayerMessageList.AddRange([new() { ID = 1, Date = 1 }, new() { ID = 5, Date = 2 }]);
        Messages.MergeMessages();
        Assert.Equal([4, 3, 2, 1], Messages.MergedList.Select(message => message.ID));
        Assert.Equal((900, 2), (Messages.GetMessageFromID(1)!.Date, Messages.GetMessageFromID(5)!.Date));

        // Message 4 is newer but already read, so the unread 3 has to be the one announced.
        long told = 0;
        EventBus.Instance.NewSystemMessageEvent += id => told = id;
        Assert.True(Messages.TryShowNewIngameNewsMessage());
        Assert.Equal(3, told);
    }

    [Fact]
    public void A_reward_that_was_read_waits_to_be_claimed()
    {
        Messages.PendingRewardsMessageList.Add(new PendingRewardsMessage { PendingRewardStatus = PendingRewardStatus.ReadNotClaimed });
        Assert.Equal((true, false), (Messages.HasUnreadPendingRewardMessage(), Messages.HasUnreadSystemMessages()));
        Messages.PendingRewardsMessageList[0] = new PendingRewardsMessage { PendingRewardStatus = PendingRewardStatus.ReadClaimed };
        Assert.False(Messages.HasUnreadPendingRewardMessage());
    }

    [Fact]
    public void Friends_come_before_the_ignored()
    {
        // The indices run from -1 to 4, and both ends lie outside the four entries, where null
        // becomes 0. Neutral entries come after the ignored ones.
        foreach (var (id, status) in new[] { (1, FriendStatus.Friend), (2, FriendStatus.Ignore), (3, FriendStatus.Neutral), (4, FriendStatus.Friend) })
            Model.Friends.AddFriend(new() { PlayerID = id, Name = $"Ann{id}", FriendStatus = status });
        Assert.Equal([0, 1, 4, 2, 3, 0], Enumerable.Range(-1, 6).Select(index => Model.Friends.GetFriendByIndex(index)?.PlayerID ?? 0));
        Assert.Equal(3, Model.Friends.GetFriend("ANN3")?.PlayerID);
    }

    [Fact]
    public void The_chat_completes_every_name_but_the_own()
    {
        Model.Players.Own.Character.Name = "Ann";
        // Case is ignored for the own name and for duplicates, which leaves one entry in lower
        // case; empty and null names add nothing.
        foreach (string? name in new[] { "ANN", "Bob", "bob", "", null }) Model.Chat.AddAutoCompleteName(name);
        Assert.Equal(["bob"], Model.Chat.ChatAutoCompleteNames);
    }

    [Fact]
    public void A_report_lists_the_fights_and_who_took_part()
    {
        // After the type and the target, members come in groups of five fields. The leftover "1/7"
        // is too short for a member and is dropped, the empty report between the semicolons is
        // skipped, and an unknown type still yields a report.
        var reports = new GuildFightBlameMessageParser()
            .BlameMessageParsing(new() { Text = "2a/Reds/1/123/Ann/145/1/0/5/Bob/90/2/1/7;;7/Portal/x/9/Cid/1/z;what/ever" });
        Assert.Equal(
            [
                (FightType.Battle, GuildFightBlameMessage.BattleModes.Attack, "Reds"), (FightType.GuildPortal, default, "Portal"),
                (FightType.None, default, "ever")
            ],
            reports.Select(report => (report.FightType, report.BattleMode, report.FightTarget)));
        Assert.Equal([(true, 123, "Ann", "145", Class.Warrior), (false, 5, "Bob", "90", Class.Mage)],
            reports[0].GuildMembers.Select(member => (member.Participated, member.PlayerId, member.Name, member.Level, member.Class)));
        Assert.False(Assert.Single(reports[1].GuildMembers).Participated);
    }
}
