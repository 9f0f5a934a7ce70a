/*
 * Compares each update of the boss with the level and life values remembered from the last one,
 * and picks the matching reaction. A new level starts the change of giants, a part that fell or
 * rose reloads the pictures, and lost life makes the giant flinch. Flinch and change both move
 * enemyVisuals and therefore go through Move, which allows one at a time. The trembling acts on
 * shakeContainer and can run alongside them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The giant: he trembles under the shots, flinches at each loss of life, and makes way for the next when he has fallen.</summary>
public sealed class WbEnemyPresenter : Component
{
    const float Flinch = 80, Entrance = 280;
    const double ShrinkSeconds = 0.5, FadeSeconds = 0.15, EntranceSeconds = 0.3, TrembleSeconds = 60;

    static readonly Vector3 Shrunk = new(0.34f, 0.266f, 1), Tremble = new(1, 2, 0);
    static readonly Color Beaten = new(1, 0, 0);

    [Bound] LocaText titleText = null!;
    [Bound] List<WbEnemyLevelView> enemyLevels = [];
    /// <summary>Rests at the origin of <see cref="shakeContainer"/>.</summary>
    [Bound] CanvasGroup enemyVisuals = null!;
    [Bound] RectTransform shakeContainer = null!;

    readonly Dictionary<WbTowerLevel, long> lastHpValues = [];
    Tween? bossMoveSequence, bossTrembleSequence;
    /// <summary>
    /// Zero until a boss has been shown and again after logout, so that the next boss with another
    /// level counts as new.
    /// </summary>
    long lastLevel;

    public void UpdateWorldBoss(WorldBoss worldBoss, bool animate)
    {
        bool isNew = worldBoss.BossLevel != lastLevel;
        bool isDamaged = false;
        bool hasPartChanged = false;
        foreach (var view in enemyLevels)
        {
            if (worldBoss.GetTowerLevelData(view.Level) is not { } part) continue;
            // A part not seen before counts as having had 0 life.
            long before = lastHpValues.GetValueOrDefault(view.Level);
            lastHpValues[view.Level] = part.HpBossCurrent;
            // The bar jumps for a new giant or when life has risen; otherwise it may drain.
            view.ShowLife(part, animate: animate && !isNew && part.HpBossCurrent <= before);
            isDamaged |= part.HpBossCurrent < before;
            // The comparison with 1 binds first: the part was dead before if it had less than 1
            // life. From 500 to dead gives true != false, a change; dead both times gives none.
            hasPartChanged |= part.IsBossDead != before < 1;
        }
        if (isNew) ShowNewBoss(worldBoss, animate);
        else if (hasPartChanged) LoadAndUpdateBossImages(worldBoss);
        if (!isNew && isDamaged && animate) Move(WbEnemyLevelView.Jolt(enemyVisuals.Rect, Flinch));
        ShowTrembling(worldBoss.TowerLevels.Exists(part => part is { IsBossDead: false, AmountOfFighters: > 0 }));
    }

    public void OnPlayerLogout()
    {
        lastLevel = 0;
        lastHpValues.Clear();
    }

    protected override void OnDisabled()
    {
        // Completing keeps the giant from staying half shrunk or faded while the view is off.
        bossMoveSequence?.Complete();
        bossTrembleSequence?.Pause();
    }

    void ShowNewBoss(WorldBoss worldBoss, bool animate)
    {
        lastLevel = worldBoss.BossLevel;
        titleText.SetValues(lastLevel.ToNumberString());
        // The animated change shows the old giant broken in all parts, so the broken pictures must
        // be loaded before it starts.
        if (animate) ContentManager.LoadContent(WbBossLooks.Identifiers(worldBoss, forceIncludeDead: true), () => PlayChange(worldBoss));
        else LoadAndUpdateBossImages(worldBoss);
    }

    /// <summary>
    /// The broken, red giant shrinks for 0.5 seconds and fades during the last 0.15. At 0.5 he is
    /// invisible, so colour, pictures, scale and alpha are reset there and he is put 280 to the
    /// right. He then slides to the origin until 0.8.
    /// </summary>
    void PlayChange(WorldBoss worldBoss) => Move(new Sequence()
        .Call(0, () =>
        {
            UpdateBossImages(worldBoss, forceAllDead: true);
            Tint(Beaten);
        })
        .Insert(0, enemyVisuals.Rect.ScaleTo(Shrunk, ShrinkSeconds).SetEase(Ease.InOutBack))
        .Insert(ShrinkSeconds - FadeSeconds, enemyVisuals.AlphaTo(0, FadeSeconds))
        .Call(ShrinkSeconds, () =>
        {
            Tint(Color.White);
            LoadAndUpdateBossImages(worldBoss);
            enemyVisuals.Rect.LocalScale = Vector3.One;
            enemyVisuals.Alpha = 1;
            enemyVisuals.Rect.AnchoredPosition = new(Entrance, 0);
        })
        .Insert(ShrinkSeconds, enemyVisuals.Rect.MoveAnchoredTo(Vector2.Zero, EntranceSeconds).SetEase(Ease.OutBack)));

    void Move(Sequence move)
    {
        // The running move must reach its end first, or the new one would start from a position,
        // scale or alpha in between.
        bossMoveSequence?.Complete();
        bossMoveSequence = move.SetTarget(this);
    }

    void ShowTrembling(bool isUnderAttack)
    {
        // Made once and looped without end; later calls just resume or pause it.
        bossTrembleSequence ??= shakeContainer.ShakePosition(Tremble, TrembleSeconds, randomness: 80, fadeOut: false).SetLoops(-1);
        if (isUnderAttack) bossTrembleSequence.Play();
        else bossTrembleSequence.Pause();
    }

    void LoadAndUpdateBossImages(WorldBoss worldBoss) =>
        ContentManager.LoadContent(WbBossLooks.Identifiers(worldBoss, forceIncludeDead: false), () => UpdateBossImages(worldBoss, forceAllDead: false));

    void UpdateBossImages(WorldBoss worldBoss, bool forceAllDead)
    {
        // A part that Parts leaves out keeps its present picture.
        foreach (var (level, sprite) in WbBossLooks.Parts(worldBoss, forceAllDead)) enemyLevels.First(view => view.Level == level).Image.Sprite = sprite;
    }

    void Tint(Color color)
    {
        foreach (var view in enemyLevels) view.Image.Color = color;
    }
}
