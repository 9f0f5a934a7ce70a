/*
 * Draws the squares that items are put in, and the light around a chosen one. Slot gives some
 * parts two names, such as "slot" and "defaultitemslot". ItemSlot covers the closed kinds through
 * its arguments, while SideSlot and Socket are built apart. SlotHalo has no ground of its own, so
 * it can lie over a slot of the same SlotSize.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Places for items.</summary>
partial class Panels
{
    static PanelPart? Slot(ArtName name) => name.Rest switch
    {
        "slot" or "defaultitemslot" => ItemSlot(Hex(0x8A5F34), Hex(0xC8AC77)),
        "slot/common" or "filleditemslot" => ItemSlot(Hex(0xB98550), Hex(0xE7CF9C), .5),
        "slot/rare" => ItemSlot(Hex(0x4FA0D0), Hex(0x3C6C92), .35),
        "slot/epic" or "epicitemslot" => ItemSlot(Gold, Hex(0x8A4E9E), .65, precious: true),
        "slot/off" or "inactiveitemslot" => ItemSlot(Hex(0x8C8272), Hex(0xA89C86)),
        "itemslotnoframe" => ItemSlot(null, Hex(0xC8AC77)),
        "itemslotsidesonly" => SideSlot(Hex(0x8A5F34), Hex(0xC8AC77)),
        "itemslotsidesonlyinactive" => SideSlot(Hex(0x8C8272), Hex(0xA89C86)),
        "slot/chosen" or "itemslothighlight" => SlotHalo(Hex(0xFFF0A0)),
        "itemslothighlightcandrop" => SlotHalo(Hex(0xA8F06A)),
        "slot/socket" => Socket(),
        _ => null,
    };

    const double SlotSize = 128;

    static PanelPart ItemSlot(SKColor? rim, SKColor ground, double glow = 0, bool precious = false) => new(SlotSize, 44, 16, pen =>
    {
        var frame = RoundBox(0, 0, SlotSize, SlotSize, 20);
        if (precious) pen.Blur(RoundBox(-4, -4, SlotSize + 8, SlotSize + 8, 24), Hex(0xFFB52E).Fade(.95), 7);
        // A null rim leaves out outline and gradient, but the hollow keeps its place 8 in, so the
        // ground lies alike with and without a frame.
        if (rim is { } edge)
        {
            pen.Ink(frame, 3.8);
            pen.GradientDown(frame, edge.Light(1.2), edge, edge.Shade(.8));
        }
        var hollow = RoundBox(8, 8, SlotSize - 16, SlotSize - 16, 13);
        pen.Fill(hollow, ground);
        pen.Clip(hollow, () =>
        {
            // Both strokes lie on the hollow's edge, and the clip keeps their inner 13 and 7,
            // which makes a shade that deepens in two steps.
            pen.Stroke(hollow, 26, ground.Shade(1.4).Fade(.35));
            pen.Stroke(hollow, 14, ground.Shade(1.4).Fade(.35));
            if (glow > 0) pen.Glow(SlotSize / 2, SlotSize / 2, SlotSize * .45, (precious ? Hex(0xFFD98A) : Hex(0xFFF6D8)).Fade(glow));
        });
        pen.Band(hollow, 5, 8, ground.Shade(1.3).Fade(.7));
        pen.Stroke(hollow, 2.8, Ink.Fade(.85));
        if (!precious) return;
        foreach (double x in (ReadOnlySpan<double>)[7, SlotSize - 7])
            foreach (double y in (ReadOnlySpan<double>)[7, SlotSize - 7])
                pen.Cel(Polygon(1, .2, (x, y - 11, 0, 3), (x + 11, y, 0, 3), (x, y + 11, 0, 3), (x - 11, y, 0, 3)), Ruby, 3.2, 3);
    });

    /// <summary>Open at top and bottom, for slots that stand in a column.</summary>
    static PanelPart SideSlot(SKColor rim, SKColor ground) => new(SlotSize, 44, 4, pen =>
    {
        pen.Box(0, 0, SlotSize, SlotSize, ground);
        foreach (int side in Sides)
        {
            double x = side < 0 ? 0 : SlotSize - 9;
            pen.Box(x, 0, 9, SlotSize, rim);
            // The dark line joins the rim without a gap: the left rim ends at 9 and its line runs
            // from 9 to 12, the right line runs from 116 to 119, where its rim starts.
            pen.Box(side < 0 ? 9 : SlotSize - 12, 0, 3, SlotSize, Ink.Fade(.85));
        }
    });

    /// <summary>The golden setting that holds a gem.</summary>
    static PanelPart Socket() => new(64, 0, 0, pen =>
    {
        pen.Dot(32, 32, 31, 31, Ink);
        pen.Dot(32, 32, 27, 27, Gold.Shade(.8));
        pen.Dot(31, 30, 24, 24, Gold);
        pen.Dot(32, 32, 18, 18, Ink);
        pen.Dot(33, 34, 13, 13, Hex(0x5A3A3E));
    });

    static PanelPart SlotHalo(SKColor colour) => new(SlotSize, 44, 16, pen =>
    {
        // The inner box is cut away before the blur, so the middle stays clear from 6 to 122, but
        // for the softened edge.
        pen.Blur(RoundBox(-4, -4, SlotSize + 8, SlotSize + 8, 24) - RoundBox(6, 6, SlotSize - 12, SlotSize - 12, 15), colour.Fade(.9), 5);
        pen.Stroke(RoundBox(-1, -1, SlotSize + 2, SlotSize + 2, 21), 5, colour);
    });
}
