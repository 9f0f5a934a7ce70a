/*
 * Holds one quadratic curve piece as start A, control point B and end C, with its measures, end
 * directions and a split.
 */
using System.Numerics;

namespace KestroGames.Content;

/// A quadratic piece; a straight one has its control point in the middle.
readonly record struct OutlinePiece(Vector2 A, Vector2 B, Vector2 C)
{
    public bool Straight => Vector2.DistanceSquared(B, (A + C) / 2) < .01f;
    /// <summary>
    /// Averages chord and control polygon; a straight piece of 10 gives (5 + 5 + 10) / 2 = 10.
    /// </summary>
    public float Length => (Vector2.Distance(A, B) + Vector2.Distance(B, C) + Vector2.Distance(A, C)) / 2;
    public Vector2 Leave => Vector2.Normalize(Vector2.DistanceSquared(A, B) > .01f ? B - A : C - A);
    public Vector2 Arrive => Vector2.Normalize(Vector2.DistanceSquared(B, C) > .01f ? C - B : C - A);

    public (OutlinePiece, OutlinePiece) Split(float t)
    {
        // Both halves share m, so they join without a gap.
        var ab = Vector2.Lerp(A, B, t);
        var bc = Vector2.Lerp(B, C, t);
        var m = Vector2.Lerp(ab, bc, t);
        return (new(A, ab, m), new(m, bc, C));
    }
}
