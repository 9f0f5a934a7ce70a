namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells a part of the story in pictures, once. No part is drawn yet, so it never runs.</summary>
public sealed class OpenComicCommand(ComicType comicType, bool debugOpen) : AUIAction
{
    public ComicType ComicType { get; } = comicType;
    public bool DebugOpen { get; } = debugOpen;

    public override bool CanExecute => false;

    [TownDialog(TownDialogType.Tutorial)]
    static ACommand OfferInTown(GameModel model) => new OpenComicCommand(ComicType.HeroBoard, debugOpen: false);

    protected override void DoExecute() { }
}
