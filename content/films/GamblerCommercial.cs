/*
 * Paints the cup trick as a pure function of the time, which lets Film call it from several
 * threads. The base class rounds the time, adds slogan and card, and stops asking for the scene at
 * CardTime. Cups, ball and face are tied together by the times alone.
 */
namespace KestroGames.Content;

/// <summary>Ferro shuffles his cups and lifts all three. The ball is under none of them, and he is pleased.</summary>
sealed class GamblerCommercial(string language) : Commercial(language)
{
    const double TableEdge = 470, ShuffleFrom = .5;

    private protected override string Name => Gambler;
    private protected override string Code => GamblerCode;
    private protected override Theme Colours => new(0x43305A, 0xD2402F);

    private protected override IEnumerable<(double At, Synth Sound)> Noises =>
    [
        (.3, new Thud(0.6)), .. Enumerable.Range(0, 4).Select(swap => (ShuffleFrom + swap * .4, (Synth)new Swing(0.7))),
        (Punchline, new Coins(7)), (Punchline + .6, new Murmur(96, 6, Mood: -0.4)),
    ];

    private protected override void PaintScene(Pen pen, double seconds)
    {
        // Two full turns, so the cups end where they began.
        double turn = Share(seconds, ShuffleFrom, Punchline - .2) * 2 * Math.Tau;
        // Lifted at first, down by 0.4 and up again from 2.3 to 2.6.
        double lift = 1 - Share(seconds, 0, .4) + Share(seconds, Punchline - .1, Punchline + .2);
        var temper = seconds < Punchline ? Ferro.Temper.Grave : Ferro.Temper.Pleased;
        Colours.Draw(pen, Width, Height);
        pen.Cel(Forms.RoundBox(-20, TableEdge - 60, Width + 40, Height, 0), Hex(0x2E6A48), 8, 14);
        Show(pen, $"tavern/portraits/{(int)temper}", Width / 2, TableEdge + 40, 540);
        // Vanishes at 0.5, when the cups have been down for a moment, so nobody sees it go.
        if (seconds < ShuffleFrom) Show(pen, "tavern/ball", Width / 2, 590, 56);
        // From back to front: a larger cosine puts a cup lower in the picture, and it must cover
        // those behind it.
        foreach (double angle in Enumerable.Range(0, 3).Select(cup => turn + cup * Math.Tau / 3).OrderBy(Math.Cos))
            Show(pen, "tavern/cup", Width / 2 + Math.Sin(angle) * 340, 580 + Math.Cos(angle) * 20 - lift * 90, 170, lift * 14);
    }
}
