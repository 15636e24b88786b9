using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A ball with a little bell in it rolls from the player's feet between those who are blindfolded. They fire at it, and hit each other: so one has seen what
/// a noise does.
/// </summary>
sealed class BellBall : Component
{
    /// <summary>Seconds for which it rolls, lies there and rings, and flies away when it has been hit too often.</summary>
    const float Rolling = 1.5f, Ringing = 2.6f, Leaving = 0.9f;

    /// <summary>Seconds from one time that it rings to the next, and how far away one hears it, in metres.</summary>
    const float Beat = 0.4f, Earshot = 7;

    const float Size = 0.7f, Radius = Size * BallModel.Radius;

    float rung;

    public required Vector3 Goal { get; init; }

    public static SceneObject Build(Vector3 from, Vector3 to) => new("ball", at: from + new Vector3(0, Radius, 0), scale: new(Size))
    {
        Model.Of<BallModel>().Stand(),
        new BellBall { Goal = to + new Vector3(0, Radius, 0) },
    };

    protected override void OnStart() => Run(Play());

    IEnumerator<Wait> Play()
    {
        yield return Wait.Until(static () => NetGameController.instance is { state: GameState.InGame });
        Glance.At(Object, Rolling + Ringing - Beat);
        var (from, way) = (Object.Position, Goal - Object.Position);
        var axis = Vector3.Cross(Vector3.UnitY, way).Normalised();
        for (var age = 0f; age < Rolling; age += Time.Delta)
        {
            var share = Ease.Out(age / Rolling);
            Object.Position = from + way * share;
            Object.Rotation = Quaternion.CreateFromAxisAngle(axis, way.Length() * share / Radius);
            Ring();
            yield return Wait.Frame;
        }
        for (var age = 0f; age < Ringing; age += Time.Delta)
        {
            Object.Position = Goal + new Vector3(0, 0.5f * Math.Abs(MathF.Sin(age * MathF.PI / Beat)), 0);
            Ring();
            foreach (var listener in Scene.FindAll<Blindfold>())
                listener.Hear(Goal, Earshot);
            yield return Wait.Frame;
        }
        BattlefieldSounds.Bounce.PlayAt(Goal);
        for (var age = 0f; age < Leaving; age += Time.Delta)
        {
            Object.Position = Goal + new Vector3(-9 * age, 16 * age - 9 * age * age, 12 * age);
            Object.LocalScale = new(Size * (1 - 0.8f * age / Leaving));
            yield return Wait.Frame;
        }
        Object.Destroy();
    }

    void Ring()
    {
        if ((rung += Time.Delta) < Beat)
            return;
        rung = 0;
        Jingle.Bell.PlayAt(Object.Position);
    }
}
