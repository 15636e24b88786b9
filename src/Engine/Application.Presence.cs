namespace Engine;

// Whether the player is there: a window tells, and the game hears.
public sealed partial class Application
{
    bool isGreeted;

    /// <summary>The player has put the game aside, or is about to end it. Keep what must not be lost.</summary>
    [field: ThreadStatic] public static event Action? Paused;

    /// <summary>The player is back. It first comes after the start, when he is there and the first scene has started.</summary>
    [field: ThreadStatic] public static event Action? Resumed;

    /// <summary>The player's keys go to the game now, or no longer do.</summary>
    [field: ThreadStatic] public static event Action<bool>? FocusChanged;

    /// <summary>The program ends; <see cref="Paused"/> has come before.</summary>
    [field: ThreadStatic] public static event Action? Quitting;

    /// <summary>The player closes the window. Whoever hears of it may have something to ask him, and then calls <see cref="Quit"/>.</summary>
    public event Action? Closing;

    /// <summary>The player is to see a page in his browser: a window opens it.</summary>
    public event Action<Uri>? LinkOpening;

    /// <summary>Whether the game is out of sight. It goes on all the same: battles and sockets wait for nobody.</summary>
    public bool IsPaused
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            if (value)
            {
                Paused.Tell();
                preferences?.Save();
            }
            else if (isGreeted)
                Resumed.Tell();
        }
    }

    public bool HasFocus
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            FocusChanged.Tell(value);
        }
    } = true;

    /// <summary>Whether somebody has asked for the end: whoever lets the frames go by then stops, and disposes the application.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Why it cannot go on, if it is not simply over.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Ends the game for a player who closes its window.</summary>
    public void Close()
    {
        if (Closing is { } asked)
            asked();
        else
            Quit();
    }

    /// <param name="failure">What makes it impossible to go on.</param>
    public void Quit(Exception? failure = null) => (IsQuitting, Failure) = (true, Failure ?? failure);

    /// <summary>Shows a page in the player's browser. Addresses may come from a server, so only those of the web are followed.</summary>
    public void OpenLink(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && (link.Scheme == Uri.UriSchemeHttps || link.Scheme == Uri.UriSchemeHttp))
            LinkOpening.Tell(link);
        else
            Log.Warn($"\"{address}\" is no address for a browser.");
    }

    void Greet()
    {
        if (isGreeted || IsPaused || !Stage.HasScene)
            return;
        isGreeted = true;
        Resumed.Tell();
    }

    void End()
    {
        IsPaused = true;
        Quitting.Tell();
    }
}
