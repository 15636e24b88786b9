using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A large key that hops above the cap of whoever wants to be wound up.</summary>
sealed class KeyMark : VComponent
{
    /// <summary>Metres, as players see it: above the brim of the cap, before that, and how high it hops.</summary>
    const float Height = 3.1f, Before = 1.5f, Hop = 0.5f;

    /// <summary>How many times as large as a key it is.</summary>
    const float Large = 1.5f;

    public required SceneObject Cap { get; init; }

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera)
            return;
        var beat = (float)(Time.Now * 4.5 % MathF.Tau);
        var place = camera.Object.PointToLocal(Cap.Position) - new Vector3(0, 0, Before);
        var edge = place.Z * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) - Large; // of the picture: the cap may reach beyond it
        place.Y += Math.Clamp(edge - place.Y, 0, Height) + Hop * MathF.Abs(MathF.Sin(beat));
        Object.Position = camera.Object.PointToWorld(place);
        Object.Rotation = camera.Object.Rotation * Space.Turn(0, 0, 26 * MathF.Sin(beat));
    }

    public static SceneObject Build(SceneObject cap, out SceneObject mark) =>
        mark = new("wind me up", active: false, scale: new(Large)) { new KeyMark { Cap = cap }, Model.Of<KeyModel>().Stand() };

    sealed class KeyModel : Model
    {
        static readonly Paint Gold = new(0xFFC940, 0.4f, glow: 0.75f);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            pen.In(Gold).Rod(new(0, -0.62f, 0), new(0, 0.1f, 0), 0.11f);
            foreach (var side in new[] { -1, 1 })
                pen.In(Gold).Hoop(new(side * 0.33f, 0.3f, 0), Vector3.UnitZ, 0.26f, 0.1f, segments: 20);
            pen.In(Brass).Ball(new(0, 0.26f, 0), 0.13f);
        }
    }
}
