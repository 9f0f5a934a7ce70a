/*
 * Draws a slot as filled or empty, and since DungeonBuffBar calls ShowBuff again on each redraw,
 * every call has to set whatever the state before may have left visible.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One slot for a blessing or a mishap, with how long it lasts.</summary>
public sealed class DungeonBuffComponent : Component
{
    static readonly Color EmptyColor = Color.White.WithAlpha(0.35f);

    [Bound] Image container = null!, icon = null!;
    [Bound] ToolTip toolTip = null!;
    [Bound] SceneObject durationBadge = null!;
    [Bound] KestroText durationText = null!;

    public RectTransform IconRect => icon.Rect;

    /// <param name="buff">One without a type leaves the slot empty.</param>
    public void ShowBuff(DotBuffSprites buffSprites, bool isBuff, DungeonBuff buff)
    {
        bool isFilled = buff.Type != DungeonBuffType.None;
        container.Sprite = isBuff ? buffSprites.EmptyBuffSlot : buffSprites.EmptyDebuffSlot;
        container.Color = isFilled ? Color.White : EmptyColor;
        icon.Object.Active = durationBadge.Active = toolTip.UseText = isFilled;
        toolTip.ToolTipTextID = isFilled ? DotLocaHelper.GetTooltipText(buff) : isBuff ? "dot_buff_tooltip" : "dot_debuff_tooltip";
        // The old sprite and duration may stay, as the icon and the badge were just turned off.
        if (!isFilled) return;
        icon.Sprite = buffSprites.GetBuffSprite(buff.Type);
        // Clears the scale that a landing or a pop in DungeonBuffBar may have left when it was
        // broken off.
        icon.Rect.LocalScale = Vector3.One;
        durationText.Text = buff.Duration.ToNumberString();
    }
}
