namespace KestroGames.Varnquist.View.Screens;

/// <summary>The plain dialog for confirmations and notices.</summary>
public sealed class DialogScreen : ADialogScreen<DialogScreenProperties>;
