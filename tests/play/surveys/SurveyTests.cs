/*
 * Leads an account through its survey, from the player selection to the sent answers, and checks
 * when it may go on, turn back or be left in peace. A test signs in first and then calls Select; a
 * dialog lying over the selection has to be closed before Begin can click its way to the first
 * question. Answers are read from the Surveys of the current account, and slow or failing hosts
 * are made by replacing their route.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>An account is asked for its opinion once. What has been answered survives second thoughts and lost letters.</summary>
public class SurveyTests : WithClient
{
    public SurveyTests() => client = new();

    static ScreenManager Screens => ScreenManager.Instance!;
    static Surveys Surveys => SsoManager.CurrentVQAccount.Surveys;

    /// <summary>
    /// Clicks toggles by their zero-based place on the page. A place given twice is clicked twice,
    /// which takes the tick away again.
    /// </summary>
    void Tick(params int[] places)
    {
        var toggles = Screens.CurrentScreen!.Object.GetAllBelow<SurveyToggle>().ToList();
        foreach (int place in places) client.Host.Click(toggles[place].Object);
        client.Host.Run(seconds: 0.2);
    }

    void Select()
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
    }

    void Begin()
    {
        Click("surveyInfo");
        Await(ScreenType.SurveyStart);
        client.Host.Click(Screens.CurrentScreen!.Object.GetAllBelow<KestroButton>().First().Object);
        Await(ScreenType.Survey);
    }

    [Fact]
    public void A_survey_is_answered_and_sent()
    {
        bool isDown = true;
        Web.Route(BuildSettings.AccountHost,
            request => isDown && request.Address.HasSuffix("send-answers") ? WebAnswer.Of("", 500) : client.World.Handle(request));
        client.SignInWithHero();
        Select();
        Click("cancelButton");
        Begin();

        Assert.False(CanClick("rightButton"));
        Tick(0, 2);
        // The tick at place 2 replaced the one at place 0, and answers count from one, hence the
        // single 3.
        Assert.Equal(["3"], Surveys.MultiStringAnswers["place"]);
        client.Host.Press(Key.Escape);
        Click("cancelButton");
        Click("rightButton");
        Tick(0, 1, 1, 4);
        Click("leftButton");
        Click("rightButton");
        // Place 1 was ticked and unticked, so places 0 and 4 remain, stored as 1 and 5, even after
        // leaving the page and returning.
        Assert.Equal(["1", "5"], Surveys.MultiStringAnswers["wish"]);
        Click("rightButton"); // only something to read
        Click("rightButton");
        Tick(0, 1, 3, 6);
        Assert.False(CanClick("rightButton"));
        Tick(11);
        Click("rightButton");
        client.Host.Click("inputField");
        client.Host.Type("  ");
        Assert.False(CanClick("rightButton"));
        client.Host.Type("More soup");
        Click("rightButton");

        Click("rightButton");
        client.Host.Click("okButton");
        // The status 500 keeps the survey open with its answers and blocks the right button; a
        // page back and forth frees it for another attempt.
        Assert.Equal((ScreenType.Survey, true, false), (Screen, Surveys.HasAnyAnswers, CanClick("rightButton")));
        isDown = false;
        Click("leftButton");
        Click("rightButton");
        Click("rightButton");
        Await(ScreenType.PlayerSelect);

        bool isTold = false;
        VQAccountRequest.GetAccountStatus(() => isTold = true, null);
        client.Host.Until(() => isTold, what: "the account");
        Assert.Equal((false, false), (Surveys.IsOpenSurveyAvailable(), Surveys.HasAnyAnswers));
    }

    [Fact]
    public void While_the_next_question_is_on_its_way_it_cannot_be_skipped()
    {
        client.SignInWithHero();
        Select();
        Click("cancelButton");
        Begin();
        Web.Route(BuildSettings.ContentHost, _ => new() { Status = 404, Delay = TimeSpan.FromSeconds(3) });
        Tick(0);
        Click("rightButton");
        // Falls within the three seconds the content host takes to answer, so a tick in the
        // meantime must not open the way.
        Tick(1);
        Assert.False(CanClick("rightButton"));
    }

    [Fact]
    public void Who_has_heard_enough_is_not_asked_again()
    {
        client.SignInWithHero();
        Select();
        Assert.Equal(ScreenType.Dialog, Dialog);
        Click("toggle");
        Click("cancelButton");
        client.Host.Press(Key.Escape);
        Click("cancelButton");
        Select();
        Assert.Equal(ScreenType.None, Dialog);
        Begin();
        // Nothing has been ticked this time, so no dialog has to be closed on the way out.
        client.Host.Press(Key.Escape);
        Await(ScreenType.PlayerSelect);
    }

    [Fact]
    public void Who_plays_before_the_questions_arrive_goes_on_playing()
    {
        Web.Route(BuildSettings.AccountHost, request =>
        {
            var answer = client.World.Handle(request);
            return request.Address.Contains("/survey/") ? new() { Status = answer.Status, Bytes = answer.Bytes, Delay = TimeSpan.FromSeconds(5) } : answer;
        });
        client.SignInWithHero();
        Select();
        Click("okButton");
        client.Enter();
        client.Host.Run(seconds: 8);
        // Shows that the delayed questions did arrive within the eight seconds; otherwise staying
        // in town would prove nothing.
        Assert.NotNull(Surveys.Structure);
        Assert.Equal((true, ScreenType.Town), (Model.Server.IsConnected, Screen));
    }
}
