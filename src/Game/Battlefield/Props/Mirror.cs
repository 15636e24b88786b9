using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>A hand mirror, stuck into the ground by its handle. It sends on what comes: beams, and shells too. It looks ahead and back.</summary>
[Resource("Props/Mirror")]
sealed class Mirror : TemplateTable<float>
{
    /// <summary>Metres. What turns shells lies before what turns beams.</summary>
    const float Glass = 0.16f, Shield = 0.4f;

    static readonly Vector3 Size = new(MirrorModel.Radius * 2, MirrorModel.Radius * 2, Glass);

    /// <summary>Where it looks, in degrees. Two are named as one draws them: "/" and "\".</summary>
    protected override IReadOnlyDictionary<string, float> Rows => new Dictionary<string, float> { ["Across"] = 0, ["Slash"] = -45, ["Backslash"] = 45 };

    protected override SceneObject Build(string name, float yaw)
    {
        var look = Model.Of<MirrorModel>().Stand();
        return new(name, turn: new(0, yaw, 0))
        {
            new("glass", tag: "Reflector") { new Obstacle { Size = Size } },
            new("rim", layer: Layer.Bound, tag: BaseTankShell.Reflector) // beams do not know this layer
            {
                new BoxCollider { Size = Size with { Z = Shield }, Center = new(0, Size.Y / 2, 0) },
            },
            new Leaning { Look = look },
            look,
        };
    }

    /// <summary>Leans back a little, so that players see its glass from above. What it turns back does not notice.</summary>
    sealed class Leaning : Component
    {
        const float Degrees = 16;

        public required SceneObject Look { get; init; }

        protected override void OnCreate() => Look.LocalRotation = Space.Turn(Object.Forward.Z > 0 ? Degrees : -Degrees, 0);
    }
}
