namespace KestroGames.Core.Models;

/// <summary>Marks what a list view can show.</summary>
public interface IListItem;
