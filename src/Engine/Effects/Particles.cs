namespace Engine.Effects;

/// <summary>A cloud of small things, such as smoke and sparks. It stands still while the game does, and what it has made
/// lives on when it is gone. Without a window it makes nothing, and costs nothing.</summary>
public sealed class Particles : Visual<Particles>, IPassing
{
    readonly Swarm swarm;
    double start = double.NegativeInfinity, end = double.NegativeInfinity, lastCall;
    Vector3 lastPlace;
    bool isBurstDue, hasJumped;
    float owed;
    int made;

    public Particles() => swarm = new(this);

    public required ParticleRecipe Recipe { get => swarm.Recipe; set => swarm.Recipe = value; }

    /// <summary>Whether it starts whenever it becomes active, or waits for <see cref="Play"/>.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>The height in the world at which its particles end, such as the top of the water for bubbles.</summary>
    public float Ceiling { get => swarm.Ceiling; set => swarm.Ceiling = value; }

    /// <summary>New particles are still to come.</summary>
    public bool IsEmitting => IsActive && (isBurstDue || Time.Now < end);

    /// <summary>New particles are still to come, or old ones may still live.</summary>
    public bool IsPlaying => IsActive && Time.Now < end + Recipe.Life.To;

    /// <summary>Seconds since the start.</summary>
    public float Age => start <= Time.Now ? (float)(Time.Now - start) : 0;

    /// <summary>How many particles live now.</summary>
    public int Count => swarm.Count;

    bool IPassing.IsOver => !IsPlaying;

    /// <summary>Starts anew. What it has made before lives on.</summary>
    public void Play()
    {
        start = Time.Now + Recipe.Delay;
        end = start + (Recipe.IsStream ? Recipe.Duration : 0);
        isBurstDue = Recipe.Burst > 0;
        Jump();
    }

    /// <summary>Makes no more particles; those that live go on.</summary>
    public void Stop()
    {
        end = Math.Min(end, Time.Now);
        isBurstDue = false;
    }

    /// <summary>Removes all particles at once; new ones may follow.</summary>
    public void Clear() => swarm.Clear();

    /// <summary>Tells that the object has been put elsewhere: nothing is left on the way there.</summary>
    public void Jump() => hasJumped = true;

    protected override void OnShow()
    {
        if (PlaysAtOnce)
            Play();
    }

    protected override void OnLateUpdate()
    {
        if (Screen.IsWatched)
            Advance();
    }

    /// <summary>Makes what is due since the last call.</summary>
    internal void Advance()
    {
        var (now, place) = (Time.Now, Object.Position);
        swarm.Anchor = (place, Object.Rotation);
        if (hasJumped)
            (lastPlace, lastCall, hasJumped) = (place, now, false);
        if (isBurstDue && now >= start)
        {
            isBurstDue = false;
            Add(start, start, place, Recipe.Burst);
        }
        var (since, until) = (Math.Max(Math.Max(lastCall, start), now - Recipe.Life.To), Math.Min(now, end));
        if (Recipe.IsStream && since < until)
        {
            owed += Recipe.Rate * (float)(until - since) + Recipe.RatePerMetre * Vector3.Distance(lastPlace, place);
            var count = (int)(owed + 0.001f); // what is due by a hair's breadth counts
            Add(since, until, place, count);
            owed -= count;
        }
        (lastPlace, lastCall) = (place, now);
    }

    void Add(double since, double until, Vector3 place, int count)
    {
        if (count == 0)
            return;
        var scale = Object.Scale.Y;
        swarm.Add(Recipe.IsAttached
            ? new(since, until, default, default, Quaternion.Identity, scale, Ground.Bottomless, made, count)
            : new(since, until, lastPlace, place, Object.Rotation, scale, Recipe.IsOnWater ? place.Y : Ground.HeightBelow(place), made, count));
        made += count;
    }
}
