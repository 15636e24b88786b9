using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;

namespace Tests.Web;

/// <summary>A web server on a free port that answers every request with the same bytes, and keeps what it was asked.</summary>
sealed partial class TestServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly byte[]? answer;
    readonly Task serving; // or the garbage collector could end it

    /// <param name="answer">As it goes over the line; none is no answer at all.</param>
    public TestServer(byte[]? answer)
    {
        this.answer = answer;
        listener.Start();
        serving = Serve();
    }

    public TestServer(string answer) : this(Encoding.UTF8.GetBytes(answer)) { }

    public string Address => $"http://{listener.LocalEndpoint}/";

    /// <summary>The last request, as it came.</summary>
    public string Heard { get; private set; } = "";

    public void Dispose() => listener.Dispose();

    async Task Serve()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync().ConfigureAwait(false);
            var (stream, heard, buffer) = (client.GetStream(), "", new byte[4096]);
            while (!IsWhole(heard))
                heard += Encoding.Latin1.GetString(buffer, 0, await stream.ReadAsync(buffer).ConfigureAwait(false));
            Heard = heard;
            if (answer == null)
                await Task.Delay(Timeout.Infinite).ConfigureAwait(false);
            await stream.WriteAsync(answer).ConfigureAwait(false);
        }
    }

    static bool IsWhole(string request)
    {
        var end = request.IndexOf("\r\n\r\n", StringComparison.Ordinal);
        var length = BodyLength().Match(request) is { Success: true } found ? int.Parse(found.Groups[1].Value) : 0;
        return end >= 0 && request.Length >= end + 4 + length;
    }

    [GeneratedRegex(@"Content-Length: (\d+)")]
    private static partial Regex BodyLength();
}
