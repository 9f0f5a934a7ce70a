/*
 * Fills the enemy page of AEnemyScreen for dungeons, tower and portal. On opening, the base hides
 * the content and calls Fill, which picks a page by ScreenMode: a notice, the next enemy with his
 * fight button, or a beaten enemy with a button that leads on. The pages after a win draw the
 * enemy stored by the last OfferFight, so they count on ShowNextEnemy having run before them on
 * this screen. The base sends the button to Fight while a fight is offered and to GoOn otherwise.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The next enemy of a classic dungeon, or the news that he is beaten, that a key was found, or that all doors are locked.</summary>
public sealed class DungeonScreen : AEnemyScreen<DungeonScreenProperties>
{
    [Bound] SceneObject noDungeonOpenContent = null!;
    [Bound] Image varnquistClosed = null!;
    [Bound] SceneObject newDungeonKeyFound = null!;
    [Bound] Image varnquistKey = null!;

    public override ScreenType Type => ScreenType.Dungeon;
    public override NavigationSection NavigationSection => NavigationSection.Dungeons;

    public override ContentIdentifier[] PreloadList =>
        [.. DungeonEnemyView.Content, DungeonSprites.Identifier, .. DungeonEnemyPicture.ContentOf(Previews.Select(enemy => enemy.FaceId))];

    /// <summary>
    /// A negative order within the world marks a dungeon that has a pre-dungeon screen to return to
    /// instead of a map.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => Dungeon == DungeonType.None ? null
        : Dungeon.GetOrderWithinWorld() < 0 ? new OpenPreDungeonScreenCommand(Dungeon, IsShadow, DungeonScreenMode.Default)
        : new OpenDungeonsCommand(IsShadow, Dungeon, DungeonScreenMode.Default);

    protected override bool IsShadow => Properties.IsShadow;
    /// <summary>
    /// The portal counts as free even without a free try, so the base asks no mushrooms for it;
    /// IsClosedForToday is what blocks its button.
    /// </summary>
    protected override bool CurrentlyFree => GameModel.Dungeons.HasFreeTry || Properties.Card == DungeonCardType.SinglePortal;
    protected override double SecondsUntilFree => GameModel.Dungeons.SecondsLeft;
    protected override bool IsClosedForToday =>
        Properties.Card == DungeonCardType.SinglePortal && GameModel.Dungeons.PortalState == DungeonState.ClosedForToday;

    DungeonType Dungeon => Properties.DungeonType;

    /// <summary>How many enemies are beaten.</summary>
    int Level => DungeonHelper.GetDungeonLevel(GameModel, Dungeon, IsShadow);

    int MaxLevel => DungeonHelper.GetMaxLevel(Dungeon, IsShadow);
    List<DungeonPreviewMonsterData> Previews => DungeonHelper.GetDungeonPreviewData(GameModel, Dungeon, IsShadow);

    /// <summary>
    /// A change in the dungeons refills the page only while a fight is offered and none is under
    /// way, as OnProgressChanged checks.
    /// </summary>
    public override void RegisterEvents() => Follow(GameModel.Dungeons, OnProgressChanged);

    // ---- the pages

    protected override void HideContent()
    {
        base.HideContent();
        noDungeonOpenContent.Active = newDungeonKeyFound.Active = false;
    }

    protected override void Fill()
    {
        // Empty, and Default without current monsters, match no case, so the page stays blank as
        // HideContent left it.
        switch (Properties.ScreenMode)
        {
            case DungeonScreenMode.NewKeyDungeon: ShowNotice(newDungeonKeyFound, varnquistKey, DungeonSprites.Loaded.VarnquistNewKey); break;
            case DungeonScreenMode.RequireNewKeys: ShowNotice(noDungeonOpenContent, varnquistClosed, DungeonSprites.Loaded.VarnquistAllClosed); break;
            case DungeonScreenMode.NextDungeon: ShowCleared(); break;
            case DungeonScreenMode.NextEnemy: ShowDefeated(); break;
            case DungeonScreenMode.Default when DungeonHelper.HasCurrentMonsters(GameModel, Dungeon, IsShadow): ShowNextEnemy(); break;
        }
    }

    static void ShowNotice(SceneObject page, Image image, Sprite? picture) => (image.Sprite, page.Active) = (picture, true);

    void ShowNextEnemy()
    {
        var enemy = DungeonHelper.GetCurrentMonster(GameModel, Dungeon, IsShadow);
        OfferFight(enemy);
        ShowTitle(Level + 1);
        string frame = Properties.Card == DungeonCardType.Shadow ? "dungeon_enemy_text_shadow" : "dungeon_enemy_text_regular";
        descriptionText.ShowAsItIs(IsClosedForToday ? LocaProvider.Localize("portal_cooldown_notice_overview") : LocaProvider.Localize(frame, LineOf(enemy)));
        ShowPreviews(enemy);
    }

    void ShowDefeated()
    {
        ShowBeatenEnemy("enemy_defeated_info_text", "continue");
        // Level counts beaten enemies, so it is also the floor of the last one beaten, while
        // ShowNextEnemy needs Level + 1.
        ShowTitle(Level);
    }

    void ShowCleared()
    {
        var card = Properties.Card;
        // All is locked when the map has no keys waiting, a missing list counting as none, and not
        // one of its dungeons is open.
        bool isAllLocked = DungeonHelper.GetMapKeys(GameModel, IsShadow, card) is not { Count: > 0 }
            && DungeonHelper.GetDungeonMapTypes(card).All(type => DungeonHelper.GetDungeonState(GameModel, type, IsShadow) != DungeonState.Open);
        ShowBeatenEnemy(isAllLocked ? "no_dungeon_open_info_text" : "dungeon_cleared_info_text", ScreenManager.IsPortrait ? "continue" : "next_dungeon");
        // With 10 of 10 beaten this asks for 11, which ShowTitle caps at 10.
        ShowTitle(Level + 1);
        if (!isAllLocked) return;
        ADungeonsScreen.IsShowingDialogDungeonLocked = ScreenManager.IsPortrait;
        coolDownText.ShowAsItIs(LocaProvider.Localize("no_dungeon_open_warning").MakeLightRed());
        // ShowBeatenEnemy has hidden this text, so it must be switched on again after that call.
        coolDownText.Object.Active = true;
    }

    void ShowTitle(int level)
    {
        int shown = Math.Min(level, MaxLevel);
        string nameID = DungeonLocaHelper.BuildTitleLocalizationId(Dungeon);
        titleText.ShowAsItIs(Properties.Card switch
        {
            DungeonCardType.Tower => DungeonHelper.BuildSimpleTitle(shown, MaxLevel, "tower_name"),
            DungeonCardType.SinglePortal => DungeonHelper.BuildTitleWithActAndFloor(GameModel.Dungeons),
            _ when Dungeon.GetOrderWithinWorld() < 0 => DungeonHelper.BuildSimpleTitle(shown, MaxLevel, nameID, LocaSettings.FirstPart),
            _ => DungeonHelper.BuildTitleWithOrderNumber(Dungeon, shown, MaxLevel, nameID, withLineBreak: true),
        });
    }

    string LineOf(DungeonCurrentEnemyData enemy)
    {
        string lineID = DungeonLocaHelper.DungeonDescriptionTextID(Dungeon, Level + 1, IsShadow);
        if (Properties.Card != DungeonCardType.SinglePortal) return LocaProvider.Localize(lineID);

        var own = GameModel.Players.Own;
        // The line tells what the bonus is worth in life now and one step further: a bonus of 10
        // shows the values for 10 and 11, each as the gain over the health at 0.
        int bonus = own.Stats.PlayerPortalBonus;
        string name = LocaProvider.Localize(QuestLocaHelper.MonsterTextID(enemy.FaceId), LocaSettings.FirstPart);
        return LocaProvider.Localize(lineID, Bold(name), Amount(GameModel.Dungeons.PlayerPortalEnemyLife)) + "\n"
            + LocaProvider.Localize("portal_single_bonus_info", LifeFrom(bonus), Amount(bonus), LifeFrom(bonus + 1), Amount(bonus + 1));

        string LifeFrom(int percent) => Amount(own.GetHealthWithPortalBonus(percent) - own.GetHealthWithPortalBonus(0));
        static string Amount(long number) => Bold(number.ToNumberString());
        static string Bold(string text) => $"<b>{text}</b>";
    }

    /// <summary>The server's list begins two enemies before the current one, or with the first.</summary>
    void ShowPreviews(DungeonCurrentEnemyData current)
    {
        var queue = new Queue<DungeonPreviewMonsterData>(Previews);
        foreach (var (slot, preview) in monsterPreviews.Index())
        {
            // At Level 5 the slots 0 to 4 stand for floors 3 to 7, counted from 0, with the
            // current enemy in slot 2. At Level 0 the first two slots would be floors -2 and -1
            // and stay hidden.
            int floor = Level - MiddleSlot + slot;
            preview.Object.Active = floor >= 0 && floor < MaxLevel && queue.Count > 0;
            // Hidden slots must not take from the queue: at Level 0 its first enemy then lands in
            // slot 2. The count checked above also keeps Dequeue from running on an empty queue.
            if (!preview.Object.Active) continue;
            var enemy = queue.Dequeue();
            int key = enemy.RewardType.HasFlag(DungeonRewardType.Key) ? DungeonHelper.GetDungeonKeyRewardFaceID(Dungeon, IsShadow) : 0;
            preview.Show(enemy.FaceId, Dungeon, IsShadow);
            // The item level is passed on only for the current enemy; 0 leaves it out of the
            // others' tooltips.
            preview.UpdateData(GameModel, key, enemy.RewardType.HasFlag(DungeonRewardType.Epic), slot == MiddleSlot ? current.MaxRewardQuality : 0);
        }
    }

    // ---- the button

    protected override AGameAction Fight(Action<Response> onSuccess) => Properties.Card switch
    {
        DungeonCardType.SinglePortal => new FightPlayerPortalCommand(
            new OpenFightScreenCommand(FightType.PlayerPortal, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true },
            onSuccess),
        DungeonCardType.Tower => new FightTowerCommand(new OpenTowerFightCommand(GameModel.Towers.Own.CurrentLevel) { UserTriggered = true }, onSuccess),

        // The twister is kept with the shadow world, but fought like a dungeon of the light.
        _ => new FightDungeonCommand(Dungeon, IsShadow && Dungeon != DungeonType.Twister, Level,
            new OpenClassicDungeonFightScreenCommand(Dungeon, Level, IsShadow) { UserTriggered = true }, onSuccess),
    };

    protected override void GoOn()
    {
        // After a cleared dungeon the map opens with none picked. The tower in landscape leaves
        // the way the close button does; everything else reopens this dungeon in Default mode,
        // which shows the next enemy.
        if (Properties.ScreenMode == DungeonScreenMode.NextDungeon) new OpenDungeonsCommand(IsShadow, DungeonType.None, DungeonScreenMode.Default).Execute();
        else if (Properties.Card == DungeonCardType.Tower && !ScreenManager.IsPortrait) AfterCloseClickedAction?.Execute();
        else new OpenDungeonCommand(Dungeon, IsShadow, DungeonScreenMode.Default).Execute();
    }
}
