using Game.Battle.Levels;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// A bell as round as a ball rolls from the player's feet between those who are blindfolded. They fire at it, and hit each other: so one has seen what
/// a noise does.
/// </summary>
sealed class BellBall : Component
{
    /// <summary>Seconds for which it rolls, lies there and rings, and flies away when it has been hit too often.</summary>
    const float Rolling = 1.5f, Ringing = 2.6f, Leaving = 0.9f;

    /// <summary>Seconds from one time that it rings to the next, and how far away one hears it, in metres.</summary>
    const float Beat = 0.4f, Earshot = 7;

    /// <summary>On the cloth, where it will roll.</summary>
    const int Dots = 9;

    const float Size = 1.25f, Radius = Size * BellModel.Radius;

    /// <summary>Of the way and the rings.</summary>
    static readonly Color Gold = Color.Hex(0xFFC21A);

    /// <summary>Rings that show how far one hears the bell.</summary>
    static readonly ParticleRecipe Noise = new()
    {
        Look = ParticleLook.Ring, Rate = 1 / Beat, Life = 1.2f, Colors = [Gold], Size = Earshot / Size, Growth = new(0.1f, 1), FadeIn = 0.1f, FadeOut = 0.6f, Wear = new(0.8f, 0.95f),
    };

    /// <summary>Metres from where it begins to what the camera looks at.</summary>
    static readonly Vector3 Ahead = new(4, 0, 1);

    float rung;

    public required Vector3 Goal { get; init; }

    /// <summary>Where the camera then looks: one sees those who listen, and oneself.</summary>
    public required SceneObject View { get; init; }

    public static SceneObject Build(Vector3 from, Vector3 to) => new("game")
    {
        new("view", out var view, at: from + Ahead),
        new("way") { Enumerable.Range(1, Dots).Select(step => Dot(Vector3.Lerp(from, to, (float)step / (Dots + 2)))) },
        new("ball", at: from + new Vector3(0, Radius, 0), scale: new(Size)) { Model.Of<BellModel>().Stand(), new BellBall { Goal = to + new Vector3(0, Radius, 0), View = view } },
    };

    static SceneObject Dot(Vector3 place) => new("dot", at: place with { Y = 0.03f }) { new Decal { Color = Gold, Size = new(0.6f), Softness = 0.1f } };

    protected override void OnStart() => Run(Play());

    IEnumerator<Wait> Play()
    {
        yield return NetGameController.Beginning;
        Glance.At(View, Rolling + Ringing - Beat);
        var noise = Object.Add(new Particles { Recipe = Noise });
        var (from, way) = (Object.Position, Goal - Object.Position);
        var (axis, turns) = (Vector3.Cross(Vector3.UnitY, way).Normalised(), MathF.Round(way.Length() / (MathF.Tau * Radius)));
        for (var age = 0f; age < Rolling; age += Time.Delta)
        {
            var share = Ease.Out(age / Rolling);
            Object.Position = from + way * share;
            Object.Rotation = Quaternion.CreateFromAxisAngle(axis, MathF.Tau * turns * share);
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
        Object.Remove(noise);
        BattlefieldSounds.Bounce.PlayAt(Goal);
        for (var age = 0f; age < Leaving; age += Time.Delta)
        {
            Object.Position = Goal + new Vector3(-9 * age, 16 * age - 9 * age * age, 12 * age);
            Object.LocalScale = new(Size * (1 - 0.8f * age / Leaving));
            yield return Wait.Frame;
        }
        Object.Parent!.Destroy();
    }

    void Ring()
    {
        if ((rung += Time.Delta) < Beat)
            return;
        rung = 0;
        Jingle.Bell.PlayAt(Object.Position);
    }
}
