/*
 * Swaps the two arrays themselves, copying no items, and refuses any area but the doll's or a
 * missing doll.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The hero and the doll exchange clothes.</summary>
sealed class PlayerDummySwap : Command
{
    public override void Run(Call call)
    {
        var area = call.Enum<DragDropArea>(0);
        var bags = call.Me.Bags;
        call.Refuse(area != DragDropArea.Doll || bags.Doll == null);
        (bags.Worn, bags.Doll) = (bags.Doll, bags.Worn);
    }
}
