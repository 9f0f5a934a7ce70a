/*
 * Dresses the forge and plays Ingrith's strike. Show has to come first, since it loads the sprites
 * that the poses use; until then an empty set stands in. Strike runs a routine that takes her
 * through raising, striking and resting, and each change goes through Pose, which keeps picture
 * and blinking in step.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The look of the forge: the fire burns, Ingrith blinks, and she strikes the anvil when a job is done.</summary>
public sealed class ForgeRoom : Component
{
    const double RaisedSeconds = 0.25, StruckSeconds = 0.15;
    const int Sparks = 9;
    const float SparkSpread = 0.6f;

    [Bound] Image background = null!;
    [Bound] SpriteFrameAnimation underlay = null!;
    [Bound] Image ingrith = null!;
    [Bound] SpriteFrameAnimation blinkAnimation = null!;
    [Bound] RectTransform sparkOrigin = null!;

    BlacksmithSprites sprites = new();

    public void Show()
    {
        sprites = ContentManager.GetContent<BlacksmithSprites>() ?? sprites;
        background.Sprite = sprites.Background;
        underlay.LoadAnimation(sprites.FireUnderlay);
        blinkAnimation.AnimationFrames = sprites.Blinks;
        Pose(sprites.Rests);
    }

    public void Strike()
    {
        // Ends a strike still under way, so that two quick jobs don't set poses against each
        // other; the new one starts from the raised hammer and takes 0.25 + 0.15 = 0.4 seconds.
        StopRoutines();
        Run(Striking());
    }

    IEnumerable<Wait> Striking()
    {
        SoundPlayer.LoadAndPlay("sounds/miscrare/blacksmith", singleInstance: true, restartExisting: true);
        Pose(sprites.Raises);
        yield return Wait.Seconds(RaisedSeconds);
        Pose(sprites.Strikes);
        for (int i = 0; i < Sparks; i++) UIParticleManager.SpawnSparkle(sparkOrigin, sparkOrigin.Position + new Vector3(Scatter(), Scatter(), 0));
        yield return Wait.Seconds(StruckSeconds);
        Pose(sprites.Rests);

        static float Scatter() => Rand.Shared.Range(-SparkSpread, SparkSpread);
    }

    /// <summary>The frames of the blink show her at rest.</summary>
    void Pose(Sprite? pose)
    {
        ingrith.Sprite = pose;
        blinkAnimation.Object.Active = pose == sprites.Rests;
    }
}
