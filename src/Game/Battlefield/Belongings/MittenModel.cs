/*
 * Models a mitten from two flattened bolsters, the hand and its thumb, with a star on top and a
 * ribbed cuff behind.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

sealed class MittenModel : Model
{
    static readonly Color Wool = Color.Hex(0xDDA02E), Cream = Color.Hex(0xF4E8CE);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        var flat = pen.At(Matrix4x4.CreateScale(1, 0.62f, 1)).In(new Paint(Wool, 0));
        flat.Bolster(34, (new(0, 0.85f, -0.9f), 1.3f), (new(0, 0.95f, 0.8f), 1.55f), (new(0.05f, 0.9f, 1.9f), 1.25f));
        flat.Bolster(22, (new(-1, 0.8f, -0.5f), 0.6f), (new(-1.85f, 0.75f, 0.4f), 0.62f), (new(-2.1f, 0.7f, 1), 0.5f));
        // It lies just above the wool, whose top is at (0.95 + 1.55) * 0.62 = 1.55: a thicker hand
        // would swallow it.
        pen.At(0, 1.56f, 0.9f).In(new Paint(Cream, 0)).Star(0.85f);
        var cuff = pen.At(Matrix4x4.CreateScale(1, 0.62f, 1)).Along(new(0, 0.85f, -1.5f), -Vector3.UnitZ);
        // Twenty ribs on 40 segments leave one crest and one hollow for each, so the two numbers
        // belong together. The last points lead back inside, which makes the opening look hollow.
        cuff.In(new Paint(Cream, 0)).Lathe(40, static (angle, _) => 1 + 0.035f * MathF.Cos(angle * 20), (1.2f, -0.1f), (1.42f, 0.1f), (1.46f, 1.2f), (1.3f, 1.4f), (1, 1.3f), (0, 0.8f));
    }
}
