namespace KestroGames.PracticeWorld;

/// <summary>Moves several items of one area, each to a place that is found for it.</summary>
sealed class PlayerItemMovemultiple : Command
{
    const int FirstEntry = 2, EntryLength = 5;

    public override void Run(Call call)
    {
        var area = call.Enum<DragDropArea>(0);
        var targetArea = call.Enum<DragDropArea>(1);
        for (int entry = FirstEntry; entry + EntryLength <= call.Count; entry += EntryLength)
        {
            int slot = call.Int(entry);
            var seen = SeenItem.Read(call, entry + 1);
            new Move(call, area, slot, seen).To(targetArea, Move.Anywhere);
        }
    }
}
