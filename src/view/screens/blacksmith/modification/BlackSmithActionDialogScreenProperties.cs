namespace KestroGames.Varnquist.View.Screens;

/// <param name="Item">The item that is to get another look.</param>
public sealed record BlackSmithActionDialogScreenProperties(Item Item, Action<ItemIdentifier> OnNewLookSelectedAction) : IScreenProperties;
