/*
 * Shows a monster by its id, taking place, shadow and flight from the monster mapping of the
 * current data. SetCurrentMonster replaces whatever was shown before, and the id it stores also
 * answers later questions about enemy type and zoom point.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Puts a monster and its shadow where the theme wants them.</summary>
public sealed class DotMonsterComponent : Component
{
    static readonly Color shadow = Color.Black.WithAlpha(0.8f);

    [Bound] UIImageMoveComponent imageMove = null!;
    [Bound] TelevisionFlicker tvEnemyAnimator = null!;

    [Bound] public Image MonsterImage { get; private set; } = null!;
    [Bound] public Image ShadowImage { get; private set; } = null!;

    public int CurrentMonsterID { get; private set; }
    public DungeonEnemyType CurrentEnemyType => Mapping.GetType(CurrentMonsterID);

    static DotMonsterMapping Mapping => DotData.Current.MonsterMapping;

    public void SetCurrentMonster(int id, bool isTelevision)
    {
        CurrentMonsterID = id;
        RoomScenery.Place(MonsterImage, Mapping.GetAnchorPosition(id));
        RoomScenery.Show(MonsterImage, SpriteProvider.DefaultSprite);
        // A fight may have left the picture swollen, so each monster starts again at normal size.
        MonsterImage.Rect.LocalScale = Vector3.One;
        MonsterSprites.Load(MonsterImage, id, dot: true);
        var ground = Mapping.GetShadowPosition(id);
        RoomScenery.Place(ShadowImage, ground);
        ShadowImage.Color = shadow;
        // A shadow whose lower left corner is exactly 0, 0 counts as none and is hidden; one at 0,
        // 0.1 is shown.
        ShadowImage.Object.Active = ground is not { X: 0, Y: 0 };
        imageMove.Enabled = Mapping.IsFlying(id);
        tvEnemyAnimator.Enabled = isTelevision;
    }

    public void DeactivateImage()
    {
        // The id goes back to 0 together with the pictures, so CurrentEnemyType and
        // GetCurrentZoomPoint then look up 0.
        CurrentMonsterID = 0;
        MonsterImage.Object.Active = false;
        ShadowImage.Object.Active = false;
    }

    public Vector2 GetCurrentZoomPoint() => Mapping.GetZoomPoint(CurrentMonsterID);
}
