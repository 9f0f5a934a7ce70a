using System.Security.Cryptography;
using System.Text;

namespace KestroGames.PracticeWorld;

/// <summary>A login of one character, and what its client knows. It lives until the program ends or the character logs in again.</summary>
sealed class Session(Hero hero)
{
    readonly Dictionary<string, string> sent = [];
    readonly List<Delivery> underWay = [];

    /// <summary>An answer that has left, with its notices, and the moment by which it will have arrived.</summary>
    sealed record Delivery(WebRequest Request, Notice[] Notices, long Due);

    public Hero Hero => hero;
    public string ID { get; } = RandomNumberGenerator.GetHexString(32, lowercase: true);
    public string CryptoID { get; } = RandomNumberGenerator.GetHexString(16, lowercase: true);
    public string CryptoKey { get; } = RandomNumberGenerator.GetHexString(16, lowercase: true);
    public byte[] Key => Encoding.ASCII.GetBytes(CryptoKey);

    /// <summary>Whether a sheet's text differs from what the client has, which from now on it is taken to be.</summary>
    public bool IsNews(string name, string value)
    {
        if (sent.TryGetValue(name, out string? known) && known == value) return false;
        sent[name] = value;
        return true;
    }

    /// <summary>The client may not have what it was sent: the next answer is complete.</summary>
    public void Doubt() => sent.Clear();

    /// <summary>The same for one sheet.</summary>
    public void Doubt(string sheet) => sent.Remove(sheet);

    /// <summary>The notices for the answer to a request: of each name the oldest that is not under way yet.</summary>
    /// <param name="taken">Names that the answer has already.</param>
    public Notice[] Dispatch(WebRequest request, IReadOnlySet<string> taken)
    {
        var free = hero.Notices.Waiting.Except(underWay.SelectMany(delivery => delivery.Notices));
        Notice[] notices = [.. free.Where(notice => !taken.Contains(notice.Name)).DistinctBy(notice => notice.Name)];
        underWay.Add(new Delivery(request, notices, Due: 0));
        return notices;
    }

    /// <summary>The answer to a request never arrives whole: its sheets and notices are sent again.</summary>
    public void Lose(WebRequest request)
    {
        underWay.RemoveAll(delivery => delivery.Request == request);
        Doubt();
    }

    /// <summary>The answer to a request is late. Until it is there it may bring back what is past, so that all others are complete.</summary>
    public void Delay(WebRequest request, long due)
    {
        var notices = underWay.Find(delivery => delivery.Request == request)?.Notices ?? [];
        Lose(request);
        underWay.Add(new Delivery(request, notices, due));
    }

    /// <summary>When the client is heard from again: an answer that is due, and that it has not given up on, has arrived.</summary>
    /// <returns>How many notices have left the queue.</returns>
    public int Confirm()
    {
        int told = 0;
        foreach (var delivery in underWay.ToArray())
        {
            if (delivery.Request.IsAborted) Lose(delivery.Request);
            else if (delivery.Due >= hero.Realm.Now) Doubt();
            else
            {
                if (delivery.Due > 0) Doubt();
                told += hero.Notices.Waiting.RemoveAll(delivery.Notices.Contains);
                underWay.Remove(delivery);
            }
        }
        return told;
    }
}
