/*
 * Puts the snowman into the scene with all that belongs to him: his moving model, an obstacle,
 * blind spots, a pool of light on the snow and three lamps. Build stands the model up with the
 * endless clip, then hangs a glow on its flame, and returns all of it under one object. The clip
 * and the glow find their parts by the names in HushingSnowmanModel, so the model has to draw
 * parts with those names.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>He has heard who hunts in this wood, lays a finger on his lips, and lights the place where one begins.</summary>
[Resource("Props/HushingSnowman")]
sealed class HushingSnowman : Template
{
    static readonly Color Lamplight = Color.Hex(0xFFD8A0);

    /// <summary>
    /// Both tracks end at 4 with the values they had at 0, so the loop does not jump. The head
    /// tilts once in that time, the lantern swings twice.
    /// </summary>
    static readonly Clip Hushing = new Clip("hushing") { IsEndless = true }
        .Turn(HushingSnowmanModel.Head, [(0, default), (0.6f, new(3, 0, 4)), (1.8f, new(3, 0, 4)), (2.4f, default), (4, default)])
        .Turn(HushingSnowmanModel.Lantern, [(0, new(0, 0, -5)), (1, new(0, 0, 5)), (2, new(0, 0, -5)), (3, new(0, 0, 5)), (4, new(0, 0, -5))]);

    protected override SceneObject Build(string name)
    {
        var look = Lively.Stand<HushingSnowmanModel>(Hushing);
        // The flame is marked within the lantern's piece, so the glow swings with it, while the
        // point lights below stand still.
        look.Part(HushingSnowmanModel.Flame).Add(new Glow { Color = Lamplight * 0.6f, Radius = 2.4f });
        return new(name)
        {
            look,
            new Obstacle { Size = new(5.6f, 5, 5.6f) },
            BlindSpot.Build(at: new(3.2f, 4.3f), size: new(4.4f, 8.5f)),
            BlindSpot.Build(at: new(6, 10.3f), size: new(4, 6.5f)),
            new("on the snow", at: new(-7.6f, 0.02f, -1.6f))
            {
                new Decal { Color = Color.Hex(0xFFF8E4), Size = new(10.4f, 10), Softness = 0.06f, Squareness = 0 },
                new SceneObject("middle", at: new(0, 0.02f, 0)) { new Decal { Color = Color.Hex(0xFFE49A), Size = new(9.2f, 8.8f), Softness = 0.06f, Squareness = 0 } },
            },
            new("on the fox", at: new(-15, 6, -1)) { new PointLight { Color = Lamplight, Strength = 3, Radius = 10 } },
            new("on whoever begins", at: new(-8, 4, -4)) { new PointLight { Color = Lamplight, Strength = 4, Radius = 6 } },
            new("on himself", at: new(-2, 6, -4)) { new PointLight { Color = Lamplight, Strength = 2, Radius = 9 } },
        };
    }
}
