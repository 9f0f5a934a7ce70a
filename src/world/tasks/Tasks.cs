namespace KestroGames.PracticeWorld;

/// <summary>The notice board: a list of tasks for each day, and a second one during a task event.</summary>
sealed class Tasks : Part
{
    /// <summary>Null until the board is open.</summary>
    public TaskList? Daily { get; set; }

    public TaskList? Event { get; set; }

    /// <summary>The character is being shown round: his list outlasts midnight, until its last chest is open.</summary>
    public bool ForBeginners => Me.Expeditions.TutorialProgress > 0;

    IEnumerable<TaskList> Lists => new[] { Daily, Event }.OfType<TaskList>();

    bool IsOpen => Me.Dungeons.FloorsWon(Dungeon.Camp) > 0 && Me.Character.Level >= Restrictions.DungeonsUnlockLevel;

    public override void Review()
    {
        if (!IsOpen) return;
        Me.Unlocks.Add(UnlockType.DailyTasks);
        if (Daily == null || Daily.End <= Me.Realm.Now) Daily = ForBeginners ? TaskDealer.ForBeginners(Me) : TaskDealer.ForToday(Me);
        if (Me.TaskEvent is not { } running) Event = null;
        else if (Event == null || Event.End != running.End || (Event.Tier != running.Type && Event.Tier != running.StandIn))
            Event = TaskDealer.For(running, Me);
    }

    public override void Hear(Deed deed)
    {
        foreach (var list in Lists)
        {
            if (deed is Counted(var type, var amount)) Count(list, type, amount);
            else if (deed is HeroFought { Won: true }) Count(list, TaskType.PlayerFightsWinConsecutive, 1);
            else if (deed is HeroFought) list.StartOver(TaskType.PlayerFightsWinConsecutive);
        }
    }

    void Count(TaskList list, TaskType type, long amount) => Me.Achievements.Count(AchievementType.DailyRush, list.Count(type, amount));

    /// <summary>Whether an unfinished task asks for an adventure in a place.</summary>
    public bool SendsTo(int place) => Lists.SelectMany(list => list.Errands).Any(errand => errand.Type == AdventureWon.TaskFor(place) && !errand.IsDone);

    public override ExpeditionMarkerType MarkExpedition(IReadOnlyList<int> places) =>
        places.Any(SendsTo) ? ExpeditionMarkerType.DailyTask : ExpeditionMarkerType.None;

    /// <summary>The beginners' list stays for the rest of the day on which it is finished.</summary>
    public void EndIntroduction()
    {
        Me.Expeditions.TutorialProgress = 0;
        Daily?.End = Me.Realm.Midnight;
    }
}

partial class Hero
{
    public Tasks Tasks => Part<Tasks>();
}
