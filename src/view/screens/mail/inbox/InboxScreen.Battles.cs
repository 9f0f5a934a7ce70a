/*
 * Handles the battle tab: replaying, revenge, pinning and the buttons for them. The selected row
 * is an index in the list, while selectedBattle remembers the entry's ID, so that a reordered log
 * can be matched to the same battle. OnCombatLogChanged restores the index from that ID, and
 * UpdateCombatButtons stores the ID again whenever the tab is shown.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The log of battles.</summary>
public sealed partial class InboxScreen
{
    public const int MaxPinBattles = 100;

    [Bound] KestroButton showCombatButton = null!;
    [Bound] KestroButton revengeButton = null!;
    [Bound] KestroText battleCountText = null!;

    /// <summary>The selection follows it when the log changes.</summary>
    long selectedBattle;

    public CombatLogEntry? SelectedCombat => GameModel.CombatLog.GetCombatLogFromIndex(lists[BattlesTab].SelectedIndex);

    public void OnViewCombatLogClicked()
    {
        if (showCombatButton.Locked || SelectedCombat is not { FightType: var type } entry) return;
        var replay = new OpenFightScreenCommand(type, isReplay: true, level: 0, type.ConvertToDungeonType(), entry.IsShadow) { UserTriggered = true };
        var isAwaited = OpeningRequests.WatchLatest();
        Send(showCombatButton, new FightViewCombatLogCommand(entry.ID, null) { FightType = type }, response =>
        {
            if (response is not { Success: true } || !isAwaited()) return;
            // Marks the battle as watched while keeping its pin, which lets the row reveal a guild
            // fight's result.
            entry.Status = entry.IsMarked ? CombatLogStatus.MarkedRead : CombatLogStatus.UnmarkedRead;
            replay.Execute();
        });
    }

    public void OnRevengeAttackFortressClicked()
    {
        if (SelectedCombat is { } entry) new OpenFortressAttackScreen(entry.ID).Execute();
    }

    /// <summary>The entry moves at once, and moves back unless the world agrees or has sent a newer log.</summary>
    public void OnMarkCombatLogClicked(long id, bool selected)
    {
        var log = GameModel.CombatLog;
        var entry = log.GetCombatLogFromID(id);
        // Has to be set before the mark changes, since the entry's index may differ afterwards.
        selectedBattle = id;
        log.ChangeMark(id);
        OnCombatLogChanged();
        new MarkCombatLogCommand(id, selected, null) { Ended = OnEnded }.Execute();

        void OnEnded(Response? response)
        {
            // Undone only if the mark is still the one set here and the log still holds this
            // entry. This comes before the check for Visible, so a failed request is undone even
            // when the screen is closed.
            if (response is not { Success: true } && entry?.IsMarked == selected && log.GetCombatLogFromID(id) == entry) log.ChangeMark(id);
            if (!Visible) return;
            OnCombatLogChanged();
            if (Tab == BattlesTab && ScreenManager.IsLandscape && SelectedCombat is { } shown) CombatItem.ShowCombat(shown);
        }
    }

    void OnCombatLogChanged()
    {
        // Must come before ShowLists, which ends in UpdateCombatButtons and would overwrite
        // selectedBattle with whatever is at the old index. If the battle is gone, the old index
        // stays and ShowLists clamps it.
        if (GameModel.CombatLog.GetIndexFromID(selectedBattle) is >= 0 and var index) lists[BattlesTab].SelectIndexSilently(index);
        ShowLists();
    }

    void UpdateCombatButtons()
    {
        var entry = SelectedCombat;
        if (Tab == BattlesTab) selectedBattle = entry?.ID ?? 0;
        showCombatButton.Interactable = entry != null;
        showCombatButton.Object.Active = ScreenManager.IsLandscape;
        revengeButton.Object.Active = ScreenManager.IsLandscape && entry?.FightType == FightType.FortDefend;
        int pinned = GameModel.CombatLog.PinnedCount;
        string count = $"{pinned}/{MaxPinBattles}";
        battleCountText.Text = pinned >= MaxPinBattles ? count.MakeRed() : count;
    }
}
