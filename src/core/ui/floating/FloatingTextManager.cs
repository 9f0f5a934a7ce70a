/*
 * Shows texts and pictures that start at a target element, rise and fade out. The Create methods
 * check their input, take a view from the pool or the template, fill it and then place it.
 * OnUpdate moves and fades the views in FloatingTexts and returns finished ones to the pool, so a
 * caller should not keep a view beyond its life. Nothing is shown, and null comes back, without a
 * manager or a layer for the views.
 */
namespace KestroGames.Core.UI;

/// <summary>Short feedback that rises from an element and fades: a missing sum, a gain, an error.</summary>
public class FloatingTextManager : SingletonBehaviour<FloatingTextManager>
{
    /// <summary>A second, at factor 1.</summary>
    const float FadeOutSpeed = 0.275f, MoveSpeed = 10;
    /// <summary>
    /// Gone is the alpha below which a view counts as faded out.
    /// </summary>
    const float PortraitScale = 1.5f, Gone = 0.01f;

    /// <summary>From the edge of the screen, for the letters' outline.</summary>
    const float Margin = 16;

    static RectTransform? center, screen;

    [Bound] FloatingText textTemplate = null!;

    readonly Stack<FloatingText> pool = [];

    /// <summary>Parent of all views; unless set, the layer of the menu's tool tips.</summary>
    public static RectTransform? Screen { get => screen.Alive() ?? ToolTipManager.Instance?.ToolTipCanvas; set => screen = value; }

    /// <summary>The live views.</summary>
    public List<FloatingText> FloatingTexts { get; } = [];

    public static bool HasFloatingTexts => Instance is { FloatingTexts.Count: > 0 };

    /// <summary>A target for texts that belong to no element.</summary>
    public static RectTransform Center
    {
        get
        {
            // The anchor is kept between calls and built again once it has been destroyed.
            if (center.Alive() is { } known) return known;
            center = new SceneObject("ScreenCenterAnchor", ScreenManager.Instance == null ? Main.Root.Rect : ScreenManager.ScreenContainer).Rect;
            center.AnchoredPosition = new(0.5f);
            return center;
        }
    }

    // ---- showing

    public static FloatingText? CreateLocalized(RectTransform target, string textID) => CreateLocalized(target, textID, ValuesSelection.None);

    public static FloatingText? CreateLocalized(RectTransform target, string textID, ValuesSelection values) =>
        ShowText(target, textID, view => view.SetText(textID, values));

    public static FloatingText? Create(RectTransform target, string text) => ShowText(target, text, view => view.SetText(text));

    public static FloatingText? Create(RectTransform target, Sprite? sprite, float scaleFactor = 1) => Create(target, sprite, Color.White, scaleFactor);

    public static FloatingText? Create(RectTransform target, Sprite? sprite, Color color, float scaleFactor = 1)
    {
        if (sprite == null)
        {
            Log.Warning("trying to create empty floating image");
            return null;
        }
        // Taken only after the sprite has been checked, so a refused call leaves no empty view
        // among the live ones.
        if (Instance?.TakeView() is not { } view) return null;
        view.SetSprite(sprite, scaleFactor, color);
        Place(view, target, isImage: true);
        return view;
    }

    public static void HideAll()
    {
        if (Instance is not { } manager) return;
        // Live views stay in the list here. The next update finds their alpha below Gone and moves
        // them to the pool, even while they have time to hold.
        foreach (var view in manager.FloatingTexts.Concat(manager.pool).Where(v => v.HasValidReferences))
        {
            view.Alpha = 0;
            view.Object.Active = false;
        }
    }

    /// <summary>Pixels of the screen. Texts are moved inwards until they are wholly seen.</summary>
    public static Vector2 GetFloatingTextStartPosition(FloatingText view, RectTransform target, bool isImage = false)
    {
        var point = target.ToScreen(Vector2.Zero);
        // Pictures, and texts without a usable layer, start exactly at the target.
        if (isImage || Screen is not { } layer || !layer.ToLocal(point, out var local)) return point;
        var text = view.Text.Rect;
        float scale = view.Rect.LocalScale.X;
        // The text is measured before scaling, so the room is divided by the scale: a layer 932
        // wide leaves 900 between the margins, which at scale 1.5 allows a width of 600.
        float width = MathF.Min(view.Text.PreferredSize().X, (layer.Size.X - 2 * Margin) / scale);
        text.SetSize(0, width);
        var room = layer.Rect;
        // The pivot decides how much of the text lies on each side. A width of 200 at scale 1.5
        // with pivot 0.5 needs 150 each way, so the pivot stays at least 166 from both edges.
        float lowest = room.X + Margin + scale * width * text.Pivot.X;
        float highest = room.Right - Margin - scale * width * (1 - text.Pivot.X);
        return layer.ToScreen(local with { X = MathF.Max(lowest, MathF.Min(highest, local.X)) });
    }

    static FloatingText? ShowText(RectTransform target, string text, Action<FloatingText> fill)
    {
        if (string.IsNullOrEmpty(text))
        {
            Log.Warning("trying to create null/empty floating text");
            return null;
        }
        if (Instance?.TakeView() is not { } view) return null;
        // Filling comes before placing, because the start position depends on the width of the
        // finished text.
        fill(view);
        Place(view, target, isImage: false);
        return view;
    }

    static void Place(FloatingText view, RectTransform target, bool isImage)
    {
        // Converts into the view's actual parent, since a pooled view keeps the one it was created
        // under.
        if (view.Rect.Parent!.ToLocal(GetFloatingTextStartPosition(view, target, isImage), out var local)) view.Rect.LocalPosition = new(local, 0);
    }

    FloatingText? TakeView()
    {
        if (Screen is not { } layer) return null;
        while (pool.TryPeek(out var old) && !old.HasValidReferences) pool.Pop();
        // Destroyed views have been popped off the top by now, so what the pool still yields can
        // be used.
        var view = pool.TryPop(out var free) ? free : Templates.Instantiate(textTemplate, layer);
        view.Object.Active = true;
        // From here on everything is reset that the last user may have changed, such as the scale,
        // hold and fade that Proclaim sets.
        view.Alpha = view.MoveSpeedFactor = view.FadeSpeedFactor = 1;
        view.HoldSeconds = 0;
        view.Text.TakeStyleOf(textTemplate.Text);
        view.Rect.SetAsLast();
        view.Rect.LocalScale = new(ScreenManager.IsPortrait ? PortraitScale : 1);
        FloatingTexts.Add(view);
        return view;
    }

    // ---- motion

    protected override void OnWake()
    {
        base.OnWake();
        // Serves only as a pattern and stays hidden; TakeView switches on each view it hands out.
        textTemplate.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        // Runs backwards, so that removing a view does not shift those still to be visited.
        for (int i = FloatingTexts.Count - 1; i >= 0; i--)
        {
            var view = FloatingTexts[i];
            if (view.HasValidReferences)
            {
                view.Move(new(0, Time.SmoothDelta * MoveSpeed * view.MoveSpeedFactor));
                if (view.HoldSeconds > 0) view.HoldSeconds -= Time.SmoothDelta;
                else view.Alpha -= Time.SmoothDelta * FadeOutSpeed * view.FadeSpeedFactor;
                // From alpha 1 at factor 1 this takes 0.99 / 0.275 = 3.6 seconds. A destroyed view
                // skips this block and is removed without going to the pool.
                if (view.Alpha >= Gone) continue;
                view.Object.Active = false;
                pool.Push(view);
            }
            FloatingTexts.RemoveAt(i);
        }
    }

    static void Forget() => screen = center = null;
}
