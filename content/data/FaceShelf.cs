/*
 * Puts one bundle of face parts on the shelf for each race and sex, with the number of styles
 * taken from FaceLayers. Brows, hair and beard go through Coloured, which nests the styles within
 * hair colours; the other features are flat series.
 */
namespace KestroGames.Content;

sealed class FaceShelf : Shelf
{
    public override void Fill()
    {
        foreach (var race in Enum.GetValues<Race>())
        {
            foreach (bool woman in new[] { false, true })
            {
                string asset = $"{race}{(woman ? "Female" : "Male")}Sprites";
                string word = $"face/{race}{(woman ? "female" : "male")}".ToLowerInvariant();
                int colours = FaceLayers.HairColourCount(race, woman);
                // Demons use the slots differently: horns fill a man's hair and a woman's
                // Special2, jewels a woman's beard. Other women get no beard at all.
                bool horned = race == Race.Demon;
                Put($"portraits/{(woman ? "female" : "male")}/{asset.ToLowerInvariant()}{Q}", $"{asset}{Q}", Rest(word, new
                {
                    MouthSprites = Arts($"{word}/mouth", FaceLayers.MouthStyles),
                    NoseSprites = Arts($"{word}/nose", FaceLayers.NoseStyles),
                    EarsSprites = Arts($"{word}/ears", FaceLayers.EarStyles),
                    EyesSprites = Arts($"{word}/eyes", FaceLayers.EyeStyles),
                    BrowsSprites = Coloured("brows", FaceLayers.BrowStyles),
                    HairSprites = Coloured("hair", horned && !woman ? FaceLayers.HornStyles : FaceLayers.HairStyles),
                    BeardSprites = woman ? Coloured("beard", horned ? FaceLayers.JewelStyles : 0) : Coloured("beard", FaceLayers.BeardStyles),
                    SpecialSprites = Arts($"{word}/special", FaceLayers.SpecialStyles(race, woman)),
                    Special2Sprites = Arts($"{word}/special2", horned && woman ? FaceLayers.HornStyles : 0),
                }));

                // One entry for each colour, with all styles inside, at paths such as
                // face/demonfemale/brows/2. Zero styles give an empty list, not colours without
                // sprites.
                IEnumerable<object> Coloured(string feature, int styles) =>
                    styles == 0 ? [] : Range(1, colours).Select(colour => new { Sprites = Arts($"{word}/{feature}/{colour}", styles) });
            }
        }
    }
}
