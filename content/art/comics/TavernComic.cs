/*
 * Draws the tavern story as a strip of scenes, one method to a scene, each painting straight onto
 * the pen it is handed. The methods are private, so Panels is the only way in, and it sets their
 * order. Within a scene the order of calls is the depth: backdrop first, then figures, then the
 * counter that hides their lower halves, then props and lettering. Moving a call up or down
 * therefore changes what covers what.
 */
using static KestroGames.Content.ComicKit;
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>The new hero wants a beer, and leaves with a treasure map instead.</summary>
static class TavernComic
{
    static readonly SKColor Panelling = Hex(0x8A5632), Beer = Hex(0xF4B63A);

    public static readonly ComicPanel[] Panels =
        [new(700, Nightfall), new(601, Stares), new(651, Order), new(313, Longing), new(314, Spill), new(520, Whisper), new(300, Vision), new(457, Departure)];

    static void Nightfall(Pen pen)
    {
        // Light is a setting that stays on the pen. Countryside, the tavern and the glow are
        // painted at night; it goes back to Day before the hero and goose, who would otherwise be
        // painted by night light as well.
        pen.Light = LightTable.Night;
        Countryside(pen, 420);
        // First throws if no house bears the name "tavern", so renaming that house breaks this
        // panel.
        pen.Sized(290, 500, 1.02, () => TownHouse.All.First(house => house.Name == "tavern").Draw(pen));
        pen.Glow(380, 530, 280, Sunlight.Fade(.4), .3);
        pen.Light = LightTable.Day;
        Hero(pen, 170, 566, .46, Pose.Walk, Mood.Happy, mirrored: true);
        pen.Goose(60, 566, .5, 1);
    }

    static void Stares(Pen pen)
    {
        Indoors(pen, Panelling, (300, 300));
        // The tuples run from the smallest y to the largest, so the wizard is painted last, over
        // the others. The with expression copies the shared mood and changes only where the eyes
        // look.
        foreach (var (x, y, name, mood) in new[] { (100, 620, "farmer", Mood.Angry), (500, 640, "elf", Mood.Sly), (304, 680, "wizard", Mood.Scared) })
            Put(pen, x, y, .62, figure => QuestGivers.Create(figure, name, mood with { LookX = -.6 }));
        Counter(pen, 510);
        pen.Thing(Things.Mug, 90, 480, 100);
        pen.Candle(470, 520, 1.3);
        Noise(pen, "?!", 480, 140, 100, 10);
    }

    static void Order(Pen pen)
    {
        Indoors(pen, Panelling, (460, 260));
        pen.Board(300, 190, 360, 20, Oak);
        // Bottles stand 48 apart, from x 330 to 618, and so stay on the shelf that starts at 300.
        for (int i = 0; i < 7; i++) pen.Bottle(330 + i * 48, 190, 1.1, i);
        Put(pen, 470, 640, .76, figure => new Landlady(figure));
        Counter(pen, 480);
        var ordering = Pose.Stand with { Hand = (-190, -400), Bend = -1 };
        Put(pen, 130, 750, .72, figure => new WarriorOutfit(figure, Greenhorn.Looks) { Pose = ordering, Face = Mood.Happy, InHand = EmptyHand }, mirrored: true);
        Bubble(pen, 220, 140, 84, (190, 280));
        pen.Thing(Things.Mug, 222, 138, 124);
    }

    static void Longing(Pen pen)
    {
        Rays(pen, (156, 400), Hex(0xF0B23A));
        Hero(pen, 166, 680, .9, Pose.Stand with { Hand = (-260, -100) }, Mood.Happy with { LookY = .6, Pupil = .7 });
        Counter(pen, 510);
        pen.Thing(Things.Mug, 166, 440, 190);
        foreach (var (x, y) in new[] { (50, 390), (270, 350), (260, 70) }) pen.Spark(x, y, 22, SKColors.White);
    }

    static void Spill(Pen pen)
    {
        Rays(pen, (170, 450), Alarm);
        Counter(pen, 510);
        Bang(pen, 190, 470, 130, Flash);
        Thump(pen, 196, 452, Hex(0x5A2A3A), Hex(0x9A9A3A));
        // The beer starts at (110, 230), the very point where the mug is placed next, so the mug
        // covers the start of the stream.
        pen.Cel(Smooth(Sharp(110, 230), (40, 290), (30, 400), (56, 410), (76, 320), Sharp(120, 290)), Beer, 4, 8);
        pen.Thing(Things.Mug, 110, 230, 160, -70);
        foreach (var (x, y) in new[] { (40, 450), (78, 430), (56, 490) }) pen.Cel(Oval(x, y, 9, 14), Beer, 3, 3);
        Noise(pen, "BONK!", 156, 112, 70, -9);
    }

    static void Whisper(Pen pen)
    {
        Indoors(pen, Hex(0x4A3A6A), (120, 440));
        Put(pen, 340, 690, .8, figure => QuestGivers.Create(figure, "questgiver", Mood.Sly));
        Counter(pen, 510);
        pen.Thing(Things.Map, 250, 470, 190, -8);
        pen.Candle(70, 520, 1.6);
        Noise(pen, "Psst!", 120, 200, 64, -12);
    }

    static void Vision(Pen pen)
    {
        Rays(pen, (150, 420), Hex(0x8A5AC8));
        // The remainder is taken before 20 is added, so x stays between 20 and 289: i = 5 gives
        // 285, i = 6 wraps round to 68. The chest comes after the loop and stands in front of the
        // heap.
        for (int i = 0; i < 26; i++) Coin(pen, 20 + i * 53 % 270, 520 + i * 2, Dice.SwingAt(i) * 30);
        pen.Stand(150, 530, .56, figure => new Chests(figure).Open());
        foreach (var (x, y) in new[] { (50, 270), (250, 240), (70, 150), (236, 110) }) Coin(pen, x, y, x + y);
        Noise(pen, "!", 150, 250, 240, 5);
    }

    static void Departure(Pen pen)
    {
        Countryside(pen, 380);
        pen.Cel(Strip(150, 110, (-40, 550), (230, 540), (520, 500)), Twine, 4, 8, false);
        Streaks(pen, (20, 220), (110, 0), (0, 44), 5);
        // The dust trails off behind the hero: centres at x 150, 100 and 50, with the third number
        // falling from 40 to 34 to 28.
        for (int i = 0; i < 3; i++) pen.Cel(Puff(150 - i * 50, 530 - i * 8, 40 - i * 6, 26 - i * 3, i), Cream, 3, 6, false);
        pen.At(250, 530, 10, 1, 1, () => Hero(pen, 0, 0, .56, Pose.Walk, Mood.Silly, mirrored: true));
        pen.Goose(76, 566, .62, 1);
    }
}
