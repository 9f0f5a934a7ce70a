/*
 * Each method answers with a changed copy made by a with expression and leaves the caller's vector
 * alone, so a result that is not assigned is lost. From (1, 2), CopyAndSetX(5) gives (5, 2) and
 * CopyAndAddX(5) gives (6, 2); the other parts are carried over.
 */
namespace KestroGames.Core.Tools;

/// <summary>Copies with one part replaced or moved.</summary>
public static class VectorExtension
{
    public static Vector2 CopyAndSetX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 CopyAndSetY(this Vector2 v, float y) => v with { Y = y };
    public static Vector2 CopyAndAddX(this Vector2 v, float x) => v with { X = v.X + x };
    public static Vector2 CopyAndAddY(this Vector2 v, float y) => v with { Y = v.Y + y };

    public static Vector3 CopyAndSetX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 CopyAndSetY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 CopyAndSetZ(this Vector3 v, float z) => v with { Z = z };
    public static Vector3 CopyAndAddX(this Vector3 v, float x) => v with { X = v.X + x };
    public static Vector3 CopyAndAddY(this Vector3 v, float y) => v with { Y = v.Y + y };
    public static Vector3 CopyAndAddZ(this Vector3 v, float z) => v with { Z = v.Z + z };
}
