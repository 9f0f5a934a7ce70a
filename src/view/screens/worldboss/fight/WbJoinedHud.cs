namespace KestroGames.Varnquist.View.Components;

/// <summary>How long the player still stands on the tower, and the button to stay longer.</summary>
public sealed class WbJoinedHud : Component
{
    [Bound] ProgressBar joinedBar = null!;
    [Bound] KestroButton extendButton = null!;

    /// <summary>The bar fills as the time runs out.</summary>
    public void Show(WorldBoss worldBoss)
    {
        var end = worldBoss.Root.Server.ToLocalDateTime(worldBoss.JoinedEnd);
        string[] values = [WbTexts.Duration(worldBoss.JoinedSecondsLeft), TimeLocaHelper.LocalizeDateAndTimeNoYear(end)];
        joinedBar.SecondaryValues = values;
        joinedBar.Value = 1 - (double)worldBoss.JoinedSecondsLeft / WorldBoss.MaxJoinSeconds;
        joinedBar.Get<ToolTip>()!.GetText = () => LocaProvider.Localize("wb_joined_for", values);
        extendButton.Interactable = worldBoss.GetCurrentMaxJoinHours() > 0;
        extendButton.Get<ToolTip>()!.Enabled = !extendButton.Interactable;
    }
}
