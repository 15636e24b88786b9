using Game.Net;
using Game.Showcase;

namespace Game.Garage.Shells;

/// <summary>A shell that stands on the shelf like a skittle. It is bare cardboard until the player has it.</summary>
sealed class ShowShellElement : BasePlayerInfoListener
{
    /// <summary>Metres that it takes at most.</summary>
    const float Height = 0.46f, Width = 0.28f;

    /// <summary>Metres a second.</summary>
    const float Hop = 1.8f;

    [ThreadStatic] static Material? lockedMaterial;

    int shownLevel = int.MaxValue;
    SceneObject? model;
    (ModelView View, Material Own)[] parts = [];
    bool isFitted;

    public override string PropertyName => S.shell;

    public required ExplosionObjectType Shell { get; init; }

    static Material Cardboard => lockedMaterial ??= new("cardboard") { Coat = new(Color.Hex(0xC29A6B), Gloss: 0.02f) { CoversAll = true } };

    /// <summary>When it gets better, it hops.</summary>
    public override void OnPropertyChanged(JsonValue? value)
    {
        var level = PlayerData.Singleton.TryGetOneShellData((int)Shell, out var shell) ? shell.shell_level : -1;
        foreach (var (view, own) in parts)
            view.Material = level >= 0 ? own : Cardboard;
        if (level > shownLevel)
            Object.Get<TankSprings>().Hop(Hop);
        shownLevel = level;
    }

    protected override void OnCreate()
    {
        model = VTool_Tank.InstantiateShellModel(Shell)!;
        model.SetParent(Object, keepPlace: false);
        model.LocalRotation = Space.Turn(-90, 0);
        parts = [.. model.FindAllBelow<ModelView>().Select(static view => (view, view.Material))];
    }

    protected override void OnUpdate()
    {
        if (!isFitted && Object.Parent!.Scale.X > 0 && parts.All(static part => part.View.Shape is not ModelPiece piece || Bakery.Get(piece, 1) != null))
            Fit();
    }

    /// <summary>Puts it on its foot. Models are made while the game runs: only then one knows how large they are.</summary>
    void Fit()
    {
        isFitted = true;
        var (seen, scale) = (parts.Aggregate(Bounds.None, static (all, part) => all.With(part.View.Bounds)), Object.Parent!.Scale.X);
        var (foot, size) = ((seen.Center with { Y = seen.Min.Y } - Object.Position) / scale, seen.Size / scale);
        var fitting = MathF.Min(Height / size.Y, Width / MathF.Max(size.X, size.Z));
        (model!.LocalScale, model.LocalPosition) = (new(fitting), -foot * fitting);
    }
}
