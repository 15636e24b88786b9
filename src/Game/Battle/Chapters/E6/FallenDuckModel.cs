using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E6;

/// <summary>A rubber duck in its true size has fallen over, and looks to the right: from above one sees it from its side.</summary>
sealed class FallenDuckModel : Model
{
    /// <summary>What it fills, in metres.</summary>
    public static readonly Vector3 Size = new(8, 3, 5.4f);

    const float Scale = 3.5f;

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen) => Lie(pen);

    /// <summary>Draws it as a part of something else. Some of it is below the floor: it would hide those behind it.</summary>
    public static void Lie(Pen pen) =>
        DuckModel.Sit(pen.At(new(0, 0.2f, -3.1f), scale: Scale).At(new Matrix4x4(0, 1, 0, 0, 0, 0, 1, 0, 1, 0, 0, 0, 0, 0, 0, 1)), fineness: 3);
}
