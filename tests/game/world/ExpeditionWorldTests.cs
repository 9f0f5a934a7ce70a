/*
 * Plays expeditions against a stored world and compares what the client knows before and after.
 * One test reopens the world before every step, the other plants a daily task and looks for its
 * place among the offers.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class ExpeditionWorldTests() : WorldClient(isStored: true)
{
    [Fact]
    public void The_first_expedition_goes_on_after_a_restart_at_every_step()
    {
        World.Control.GuidesNewcomers = true;
        Enter();
        Do(new ExpeditionStartRequest(0));
        while (Model.Expeditions.State != ExpeditionState.None)
        {
            var before = (Model.Expeditions.State, Model.Expeditions.CrossroadNumber, Model.Expeditions.Score, Model.Expeditions.QuestEncounter);
            Reopen();
            // The key belongs to the session before the restart, and the new login has to do
            // without it.
            Model.Server.CryptoKey = [];
            Assert.True(Login() is { Success: true });
            Assert.Equal(before, (Model.Expeditions.State, Model.Expeditions.CrossroadNumber, Model.Expeditions.Score, Model.Expeditions.QuestEncounter));
            // Time passes at every step, so that a step which makes him wait can end.
            Clock.Advance(TimeSpan.FromMinutes(1));
            Do(new ExpeditionProceedRequest(0));
        }
        Assert.Equal((2, false), ((int)Model.Players.Own.Level, Model.Expeditions.ShowTutorial));
    }

    [Fact]
    public void The_place_that_a_task_asks_for_is_on_offer_and_marked()
    {
        const int Place = 17;
        Enter();
        Change(me =>
        {
            me.Tasks.Daily = new() { End = long.MaxValue, Errands = [new(AdventureWon.TaskFor(Place), 1, 1)] };
            me.Settings.PrefersExpeditions = true;
            // Renewed only after the task is set, since the offers have to take it into account.
            me.Expeditions.Renew();
        });
        Do(new PollRequest());

        var marked = Assert.Single(Model.Expeditions.TavernOptions, option => option.Marker == ExpeditionMarkerType.DailyTask);
        Assert.Contains(Place, marked.Locations);
    }
}
