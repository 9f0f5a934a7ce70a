/*
 * Lets the leader pick the guild's pet from cards that are sorted by habitat, one tab for each.
 * Tabs and swipes both end in ShowHabitat, which deals the candidates out to a fixed set of cards.
 * A card calls Choose, which sends the command and closes the dialog when the answer is there.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The leader's pets that can stand for the guild, by habitat. A swipe turns to the next habitat.</summary>
public sealed class GuildPetSelectDialog : AGuildScreen<NullScreenProperties>
{
    const float Swipe = 50;

    [Bound] TabController tabController = null!;
    [Bound] KestroScrollRect petsScrollRect = null!;
    [Bound] List<GuildPetView> cards = [];
    [Bound] SceneObject noPetText = null!;

    public override ScreenType Type => ScreenType.GuildPetSelect;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PetMediumSprites))];
    public override ACommand? AfterCloseClickedAction => BackToTab(ScreenType.GuildUpgrades);

    public override void OnOpenScreen()
    {
        // Put in place before ShowHabitat, because a card loads its picture as soon as it gets a
        // PetID.
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        petsScrollRect.OnEndDragCallback = OnDragEnded;
        ShowHabitat((int)PetType.Shadow);
    }

    public void ShowHabitat(int habitat)
    {
        tabController.Tab = habitat;
        // Without own pets the list is empty, which hides all cards and shows the text instead.
        var pets = GameModel.Pets.Own?.GetGuildPetCandidates((PetType)habitat) ?? [];
        noPetText.Active = pets.Count == 0;
        foreach (var (index, card) in cards.Index())
        {
            card.Object.Active = index < pets.Count;
            if (index < pets.Count) card.PetID = pets[index].ID;
        }
        // Stopped first, or the swing of the last drag would carry the content away from its start
        // again.
        petsScrollRect.StopMovement();
        petsScrollRect.Content.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>One choice at a time: all cards wait for its answer.</summary>
    public void Choose(int petID) => Send(tabController.TabButtons[tabController.Tab], new SetGuildPetCommand(petID, null), _ => CloseDialog());

    void OnDragEnded()
    {
        // Read before ShowHabitat, which puts the content back to zero.
        float x = petsScrollRect.Content.AnchoredPosition.X;
        if (Math.Abs(x) <= Swipe) return;
        // Content dragged left has a negative x and leads to the next tab: -80 on tab 1 gives 2,
        // and 80 gives 0. On tab 0 a drag of 80 gives -1, which Wrap turns into the last tab.
        ShowHabitat((tabController.Tab - Math.Sign(x)).Wrap(tabController.TabButtons.Count));
        // The next habitat slides in from the other side.
        petsScrollRect.Content.AnchoredPosition = new(-Math.Sign(x) * petsScrollRect.Viewport.Size.X, 0);
    }
}
