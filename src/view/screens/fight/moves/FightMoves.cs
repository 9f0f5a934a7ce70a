/*
 * Builds the movements of one fighter as sequences and registers them with his animators under the
 * triggers that FightAnimation fires. A trigger builds its sequence from the side's current
 * outcome and critical flag, and the sequence then sets pose, image and particles from a running
 * frame number. Attacker and defender play on separate animators without knowing of each other.
 * They meet only because both count from the same frames of Blow, such as Blow.Contact, and are
 * started together.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The movements that the animators of a fighter know: attacks, being hit, the catapult, rage.</summary>
sealed class FightMoves(FightCharacterAnimations own, FightCharacterAnimations other, FightStage stage)
{
    /// <summary>
    /// Shots end at this height and the stage focuses on it, so both must use the same value.
    /// </summary>
    const float ChestHeight = 330;

    float Toward => own.IsLeft ? 1 : -1;

    /// <summary>The ground between the two, in canvas units.</summary>
    float Distance => MathF.Abs(other.Rect.AnchoredPosition.X - own.Rect.AnchoredPosition.X);

    public void Teach()
    {
        Teach(own.weapon, (FightAnimation.WarriorTrigger, Strike), (FightAnimation.MageTrigger, () => Shoot(BlowKind.Throw)),
            (FightAnimation.ScoutTrigger, () => Shoot(BlowKind.Shot)));
        Teach(own.hit, (FightAnimation.DefaultTrigger, TakeHit));
        Teach(own.mushroomCatapult, (FightAnimation.DefaultTrigger, Catapult));
        Teach(own.rage, (FightAnimation.DefaultTrigger, Rage));
        // The dummy shows nothing but lasts as long as an ordinary blow, which gives steps without
        // a picture their time.
        Teach(own.dummy, (FightAnimation.DefaultTrigger, () => new Sequence().Interval(Blow.Seconds(Blow.Length(critical: false)))));
    }

    static void Teach(AnimatorView view, params ReadOnlySpan<(string Trigger, Func<Sequence> Build)> moves)
    {
        // A view without an animator learns nothing, and a FightAnimation on it counts as ended at
        // once.
        if (view.Animator is not { } animator) return;
        animator.Add(FightAnimation.Rest, () => new Sequence()).On(FightAnimation.StopTrigger, FightAnimation.Rest);
        // Going back to Rest after the movement is what lets FightAnimation see its end; without
        // it the queue would wait on.
        foreach (var (trigger, build) in moves) animator.Add(trigger, build, next: FightAnimation.Rest).On(trigger, trigger);
    }

    // ---- attacks

    Sequence Strike()
    {
        // Copied at the start, so that a change for a later round cannot alter a strike that is
        // under way.
        bool critical = own.IsCritical;
        var outcome = own.Outcome;
        // A long blade reaches far, paws do not.
        float reach = MathF.Max(60, Distance - (own.body.IsPerson ? 640 : 560));
        var events = own.weapon.Get<FightAnimationEvents>()!;
        var move = Play(Blow.Length(critical), frame =>
        {
            // With 1000 units between the fighters a person covers 360 and others 440. Below 700
            // or 620 units the least reach of 60 takes over.
            own.body.Show(Blow.Attack(frame, BlowKind.Strike, outcome, critical, reach));
            ShowWeapon(frame);
        });
        // The sprays hang on the same frames as the poses: launch at the leap, flight one frame
        // before contact, impact at contact and only for a hit.
        return move
            .Call(Blow.Seconds(Blow.Leap), () =>
            {
                Kick(own, 4);
                events.WarriorLaunch();
            })
            .Call(Blow.Seconds(Blow.Contact - 1), () => events.WarriorFly())
            .Call(Blow.Seconds(Blow.Contact), () =>
            {
                if (outcome == BlowOutcome.Hit) events.WarriorImpact();
            });
    }

    /// <summary>What a monster strikes with comes down ahead of it; people hold theirs.</summary>
    void ShowWeapon(float frame)
    {
        const int lifted = Blow.Coiled + 1, gone = Blow.Contact + 5;
        var image = own.weaponImage;
        bool isSeen = !own.body.IsPerson && frame > lifted && frame < gone;
        // Fades in over two frames and out over the last three: one frame after the lift the alpha
        // is 0.5.
        image.SetAlpha(isSeen ? Math.Clamp(MathF.Min((frame - lifted) / 2, (gone - frame) / 3), 0, 1) : 0);
        if (!isSeen) return;
        float swing = Math.Clamp((frame - lifted) / (Blow.Contact - lifted), 0, 1);
        // Squaring makes the fall start slowly and end fast. Half way through the swing only a
        // quarter of the fall is done, so the angle is 32.5 degrees; at contact it is -50.
        float fall = swing * swing;
        var place = own.body.Frame.AnchoredPosition;
        // The view looks toward the opponent, so that left and right are the same here.
        image.Rect.AnchoredPosition = new(Toward * place.X + 170 + 150 * swing, place.Y + 560 - 230 * fall);
        image.Rect.LocalAngles = new(0, 0, 60 - 110 * fall);
        image.Rect.LocalScale = new(1.2f + 0.5f * swing);
    }

    Sequence Shoot(BlowKind kind)
    {
        var shot = own.projectileImage;
        var events = own.weapon.Get<FightAnimationEvents>()!;
        var (launch, fly, impact) = kind == BlowKind.Throw
            ? (events.MageLaunch, events.MageFly, events.MageImpact)
            : ((Action)events.ScoutLaunch, (Action)events.ScoutFly, (Action)events.ScoutImpact);
        float from = kind == BlowKind.Throw ? 290 : 330;
        float height = kind == BlowKind.Throw ? 350 : 370;
        // The shot ends 80 units before the opponent's place, so a flight of 1 is the moment of
        // contact.
        float way = Distance - from - 80;
        bool evaded = own.Outcome == BlowOutcome.Evaded;
        var move = Play(Blow.Length(critical: false), frame =>
        {
            own.body.Show(Blow.Attack(frame, kind, own.Outcome, false, 0));
            float flight = (frame - Blow.Release) / (Blow.Contact - Blow.Release);
            // Hidden before the release. A shot that is evaded flies on to 1.8 times its way, any
            // other vanishes once it is past contact.
            shot.SetAlpha(flight < 0 || flight > (evaded ? 1.8f : 1) ? 0 : 1);
            shot.Rect.AnchoredPosition = new(from + way * flight, height - (height - ChestHeight) * flight);
        });
        // One spray for each whole frame between release and contact; the two ends belong to
        // launch and impact.
        for (int frame = Blow.Release + 1; frame < Blow.Contact; frame++) move.Call(Blow.Seconds(frame), fly);
        return move.Call(Blow.Seconds(Blow.Release), launch).Call(Blow.Seconds(Blow.Contact), impact);
    }

    Sequence Catapult()
    {
        const int landing = Blow.Contact, frames = 30;
        var image = own.mushroomCatapultImage;
        float way = Distance;
        return Play(frames, frame =>
        {
            float flight = Math.Clamp(frame / landing, 0, 1);
            float after = MathF.Max(0, frame - landing);
            // After landing the image fades by a seventh per frame and is gone after six.
            image.SetAlpha(frame <= 0 || after > 6 ? 0 : 1 - after / 7);
            // The arc starts and ends at 300 and peaks half way, where 4 * 0.5 * 0.5 is 1 and the
            // height is 920.
            image.Rect.AnchoredPosition = new(-200 + (way + 200) * flight, 300 + 620 * 4 * flight * (1 - flight));
            image.Rect.LocalAngles = new(0, 0, -540 * flight);
            image.Rect.LocalScale = new(1 + after * 0.12f, 1 - after * 0.08f, 1);
        });
    }

    Sequence Rage() => Play(34, frame =>
    {
        // Opens during the first 6 frames and closes from frame 22 to 34, growing from 0.4 to 1.3
        // and at last to 1.8.
        float open = Math.Clamp(frame / 6, 0, 1);
        float close = Math.Clamp((frame - 22) / 12, 0, 1);
        own.rageImage.SetAlpha(open * (1 - close));
        own.rageImage.Rect.LocalScale = new(0.4f + 0.9f * open + 0.5f * close);
        own.rageImage.Rect.LocalAngles = new(0, 0, 6 * MathF.Sin(frame * 1.7f));
    });

    // ---- being hit

    Sequence TakeHit()
    {
        bool critical = own.IsCritical;
        var spark = own.hitImage;
        var focus = new Vector2(own.Rect.AnchoredPosition.X, own.Rect.AnchoredPosition.Y + ChestHeight);
        return Play(Blow.Length(critical), frame =>
        {
            // The body is posed from the first frame on, long before the spark, because both count
            // toward the same contact.
            own.body.Show(Blow.Struck(frame, critical));
            stage.Show(Blow.Film(frame, critical), focus);
            float since = frame - Blow.Contact, stays = critical ? 14 : 11;
            // Full until four frames before its end, then fading: an ordinary spark is at 0.5 nine
            // frames after contact and gone after eleven.
            spark.SetAlpha(since < 0 ? 0 : Math.Clamp((stays - since) / 4, 0, 1));
            // Starts small, jumps above its size for two frames, then settles: 0.7, 1.15, then
            // 1.03 and slowly more, each times 1.5 if critical.
            float size = (critical ? 1.5f : 1) * (since < 1 ? 0.7f : since < 3 ? 1.15f : 1 + since * 0.01f);
            spark.Rect.LocalScale = new(size, size, 1);
        }).Call(Blow.Seconds(Blow.Contact), () => Kick(own, critical ? 9 : 5));
    }

    /// <summary>Dust at the feet.</summary>
    static void Kick(FightCharacterAnimations fighter, int clouds)
    {
        var ground = fighter.body.Frame;
        for (int i = 0; i < clouds; i++)
        {
            // When no more dust is to be had, the remaining clouds are dropped.
            if (UIParticleManager.SpawnDust(fighter.Rect,
                ground.Position + new Vector3(Rand.Shared.Range(-1.4f, 1.4f), Rand.Shared.Range(0f, 0.3f), 0)) is not { } dust) return;
            dust.Rect.SetSize(new Vector2(Rand.Shared.Range(70, 130)));
            dust.Image.Color = new(0.93f, 0.84f, 0.66f, 0.9f);
            dust.AlphaFadeoutSpeed = Rand.Shared.Range(1.1f, 1.8f);
            dust.Velocity = new(Rand.Shared.Range(-1.6f, 1.6f), Rand.Shared.Range(0.1f, 0.6f), 0);
            dust.ScaleSpeed = 90;
        }
    }

    /// <summary>
    /// Counts from 0 to the number of frames in just the time that these frames take. The linear
    /// ease keeps the number equal to the time passed; any other would part the pictures from the
    /// calls set by Blow.Seconds.
    /// </summary>
    static Sequence Play(int frames, Action<float> show) =>
        new Sequence().Append(Tween.Float(() => 0, show, frames, Blow.Seconds(frames)).SetEase(Ease.Linear));
}
