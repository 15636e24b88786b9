/*
 * Builds a screw that physics moves, under the name the caller gives. The object itself carries
 * the body and its hull, while a child carries the look. Hull takes its measures from ScrewModel,
 * so shape and look change together.
 */
using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Sounds;
using Game.Combat.Surroundings;

namespace Game.Battle.Arenas.Workbench;

/// <summary>Thicker at its head, so that it rolls in a circle.</summary>
[Resource("Arenas/Screw")]
sealed class Screw : Template
{
    protected override SceneObject Build(string name) => new(name, at: new(0, 0.1f, 0), turn: new(0, Chance.Between(0f, 360), 0))
    {
        new NetObject(),
        new Body { Mass = 1.5f, AngularDrag = 0.25f },
        new MeshCollider { IsHull = true, Mesh = new Mesh().Set([.. Hull()], []), Friction = 0.6f, Bounciness = 0.2f },
        new NetSyncRigidBody(),
        new SceneRigidObject { overrideForce = 12 },
        new Knocks { Sound = ImpactSounds.Steel },
        new("look") { new SmoothMotion(), Model.Of<ScrewModel>().Stand() },
    };

    /// <summary>Around its head, and around its foot.</summary>
    static IEnumerable<Vertex> Hull()
    {
        const int Corners = 16;
        // Three rings of 16 points around x, at -1.2, -0.85 and 1.2. Their centre is at height
        // 0.62, the head's radius, so the head touches y 0 just as in ScrewModel.
        foreach (var (along, radius) in new[] { (0, ScrewModel.Head), (0.35f, ScrewModel.Head), (ScrewModel.Length, ScrewModel.Foot) })
            for (var i = 0; i < Corners; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Corners);
                yield return new() { Position = new(along - ScrewModel.Length / 2, ScrewModel.Head + radius * sine, radius * cosine) };
            }
    }
}
