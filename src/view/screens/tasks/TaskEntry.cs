/*
 * Fills one reusable row from a task and keeps the action behind its button. TaskListPanel calls
 * SetupEntry each time a list is shown, and uses State to know which finished tasks have already
 * had their points counted.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A slip on the notice board: one task, how far it is, and the way to where it is done.</summary>
public sealed class TaskEntry : Component
{
    [Bound] SceneObject background = null!;
    [Bound] SceneObject completedTaskOverlay = null!;
    [Bound] SceneObject checkBox = null!;
    [Bound] Image icon = null!;
    [Bound] KestroText pointsText = null!;
    [Bound] KestroText descriptionText = null!;
    [Bound] Image progressBar = null!;
    [Bound] KestroButton goToButton = null!;
    [Bound] Image goToIcon = null!;

    Action? gotoAction;

    public TaskListEntry Task { get; private set; } = null!;
    public DailyTaskState State { get; set; }
    public RectTransform IconRect => icon.Rect;

    public void SetupEntry(GameModel model, TaskListEntry task, Sprite pointsIcon)
    {
        Task = task;
        descriptionText.Text = DailyTasksHelper.GetTaskDescription(task.Type, task.Required, task.Amount);
        icon.Sprite = pointsIcon;
        pointsText.Text = task.Reward.ToNumberString();
        // The cast keeps the fraction, so 3 of 4 gives 0.75 and not 0. A requirement of zero is
        // divided as one.
        progressBar.FillAmount = task.IsDone ? 1 : task.Amount / (float)Math.Max(1, task.Required);
        gotoAction = DailyTasksHelper.GetTaskTypeAction(model, task.Type);
        DailyTasksHelper.SetTaskIcon(task.Type, goToIcon);
        background.Active = task.IsSpecial;
        goToButton.Object.Active = !task.IsDone && !DailyTasksHelper.TasksWithoutActions.Contains(task.Type);
        checkBox.Active = completedTaskOverlay.Active = task.IsDone;
        // A finished task keeps its state, so its points do not fly again at the next look. An
        // open one is reset, since the row may have shown a finished task before.
        if (!task.IsDone) State = DailyTaskState.None;
    }

    /// <summary>
    /// Does nothing for a task without an action.
    /// </summary>
    public void OnGotoClicked() => gotoAction?.Invoke();
}
