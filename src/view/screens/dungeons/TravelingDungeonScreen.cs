/*
 * Fills the enemy screen for the traveling dungeon from the model's progress level and the
 * requested mode. Fill picks one of three pages: the closing page, the enemy just beaten, or the
 * next fight. A fight goes through TravelingDungeonGameActionHelper, and GoOn opens the dungeon
 * again in Default mode. Progress is both the level shown for the beaten enemy and the index of
 * the next one in the enemy list.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The next enemy of the traveling dungeon, the one just beaten, or the closing page.</summary>
public sealed class TravelingDungeonScreen : AEnemyScreen<PreTravelingDungeonScreenProperties>
{
    [Bound] SceneObject dungeonDoneContent = null!;

    public override ScreenType Type => ScreenType.TravelingDungeon;
    public override NavigationSection NavigationSection => NavigationSection.TravelingDungeon;

    public override ContentIdentifier[] PreloadList =>
    [
        .. DungeonEnemyView.Content,
        .. DungeonEnemyPicture.ContentOf(Dungeon.TravelingDungeonEnemies.Select(enemy => enemy.FaceId)),
    ];

    protected override bool IsShadow => false;
    protected override bool CurrentlyFree => Dungeon.HasFreeTry;
    protected override double SecondsUntilFree => Dungeon.SecondsLeftUntilNextFight;

    TravelingDungeon Dungeon => GameModel.TravelingDungeon;
    int Progress => Dungeon.TravelingDungeonProgressLevel;

    public override void RegisterEvents() => Follow(GameModel.Players.Own, OnProgressChanged);

    protected override void HideContent()
    {
        base.HideContent();
        // Fill only switches this on, so it has to be switched off here.
        dungeonDoneContent.Active = false;
    }

    protected override void Fill()
    {
        // Full progress wins over the requested mode, so the closing page also comes after the
        // last victory. Empty matches no case and adds nothing.
        switch (Progress == TravelingDungeonHelper.MaxLevel ? TravelingDungeonScreenMode.Done : Properties.ScreenMode)
        {
            case TravelingDungeonScreenMode.Done: dungeonDoneContent.Active = true; break;
            case TravelingDungeonScreenMode.NextEnemy: ShowDefeated(); break;
            case TravelingDungeonScreenMode.Default: ShowNextEnemy(); break;
        }
    }

    void ShowDefeated()
    {
        ShowBeatenEnemy("enemy_defeated_info_text", "continue");
        ShowTitle(Progress);
    }

    void ShowNextEnemy()
    {
        if (Dungeon.CurrentTravelingDungeonEnemy is not { } enemy)
        {
            Log.Warning("| No Current Monster Data");
            return;
        }
        OfferFight(new(enemy.FaceId, DungeonType.None, enemy.Level, enemy.Class, enemy.Element, enemy.MaxRewardQuality));
        // Progress counts from 0 and the title from 1: at progress 4 the title names level 5.
        ShowTitle(Progress + 1);
        descriptionText.TextID = TravelingDungeonHelper.TravelingDungeonDescriptionTextID(enemy.FaceId);
        foreach (var (slot, preview) in monsterPreviews.Index())
        {
            // The middle slot holds the floor at index Progress. At progress 0 the slots before it
            // get negative floors and are hidden, as are those past the list's end.
            int floor = Progress - MiddleSlot + slot;
            preview.Object.Active = floor >= 0 && floor < Dungeon.TravelingDungeonEnemies.Count;
            if (!preview.Object.Active) continue;
            var (face, reward) = Dungeon.TravelingDungeonEnemies[floor];
            preview.Show(face, DungeonType.None, isShadow: false);
            preview.UpdateData(GameModel, keyIndex: 0, reward == DungeonRewardType.Epic, slot == MiddleSlot ? enemy.MaxRewardQuality : 0);
        }
    }

    void ShowTitle(int level) => titleText.ShowAsItIs(DungeonHelper.BuildSimpleTitle(level, TravelingDungeonHelper.MaxLevel, "dungeon_traveling_title"));

    protected override AGameAction Fight(Action<Response> onSuccess) => TravelingDungeonGameActionHelper.EnterTravelingDungeon(onSuccess);

    protected override void GoOn()
    {
        // Outside portrait the way leads over the wagon, whose screen opens the dungeon by itself.
        if (ScreenManager.IsPortrait) new OpenTravelingDungeonScreenCommand(TravelingDungeonScreenMode.Default).Execute();
        else new OpenPreTravelingDungeonScreenCommand(TravelingDungeonScreenMode.Default).Execute();
    }
}
