/*
 * Serves HTTPS on a free local port and makes itself the default proxy of the process, so requests
 * to any host name end up here. Accept gives each connection a thread of its own, and Serve
 * answers the proxy's CONNECT in plain text, turns the same connection into TLS and passes one
 * parsed request to the handler. The handler therefore runs on server threads, possibly several at
 * once. Dispose puts the former proxy back, so it has to be called before other code uses
 * HttpClient's default again.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using WebRequest = KestroGames.Engine.WebRequest;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>A real HTTPS server on this machine. It stands in as the proxy, so that any host's name reaches it without a name service.</summary>
sealed class LoopbackServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free one, so servers do not collide.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    /// <summary>
    /// Read by the field initializer, before the constructor puts its own proxy in place.
    /// </summary>
    readonly IWebProxy formerProxy = HttpClient.DefaultProxy;
    readonly Func<WebRequest, WebAnswer> handle;

    public LoopbackServer(X509Certificate2 certificate, Func<WebRequest, WebAnswer> handle)
    {
        Certificate = certificate;
        this.handle = handle;
        // The endpoint has its real port only after the start, so the proxy address is made
        // afterwards.
        listener.Start();
        HttpClient.DefaultProxy = new WebProxy($"http://{listener.LocalEndpoint}");
        _ = Task.Run(Accept);
    }

    /// <summary>
    /// Read anew at each handshake, so a test can change it while the server runs.
    /// </summary>
    public X509Certificate2 Certificate { get; set; }

    /// <summary>One that signs itself, for all hosts of a domain.</summary>
    public static X509Certificate2 Certify(string domain)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest($"CN={domain}", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        // The wildcard stands for a single label: for realm.test it covers w1.realm.test, but
        // neither realm.test nor a.b.realm.test.
        names.AddDnsName($"*.{domain}");
        request.CertificateExtensions.Add(names.Build());
        using var made = request.CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(200));
        // Windows serves only with a key that was loaded.
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), null);
    }

    public void Dispose()
    {
        HttpClient.DefaultProxy = formerProxy;
        listener.Dispose();
    }

    async Task Accept()
    {
        while (true)
        {
            var connection = await listener.AcceptTcpClientAsync();
            // A background thread does not keep the process alive if a client never finishes.
            new Thread(() => Serve(connection)) { IsBackground = true }.Start();
        }
    }

    /// <summary>One request a connection.</summary>
    void Serve(TcpClient connection)
    {
        try
        {
            using var secure = new SslStream(connection.GetStream());
            // The CONNECT request and its answer travel unencrypted, and the client starts TLS
            // only after the 200. So both must be done before the handshake.
            ReadHead(connection.GetStream());
            connection.GetStream().Write("HTTP/1.1 200 OK\r\n\r\n"u8);
            secure.AuthenticateAsServer(Certificate);
            var answer = handle(ReadRequest(secure));
            string headers = string.Concat(answer.Headers.Select(header => $"{header.Key}: {header.Value}\r\n"));
            // One request is served per connection, so its close can mark the end of the body
            // without a length being given.
            secure.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {answer.Status} -\r\n{headers}Connection: close\r\n\r\n"));
            secure.Write(answer.Bytes);
            secure.ShutdownAsync().GetAwaiter().GetResult();
        }
        catch (Exception e) when (e is IOException or AuthenticationException)
        {
            // The client hung up, as it should in some tests.
        }
    }

    static WebRequest ReadRequest(Stream stream)
    {
        string[] lines = ReadHead(stream);
        string[] first = lines[0].Split(' ');
        // Splitting into at most two parts keeps a value whole that itself holds ": ". A header
        // that comes twice makes ToDictionary throw.
        var headers = lines[1..].Select(line => line.Split(": ", 2)).ToDictionary(pair => pair[0], pair => pair[1]);
        var request = new WebRequest($"https://{headers["Host"]}{first[1]}", Enum.Parse<WebVerb>(first[0], ignoreCase: true))
        {
            Body = new byte[int.Parse(headers.GetValueOrDefault("Content-Length", "0"))],
        };
        foreach (var (name, value) in headers) request.Headers[name] = value;
        // Without a Content-Length the body is an empty array and this returns at once.
        stream.ReadExactly(request.Body);
        return request;
    }

    /// <summary>
    /// Reads byte by byte up to the empty line and not beyond, because what follows belongs to the
    /// handshake or the body. An end before that throws EndOfStreamException, an IOException, which
    /// Serve takes as a client that hung up.
    /// </summary>
    static string[] ReadHead(Stream stream)
    {
        var head = new StringBuilder();
        while (head is not [.., '\r', '\n', '\r', '\n']) head.Append(stream.ReadByte() is >= 0 and var next ? (char)next : throw new EndOfStreamException());
        return head.ToString().Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
    }
}
