using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E3;

/// <summary>A tin that has been rolled into a gap, open at both ends: a tunnel, and what falls from the sky falls on its roof. The computer's drivers do not think of it.</summary>
[Resource("Props/LyingTin")]
sealed class LyingTin : Template
{
    /// <summary>In metres: how thick its walls are, and how much room there is in it.</summary>
    const float Wall = 0.3f, Width = 2.4f, Height = 2.5f;

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<LyingTinModel>().Stand(),
        new Obstacle { Size = new(LyingTinModel.Radius * 2, Height, LyingTinModel.Length), IsThere = false },
        new BoxCollider { Size = new(Wall, Height, LyingTinModel.Length), Center = new(-(Width + Wall) / 2, Height / 2, 0) },
        new BoxCollider { Size = new(Wall, Height, LyingTinModel.Length), Center = new((Width + Wall) / 2, Height / 2, 0) },
        new BoxCollider { Size = new(Width, Wall, LyingTinModel.Length), Center = new(0, Height + Wall / 2, 0) },
    };
}
