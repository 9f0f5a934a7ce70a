/*
 * Holds the names, texts, pictures and sounds of the content against the literals, rules and
 * screens that ask for them, in both directions. The constructor puts the real content in place
 * and collects logged errors. Most tests then add findings to the same set, usually through
 * Reject, and assert once at the end that it is empty; the sound test works in parallel and keeps
 * a bag of its own.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using KestroGames.Content;
using KestroGames.Tests;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Compares what the program asks of content with what there is. Each test lists all its findings at once. What nobody asks for fails, too.</summary>
public sealed partial class ContentLintTests : Fresh
{
    /// <summary>Stands for a symbol in a text.</summary>
    const char Symbol = '\uFFFC';

    /// <summary>
    /// Sorted and without repeats, so that a finding met twice is listed once and the report keeps
    /// its order.
    /// </summary>
    readonly SortedSet<string> faults = [];

    public ContentLintTests()
    {
        ContentSource.Current = new GameContent();
        Wiring.Fill();
        Log.Written += (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
    }

    [Fact]
    public void What_is_asked_for_by_rule_can_be_read_as_its_type()
    {
        // Its keys become the names that are asked of the content while bundles load and
        // properties are read; they are compared with the painter at the end.
        var asked = new ConcurrentDictionary<string, bool>();
        ContentSource.Current = new RecordingContent(new GameContent(), asked);
        using var host = new OffscreenHost(64, 36);
        var shelved = Shelf.All.ToLookup(entry => (entry.Bundle, entry.Asset));
        var missing = new List<string>();
        // Both graphics settings are gone through, so that names asked for under either one are
        // recorded.
        foreach (bool low in (bool[])[false, true])
        {
            GameModelManager.CurrentGameModel.Settings.SdGraphics = low;
            foreach (var bundle in RuledNames.All.GroupBy(name => name.AssetBundle))
            {
                // Names without a shelf are only noted. Loading is left to those that exist, and a
                // bundle with none of them is skipped.
                missing.AddRange(bundle.Where(name => !shelved.Contains((name.AssetBundle, name.AssetName)))
                    .Select(name => $"{name.AssetBundle}:{name.AssetName}"));
                var there = bundle.Where(name => shelved.Contains((name.AssetBundle, name.AssetName))).ToArray();
                if (there.Length > 0) BundleCache.Load($"package:{bundle.Key}", bundle.Key, "", load =>
                {
                    foreach (var name in there) load.Bundle!.LoadAsset(name.AssetName, name.Type!, _ => { });
                });
            }
            // Gives pending loads time to finish before the setting changes.
            host.Run(0.2);
        }
        // The values are thrown away: reading a property is enough to have its picture asked for
        // and recorded.
        foreach (var provider in (Type[])[typeof(IconProvider), typeof(UIAssetProvider), typeof(SpriteProvider)])
            foreach (var picture in provider.GetProperties().Where(picture => picture.PropertyType == typeof(Sprite))) picture.GetValue(null);
        Reject("sets have no fields", RuledNames.All.Where(name => IsEmptySet(name.Type!)).Select(name => name.Type!.Name));
        Reject("assets lie on no shelf", missing);
        Reject("pictures are not painted", asked.Keys.AsParallel().Where(name => !Painter.Knows(name)));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Texts_can_be_shown_in_every_language()
    {
        var label = new SceneObject("label", Main.Root.Rect).Add<RichText>();
        var problems = new List<string>();
        var english = TextFiles.Read("en", problems);
        foreach (string language in LocaProvider.SupportedLanguages)
        {
            var texts = language == "en" ? english : TextFiles.Read(language, problems);
            foreach (var (id, text) in texts)
            {
                // The replacement turns both the opening and the closing tag of a password link
                // into those of bold text, so the search for leftover tags does not take the pair
                // for a mistake.
                label.Markup = VQRichTextHelper.CorrectFullRichText(text.Replace("password recovery>", "b>"), LocaSettings.None);
                string place = $"{language} {id}";
                // Markup that was understood is gone from the plain text, so whatever still looks
                // like a tag there was not.
                if (Tag.Match(label.PlainText) is { Success: true } tag) faults.Add($"{place}: unknown or unfinished {tag.Value}");
                // Spaces, control characters and symbols need no glyph. FirstOrDefault gives '\0'
                // when no letter is missing, which the pattern leaves out.
                if (label.PlainText.FirstOrDefault(letter => letter > ' ' && letter != Symbol && !label.HasGlyph(letter)) is var strange and not '\0')
                    faults.Add($"{place}: no letter {strange}");
                if (!english.TryGetValue(id, out string? original)) faults.Add($"{place}: not in English");
                else if (!Placeholders(text).SetEquals(Placeholders(original))) faults.Add($"{place}: other placeholders than in English");
            }
            // A language that does not count as written may lack texts; those it has are still
            // checked above.
            if (TextFiles.IsWritten(language)) Reject($"{language}: texts are not translated", english.Keys.Except(texts.Keys));
        }
        faults.UnionWith(problems);
        Reject("texts are not written", RuledNames.Texts.Where(id => !english.ContainsKey(id)));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Finds slips of the pen in names.</summary>
    [Fact]
    public void Names_in_the_program_are_names_of_something()
    {
        var pictures = Painter.Words.SelectMany(Painter.ExamplesOf).Select(picture => picture.Replace('/', '_'));
        var assets = Shelf.All.SelectMany(entry => entry.Bundle.Split('/').Append(entry.Asset));
        // Line breaks around each name let one search find a whole name, or just its beginning or
        // end.
        string known = $"\n{string.Join('\n', TextFiles.Read("en").Keys.Concat(assets).Concat(pictures))}\n";
        string[] words = ProgramWords().Distinct().ToArray();
        // Words without an underscore are left out, as they could be ordinary English.
        Reject("words of the program name nothing",
            words.Where(word => word.Contains('_') && Identifier.IsMatch(word) && !OtherWords.All.Contains(word) && !IsKnown(word)));
        Reject("sounds lie on no shelf",
            words.Where(word => word.HasPrefix("sounds/") && !Shelf.All.Any(entry => $"{entry.Bundle}/{entry.Asset}".HasPrefix(word))));
        // Only words with something after their last slash are checked here; one that ends in a
        // slash is a mere beginning.
        Reject("pictures are not painted", words.Where(IsPictureName).AsParallel().Where(name => !Painter.Knows(name)));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        // Parts of names end or begin where others are joined on.
        bool IsKnown(string word) => known.Contains(word.StartsWith('_') || word[^1] is '_' or '0' ? word : $"\n{word}\n")
            || known.Contains($"\n{word}_") || known.Contains($"_{word}\n") || known.Contains($"_{word}_");
    }

    /// <summary>Everything is heard and nothing crackles, not even where a loop begins again.</summary>
    [Fact]
    public void Sounds_are_loud_enough_and_loops_have_no_seam()
    {
        const float Quiet = 0.05f, Full = 0.999f, MostLoss = 6;
        var content = new GameContent();
        var found = new ConcurrentBag<string>();
        // A recipe that lies on several shelves is rendered and judged once.
        var kinds = Shelf.All.Where(entry => entry.Recipe is SoundRecipe).DistinctBy(entry => entry.Recipe).ToList();
        Parallel.ForEach(kinds, entry =>
        {
            string name = $"{entry.Bundle}/{entry.Asset}";
            // Samples are scaled to the volume they are played at, so the limits apply to what is
            // heard.
            float volume = (float)((SoundRecipe)entry.Recipe).Synth.PlayedAt;
            float[] samples = [.. content.Sounds(name)!.Samples.Select(sample => sample * volume)];
            float peak = samples.Max(Math.Abs);
            // Max passes over NaN among ordinary numbers, so finiteness needs its own check.
            if (peak < Quiet || !samples.All(float.IsFinite)) found.Add($"{name} is silent");
            if (!name.HasPrefix("sounds/voice/") && LossOnSmallSpeakers(samples) is > MostLoss and var loss)
                found.Add($"{name} loses {loss:0.0} dB on small speakers");
            if (peak > Full) found.Add($"{name} is clipped");
            // Only ambient sounds are held to the seam rule. The return ends the work on this
            // sound, not the loop.
            if (!name.HasPrefix("sounds/ambient/")) return;
            float seam = Math.Abs(samples[0] - samples[^1]);
            // The largest step between neighbours is the measure: if it is 0.1, a step of 0.3 from
            // the last sample to the first is reported.
            float usual = samples.Zip(samples.Skip(1), (one, next) => Math.Abs(next - one)).Max();
            if (seam > usual) found.Add($"{name} jumps by {seam:0.00} where it begins again");
        });
        // Guards against a pass that merely comes from finding hardly any sounds.
        Assert.True(kinds.Count > 100);
        Assert.Empty(found);
    }

    /// <summary>Decibels that are gone after two high-pass filters at 250 Hz.</summary>
    static double LossOnSmallSpeakers(float[] samples)
    {
        // Coefficient of a state-variable filter for 250 Hz at the synth's sample rate.
        double tune = 2 * Math.Sin(Math.PI * 250 / Synth.Rate);
        double whole = 0;
        double left = 0;
        var filters = new (double Low, double Band)[2];
        foreach (float sample in samples)
        {
            double high = sample;
            // Taken by reference, since the state must last from sample to sample; a copy would
            // lose it. The high part of the first filter feeds the second.
            foreach (ref var filter in filters.AsSpan())
            {
                filter.Low += tune * filter.Band;
                high -= filter.Low + Math.Sqrt(2) * filter.Band;
                filter.Band += tune * high;
            }
            whole += sample * sample;
            left += high * high;
        }
        // Compares energy before and after: if a quarter is left, the loss is 10 · log10(4), about
        // 6.02 dB, just over the limit.
        return 10 * Math.Log10(whole / left);
    }

    /// <summary>What lies on a shelf is asked for by somebody: by a rule, or by words of the program and its screens.</summary>
    [Fact]
    public void Assets_and_texts_are_asked_for_by_somebody()
    {
        var ruled = RuledNames.All.SelectMany(name => (string[])[name.AssetBundle, name.AssetName]).ToHashSet();
        var screens = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content", "screens"), "*.xml", SearchOption.AllDirectories)
            .Select(File.ReadAllText);
        string[] spoken = [.. ProgramWords(), .. Literals.Of(typeof(PracticeWorld.World).Assembly), .. Literals.Of(typeof(GameContent).Assembly), .. screens];
        string written = string.Join('\n', spoken);
        // Paths and templates are cut into pieces, so that a part of a bundle's path can be
        // matched as a whole word.
        var words = spoken.SelectMany(word => word.Split('/', '{', '}', '"', ' ')).ToHashSet();
        // An asset passes if its bundle is named by a rule, or if its own name or any one part of
        // the bundle's path occurs as a word.
        Reject("assets are asked for by nobody",
            Shelf.All.Where(entry => !entry.IsTwin && !ruled.Contains(entry.Bundle) && !entry.Bundle.Split('/').Append(entry.Asset).Any(words.Contains))
            .Select(entry => $"{entry.Bundle}:{entry.Asset}"));
        var texts = TextFiles.Read("en");
        var ids = RuledNames.Texts.ToHashSet();
        Reject("texts are asked for by nobody", texts.Keys.Where(id => !ids.Contains(id) && !id.HasPrefix("help_") && !written.Contains(id) && !IsJoined(id)));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        // A beginning in the program, or an end and what stands before it.
        bool IsJoined(string id) => Enumerable.Range(3, Math.Max(0, id.Length - 3))
            .Any(place => id[place - 1] is '_' or '0' && (words.Contains(id[..place]) || (words.Contains(id[(place - 1)..]) && IsKnown(id[..(place - 1)]))));

        // Trailing digits and underscores go first, so "quest_12" is looked for as "quest". The
        // two functions call each other with ever shorter beginnings, so the search ends.
        bool IsKnown(string beginning) => written.Contains(beginning.TrimEnd(['_', .. "0123456789"])) || IsJoined(beginning);
    }

    static IEnumerable<string> ProgramWords() =>
        ((Assembly[])[typeof(ContentManager).Assembly, typeof(GameModel).Assembly, typeof(ContentIdentifierHelper).Assembly,
            typeof(Wiring).Assembly]).SelectMany(Literals.Of);

    /// <summary>Whole names only; the paths of bundles and sounds may hold a painter's word too.</summary>
    static bool IsPictureName(string word) => word.Split('/') is [var first, .., not ""] && Painter.Words.Contains(first)
        && !Shelf.All.Any(entry => $"{entry.Bundle}/{entry.Asset}".Contains(word));

    /// <summary>
    /// A set, because a translation may reorder or repeat placeholders: "%1 of %2" matches "%2:
    /// %1".
    /// </summary>
    static HashSet<string> Placeholders(string text) => [.. Placeholder.Matches(text).Select(match => match.Value)];

    static bool IsEmptySet(Type type) => type.Assembly == typeof(ContentIdentifierHelper).Assembly && type.GetProperties().Length == 0;

    void Reject(string what, IEnumerable<string> names)
    {
        // The pattern matches only when at least one name is left, so an empty list adds no fault.
        if (names.Distinct().Order().ToArray() is [_, ..] all) faults.Add($"{what}: {string.Join(", ", all)}");
    }

    /// <summary>
    /// The closing bracket is optional, so that a tag somebody forgot to finish is found too.
    /// </summary>
    [GeneratedRegex("<[^>]{0,20}>?")]
    private static partial Regex Tag { get; }

    [GeneratedRegex("%[0-9]+")]
    private static partial Regex Placeholder { get; }

    /// <summary>
    /// Two letters in a row are required, which keeps out strings such as "0_1" or "x_2".
    /// </summary>
    [GeneratedRegex("^[a-z0-9_]*[a-z]{2}[a-z0-9_]*$")]
    private static partial Regex Identifier { get; }
}
