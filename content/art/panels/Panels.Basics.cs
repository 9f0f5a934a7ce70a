using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Plain fills and the containers that code asks for by their own names.</summary>
partial class Panels
{
    static PanelPart? Basic(ArtName name) => name.Rest switch
    {
        "pixelsprite" => new(4, 4, 0, 0, pen => pen.Box(0, 0, 4, 4, SKColors.White)),
        // Empty: it stands wherever a picture is still on its way, often for a single frame.
        "defaultsprite" => new(128, 128, 0, 0, _ => { }),
        "portraitglowsprite" => new(256, 256, 0, 0, pen => pen.Glow(128, 128, 128, SKColors.White, blend: SKBlendMode.SrcOver)),
        "lineargradientbottom" => Gradient(false, true),
        "lineargradienttop" => Gradient(true, false),
        "bilineargradient" => Gradient(true, true),
        "programicon" => new(128, 128, 0, 0, Logo.DrawIcon),
        "gamelogosprite" => new(1180, 400, 0, 90, pen => Logo.Draw(pen, 590, 262, 196)),
        "gamelogowintersprite" => new(1180, 400, 0, 90, pen => Logo.Draw(pen, 590, 262, 196, snow: true)),
        "slicedbuttondefault" => Button(new("panel/button/neutral")),
        "slicedbuttonhighlight" => Button(new("panel/button/neutral/hover")),
        "slicedbuttonpressed" => Button(new("panel/button/neutral/pressed")),
        "slicedbuttondisabled" => Button(new("panel/button/neutral/disabled")),
        "cloudbackgrounddefault" => Bubble(Hex(0xF6EACB)),
        "cloudbackgroundhighlighted" => Bubble(Hex(0xFFF8E0)),
        "cloudbackgroundinactive" => Bubble(Hex(0xC9BDA4)),
        "infobubble" => new(160, 72, 10, InfoBubble),
        "speech" => new(140, 40, 14, pen =>
        {
            pen.Blur(RoundBox(3, 10, 140, 140, 30), Hex(0x140A14).Fade(.4), 8);
            pen.Cel(RoundBox(0, 0, 140, 140, 30), Paper, 4.6, 5);
        }),
        "speech/tail" => new(96, 60, 0, 8, SpeechTail),
        "uicontainerstraight" or "uicontainerdefault" => Frame(new("panel/panel")),
        "uicontainerhighlight" => Frame(new("panel/row/chosen")),
        "uicontainerstraightinactive" => Frame(new("panel/dark")),
        "uicontainerstraightsmall" or "uicontainersmalldefault" or "uicontainerminidefault" => Frame(new("panel/row")),
        "uicontainerstraightsmallinactive" or "uicontainersmallinactive" or "uicontainerminiinactive" => Frame(new("panel/row/off")),
        _ when name[1] == "tabsfivesections" => FiveTabs(name.Number(2, 1)),
        _ => null,
    };

    /// <summary>White that fades away from one edge, or from both; code gives it its colour.</summary>
    static PanelPart Gradient(bool atTop, bool atBottom) => new(64, 256, 0, 0, pen =>
    {
        SKColor Edge(bool solid) => SKColors.White.WithAlpha((byte)(solid ? 255 : 0));
        SKColor[] colours = atTop && atBottom ? [Edge(true), Edge(false), Edge(true)] : [Edge(atTop), Edge(atBottom)];
        pen.GradientDown(RoundBox(0, 0, 64, 256, 0), colours);
    });

    /// <summary>A speech bubble without its tail.</summary>
    static PanelPart Bubble(SKColor colour) => new(120, 44, 10, pen => pen.Cel(RoundBox(0, 0, 120, 120, 40), colour, 4.6, 6));

    static readonly SKColor Paper = Hex(0xFFF8E8);

    /// <summary>Its tail, at the upper left, lies within the corner, which keeps its size.</summary>
    static void InfoBubble(Pen pen)
    {
        pen.Blur(RoundBox(3, 44, 156, 116, 26), Hex(0x140A14).Fade(.35), 7);
        pen.Cel(Polygon(2, .5, (26, 46), (14, 2), (66, 46)), Paper, 4.6, 3);
        pen.Cel(RoundBox(0, 34, 160, 126, 26), Paper, 4.6, 5);
        pen.Fill(Polygon(2, 0, (29, 44), (25, 30), (57, 38), (62, 44)), Paper);
    }

    /// <summary>Points at whoever speaks, to the left. Its open end lies over the edge of the bubble.</summary>
    static void SpeechTail(Pen pen)
    {
        pen.Cel(Polygon(2, .5, (84, 4), (0, 52), (84, 44)), Paper, 4.6, 3);
        pen.Fill(Polygon(2, 0, (78, 8), (96, 2), (96, 46), (78, 43)), Paper);
    }

    /// <summary>A box with five tabs on top, one of them chosen.</summary>
    static PanelPart FiveTabs(int chosen) => new(640, 320, 0, 14, pen =>
    {
        const double TabWidth = 124, TabStep = 129;
        for (int i = 0; i < 5; i++)
            if (i != chosen - 1) DrawTab(i, Hex(0x9A6536), 10);
        var box = RoundBox(0, 64, 640, 256, 14);
        pen.Ink(box, 4);
        pen.Fill(box, DarkGold);
        pen.Fill(RoundBox(5, 69, 630, 246, 10), Hex(0xF0E1BB));
        DrawTab(chosen - 1, Hex(0xF0E1BB), 0);
        pen.Box(TabStep * (chosen - 1) + 5, 60, TabWidth - 10, 14, Hex(0xF0E1BB));

        void DrawTab(int place, SKColor colour, double down)
        {
            pen.Canvas.Save();
            pen.Canvas.ClipRect(new SKRect(-10, -10, 660, 70));
            var tab = RoundBox(TabStep * place, down, TabWidth, 110, 18);
            pen.Ink(tab, 4);
            pen.Fill(tab, colour == Hex(0x9A6536) ? DarkGold : Gold);
            var face = RoundBox(TabStep * place + 5, down + 5, TabWidth - 10, 110, 14);
            pen.Fill(face, colour);
            pen.Band(face, 3, 5, colour.Light(1.2));
            pen.Canvas.Restore();
        }
    });
}
