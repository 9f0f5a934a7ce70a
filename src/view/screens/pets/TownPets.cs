/*
 * Shows the highest pet of each element in town. SetupPets picks the pictures and makes a new one
 * transparent; OnUpdate then fades it in and rocks the visible ones. OnStateUpdate sets the lock
 * that SetupPets reads, so while locked the pictures stay as they are.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Beside the pets' house: the best pet of each element, rocking gently.</summary>
public sealed class TownPets : Component, ITownFeature
{
    const int FirstMonster = 799;
    const float FadeInSpeed = 2, RockingSpeed = 4, OutOfStep = 10;

    /// <summary>One for each element, in their order.</summary>
    [Bound] List<Image> petImages = [];

    bool locked;

    public void OnStateUpdate(ANavigationButtonData data) => locked = data.ButtonState.HasFlag(NavigationButtonState.Locked);

    public void SetupPets(GameModel gameModel, PetSmallSprites? petSmallSprites, Color tintColor)
    {
        if (locked) return;
        if (petSmallSprites != null) PetSmallSprites.SmallInstance = petSmallSprites;
        for (int i = 0; i < petImages.Count; i++)
        {
            var image = petImages[i];
            // The alpha is kept, so a fade under way goes on.
            image.Color = tintColor.WithAlpha(image.Color.A);
            // Without own pets, -1 hides the image.
            int highest = gameModel.Pets.Own?.GetHighestPetId((PetType)i) ?? -1;
            image.Object.Active = highest >= 0;
            // A picture is kept if its name ends in the wanted monster number, such as 804 for
            // highest 5, so that it does not fade in anew.
            if (highest < 0 || (image.Sprite is { } shown
                && shown.Name.HasSuffix((highest + FirstMonster).ToString(CultureInfo.InvariantCulture)))) continue;
            image.Sprite = petSmallSprites?.GetPet(highest + FirstMonster);
            image.SetAlpha(0);
        }
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < petImages.Count; i++)
        {
            if (petImages[i] is not { Object.Active: true } image) continue;
            if (image.Color.A < 1) image.SetAlpha(MathF.Min(1, image.Color.A + FadeInSpeed * Time.Delta));
            image.Rect.LocalAngles = new(0, 0, (float)Math.Sin(RockingSpeed * Time.Now + OutOfStep * i));
        }
    }
}
