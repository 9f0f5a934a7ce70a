/*
 * Queues notices on the server's side of the hero and watches through polls when they reach the
 * client: one for each answer, once in spite of network faults, and again only where the client
 * may have lost the last one. The final test builds calls by hand to check the order of messages
 * within an answer.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>One-time replies, and the order of an answer.</summary>
public class NoticeTests() : WorldClient(isStored: true)
{
    const string Message = "messagetext";

    /// <summary>
    /// No answer and an answer without the message both count as empty text, so results can be
    /// joined and compared.
    /// </summary>
    static string Heard(Response? answer) => answer?.Text(Message) ?? "";

    static string Poll() => Heard(Send(new PollRequest()));

    void Queue(string text) => Change(me => me.Notices.Add(Message, Wire.Raw(text)));

    [Fact]
    public void Notices_of_one_name_come_one_by_one_and_not_with_a_refusal()
    {
        Enter();
        Queue("first");
        Queue("second");
        // There is no adventure to stop, so the request is refused, and the refusal must leave the
        // queue untouched.
        Assert.Equal("", Heard(Send(new PlayerAdventureStopRequest())));
        Assert.Equal("first", Poll());
        Assert.Equal("", Heard(Send(new PlayerAdventureStopRequest())));
        Assert.Equal(["second", ""], [Poll(), Poll()]);
    }

    [Theory]
    [InlineData(FaultKind.Lost)]
    [InlineData(FaultKind.Broken)]
    [InlineData(FaultKind.Unsent)]
    [InlineData(FaultKind.Late, 3000)]
    [InlineData(FaultKind.Late, 100_000)]
    public void A_notice_arrives_once_whatever_becomes_of_its_answer(FaultKind kind, int delay = 0)
    {
        Enter();
        Queue("news");
        World.Control.Fail("Poll", kind, delay);
        // The fault decides which of the three polls brings the notice. Joined they must read
        // "news"; a second delivery would give "newsnews".
        Assert.Equal("news", Poll() + Poll() + Poll());
        Wait(200);
        Assert.Equal(["", ""], [Poll(), Poll()]);
        IgnoreComplaints("Network/HTTP Error");
    }

    [Theory]
    [InlineData(true, "news")]
    [InlineData(false, "")]
    public void Only_a_killed_program_may_have_missed_its_last_notice(bool isKilled, string told)
    {
        Enter();
        Queue("news");
        Poll();
        if (isKilled) Kill();
        else Reopen();
        Model.Server.CryptoKey = [];
        // After a kill the last notice is repeated with the login, and the poll that follows is
        // empty again. An orderly reopening repeats nothing.
        Assert.Equal([told, ""], [Heard(Login()), Poll()]);
    }

    [Fact]
    public void Replies_and_notices_stand_where_the_client_needs_them()
    {
        Enter();
        Change(me =>
        {
            var session = new Session(me);
            Call NewCall() => new(new GameServer(me.Realm), new GameRequest(me.World, "", "Poll", []), session, new WebRequest(""));
            // This first answer is thrown away, so that what a new session sends at its start does
            // not mix with the names compared below.
            NewCall().Answer();

            var call = NewCall();
            me.Notices.Add("behind", ":1");
            me.Notices.Add("ahead", ":1", before: "resources");
            call.ReplyLast("loot", ":1");
            call.Reply("wagesperhour", ":1");
            call.Send("toiletstate");
            // Replies come first and ReplyLast after the state messages. A notice with "before"
            // stands ahead of that message, one without it at the very end.
            Assert.Equal("wagesperhour ahead resources toiletstate loot behind", string.Join(' ', call.Answer().Select(message => message.Name)));
            Assert.Equal("wagesperhour", Assert.Single(NewCall().Answer()).Name);
        });
    }
}
