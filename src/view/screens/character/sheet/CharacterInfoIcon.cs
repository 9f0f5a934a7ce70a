namespace KestroGames.Varnquist.View.Components;

/// <summary>A picture with a number or a word, whose tool tip tells the rest.</summary>
public class CharacterInfoIcon : Component
{
    static readonly Color lockedTint = new(0.5f, 0.5f, 0.5f);

    [Bound] public Image Icon { get; set; } = null!;

    /// <summary>None where the picture says all.</summary>
    [Bound] public LocaText? Text { get; set; }

    /// <summary>The lock, on icons that are earned by level.</summary>
    [Bound] public Image? StatusIcon { get; set; }

    public Image? Background => Get<Image>();
    public KestroButton? Button => Get<KestroButton>();
    public ToolTip ToolTip => Get<ToolTip>()!;

    /// <summary>Shows a text that is not one of the language files.</summary>
    public void Write(string text) => Text?.ShowAsItIs(text);

    /// <summary>Gives the tool tip a finished header, and a text that is made when it opens.</summary>
    public void Explain(string header, Func<string> getText)
    {
        ToolTip.Type = ToolTipType.Header;
        ToolTip.UseTextHeader = true;
        ToolTip.HeaderTextID = header;
        ToolTip.GetText = getText;
        ToolTip.Enabled = true;
    }

    public void SetLocked(bool locked)
    {
        StatusIcon?.Object.Active = locked;
        Icon.Color = locked ? lockedTint : Color.White;
        Text?.SetAlpha(locked ? lockedTint.R : 1);
    }

    /// <summary>Shows a player's mount, on his own sheet with the time that is left. False if he has none.</summary>
    public bool TrySetCurrentMount(Player player, bool otherPlayerView)
    {
        if (otherPlayerView ? player.MountType == MountType.None : !player.HasMount)
        {
            ToolTip.Enabled = false;
            return false;
        }
        var attitude = CharacterHelper.GetAttitude(player.Character);
        Icon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetMountSprite(attitude, player.Mount - 1);
        Explain(CharacterLocaHelper.GetMountTooltipTitle(attitude, player.Mount), () => CharacterLocaHelper.GetMountTooltipText(player, otherPlayerView));
        Write(otherPlayerView ? "" : CharacterLocaHelper.GetMountDurationText(player));
        return true;
    }
}
