/*
 * Fills a page of controls with sample content and puts them into states that otherwise need a
 * player, such as hovered, pressed or open. OnStart does this once, on controls that are bound
 * from the page. The On methods each set off one small effect or message, and the effects state
 * runs three of them shortly after the page has begun. They share the bound controls as the places
 * where their effects appear.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Brings the page of controls to life.</summary>
public sealed class ControlsGallery : Component
{
    static readonly string[] goods = ["gold", "wood", "stone", "arcane", "metal", "souls", "hourglassbig"];

    [Bound] List<KestroButton> hovered = [];
    [Bound] List<KestroButton> pressed = [];
    [Bound] KestroText heldText = null!;
    [Bound] KestroInputField focused = null!;
    [Bound] KestroInputField letter = null!;
    [Bound] DropDownMenu closedMenu = null!;
    [Bound] DropDownMenu openMenu = null!;
    [Bound] TabController tabs = null!;
    [Bound] KestroScrollList list = null!;
    [Bound] ToolTip headedTip = null!;
    [Bound] GridControlDropZone grid = null!;
    [Bound] Shake shaken = null!;
    [Bound] RectTransform screenToolTipCanvas = null!;

    /// <summary>
    /// Counts the calls of OnHeld; it is raised before it is shown, so the first call reads "Held
    /// 1".
    /// </summary>
    int held;

    protected override void OnStart()
    {
        // Transitions are forced here because no pointer rests on these buttons.
        hovered.ForEach(b => b.DoKestroTransition(SelectionState.Highlighted));
        pressed.ForEach(b => b.DoKestroTransition(SelectionState.Pressed));
        focused.Focus();
        letter.Text = "Dear guild,\n\nI regret to say that the siege has been postponed. Somebody ate the map.\n\nYours in armour,\nSir Barnaby";
        // Both menus get the same three entries, a handler that does nothing and 0 as the last
        // argument; they differ only in that openMenu is then opened, which has to wait until it
        // has entries.
        foreach (var menu in new[] { closedMenu, openMenu })
            menu.SetupEntries([("English", ""), ("Deutsch", ""), ("Polski", "Has more letters")], _ => { }, 0);
        openMenu.OnDropDownButtonClicked();

        // Borrows the ten thousand rows of ListGallery, so a change to Fill shows on this page
        // too.
        ListGallery.Fill(list);
        tabs.SetTabWithoutNotify(1);
        headedTip.DynamicMode = false;
        headedTip.ToolTipPivot = new(0.5f, 1);
        headedTip.Offset = new(0, -80);
        // The tip is held open in landscape only, at the place set just above.
        headedTip.ForceShow = ScreenManager.IsLandscape;

        foreach (string name in goods) AddGoods(name);
        // Called once after the loop, when every slot is in the grid.
        grid.ForceUpdate();
    }

    /// <summary>
    /// Builds one slot that can be dragged: a background picture, and the icon as a child of the
    /// slot so that it moves along with it. The name serves both as the object's name and as the
    /// icon's file name, so "wood" shows "icon/wood".
    /// </summary>
    void AddGoods(string name)
    {
        var slot = new SceneObject(name, grid.Rect);
        slot.Add<Image>().Picture = "panel/slot/common";
        slot.Add<CanvasGroup>();
        slot.Add<Draggable>();
        var icon = new SceneObject("icon", slot.Rect).Add<Image>();
        icon.Picture = "icon/" + name;
        icon.Rect.SizeDelta = new(84);
    }

    /// <summary>In the middle of everything that flies.</summary>
    [State("gallery/controls", "effects")]
    static void ShowEffects(SceneObject page)
    {
        var gallery = page.Get<ControlsGallery>()!;
        gallery.Run(Steps());

        IEnumerable<Wait> Steps()
        {
            // Lets the page run for 0.6 seconds first, so that the effects start on a page that
            // already stands.
            yield return Wait.Seconds(0.6);
            gallery.OnFloat();
            gallery.OnRocks();
            gallery.OnStars();
        }
    }

    void OnHeld() => heldText.Text = $"Held {++held}";
    void OnConfirmed() => FloatingTextManager.Create(focused.Rect, "Gone for good");

    void OnFloat()
    {
        shaken.StartShake(2);
        FloatingTextManager.Create(shaken.Rect, "Not enough mushrooms");
    }

    void OnRocks()
    {
        // All twenty rocks start from the same point, the position of the shaken control.
        for (int i = 0; i < 20; i++) UIParticleManager.SpawnFallingRocks(screenToolTipCanvas, shaken.Rect.Position);
    }

    void OnStars()
    {
        for (int i = 0; i < 20; i++) UIParticleManager.SpawnStar(screenToolTipCanvas, shaken.Rect.Position, Rand.Shared.InsideCircle);
        // InsideCircle is read anew for each sparkle, so they are scattered around the tabs
        // instead of lying on one spot.
        for (int i = 0; i < 12; i++) UIParticleManager.SpawnRisingSparkle(screenToolTipCanvas, tabs.Rect.Position + new Vector3(Rand.Shared.InsideCircle, 0));
    }
}
