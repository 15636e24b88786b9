using System.Collections.Immutable;
using System.Reflection;

namespace Engine;

/// <summary>
/// One running game, client or server. It belongs to the thread that made it, as do all statics of the game;
/// several live side by side on threads of their own.
/// </summary>
public sealed partial class Application : IDisposable
{
    readonly Pass steps = new(Hook.FixedUpdate), updates = new(Hook.Update), lateUpdates = new(Hook.LateUpdate);
    readonly List<Component> newcomers = [];
    readonly List<SceneObject> doomed = [];
    readonly HomeQueue home = new();
    readonly GestureWatch gestures = new();
    long tickets;
    double sinceStep;

    /// <param name="content">Where the templates are.</param>
    public Application(params Assembly[] content)
    {
        if (current != null)
            throw new InvalidOperationException("This thread has an application already.");
        current = this;
        Content = [.. content];
        Log.Serve(this);
        Time.Reset();
        SynchronizationContext.SetSynchronizationContext(home);
        Templates = new(content);
        Listeners = new([typeof(Application).Assembly, .. content]);
        Root.Crown();
        Stage = new(this);
        Session = new(this);
        Pointing += new Fingers().Follow;
    }

    /// <summary>The one on this thread.</summary>
    public static Application Current => current ?? throw new InvalidOperationException("No application runs on this thread. Come home with Application.Post.");

    [ThreadStatic] static Application? current;

    /// <summary>The one that this thread works for: its own, or that of the thread which gave it its work. Null if there is none.</summary>
    public static Application? Home => Log.Home;

    /// <summary>The player's input of this frame is there. The user interface takes what is its own, before <see cref="Gestures"/> tell the game.</summary>
    public event Action? Pointing;

    /// <summary>Takes in what the network has brought: before the steps of a frame.</summary>
    public event Action? Receiving;

    /// <summary>Moves the rigid bodies by one step and reports contacts.</summary>
    public event Action? Simulating;

    /// <summary>Everything of this frame is done: what it changed goes out to others.</summary>
    public event Action? Sending;

    /// <summary>Keeps the log away from the console, for those who listen to it and report themselves.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Whether this is its thread.</summary>
    public bool IsHere => current == this;

    /// <summary>The version of the program, such as 2.6.0.</summary>
    public static string Version { get; } = typeof(Application).Assembly.GetName().Version!.ToString(3);

    /// <summary>
    /// The same wherever the same game is built, and another one as soon as a line of its code or its engine is, or of what else battles are made from.
    /// Only those who have the same one can fight together.
    /// </summary>
    public string Build => field ??= BuildNumber.Of(Content.Prepend(typeof(Application).Assembly));

    /// <summary>Where templates, sounds and the like are found.</summary>
    public ImmutableArray<Assembly> Content { get; }

    /// <summary>Above all scenes, and all that survives them.</summary>
    internal SceneObject Root { get; } = new("");
    internal KeyStick KeyStick { get; } = new();
    internal Stage Stage { get; }
    internal Templates Templates { get; }
    internal Listeners Listeners { get; }
    internal Routines Routines { get; } = new();
    internal Session Session { get; }
    internal Conductor Conductor { get; } = new();

    /// <summary>Does something on this application's thread, early in its next frame. Call it from any thread.</summary>
    public void Post(Action action) => home.Post(static action => ((Action)action!)(), action);

    /// <summary>
    /// Does something on the thread of the application that this one works for: at once if it is this one, or else early in its next frame.
    /// </summary>
    public static void AtHome(Action action)
    {
        if (Home is { IsHere: false } home)
            home.Post(action);
        else
            action();
    }

    /// <summary>Waits until another thread has brought work, or for so long. That is for servers: a window has its own beat.</summary>
    public void Rest(int milliseconds) => home.Wait(milliseconds);

    /// <summary>Lets the world go on by some real time.</summary>
    public void Frame(float seconds = Time.Step)
    {
        Time.Advance(seconds);
        InputDevices.Begin();
        Pointing.Tell();
        gestures.Watch();
        KeyStick.Follow();
        home.Run();
        Receiving.Tell();
        RunSteps();
        StartNewcomers();
        Greet();
        updates.Run(tickets);
        Routines.Run(Moment.Frame);
        lateUpdates.Run(tickets);
        Routines.Run(Moment.EndOfFrame);
        BuryDoomed();
        Stage.Change();
        Conductor.Update();
        Sending.Tell();
    }

    /// <summary>Ends everything, with its last hooks. Other statics go with the thread.</summary>
    public void Dispose()
    {
        End();
        home.Run();
        Session.Dispose();
        Stage.Clear();
        Root.DestroyNow();
        Conductor.Stop();
        preferences?.Dispose();
        SynchronizationContext.SetSynchronizationContext(null);
        Log.Serve(null);
        current = null;
    }

    internal void Doom(SceneObject thing) => doomed.Add(thing);

    /// <summary>Takes a component that has become active into the updates it has hooks for.</summary>
    internal long Join(Component component)
    {
        tickets++;
        if (!component.IsStarted && component.Overrides(Hook.Regular))
            newcomers.Add(component);
        steps.Add(component, tickets);
        updates.Add(component, tickets);
        lateUpdates.Add(component, tickets);
        return tickets;
    }

    void RunSteps()
    {
        var (frameDelta, frameNow) = (Time.Delta, Time.Now);
        sinceStep += frameDelta;
        var due = (int)(sinceStep / Time.Step + 0.001);
        sinceStep -= due * (double)Time.Step;
        Time.Delta = Time.Step;
        for (var left = due - 1; left >= 0; left--)
        {
            Time.Now = frameNow - sinceStep - left * (double)Time.Step;
            StartNewcomers();
            steps.Run(tickets);
            StartNewcomers(); // what this step has made is started before it moves
            Simulating.Tell();
            Time.StepCount++;
            Routines.Run(Moment.Step);
        }
        (Time.Delta, Time.Now) = (frameDelta, frameNow);
    }

    void StartNewcomers()
    {
        for (var i = 0; i < newcomers.Count; i++) // starting one may bring more
            newcomers[i].Start();
        newcomers.Clear();
    }

    void BuryDoomed()
    {
        for (var i = 0; i < doomed.Count; i++)
            doomed[i].DestroyNow();
        doomed.Clear();
    }
}
