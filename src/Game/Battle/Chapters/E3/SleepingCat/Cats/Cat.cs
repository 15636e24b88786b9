using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Damages;

namespace Game.Battle.Chapters.E3.Cats;

/// <summary>
/// The cat of the kitchen. She sleeps, and all is as it should be. Whoever fires twice from the same place meets her paw: see <see cref="LightSleeper"/>.
/// </summary>
[Resource("Props/Cat")]
sealed class Cat : Template
{
    /// <summary>What tanks bump against: a box for each part, with the way that it lies.</summary>
    static readonly (Vector3 Place, Vector3 Size, float Yaw)[] Bulk =
    [
        (new(0, 0, -0.8f), new(6.2f, 3.4f, 4.4f), 0),
        (new(1.4f, 0, 3.4f), new(5, 3.6f, 5), 30), (new(6.6f, 0, 6.4f), new(8, 3.8f, 5.6f), 0), (new(11.4f, 0, 4), new(6.4f, 4, 6.4f), 40),
        (new(9.9f, 0, 0), new(1.8f, 1.4f, 4), 16), (CatModel.Bowl, new(CatModel.BowlWidth, 1, CatModel.BowlWidth), 0),
    ];

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<CatModel>().Stand();
        return new(name, at: new(BattleMap.CellSize / 2, 0, 0)) // so that a paw lies in the middle of a cell
        {
            from part in Bulk select Solid(part.Place, part.Size, part.Yaw),
            from part in CatModel.Tail.Zip(CatModel.Tail.Skip(1)) select Link(part.First.Place, part.Second.Place),
            Link(CatModel.Tail[^1].Place, CatModel.Tail[^1].Place + new Vector3(-2.4f, 0, 0.4f)),
            Link(new(-2.4f, 0, -0.8f), new(-4.4f, 0, -2)),
            Paw("paw", CatModel.RestingPaw, out var paw),
            Paw("other paw", CatModel.OtherPaw, out var other),
            new LightSleeper().As(out var sleeper),
            new Culprit { Words = "lost_to_cat" },
            look,
            new CatFace { Sleeper = sleeper, Look = look },
            new CatDreams { Sleeper = sleeper },
            new CatPaws { Sleeper = sleeper, Look = look, Resting = paw, Other = other },
        };
    }

    static SceneObject Solid(Vector3 place, Vector3 size, float yaw) => new("bulk", at: place, turn: new(0, yaw, 0)) { new Obstacle { Size = size } };

    /// <summary>A piece of her tail, or of an arm.</summary>
    static SceneObject Link(Vector3 from, Vector3 to)
    {
        const float Thickness = 1.5f;
        var way = (to - from) with { Y = 0 };
        return Solid(((from + to) / 2) with { Y = 0 }, new(Thickness, Thickness, way.Length() + 0.6f), float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)));
    }

    static SceneObject Paw(string name, Vector3 place, out Obstacle body) => new($"{name} on the ground", at: place) { new Obstacle { Size = new(2.6f, 1.5f, 2.6f) }.As(out body) };
}
