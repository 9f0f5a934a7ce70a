namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells how full the backpack is, and leads there to make room for a reward. Closing the backpack leads back into the dungeon.</summary>
public sealed class DotBackpackButton : Component
{
    [Bound] KestroText backpackButtonText = null!;

    public void Show(OwnInventory inventory)
    {
        string fill = $"{inventory.UsedStorageSlots}/{inventory.StorageSize}";
        backpackButtonText.Text = inventory.FreeStorageSlots == 0 ? fill.MakeLightRed() : fill;
    }

    public void OnBackpackClicked() => new OpenCharacterCommand { SourceScreenInfo = new() { SourceScreenType = Object.GetAbove<AScreen>()!.Type } }.Execute();

    [LeadsBack(7)]
    static ACommand? Back(VQSourceScreenInfo source) => source.SourceScreenType is ScreenType.DungeonEnd or ScreenType.DotMultiReward
        ? new EnterDungeonAction(isRespawn: false, openedFromInteraction: true)
        : null;
}
