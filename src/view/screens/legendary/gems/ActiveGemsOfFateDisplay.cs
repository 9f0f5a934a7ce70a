/*
 * Fills the sockets with the kept gems, and makes the eyes glow while the pointer is on a usable
 * info button. UpdateGemsOfFate sets the sockets and decides whether the button can be used, which
 * Glow is then told on entering. HighlightSelectedGemOfFate updates first and then returns the
 * animation, which the caller has to run.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The sockets of the gems of fate that the player has kept, around the number of the room.</summary>
public sealed class ActiveGemsOfFateDisplay : Component
{
    const float HighlightSeconds = 0.275f;
    static readonly Vector3 Overshoot = new(1.2f, 1.2f, 1);

    [Bound] Image mainImage = null!;
    [Bound] Image[] gemsOfFate = [];
    [Bound] KestroButton gemOfFateInfoButton = null!;
    [Bound] SceneObject[] eyeGlow = [];
    [Bound] KestroText room = null!;

    static DotGemOfFateSprites Sprites => ContentManager.GetContent<DotGemOfFateSprites>()!;

    public void SetSprite(Sprite? sprite)
    {
        mainImage.Sprite = sprite;
        mainImage.SetNativeSize();
    }

    public void SetRoomCounter(int current, int total) => DotTools.SetRoomCounter(room, current, total);

    public void UpdateGemsOfFate(GemOfFateData[] gems)
    {
        // The first entry decides alone, so gems must be filled from the front.
        gemOfFateInfoButton.Interactable = gems.FirstOrDefault().Type != DungeonGemOfFate.None;
        for (int i = 0; i < gemsOfFate.Length; i++)
        {
            var type = gems.ElementAtOrDefault(i).Type;
            gemsOfFate[i].Sprite = Sprites.GetGemOfFateSprites(type);
            // Undoes a scale that a broken-off highlight may have left behind.
            gemsOfFate[i].Rect.LocalScale = Vector3.One;
            gemsOfFate[i].Object.Active = type != DungeonGemOfFate.None;
        }
    }

    /// <summary>Lets the newest gem grow into its socket.</summary>
    public IEnumerable<Wait> HighlightSelectedGemOfFate(GemOfFateData[] gems)
    {
        int kept = gems.TakeWhile(gem => gem.Type != DungeonGemOfFate.None).Count();
        UpdateGemsOfFate(gems);
        // Three kept gems give index 2. The clamp turns the -1 of no gems into 0, and holds a
        // surplus at the last socket.
        return DotAnimations.Scale(gemsOfFate[Math.Clamp(kept - 1, 0, gemsOfFate.Length - 1)].Rect, Vector3.Zero, Overshoot, Vector3.One, HighlightSeconds);
    }

    protected override void OnWake()
    {
        gemOfFateInfoButton.OnEnterAction = () => Glow(gemOfFateInfoButton.Interactable);
        gemOfFateInfoButton.OnExitAction = () => Glow(false);
    }

    /// <summary>
    /// Puts the glow out even if the pointer never leaves the button before it vanishes.
    /// </summary>
    protected override void OnDisabled() => Glow(false);

    void Glow(bool isOn)
    {
        foreach (var glow in eyeGlow) glow.Active = isOn;
    }
}
