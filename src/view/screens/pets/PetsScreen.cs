/*
 * Shows the pet grid and keeps one chosen pet and one open tab. OpenSubscreens adds the two side
 * screens in landscape, OnOpenScreen clears the choice, and OnAfterOpenedScreen fills the grid and
 * makes the first choice. Clicks, tabs, swipes and dragged fruit end in Choose, which sets
 * CurrentPet, and so redraws what shows it, and then turns the tab, which may start a hatching.
 * While hatch is set, model changes, pet clicks and fruit drags are ignored; the end of the
 * hatching redraws the grid.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The boarding house: twenty cubbyholes for each of the five elements. Beside it stand the chosen pet and its card.</summary>
public sealed partial class PetsScreen : AVQScreen<PetPortraitScreenProperties>
{
    public const string Ambient = "pets";

    const int PetCount = 100;
    /// <summary>
    /// ChosenSignDrop is used on both sides of zero, so the chosen sign hangs 32 below the others.
    /// </summary>
    const float SwipeWidth = 50, SlideInFrom = 2000, ChosenSignDrop = 16;

    [Bound] TabController tabController = null!;
    [Bound] PetPresenter petTemplate = null!;
    [Bound] KestroScrollRect petsScrollRect = null!;

    /// <summary>Upright, these stand in for the two screens beside it.</summary>
    [Bound] PetFruitsView? fruitView;
    [Bound] Image? crateImage;
    [Bound] PetCushion? cushion;

    /// <summary>By pet, built once.</summary>
    readonly List<PetPresenter> presenters = [];
    /// <summary>
    /// The ID of the pet chosen last, by element; CurrentPet writes it, OnTabClicked reads it and
    /// logout empties it.
    /// </summary>
    readonly Dictionary<PetType, int> lastSelected = [];

    PetStatsScreen? statsScreen;
    PetPortraitScreen? portraitScreen;
    PetType currentTab;

    public static PetFightHotkeyMode HotkeyMode { get; set; }

    public override ScreenType Type => ScreenType.Pets;
    public override NavigationSection NavigationSection => NavigationSection.Pets;
    public override string AmbientSound => Ambient;

    public override ContentIdentifier[] PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(PetUnlockSprites)), ContentManager.IdentifierHelper(typeof(PetMediumSprites)),
        ItemSprites.GetIdentifier(PetType.Shadow.Fruit()),
    ];

    public Pet? CurrentPet
    {
        get;
        private set
        {
            field = value;
            // Null clears the choice on screen but leaves the remembered pets, so a tab can still
            // return to them.
            if (value != null) lastSelected[value.Type] = value.ID;
            ShowCurrentPet();
        }
    }

    OwnPetsData Pets => GameModel.Pets.Own!;
    bool HasPets => Restrictions.HasPets(GameModel);

    public override void OpenSubscreens()
    {
        // In portrait both fields stay null, which is why later calls to them use the
        // null-conditional operator.
        if (!HasPets || ScreenManager.IsPortrait) return;
        statsScreen = OpenSubscreen(ScreenType.PetStats, Properties, ScreenPosition.Right) as PetStatsScreen;
        portraitScreen = OpenSubscreen(ScreenType.PetsPortraitScreen, Properties, ScreenPosition.Right) as PetPortraitScreen;
    }

    public override void RegisterEvents()
    {
        Follow(Pets, OnOwnPetsModelChanged);
        Follow(GameModel.Ressources, SetPortraitFruitInfo);
        EventBus.Instance.OnItemStartDragEvent += OnItemStartDrag;
        EventBus.Instance.OnPetChangedEvent += OnPetChanged;
        EventBus.Instance.OnFeatureUnlocksChangedEvent += OnOwnPetsModelChanged;
    }

    public override void UnregisterEvents()
    {
        EventBus.Instance.OnItemStartDragEvent -= OnItemStartDrag;
        EventBus.Instance.OnPetChangedEvent -= OnPetChanged;
        EventBus.Instance.OnFeatureUnlocksChangedEvent -= OnOwnPetsModelChanged;
    }

    public override void OnOpenScreen()
    {
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        petsScrollRect.OnEndDragCallback = OnSwipeEnded;
        CurrentPet = null;
        if (ScreenManager.IsPortrait) ShowOverlay(Properties.ShowPetAttackOverlay);
        foreach (var element in PetViewExtensions.Elements) tabController.TabButtons[(int)element].Get<ToolTip>()!.GetText = () => TabToolTip(element);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!HasPets) return;
        // The room is the ground of the two screens beside it.
        Rect.SiblingIndex = Subscreens.Append(this).Min(screen => screen.Rect.SiblingIndex);
        // Must come before the choice: once that starts a hatching, this call would return without
        // building the grid.
        OnOwnPetsModelChanged();
        // Tab is the element plus one: Fire, 4, gives element 3, and None, 0, gives -1, which
        // Math.Max lifts to 0, Shadow.
        if (Properties.Pet is { } pet) Choose(pet);
        else OnTabClicked((PetType)Math.Max(0, (int)Properties.Tab - 1));
        // If the choice above started no hatching, the screen turns to the element that
        // GetPetTypeWithEgg names, unless that is Shadow. SetTab leaves the chosen pet as it is.
        if (hatch == null && Pets.GetPetTypeWithEgg() is not PetType.Shadow and var withEgg) SetTab(withEgg);
    }

    public override void OnPlayerLogout() => lastSelected.Clear();

    public PetPresenter FindPetPresenter(int id) => presenters[id - 1];

    /// <summary>Turns to an element, and to the pet that was chosen there last.</summary>
    public void OnTabClicked(PetType element) =>
        Choose(lastSelected.TryGetValue(element, out int id) && Pets.GetPet(id) is { IsOwned: true } last ? last : Pets.GetFirstPet((int)element));

    protected override void OnUpdate()
    {
        if (Visible) PulseTabs();
        HandleInput();
    }

    void OnPetChanged(Pet pet)
    {
        if (hatch != null) return;
        // Tested before Choose makes the clicked pet the current one: in portrait, a click on the
        // pet already chosen opens its menu.
        if (pet == CurrentPet && ScreenManager.IsPortrait) new OpenPetContextMenuAction(pet).Execute();
        Choose(pet);
    }

    void Choose(Pet pet)
    {
        CurrentPet = pet;
        // SetTab ends in TryUnlockNewPet, so choosing a pet can start the next waiting egg of its
        // element.
        SetTab(pet.Type);
    }

    void SetTab(PetType element)
    {
        currentTab = element;
        tabController.Tab = (int)element;
        foreach (var (index, sign) in tabController.TabButtons.Index())
            sign.Rect.AnchoredPosition = sign.Rect.AnchoredPosition with { Y = index == (int)element ? -ChosenSignDrop : ChosenSignDrop };
        SetPortraitFruitInfo();
        TryUnlockNewPet();
    }

    void OnItemStartDrag(Item item)
    {
        if (hatch == null && item.IsFruit && PetHelper.GetPetTypeFromFruit(item) is var element && element != currentTab) OnTabClicked(element);
    }

    void OnSwipeEnded()
    {
        var content = petsScrollRect.Content;
        int count = PetViewExtensions.Elements.Count;
        float way = content.AnchoredPosition.X;
        if (MathF.Abs(way) <= SwipeWidth) return;
        // A way to the right goes back one element and a way to the left goes on, around the ends:
        // with five, 120 from element 0 gives (0 + 5 - 1) % 5 = 4, and -120 from element 4 gives
        // (4 + 5 + 1) % 5 = 0. Adding count keeps the sum from falling below zero.
        Choose(Pets.GetFirstPet(((int)currentTab + count - MathF.Sign(way)) % count));
        petsScrollRect.StopMovement();
        // After a swipe to the right the content is put at -2000, so the new pets start from the
        // left.
        content.AnchoredPosition = new(-MathF.Sign(way) * SlideInFrom, 0);
    }

    // ---- showing the model

    void OnOwnPetsModelChanged()
    {
        // A change during a hatching is dropped here; AwaitEnd clears hatch and calls this method
        // again.
        if (hatch != null || !HasPets) return;
        if (presenters.Count == 0) BuildGrid();
        foreach (var (index, presenter) in presenters.Index())
        {
            var pet = Pets.GetPet(index + 1);
            presenter.SetPetData(pet, new Habitat(Pets, pet.Type).Level, GameModel.Pets.MaxFruitFeedCount);
        }
        UpdateTabBlinking();
        ShowCurrentPet();
        SetPvPOpponent();
        SetPortraitFruitInfo();
    }

    void BuildGrid()
    {
        // Ascending order from 1 puts pet 1 at index 0, the rule that FindPetPresenter and each
        // index + 1 here rely on.
        for (int id = 1; id <= PetCount; id++)
        {
            var presenter = Templates.Instantiate(petTemplate, tabController.TabContent[(int)Pets.GetPet(id).Type].Rect);
            presenter.Object.Active = true;
            presenters.Add(presenter);
            // A swipe may begin on a pet.
            presenter.PetSlot.OnBeginDrag += (drag, _) => petsScrollRect.OnBeginDrag(drag);
            presenter.PetSlot.OnDrag += (drag, _) => petsScrollRect.OnDrag(drag);
            presenter.PetSlot.OnEndDrag += (drag, _) => petsScrollRect.OnEndDrag(drag);
        }
    }

    /// <summary>Shows it at once, so that fruit goes to the pet that is seen. Its stats follow with the server's answer.</summary>
    void ShowCurrentPet()
    {
        // Without a current pet the comparison is false for each presenter, so the old mark goes
        // out.
        foreach (var (index, presenter) in presenters.Index()) presenter.Selected = index + 1 == CurrentPet?.ID;
        if (CurrentPet is not { } pet) return;
        portraitScreen?.SetPet(pet);
        statsScreen?.SetPet(pet);
        cushion?.Show(pet);
        petsIconBar?.UpdateHabitat(pet);
        // One question goes at a time, so another pet may be waiting for its turn.
        PetsHelper.TryGetPet(Pets, pet.ID, answered =>
        {
            // An answer for a pet no longer chosen asks again, now for the current one; a matching
            // answer ends the round.
            if (Visible && answered != CurrentPet) ShowCurrentPet();
        }, out _);
    }

    void SetPortraitFruitInfo()
    {
        fruitView?.SetFruit(0, currentTab, GameModel);
        crateImage?.Picture = currentTab.Furniture("crate");
    }

    string TabToolTip(PetType element)
    {
        return string.Join('\n',
            Count("card_popup_petsseen", Math.Max(new Habitat(Pets, element).Level, PetPresenter.AlwaysSeen), Pet.PetsPerElement),
            Count("card_popup_petscaught", Math.Max(Pets.CaughtPets(element), PetPresenter.AlwaysSeen), Pet.PetsPerElement),
            Count("card_popup_petssum", Pets.PetCount, PetCount));

        static string Count(string textID, long count, int all) =>
            $"{LocaProvider.Localize(textID)}\n{LocaProvider.Localize("unit_create_button", $"{count}", $"{all}")}";
    }

    static void Forget() => HotkeyMode = PetFightHotkeyMode.None;
}
