using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Tests.Net;

/// <summary>Another application, on a thread of its own. It does what the test tells it, while the test waits.</summary>
public sealed class Peer : IDisposable
{
    readonly BlockingCollection<Action> work = [];
    readonly Thread thread;

    /// <param name="isAsPlayed">Whether it is the game as players have it, without what only tests have: it can join battles that are not the tests' own.</param>
    public Peer(bool isAsPlayed = false)
    {
        thread = new(() =>
        {
            foreach (var action in work.GetConsumingEnumerable())
                action();
        });
        thread.Start();
        Do(() =>
        {
            Log.Written += line =>
            {
                if (line.Kind != LogKind.Info)
                    Errors.Add(line.Text);
            };
            var game = typeof(Game.Battle.Proving.ProvingGround).Assembly;
            _ = new Application(isAsPlayed ? [game] : [game, typeof(Peer).Assembly]) { IsQuiet = true };
        });
    }

    /// <summary>Errors and warnings in its log. Those that are left fail the test.</summary>
    public List<string> Errors { get; } = [];

    /// <summary>Expects as many errors as there are texts, each with its text, and forgets them.</summary>
    public void ExpectErrors(params string[] texts)
    {
        Assert.That(Errors, Has.Count.EqualTo(texts.Length), string.Join("\n", Errors));
        for (var i = 0; i < texts.Length; i++)
            Assert.That(Errors[i], Does.Contain(texts[i]));
        Errors.Clear();
    }

    public void Do(Action action) => Do(() =>
    {
        action();
        return true;
    });

    public T Do<T>(Func<T> question)
    {
        var (answer, failure) = (default(T), (ExceptionDispatchInfo?)null);
        using var isDone = new ManualResetEventSlim();
        work.Add(() =>
        {
            try
            {
                answer = question();
            }
            catch (Exception error)
            {
                failure = ExceptionDispatchInfo.Capture(error);
            }
            isDone.Set();
        });
        isDone.Wait();
        failure?.Throw();
        return answer!;
    }

    public void Dispose()
    {
        Do(() => Application.Current.Dispose()); // its own, not the test's
        work.CompleteAdding();
        thread.Join();
        GameTestAttribute.Errors.AddRange(Errors);
    }
}
