namespace KestroGames.PracticeWorld;

/// <summary>Gives an item a socket, and sets a gem into it if one is named.</summary>
sealed class PlayerItemAddSocket : Command
{
    const int GemParameter = 3;

    public override void Run(Call call)
    {
        bool forMushrooms = call.Flag(0);
        var slot = Slot.Own(call, 1);
        Slot? gemSlot = call.Count > GemParameter ? Slot.Own(call, GemParameter) : null;
        Smith.AddSocket(call, slot, forMushrooms);
        if (gemSlot is not { } gem) return;
        Gems.Set(call, slot.Item, gem.Item!);
        gem.Item = null;
    }
}
