namespace KestroGames.Varnquist.Models;

/// <summary>A slot of an area; slots count from 1.</summary>
public readonly record struct ItemPosition(DragDropArea Area, int Index);
