namespace KestroGames.Varnquist.View.Components;

/// <summary>The barn of the good or of the evil, with its four animals to click at.</summary>
public sealed class StableAnimalOverlay : Component
{
    const float Startle = 0.06f, StartleSeconds = 0.4f;

    [Bound] Image nightImage = null!;
    [Bound] List<RectTransform> animals = null!;
    [Bound] List<SceneObject> spotlights = null!;
    [Bound] List<Image> animalEventOverlays = null!;

    public Sprite? DealerNightImage { get; set; }

    public RectTransform AnimalOf(int tier) => animals[tier - 1];

    public void OnAnimalClicked(int tier) => Object.GetAbove<StablesScreen>()!.SetMount(tier);

    /// <summary>The night lies behind the animals, which stand in the light of the lamps.</summary>
    public void ShowNight(bool isNight)
    {
        nightImage.Sprite = DealerNightImage;
        nightImage.Object.Active = isNight;
    }

    public void Highlight(int tier)
    {
        for (int i = 0; i < spotlights.Count; i++) spotlights[i].Active = i == tier - 1;
    }

    public void Rouse(int tier)
    {
        var animal = AnimalOf(tier);
        new Sequence().Append(animal.ScaleTo(1 + Startle, StartleSeconds / 2)).Append(animal.ScaleTo(1, StartleSeconds / 2)).SetTarget(animal);
    }

    /// <param name="hats">None on ordinary days.</param>
    public void SetEventOverlays(StableEventSprites? hats)
    {
        foreach (var (i, overlay) in animalEventOverlays.Index())
        {
            overlay.Sprite = hats?.AnimalOverlays.ElementAtOrDefault(i);
            overlay.Object.Active = overlay.Sprite != null;
        }
    }
}
