/*
 * Checks how the Server of the current game model derives country, kind, time of day, countdowns
 * and dates from a domain and a time stamp. The constructor stops the clock, so the estimated
 * server time moves when a test writes LastTimeStamp or calls Clock.Advance. The last test swaps
 * domain and session for a visit and takes them back.
 */
namespace KestroGames.Tests;

public class ServerTests : Fresh
{
    readonly Server server;

    public ServerTests()
    {
        // At 01:00 UTC on this day Berlin's clocks jump from 02:00 to 03:00. The summer time test
        // needs a start just before that.
        Clock.StopAt(new DateTime(2026, 3, 29, 0, 59, 0, DateTimeKind.Utc));
        // Not with the field, which is set before the test has its own data folder: a model stores preferences.
        server = GameModelManager.CurrentGameModel.Server;
    }

    [Theory]
    [InlineData("s12.varnquist.de", "de", "Live")]
    [InlineData("w3.varnquist.de", "00", "Live")]
    [InlineData("f2.varnquist.de", "fu", "Live")]
    [InlineData("s3.fusion.de", "fu", "Live")]
    [InlineData("am4.varnquist.com", "am", "Live")]
    [InlineData("betatest.varnquist.pl", "pl", "Test Beta")]
    [InlineData("s1.beta.varnquist.pl", "pl", "Beta Live")]
    [InlineData("dev6", "dev6", "Dev")]
    [InlineData("", "", "Live")]
    public void A_domain_tells_country_and_kind(string domain, string country, string kind)
    {
        server.CurrentServerDomain = domain;
        // A domain may raise several flags. They are joined in this order, which the expected
        // texts must follow: "Test Beta", "Beta Live".
        var flags = new (string, bool)[] { ("Dev", server.IsDev), ("Test", server.IsTest), ("Beta", server.IsPublicBeta), ("Live", server.IsLive) };
        Assert.Equal((country, kind), (server.CurrentCountry, string.Join(' ', flags.Where(f => f.Item2).Select(f => f.Item1))));
    }

    [Fact]
    public void The_servers_clock_is_estimated_from_its_last_time()
    {
        // Day 100 at 05:59:50. Ten seconds later it is 06:00:00, the first moment of the day.
        server.LastTimeStamp = 86_400 * 100 + 5 * 3600 + 3590;
        Assert.Equal(Daytime.Night, server.GetDaytime(false));
        Clock.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal(Daytime.Day, server.GetDaytime(false));
        Assert.Equal(86_400 * 100 + 6 * 3600, server.EstimatedServerTime, 0.001);

        long now = (long)server.EstimatedServerTime;
        // Only full units count: 86,399 seconds are 0 days and 23 hours, one second more is a day.
        Assert.Equal((0, 1, 23),
            (ServerHelper.DaysLeft(server, now + 86_399), ServerHelper.DaysLeft(server, now + 86_400), ServerHelper.HoursLeft(server, now + 86_399)));
        server.PreRegistrationTime = now;
        Assert.False(server.IsPreLaunch);
        server.ServerStartTime = now + 1;
        Assert.True(server.IsPreLaunch);
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal((false, 0), (server.IsPreLaunch, server.SecondsTillServerStart));
    }

    /// <summary>The clock stands one minute before.</summary>
    [Fact]
    public void Summer_time_moves_the_devices_clock_and_not_the_servers()
    {
        // There no program lives in a zone of its own.
        if (OperatingSystem.IsWindows()) return;
        const string zone = "TZ";
        string? before = Environment.GetEnvironmentVariable(zone);
        try
        {
            Live("Europe/Berlin");
            server.LastTimeStamp = 1000;
            var local = Clock.Local;
            // Local time goes from 01:59 to 03:01, which is 62 minutes, while the server gains 120
            // seconds on its 1000.
            Clock.Advance(TimeSpan.FromMinutes(2));
            Assert.Equal((62, 1120), ((Clock.Local - local).TotalMinutes, server.EstimatedServerTime));
        }
        finally
        {
            // The variable belongs to the whole process, so later tests would otherwise run in
            // Berlin's time. A null removes it again.
            Live(before);
        }

        static void Live(string? place)
        {
            Environment.SetEnvironmentVariable(zone, place);
            // TimeZoneInfo keeps the zone it has read once and would not notice the new variable.
            TimeZoneInfo.ClearCachedData();
        }
    }

    [Theory]
    [InlineData(long.MaxValue, 3871)]
    [InlineData(long.MinValue, 68)]
    public void A_time_beyond_every_calendar_becomes_the_farthest_there_is(long time, int year)
    {
        // Neither extreme may throw: the date stops at the last one that can be shown in that
        // direction.
        server.LastTimeStamp = time;
        Assert.Equal(year, server.EstimatedServerDateTime.Year);
    }

    [Fact]
    public void A_visit_to_another_world_can_be_taken_back()
    {
        server.CurrentServerDomain = "s1.de";
        server.SessionID = "here";
        server.SetTempServerValues(new([1], "there", "id", "s2.pl"));
        Assert.Equal(("s2.pl", "there", "pl", false), (server.CurrentServerDomain, server.SessionID, server.CurrentCountry, server.UseTempValues));
        server.RestoreLastServerValues();
        Assert.Equal(("s1.de", "here", true), (server.CurrentServerDomain, server.SessionID, server.UseTempValues));
        // The first return has used up the kept values. A second one must not bring "here" back
        // over the newer session.
        server.SessionID = "again";
        server.RestoreLastServerValues();
        Assert.Equal("again", server.SessionID);
        server.RemoveTempServer();
        Assert.False(server.UseTempValues);
    }
}
