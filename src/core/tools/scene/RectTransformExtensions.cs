/*
 * Places rectangles by writing their anchors, offsets, pivot and anchored position. Paddings live
 * in the offsets: left and bottom in OffsetMin as they are, right and top in OffsetMax with the
 * sign turned. The SetAnchors overloads end in the one with two vectors, which clears paddings
 * through SetPadding. The methods that look up a position move the rectangle for a moment, read
 * the result and put the old values back, so they write to it although they only answer a
 * question.
 */
namespace KestroGames.Core.Tools;

/// <summary>Short forms for placing rectangles. Paddings are distances from the anchors, inwards.</summary>
public static class RectTransformExtensions
{
    static readonly Vector2 center = new(0.5f);

    public static void AnchorAtCenter(this RectTransform rt) => rt.AnchorMin = rt.AnchorMax = rt.Pivot = center;

    public static void SetAnchors(this RectTransform rt, Vector2 min, Vector2 max, bool clearPadding = false)
    {
        rt.AnchorMin = min;
        rt.AnchorMax = max;
        // Comes after both anchors, since the paddings are measured from them.
        if (clearPadding) rt.SetPadding(0, 0, 0, 0);
    }

    public static void SetAnchors(this RectTransform rt, float minX, float minY, float maxX, float maxY, bool clearPadding = false) =>
        rt.SetAnchors(new Vector2(minX, minY), new Vector2(maxX, maxY), clearPadding);

    /// <param name="anchors">Minimum x and y, maximum x and y.</param>
    public static void SetAnchors(this RectTransform rt, Vector4 anchors, bool clearPadding = false) =>
        rt.SetAnchors(new(anchors.X, anchors.Y), new(anchors.Z, anchors.W), clearPadding);

    public static void SetAnchorMaxX(this RectTransform rt, float value, bool clearPadding = false)
    {
        rt.AnchorMax = rt.AnchorMax with { X = value };
        // Only the right padding is cleared, because no other side's anchor was moved.
        if (clearPadding) rt.SetRightPadding(0);
    }

    public static void SetPadding(this RectTransform rt, float left, float top, float right, float bottom)
    {
        // The sides are regrouped from the parameter order into corners: SetPadding(10, 20, 30,
        // 40) gives OffsetMin (10, 40) and OffsetMax (-30, -20).
        rt.OffsetMin = new(left, bottom);
        rt.OffsetMax = new(-right, -top);
    }

    public static float GetLeftPadding(this RectTransform rt) => rt.OffsetMin.X;
    public static float GetBottomPadding(this RectTransform rt) => rt.OffsetMin.Y;
    /// <summary>
    /// Turns the sign back, so an OffsetMax.X of -30 reads as a padding of 30.
    /// </summary>
    public static float GetRightPadding(this RectTransform rt) => -rt.OffsetMax.X;
    public static float GetTopPadding(this RectTransform rt) => -rt.OffsetMax.Y;
    public static void SetLeftPadding(this RectTransform rt, float value) => rt.OffsetMin = rt.OffsetMin with { X = value };
    public static void SetBottomPadding(this RectTransform rt, float value) => rt.OffsetMin = rt.OffsetMin with { Y = value };
    public static void SetRightPadding(this RectTransform rt, float value) => rt.OffsetMax = rt.OffsetMax with { X = -value };
    public static void SetTopPadding(this RectTransform rt, float value) => rt.OffsetMax = rt.OffsetMax with { Y = -value };

    public static void SetX(this RectTransform rt, float value) => rt.AnchoredPosition = rt.AnchoredPosition with { X = value };
    public static void SetY(this RectTransform rt, float value) => rt.AnchoredPosition = rt.AnchoredPosition with { Y = value };
    public static void AddX(this RectTransform rt, float value) => rt.AnchoredPosition += new Vector2(value, 0);
    public static void AddY(this RectTransform rt, float value) => rt.AnchoredPosition += new Vector2(0, value);
    /// <summary>
    /// Writes SizeDelta and not the size itself; SetSize is the one to use where the anchors must
    /// not matter.
    /// </summary>
    public static void SetWidth(this RectTransform rt, float value) => rt.SizeDelta = rt.SizeDelta with { X = value };
    public static void SetHeight(this RectTransform rt, float value) => rt.SizeDelta = rt.SizeDelta with { Y = value };

    /// <summary>A square, whatever the anchors.</summary>
    public static void SetSize(this RectTransform rt, float size) => rt.SetSize(new Vector2(size));

    /// <summary>Fills the parent.</summary>
    public static void Stretch(this RectTransform rt) => rt.SetAnchors(Vector2.Zero, Vector2.One, clearPadding: true);
    public static void StretchRight(this RectTransform rt) => rt.Stretch();
    /// <summary>
    /// Both anchors lie at y = 1 and the paddings are zero, so the result spans the parent's width
    /// but has no height until one is set.
    /// </summary>
    public static void StretchAtTop(this RectTransform rt) => rt.SetAnchors(Vector2.UnitY, Vector2.One, clearPadding: true);

    /// <summary>Where another of its points lies than the pivot.</summary>
    public static Vector3 GetWorldPositionWithPivotOffset(this RectTransform rt, Vector2 otherPivot)
    {
        // Pivot and anchored position are both noted before MovePivot, so that both can be put
        // back.
        var pivot = rt.Pivot;
        var kept = rt.AnchoredPosition;
        rt.MovePivot(otherPivot);
        // Must be read while the pivot is moved, as it is then the place of the other point.
        var position = rt.Position;
        rt.Pivot = pivot;
        // Written after the pivot, so that whatever restoring the pivot does to the position is
        // overwritten.
        rt.AnchoredPosition = kept;
        return position;
    }

    /// <summary>
    /// Uses the same step as the lookup above, but here the new pivot stays.
    /// </summary>
    public static void SetPivotWithoutChangingPosition(this RectTransform rt, Vector2 pivot) => rt.MovePivot(pivot);

    /// <summary>The anchored position at which the pivot lies there.</summary>
    public static Vector2 GetAnchoredPositionFromWorldPosition(this RectTransform rt, Vector3 worldPosition)
    {
        var kept = rt.AnchoredPosition;
        float depth = rt.LocalPosition.Z;
        // Only x and y of the given point count; its Z is replaced by the depth read above.
        rt.Position = worldPosition with { Z = depth };
        var found = rt.AnchoredPosition;
        // The move served only to have the anchored position worked out.
        rt.AnchoredPosition = kept;
        return found;
    }

    /// <summary>The anchored position at which it covers the other's point at its own pivot.</summary>
    public static Vector2 GetAnchoredPositionFromOther(this RectTransform rt, RectTransform other) =>
        rt.GetAnchoredPositionFromWorldPosition(other.GetWorldPositionWithPivotOffset(rt.Pivot));
}
