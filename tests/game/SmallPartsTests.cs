/*
 * Gathers checks of smaller parts of the game: arms, feature switches, surveys, documents in JSON,
 * the campaign ID, special events and upgrade costs. The tests do not build on each other; each
 * prepares the Model or makes its own object. Where a part reads from outside, the test supplies
 * the raw text or replaces the reading function, as with Tracking, whose store is a local variable
 * here.
 */
namespace KestroGames.Tests;

public class SmallPartsTests : WithModel
{
    /// <summary>
    /// The written form has eleven pairs of hex digits. Missing, halved, unreadable or too large
    /// ones become 00, and what follows the eleventh is dropped: in the last row both FF and the
    /// "zz" turn to 00 and the 77 is gone.
    /// </summary>
    [Theory]
    [InlineData("", "0000000000000000000000")]
    [InlineData("0102030405060700080a0A", "0102030405060700080A0A")]
    [InlineData("0102030405060700080A0", "0102030405060700080A00")]
    [InlineData("FFzz030405060700080AFF77", "0000030405060700080A00")]
    public void Arms_are_read_as_far_as_they_exist(string text, string written) => Assert.Equal(written, new COA(text).ToString());

    [Fact]
    public void Arms_are_made_for_the_editor_and_for_a_guild()
    {
        // Ten numbers become eleven pairs, because an 03 is put in before the last three.
        Assert.Equal("01020304050607" + "03030405", new COA(1, 2, 3, 4, 5, 6, 7, 3, 4, 5).ToString());
        // Arms made from a number must come out the same each time and survive being written and
        // read, while the next number gives others.
        Assert.Equal(new COA(77).ToString(), new COA(new COA(77).ToString()).ToString());
        Assert.NotEqual(new COA(77).ToString(), new COA(78).ToString());
        Assert.Equal(GameDataProvider.COAData.Colors[0], GameDataProvider.COAData.GetShieldColor1(13));
    }

    [Fact]
    public void Feature_switches_keep_their_order()
    {
        var flags = Model.FeatureFlags;
        flags.SetStatus(UnlockType.FirstBeerFree, 3, FeatureStatus.Locked);
        // A switch is available as soon as it has a status, even Locked, but a locked one adds no
        // beer. The toilet was never set.
        Assert.Equal((0, true, false),
            (flags.GetExtraFreeBeerAmount(), flags.IsAvailable(UnlockType.FirstBeerFree, 3), flags.IsAvailable(UnlockType.Toilet, 3)));
        flags.SetStatus(UnlockType.FirstBeerFree, 2, FeatureStatus.Active);
        flags.SetStatus(UnlockType.FirstBeerFree, 1, FeatureStatus.Active);
        // With 3 locked and both 2 and 1 active the amount is 2, although 1 was set last.
        Assert.Equal(2, flags.GetExtraFreeBeerAmount());
    }

    [Fact]
    public void Answers_stay_with_the_survey_they_were_given_to()
    {
        var surveys = new Surveys(Model);
        var survey = SurveyStructure.Parse(System.Text.Json.Nodes.JsonNode.Parse("""
            { "id": "a", "questions": [ { "title": "Hello" }, { "id": "q1", "answerformat": 1, "rows": [ { "value": "r" } ] },
              { "answerformat": 0 }, { "answerformat": "FreeText" } ] }
            """))!;
        // A section counts as a question if its answer format, given as number or name, is not 0.
        // Here these are the second and the fourth. Sections between keep the number reached so
        // far, and so does index 4, which lies behind the last section.
        Assert.Equal((2, "0 1 1 2 2"), (survey.QuestionAmount, string.Join(' ', Enumerable.Range(0, 5).Select(survey.GetQuestionIndexFromSectionIndex))));

        surveys.SetStructure(survey, "SV1");
        surveys.AddMultiKeyValuePairAnswer("q1", "r", "c");
        // The stored answer is "c", so taking back "other" must leave it in place.
        surveys.RemoveMultiKeyValuePairAnswer("q1", "r", "other");
        // The same survey ID keeps the answers, as when a page is opened again. Only the change to
        // "SV2" clears them.
        surveys.SetStructure(survey, "SV1");
        Assert.True(surveys.HasAnswerForEachMultiKeyValuePairSection("q1", survey.Sections[1].Rows));
        surveys.SetStructure(survey, "SV2");
        Assert.False(surveys.HasAnyAnswers);
        // Questions that are not a list make the whole survey unusable, and the result is null
        // instead of an exception.
        Assert.Null(SurveyStructure.Parse(System.Text.Json.Nodes.JsonNode.Parse("""{ "questions": 1 }""")));
    }

    /// <summary>Of a server's documents, which may come from others than its own makers.</summary>
    [Fact]
    public void A_null_is_like_a_missing_key()
    {
        var survey = SurveyStructure.Parse(System.Text.Json.Nodes.JsonNode.Parse("""
            { "title": null, "questions": [ null, { "description": null, "image": null, "answerformat": null, "rows": null, "limit": null } ] }
            """))!;
        // The null among the questions is skipped, so Single finds one section. Its null texts
        // read as empty and its null numbers as 0.
        Assert.Equal(("", "", 0, 0), (survey.Title, survey.Sections.Single().Description, survey.Sections[0].RowAmount, survey.Sections[0].Limit));

        Assert.True(IAPCheckoutResponse.CreateFromJSON("""{ "success": true, "id": null, "orderId": null, "message": null }""")!.success);
        var catalog = IAPCatalogInfo.CreateFromJSON("""{ "catalog": { "version": null, "articles": [ { "ruleset": null, "cost": [ null ] } ] } }""")!.catalog;
        // The missing categories become an empty array, and the null inside the cost is dropped,
        // so callers can loop over them without a check.
        Assert.Equal((0, 0, 0), (catalog.categories.Length, catalog.articles[0].ruleset.Length, catalog.articles[0].cost.Length));
    }

    [Fact]
    public void A_campaign_belongs_to_the_character_it_brought()
    {
        string kept = "";
        Tracking.ReadCID = _ => kept;
        Tracking.WriteCID = (_, id) => kept = id;
        Assert.Equal("", Model.Tracking.CID);
        Device.Arguments = ["-cid=summer"];
        // The parameters are read once and kept, so the new arguments would go unnoticed without
        // this.
        AppParameters.Forget();
        // Reading the property takes the campaign from the arguments and stores it at once.
        Assert.Equal(("summer", "summer"), (Model.Tracking.CID, kept));
        kept = "winter";
        // The arguments still say "summer", but after the reset the stored "winter" counts. A
        // campaign from the start is thus not pinned on the next character.
        Model.Tracking.ResetModel();
        Assert.Equal("winter", Model.Tracking.CID);
    }

    [Fact]
    public void The_help_page_shows_what_runs()
    {
        Assert.Equal("valentinesday", SpecialEventProvider.GetEvent(SpecialEvent.ValentinsDay)!.TavernBundle);
        Assert.Null(SpecialEventProvider.GetEvent(SpecialEvent.XP));
        // With no event running the gold has the factor -1, so a caller must not multiply by it
        // unchecked.
        Assert.Equal((-1, 90, 0),
            (SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Gold), SpecialEventProvider.GetMountQuestTimeReduction(4),
                SpecialEventProvider.GetMountQuestTimeReduction(5)));
        // The same seasonal sale gets another text with another main event, so both values are
        // needed to choose it. A pair without a text gives None.
        Assert.Equal(
            [InfoType.SaleBirthday, InfoType.SaleSeasonal, InfoType.EventArenaGold, InfoType.None],
            [
                EventsInfoBuilder.EventToInfoType(SpecialSubEvent.SeasonalSale, SpecialEvent.FallGTStart),
                EventsInfoBuilder.EventToInfoType(SpecialSubEvent.SeasonalSale, SpecialEvent.Easter),
                EventsInfoBuilder.EventToInfoType(SpecialSubEvent.ArenaGold, SpecialEvent.Easter),
                EventsInfoBuilder.EventToInfoType(SpecialSubEvent.MushroomSale, SpecialEvent.Easter),
            ]);
        var reduction = new WbUpgradeCostReductionConfig { Data = [new() { Minutes = 60, CostFactor = 0.5f }, new() { Minutes = 30, CostFactor = 0.25f }] };
        // The seconds are compared with the minutes of the entries, which stand from long to
        // short. An entry applies below its limit: 1800 seconds are exactly 30 minutes and still
        // cost 0.5, while 1000 cost 0.25. Above 60 minutes the full price stays.
        Assert.Equal([1f, 0.5f, 0.5f, 0.25f], new[] { 4000f, 3000, 1800, 1000 }.Select(reduction.GetCostFactor));
    }
}
