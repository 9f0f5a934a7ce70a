/*
 * Draws a whole head by letting several part painters add to one Figure. Draw builds a single
 * HeadMeasures from face, mood and turn and hands it to each part, so that hair, eyes and marks
 * agree on where things lie. The parts are called from back to front, and this order decides what
 * covers what.
 */
namespace KestroGames.Content;

/// <summary>The head of a player or of anybody built like one.</summary>
sealed class PlayerHead(Figure figure, FaceFeatures face, Mood? mood = null, double turn = PlayerHead.UsualTurn) : Creature(figure)
{
    public const double UsualTurn = -9;

    /// <summary>Neck, shoulders and clothes below the head.</summary>
    public bool HasShoulders { get; init; }

    public static readonly uint[][] SkinColours =
    [
        [0xFAD0A8, 0xEDB284, 0xC98A5C, 0x9A6442],
        [0xF8DCC0, 0xF2CDA6, 0xEBC9B4, 0xD9B08A],
        [0xF6BC94, 0xE8A67A, 0xF0B096, 0xC08058],
        [0xF6BE9C, 0xEBA984, 0xF2C8A4, 0xC98C68],
        [0x86A84C, 0x6C9048, 0x98A058, 0x5E8A66],
        [0x8878B8, 0x6A6AA4, 0x9C86A8, 0x56648E],
        [0xB4C850, 0x92BC44, 0xCDBE54, 0x7CB060],
        [0xD0503A, 0xB03648, 0xDC7440, 0x97406E],
    ];

    public static readonly uint[] HairColours = [0x33262E, 0x5C3722, 0x93502A, 0xE4B450, 0xD0561F, 0xA9A6A4, 0xEFE9DC, 0x3F74A8, 0x4F9250, 0xD0628E];

    public void Draw()
    {
        var measures = new HeadMeasures(Figure, face, mood, turn);
        var hair = new HeadHair(Figure, measures);
        var features = new HeadFeatures(Figure, measures);
        var marks = new HeadMarks(Figure, measures);
        // Hair is split in two: this half goes down before the skull and FrontHair follows after
        // the face, so the head sits between them.
        hair.BackHair();
        // Off unless the caller sets HasShoulders; it comes before ears and skull so that the head
        // overlaps the neck.
        if (HasShoulders) new HeadBust(Figure, measures).Plain();
        features.Ears();
        features.Skull();
        marks.FlatMarks();
        features.Eyes();
        if (measures.HasPatch) features.Patch();
        features.Glasses();
        features.Brows();
        features.Mouth();
        new HeadBeard(Figure, measures).Beard();
        features.Nose();
        hair.FrontHair();
        hair.Horns();
        marks.RaisedMarks();
        marks.Extras();
    }
}
