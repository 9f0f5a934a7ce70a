namespace KestroGames.Varnquist.View.Screens;

// Eggs hatch one at a time when their tab is chosen: the popup, the pet's flight into its cubbyhole, and only then the new model.
partial class PetsScreen
{
    const float FlightSpeed = 15, FlightSize = 180, UprightFlightSize = 300;

    /// <summary>On the signs, in the order of the elements; seen while an egg waits there.</summary>
    [Bound] List<SceneObject> tabEggs = null!;

    /// <summary>While there is one, the screen follows no change.</summary>
    Hatch? hatch;

    sealed class Hatch(Pet pet)
    {
        public Pet Pet => pet;
        public FlyingImage? FlyingPet { get; set; }
        public bool IsPopupClosed { get; set; }
        public bool IsAnswered { get; set; }

        /// <summary>A popup that an error has pushed aside closes without a flight.</summary>
        public bool IsOver => IsPopupClosed && IsAnswered && FlyingPet == null;
    }

    public override void OnCloseScreen()
    {
        hatch?.FlyingPet?.Object.Active = false;
        hatch = null;
    }

    void TryUnlockNewPet()
    {
        if (hatch != null || Pets.GetPetsWithEgg(currentTab) is not [var (pet, egg), ..]) return;
        var begun = hatch = new Hatch(pet);
        new OpenElementUnlockScreenCommand(egg, _ => Fly(begun), () => begun.IsPopupClosed = true, () => begun.IsAnswered = true).Execute();
        Run(AwaitEnd(begun));
    }

    void Fly(Hatch begun)
    {
        if (hatch != begun) return;
        var home = FindPetPresenter(begun.Pet.ID);
        begun.FlyingPet = FlyingImageManager.Create(home.Rect.Position, FlightSpeed, ScreenManager.IsPortrait ? UprightFlightSize : FlightSize, Land);
        MonsterSprites.LoadMediumPet(begun.FlyingPet?.Image, begun.Pet.MonsterID());

        void Land()
        {
            begun.FlyingPet = null;
            home.ScaleEffectAnimationRoutine();
        }
    }

    IEnumerable<Wait> AwaitEnd(Hatch begun)
    {
        yield return Wait.Until(() => hatch != begun || begun.IsOver);
        if (hatch != begun) yield break;
        hatch = null;
        OnOwnPetsModelChanged();
        // An egg that the server has kept waits until its tab is chosen again.
        if (!begun.Pet.HasEgg) Choose(begun.Pet);
    }

    void UpdateTabBlinking()
    {
        foreach (var element in PetViewExtensions.Elements) tabEggs[(int)element].Active = Pets.GetPetsWithEgg(element).Exists(waiting => !waiting.Pet.IsOwned);
    }

    void PulseTabs()
    {
        float glow = 1 - MathF.Abs(2 * (float)(Time.Now % 1) - 1);
        for (int tab = 0; tab < tabController.TabCount; tab++)
        {
            var resting = Color.Lerp(TabController.InActiveTabTextColor, TabController.HighlightedColor, tabEggs[tab].Active ? glow : 0);
            tabController.SetTabTextColor(tab, tab == (int)currentTab ? TabController.ActiveTabTextColor : resting);
        }
    }
}
