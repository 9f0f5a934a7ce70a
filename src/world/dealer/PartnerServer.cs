/*
 * Runs a partner's form call against the hero that its customer field names, and answers in JSON.
 * The public Handle lets a pending fault act first. The private one then finds the hero, settles
 * him, runs the call, reviews him and commits the ledger, in that order. Run chooses the action by
 * path, and a Refusal thrown on the way becomes an error answer with the status Partners.Refused.
 */
using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>Answers the calls of the <see cref="Partners"/>.</summary>
sealed class PartnerServer(Realm realm, Faults faults)
{
    /// <summary>
    /// A Refused fault answers before the hero is even looked up. With other kinds, an answer from
    /// Before ends the call unrun, while After gets its answer when the call has already run.
    /// </summary>
    public WebAnswer Handle(WebRequest request)
    {
        string path = new Uri(request.Address).AbsolutePath.Trim('/');
        if (faults.Take(path, byName: true) is not { } fault) return Handle(path, request.Form ?? []);
        if (fault.Kind == FaultKind.Refused) return Refuse(fault.Text);
        return fault.Before(null, path) ?? fault.After(Handle(path, request.Form ?? []), null, request)!;
    }

    WebAnswer Handle(string path, Dictionary<string, string> form)
    {
        try
        {
            var me = FindCustomer(form.GetValueOrDefault(Partners.Customer, "")) ?? throw new Refusal("unknown player");
            me.Settle();
            object? data = Run(path, me, form);
            me.Review();
            realm.Ledger.Commit();
            return WebAnswer.Of(JsonSerializer.Serialize(data ?? new { status = "ok", message = "" }));
        }
        catch (Refusal refusal)
        {
            return Refuse(refusal.Message);
        }
        finally
        {
            realm.Ledger.Undo();
        }
    }

    /// <returns>What the answer holds, if more than that all is well.</returns>
    static object? Run(string path, Hero me, Dictionary<string, string> form)
    {
        string subject = form.GetValueOrDefault(Partners.Subject, "");
        switch (path)
        {
            case Partners.Coupons:
                Vouchers.Redeem(me, form.GetValueOrDefault("coupon", ""));
                return null;
            case Partners.FilmWished or Partners.FilmWatched:
                var placement = RewardedVideoManager.GetPlacementType(subject);
                if (!me.Viewing.MayWatch(placement)) throw new Refusal(Partners.NoMoreFilms);
                if (path == Partners.FilmWatched) me.Viewing.Watch(placement);
                return null;
            // Finish runs before Offers is read, so the returned list already shows the note as
            // done. A subject that is no number finishes nothing and still gets the list.
            case Partners.Wall or Partners.WallDone:
                if (path == Partners.WallDone && int.TryParse(subject, CultureInfo.InvariantCulture, out int number)) me.OfferWall.Finish(number);
                return me.OfferWall.Offers;
            default: throw new Refusal("unknown call");
        }
    }

    /// <summary>
    /// Takes the text apart as Custom.CustomerID builds it: "12_7012_3_1" is character 12 in the
    /// third world. The final comparison with the hero's own CustomerID also checks the two pieces
    /// that are skipped here.
    /// </summary>
    Hero? FindCustomer(string customer) =>
        customer.Split('_') is [var player, _, var server, _] && int.TryParse(player, out int id) && int.TryParse(server, out int number)
        && GameConfig.Names.ElementAtOrDefault(number - 1) is { } world && realm.Find(world, id) is { } hero && hero.Custom.CustomerID == customer
            ? hero
            : null;

    static WebAnswer Refuse(string message) => WebAnswer.Of(JsonSerializer.Serialize(new { status = "error", message }), Partners.Refused);
}
