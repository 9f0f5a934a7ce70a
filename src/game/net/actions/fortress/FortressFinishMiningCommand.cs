namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Ends the search for a gem, paying for the time that is left, and tells what was found.</summary>
public sealed class FortressFinishMiningCommand : AGameAction
{
    const string BackpackSlot = "gemstonebackpackslot", Unlocked = "unlockfeature";

    protected override void DoExecute()
    {
        // The answer itself brings the unlock into the model.
        var known = GameModel.Players.Own.FeatureUnlocks;
        Send(new FortressGemstoneFinishedRequest(Costs.GemSearchSkipCost(GameModel)) { ResponseAction = response => OnAnswer(response, known) });
    }

    static void OnAnswer(Response response, Unlock[] known)
    {
        if (!response.Success || !response.HasMessage(BackpackSlot)) return;
        int slot = (int)response.Number(BackpackSlot);
        if (slot >= 1) EventBus.Instance.OnGemFound(slot - 1);
        else if (response.Numbers(Unlocked) is [var type, var id, ..] && new Unlock((UnlockType)type, (int)id) is var unlock && !known.Contains(unlock))
            EventBus.Instance.OnUnlockFoundInGemMine(unlock);
    }
}
