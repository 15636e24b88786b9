namespace Game.Showcase;

/// <summary>A battlefield's picture by the <see cref="Photographer"/>, in a frame that it fills. It is ordered when the player first sees the frame,
/// and wheels turn there until it is taken.</summary>
sealed class Photo : UiComponent
{
    /// <summary>Width by height of all pictures of places.</summary>
    const float Shape = 1.6f;

    /// <summary>See <see cref="Photographer.OfPlace"/>.</summary>
    public required string Scene { get; init; }

    public required PictureView View { get; init; }
    public required SceneObject Wheels { get; init; }

    public static UiObject Build(string scene, Vector2 at, Vector2 size, out PictureView view)
    {
        var whole = new Vector2(MathF.Max(size.X, size.Y * Shape), MathF.Max(size.Y, size.X / Shape));
        var frame = new UiObject("photo", Anchor.Top, at, size)
        {
            new Mask(),
            new Box(Looks.Well, 12),
            new("wheels", out var wheels) { Clockwork.Wheels(0.5f, patience: 0.3f) },
            new("picture", size: whole, active: false) { new PictureView().As(out var picture) },
        };
        view = picture;
        frame.Add(new Photo { Scene = scene, View = view, Wheels = wheels });
        return frame;
    }

    protected override void OnEnable() => View.Picture ??= Photographer.OfPlace(Scene);

    protected override void OnUpdate()
    {
        var isTaken = Photographer.Has(View.Picture!);
        if (View.Object.IsSwitchedOn != isTaken)
            View.Object.SetActive(isTaken); // a picture with holes is none
        var showsWheels = !isTaken && View.Color == Color.White; // what is locked has its lock there
        if (Wheels.IsSwitchedOn != showsWheels)
            Wheels.SetActive(showsWheels);
    }
}
