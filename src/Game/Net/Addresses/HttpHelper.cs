using System.Net;
using WebRequest = Engine.Web.WebRequest;

namespace Game.Net.Addresses;

/// <summary>Asks web servers, and keeps its thread waiting for the answer: for tools and worker threads, never for the game's own.</summary>
public static class HttpHelper
{
    /// <returns>The text, or a line that begins with "Error" if the server refuses.</returns>
    /// <exception cref="HttpRequestException">No server has answered.</exception>
    public static string PostHttp(string url, string body, string contentType)
    {
        var answer = Ask(Request(url, body, contentType).Post);
        if (answer.Status != 0)
            return answer.IsGood ? answer.Text : $"Error: {(HttpStatusCode)answer.Status} - {answer.Text}";
        DLoger.LError($"WebException: {answer.Error}\r\n{url}");
        throw new HttpRequestException(answer.Error);
    }

    /// <param name="heads">Whole lines, such as "Accept: text/plain".</param>
    /// <exception cref="HttpRequestException">The server refuses, or there is none.</exception>
    public static string PostHttp(string url, string body, string[] heads, string contentType)
    {
        var request = Request(url, body, contentType);
        foreach (var head in heads)
            request.Headers[head[..head.IndexOf(':')].Trim()] = head[(head.IndexOf(':') + 1)..].Trim();
        return TextOf(Ask(request.Post));
    }

    /// <inheritdoc cref="GetHttp(string, string[])"/>
    public static string GetHttp(string url) => GetHttp(url, []);

    /// <param name="headersArr">Names and values in turn.</param>
    /// <exception cref="HttpRequestException">The server refuses, or there is none.</exception>
    public static string GetHttp(string url, string[] headersArr)
    {
        var request = new WebRequest(url);
        for (var i = 0; i + 1 < headersArr.Length; i += 2)
            request.Headers[headersArr[i]] = headersArr[i + 1];
        return TextOf(Ask(request.Get));
    }

    static WebRequest Request(string url, string body, string contentType) =>
        new(url) { Body = STool.StringToBytes(body), Headers = { ["Content-Type"] = contentType } };

    static WebAnswer Ask(Func<Task<WebAnswer>> question) => Task.Run(question).GetAwaiter().GetResult();

    static string TextOf(WebAnswer answer) => answer.IsGood ? answer.Text
        : throw new HttpRequestException(answer.Error, null, answer.Status == 0 ? null : (HttpStatusCode)answer.Status);
}
