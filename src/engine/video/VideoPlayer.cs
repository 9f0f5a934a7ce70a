namespace KestroGames.Engine;

/// <summary>Fetches a <see cref="Movie"/> from the web and plays it with its sound. Somebody else shows its <see cref="Frame"/>.</summary>
public class VideoPlayer : Component
{
    /// <summary>A film may have to be made first.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(90);

    Movie? movie;
    WebRequest? fetching;
    AudioSource? speaker;
    int decodedFrame = -1;

    /// <summary>The pixels of all frames lie in these two in turn: fresh megabytes for each would cost more than the decoding.</summary>
    SKData? shown, spare;

    /// <summary>Another address forgets the film that was prepared.</summary>
    public string Url
    {
        get;
        set
        {
            if (field != value)
            {
                movie = null;
                fetching = null;
            }
            field = value;
        }
    } = "";

    public float Volume { get; set; } = 1;
    public double Position { get; set; }
    public bool IsPrepared => movie != null;
    public bool IsPlaying { get; private set; }
    public Sprite? Frame { get; private set; }

    public event Action? Prepared;
    public event Action<string>? Failed;
    public event Action? Ended;

    AudioSource Speaker => speaker ??= Object.Add<AudioSource>();

    /// <summary>Ends in <see cref="Prepared"/> or <see cref="Failed"/>, unless another film is asked for first.</summary>
    public void Prepare()
    {
        Stop();
        var request = fetching = new WebRequest(Url) { Timeout = patience };
        Web.Send(request, answer =>
        {
            if (fetching != request || Destroyed) return;
            if (Open(answer) is { } trouble) Failed?.Invoke(trouble);
            else Prepared?.Invoke();
        });
    }

    /// <returns>What is wrong; null when the film can be played.</returns>
    string? Open(WebAnswer answer)
    {
        movie = null;
        if (!answer.Success) return answer.ErrorText;
        try
        {
            movie = Movie.Read(answer.Bytes);
            Speaker.Clip = new AudioClip(Url, movie.Sound);
            return null;
        }
        catch (InvalidDataException damage)
        {
            return damage.Message;
        }
    }

    public void Play()
    {
        if (movie == null) return;
        IsPlaying = true;
        Speaker.Volume = Volume;
        Speaker.Play();
        Speaker.Position = Position;
    }

    public void Pause()
    {
        IsPlaying = false;
        speaker?.Stop();
    }

    public void Stop()
    {
        Pause();
        Position = 0;
        decodedFrame = -1;
    }

    protected internal override void OnUpdate()
    {
        if (!IsPlaying || movie == null) return;
        Position += Time.Delta;
        if (Position < movie.Seconds)
        {
            Decode(movie.Frames, (int)(Position * movie.FramesPerSecond));
            return;
        }
        Pause();
        Ended?.Invoke();
    }

    /// <summary>A picture that is damaged leaves the one before in its place.</summary>
    void Decode(IReadOnlyList<ReadOnlyMemory<byte>> frames, int index)
    {
        index = Math.Min(index, frames.Count - 1);
        while (index > 0 && frames[index].IsEmpty) index--;
        if (index == decodedFrame) return;
        decodedFrame = index;
        using var encoded = SKData.CreateCopy(frames[index].Span);
        using var codec = SKCodec.Create(encoded);
        if (codec == null) return;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        if (spare?.Size != info.BytesSize64) spare = SKData.Create(info.BytesSize64);
        if (codec.GetPixels(info, spare.Data) != SKCodecResult.Success) return;
        Frame = Sprite.FromImage(Url, SKImage.FromPixels(info, spare, info.RowBytes));
        (shown, spare) = (spare, shown);
        Main.MarkDirty();
    }
}
