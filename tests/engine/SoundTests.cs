using KestroGames.Content;
using KestroGames.Core.Sounds;
using KestroGames.Tests;
using SDL;

namespace KestroGames.Engine.Tests;

public class SoundTests : Fresh
{
    [Fact]
    public void Every_sound_can_be_heard_is_not_clipped_and_loops_without_a_crack()
    {
        var content = new GameContent();
        var names = Shelf.All.Where(e => e.Recipe is SoundRecipe).Select(e => $"{e.Bundle}/{e.Asset}").Where(n => !n.Contains("/voice/") || n.Contains("/en/"));
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        Parallel.ForEach(names, name =>
        {
            var samples = content.Sounds(name)!.Samples;
            double loudness = Math.Sqrt(samples.Average(s => (double)s * s));
            if (loudness < 0.005 || samples.Any(s => !float.IsFinite(s))) faults.Add($"{name} is silent");
            if (samples.Max(Math.Abs) > 1) faults.Add($"{name} is clipped");
            if (!name.Contains("/ambient/")) return;
            double usual = 0;
            for (int i = 1; i < samples.Length; i++) usual = Math.Max(usual, Math.Abs(samples[i] - samples[i - 1]));
            if (Math.Abs(samples[0] - samples[^1]) > usual) faults.Add($"{name} cracks where it begins again");
        });
        Assert.Empty(faults);
    }

    [Fact]
    public void Old_samples_make_room_and_come_back_but_those_that_sound_stay()
    {
        const int Minute = 60 * 44100;
        var made = new int[4];
        var clips = Enumerable.Range(0, made.Length).Select(i => new AudioClip($"{i}", () =>
        {
            made[i]++;
            return new SoundData(new float[Minute]);
        })).ToArray();
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        source.PlayOnce(clips[0]);
        Assert.All(clips, clip => Assert.Equal(60, clip.Seconds));
        Main.Frame(0.04);
        source.Loop = true;
        foreach (var clip in clips[..2])
        {
            source.Clip = clip;
            source.Play();
        }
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
            hasWaited.SetResult(frames.Wait(TimeSpan.FromSeconds(10)));
            return new SoundData(new float[100]);
        });
        source.Play();
        for (int i = 0; i < 3; i++) Main.Frame(0.04);
        Assert.True(source.IsPlaying && !hasWaited.Task.IsCompleted);
        frames.Set();
        Assert.True(SpinWait.SpinUntil(() => hasWaited.Task.IsCompleted, 10000));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clip_reaches_the_device_whether_it_loops_or_not(bool loops)
    {
        var file = Path.Combine(Files.Folder, "heard");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "disk");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        var tone = new AudioClip("tone", new SoundData([.. Enumerable.Range(0, 22050).Select(i => MathF.Sin(i * 0.1f))]));
        Speakers.Open();
        var source = new SceneObject("source", Main.Root.Rect).Add<AudioSource>();
        source.Clip = tone;
        source.Loop = loops;
        source.Play();
        for (int i = 0; i < 100 && !IsLoud(); i++) Thread.Sleep(50);
        Speakers.Close();
        Assert.True(IsLoud());

        bool IsLoud()
        {
            using var heard = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            for (int value = heard.ReadByte(); value >= 0; value = heard.ReadByte())
                if (value != 0) return true;
            return false;
        }
    }

    [Fact]
    public void The_loop_behind_a_screen_gives_way_to_the_next_and_ends_in_silence()
    {
        AudioClip first = Loop("first"), second = Loop("second");
        SoundPlayer.PlayAmbient(first);
        Assert.Empty(Main.Root.GetAllBelow<AudioSource>());
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsAmbientEnabled = true;
        SoundPlayer.PlayAmbient(first);
        Listen();
        Assert.Equal("first 0.1", Heard());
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
            for (int frame = 0; frame < 60; frame++)
            {
                Main.Frame(0.1);
                SoundPlayer.Update();
            }
        }

        static string Heard() => string.Join(", ", Main.Root.GetAllBelow<AudioSource>().Where(s => s.IsPlaying).Select(s => $"{s.Clip?.Name} {s.Volume:0.##}"));
    }
}
