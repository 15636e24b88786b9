namespace Game.Net.Addresses;

/// <summary>Asks web servers for texts, for those who want to be called back. With <c>await</c>, use <see cref="WebRequest"/>.</summary>
public sealed class VWeb : VComponent
{
    [ThreadStatic] static VWeb? instance;

    /// <param name="successCb">Gets the text.</param>
    /// <param name="failedCb">Gets what went wrong.</param>
    public static void Get(string url, Action<string>? successCb, Action<string>? failedCb) => EnsureInstance().GetInternal(url, successCb, failedCb);

    /// <param name="form">Names and values.</param>
    /// <param name="cb">Gets the text, or an empty one if something went wrong.</param>
    public static void Post(string url, IEnumerable<KeyValuePair<string, string>> form, Action<string>? cb) => EnsureInstance().PostInternal(url, form, cb);

    public static VWeb EnsureInstance()
    {
        if (instance.Alive() is { } web)
            return web;
        instance = new();
        Scene.Keep(Scene.Active.Add(new("VWeb") { instance }));
        return instance;
    }

    public void GetInternal(string url, Action<string>? successCb, Action<string>? failedCb) => Run(Ask(new WebRequest(url).Get(), successCb, error =>
    {
        DLog.L(() => $"HttpGet请求错误：{error}");
        failedCb?.Invoke(error);
    }));

    public void PostInternal(string url, IEnumerable<KeyValuePair<string, string>> form, Action<string>? cb)
    {
        var request = new WebRequest(url);
        foreach (var (name, value) in form)
            request.Form[name] = value;
        Run(Ask(request.Post(), cb, error =>
        {
            DLog.L(() => error);
            cb?.Invoke("");
        }));
    }

    static IEnumerator<Wait> Ask(Task<WebAnswer> request, Action<string>? done, Action<string> failed)
    {
        yield return Wait.For(request);
        if (request.Result is { IsGood: true } answer)
            done?.Invoke(answer.Text);
        else
            failed(request.Result.Error);
    }
}
