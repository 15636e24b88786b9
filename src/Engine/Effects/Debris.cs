namespace Engine.Effects;

/// <summary>Solid pieces that fly off its object, fall, and lie there for a moment.</summary>
public sealed class Debris : Component, IPassing
{
    /// <summary>Seconds in which a piece that has lain long enough shrinks away.</summary>
    const float Shrinking = 0.35f;

    /// <summary>They stay, and are thrown again the next time.</summary>
    readonly List<Piece> pieces = [];

    double start;

    /// <summary>The pieces have them in turn.</summary>
    public required Shape[] Shapes { get; set; }

    public int Count { get; set; } = 8;

    /// <summary>Seconds.</summary>
    public Between Life { get; set; } = new(1.2f, 1.8f);

    /// <summary>Metres a second.</summary>
    public Between Speed { get; set; } = new(4, 9);

    /// <summary>How far they stray from straight up, in degrees.</summary>
    public Between Spread { get; set; } = new(10, 65);

    /// <summary>The scale of the shapes.</summary>
    public Between Size { get; set; } = 1;

    /// <summary>What the team-coloured parts of the shapes are painted in.</summary>
    public Color TeamColor
    {
        get;
        set
        {
            field = value;
            foreach (var piece in pieces)
                piece.View.TeamColor = value;
        }
    } = Color.White;

    public bool IsOver => !IsActive || pieces.Count == 0 || Time.Now >= start + Life.To;

    protected override void OnEnable()
    {
        if (!Screen.IsWatched)
            return;
        start = Time.Now;
        var ground = Ground.HeightBelow(Object.Position);
        for (var i = 0; i < Count; i++)
        {
            if (i == pieces.Count)
                pieces.Add(new(MakeView(), default, 0, 0));
            pieces[i] = Launch(pieces[i].View, i, ground);
        }
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - start);
        foreach (var (view, way, life, size) in pieces)
        {
            (view.Object.Position, view.Object.Rotation) = way.At(age);
            view.Object.LocalScale = new(size * Math.Clamp((life - age) / Shrinking, 0, 1));
        }
    }

    protected override void OnDisable()
    {
        foreach (var piece in pieces)
            piece.View.Object.SetActive(false);
    }

    Piece Launch(ModelView view, int index, float ground)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (index + Chance.Between(-0.3f, 0.3f)) / Count);
        var (breadth, height) = MathF.SinCos(float.DegreesToRadians(Spread.At(Chance.Next())));
        var velocity = new Vector3(cos * breadth, height, sin * breadth) * Speed.At(Chance.Next()) * Object.Scale.Y;
        var spin = new Vector3(Chance.Between(-1f, 1), Chance.Between(-1f, 1), Chance.Between(-1f, 1)) * 16;
        view.Shape = Shapes[index % Shapes.Length];
        view.Object.SetActive(true);
        return new(view, new(Object.Position, velocity, spin, ground), Life.At(Chance.Next()), Size.At(Chance.Next()));
    }

    ModelView MakeView()
    {
        Object.Add(new SceneObject("piece", active: false) { new ModelView { Shape = Shapes[0], TeamColor = TeamColor }.As(out var view) });
        return view;
    }

    readonly record struct Piece(ModelView View, Throw Way, float Life, float Size);
}
