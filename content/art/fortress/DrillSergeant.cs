namespace KestroGames.Content;

/// <summary>The sergeant's opinion of an attack, from 0 for a walk-over to 4 for a funeral. His moustache sinks with the odds.</summary>
sealed class DrillSergeant(Figure figure) : Creature(figure)
{
    public const int Opinions = 5;

    static readonly Mood[] Moods = [Mood.Happy, Mood.Smug, Mood.Sly with { Slant = 0 }, Mood.Sleepy with { Lid = .25, Slant = -16 }, Mood.Scared];
    static readonly uint[] Complexions = [0xF6AE86, 0xF4BE92, 0xF0C8A0, 0xE6D4B0, 0xC8DCB4];
    static readonly SKColor Whiskers = Hex(0x7A4A2A), Steel = Hex(0xB9C6D6), Sweat = Hex(0x8CDCF8);

    public void Draw(int opinion)
    {
        var skin = Hex(Complexions[opinion]);
        double cheer = 1 - opinion / 2.0;
        Part(Smooth(Sharp(-150, 190), (-124, 112), (0, 84), (124, 112), Sharp(150, 190)), Brick);
        foreach (int side in FarAndNear) Part(Tufts(Oval(side * 112, 116, 42, 18, side * 20), 12, 14), Gold);
        foreach (int side in FarAndNear) Part(Oval(side * 92, 0, 18, 24), skin);
        Part(Smooth((-80, -60), (0, -84), (80, -60), (96, 40), (56, 108), (-56, 108), (-96, 40)), skin);
        foreach (int side in FarAndNear) Eye(side * 36, -16, 23 + opinion, Moods[opinion], side, Sea, skin);
        Mouth(0, 62, 60 + Math.Abs(cheer) * 24, 10 + Math.Abs(cheer) * 26, cheer * 12, "flat");
        foreach (int side in FarAndNear)
            Part(Tube((side * 8, 38, 15), (side * 56, 48 - cheer * 6, 18), (side * (112 + cheer * 12), 56 - cheer * 56, 3)), Whiskers);
        Part(Oval(-2, 18, 23, 19), skin.Darker(.08).Mix(Brick, .2));
        At(0, -58, opinion * 3 - 4, 1, 1, () =>
        {
            Part(Tufts(Oval(14, -88, 26, 22), 14, 18, -.4), Brick);
            Part(Smooth(Sharp(-86, 0), (-62, -58), (0, -78), (62, -58), Sharp(86, 0)), Metal(Steel));
            Part(Tube((-124, 8, 9), (0, -4, 13), (124, 8, 9)), Metal(Steel));
            Part(Star(0, -40, 20), Gold, ink: 3.4);
        });
        for (int drop = 2; drop < opinion; drop++) Part(Smooth(Sharp(drop * 160 - 400, -26), (drop * 160 - 390, 0), (drop * 160 - 410, 0)), Sweat, ink: 3);
    }
}
