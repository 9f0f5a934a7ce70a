namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells on an offer that it may bring an egg, or helps with a task.</summary>
public sealed class ExpeditionOptionInfoMarker : Component
{
    [Bound] Image infoIcon = null!;
    [Bound] ToolTip infoTooltip = null!;

    public void Setup(ExpeditionMarkerType type)
    {
        Object.Active = type != ExpeditionMarkerType.None;
        bool isEgg = type == ExpeditionMarkerType.Egg;
        infoIcon.Sprite = isEgg ? IconProvider.PetEgg : IconProvider.DailyIcon;
        infoTooltip.ToolTipTextID = isEgg ? "expeditions_info_egg" : "expeditions_info_daily";
    }
}
