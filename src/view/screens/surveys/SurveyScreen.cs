/*
 * Shows one section at a time, with the presenter that fits its answer format, and a farewell from
 * which the answers are sent. The right button raises currentSectionIndex, loads the next picture
 * and then rebuilds the view through ShowCurrentSection; the left one goes back without loading.
 * Presenters are shared between sections, so the old one is cleaned up before the next is set up.
 * Closing is held back while there are answers, until the player confirms or they have been sent.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Walks through the sections of a survey and sends the answers. They are kept in the account, so that the player may go back and forth.</summary>
public sealed class SurveyScreen : ASurveyScreen
{
    const float ContentEnd = 20;

    [Bound] KestroScrollRect scrollView = null!;
    [Bound] SurveyView surveyView = null!;
    [Bound] SurveySectionView sectionView = null!;
    [Bound] SurveySingleChoiceGroup singleChoiceGroup = null!;
    [Bound] SurveyMultiChoiceGroup multiChoiceGroup = null!;
    [Bound] SurveyFreeTextPresenter freeTextPresenter = null!;
    [Bound] SurveyChoiceGridPresenter choiceGridPresenter = null!;

    /// <summary>Behind the last section stands the farewell.</summary>
    int currentSectionIndex;

    /// <summary>
    /// Null where nothing is to be answered: in sections without a known format and at the
    /// farewell.
    /// </summary>
    SurveyAnswerPresenter? currentAnswerPresenter;
    bool userConfirmedAbort;

    public override ScreenType Type => ScreenType.Survey;
    protected override string FirstPicture => Structure.Sections[0].ImageCdnPath;

    static ContentIdentifier EndPicture => ContentIdentifierHelper.GetSurveyEndSprite();

    public override ContentIdentifier[] PreloadList => [EndPicture, .. base.PreloadList];

    bool IsAtEnd => currentSectionIndex >= Structure.Sections.Length;
    /// <summary>
    /// Must not be read at the end, where the index lies behind the array.
    /// </summary>
    SurveySection Section => Structure.Sections[currentSectionIndex];

    // ---- opening and closing

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        currentSectionIndex = 0;
        // A confirmation counts for one visit, or the next survey would close without asking.
        userConfirmedAbort = false;
        surveyView.Title = Structure.Title;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        ShowCurrentSection();
    }

    public override void OnCloseScreen() => CleanUpPresenter();

    public override bool CanClose => !Surveys.HasAnyAnswers || userConfirmedAbort;

    public override ACommand? AfterCloseClickedAction => CanClose ? null : GetAbortSurveyDialogAction(OnCloseClicked);

    /// <param name="okAction">What the player wanted. The answers stay, in case of second thoughts.</param>
    public ACommand GetAbortSurveyDialogAction(Action okAction) => new OpenDialogAction(new()
    {
        TitelTextID = "survey_abort_title",
        ContentTextID = "survey_abort_text",
        OkTextID = "yes",
        CancelTextID = "no",
        ForceShowCancelButton = true,
        OKAction = () =>
        {
            // Set before the action runs, since closing asks CanClose again.
            userConfirmedAbort = true;
            okAction();
        },
    });

    /// <summary>The menu asks before it leads away.</summary>
    public static bool TryOpenSurveyWarning(Action onAbortSurvey)
    {
        // True tells the caller to stop: its action then runs only if the player says yes.
        if (screenManager.CurrentScreen is not SurveyScreen { CanClose: false } survey) return false;
        survey.GetAbortSurveyDialogAction(onAbortSurvey).Execute();
        return true;
    }

    // ---- sections

    void ShowCurrentSection()
    {
        surveyView.SetProgress(Structure.GetQuestionIndexFromSectionIndex(currentSectionIndex), Structure.QuestionAmount);
        // Heights are positive and positions negative, so what has been used is passed on with its
        // sign turned.
        float used = Stack(Section.Title, Section.Description, SurveyImageHelper.GetCachedSprite(Section.ImageCdnPath), 1);
        float answers = SetupAnswerFormat(-used);
        // No height for answers means that the picture comes last and may be moved into the free
        // room.
        SetContentHeight(used + answers + ContentEnd, endsWithPicture: answers == 0);
        if (currentSectionIndex == 0) surveyView.HideLeftButton();
        else surveyView.ShowLeftButton("back");
        UpdateRightButton();
    }

    void ShowSurveyEndView()
    {
        surveyView.SetProgress(Structure.QuestionAmount, Structure.QuestionAmount);
        int sizeFactor = GameModel.Settings.SdGraphics ? 2 : 1;
        float used = Stack(LocaProvider.Localize("survey_end_title"), LocaProvider.Localize("survey_end_text"),
            ContentManager.GetContent<Sprite>(EndPicture), sizeFactor);
        sectionView.SetUsageExplanation("", 0);
        SetContentHeight(used, endsWithPicture: true);
        surveyView.ShowLeftButton("back");
        surveyView.ShowRightButton("send_survey", isInteractable: true);
    }

    /// <summary>
    /// Removes the former presenter, then stacks from the top. A title of 40 and a description of
    /// 60 with its padding of 10 put the picture at -110.
    /// </summary>
    float Stack(string title, string description, Sprite? picture, float sizeFactor)
    {
        CleanUpPresenter();
        float used = sectionView.SetTitle(title, 0);
        used += sectionView.SetDescription(description, -used);
        return used + sectionView.SetPicture(picture, -used, sizeFactor);
    }

    void SetContentHeight(float stacked, bool endsWithPicture)
    {
        float height = surveyView.ButtonSpace + stacked;
        // In a viewport of 1000 with 700 in use, the picture moves down by 150. Content that is
        // too tall leaves it where it is.
        if (endsWithPicture) sectionView.LowerPicture(Math.Max(0, scrollView.Viewport.Size.Y - height) / 2);
        // At least as high as the viewport; scrolling is allowed only once the content fills it.
        scrollView.Content.SetSize(1, Math.Max(height, scrollView.Viewport.Size.Y));
        scrollView.StopMovement();
        // Starts at the top again, as the last section may have been scrolled down.
        scrollView.VerticalNormalizedPosition = 1;
        scrollView.Vertical = height >= scrollView.Viewport.Size.Y;
    }

    /// <summary>
    /// Without a presenter the comparison gives true, so a section that asks nothing can be passed.
    /// </summary>
    void UpdateRightButton() => surveyView.ShowRightButton("continue", currentAnswerPresenter?.HasAnswer != false);

    // ---- answers

    SurveyAnswerPresenter? GetAnswerPresenter() => Section.AnswerFormat switch
    {
        AnswerFormat.ChoiceGrid => choiceGridPresenter,
        AnswerFormat.FreeText => freeTextPresenter,
        AnswerFormat.Choice => Section.Limit == 1 ? singleChoiceGroup : multiChoiceGroup,
        _ => null,
    };

    /// <returns>The height of the explanation and of the controls.</returns>
    float SetupAnswerFormat(float position)
    {
        currentAnswerPresenter = GetAnswerPresenter();
        if (currentAnswerPresenter is not { } presenter) return sectionView.SetUsageExplanation("", position);
        // Setup reads former answers from here, so this has to come first.
        presenter.Surveys = Surveys;
        string usage = presenter.GetUsageBaseDescription(Section) + (Section.UsageAppend == "" ? "" : "\n" + Section.UsageAppend);
        float used = sectionView.SetUsageExplanation(usage, position);
        presenter.Object.Active = true;
        // Begins below the explanation: a position of -110 and an explanation of 30 give -140.
        used += presenter.Setup(Section, position - used);
        presenter.OnAnswerChanged += UpdateRightButton;
        return used;
    }

    void CleanUpPresenter()
    {
        if (currentAnswerPresenter is not { } presenter) return;
        // Detached here because the same presenter may serve the next section, where a second
        // handler would be added.
        presenter.OnAnswerChanged -= UpdateRightButton;
        presenter.Object.Active = false;
        currentAnswerPresenter = null;
    }

    // ---- buttons

    public void OnLeftButtonClicked()
    {
        // While a picture loads, the index is already one ahead, so going back shows the section
        // still on the screen again.
        currentSectionIndex--;
        ShowCurrentSection();
    }

    public void OnRightButtonClicked()
    {
        if (IsAtEnd)
        {
            SendAnswers();
            return;
        }
        currentSectionIndex++;
        if (IsAtEnd)
        {
            ShowSurveyEndView();
            return;
        }
        // The old question can still be clicked.
        currentAnswerPresenter?.OnAnswerChanged -= UpdateRightButton;
        // Held until the next section is shown, so that a second click cannot skip one.
        surveyView.HoldRightButton();
        // The field may change before the picture arrives; this copy tells whether the answer
        // still fits.
        int wanted = currentSectionIndex;
        LoadPicture(Section.ImageCdnPath, () =>
        {
            // Meanwhile the player may have gone back, or away.
            if (Visible && currentSectionIndex == wanted) ShowCurrentSection();
        });
    }

    /// <summary>After a failure the player has to go back and forth once before another try.</summary>
    void SendAnswers()
    {
        surveyView.HoldRightButton();
        VQAccountRequest.SendSurveyAnswers(OnSent, () => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute(), Surveys);
    }

    void OnSent()
    {
        var surveys = Surveys;
        // Drops the survey just sent from the open ones, so that it is not offered again.
        surveys.OpenSurveys.RemoveAll(survey => survey.SurveyId == surveys.CurrentStructureSurveyID);
        // Has to precede the closing below: without answers CanClose is true, and no warning about
        // an abort appears.
        surveys.ClearAnswers();
        surveys.Changed();
        // The player may have left while the answers were under way; the account is brought up to
        // date in either case.
        if (Visible) OnCloseClicked();
    }
}
