/*
 * Disturbs the way between client and world, by failed answers, late ones, a killed world or a log
 * cut short, and checks that both agree again afterwards. World.Control.Fail names the command to
 * be hit and the kind of fault. The tests rely on a new hero's 100 coins and a first attribute
 * price of 25, so one purchase leaves 75. The world is stored in a file, which the last two tests
 * need in order to open it again.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Whatever becomes of an answer, nothing is lost and the next one tells the truth.</summary>
public class FaultTests() : WorldClient(isStored: true)
{
    /// <summary>
    /// The number says whether the purchase took place in spite of the fault. A lost or broken
    /// answer comes after the deed, so strength rises by one and 75 coins remain; in the other
    /// cases it stays at 100.
    /// </summary>
    [Theory]
    [InlineData(FaultKind.Unsent, 0)]
    [InlineData(FaultKind.Lost, 1)]
    [InlineData(FaultKind.Broken, 1)]
    [InlineData(FaultKind.Status, 0)]
    [InlineData(FaultKind.Refused, 0)]
    public void The_next_answer_tells_the_truth(FaultKind kind, int bought)
    {
        Enter();
        int before = Model.Players.Own.Stats.Strength;
        World.Control.Fail("PlayerAttributIncrease", kind, number: 500, text: "need more gold");
        Send(new PlayerAttributeIncreaseRequest(1));
        // As a screen does that shows its wish at once.
        Model.Ressources.Coins = 7;
        Do(new PollRequest());
        Assert.Equal((before + bought, 100 - 25 * bought), (Model.Players.Own.Stats.Strength, Model.Ressources.Coins));
        IgnoreComplaints("Network/HTTP Error");
        IgnoreComplaints("Not enough values");
    }

    [Fact]
    public void A_late_answer_does_not_bring_back_the_past()
    {
        Enter();
        World.Control.Fail("PlayerAttributIncrease", FaultKind.Late, number: 3000);
        // Executed without waiting for the answer, so the poll and the second purchase overtake
        // it. When it arrives it knows of one purchase only, and must not hide the second.
        new PlayerAttributeIncreaseRequest(1).Execute();
        Do(new PollRequest());
        Do(new PlayerAttributeIncreaseRequest(1));
        while (ARequest.IsRequestInProgress("PlayerAttributIncrease")) Main.Frame(0.04);
        Do(new PollRequest());
        Assert.Equal(2, Model.Players.Own.AttributeBought[0]);
    }

    [Fact]
    public void A_refusal_undoes_everything()
    {
        Enter();
        // The purse goes from 100 to -900 and later back to 100. Neither refusal in between may
        // leave a trace in it.
        World.Control.Bless("gold", -1000);
        Assert.Equal("need more gold", Refusal(new PlayerAttributeIncreaseRequest(1)));
        Assert.Equal("unknown command", Refusal(new BlessRequest("tea", 1)));
        World.Control.Bless("gold", 1000);
        Do(new PollRequest());
        Assert.Equal(100, Model.Ressources.Coins);
    }

    [Fact]
    public void Every_answered_command_survives_the_end_of_the_program()
    {
        Enter();
        World.Control.Bless("day");
        Do(new PlayerAttributeIncreaseRequest(4));
        var moment = Clock.Utc;
        // The clock now runs three days behind the world's last moment. After the restart the
        // world must go on from that moment and not slip back.
        Clock.StopAt(moment.AddDays(-3));
        Kill();
        // The session's key is gone as well; the client then takes the built-in one.
        Assert.Equal("cryptoid not found", Refusal(new PollRequest()));
        Model.Server.CryptoKey = [];
        Assert.Equal("sessionid invalid", Refusal(new PollRequest()));
        Assert.True(Login()!.Success);
        Assert.Equal(moment, DateTime.UnixEpoch.AddSeconds(Model.Server.LastTimeStamp));
        // The request counts attributes from 1 and the array from 0, so attribute 4 is found at
        // index 3.
        Assert.Equal((1, 75), (Model.Players.Own.AttributeBought[3], Model.Ressources.Coins));
    }

    [Fact]
    public void A_file_that_breaks_off_anywhere_holds_whole_commands_only()
    {
        Enter();
        // SQLite's write-ahead log: new commands are appended here before they reach the main
        // file.
        string log = WorldFile + "-wal";
        var lengths = new List<(long Length, int Bought)>();
        World.Control.Bless("gold", 100_000);
        for (int bought = 1; bought <= 12; bought++)
        {
            Do(new PlayerAttributeIncreaseRequest(1));
            // Notes how long the log is once this purchase has been answered, and so from which
            // length on it must survive.
            lengths.Add((new FileInfo(log).Length, bought));
        }
        byte[] file = File.ReadAllBytes(WorldFile);
        byte[] written = ReadShared(log);
        var random = new Random(3);
        for (int i = 0; i < 25; i++)
        {
            // Cuts anywhere between the end of the first purchase and the full length, mostly in
            // the middle of an entry. The upper bound is exclusive, hence the one added.
            int length = random.Next((int)lengths[0].Length, written.Length + 1);
            string copy = Path.Combine(Files.Folder, $"copy{i}.db");
            File.WriteAllBytes(copy, file);
            File.WriteAllBytes(copy + "-wal", written[..length]);
            using var world = new World(copy, seed: 1);
            // Each copy is a world of its own, so the key from the previous login has to go before
            // its answer is read.
            Model.Server.CryptoKey = [];
            var answer =
                Response.Parse(world.Handle(new AccountLoginRequest(Name, RequestHelper.HashPassword(Password, 1), 1, "", "", 0).BuildWebRequest()).Text, "");
            ResponseHandling.HandleResponse(Model, answer, false);
            // The last purchase that was complete at this length. If the cut falls between the
            // ends of the fourth and the fifth, four must be there.
            int expected = lengths.Last(entry => entry.Length <= length).Bought;
            int paid = Enumerable.Range(0, expected).Sum(PriceCalculations.CalculateAttributeBoostPrice);
            // 100,100 is the initial 100 and the blessing. With one purchase 100,075 must be left:
            // a half-written command may neither charge nor improve him.
            Assert.Equal((expected, 100_100 - paid), (Model.Players.Own.AttributeBought[0], Model.Ressources.Coins));
        }
    }
}
