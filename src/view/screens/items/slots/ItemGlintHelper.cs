/*
 * Advances one offset each frame and writes it into a single glint material, so the light moves on
 * whichever picture wears it. Once it is past the picture and the pause is over, Begin hands the
 * material to a random gem. Callers must keep the instance between frames and pass the same glint
 * material, by which Begin finds the last wearer.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Now and then lets a light cross one of the gems among some slots.</summary>
public sealed class ItemGlintHelper
{
    const float Speed = 0.4f, BeforePicture = -0.25f, BehindPicture = 1.2f, ShortestPause = 5, LongestPause = 10;

    float glintOffset = BehindPicture;
    double nextGlintTime;

    /// <summary>Called once a frame.</summary>
    public static void UpdateGlint(ref ItemGlintHelper? instance, IReadOnlyList<Slot> slots, Material itemGlintMaterial, Material defaultUIMaterial)
    {
        instance ??= new();
        if (slots.Count == 0) return;
        instance.glintOffset += Speed * Time.SmoothDelta;
        if (instance.glintOffset > BehindPicture && Time.Now > instance.nextGlintTime) instance.Begin(slots, itemGlintMaterial, defaultUIMaterial);
        GlintHelper.UpdateGlintByPercentage(itemGlintMaterial, instance.glintOffset, locationFactor: 1, locationOffset: 0);
    }

    void Begin(IReadOnlyList<Slot> slots, Material glint, Material plain)
    {
        // The pause counts from the start of a crossing, which takes (1.2 + 0.25) / 0.4, about 3.6
        // seconds; so 1.4 to 6.4 seconds pass without light.
        nextGlintTime = Time.Now + Rand.Shared.Range(ShortestPause, LongestPause);
        glintOffset = BeforePicture;
        List<Image> gems = [];
        foreach (var slot in slots)
        {
            if (slot.DragItem?.DraggableItemView.Image is not { } picture) continue;
            if (picture.Material == glint) picture.Material = plain;
            if (slot.Item?.Type == ItemType.Gem) gems.Add(picture);
        }
        if (gems.Count > 0) gems[Rand.Shared.Range(0, gems.Count)].Material = glint;
    }
}
