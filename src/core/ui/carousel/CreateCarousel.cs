namespace KestroGames.Core.UI;

/// <summary>Stands objects in a ring and turns it to bring one to the front. Those behind are smaller and covered by those before them.</summary>
public class CreateCarousel : Component
{
    const float FullTurn = 360, SmallestScale = 0.5f;

    float newAngle, yaw;

    public List<SceneObject> CarouselObjects { get; set; } = [];
    /// <summary>Canvas units.</summary>
    public float DistanceFromCenter { get; set; } = 300;
    /// <summary>Share of the way in a frame.</summary>
    public float SpeedOfRotation { get; set; } = 0.1f;
    public int ChosenObject { get; private set; }

    float Angle => FullTurn / Math.Max(1, CarouselObjects.Count);

    public void RotateTheCarouselLeft() => Turn(-1);
    public void RotateTheCarouselRight() => Turn(1);

    protected override void OnUpdate()
    {
        yaw += (newAngle - yaw) * SpeedOfRotation;
        for (int i = 0; i < CarouselObjects.Count; i++)
        {
            var rect = CarouselObjects[i].Rect;
            var (side, depth) = MathF.SinCos((Angle * i + yaw) * MathF.PI / 180);
            rect.LocalPosition = new(side * DistanceFromCenter, 0, depth);
            rect.LocalScale = new(float.Lerp(SmallestScale, 1, depth * 0.5f + 0.5f));
        }
        foreach (var item in CarouselObjects.OrderBy(o => o.Rect.LocalPosition.Z)) item.Rect.SetAsLast();
    }

    void Turn(int step)
    {
        if (CarouselObjects.Count == 0) return;
        newAngle -= Angle * step;
        ChosenObject = (ChosenObject + step + CarouselObjects.Count) % CarouselObjects.Count;
    }
}
