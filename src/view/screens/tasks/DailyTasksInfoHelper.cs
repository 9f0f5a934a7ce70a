/*
 * Fills the info text on daily tasks with counts from the model.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class DailyTasksInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.DailyTasks;

    public override bool SetText(InfoTextSlot slot)
    {
        // Only tab 0 has a text here.
        if (slot.Tab != 0) return false;
        int all = slot.GameModel.DailyTasks.DailyTaskList.Count;
        int special = slot.GameModel.DailyTasks.SpecialAmount;
        // With 12 tasks, 2 of them special, the text gets 10, 2 and 12.
        return Fill(slot, (all - special).ToNumberString(), special.ToNumberString(), all.ToNumberString());
    }
}
