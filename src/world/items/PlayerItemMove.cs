namespace KestroGames.PracticeWorld;

/// <summary>Wears, packs, buys, sells or drinks an item, sets a gem, or hands an item to the smith: the target says which.</summary>
sealed class PlayerItemMove : Command
{
    public override void Run(Call call)
    {
        var area = call.Enum<DragDropArea>(0);
        int slot = call.Int(1);
        var targetArea = call.Enum<DragDropArea>(2);
        int targetSlot = call.Int(3);
        var seen = SeenItem.Read(call, 4);
        new Move(call, area, slot, seen).To(targetArea, targetSlot);
    }
}
