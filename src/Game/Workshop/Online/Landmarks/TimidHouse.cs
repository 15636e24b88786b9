using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Workshop.Online.Wreckers;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Stands on its lawn, opposite a great wrecking ball. One can't drive through it; the ball can, for then it lies flat.</summary>
[Resource("Arenas/TimidHouse")]
sealed class TimidHouse : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("house") { new Ducks(), Lively.Stand<TimidHouseModel>() },
        new("solid", at: new(0, 0, 1.3f)) { new Obstacle { Size = new(4.6f, 3, 3) } },
        // the computer's drivers keep off the lawn, and off what lies between it and the edge of the map
        new("garden", at: new(0, 0, -0.6f)) { new Obstacle { Size = new(6.6f, 1, 9), IsThere = false } },
        Model.Of<LawnModel>().Stand(),
    };

    /// <summary>Shivers now and then, and lies down flat as long as a great ball is near.</summary>
    sealed class Ducks : Component
    {
        /// <summary>Metres from which it sees one come, and how much of its height is left then.</summary>
        const float Near = 12, Flat = 0.04f;

        /// <summary>How far it shivers, in degrees; how fast, and how often, in radians per second.</summary>
        const float Shiver = 0.8f, Haste = 38, Pace = 1.5f;

        Spring height = new(160, 16);
        WreckingCrew? crew;

        protected override void OnStart()
        {
            crew = Scene.Find<WreckingCrew>();
            height.Jump(1);
        }

        protected override void OnUpdate()
        {
            var isNear = crew?.Swing is { IsOn: true } swing && Vector3.Distance(swing.At(swing.Age), Object.Position) < Near;
            height.Follow(isNear ? Flat : 1, Time.Delta);
            Object.LocalScale = new(1, Math.Max(Flat, height.Value), 1);
            var now = (float)(Time.Now % 60);
            Object.LocalRotation = Space.Turn(0, Shiver * Math.Max(0, MathF.Sin(now * Pace)) * MathF.Sin(now * Haste));
        }
    }
}
