namespace Game.Workshop;

/// <summary>Lets a thing stand up as in a pop-up book, or folds it flat. Only what is seen of it moves: what is solid is there at once.</summary>
sealed class PopUp : VComponent
{
    /// <summary>Seconds.</summary>
    public const float Duration = 0.32f;

    /// <summary>A page is not quite as flat as nothing.</summary>
    const float Flat = 0.02f;

    readonly List<(SceneObject Part, float Height)> parts = [];
    float time;

    /// <summary>Whether it lies down.</summary>
    public bool IsFolding { get; init; }

    public static void Raise(ConstructObject thing) => Move(thing, isFolding: false);
    public static void Fold(ConstructObject thing) => Move(thing, isFolding: true);

    static void Move(ConstructObject thing, bool isFolding)
    {
        thing.Object.Add(new PopUp { IsFolding = isFolding });
        thing.SubNetObject?.Add(new PopUp { IsFolding = isFolding });
    }

    protected override void OnEnable()
    {
        Collect(Object);
        Show(0);
    }

    protected override void OnUpdate()
    {
        Show(time = Math.Min(1, time + Time.Delta / Duration));
        if (time == 1 && !IsFolding)
            Object.Remove(this);
    }

    void Show(float time)
    {
        var height = IsFolding ? 1 - Ease.In(time) : Ease.Spring(time);
        foreach (var (part, full) in parts)
            if (!part.IsDestroyed)
                part.LocalScale = part.LocalScale with { Y = full * Math.Max(Flat, height) };
    }

    /// <summary>The largest parts in which there is nothing solid.</summary>
    void Collect(SceneObject thing)
    {
        if (thing.FindBelow<Collider>(inactive: true) == null)
            parts.Add((thing, thing.LocalScale.Y));
        else
            foreach (var part in thing.Children)
                Collect(part);
    }
}
