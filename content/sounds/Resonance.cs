/*
 * Filters a signal by feeding back its last two outputs, so one instance must get the samples of
 * one sound in order.
 */
namespace KestroGames.Content;

/// <summary>Rings at one frequency.</summary>
struct Resonance
{
    readonly float back1, back2, gain;
    float last1, last2;

    public Resonance(double hertz, double width)
    {
        // A wider band makes this smaller, and the ring dies sooner; any width above 0 keeps it
        // below 1, so the feedback fades.
        double keep = Math.Exp(-Math.PI * width / Synth.Rate);
        back1 = (float)(2 * keep * Math.Cos(Math.Tau * hertz / Synth.Rate));
        back2 = (float)(-keep * keep);
        gain = (float)(1 - keep);
    }

    public float Next(float input)
    {
        float value = gain * input + back1 * last1 + back2 * last2;
        last2 = last1;
        last1 = value;
        return value;
    }
}
