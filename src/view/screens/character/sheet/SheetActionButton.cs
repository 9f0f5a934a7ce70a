namespace KestroGames.Varnquist.View.Components;

/// <summary>A button of a sheet that is told anew what it does whenever the sheet shows somebody else.</summary>
public sealed class SheetActionButton : Component
{
    readonly ArenaFightTimer arenaFightTimer = new();
    readonly UnderworldBattleCounter underworldBattleCounter = new();

    [Bound] Image icon = null!;
    /// <summary>None on the small buttons of the attributes tab.</summary>
    [Bound] LocaText? label;
    /// <summary>For a countdown or a counter.</summary>
    [Bound] KestroText iconText = null!;

    Action? action;
    bool countsDown;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    public KestroButton Button => Get<KestroButton>()!;

    /// <param name="click">Without it the button is disabled, and the tool tip says why.</param>
    public void Show(Sprite picture, string labelTextID, Action? click, string toolTipTextID = "")
    {
        Object.Active = true;
        action = click;
        countsDown = false;
        icon.Sprite = picture;
        label?.TextID = labelTextID;
        iconText.Object.Active = false;
        SetLit(false);
        Button.Interactable = click != null;
        var toolTip = Get<ToolTip>()!;
        toolTip.ToolTipTextID = toolTipTextID;
        toolTip.Enabled = toolTipTextID != "";
    }

    /// <summary>Attacks the player on a sheet, and counts down to the next free fight.</summary>
    public void ShowArenaFight(CharacterScreenProperties sheet)
    {
        Show(IconProvider.ArenaFightIcon, "character_arena_fight_button", sheet.Attack, "other_player_button_fight");
        countsDown = true;
        arenaFightTimer.Setup(GameModel.Arena, iconText, onTimerFinished: null);
        OnUpdate();
    }

    public void ShowUnderworldLure(CharacterScreenProperties sheet)
    {
        Show(IconProvider.UnderworldLureIcon, "character_underworld_lure_button", sheet.Lure, "other_player_button_dungeonpull");
        underworldBattleCounter.Setup(GameModel.Underworld, iconText, Button);
        underworldBattleCounter.Show();
    }

    public void ShowWatchFight(CharacterScreenProperties sheet) => Show(IconProvider.ShowLastFightIcon, "watch_fight_button", sheet.WatchLastFight);

    public void Hide() => Object.Active = false;

    /// <summary>A lit button stays so, wherever the pointer goes.</summary>
    public void SetLit(bool lit)
    {
        Button.Transition = lit ? Transition.None : Transition.SpriteSwap;
        if (lit) Button.Image!.OverrideSprite = Button.Sprites.Highlighted;
        else Button.ForceStateUpdate();
    }

    protected override void OnUpdate()
    {
        if (!countsDown) return;
        arenaFightTimer.Update();
        iconText.Object.Active = arenaFightTimer.IsActive;
    }

    void OnClicked() => action?.Invoke();
}
