/*
 * Puts a T61 in the middle of a pond and lets it row, seen from nearby or from afar. The row of
 * the table is a function that makes the camera, which Build calls while it puts the scene
 * together. A Rower on the tank uses the first skill at 1 s and then paddles without end.
 */
using Game.Battlefield.Scenery;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.T61;

namespace Game.DevTools.Gallery;

/// <summary>A tank in a pond becomes a boat one second after the scene. From 2.6 s on it rows: ahead, on its right side, on its left, and back.</summary>
[Resource("Gallery/Rowing")]
sealed class RowingGallery : TemplateTable<Func<SceneObject>>
{
    static readonly BattleMap Pond = new("............\n.~~~~~~~~~~.\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n~~~~~~~~~~~~\n.~~~~~~~~~~.\n............");

    /// <summary>
    /// Functions, not objects, so each scene gets a camera of its own.
    /// </summary>
    protected override IReadOnlyDictionary<string, Func<SceneObject>> Rows => new Dictionary<string, Func<SceneObject>>
    {
        ["Near"] = static () => new("camera", at: new(0, 3.6f, -6), turn: new(28, 0, 0)) { new Camera { FieldOfView = 40 } },
        ["Far"] = static () => Skirmish.View(),
    };

    protected override SceneObject Build(string name, Func<SceneObject> camera)
    {
        var tank = Skirmish.Tank(TankType.T61, team: 1, turn: 215);
        tank.Add(new Rower());
        return new(name)
        {
            Skirmish.On(Pond),
            camera(),
            tank,
        };
    }

    sealed class Rower : Component
    {
        /// <summary>
        /// Degrees from the tank's heading, in the order of the strokes.
        /// </summary>
        static readonly float[] Sides = [0, 90, -90, 180];

        protected override void OnStart() => Run(Row());

        IEnumerator<Wait> Row()
        {
            yield return Wait.Seconds(1);
            Object.Get<T61Tank>().ActivateFirstSkill(default);
            yield return Wait.Seconds(1.6f);
            for (var i = 0; ; i++)
            {
                // The point lies 3 units from the tank, in its own frame, so it turns with the
                // tank. For i = 1 the angle is 90 and the point is (3, 0, 0), to the right. i = 4
                // begins again with 0.
                Object.Get<Rowing>().Paddle(Object.PointToWorld(Vector3.Transform(new(0, 0, 3), Space.Turn(0, Sides[i % Sides.Length]))));
                yield return Wait.Seconds(1.04f);
            }
        }
    }
}
