/*
 * Checks that content asked of GameContent is kept as a .png or .font file below Files.Folder, and
 * that a damaged file is made good. The tests ask through Pixels or Fonts, then poll the folder
 * with AwaitFile, since the file appears some time after the answer.
 */
using KestroGames.Content;
using KestroGames.Tests;
using SkiaSharp;

namespace KestroGames.Engine.Tests;

public class PictureCacheTests : Fresh
{
    const string Picture = "panel/dialog";

    readonly GameContent content;

    public PictureCacheTests() => content = new(Files.Folder);

    [Fact]
    public void A_picture_is_kept_though_its_owner_disposes_of_it_at_once()
    {
        // While every worker is busy, the writing cannot begin.
        ThreadPool.GetMinThreads(out int workers, out _);
        var gate = new ManualResetEventSlim();
        // Four blocked items per worker leave waiting ones to take any thread the pool adds. The
        // owner needs a thread of its own, or it would queue behind the gate.
        for (int i = 0; i < 4 * Math.Max(workers, ThreadPool.ThreadCount); i++) ThreadPool.QueueUserWorkItem(_ => gate.Wait());
        byte[] painted = [];
        var owner = new Thread(() => painted = Pixels());
        owner.Start();
        owner.Join();
        gate.Set();

        using var kept = SKBitmap.Decode(AwaitFile(_ => true));
        Assert.Equal(painted.Length, kept.ByteCount);
        Assert.Contains(kept.Pixels, pixel => pixel.Alpha == 255);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Half_a_file_is_painted_again(bool font)
    {
        byte[] Ask() => font ? content.Fonts("regular")! : Pixels();
        byte[] whole = Ask();
        string file = AwaitFile(_ => true);
        byte[] kept = File.ReadAllBytes(file);
        File.WriteAllBytes(file, kept[..(kept.Length / 2)]);

        Assert.Equal(whole, Ask());
        // The halved file fails this length test, so the wait goes on until a whole one has
        // replaced it.
        AwaitFile(mended => mended.Length == kept.Length);
    }

    byte[] Pixels()
    {
        using var picture = content.Pictures(Picture, 1);
        using var bitmap = SKBitmap.FromImage(picture);
        return bitmap.Bytes;
    }

    static string AwaitFile(Func<FileInfo, bool> test)
    {
        FileInfo? Find() => new DirectoryInfo(Files.Folder).GetFiles("*", SearchOption.AllDirectories)
            .FirstOrDefault(file => file.Extension is ".png" or ".font" && test(file));
        Assert.True(SpinWait.SpinUntil(() => Find() != null, TimeSpan.FromSeconds(20)), "nothing was kept");
        return Find()!.FullName;
    }
}
