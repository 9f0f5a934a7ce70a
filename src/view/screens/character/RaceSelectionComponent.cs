/*
 * Keeps race tiles, portraits and a description in step with one character. Assigning Character or
 * calling SetGender redraws the portraits; SetRace writes the race, marks its tile and rewrites
 * the text. Assigning a character leaves tiles and text as they were until SetRace or Describe
 * runs.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Offers the eight races, each with a face in the clothes of the character's class.</summary>
public sealed class RaceSelectionComponent : Component
{
    [Bound] LocaText raceTitleText = null!;
    [Bound] List<Image> raceTiles = null!;
    [Bound] List<PortraitComponent> racePortraits = null!;
    [Bound] RichText raceDescription = null!;

    /// <summary>
    /// Stands in until Character is assigned, so that the methods have something to read and write.
    /// </summary>
    ICharacter character = new Character();

    public Action<Race>? OnRaceChanged { get; set; }

    public int PortraitCount => racePortraits.Count;

    public ICharacter Character
    {
        set
        {
            character = value;
            UpdateRacePortraits(randomize: false);
        }
    }

    /// <summary>Languages may end the word with a colon, as before a value.</summary>
    protected override void OnWake()
    {
        raceTitleText.PostProcess = title => title.CutOffAt(":");
        raceTitleText.Localize();
    }

    public void UpdateRacePortraits(bool randomize)
    {
        // Changes the character itself and not just the faces, so whoever holds it sees the gender
        // too.
        if (character.Gender == Gender.None) character.Gender = Gender.Male;
        for (int i = 0; i < racePortraits.Count; i++)
        {
            var portrait = racePortraits[i];
            // The portraits must be bound in the order of the Race values, from 1: the first shows
            // (Race)1, the eighth (Race)8. SetRace counts the tiles in the same way.
            portrait.Race = (Race)(i + 1);
            portrait.Class = character.Class;
            portrait.Gender = character.Gender;
            if (randomize) portrait.Randomize();
        }
    }

    public void SetRace(Race race)
    {
        character.Race = race;
        // For race 3 the third tile gets "racetile/3/chosen" and the first plain "racetile/1",
        // which also clears the earlier mark.
        for (int i = 0; i < raceTiles.Count; i++) raceTiles[i].Picture = $"racetile/{i + 1}" + (i + 1 == (int)race ? "/chosen" : "");
        Describe();
        // Comes last, so that a listener finds character, tiles and text already changed.
        OnRaceChanged?.Invoke(race);
    }

    public void SetGender(Gender gender)
    {
        character.Gender = gender;
        UpdateRacePortraits(randomize: false);
    }

    /// <summary>Also after a change of the language.</summary>
    public void Describe()
    {
        if (character.Race == Race.None) return;
        string name = LocaProvider.Localize(CharacterLocaHelper.GetFolkNameSingularTextID(character.Race));
        raceDescription.Markup = $"<b><uppercase>{name}</uppercase></b>".Colorize(ColorProvider.FontColors.Default)
            + "\n" + LocaProvider.Localize(CharacterLocaHelper.GetFolkInfoTextID(character.Race));
    }
}
