using System.Diagnostics;
using Game.Net;

namespace Game.DevTools.Load;

/// <summary>Starts many clients of the game server at once, and tells how long it took until all of them were in.</summary>
public sealed class VBotManager : VComponent
{
    /// <summary>By the machine's clock: the game's own leaves out what a frame takes too long.</summary>
    long startTime;

    /// <summary>Makes a whole client: its line, its login, its modules.</summary>
    public Func<SceneObject> Client { get; init; } = ClientNetwork.Stranger;

    public int maxCount { get; init; } = 1000;

    /// <summary>How many have been let in.</summary>
    public int currentCount { get; private set; }

    protected override void OnCreate()
    {
        startTime = Stopwatch.GetTimestamp();
        VNetworkManager.onLogin += OnLogin;
    }

    protected override void OnStart()
    {
        var clients = new SceneObject[maxCount];
        for (var i = 0; i < maxCount; i++)
        {
            clients[i] = Client();
            clients[i].SetActive(false);
            Object.Add(clients[i]);
        }
        foreach (var client in clients)
            client.SetActive(true);
    }

    protected override void OnDestroy() => VNetworkManager.onLogin -= OnLogin;

    void OnLogin()
    {
        currentCount++;
        if (currentCount >= maxCount)
            DLog.L(() => $"建立{maxCount}链接，总共花了：{(float)Stopwatch.GetElapsedTime(startTime).TotalSeconds}s");
    }
}
