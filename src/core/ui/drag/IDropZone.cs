namespace KestroGames.Core.UI;

/// <summary>Takes elements that are dropped on it.</summary>
public interface IDropZone
{
    /// <summary>False leaves the element where it was.</summary>
    bool TryToPlace(RectTransform element);

    /// <summary>Something rests over the zone. True makes the zone the target of this drag.</summary>
    bool OnHover(Draggable draggable, Vector3 position);
}
