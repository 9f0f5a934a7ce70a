namespace KestroGames.Varnquist.View.Screens;

// What the rooms ask of the server, and how the screen keeps up with the run.
partial class DungeonRoomScreen
{
    /// <summary>As much of the run as the room's picture and its choices depend on.</summary>
    readonly record struct Situation(DungeonStatus Status, int Room, DungeonStep Step, long Value, long Life, int Keys)
    {
        public static Situation Of(Dungeons run) => new(run.Status, run.Room, run.FirstStep(), run.FirstStepValue(), run.PlayerHealth, run.Keys);
    }

    /// <summary>What the player has seen or is being shown. The run differs from it after an answer was lost.</summary>
    Situation shown;
    Action? release;
    int visit, awaitedAnswers;

    /// <summary>Keeps the counters still until a scene has led up to its result.</summary>
    public void HoldMessages() => release += Hold("ownplayersave", "resources");

    public void ReleaseMessages()
    {
        var held = release;
        release = null;
        held?.Invoke();
    }

    /// <summary>Sends a request whose outcome counts only during this visit of the room. No button is locked.</summary>
    /// <param name="failed">Gets the refusal, or null where no answer came. Without it the choices come back.</param>
    public void SendInRoom(ARequest request, Action succeeded, Action<Response?>? failed = null)
    {
        int sentIn = visit;
        awaitedAnswers++;
        request.Ended += response =>
        {
            awaitedAnswers--;
            if (request.IsIgnored || visit != sentIn) return;
            if (response is { Success: true })
            {
                shown = Situation.Of(Dungeons);
                succeeded();
            }
            else if (failed != null) failed(response);
            else CurrentRoom?.OnError();
        };
        request.Execute();
    }

    public void SendProceed() => Finish(DungeonInteractionType.Proceed);

    public void SendItemCollect() => Finish(DungeonInteractionType.ItemCollect);

    /// <summary>Lets the camera glide back, and then offers what can be chosen.</summary>
    public void ReturnToChoices()
    {
        Zoom.AfterResetAction = () =>
        {
            ShowBelongings();
            AllowInteraction();
            UpdateRoom();
        };
        Zoom.Reset(true);
    }

    void Finish(DungeonInteractionType interaction)
    {
        if (CurrentRoom is not { } room) return;
        room.EndScene();
        if (room.EndRoom(Dungeons.Status)) return;
        var request = new DungeonInteractRequest(interaction);
        if (Visible) SendInRoom(request, GoOn);
        else
        {
            // Nobody is in the room any more; what is refused waits there.
            request.ResponseAction = response => response.ErrorHandled = true;
            request.Execute();
        }

        void GoOn()
        {
            if (!room.EndRoom(Dungeons.Status)) ReturnToChoices();
        }
    }

    /// <summary>For what an answer has brought without a scene to tell of it.</summary>
    void ShowBelongings()
    {
        Panel.UpdateLife(Dungeons, immediate: true);
        Panel.SetKeyValue(Dungeons.Keys, fx: true);
        Panel.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
    }

    void UpdateRoom()
    {
        if (!IsLoaded || CurrentRoom is not { } room) return;
        Scenery.MarkSteps(Dungeons);
        if (room.EndRoom(Dungeons.Status)) DisallowInteraction();
        else if (OffersChoices && shown != Situation.Of(Dungeons)) CatchUp();
    }

    void CatchUp()
    {
        DisallowInteraction();
        if (Dungeons.Status == DungeonStatus.RoomCompleted && !Dungeons.PendingItemsLeft) SendProceed();
        else new EnterDungeonAction(false, false).Execute();
    }
}
