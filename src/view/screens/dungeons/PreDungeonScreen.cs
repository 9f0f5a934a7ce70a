/*
 * Shows the scene in front of a single dungeon: the tower with its window and tenant, or a plain
 * background with an overlay. OnOpenScreen fills in the explanation first and then draws one of
 * the two scenes. In landscape it also opens the dungeon beside itself at once, while in portrait
 * that waits for the OK button.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The place before a dungeon that lies on no map, and what there is to know about it.</summary>
public sealed class PreDungeonScreen : AVQScreen<PreDungeonsScreenProperties>
{
    /// <summary>So far a portal rises that would stand with its feet in the explanation.</summary>
    const float AboveText = 96;

    [Bound] SceneObject textBox = null!;
    [Bound] LocaText info = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] Image background = null!;
    [Bound] RectTransform bgOverlayContainer = null!;
    [Bound] Image backgroundTower = null!;
    [Bound] Image towerRoof = null!;
    [Bound] Image openWindow = null!;
    [Bound] DungeonEnemyPicture tenant = null!;

    public override ScreenType Type => ScreenType.PreDungeonScreen;
    public override NavigationSection NavigationSection => NavigationSection.Dungeons;
    public override ACommand AfterCloseClickedAction => new OpenDungeonsOverviewCommand(Properties.Card, isUnlock: false, playSound: false);

    /// <summary>
    /// Must name the content that ShowTower or ShowPlace will fetch, as those read it directly
    /// while the screen opens.
    /// </summary>
    public override ContentIdentifier[] PreloadList => IsTower
        ? [ContentIdentifierHelper.GetIdentifier(typeof(TowerSprites)), .. DungeonEnemyPicture.ContentOf([TenantFace])]
        : [Place];

    bool IsTower => Properties.Card == DungeonCardType.Tower;
    ContentIdentifier Place => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, Properties.Type, Properties.IsShadow);
    /// <summary>
    /// Looked up from the model at each read, so it follows the player's progress in the tower.
    /// </summary>
    int TenantFace => DungeonHelper.GetCurrentMonster(GameModel, DungeonType.Tower, isShadow: false).FaceId;

    public override void OnOpenScreen()
    {
        // Has to come before ShowPlace, which reads whether the text box is visible to place the
        // overlay.
        ShowExplanation();
        background.Object.Active = !IsTower;
        backgroundTower.Object.Active = IsTower;
        // The screen is reused, so the overlay of the previous place is removed even when the
        // tower, which has none, comes next.
        BgOverlayProvider.ClearOverlay(bgOverlayContainer);
        if (IsTower) ShowTower();
        else ShowPlace();
        if (!ScreenManager.IsPortrait) new OpenDungeonCommand(Properties.Type, Properties.IsShadow, Properties.DungeonScreenMode).Execute();
    }

    void ShowExplanation()
    {
        info.TextID = Properties.Card switch
        {
            DungeonCardType.Tower => "tower_explanation",
            DungeonCardType.Twister => "twister_explanation",
            DungeonCardType.Sandstorm => "sandstorm_explanation",
            DungeonCardType.SinglePortal => "portal_single_explanation",
            _ => "",
        };
        // A card without an explanation has an empty text ID, and its box is hidden.
        textBox.Active = info.TextID != "";
    }

    void ShowPlace()
    {
        background.Sprite = ContentManager.GetContent<Sprite>(Place);
        BgOverlayProvider.SetupOverlay(Place, bgOverlayContainer);
        // The overlay is raised by 96 when the text box is visible and otherwise sits at 0.
        bgOverlayContainer.AnchoredPosition = new(0, textBox.Active ? AboveText : 0);
    }

    /// <summary>The next tenant looks out; the one just beaten has closed his shutters.</summary>
    void ShowTower()
    {
        var sprites = ContentManager.GetContent<TowerSprites>() ?? new();
        // One below the maximum level: with a maximum of 100, the roof appears from dungeon level
        // 99 on.
        int topFloor = DungeonHelper.GetMaxLevel(DungeonType.Tower, isShadow: false) - 1;
        backgroundTower.Sprite = sprites.Background;
        towerRoof.Sprite = sprites.TowerRoof;
        openWindow.Sprite = Properties.DungeonScreenMode == DungeonScreenMode.NextEnemy ? sprites.WindowClosed : sprites.WindowOpen;
        towerRoof.Object.Active = DungeonHelper.GetDungeonLevel(GameModel, DungeonType.Tower, isShadow: false) >= topFloor;
        // A face ID of zero or less means there is nobody to show, and the picture is hidden
        // instead of being filled.
        tenant.Object.Active = TenantFace > 0;
        if (TenantFace > 0) tenant.Show(TenantFace, DungeonType.Tower, isShadow: false);
    }

    /// <summary>
    /// Reports the entry first and then opens the dungeon. The mode is Default because
    /// OpenDungeonCommand knocks by itself in portrait for NextDungeon and NextEnemy, and the
    /// server would be told twice.
    /// </summary>
    public void OnOkButton() =>
        Send(okButton, new KnockAtDungeonCommand(Properties.IsShadow, new OpenDungeonCommand(Properties.Type, Properties.IsShadow, DungeonScreenMode.Default)));
}
