/*
 * Fills a page of shared widgets with sample rewards, conditions and hints, and opens menus or
 * sends images flying for its states. OnStart sets everything up once, and OnUpdate keeps the
 * chest shaking. The states do not act at once but pass an action to Later, which runs it on the
 * page after half a second. Both menus get their entries from Entry.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Brings the page of shared widgets to life.</summary>
public sealed class WidgetsGallery : Component
{
    [Bound] RewardGrid rewards = null!;
    [Bound] List<AccordionTab> tabs = [];
    [Bound] List<ConditionView> lines = [];
    [Bound] List<Image> glinting = [];
    [Bound] Image chest = null!;
    [Bound] Image goal = null!;
    [Bound] NumberedNotificationHint hint = null!;

    protected override void OnStart()
    {
        // Set at the start, well before OnFly creates any image.
        FlyingImageManager.Screen = Rect;
        rewards.ShowRewards(
        [
            new(RewardType.Gold, 125_050), new(RewardType.XP, 480_000), new(RewardType.Mushrooms, 12), new(RewardType.Wood, 2_500_000),
            new(RewardType.LegendaryGem, 1), new(RewardType.LuckyCoins, 7), new(RewardType.Beer, 1),
        ]);
        tabs[0].Expand(instantly: true);
        // Shows three cases: the first line is met, the second is unmet but possible, the third
        // neither met nor possible. The page has to bind at least three lines, since lines[2] is
        // read.
        foreach (var (line, met) in lines.Zip([true, false, false]))
        {
            bool possible = line != lines[2];
            line.UpdateCondition(new ConditionData(() => met, () => possible, ConditionType.Level, ["25"]));
        }
        // One pool on this object supplies all the glinting images.
        var pool = Object.Add<MaterialPool>();
        glinting.ForEach(pool.GetMaterial);
        // Clears the state of the effects before OnUpdate begins to shake the chest.
        ChestEffects.Reset();
        hint.UpdateAmount(3);
    }

    protected override void OnUpdate() => ChestEffects.ClosedChestShake(chest, null);

    [State("gallery/widgets", "menu")]
    static void ShowMenu(SceneObject page) => page.Get<WidgetsGallery>()!.Run(Later(page.Get<WidgetsGallery>()!.OnMenu));

    /// <summary>More than there is room for, in long words, and asked for in a corner.</summary>
    [State("gallery/widgets", "menu, full")]
    static void ShowFullMenu(SceneObject page) => page.Get<WidgetsGallery>()!.Run(Later(() =>
    {
        // The pointer goes to the corner before the menu is asked for, so that the menu has to
        // find room there.
        Pointer.Move(new(1270, 700));
        // Ten entries: five small, four large and one wide. Entry is called once for each kind and
        // Repeat hands out its result again, so entries of a kind are one and the same.
        KestroContextMenu.OpenContextMenu(
        [
            .. Enumerable.Repeat(Entry(ContextMenuButtonType.Small, "Vergleichen", IconProvider.CompareIcon, true), 5),
            .. Enumerable.Repeat(Entry(ContextMenuButtonType.Large, "Auseinandernehmen", IconProvider.Dismantle, true), 4),
            Entry(ContextMenuButtonType.Wide, "Verzauberung unwiderruflich entfernen", null, true),
        ]);
    }));

    [State("gallery/widgets", "flying")]
    static void ShowFlight(SceneObject page) => page.Get<WidgetsGallery>()!.Run(Later(page.Get<WidgetsGallery>()!.OnFly));

    /// <summary>
    /// The action runs only after the wait, by which time the page has had half a second to start
    /// and settle.
    /// </summary>
    static IEnumerable<Wait> Later(Action action)
    {
        yield return Wait.Seconds(0.5);
        action();
    }

    void OnFly()
    {
        // Create may return null, in which case no picture is set.
        if (FlyingImageManager.Create(goal.Rect.Position, 3, 140) is { } image) image.Image.Picture = "icon/itemreward";
    }

    void OnError() => FloatingError.ShowFloatingError(goal.Rect, "floating_error_need_more_gold");

    void OnMenu() => KestroContextMenu.OpenContextMenu(
    [
        Entry(ContextMenuButtonType.Small, "Sell", IconProvider.SellIcon, true), Entry(ContextMenuButtonType.Small, "Compare", IconProvider.CompareIcon, true),
        Entry(ContextMenuButtonType.Small, "Upgrade", IconProvider.UpgradeIcon, false),
        Entry(ContextMenuButtonType.Large, "Dismantle", IconProvider.Dismantle, true), Entry(ContextMenuButtonType.Large, "Wash", IconProvider.WashIcon, false),
        Entry(ContextMenuButtonType.Wide, "Throw away", null, true),
    ]);

    /// <summary>
    /// The kind decides the rest: only large entries carry the "+12 metal" line, and only wide ones
    /// ask for confirmation. Choosing an entry does nothing, as its action is empty.
    /// </summary>
    static ContextEntry Entry(ContextMenuButtonType type, string title, Sprite? icon, bool on) =>
        new(type, ItemEvaluationContext.OwnInventory, on, ContextEntry.DefaultColor, () => { }, title,
            type == ContextMenuButtonType.Large ? "+12 metal" : "", icon, 5, 3)
        { NeedsConfirmation = type == ContextMenuButtonType.Wide };
}
