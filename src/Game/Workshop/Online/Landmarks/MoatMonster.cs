using Game.Battlefield.Props;
using Game.Combat;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Lives in the moat. It rises and sinks a little, and looks after whoever is near.</summary>
[Resource("Arenas/MoatMonster")]
sealed class MoatMonster : Template
{
    /// <summary>Metres: how far the water is below the ground beside it.</summary>
    const float Water = -0.5f;

    /// <summary>It looks down on tanks.</summary>
    const float Size = 1.3f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<MoatMonsterModel>().Stand();
        look.LocalScale = new(Size);
        return new(name, at: new(0, Water, 0))
        {
            new Obstacle { Size = new Vector3(1, 3, 1) * Size },
            look,
            new Curious { Look = look, Neck = look.Part(MoatMonsterModel.Neck) },
        };
    }

    sealed class Curious : Component
    {
        /// <summary>How far it turns, in degrees, and from how far away somebody is interesting, in metres.</summary>
        const float Most = 75, Far = 26;

        /// <summary>How it rises and sinks, in metres and in radians per second.</summary>
        const float Height = 0.16f, Pace = 1.1f;

        Spring turn = new(9, 5);

        public required SceneObject Look { get; init; }
        public required SceneObject Neck { get; init; }

        protected override void OnUpdate()
        {
            Look.LocalPosition = new(0, Height * MathF.Sin((float)Time.Now * Pace), 0);
            var way = BaseCampObject.localCampObject is { } guest ? Object.PointToLocal(guest.Object.Position) with { Y = 0 } : default;
            turn.Follow(way != default && way.Length() < Far ? Math.Clamp(Space.Angle(Vector3.UnitZ, way, Vector3.UnitY), -Most, Most) : 0, Time.Delta);
            Neck.LocalRotation = Space.Turn(0, turn.Value);
        }
    }
}
