using System.Net;
using System.Net.Http.Headers;

namespace Engine.Web;

/// <summary>
/// A question to a web server: <c>var answer = await new WebRequest(address) { Form = { ["name"] = "Tim" } }.Post();</c>
/// Game code goes on in a later frame. It never throws: what went wrong stands in <see cref="WebAnswer.Error"/>.
/// </summary>
public sealed class WebRequest(string address)
{
    const int MostBytes = 64 << 20;

    static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        UseCookies = false, // several applications share this client
    })
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = MostBytes,
    };

    /// <summary>Seconds for everything, from looking up the server to the last byte.</summary>
    public float Timeout { get; set; } = 50;

    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>What <see cref="Post"/> sends as a form, in this order, unless there is a <see cref="Body"/>.</summary>
    public OrderedDictionary<string, string> Form { get; } = [];

    public byte[]? Body { get; set; }

    public Task<WebAnswer> Get() => Send(HttpMethod.Get, null);

    public Task<WebAnswer> Post() => Send(HttpMethod.Post, Body is { } body ? new ByteArrayContent(body) : new FormUrlEncodedContent(Form));

    async Task<WebAnswer> Send(HttpMethod method, HttpContent? content)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(Timeout));
        try
        {
            using var message = new HttpRequestMessage(method, address) { Content = content };
            foreach (var (name, value) in Headers)
                if (!message.Headers.TryAddWithoutValidation(name, value))
                    SetContentHeader(content, name, value);
            using var response = await Client.SendAsync(message, patience.Token).ConfigureAwait(false);
            var bytes = await response.Content.ReadAsByteArrayAsync(patience.Token).ConfigureAwait(false);
            return new((int)response.StatusCode, bytes, response.IsSuccessStatusCode ? "" : $"{(int)response.StatusCode} {response.ReasonPhrase}");
        }
        catch (OperationCanceledException)
        {
            return new(0, [], $"No answer within {Timeout} seconds.");
        }
        catch (Exception error) when (error is HttpRequestException or UriFormatException or InvalidOperationException or NotSupportedException or FormatException)
        {
            return new(0, [], error.InnerException is { } reason ? $"{error.Message} {reason.Message}" : error.Message);
        }
    }

    /// <summary>Some headers, such as the type, belong to the body.</summary>
    static void SetContentHeader(HttpContent? content, string name, string value)
    {
        HttpHeaders? headers = content?.Headers;
        headers?.Remove(name);
        headers?.TryAddWithoutValidation(name, value);
    }
}
