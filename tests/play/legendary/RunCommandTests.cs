/*
 * Checks which screen the ways into the dungeon lead to, depending on the event's phase, the
 * hero's level and the state of a run. The phase is set by a blessing, and the test then visits
 * sections and compares the screens. The last test leaves a finished room behind and lets the
 * command that follows it fail.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Where the portal and the tabs of the legendary dungeon lead.</summary>
public class RunCommandTests : WithClient
{
    const int Announced = 1, Open = 2, Closing = 3;

    static Dungeons Run => Model.Dungeons;

    /// <summary>
    /// Level 50 is enough and 49 is not, but an event that is merely announced turns level 50 away
    /// too.
    /// </summary>
    [Theory]
    [InlineData(Announced, 50, ScreenType.Town)]
    [InlineData(Open, 49, ScreenType.Town)]
    [InlineData(Open, 50, ScreenType.DungeonIntro)]
    [InlineData(Closing, 50, ScreenType.DungeonStats)]
    public void The_portal_lets_in_only_when_its_time_and_the_heros_have_come(int phase, int level, ScreenType arrival)
    {
        client = new PlayedClient().Enter(level: level);
        client.Bless("legendary", phase);
        Visit(NavigationSection.Town);
        Visit(NavigationSection.LegendaryDungeon);
        Assert.Equal(arrival, Screen);
        // A hero who is turned back to the town is told so by a floating text; one who gets in
        // sees none.
        Assert.Equal(arrival == ScreenType.Town, FloatingTextManager.HasFloatingTexts);
    }

    [Fact]
    public void A_run_goes_on_after_closing_time_and_the_tabs_lead_around_it()
    {
        client = new PlayedClient().StartRun();
        // Set after the run has begun: in this phase a hero without a run gets the statistics,
        // while this one still reaches his doors.
        client.Bless("legendary", Closing);
        (NavigationSection Section, ScreenType Arrival)[] ways =
        [
            (NavigationSection.LegendaryDungeon, ScreenType.DungeonDoors), (NavigationSection.LegendaryDungeonStatistics, ScreenType.DungeonStats),
            (NavigationSection.LegendaryDungeonMap, ScreenType.DotOverview), (NavigationSection.LegendaryDungeonMain, ScreenType.DungeonDoors),
        ];
        foreach (var (section, arrival) in ways)
        {
            Visit(section);
            Assert.Equal(arrival, Screen);
        }
        Assert.True(TownViewHelper.HasShownDotFinishRunReminder);
    }

    [Theory]
    [EveryFault("IADungeonInteract")]
    public void A_finished_room_shows_no_doors_before_the_world_has_offered_them(string command, FaultKind fault)
    {
        client = new PlayedClient().StartRun().InRoom(ContainerType.Box1).Interact(DungeonInteractionType.ContainerIgnore);
        Suffer(command, fault, () => Features.Open(NavigationSection.LegendaryDungeon));
        // A late answer still arrives and brings the doors. After the other faults they must stay
        // away until the next visit.
        Assert.Equal(fault == FaultKind.Late, Screen == ScreenType.DungeonDoors);
        Visit(NavigationSection.LegendaryDungeon);
        Assert.Equal((ScreenType.DungeonDoors, DungeonStatus.Decision), (Screen, Run.Status));
    }
}
