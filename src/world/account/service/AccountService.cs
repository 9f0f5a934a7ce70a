/*
 * Turns a web request into a call of a marked method, and the method's result into the answer.
 * Calls is built once by reflection; Handle first asks Faults whether a fault is due, then Find
 * picks the first path that fits and the method gets an AccountCall to work with. The ledger is
 * committed when the method returns and undone when it throws, except for an AccountError with
 * Keeps, so a method may change data first and refuse later.
 */
using System.Reflection;
using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>A call of the account service, by its path; "*" stands for any piece.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
sealed class PathAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>The account service. Its calls are the marked methods of this namespace, which return the answer's data, or a whole answer as a text.</summary>
sealed class AccountService(Realm realm, Faults faults)
{
    const int TooManyRequests = 429;

    delegate object? Answer(AccountCall call);

    /// <summary>
    /// Paths with fewer stars come first, so json/client/survey/1/send-answers reaches Opinion.Take
    /// and not Opinion.Read, whose two stars fit it as well. A marked method has to be static, take
    /// an AccountCall and return a reference type, or CreateDelegate throws while this class is
    /// initialized.
    /// </summary>
    static readonly (string[] Path, Answer Answer)[] Calls =
        [.. from type in typeof(AccountService).Assembly.GetTypes()
            from method in type.GetMethods(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)
            from path in method.GetCustomAttributes<PathAttribute>()
            orderby path.Path.Count(letter => letter == '*')
            select (path.Path.Split('/'), method.CreateDelegate<Answer>())];

    public WebAnswer Handle(WebRequest request)
    {
        string path = new Uri(request.Address).AbsolutePath.Trim('/');
        if (faults.Take(path, byName: true) is not { } fault) return Handle(request, path);
        if (fault.Kind == FaultKind.Refused) return Json(new AccountError(VQAccountErrorCodes.TOO_MANY_TRIES).Body, TooManyRequests);
        // An answer from Before takes the place of the call, which then does not run; otherwise
        // the call runs and After gets its answer to work on.
        return fault.Before(null, path) ?? fault.After(Handle(request, path), null, request)!;
    }

    WebAnswer Handle(WebRequest request, string path)
    {
        // When no path fits, FirstOrDefault gives a default tuple, whose Answer is null.
        if (Find(path) is not { } answer) return WebAnswer.Of("", 404);
        try
        {
            object? data = answer(new AccountCall(realm, request, path));
            realm.Ledger.Commit();
            return data switch
            {
                string text => WebAnswer.Of(text),
                AccountReply reply => Json(new { success = true, code = reply.Code, data = reply.Data }),
                _ => Json(new { success = true, data = data ?? new { } }),
            };
        }
        catch (AccountError error)
        {
            // A wrong password counts even though nothing else does.
            if (error.Keeps) realm.Ledger.Commit();
            else realm.Ledger.Undo();
            return Json(error.Body, error.Status);
        }
        catch
        {
            realm.Ledger.Undo();
            throw;
        }
    }

    static Answer? Find(string path)
    {
        string[] pieces = path.Split('/');
        return Calls.FirstOrDefault(call =>
            call.Path.Length == pieces.Length && call.Path.Zip(pieces).All(pair => pair.First == "*" || pair.First == pair.Second)).Answer;
    }

    static WebAnswer Json(object body, int status = 200) => WebAnswer.Of(JsonSerializer.SerializeToUtf8Bytes(body), status);
}

/// <summary>Data with a code beside it.</summary>
sealed record AccountReply(int Code, object Data);
