/*
 * Gathers positioned glyphs into runs of equal face and size, and writes a run out when either
 * changes or Build is called. Build disposes the builder, so a batch serves for one blob.
 */
using System.Runtime.InteropServices;

namespace KestroGames.Engine;

/// <summary>Collects glyphs of any face and size into one blob.</summary>
sealed class GlyphBatch
{
    readonly SKTextBlobBuilder builder = new();
    readonly List<ushort> ids = [];
    readonly List<SKPoint> places = [];
    FontFace? face;
    float size;

    public void Add(in ShapedGlyph glyph, float fontSize, SKPoint place)
    {
        if (glyph.Face != face || fontSize != size)
        {
            EndRun();
            face = glyph.Face;
            size = fontSize;
        }
        ids.Add(glyph.Id);
        places.Add(place);
    }

    public SKTextBlob? Build()
    {
        EndRun();
        var blob = builder.Build();
        builder.Dispose();
        return blob;
    }

    void EndRun()
    {
        // Also reached before the first glyph, when face is still null.
        if (ids.Count == 0) return;
        builder.AddPositionedRun(CollectionsMarshal.AsSpan(ids), face!.At(size), CollectionsMarshal.AsSpan(places));
        ids.Clear();
        places.Clear();
    }
}
