namespace KestroGames.Varnquist.View.Components;

public static class PlayerActionExtensions
{
    /// <summary>What a stored character is doing; none when it is idle.</summary>
    public static Sprite? GetIcon(this PlayerAction action, float secondsleft) => action switch
    {
        PlayerAction.Adventure or PlayerAction.ExpeditionHalfTimeWait => IconProvider.ExpeditionsIcon,
        PlayerAction.ExpeditionEndWait when secondsleft > 0 => IconProvider.ExpeditionsIcon,
        PlayerAction.Cityguard => IconProvider.CityGuardIcon,
        _ => null,
    };
}
