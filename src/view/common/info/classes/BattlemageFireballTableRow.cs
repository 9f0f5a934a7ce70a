/*
 * Shows one damage figure with the icons of the classes it holds for. SetupRow can be called
 * again: it makes only the icons that are missing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The signs of some classes and the damage that they have to expect.</summary>
public sealed class BattlemageFireballTableRow : Component
{
    const float LargestIcon = 72;

    [Bound] KestroText expectedDamageText = null!;
    [Bound] RectTransform iconContainer = null!;
    [Bound] SceneObject divider = null!;

    readonly List<Image> images = [];

    public void SetupRow(IReadOnlyList<Class> classes, long expectedDamage, Image template)
    {
        expectedDamageText.Text = expectedDamage.ToNumberString();
        // Icons share the width evenly up to the limit: at a width of 240, six get 40 each, while
        // two would get 120 and are held to 72.
        float size = MathF.Min(iconContainer.Size.X / classes.Count, LargestIcon);
        for (int i = 0; i < classes.Count; i++)
        {
            if (i == images.Count) images.Add(Templates.Instantiate(template, iconContainer));
            images[i].Object.Active = true;
            images[i].Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(classes[i], large: false);
            images[i].Rect.SetSize(size);
            images[i].Rect.AnchoredPosition = new(size * i, 0);
        }
    }

    public void ShowDivider(bool show) => divider.Active = show;

    /// <summary>
    /// Sets MaxSize, the upper limit of the text's size.
    /// </summary>
    public void SetFontSize(float size) => expectedDamageText.MaxSize = size;
}
