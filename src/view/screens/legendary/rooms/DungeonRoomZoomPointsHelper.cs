/*
 * Gives the points a camera heads for in a room, read from the current theme's data at each call
 * and scaled to the layout. SetZoom picks from them a target and a fade for either side of a
 * swipe. Three named steps come first, then steps with a monster, then those with a boss, and the
 * room's category settles the rest. Where both sides share a target, as in the hole, either swipe
 * leads the same way.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Where the camera heads in a room of the present theme and layout.</summary>
public static class DungeonRoomZoomPointsHelper
{
    /// <summary>
    /// Zero stays zero at any scale, so this point needs no factor.
    /// </summary>
    public static Vector2 Center => Vector2.Zero;
    public static Vector2 PassageZoomPoint => DungeonInfo.PassageZoomPoint * ScaleFactor;
    public static Vector2 ContainerZoomPoint => DungeonInfo.ContainerZoomPoint * ScaleFactor;
    public static Vector2 FleeZoomPoint => DungeonInfo.FleeZoomPoint * ScaleFactor;
    public static Vector2 HoleZoomPoint => DungeonInfo.HoleZoomPoint * ScaleFactor;
    public static Vector2 SpecialLeft => DungeonInfo.SpecialLeftZoomPoint * ScaleFactor;
    public static Vector2 SpecialRight => DungeonInfo.SpecialRightZoomPoint * ScaleFactor;
    public static Vector2 SpecialCenterExit => DungeonInfo.SpecialCenterExitPoint * ScaleFactor;

    static DotInfo DungeonInfo => DotData.Current.Info;
    /// <summary>
    /// Theme points are in landscape measure. Portrait multiplies them by two thirds, so (300,
    /// -150) becomes (200, -100). As it is worked out at each read, a change of layout counts from
    /// the next one.
    /// </summary>
    static Vector2 ScaleFactor => ScreenManager.IsPortrait ? DungeonRoomScreen.PortraitContentSizeMultiplier : Vector2.One;

    /// <summary>Tells a camera at rest where a swipe to either side leads, and whether the picture fades on the way.</summary>
    public static void SetZoom(DungeonStep step, DotCamera camera, DungeonRoomFight fight) =>
        (camera.TargetLeft, camera.TargetRight, camera.LeftFade, camera.RightFade) = step switch
        {
            DungeonStep.Special_Balrog => (PassageZoomPoint, FleeZoomPoint, true, true),
            DungeonStep.Container => (ContainerZoomPoint, FleeZoomPoint, true, false),
            DungeonStep.Special_Hole => (HoleZoomPoint, HoleZoomPoint, false, false),
            _ when DotTools.HasMonster(step) => (fight.CurrentZoomPoint, FleeZoomPoint, false, false),
            _ when DotTools.HasBoss(step) => (PassageZoomPoint, PassageZoomPoint, false, false),
            _ => DotTools.GetRoomCategory(step) switch
            {
                DotRoomCategory.Event2 => (SpecialLeft, SpecialRight, false, false),
                DotRoomCategory.Event1 => (SpecialCenterExit, SpecialCenterExit, true, false),
                _ => (PassageZoomPoint, PassageZoomPoint, true, false),
            },
        };
}
