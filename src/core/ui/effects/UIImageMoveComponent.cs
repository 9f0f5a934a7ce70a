/*
 * Sets position and, if wanted, rotation each frame from sine waves of the clock. The waves share
 * one random offset, and the position is counted from a stored start.
 */
namespace KestroGames.Core.UI;

/// <summary>Lets an image float or point: it swings to one side of its place and back.</summary>
public class UIImageMoveComponent : Component
{
    Vector2 startPosition;
    float timeOffset;

    public int MaxElongation { get; set; } = 30;
    public int Speed { get; set; } = 8;
    public int MaxElongationX { get; set; }
    public int SpeedX { get; set; }
    /// <summary>Degrees.</summary>
    public int MaxRotation { get; set; }
    public int RotationSpeed { get; set; }
    /// <summary>Copies swing out of step.</summary>
    public bool UseTimeOffset { get; set; } = true;

    /// <summary>
    /// Changes the stored start too, otherwise the next update would take the element back to its
    /// old place.
    /// </summary>
    public void SetStartPosition(Vector2 position) => Rect.AnchoredPosition = startPosition = position;

    protected override void OnStart()
    {
        startPosition = Rect.AnchoredPosition;
        if (UseTimeOffset) timeOffset = Rand.Shared.Range(0, 180);
    }

    protected override void OnUpdate()
    {
        // Brings each wave to 0..1, so an elongation of 30 moves between 0 and 30 and never to the
        // other side.
        Rect.AnchoredPosition = startPosition + new Vector2(
            (Wave(SpeedX) * 0.5f + 0.5f) * MaxElongationX, (Wave(Speed) * 0.5f + 0.5f) * MaxElongation);
        // The rotation keeps the full wave and swings both ways; at speed 0 the angle is left
        // alone.
        if (RotationSpeed != 0) Rect.LocalAngles = Rect.LocalAngles with { Z = Wave(RotationSpeed) * MaxRotation };
    }

    float Wave(int speed) => (float)Math.Sin(timeOffset + Time.Now * speed);
}
