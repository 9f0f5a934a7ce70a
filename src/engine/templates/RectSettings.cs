/*
 * Applies the settings that concern an element's rectangle, visibility, tag and layer.
 * TemplateFiles sorts each element's settings by Rank, and TemplateBuilder then hands them one by
 * one to Apply, which changes the element directly. The steps build on each other through the
 * rectangle: Anchor decides which axes stretch, Size may end a stretch, and Margins acts on the
 * axes that still do.
 */
namespace KestroGames.Engine;

/// <summary>The settings that belong to an element itself and its rectangle, whatever components it has.</summary>
static class RectSettings
{
    /// <summary>
    /// The order carries rules. A named anchor also sets the pivot, so a written pivot has to
    /// follow it; Size needs anchors and pivot to end a stretch; Margins needs to know which axes
    /// stretch after that.
    /// </summary>
    static readonly string[] order =
        ["name", "id", "class", "role", "anchor", "pivot", "size", "margins", "at", "scale", "rotation", "grow", "free", "alpha", "active", "tag", "layer"];

    /// <summary>
    /// Shares of the parent from 0 to 1, with y growing upwards, so "top" has y = 1. They serve as
    /// anchors and as pivots.
    /// </summary>
    static readonly Dictionary<string, Vector2> points = new()
    {
        ["center"] = new(0.5f), ["left"] = new(0, 0.5f), ["right"] = new(1, 0.5f), ["top"] = new(0.5f, 1), ["bottom"] = new(0.5f, 0),
        ["topleft"] = new(0, 1), ["topright"] = new(1, 1), ["bottomleft"] = new(0, 0), ["bottomright"] = new(1, 0),
    };

    /// <summary>Anchors come before sizes, and both before positions, however they are written; components' own settings follow.</summary>
    public static int Rank(string setting) => Array.IndexOf(order, setting) is var rank and >= 0 ? rank : order.Length;

    /// <summary>False when the setting is none of these.</summary>
    public static bool Apply(SceneObject o, in Given given, TemplateErrors errors)
    {
        // The result tells only whether the name is known here. A value that cannot be read is
        // reported and still gives true, or the caller would go on to look for a component member
        // of that name.
        var rect = o.Rect;
        string value = given.Value;
        try
        {
            switch (given.Name)
            {
                case "anchor": Anchor(rect, given, errors); break;
                case "pivot": rect.Pivot = points.TryGetValue(value, out var point) ? point : Pair(value); break;
                case "size": Size(rect, value); break;
                case "margins": Margins(rect, value); break;
                case "at": rect.AnchoredPosition = Pair(value); break;
                case "scale": rect.LocalScale = new(Pair(value), 1); break;
                case "rotation": rect.LocalAngles = new(0, 0, ValueReader.Number(value)); break;
                case "grow": rect.Grow = ValueReader.Number(value); break;
                case "free": rect.Free = bool.Parse(value); break;
                // Alpha belongs to a CanvasGroup, so an element without one gets it here.
                case "alpha": (o.Get<CanvasGroup>() ?? o.Add<CanvasGroup>()).Alpha = ValueReader.Number(value); break;
                case "active": o.Active = bool.Parse(value); break;
                case "tag": o.Tag = value; break;
                case "layer": o.Layer = value; break;
                default: return false;
            }
        }
        catch (FormatException)
        {
            errors.Add(given.Spot, $"\"{value}\" is no value for \"{given.Name}\"");
        }
        return true;
    }

    static Vector2 Pair(string value) => new(ValueReader.Numbers(value, 2));

    static void Anchor(RectTransform rect, in Given given, TemplateErrors errors)
    {
        if (points.TryGetValue(given.Value, out var point))
        {
            // A named point is also the pivot, so "topright" puts the element's own top right
            // corner at that of the parent.
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = point;
            return;
        }
        float[] sides;
        if (given.Value == "fill") sides = [0, 0, 1, 1];
        else if (given.Value.Contains(' ')) sides = ValueReader.Numbers(given.Value, 4);
        else
        {
            errors.Add(given.Spot, $"\"{given.Value}\" is no anchor", given.Value, points.Keys.Append("fill"));
            return;
        }
        rect.AnchorMin = new(sides[0], sides[1]);
        rect.AnchorMax = new(sides[2], sides[3]);
        // On a stretching axis the size counts as an addition to the span between the anchors, so
        // an earlier size must go or the element would stick out. With "0 0 1 0" only x stretches,
        // and the height is kept.
        for (int axis = 0; axis < 2; axis++)
            if (Stretches(rect, axis)) Want(rect, axis, 0, 0);
    }

    /// <summary>Width and height; "*" as measured. A given length ends a stretch along its axis.</summary>
    static void Size(RectTransform rect, string value)
    {
        string[] words = value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Apply catches this and reports the value.
        if (words.Length is not (1 or 2)) throw new FormatException();
        for (int axis = 0; axis < 2; axis++)
        {
            string word = words[words.Length == 1 ? 0 : axis];
            if (word == "*")
            {
                // On a stretching axis "*" changes nothing, as the anchors give the length there.
                if (!Stretches(rect, axis)) Want(rect, axis, RectTransform.Measured, rect.SizeDelta[axis]);
                continue;
            }
            float length = ValueReader.Number(word);
            if (Stretches(rect, axis))
            {
                // Both anchors move to where the pivot lies between them: from 0 and 1 with a
                // pivot of 0.25, both become 0.25. So "fill" with size "300 *" is 300 wide and
                // keeps stretching in height.
                float middle = float.Lerp(rect.AnchorMin[axis], rect.AnchorMax[axis], rect.Pivot[axis]);
                rect.AnchorMin = With(rect.AnchorMin, axis, middle);
                rect.AnchorMax = With(rect.AnchorMax, axis, middle);
            }
            Want(rect, axis, length, length);
        }
    }

    /// <summary>Left, top, right, bottom; or sides and heights; or one for all.</summary>
    static void Margins(RectTransform rect, string value)
    {
        bool isPair = value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length == 2;
        float[] n = ValueReader.Numbers(value, isPair ? 2 : 4);
        // "10 20" becomes 10 20 10 20: left and right 10, top and bottom 20.
        if (isPair) n = [.. n, .. n];
        // With both anchors in one point no axis could take margins, so the element is made to
        // fill its parent. If one axis stretches, the other keeps its place and size.
        if (rect.AnchorMin == rect.AnchorMax)
        {
            rect.AnchorMin = Vector2.Zero;
            rect.AnchorMax = Vector2.One;
        }
        var low = rect.OffsetMin;
        var high = rect.OffsetMax;
        if (Stretches(rect, 0))
        {
            // Offsets run from the anchors towards the right and up, so the margins on the right
            // and at the top turn negative to point inwards.
            low.X = n[0];
            high.X = -n[2];
        }
        if (Stretches(rect, 1))
        {
            low.Y = n[3];
            high.Y = -n[1];
        }
        rect.OffsetMin = low;
        rect.OffsetMax = high;
    }

    static bool Stretches(RectTransform rect, int axis) => rect.AnchorMin[axis] != rect.AnchorMax[axis];

    static void Want(RectTransform rect, int axis, float wanted, float length)
    {
        rect.SizeDelta = With(rect.SizeDelta, axis, length);
        rect.WantedSize = With(rect.WantedSize, axis, wanted);
    }

    /// <summary>
    /// Changes the parameter's copy and returns it; the caller has to assign the result to the
    /// property for it to count.
    /// </summary>
    static Vector2 With(Vector2 vector, int axis, float value)
    {
        vector[axis] = value;
        return vector;
    }
}
