/*
 * Fills model.DailyTasks from the messages about daily tasks, event tasks and their reward chests.
 * Daily and event messages share two readers: GetTasks fills a task list and returns the points
 * earned, and GetTaskRewardPreviewList fills the chests and returns the last one collected. The
 * callers keep these results beside the lists and mark the model as dirty when there was something
 * to read.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class DailyTaskResponseHandler
{
    const int ChestCount = 3;

    public static void DailyTaskList(GameModel model, Response response, string type)
    {
        var tasks = model.DailyTasks;
        var v = response.Numbers(type);
        tasks.DailyTaskList.Clear();
        tasks.CurrentPointsDaily = 0;
        // The first value is the number of special tasks and a task takes four, so a list with any
        // task has at least five. Shorter messages leave the list empty and the points at 0.
        if (v.Count <= 4) return;
        tasks.SpecialAmount = v.Int(0);
        tasks.CurrentPointsDaily = GetTasks(tasks.DailyTaskList, v.From(1), tasks.SpecialAmount);
        response.AddDirtyModel(tasks);
    }

    public static void EventTaskList(GameModel model, Response response, string type)
    {
        var tasks = model.DailyTasks;
        var v = response.Numbers(type);
        tasks.EventTaskList.Clear();
        tasks.CurrentPointsEvent = 0;
        if (v.Count < 4) return;
        tasks.CurrentPointsEvent = GetTasks(tasks.EventTaskList, v, 0);
        response.AddDirtyModel(tasks);
    }

    /// <summary>Reads the tasks, the last of which are special ones, and adds up the points of those that are done.</summary>
    public static int GetTasks(List<TaskListEntry> tasks, Numbers values, int specialAmount)
    {
        // With 12 values and a specialAmount of 1 there are three tasks, two of them ordinary.
        // tasks.Count is read before each Add, so it is the index of the new task, and index 2
        // becomes special. This needs a list that is empty at the start.
        int ordinary = values.Count / 4 - specialAmount;
        foreach (var v in values.Groups(4))
            tasks.Add(new TaskListEntry((TaskType)v[0], v[1], v[2], v.Int(3), tasks.Count >= ordinary));
        // Summed as long, because a Sum of int throws on overflow.
        return ResponseHelper.AsInt(tasks.Where(task => task.IsDone).Sum(task => (long)task.Reward));
    }

    public static void EventInfo(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        var tasks = model.DailyTasks;
        // A shorter message means no event: times and type are reset, but the model is not marked
        // as dirty.
        bool isKnown = v.Count >= 3;
        (tasks.Start, tasks.End, tasks.EventType) = isKnown ? (v[0], v[1], (DailyTaskTierType)v[2]) : (0, 0, DailyTaskTierType.None);
        if (isKnown) response.AddDirtyModel(tasks);
    }

    public static void DailyTaskRewardPreview(GameModel model, Response response, string type)
    {
        var tasks = model.DailyTasks;
        var chests = model.DailyTasks.DailyTaskRewardPreview;
        var v = response.Numbers(type);
        // Must run before the next step, which takes the maximum from the last chest just read.
        tasks.LastCollectedDailyChest = GetTaskRewardPreviewList(chests, v);
        tasks.MaxPointsDaily = chests.LastOrDefault()?.Required ?? 0;
        if (v.Exists) response.AddDirtyModel(tasks);
    }

    public static void EventTaskRewardPreview(GameModel model, Response response, string type)
    {
        var tasks = model.DailyTasks;
        var chests = model.DailyTasks.EventTaskRewardPreview;
        var v = response.Numbers(type);
        tasks.LastCollectedEventChest = GetTaskRewardPreviewList(chests, v);
        tasks.MaxPointsEvent = chests.LastOrDefault()?.Required ?? 0;
        if (v.Exists) response.AddDirtyModel(tasks);
    }

    /// <summary>Reads the three chests: whether collected, the points needed, and a counted list of rewards.</summary>
    /// <returns>The number of the last collected one, or 0.</returns>
    public static int GetTaskRewardPreviewList(List<TaskRewardPreview> chests, Numbers v)
    {
        chests.Clear();
        // Chests vary in length, so each one tells where the next starts. In 1, 50, 1, 4, 10, 0,
        // 100, 0 the first chest has one reward pair and ends at 5; the second has none and ends
        // at 8.
        for (int at = 0, end; chests.Count < ChestCount && at + 3 <= v.Count; at = end)
        {
            // The clamp turns a negative reward count into none and keeps a large one within the
            // message.
            var rewards = v.From(at + 3, (int)Math.Clamp(2 * v[at + 2], 0, v.Count));
            end = at + 3 + rewards.Count;
            chests.Add(new TaskRewardPreview
            {
                Collected = v.Flag(at),
                Required = v.Int(at + 1),
                Rewards = [.. rewards.Groups(2).Select(pair => new Reward((RewardType)pair[0], pair[1]))],
            });
        }
        // FindLastIndex gives -1 when no chest is collected, which becomes 0.
        return 1 + chests.FindLastIndex(chest => chest.Collected);
    }
}
