namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the two task lists: what the model holds of it, and what the player has seen of that.</summary>
sealed class TaskTab(ChestType chestType)
{
    public ChestType ChestType => chestType;
    public bool IsDaily => chestType == ChestType.DailyChest;
    public Sprite Icon => IsDaily ? IconProvider.DailyIcon : IconProvider.EventIcon;

    /// <summary>All that were ever needed, in the order of the list.</summary>
    public List<TaskEntry> Rows { get; } = [];

    /// <summary>The points as the player saw them last.</summary>
    public int ShownPoints { get; set; }

    public DailyTaskTierType Tier => IsDaily ? DailyTaskTierType.Daily : Model.EventType;
    public List<TaskListEntry> Tasks => IsDaily ? Model.DailyTaskList : Model.EventTaskList;
    public List<TaskRewardPreview> Chests => IsDaily ? Model.DailyTaskRewardPreview : Model.EventTaskRewardPreview;
    public int Points => IsDaily ? Model.CurrentPointsDaily : Model.CurrentPointsEvent;
    public int MaxPoints => IsDaily ? Model.MaxPointsDaily : Model.MaxPointsEvent;
    public int PointsToNextChest => Math.Max(0, Model.GetPointsNeededForNextReward(IsDaily));
    public int LastCollectedChest => IsDaily ? Model.LastCollectedDailyChest : Model.LastCollectedEventChest;

    /// <summary>The rows that show a task of today.</summary>
    public IEnumerable<TaskEntry> UsedRows => Rows.Take(Tasks.Count);

    static DailyTasks Model => GameModelManager.CurrentGameModel.DailyTasks;

    /// <summary>Where so many points lie on the bar, 0 to 1.</summary>
    public float ShareOf(int points) => MaxPoints > 0 ? Math.Min(1, points / (float)MaxPoints) : 0;

    /// <summary>In the order of the list, but what was seen done sinks to the bottom, and open special tasks rise to the top.</summary>
    public void Sort()
    {
        foreach (var row in UsedRows) row.Rect.SetAsLast();
        foreach (var row in IsDaily ? UsedRows.Reverse() : UsedRows)
        {
            if (row.State == DailyTaskState.DoneAndAnimated) row.Rect.SetAsLast();
            else if (row.Task.IsSpecial) row.Rect.SetAsFirst();
        }
    }
}
