/*
 * Draws one cell of the pet grid. SetPetData stores the pet and redraws the cell from it, so it
 * must run again after each change of the model; a click later reports the stored pet through the
 * EventBus, if it is owned. ScaleEffectAnimationRoutine gives the cell its owned look ahead of the
 * model and bounces the picture through Land. Pointer events only touch the highlight and the
 * cursor.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One pet's cubbyhole: the pet with its level and today's fruit; pale if it was only seen, a silhouette if not even that.</summary>
public sealed class PetPresenter : Component
{
    /// <summary>So many of each element are known from the start.</summary>
    public const int AlwaysSeen = 3;

    public static readonly Color Pale = new(0.7f, 0.7f, 0.7f, 0.6f);

    const float LandingSeconds = 0.4f, SilhouetteAlpha = 0.45f;

    static readonly Color colorFree = new(0, 0, 0, 0.4f);
    /// <summary>
    /// Scale over the share of LandingSeconds that has passed: it overshoots to 1.25, dips to 0.94
    /// and ends at the resting size 1.
    /// </summary>
    static readonly Curve landing = new((0, 0.7f), (0.4f, 1.25f), (0.7f, 0.94f), (1, 1));

    [Bound] Image backgroundImage = null!;
    [Bound] HighlightedImage petImage = null!;
    [Bound] Image ledgeImage = null!;
    [Bound] KestroText levelText = null!;
    [Bound] SceneObject reservedSign = null!;
    [Bound] SceneObject eggImage = null!;
    [Bound] SceneObject selectedImage = null!;
    [Bound] SceneObject feedingState = null!;
    [Bound] List<Image> fruits = null!;

    Pet? pet;

    public bool Selected { get => selectedImage.Active; set => selectedImage.Active = value; }
    public Slot PetSlot => field ??= Get<Slot>()!;
    public ToolTip ToolTip => field ??= Get<ToolTip>()!;

    /// <param name="dungeonLevel">Wild pets beaten in its habitat.</param>
    public void SetPetData(Pet shown, int dungeonLevel, int fruitsMax)
    {
        pet = shown;
        PetSlot.SlotNumber = pet.ID;
        backgroundImage.Picture = pet.Type.Furniture("cubby");
        ledgeImage.Picture = pet.Type.Furniture("ledge");
        ledgeImage.Object.Active = pet.IsOwned;
        reservedSign.Active = !pet.IsOwned;
        eggImage.Active = pet.HasEgg;
        levelText.Text = PetsLocaHelper.PetText(pet);
        levelText.Color = pet.Status >= fruitsMax ? ColorProvider.FontColors.Grey : Color.White;

        // The remainder is the pet's place within its element, from 0. With twenty to an element,
        // pet 23 has place 2 and is found even at dungeonLevel 0, because 2 is below AlwaysSeen;
        // pet 24 has place 3 and needs dungeonLevel 4, unless it is owned or has an egg.
        bool isFound = pet.IsOwned || pet.HasEgg || (pet.ID - 1) % Pet.PetsPerElement < Math.Max(dungeonLevel, AlwaysSeen);
        if (isFound) MonsterSprites.LoadMediumPet(petImage, pet.MonsterID());
        else petImage.Picture = "boarding/silhouette";
        petImage.Color = pet.IsOwned ? Color.White : isFound ? Pale : HabitatColor(pet.Type).WithAlpha(SilhouetteAlpha);
        ToolTip.GetText = isFound ? pet.Description : pet.Hint;
        ShowMeals(pet, fruitsMax);
    }

    /// <summary>The bounce of a pet that has just flown in.</summary>
    public void ScaleEffectAnimationRoutine()
    {
        // SetPetData is not called again until the hatching ends, so the white of an owned pet is
        // set by hand.
        petImage.Color = Color.White;
        eggImage.Active = false;
        if (Running) Run(Land());
    }

    protected override void OnWake()
    {
        PetSlot.OnPointerClick += (_, _) =>
        {
            if (pet is { IsOwned: true }) EventBus.Instance.OnPetChanged(pet);
        };
        PetSlot.OnPointerEnter += (_, _) => Highlight(true);
        PetSlot.OnPointerExit += (_, _) => Highlight(false);
    }

    /// <summary>
    /// Disabling can cut the bounce short and would leave the picture at an odd size.
    /// </summary>
    protected override void OnDisabled() => petImage.Rect.LocalScale = Vector3.One;

    void Highlight(bool isOn)
    {
        petImage.Highlighted = isOn;
        if (DraggedItem.Current != null) return;
        if (isOn) CursorManager.SetHand();
        else CursorManager.SetDefault();
    }

    void ShowMeals(Pet eater, int fruitsMax)
    {
        feedingState.Active = eater is { IsOwned: true, Status: > 0 };
        if (!feedingState.Active) return;
        for (int i = 0; i < fruits.Count; i++)
        {
            ItemSprites.LoadItem(fruits[i], eater.Type.Fruit());
            // With Status 2 and fruitsMax 3, fruits 0 and 1 are white, 2 is dark and the rest are
            // hidden.
            fruits[i].Color = i < eater.Status ? Color.White : colorFree;
            fruits[i].Object.Active = i < fruitsMax;
        }
    }

    IEnumerable<Wait> Land()
    {
        foreach (float elapsed in Frames.During(LandingSeconds))
        {
            petImage.Rect.LocalScale = new(landing.At(elapsed / LandingSeconds));
            yield return Wait.Frame;
        }
        // The last frame may fall just before the curve's end.
        petImage.Rect.LocalScale = Vector3.One;
    }

    static Color HabitatColor(PetType element) => element switch
    {
        PetType.Shadow => ColorProvider.ShadowHabitat,
        PetType.Light => ColorProvider.LightHabitat,
        PetType.Earth => ColorProvider.EarthHabitat,
        PetType.Fire => ColorProvider.FireHabitat,
        _ => ColorProvider.WaterHabitat,
    };
}
