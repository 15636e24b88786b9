using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T200;

/// <summary>A four-leaf clover with a howitzer for a stem. The parts "leaf 0" to "leaf 3" lie loosely on the turret: green, with gold below.</summary>
public sealed class T200Model : TankModel
{
    /// <summary>How far the middle of a leaf is from that of the turret, and how high, in metres.</summary>
    const float Reach = 0.43f, Height = 0.335f;

    public override Hull Hull { get; } = new()
    {
        Length = 2.25f,
        Width = 1.72f,
        Deck = 0.7f,
        Belt = 0.5f,
        Wheels = 4,
        WheelRadius = 0.19f,
        Mood = -12,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        FrontPlate(hull).Number("777", 0.26f);
        var turret = Turret(hull, z: -0.14f, ring: 0.5f);
        for (var i = 0; i < 4; i++)
        {
            var side = turret.At(default, turn: new(0, 45 + 90 * i, 0));
            side.In(Team).At(0, 0, Reach - 0.02f).Lathe(18, (0.4f, 0.02f), (0.42f, 0.1f), (0.38f, 0.25f), (0.3f, 0.3f), (0, 0.3f));
            var leaf = turret.Piece($"leaf {i}", at: Vector3.Transform(new(0, Height, Reach), Space.Turn(0, 45 + 90 * i)), turn: new(0, 45 + 90 * i, 0));
            leaf.Leaf(Clovers.Green, 0, 0.03f, 0.31f);
            leaf.Leaf(Clovers.Gold, -0.03f, 0, 0.31f);
        }
        turret.In(Brass).Disc(new(0, 0.28f, 0), Vector3.UnitY, 0.12f, 0.1f);
        turret.Gun(new(0, 0.26f, 0.4f), calibre: 0.1f, length: 1.25f, sleeve: 0.36f, elevation: 45);
    }
}
