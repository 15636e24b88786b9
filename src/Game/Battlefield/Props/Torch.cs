using Game.Combat.Damages;
using Game.Combat.Lasers;

namespace Game.Battlefield.Props;

/// <summary>A pocket torch on a stand. Every five seconds its light burns whoever is in it; mirrors send it round corners.</summary>
[Resource("Props/Torch")]
sealed class Torch : Template
{
    /// <summary>What a touch costs, twice a second.</summary>
    public const int Damage = 150;

    /// <summary>How high the beam runs, in metres: lower than the hull of any tank.</summary>
    const float Height = 0.45f;

    static readonly Color Light = Color.Hex(0xFFB42E);

    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(1, 1.5f, TorchModel.Length * 0.8f) },
        Model.Of<TorchModel>().Stand(),
        new("head", at: new(0, Height, 0))
        {
            new("lens", out var lens, at: new(0, 0, TorchModel.Length / 2)),
            new LaserTurret { shellOriginRoot = lens, shellDamage = { damage = Damage }, shotLight = Light },
            new BunkerTurret().As(out var clock),
            new Culprit { Words = "lost_to_light" },
        },
        new TorchBulb { Clock = clock, Lens = lens, Light = Light },
    };
}
