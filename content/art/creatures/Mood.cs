namespace KestroGames.Content;

/// <summary>An expression of the eyes.</summary>
/// <param name="Lid">How far the upper lid is closed.</param>
/// <param name="Slant">Degrees by which lids and brows fall toward the nose; sad below 0.</param>
/// <param name="LowerLid">How far the lower lid rises.</param>
/// <param name="Pupil">The pupil's size.</param>
/// <param name="LookX">Where the eyes look, -1 being left.</param>
sealed record Mood(double Lid, double Slant, double LowerLid, double Pupil, double LookX, double LookY)
{
    public static readonly Mood
        Angry = new(.34, 20, .12, .42, -.25, .12),
        Silly = new(.05, -4, 0, .34, .1, -.05),
        Sly = new(.46, 9, .22, .46, -.42, .05),
        Happy = new(.10, -6, .20, .62, -.15, 0),
        Scared = new(0, -14, 0, .26, -.1, .1),
        Sleepy = new(.56, -7, .1, .5, -.1, .25),
        Smug = new(.44, -5, .25, .48, -.35, -.1),
        Mad = new(.22, 26, .2, .24, -.1, 0);

    public static readonly Mood[] All = [Angry, Silly, Sly, Happy, Scared, Sleepy, Smug, Mad];
}
