/*
 * Checks sound at three levels: when AudioClip makes its samples, what AudioSource and SoundPlayer
 * keep playing over simulated frames, and what reaches the audio device. For the last,
 * HighestHeard has SDL write its output to a file and returns the loudest sample in it. Most clips
 * are silent arrays whose length alone matters; Tone gives an audible one. Sample counts are read
 * at 44100 per second.
 */
using System.Runtime.InteropServices;
using KestroGames.Core.Sounds;
using KestroGames.Tests;
using SDL;

namespace KestroGames.Engine.Tests;

public class SoundTests : Fresh
{
    [Fact]
    public void Old_samples_make_room_and_come_back_but_those_that_sound_stay()
    {
        // A minute is 2,646,000 floats, about 10.6 MB a clip, enough that four of them do not all
        // stay in memory.
        const int Minute = 60 * 44100;
        int[] made = new int[4];
        var clips = Enumerable.Range(0, made.Length).Select(i => new AudioClip($"{i}", () =>
        {
            made[i]++;
            return new SoundData(new float[Minute]);
        })).ToArray();
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        source.PlayOnce(clips[0]);
        // Asking for the length has each clip make its samples once. The later ones push out clip
        // 1, but not clip 0, which is sounding.
        Assert.All(clips, clip => Assert.Equal(60, clip.Seconds));
        Main.Frame(0.04);
        source.Loop = true;
        foreach (var clip in clips[..2])
        {
            source.Clip = clip;
            source.Play();
        }
        // Loops are made in the background, so the second making of clip 1 has to be waited for.
        // Clip 0 was kept and still counts 1, which gives 1, 2, 1, 1.
        SpinWait.SpinUntil(() => made[1] == 2, 10000);
        Assert.Equal([1, 2, 1, 1], made);
    }

    [Fact]
    public void A_loop_that_is_long_to_make_holds_up_no_frame()
    {
        using var frames = new ManualResetEventSlim();
        var hasWaited = new TaskCompletionSource<bool>();
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        source.Loop = true;
        source.Clip = new AudioClip("wind", () =>
        {
            // The maker blocks until the test has run its frames. If Play or a frame waited for
            // the clip, this would run into its ten seconds and hasWaited would be complete before
            // the check below.
            hasWaited.SetResult(frames.Wait(TimeSpan.FromSeconds(10)));
            return new SoundData(new float[100]);
        });
        source.Play();
        for (int i = 0; i < 3; i++) Main.Frame(0.04);
        Assert.True(source.IsPlaying && !hasWaited.Task.IsCompleted);
        frames.Set();
        // Waits until the maker is done with the event, which is disposed at the end of the test.
        Assert.True(SpinWait.SpinUntil(() => hasWaited.Task.IsCompleted, 10000));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clip_reaches_the_device_whether_it_loops_or_not(bool loops)
    {
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        source.Clip = Tone();
        source.Loop = loops;
        Assert.NotEqual(0, HighestHeard(source.Play));
    }

    [Fact]
    public void What_begins_after_a_long_frame_is_heard()
    {
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        Assert.NotEqual(0, HighestHeard(() =>
        {
            source.PlayOnce(Tone());
            // The frame lasts a second and the tone half a second: counting the whole frame as
            // played would end the tone before it is heard.
            Main.Frame(1);
        }));
    }

    [Fact]
    public void Loud_sounds_on_top_of_each_other_are_not_clipped()
    {
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        // Three full tones add up to about three times the range. Cut off, they would reach 32767,
        // so the peak has to stay below that, and above zero to prove that there was sound.
        Assert.InRange(HighestHeard(() =>
        {
            var tone = Tone();
            for (int i = 0; i < 3; i++) source.PlayOnce(tone);
        }), 1, short.MaxValue - 1);
    }

    [Fact]
    public void A_click_does_not_change_the_pitch_of_what_still_sounds()
    {
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsEffectEnabled = true;
        SoundPlayer.Play(new AudioClip("a second", new SoundData(new float[44100])), pitch: 2);
        SoundPlayer.Play(new AudioClip("click", new SoundData(new float[441])));
        // At pitch 2 the second of sound takes 0.5 seconds, so it is over after these 0.6. Had the
        // click set the pitch back to 1, it would still be playing.
        for (int frame = 0; frame < 6; frame++) Main.Frame(0.1);
        Assert.DoesNotContain(Main.Root.GetAllBelow<AudioSource>(), source => source.IsPlaying);
    }

    /// <summary>
    /// Half a second of a sine of about 700 Hz at full volume.
    /// </summary>
    static AudioClip Tone() => new("tone", new SoundData([.. Enumerable.Range(0, 22050).Select(i => MathF.Sin(i * 0.1f))]));

    /// <summary>Waits for the first sound that reaches the device, and for the tenth of a second after it.</summary>
    static int HighestHeard(Action play)
    {
        string file = Path.Combine(Files.Folder, "heard");
        // Both hints must be set before Speakers.Open, which is when the driver is chosen.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "disk");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        Speakers.Open();
        play();
        // Polls for up to five seconds, as the device writes on its own time.
        for (int i = 0; i < 100 && Highest() == 0; i++) Thread.Sleep(50);
        Thread.Sleep(100);
        Speakers.Close();
        return Highest();

        int Highest()
        {
            // The device may still have the file open for writing, so that has to be shared.
            using var heard = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Rounds down to whole 16-bit samples: 5 bytes become 4.
            byte[] bytes = new byte[heard.Length / 2 * 2];
            heard.ReadExactly(bytes);
            // Widened to int because the absolute value of -32768 does not fit a short. An empty
            // file gives 0.
            return MemoryMarshal.Cast<byte, short>(bytes).ToArray().Select(value => Math.Abs((int)value)).DefaultIfEmpty().Max();
        }
    }

    [Fact]
    public void The_loop_behind_a_screen_gives_way_to_the_next_and_ends_in_silence()
    {
        var first = Loop("first");
        var second = Loop("second");
        SoundPlayer.PlayAmbient(first);
        // While sound is not enabled, a request for a loop creates no source at all.
        Assert.Empty(Main.Root.GetAllBelow<AudioSource>());
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsAmbientEnabled = true;
        SoundPlayer.PlayAmbient(first);
        Listen();
        Assert.Equal("first 0.1", Heard());
        // Three changes without a frame between them: only the last request may be heard in the
        // end.
        SoundPlayer.PlayAmbient(second);
        SoundPlayer.PlayAmbient(first);
        SoundPlayer.PlayAmbient(second);
        Listen();
        Assert.Equal("second 0.1", Heard());
        SoundPlayer.StopAmbient();
        Listen();
        Assert.Equal("", Heard());

        static AudioClip Loop(string name) => new(name, new SoundData(new float[2000]));

        static void Listen()
        {
            // Sixty frames of 0.1 seconds give a fade six seconds to finish. SoundPlayer.Update is
            // called here after each frame.
            for (int frame = 0; frame < 60; frame++)
            {
                Main.Frame(0.1);
                SoundPlayer.Update();
            }
        }

        // Lists each source that plays, so a loop that has not gone silent appears as a second
        // entry and fails the comparison.
        static string Heard() => string.Join(", ", Main.Root.GetAllBelow<AudioSource>().Where(s => s.IsPlaying).Select(s => $"{s.Clip?.Name} {s.Volume:0.##}"));
    }
}
