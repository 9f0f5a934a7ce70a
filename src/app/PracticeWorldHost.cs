using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>Opens the practice world at its first request, off the main thread.</summary>
public sealed class PracticeWorldHost(Func<World> open) : IDisposable
{
    const int InsufficientStorage = 507;

    readonly Lock gate = new();
    World? world;

    public WebAnswer Handle(WebRequest request)
    {
        try
        {
            return Open().Handle(request);
        }
        catch (StoreFailure failure)
        {
            Log.Error($"The world cannot be stored: {failure.Message}");
            if (new Uri(request.Address).Host != BuildSettings.AccountHost) return failure.Answer;
            // The account service's refusals are numbers, and none of them means this.
            DataTroubles.Tell(failure.Trouble);
            return WebAnswer.Of("", InsufficientStorage);
        }
    }

    public void Dispose()
    {
        lock (gate) world?.Dispose();
    }

    World Open()
    {
        lock (gate)
        {
            if (world != null) return world;
            world = open();
            world.LetterSent += letter => Main.Post(() => PracticeMail.Show(letter));
            if (world.Trouble != DataTrouble.None) DataTroubles.Tell(world.Trouble);
            return world;
        }
    }
}
