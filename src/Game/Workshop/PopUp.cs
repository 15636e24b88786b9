namespace Game.Workshop;

/// <summary>Lets a thing stand up as in a pop-up book, or folds it flat. Only what is seen of it moves: what is solid is there at once.</summary>
sealed class PopUp : VComponent
{
    /// <summary>Seconds.</summary>
    public const float Duration = 0.32f;

    /// <summary>A page is not quite as flat as nothing.</summary>
    const float Flat = 0.02f;

    /// <summary>With their heights, their places, and how high above these the page lies.</summary>
    readonly List<(SceneObject Part, float Height, float Place, float Page)> parts = [];
    float time;

    /// <summary>How high the page lies, in metres: on a block, or on the ground.</summary>
    public float Page { get; init; }

    /// <summary>Whether it lies down.</summary>
    public bool IsFolding { get; init; }

    public static void Raise(ConstructObject thing) => Move(thing, isFolding: false);
    public static void Fold(ConstructObject thing) => Move(thing, isFolding: true);

    static void Move(ConstructObject thing, bool isFolding)
    {
        thing.Object.Add(new PopUp { IsFolding = isFolding, Page = thing.HasBlock ? CMapCommon.RECT_HEIGHT : 0 });
        thing.SubNetObject?.Add(new PopUp { IsFolding = isFolding });
    }

    protected override void OnEnable()
    {
        Collect(Object, Page);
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
        var share = Math.Max(Flat, IsFolding ? 1 - Ease.In(time) : Ease.Spring(time));
        foreach (var (part, height, place, page) in parts)
            if (!part.IsDestroyed)
                (part.LocalScale, part.LocalPosition) = (part.LocalScale with { Y = height * share }, part.LocalPosition with { Y = place + page * (1 - share) });
    }

    /// <summary>The largest parts in which there is nothing solid.</summary>
    void Collect(SceneObject thing, float page)
    {
        foreach (var part in thing.Children)
            if (part.FindBelow<Collider>(inactive: true) == null)
                parts.Add((part, part.LocalScale.Y, part.LocalPosition.Y, page - part.LocalPosition.Y));
            else
                Collect(part, page - part.LocalPosition.Y);
    }
}
