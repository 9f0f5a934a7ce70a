/*
 * Names the sprays that FightFx sets for launch, flight and impact.
 */
namespace KestroGames.Varnquist.View.Components;

public enum FightEffect { None, Glow, Sparkles, GlowAndSparkles, Smoke }
