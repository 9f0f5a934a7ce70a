namespace KestroGames.Varnquist.View.Components;

/// <summary>A companion or the doll in the sheet's window. What is dropped on the picture is put on.</summary>
public sealed class CompanionPortrait : Component
{
    CompanionType currentCompanion;

    /// <param name="type">None hides the picture.</param>
    public void Show(CompanionType type)
    {
        currentCompanion = type;
        Object.Active = type != CompanionType.None;
        if (!Object.Active) return;
        var slot = Get<Slot>()!;
        slot.GameModel = GameModelManager.CurrentGameModel;
        slot.Area = PlayerHelper.GetDragDropArea(type);
        // Whoever joined the hero while the sheet was open has no picture yet.
        if (ContentManager.GetContent<CompanionSprites>() != null) ShowPicture();
        else ContentManager.LoadContent(ContentIdentifierHelper.GetIdentifier(typeof(CompanionSprites)), ShowPicture);
    }

    void ShowPicture()
    {
        if (Destroyed || ContentManager.GetContent<CompanionSprites>() is not { } sprites) return;
        Get<Image>()!.Sprite = currentCompanion == CompanionType.Doll
            ? sprites.GetDoll()
            : sprites.GetCompanion(PlayerHelper.GetCompanionClass(currentCompanion));
    }
}
