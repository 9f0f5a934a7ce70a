/*
 * Builds a Motion-JPEG AVI with one channel of 16-bit PCM sound from the inside out. Numbers and
 * Pair make the header fields, Chunk puts a name and a length before a body, and Nest joins
 * finished chunks into a list. A length is known only once its body is complete, so the whole file
 * is put together in memory. Movie.Read takes the same structure apart.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace KestroGames.Engine;

/// <summary>Writes a <see cref="Movie"/> as an AVI file.</summary>
public static class AviWriter
{
    const int Second = 1_000_000, Streams = 2, BytesPerSample = 2;

    public static byte[] Write(Movie movie)
    {
        int width = movie.Width;
        int height = movie.Height;
        int frames = movie.Frames.Count;
        int rate = movie.Sound.Rate;
        // Whole microseconds per picture: 30 pictures a second give 33333.
        int frameTime = (int)Math.Round(Second / movie.FramesPerSecond);
        // Without the clamp, samples beyond -1 and 1 would not fit 16 bits; 1 becomes 32767.
        short[] samples = [.. movie.Sound.Samples.Select(sample => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue))];

        byte[] pictures = Nest("LIST", "strl",
            Chunk("strh", [.. "vidsMJPG"u8, .. Numbers(0, 0, 0, frameTime, Second, 0, frames, 0, -1, 0, 0, Pair(width, height))]),
            Chunk("strf", [.. Numbers(40, width, height, Pair(1, 24)), .. "MJPG"u8, .. Numbers(width * height * 3, 0, 0, 0, 0)]));
        byte[] sound = Nest("LIST", "strl",
            Chunk("strh", [.. "auds"u8, .. Numbers(0, 0, 0, 0, 1, rate, 0, samples.Length, 0, -1, BytesPerSample, 0, 0)]),
            Chunk("strf", Numbers(Pair(1, 1), rate, rate * BytesPerSample, Pair(BytesPerSample, 8 * BytesPerSample))));
        // The order of the stream headers numbers the streams, pictures 0 and sound 1, and the
        // names "00dc" and "01wb" must agree with it. An empty frame becomes a chunk of length 0.
        return Nest("RIFF", "AVI ",
            Nest("LIST", "hdrl", Chunk("avih", Numbers(frameTime, 0, 0, 0, frames, 0, Streams, 0, width, height, 0, 0, 0, 0)), pictures, sound),
            Nest("LIST", "movi", [Chunk("01wb", MemoryMarshal.AsBytes<short>(samples)), .. movie.Frames.Select(frame => Chunk("00dc", frame.Span))]));
    }

    /// <summary>
    /// The kind is part of the body, so its four bytes count in the length.
    /// </summary>
    static byte[] Nest(string name, string kind, params byte[][] chunks)
    {
        using var body = new MemoryStream();
        body.Write(Encoding.ASCII.GetBytes(kind));
        foreach (byte[] chunk in chunks) body.Write(chunk);
        return Chunk(name, body.ToArray());
    }

    /// <summary>Filled up to an even length.</summary>
    static byte[] Chunk(string name, ReadOnlySpan<byte> body) =>
        [.. Encoding.ASCII.GetBytes(name), .. Numbers(body.Length), .. body, .. new byte[body.Length % 2]];

    static byte[] Numbers(params ReadOnlySpan<int> numbers) => MemoryMarshal.AsBytes(numbers).ToArray();

    /// <summary>Two numbers of 16 bits in the place of one.</summary>
    static int Pair(int first, int second) => first | second << 16;
}
