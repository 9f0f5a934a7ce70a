/*
 * Runs the choice between three ways as a chain of phases. A click holds back the model's changes
 * and sends the request; on success the encounters vanish, a chest opens its dialog, and then the
 * changes are released. If the choice has ended the mission, its result dialog follows and the
 * points fly into the score; otherwise Proceed shows the next crossroad or leads to another
 * station. The dialogs come back either by opening this screen with a context or by refocusing it.
 * Callbacks check IsCurrent or the phase, since the screen may have been left meanwhile.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Three ways, and what waits on each. The next crossroad is kept from the model until the choice has been played out.</summary>
public sealed class ExpeditionsCrossroadScreen : AExpeditionsScreen<ExpeditionsCrossroadProperties>
{
    const double BonusAnimationDuration = 0.6;

    /// <summary>
    /// The parts of an answer that Hold keeps back until the choice has been played out; without it
    /// the next crossroad would replace the ways while they still vanish.
    /// </summary>
    static readonly string[] consequences = ["resources", "expeditioncrossroad", "expeditionstate"];

    [Bound] RectTransform encounterContainer = null!;
    [Bound] List<ExpeditionsEncounter> encounters = [];
    [Bound] ExpeditionTrail trail = null!;
    [Bound] ExpeditionBelt belt = null!;
    [Bound] Image scoreBackground = null!;
    [Bound] KestroText scoreText = null!;
    [Bound] KestroText questBonus = null!;

    /// <summary>Where the ways lie in the scenery, from its middle.</summary>
    float[]? places;

    /// <summary>
    /// Decides which input and events count: clicks and model changes are taken only in Choosing,
    /// an answer only in WaitingForResponse.
    /// </summary>
    Phase phase;
    /// <summary>
    /// Lets the held changes into the model. It stays set after use, so it may be invoked again on
    /// a later opening.
    /// </summary>
    Action? releaseConsequences;
    Sequence? encounterSequence, bonusSequence;

    /// <summary>The mission's points: in the model already, but not yet in the score that is shown.</summary>
    int pendingBonus;

    enum Phase { Choosing, WaitingForResponse, Animating, AtChest, AtQuestResult }

    public override ScreenType Type => ScreenType.ExpeditionsCrossroad;

    /// <summary>Escape first closes the note. Under Brannock's guidance it goes on as a click would.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            if (!belt.IsLogInfoShown) return false;
            // Counts as no guide unless the panel exists and is shown.
            var guide = FtaPanel.Instance is { IsShown: true } panel ? panel : null;
            // The pattern also holds when there is no guide. Only a shown guide that waits for no
            // particular click keeps the note open and just moves on.
            if (guide is not { CurrentClickable: null }) belt.OnCloseLogInfoClicked();
            guide?.OnContinueInteraction();
            return true;
        }
    }

    public override void RegisterEvents() => Follow(Expeditions, OnExpeditionsChanged);

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        switch (Properties.Context)
        {
            case CrossroadContext.AfterChest:
                OnAfterEncounterHandled();
                break;
            // With 0 points, as after a counting mission without a find, nothing would fly, so the
            // default case goes straight on.
            case CrossroadContext.AfterQuestResult when Properties.BonusPointsToShow != 0:
                StartBonusAnimation();
                break;
            default:
                // Opened anew in the middle of a choice, its consequences need no showing.
                if (phase == Phase.WaitingForResponse) return;
                // Frees changes still held from a choice whose showing was cut short, so that
                // Proceed reads the model's current state.
                releaseConsequences?.Invoke();
                Proceed();
                break;
        }
    }

    /// <summary>Only where another dialog has taken the place of the chest or of the mission's result.</summary>
    public override void OnRefocusScreen()
    {
        if (phase == Phase.AtChest) OnAfterEncounterHandled();
        else if (phase == Phase.AtQuestResult) Proceed();
    }

    public override void OnCloseScreen()
    {
        encounterSequence?.Kill();
        bonusSequence?.Kill();
        // Killed tweens stop wherever they are, so the flying points and the punched score plate
        // are put back by hand.
        questBonus.SetAlpha(0);
        scoreBackground.Rect.LocalScale = Vector3.One;
        belt.OnCloseLogInfoClicked();
        // An answer that arrives after closing finds this phase and is ignored by OnAnswered.
        phase = Phase.Choosing;
        pendingBonus = 0;
    }

    /// <summary>A tall window enlarges the scenery and cuts off its sides. What waits on the ways stays as large and as near as it was.</summary>
    protected override void OnLateUpdate()
    {
        // The plank with the name.
        const float Overhang = 16;
        // Read only once, because the loop below overwrites the positions; reading them again
        // would shrink the scaled values further in each frame.
        places ??= [.. encounters.Select(way => way.Rect.AnchoredPosition.X)];
        // Half the visible width, converted into the units of the enlarged scenery.
        float seen = Rect.Size.X / 2 / encounterContainer.Parent!.LocalScale.X;
        float needed = places.Zip(encounters, (place, way) => Math.Abs(place) + way.Rect.Size.X / 2).Max() + Overhang;
        // With ways at -300, 0 and 300, each 200 wide, 416 is needed. If 312 is seen, the scale is
        // 0.75 and the outer ways move to 225 on either side. A wide window never enlarges them.
        float scale = Math.Min(1, seen / needed);
        foreach (var (place, way) in places.Zip(encounters))
        {
            way.Rect.AnchoredPosition = way.Rect.AnchoredPosition with { X = place * scale };
            way.Rect.LocalScale = new(scale, scale, 1);
        }
    }

    /// <summary>After an answer that was lost, the truth comes with a later one.</summary>
    void OnExpeditionsChanged()
    {
        // During the other phases a change is not lost: Proceed reads the model when the choice
        // has been played out.
        if (!IsCurrent || phase != Phase.Choosing) return;
        // Compares number and encounters with what is on the screen. If they agree, only belt and
        // score are renewed, and the ways do not appear a second time.
        bool isShown = Expeditions.State == ExpeditionState.Crossroad && trail.CrossroadNumber == Expeditions.CrossroadNumber
            && encounters.Zip(Expeditions.CrossroadEncounters).All(pair => pair.First.ID == pair.Second.ID);
        if (isShown) ShowProgress();
        else Proceed();
    }

    // ---- showing

    /// <summary>To the next crossroad, or to whatever follows it.</summary>
    void Proceed(int withheldPoints = 0)
    {
        pendingBonus = withheldPoints;
        phase = Expeditions.State == ExpeditionState.Crossroad ? Phase.Choosing : Phase.Animating;
        // Posted rather than called, so the current callback ends before another screen opens;
        // LeadOn then checks again that this one is still in front.
        if (phase == Phase.Choosing) UpdateData();
        else Main.Post(LeadOn);
    }

    void LeadOn()
    {
        if (IsCurrent) new EnterExpeditionsAction().Execute();
    }

    void UpdateData()
    {
        const float FirstScale = 0.8f;
        FtaPanel.CloseIfOpen();
        trail.Show(Expeditions.CrossroadNumber);
        ShowProgress();
        // A new crossroad may come while the last animation runs, and two sequences would pull at
        // the same ways.
        encounterSequence?.Kill();
        encounterSequence = new Sequence().Append(encounterContainer.ScaleTo(1, ExpeditionsEncounter.AppearAnimationDuration).From(new(FirstScale)));
        foreach (var (index, encounter) in encounters.Index())
        {
            encounter.UpdateValues(this, index);
            encounterSequence.Insert(0, encounter.GetAppearAnimation(Expeditions));
        }
        // Guidance waits until the ways stand still at their full size.
        encounterSequence.OnComplete(TryOpenFta);
    }

    void ShowProgress()
    {
        belt.Show(Expeditions);
        // With a score of 120 and 20 points still to fly in, 100 is shown.
        ExpeditionsViewHelper.SetScore(scoreText, Expeditions.Score - pendingBonus);
    }

    // ---- choosing

    protected override void OnReturn() => OnEncounterClicked(0);

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) OnEncounterClicked(0);
        else if (Input.WentUp(Key.Up)) OnEncounterClicked(1);
        else if (Input.WentUp(Key.Right)) OnEncounterClicked(2);
    }

    public void OnMagnifierClicked()
    {
        if (phase == Phase.Choosing) new OpenExpeditionsMagnifierAction().Execute();
    }

    public void OnEncounterClicked(int index)
    {
        // The phase is asked first, so a second click during a choice ends here without looking at
        // requests.
        if (phase != Phase.Choosing || !encounters[index].IsInteractable || !MayProceed()) return;
        phase = Phase.WaitingForResponse;
        belt.OnCloseLogInfoClicked();
        // Taken before the request is sent, so that its answer cannot change the model first.
        releaseConsequences = Hold(consequences);
        new ExpeditionProceedRequest(index) { Ended = response => OnAnswered(response, index) }.Execute();
    }

    void OnAnswered(Response? response, int clicked)
    {
        if (!IsCurrent || phase != Phase.WaitingForResponse) return;
        if (response is { Success: true }) LetEncountersDisappear(clicked);
        else
        {
            // Nothing is played out after a failure: the hold ends at once and Proceed shows
            // whatever the model says now.
            releaseConsequences?.Invoke();
            Proceed();
        }
    }

    void LetEncountersDisappear(int clicked)
    {
        phase = Phase.Animating;
        encounterSequence?.Kill();
        encounterSequence = new Sequence().OnComplete(() => HandleSpecialEncounters(clicked));
        // All start together at 0; the clicked way is told so, as it may vanish differently from
        // the others.
        foreach (var (index, encounter) in encounters.Index()) encounterSequence.Insert(0, encounter.GetDisappearSequence(index == clicked));
    }

    void HandleSpecialEncounters(int clicked)
    {
        if (!IsCurrent) return;
        // The ways still show the crossroad of the click, so the ID is that of the chosen
        // encounter and not of the next one.
        if (encounters[clicked].ID != EncounterID.Chest)
        {
            OnAfterEncounterHandled();
            return;
        }
        new OpenExpeditionsChestAction().Execute();
        // Set after opening the dialog: if that closes this screen, OnCloseScreen resets the phase
        // and would undo an earlier value.
        phase = Phase.AtChest;
    }

    void OnAfterEncounterHandled()
    {
        phase = Phase.Animating;
        // Both values must be read before the release, which brings in the answer's changes;
        // afterwards the old amount and the crossroad just played would be gone.
        short amountBefore = Expeditions.QuestEncounterAmount;
        bool wasLast = Expeditions.IsLastCrossroad;
        releaseConsequences?.Invoke();
        // A null result means the mission goes on or was settled before, so there is no dialog.
        if (QuestResult(amountBefore, wasLast) is not var (success, points))
        {
            Proceed();
            return;
        }
        // Set before ShowProgress, since the model's score already holds the points and they would
        // show before they fly.
        pendingBonus = points;
        ShowProgress();
        new OpenExpeditionsQuestResultAction(success, points).Execute();
        phase = Phase.AtQuestResult;
    }

    /// <summary>How the mission has ended, if it has by this choice.</summary>
    (bool Success, int Points)? QuestResult(int amountBefore, bool wasLast)
    {
        short amount = Expeditions.QuestEncounterAmount;
        short wanted = Expeditions.QuestEncounterMaxAmount;
        // With 5 wanted, going from 4 to 5 wins, while staying at 5 gives null, so a win is
        // reported once. Ending the last crossroad with 3 loses. A counting mission is settled
        // only there: 3 finds at 10 points give 30, none gives no success and 0.
        return Expeditions.QuestType switch
        {
            ExpeditionQuestType.CollectAmount when amount > amountBefore && amount == wanted => (true, Expeditions.QuestWinPoints),
            ExpeditionQuestType.CollectAmount when wasLast && amount < wanted => (false, Expeditions.QuestLosePoints),
            ExpeditionQuestType.Counter when wasLast => (amount != 0, amount * Expeditions.QuestPointsPerCollected),
            _ => null,
        };
    }

    /// <summary>The mission's points fly into the score. A next crossroad appears meanwhile; any other station waits for them.</summary>
    void StartBonusAnimation()
    {
        // Shares of the whole 0.6 seconds: the flight takes 0.36, the fade its last 0.03, and the
        // punch of the plate the remaining 0.24.
        const double Flight = 0.6 * BonusAnimationDuration, Fade = 0.05 * BonusAnimationDuration;
        bool isStaying = Expeditions.State == ExpeditionState.Crossroad;
        phase = Phase.Animating;
        bonusSequence?.Complete();
        // The points are passed on to be held back, so the new crossroad first shows the score
        // without them.
        if (isStaying) Proceed(Properties.BonusPointsToShow);
        ExpeditionsViewHelper.SetScore(questBonus, Properties.BonusPointsToShow, signed: true);
        bonusSequence = new Sequence()
            .Append(questBonus.Rect.MoveTo(scoreText.Rect.Position, Flight).From(Properties.BonusPointsStartPosition).SetEase(Ease.InExpo))
            .Call(AddBonus)
            .Append(scoreBackground.Rect.PunchScale(new(0.3f), BonusAnimationDuration - Flight, vibrato: 5))
            .Insert(Flight - Fade, questBonus.AlphaTo(0, Fade));
        // Leading on at once would close this screen and kill the flight.
        if (!isStaying) bonusSequence.OnComplete(LeadOn);
    }

    void AddBonus()
    {
        // Cleared as the points land, so the score shown catches up with the model.
        pendingBonus = 0;
        ShowProgress();
    }
}
