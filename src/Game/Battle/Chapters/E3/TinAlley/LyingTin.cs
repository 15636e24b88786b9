using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A large tin that has been rolled into a gap of two cells, open at both ends: a tunnel, and what falls from the sky falls on its roof.
/// </summary>
[Resource("Props/LyingTin")]
sealed class LyingTin : Template
{
    /// <summary>In metres: how thick its roof is, and how much room there is below and between its sides.</summary>
    const float Roof = 0.3f, Height = 2.6f, Room = 5;

    const float Gap = 2 * BattleMap.CellSize;

    protected override SceneObject Build(string name) => new(name, at: new(BattleMap.CellSize / 2, 0, 0)) // the map marks the left one of the two cells
    {
        Model.Of<LyingTinModel>().Stand(),
        new BoxCollider { Size = new(Gap, Roof, LyingTinModel.Length), Center = new(0, Height + Roof / 2, 0) },
        from side in new[] { -1, 1 } select Side(side * (Gap + Room) / 4),
        from end in new[] { -1, 1 } from side in new[] { -1, 1 } select Kerb(end, side),
    };

    static SceneObject Side(float x) => new("side", at: new(x, 0, 0)) { new Obstacle { Size = new((Gap - Room) / 2, Height, LyingTinModel.Length), Friction = 0 } };

    /// <summary>Whoever drives against it slides into the tin.</summary>
    static SceneObject Kerb(int end, int side)
    {
        var (from, to) = LyingTinModel.Kerb(end, side);
        return new("kerb", at: (from + to) / 2, turn: new(0, float.RadiansToDegrees(MathF.Atan2(from.X - to.X, from.Z - to.Z)), 0))
        {
            new Obstacle { Size = new(0.3f, 0.6f, Vector3.Distance(from, to)), Friction = 0 },
        };
    }
}
