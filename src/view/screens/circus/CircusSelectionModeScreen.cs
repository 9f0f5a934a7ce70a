/*
 * Lets the player pick one of two ways, sends the pick and goes back to the circus. Opening fills
 * the tiles and clears the pick; a click or an arrow key sets buttonIndex, which lights one
 * highlight and frees the OK button, and OK or return sends it. Meanwhile OnCircusChanged redraws
 * the texts when the circus model changes, or leaves once the choice is settled. Whether
 * Properties names the boss decides the background, the texts, the loot level and the flag in the
 * request.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>After a round: the easy way with fewer rewards, or the hard one with stronger monsters and more.</summary>
public sealed class CircusSelectionModeScreen : AVQScreen<CircusSelectionModeScreenProperties>
{
    /// <summary>
    /// EasyWay and HardWay index the bound lists, so the order there must match. NoWay equals no
    /// index and therefore clears the highlights.
    /// </summary>
    const int NoWay = -1, EasyWay = 0, HardWay = 1;

    [Bound] Image backgroundImage = null!;
    [Bound] LocaText selectionText = null!;
    /// <summary>These hold the easy way, then the hard one.</summary>
    [Bound] List<Image> tileIcons = [];
    [Bound] List<KestroText> tileTexts = [];
    [Bound] List<SceneObject> tileHighlights = [];
    [Bound] KestroButton okButton = null!;

    int buttonIndex = NoWay;

    /// <summary>The world said that a way is to be chosen. Not every world does: then only the player's choice ends it.</summary>
    bool wasAwaited;

    public override ScreenType Type => ScreenType.CircusSelectionMode;
    public override NavigationSection NavigationSection => CircusHelper.SectionOf(Properties.CurrentCircusState);
    public override string AmbientSound => CircusHelper.Ambient;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetCircusReviveSprites(), Background];

    bool IsBoss => Properties.CurrentCircusState == CircusScreenState.Boss;
    bool IsAwaited => CircusHelper.AwaitsChoice(GameModel.Circus) != null;
    ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(IsBoss ? BackgroundType.CircusBoss : BackgroundType.CircusTrash, 0);

    public override void RegisterEvents() => Follow(GameModel.Circus, OnCircusChanged);

    public override void OnOpenScreen()
    {
        var sprites = ContentManager.GetContent<CircusReviveSprites>(ContentIdentifierHelper.GetCircusReviveSprites());
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        tileIcons[EasyWay].Sprite = sprites?.ReviveOptionEasy;
        tileIcons[HardWay].Sprite = sprites?.ReviveOptionHard;
        selectionText.TextID = IsBoss ? "circus_boss_monster_reinforcement_popup_text" : "circus_trash_monster_reinforcement_popup_text";
        // Kept from the opening, so that OnCircusChanged can tell a choice that has been settled
        // since from one that was not announced at all.
        wasAwaited = IsAwaited;
        ShowWays();
        OnSelectionButtonClicked(NoWay);
    }

    /// <summary>Rewards that can fall or rise no further lose their line.</summary>
    void ShowWays()
    {
        int loot = IsBoss ? GameModel.Circus.CurrentBossLootLevel : GameModel.Circus.CurrentTrashLootLevel;
        string stronger = LocaProvider.Localize("circus_monster_reinforcement_option_popup",
            CircusHelper.LocalizeCircusMonsterTextIcon(CircusHelper.Signed(CircusHelper.MonsterLevelStep)));
        // Loot levels are bounded at plus and minus HighestLootLevel. At the lower bound the easy
        // tile is left empty; at the upper one the hard tile still names the stronger monsters.
        tileTexts[EasyWay].Text = loot > -CircusHelper.HighestLootLevel ? Rewards(-CircusHelper.LootLevelStep) : "";
        tileTexts[HardWay].Text = loot < CircusHelper.HighestLootLevel ? $"{stronger}\n{Rewards(CircusHelper.LootLevelStep)}" : stronger;

        static string Rewards(int step) =>
            LocaProvider.Localize("circus_reward_increase_option_popup", CircusHelper.LocalizeCircusRewardTextIcon(CircusHelper.Signed(step)));
    }

    /// <summary>A choice whose answer was lost is learnt of by the next one that arrives.</summary>
    void OnCircusChanged()
    {
        // The screen stays while the circus is active and the choice is still due, or was not due
        // at the opening either. Otherwise it leaves, unless the OK button is locked: then the
        // response handler in OnOkButtonClicked opens the circus on success.
        if (GameModel.Circus.IsActive && (IsAwaited || !wasAwaited)) ShowWays();
        else if (!okButton.Locked) CircusHelper.OpenCircus(Properties.CurrentCircusState);
    }

    public void OnSelectionButtonClicked(int index)
    {
        buttonIndex = index;
        foreach (var (way, highlight) in tileHighlights.Index()) highlight.Active = way == index;
        okButton.Interactable = index != NoWay;
    }

    public void OnOkButtonClicked()
    {
        // OnReturn comes here without asking whether the button is interactable, so a missing pick
        // has to be stopped here too.
        if (buttonIndex == NoWay) return;
        Send(okButton, new CircusSetMonsterMultiplierModeRequest(hard: buttonIndex == HardWay, IsBoss), response =>
        {
            // After a failure the screen and the pick stay as they are, and the player can press
            // OK again.
            if (response is not { Success: true }) return;
            CircusHelper.PlaySound("circus_applause");
            CircusHelper.OpenCircus(Properties.CurrentCircusState);
        });
    }

    protected override void OnReturn() => OnOkButtonClicked();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentDown(Key.Right)) OnSelectionButtonClicked(HardWay);
        else if (Input.WentDown(Key.Left)) OnSelectionButtonClicked(EasyWay);
    }
}
