/*
 * Turns the point of a hovering element into a cell, moves the later children one cell on, and
 * keeps that cell for the drop. OnHover must have accepted the element before TryToPlace can
 * succeed, and each placement uses the gap up. Children slide to their cells instead of jumping.
 */
namespace KestroGames.Core.UI;

/// <summary>A grid that opens a gap under whatever is held over it, and takes it there.</summary>
public class GridControlDropZone : GridControl, IDropZone
{
    const double SlideSeconds = 0.5;

    /// <summary>The free cell; -1 is none.</summary>
    int placeHolderPosition = -1;

    public bool AllowDrop { get; set; } = true;

    public bool OnHover(Draggable draggable, Vector3 position)
    {
        if (!AllowDrop || !Rect.ToLocal(Canvas.WorldToScreen(new(position.X, position.Y), Canvas.Of(Rect)?.Kind ?? CanvasKind.Camera), out var point))
            return false;
        var area = Rect.Rect;
        var fromCorner = new Vector2(point.X - area.X, area.Top - point.Y);
        // Half a cell is taken off so that rounding finds the nearest cell centre: with cells of
        // 100 and no offset or spacing, 170 becomes 1.2 and then column 1.
        var cell = (fromCorner - StartOffset - CellSize / 2) / (CellSize + Spacing);
        int column = Math.Clamp((int)MathF.Round(cell.X), 0, Math.Max(0, ActualCellCount.X - 1));
        int row = Math.Clamp((int)MathF.Round(cell.Y), 0, Math.Max(0, ActualCellCount.Y - 1));
        // The furthest place is the one just after the last child.
        int index = Math.Min(column + ActualCellCount.X * row, RectChildren.Count);
        // A gap here would push the fixed children from their places.
        if (index < FixedToBeginning.Count(f => f.Object.Active)) return false;
        placeHolderPosition = index;
        PositionAllAnimated(index);
        return true;
    }

    public bool TryToPlace(RectTransform element)
    {
        if (placeHolderPosition < 0) return false;
        int place = placeHolderPosition;
        placeHolderPosition = -1;
        element.SetParent(Rect);
        element.SiblingIndex = place;
        // The element slides on from where it was let go.
        var position = element.Position;
        UpdateChildren();
        // UpdateChildren sets new anchors and a new pivot, which can shift the element, so its
        // position is put back before the slide starts.
        element.Position = position;
        PositionChildAnimated(Math.Min(place, RectChildren.Count - 1));
        return true;
    }

    public void PositionAllAnimated(int skipIndex = -1)
    {
        if (GetActiveChildren() != RectChildren.Count) UpdateChildren();
        // Keeps one cell spare for the gap.
        if (CellCount.X * CellCount.Y < RectChildren.Count + 1) CalculateLayout(1);
        for (int k = 0; k < RectChildren.Count; k++) PositionChildAnimated(k, skipIndex >= 0 && k >= skipIndex ? 1 : 0);
    }

    public void PositionChildAnimated(int index, int positionOffset = 0)
    {
        if (ChildAt(index) is not { } child) return;
        // Ends an earlier slide first, so that two do not pull at the same child.
        Tween.CompleteAll(child);
        child.MoveAnchoredTo(GetPosition(index + positionOffset), SlideSeconds).SetTarget(child);
    }
}
