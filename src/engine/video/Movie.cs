using System.Buffers.Binary;
using System.Text;

namespace KestroGames.Engine;

/// <summary>A film as a row of JPEG pictures with one track of sound: what a Motion-JPEG AVI file with 16-bit PCM holds.</summary>
/// <param name="Frames">An empty one repeats the picture before.</param>
public sealed record Movie(int Width, int Height, double FramesPerSecond, IReadOnlyList<ReadOnlyMemory<byte>> Frames, SoundData Sound)
{
    const int ChunkHead = 8, Tag = 4, Pcm = 1, SampleBits = 16;

    public double Seconds => Frames.Count / FramesPerSecond;

    /// <exception cref="InvalidDataException">The bytes are damaged, or a film of another kind.</exception>
    public static Movie Read(byte[] file)
    {
        if (file.Length < ChunkHead + Tag || TagAt(file, 0) != "RIFF" || TagAt(file, ChunkHead) != "AVI ") throw new InvalidDataException("not an AVI file");
        var chunks = Chunks(file, depth: 0).ToArray();
        var head = chunks.FirstOrDefault(chunk => chunk.Name == "avih").Body.Span;
        ReadOnlyMemory<byte>[] frames = [.. chunks.Where(chunk => chunk.Name.EndsWith("dc", StringComparison.Ordinal)).Select(chunk => chunk.Body)];
        if (head.Length < 40 || Number(head, 0) <= 0 || frames.Length == 0) throw new InvalidDataException("no pictures");
        if (frames[0].Span is not [0xFF, 0xD8, ..]) throw new InvalidDataException("the pictures are not JPEG");
        return new(Number(head, 32), Number(head, 36), 1e6 / Number(head, 0), frames, ReadSound(chunks));
    }

    /// <summary>The first channel. A film with sound of another kind plays in silence.</summary>
    static SoundData ReadSound((string Name, ReadOnlyMemory<byte> Body)[] chunks)
    {
        var format = chunks.SkipWhile(chunk => chunk.Name != "strh" || !chunk.Body.Span.StartsWith("auds"u8)).Skip(1).FirstOrDefault().Body.Span;
        if (format.Length < 16 || Short(format, 0) != Pcm || Short(format, 14) != SampleBits) return new([]);
        int rate = Number(format, 4);
        short stride = Short(format, 12);
        if (rate <= 0 || stride < sizeof(short)) return new([]);

        var samples = new List<float>();
        foreach (var (_, body) in chunks.Where(chunk => chunk.Name.EndsWith("wb", StringComparison.Ordinal)))
            for (int at = 0; at + stride <= body.Length; at += stride)
                samples.Add(Short(body.Span, at) / (float)short.MaxValue);
        return new([.. samples], rate);
    }

    /// <summary>All chunks in the order of the file, with the lists opened.</summary>
    static IEnumerable<(string Name, ReadOnlyMemory<byte> Body)> Chunks(ReadOnlyMemory<byte> rest, int depth)
    {
        const int DeepestList = 4;
        while (rest.Length >= ChunkHead)
        {
            string name = TagAt(rest.Span, 0);
            int length = Number(rest.Span, Tag);
            if (length < 0 || length > rest.Length - ChunkHead) throw new InvalidDataException("the file is cut short");
            var body = rest.Slice(ChunkHead, length);
            bool isList = name is "RIFF" or "LIST" && length >= Tag && depth < DeepestList;
            foreach (var chunk in isList ? Chunks(body[Tag..], depth + 1) : [(name, body)]) yield return chunk;
            rest = rest[Math.Min(rest.Length, ChunkHead + length + length % 2)..];
        }
    }

    static string TagAt(ReadOnlySpan<byte> bytes, int at) => Encoding.ASCII.GetString(bytes.Slice(at, Tag));

    static int Number(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadInt32LittleEndian(bytes[at..]);

    static short Short(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadInt16LittleEndian(bytes[at..]);
}
