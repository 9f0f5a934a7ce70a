/*
 * Moves the mount out of the picture and back by one number, away, that PaintScene works out from
 * the time alone. The crash is heard and felt while the mount is gone.
 */
namespace KestroGames.Content;

/// <summary>A hired mount trots out of the picture. There is a crash, and it comes back much faster.</summary>
sealed class StableCommercial(string language) : Commercial(language)
{
    const double Crash = 1.9;

    private protected override string Name => Stable;
    private protected override string Code => StableCode;
    private protected override Theme Colours => new(0x4E8A4A, 0xF0D890);

    private protected override IEnumerable<(double At, Synth Sound)> Noises =>
    [
        .. Enumerable.Range(0, 7).Select(step => (step * .24, (Synth)new Tick(700 + step % 2 * 160))),
        (Crash, new Crush()), (Crash + .1, new Clang()), (Punchline, new Growl(150, 2, 0.8)), (Punchline + .8, new Murmur(110, 4)),
    ];

    private protected override void PaintScene(Pen pen, double seconds)
    {
        // Shakes background and groom between crash and slogan, but not the mount.
        double shake = seconds is > Crash and < Punchline ? Math.Sin(seconds * 70) * 14 : 0;
        // Takes 1.9 seconds to go from 0 to 1 and only 0.7 to return, which moves the mount from x
        // 560 to -340 and back.
        double away = Share(seconds, 0, Crash) - Share(seconds, Punchline - .1, Punchline + .6);
        double hop = away > 0 ? Math.Abs(Math.Sin(seconds * 13)) : 0;
        Show(pen, "stable/good/background", Width / 2 + shake, Height + 30, 790);
        Show(pen, "stable/groom/1", 1060 + shake, 690, 520);
        // Turns round at the crash, when it is farthest out, so the flip is not seen.
        Show(pen, "stable/good/mount/2", 560 - 900 * away, 620 - hop * 30, 460, hop * 5, mirrored: seconds > Crash);
    }
}
