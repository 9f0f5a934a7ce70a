/*
 * Fills the post office and shows its lists, or one entry of them on the desk. With logs a hero in
 * and blesses the world with letters, battles or notices; OpenInbox then opens one of the lists,
 * and ClickRow brings an entry onto the desk. The states for writing fill in the form instead, and
 * two of them go on to send it.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The post office: its four lists, and all that can lie on the desk.</summary>
static class MailStates
{
    /// <summary>
    /// Blesses before the inbox is opened, so that the list has its entries when ClickRow looks
    /// through them. The number stays 0 for words such as "mailall" that are given without one.
    /// </summary>
    static PlayedClient With(PlayedClient client, string word, int number = 0)
    {
        client.Enter(level: 30).Bless(word, number);
        return client;
    }

    /// <summary>
    /// The ten battles must include one of the wanted type: ClickRow takes the first match and
    /// throws if there is none.
    /// </summary>
    static void Enemy(PlayedClient client, FightType type) =>
        With(client, "battles", 10).OpenInbox(InboxScreenMode.Battles).ClickRow<CombatLogEntry>(entry => entry.FightType == type);

    static PlayedClient Notices(PlayedClient client) => With(client, "mailall").OpenInbox(InboxScreenMode.SystemInbox);

    /// <summary>
    /// Passes over the reward named "GIANT-STEPS" even if its type fits, so the first other reward
    /// of that type is opened.
    /// </summary>
    static void Reward(PlayedClient client, RewardMessageType type) =>
        Notices(client).ClickRow<PendingRewardsMessage>(reward => reward.RewardMessageType == type && reward.Name != "GIANT-STEPS");

    [State("Inbox", "empty")] static void Empty(PlayedClient client) => client.Enter().OpenInbox();
    [State("Inbox", "letters")] static void Letters(PlayedClient client) => With(client, "letters", 92).OpenInbox();
    [State("Inbox", "notices")] static void AllNotices(PlayedClient client) => Notices(client);
    /// <summary>
    /// Day 8 is the day that NewsStates reaches with seven days gone by.
    /// </summary>
    [State("Inbox", "news")] static void News(PlayedClient client) => With(client, "day", 8).CloseDialogs().OpenInbox(InboxScreenMode.SystemInbox);
    [State("Inbox", "battles")] static void Battles(PlayedClient client) => With(client, "battles", 200).OpenInbox(InboxScreenMode.Battles);

    [State("Inbox", "a dungeon's enemy")] static void Monster(PlayedClient client) => Enemy(client, FightType.ClassicDungeon);
    [State("Inbox", "a raid's enemy")] static void RaidMonster(PlayedClient client) => Enemy(client, FightType.Raid);

    [State("Inbox", "friends")]
    static void Friends(PlayedClient client)
    {
        client.Enter(level: 30);
        // Sends six requests, for ids 1 to 6; id 2 is ignored and the other five become friends,
        // so the list shows both kinds.
        for (int id = 1; id <= 6; id++) client.Do(new PlayerFriendSetRequest(id, id == 2 ? FriendStatus.Ignore : FriendStatus.Friend));
        client.OpenInbox(InboxScreenMode.Friends);
    }

    /// <summary>
    /// The condition accepts everything, but ClickRow still skips entries that are not a Message,
    /// so this is the first real letter.
    /// </summary>
    [State("Mail", "letter")] static void Letter(PlayedClient client) => With(client, "letters", 4).OpenInbox().ClickRow<Message>(_ => true);
    [State("Mail", "invitation")] static void Invitation(PlayedClient client) => Notices(client).ClickRow<Message>(message => message.Subject == "5");
    [State("Mail", "report")] static void Report(PlayedClient client) => Notices(client).ClickRow<Message>(message => message.FightType == FightType.Battle);
    [State("Mail", "voucher")] static void Voucher(PlayedClient client) => Reward(client, RewardMessageType.Coupon);
    [State("Mail", "package")] static void Package(PlayedClient client) => Reward(client, RewardMessageType.PaymentPackage);

    /// <summary>
    /// Stops with the form filled in and nothing sent, which lets Refused continue from here.
    /// </summary>
    [State("Mail", "writing")]
    static void Writing(PlayedClient client) =>
        With(client, "guild", 3).OpenInbox().WriteLetter("Nobody", "About the goose", "It is not mine.\n\nPlease stop sending it back.");

    [State("Mail", "refused")]
    static void Refused(PlayedClient client)
    {
        // The letter is addressed to "Nobody", and only the click on the desk tries to send it.
        Writing(client);
        client.ClickOnDesk("sendButton");
    }

    /// <summary>
    /// Addressed to the hero's own name, a receiver that is sure to exist, unlike the one in
    /// Writing.
    /// </summary>
    [State("Mail", "sent")]
    static void Sent(PlayedClient client) => client.Enter(level: 30).OpenInbox().WriteLetter(PlayedClient.Name, "Note", "Buy milk.").ClickOnDesk("sendButton");
}
