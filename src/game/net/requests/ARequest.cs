namespace KestroGames.Varnquist.Network.Requests;

/// <summary>
/// One command to the game server. It is in flight from <see cref="ACommand.Execute"/> until its transfer completes,
/// and ends exactly once: by an answer, a refusal or a transport failure.
/// </summary>
public abstract class ARequest(string requestName, params Parameter[] parameters) : ACommand<GameModel>, IRequest
{
    const string GameServerNodeKey = "kg-node";

    /// <summary>Bytes. The world's answers have some kilobytes, and reading takes much more room than the text.</summary>
    const int LongestAnswer = 1 << 20;

    /// <summary>Seconds for which answers wait for the one to an earlier question.</summary>
    const double Patience = 2;

    static readonly TimeSpan requestTimeout = TimeSpan.FromSeconds(30);
    static readonly List<ARequest> requests = [];

    static double? lostAt;

    WebRequest? webRequest;
    WebAnswer? arrived;
    string domain = "";
    double startTime, arrivalTime;
    bool isOvertaken, isDoubtful, hasEnded;
    /// <summary>Answers to later requests that were taken before this one's.</summary>
    readonly List<Response> overtakers = [];

    Errand.Step step;
    ARequest[] overtaken = [];

    /// <summary>Told of every failed transfer, and with nothing after every answer.</summary>
    public static Action<WebAnswer?>? OnNetworkError { get; set; }

    /// <summary>Those in flight, the oldest first.</summary>
    public static IReadOnlyList<ARequest> Requests => requests;

    public static int RequestCount => requests.Count;

    /// <summary>Whether an answer is about to come. One that takes long may be lost.</summary>
    public static bool IsAnswerDue => requests.Exists(request => Time.Real - request.startTime < Patience);

    /// <summary>Whether one in flight holds the character back, as a fight does until it has been shown.</summary>
    public static bool IsResultAwaited => requests.Exists(request => request.HeldBack.Contains("ownplayersave"));

    /// <summary>
    /// An answer has been lost, and no news has come since. What its command asked for may have happened all the same, so that the server may have
    /// something else in a place, or offer another choice, than the model says.
    /// </summary>
    public static bool IsNewsMissing => lostAt != null;

    public string RequestName => requestName;

    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    public virtual int MinParameters => Parameters.Count(parameter => parameter.IsRequired);

    public virtual bool NeedsSessionID => true;

    /// <summary>It changes nothing, so that nothing has changed unseen when its answer is lost.</summary>
    protected virtual bool OnlyAsks => false;

    public Action<Response>? ResponseAction { get; set; }

    /// <summary>Called when the transfer failed.</summary>
    public Action? OnNetworkErrorResponseAction { get; set; }

    /// <summary>
    /// Called exactly once, whatever became of the request, with the answer if there was one. Here a sender gives
    /// back what it changed before sending: held messages, disabled buttons, marks.
    /// </summary>
    public Action<Response?>? Ended { get; set; }

    /// <summary>
    /// Message types that wait, from the sending on, until a screen has shown the result and releases them. Those
    /// that this request began to hold are released at once when it fails.
    /// </summary>
    public IReadOnlyList<string> HeldBack { get; set; } = [];

    /// <summary>Which of them a refusal releases; all unless the sender says otherwise. The others wait for the next result that is shown.</summary>
    public IReadOnlyList<string>? ReleasedByRefusal { get; set; }

    /// <summary>Called last, after every other step of an answer.</summary>
    public event Action<Response>? OnResponseHandled;

    /// <summary>The answer to the same question of somebody else will do.</summary>
    public bool IsShared { get; set; }

    /// <summary>Sends the bare command, where that is allowed.</summary>
    public bool Parameterless { get; set; }

    public ServerDomainProvider ServerDomainProvider { get; set; } = new CurrentServerDomainProvider();

    /// <summary>Whether the sender no longer wants the answer, as after a logout.</summary>
    public bool IsIgnored { get; private set; }

    /// <summary>The label that errors of some commands are looked up under.</summary>
    protected virtual string Group => "";

    /// <summary>Whether the command carries the proof of the signed-in account.</summary>
    protected virtual bool HasJTWHeader => false;

    /// <summary>Whether the parameters hold passwords or tokens, which no log line may carry.</summary>
    protected virtual bool IsSecret => false;

    protected virtual bool CanUseParameterless => false;

    protected virtual IReadOnlyList<Parameter> Parameters => parameters;

    public static bool IsRequestInProgress(string name) => requests.Exists(request => request.RequestName == name);

    public static int GetRequestCount(string name) => requests.Count(request => request.RequestName == name);

    public void Send() => Execute();

    /// <summary>Aborts every request in flight, or those of one name.</summary>
    public static void AbortRequests(bool ignoreResult, string? name = null)
    {
        foreach (var request in requests.ToArray())
            if (name is null || request.RequestName == name) request.Abort(ignoreResult);
    }

    /// <summary>
    /// Ignores whatever the ended session still expects, so that no late answer reaches the next character. The world
    /// gets the commands all the same.
    /// </summary>
    public static void AbortSession()
    {
        foreach (var request in requests.ToArray())
            if (request.NeedsSessionID) request.Ignore();
    }

    /// <summary>Stops the transfer. Unless its result is ignored, that counts as a transport failure.</summary>
    public void Abort(bool ignoreResult)
    {
        webRequest?.Abort();
        if (ignoreResult) Ignore();
    }

    void Ignore()
    {
        IsIgnored = true;
        requests.Remove(this);
        End(null);
    }

    /// <summary>The parameters as they travel.</summary>
    public override string ToString() => CanUseParameterless && Parameterless ? "" : ConstructRequestString(Parameters);

    public string GetDebugString()
    {
        string group = Group.Length > 0 ? $" ({Group})" : "";
        return $"{RequestName}{group} - {(int)(Time.Real - startTime)}s";
    }

    protected override void DoExecute()
    {
        step = Errand.Begin();
        if (requests.Find(IsSame) is { } underWay)
        {
            // The other one holds the same messages, and lets go of them.
            HeldBack = [];
            underWay.Ended += response => EndWith(underWay, response);
            return;
        }
        try
        {
            HoldBack();
            var request = BuildWebRequest();
            Log.Info($"Send {(IsPlain ? "" : "En-")}Request: {Describe()}");
            requests.Add(this);
            webRequest = request;
            startTime = Time.Real;
            domain = ServerDomainProvider.GetServerDomain();
            Web.Send(request, OnRequestCompleted);
        }
        catch
        {
            requests.Remove(this);
            End(null);
            throw;
        }
    }

    /// <summary>
    /// The player has ordered the same in a dialog that he has closed, and opened again before the answer. It goes out once, and answers both.
    /// </summary>
    bool IsSame(ARequest other) => (IsShared || step.IsApartFrom(other.step)) && other.RequestName == RequestName && other.ToString() == ToString()
        && other.domain == ServerDomainProvider.GetServerDomain();

    void EndWith(ARequest other, Response? response)
    {
        IsIgnored = other.IsIgnored;
        if (response != null) Answer(response);
        else End(null);
    }

    internal WebRequest BuildWebRequest()
    {
        var server = GameModel.Server;
        string domain = ServerDomainProvider.GetServerDomain();
        bool isHome = ServerDomainProvider is CurrentServerDomainProvider;
        string address = IsPlain
            ? RequestText.PlainAddress(domain, server, RequestName, ToString(), NeedsSessionID)
            : RequestText.EncryptedAddress(domain, server, RequestName, ToString(), NeedsSessionID, isHome);
        server.RequestCount++;

        var request = new WebRequest(address) { Timeout = requestTimeout, LongestAnswer = LongestAnswer };
        AddHeaders(request);
        return request;
    }

    string ConstructRequestString(IReadOnlyList<Parameter> texts)
    {
        if (texts.Count < MinParameters) throw new InvalidOperationException("Not enough parameters set for " + RequestName);
        if (texts.Count(parameter => parameter.Text != null) < MinParameters)
            throw new InvalidOperationException("To few valid parameters set for " + RequestName);
        return RequestText.Join(texts);
    }

    void AddHeaders(WebRequest request)
    {
        RequestAuthorization.AddAuthHeader(request);
        RequestHelper.AddSessionHeaders(request, GameModel);
        if (!HasJTWHeader) return;
        RequestHelper.SetJWTHeader(request, SsoManager.CurrentVQAccount.Credentials.Secret);
        RequestHelper.SetSSODomainHeader(request);
    }

    void HoldBack()
    {
        var postponed = GameModel.PostponedResponses;
        HeldBack = [.. HeldBack.Where(type => !postponed.IsPostponed(type))];
        foreach (string type in HeldBack) postponed.AddPostponedMessageType(type);
    }

    bool IsPlain => GameModel.Config is { no_enc: true };

    string Describe() => IsSecret ? RequestName : $"{RequestName}:{this}";

    void OnRequestCompleted(WebAnswer answer)
    {
        arrived = answer;
        arrivalTime = Time.Real;
        TakeAnswers();
    }

    /// <summary>
    /// A world's answers are taken in the order of the questions, as what it tells later is newer: a slow poll would bring spent gold back.
    /// For one that may be lost the others do not wait long, and only once. Called every frame.
    /// </summary>
    public static void TakeAnswers()
    {
        while (requests.Find(request => request.IsItsTurn) is { } next) Main.Guard(null, () => next.Take(next.arrived!));
    }

    /// <summary>Those asked for before one that has waited long enough go first.</summary>
    bool IsItsTurn => arrived != null && (!arrived.Success || isOvertaken || requests.Exists(request => request.domain == domain && request.HasWaited)
        || requests.Find(request => request.domain == domain && !request.isOvertaken) == this);

    bool HasWaited => arrived is { Success: true } && Time.Real - arrivalTime >= Patience;

    void Take(WebAnswer answer)
    {
        if (answer.Success) overtaken = [.. requests.TakeWhile(request => request != this).Where(earlier => earlier.domain == domain)];
        foreach (var earlier in overtaken) earlier.isOvertaken = true;
        requests.Remove(this);
        try
        {
            if (IsIgnored) return;
            if (!answer.Success)
            {
                isDoubtful = NeedsSessionID && !OnlyAsks;
                OnLost();
                Log.Error($"Network/HTTP Error: {answer.ErrorText} ({RequestName})");
                Main.Guard(null, () => OnNetworkError?.Invoke(answer));
                Main.Guard(null, () => OnNetworkErrorResponseAction?.Invoke());
                return;
            }
            if (answer.Status == 200) GameModel.Server.CurrentGSNode = answer.Headers.GetValueOrDefault(GameServerNodeKey, "");
            Log.Info(Describe());
            OnResponse(answer.Text);
        }
        finally
        {
            End(null);
        }
    }

    /// <summary>Called when no answer has come, before the sender hears of it.</summary>
    protected virtual void OnLost() { }

    /// <summary>Takes the answer's text. Commands whose answer has another form handle it first.</summary>
    protected virtual void OnResponse(string text)
    {
        if (Log.On) Log.Info("Response: " + AnswerParser.WithoutSecrets(text));
        var response = Response.Parse(text, Group);
        OnParsed(response);
        HandleResponse(response);
    }

    /// <summary>Called before the answer reaches the model.</summary>
    protected virtual void OnParsed(Response response) { }

    /// <summary>The common road of an answer, always in this order.</summary>
    protected void HandleResponse(Response response)
    {
        response.Overtakers = overtakers;
        foreach (var earlier in overtaken) earlier.overtakers.Add(response);
        ResponseHandling.HandleResponse(GameModel, response, true);
        if (NeedsSessionID && response.Success) MindNews();
        Main.Guard(null, () => OnAfterResponseHandled(response));
        Answer(response);
        if (!response.ErrorHandled) Main.Guard(null, () => ErrorHandling.HandleError(GameModel, response));
        response.HandleDirtyModels();
        Main.Guard(null, () => OnNetworkError?.Invoke(null));
        Main.Guard(null, () => OnResponseHandled?.Invoke(response));
    }

    /// <summary>An overtaken answer may have brought back what was, so that the model is as doubtful as after a lost one.</summary>
    void MindNews()
    {
        if (isOvertaken) AskForNews();
        else if (startTime >= lostAt) lostAt = null;
    }

    /// <summary>Also while a poll is under way: that one may have been answered before.</summary>
    /// <param name="then">Runs once it is there, or has failed too.</param>
    void AskForNews(Action? then = null)
    {
        lostAt = Time.Real;
        if (!GameModel.Server.IsConnected)
        {
            then?.Invoke();
            return;
        }
        var news = new PollRequest();
        news.Ended = _ =>
        {
            IsIgnored |= news.IsIgnored;
            then?.Invoke();
        };
        news.Execute();
    }

    /// <summary>Gives the sender an answer that holds nothing for the model.</summary>
    protected void Answer(Response response)
    {
        Main.Guard(null, () => ResponseAction?.Invoke(response));
        End(response);
    }

    /// <summary>Called when the answer has reached the model, before the sender hears of it.</summary>
    protected virtual void OnAfterResponseHandled(Response response) { }

    /// <summary>Only the first call counts.</summary>
    void End(Response? response)
    {
        if (hasEnded) return;
        hasEnded = true;
        if (response is not { Success: true })
            foreach (string type in response is null ? HeldBack : HeldBack.Intersect(ReleasedByRefusal ?? HeldBack))
                Main.Guard(null, () => GameModel.PostponedResponses.RemovePostponedMessageType(type, true));
        step.End(() =>
        {
            // Its sender hears of a loss with the news, so that nobody orders again what he may have.
            if (isDoubtful) AskForNews(Report);
            else Report();
        }, response, IsIgnored);

        void Report() => Main.GuardEach(Ended, sender => sender(response));
    }

    public static void Forget()
    {
        requests.Clear();
        lostAt = null;
        OnNetworkError = null;
    }
}
