/*
 * Paints one boot flying in and another rising, with the flush between them, from the time alone.
 * Noises uses the same two moments, so sound and picture stay together when Splash is moved.
 */
namespace KestroGames.Content;

/// <summary>An old boot goes down the toilet with a great flush. What comes back up, in all its glory, is the other boot.</summary>
sealed class ToiletCommercial(string language) : Commercial(language)
{
    const double Splash = 1;

    private protected override string Name => Toilet;
    private protected override string Code => ToiletCode;
    private protected override Theme Colours => new(0x2F6FA8, 0x9AF0E0);

    private protected override IEnumerable<(double At, Synth Sound)> Noises =>
        [(.2, new Swing()), (Splash, new Gulp(9, 1.3, 0.7, 170)), (Punchline, new Coins(7, 1900, 0.09)), (Punchline + .7, new Murmur(170, 6, Mood: 0.8))];

    private protected override void PaintScene(Pen pen, double seconds)
    {
        double rumble = seconds is > Splash and < Punchline ? Math.Sin(seconds * 50) * 4 : 0;
        // Runs evenly from 0 to 1; halfway the boot is at x 380 and y 120, the top of its arc, and
        // at 1 it is no longer drawn.
        double flight = Math.Min(1, seconds / Splash);
        double rise = Share(seconds, Punchline - .2, Punchline + .5);
        Colours.Draw(pen, Width, Height);
        Show(pen, "toilet/featureunlocksprite", Width / 2, 640, 600, rumble);
        if (flight < 1) pen.Thing(Things.Boot, 120 + 520 * flight, 420 - 300 * Math.Sin(flight * Math.PI), 220 - 110 * flight, flight * 400);
        // Exactly 0 until 2.2 seconds, because Share clamps; nothing of size zero is drawn.
        if (rise == 0) return;
        // Before the boot, so that it shines from behind.
        pen.Glow(Width / 2 + 300 * rise, 420 - 190 * rise, 260 * rise, Gold.Fade(.7));
        pen.Thing(Things.Boot, Width / 2 + 300 * rise, 420 - 190 * rise, 280 * rise, Math.Sin(seconds * 4) * 8, mirrored: true);
    }
}
