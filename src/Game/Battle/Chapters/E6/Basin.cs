namespace Game.Battle.Chapters.E6;

/// <summary>
/// Lets the water on its object in, or out, when somebody turns a tap or pulls a plug. After a while it is as before. When the fight begins it moves a little by itself:
/// so one sees what it can do.
/// </summary>
sealed class Basin : VComponent
{
    /// <summary>The heights of the surface, in metres. In water of 0.9 m tanks drown.</summary>
    public const float Full = 0.7f, Empty = -0.15f;

    /// <summary>The share of the way that it goes by itself, and the seconds from the beginning of the fight until then, and until it turns back.</summary>
    const float Foretaste = 0.42f, Calm = 0.8f, Back = 3.2f;

    /// <summary>Seconds after all that, in which nobody can change it again.</summary>
    const float Rest = 8;

    /// <summary>What is seen of it, drawn for full water.</summary>
    public required Water Sheet { get; init; }

    /// <summary>Whether it is full as long as nobody does anything.</summary>
    public required bool IsFull { get; init; }

    /// <summary>Seconds in which it changes, and for which it then stays so.</summary>
    public required float Change { get; init; }

    /// <inheritdoc cref="Change"/>
    public required float Stay { get; init; }

    public bool IsReady { get; private set; } = true;

    /// <summary>Water is coming in.</summary>
    public bool Rises => IsFull ? changed > goal : changed < goal;

    /// <summary>Water is going out.</summary>
    public bool Falls => IsFull ? changed < goal : changed > goal;

    /// <summary>Whether its plug is not where it belongs.</summary>
    public bool IsOpen => IsFull && goal > 0;

    /// <summary>Of the surface, in metres.</summary>
    public float Height => Object.Position.Y;

    float changed, goal;

    public void Turn()
    {
        if (!IsReady)
            return;
        (IsReady, goal) = (false, 1);
        After(Change + Stay, () => goal = 0);
        After(2 * Change + Stay + Rest, () => IsReady = true);
    }

    protected override void OnStart()
    {
        Run(ShowItself());
        Flow();
    }

    protected override void OnFixedUpdate()
    {
        if (changed == goal)
            return;
        var step = Time.Step / Change;
        changed = Math.Clamp(goal, changed - step, changed + step);
        Flow();
    }

    IEnumerator<Wait> ShowItself()
    {
        yield return NetGameController.Beginning;
        yield return Wait.Seconds(Calm);
        if (IsReady)
            goal = Foretaste;
        yield return Wait.Seconds(Back - Calm);
        if (IsReady)
            goal = 0;
    }

    void Flow()
    {
        var height = float.Lerp(Empty, Full, IsFull ? 1 - changed : changed);
        Object.LocalPosition = new(0, height, 0);
        Sheet.Rise = (height - Full) / Water.Murky;
        Sheet.Object.SetActive(height > Empty);
    }
}
