using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>An oval bath mat, eight metres long, with a duck on it that swims to the left. It lies flat: one drives over it.</summary>
sealed class DuckMatModel : Model
{
    static readonly Paint Hem = new(0xFFFFFF, 0, glow: 0.15f), Terry = new(0xA67CFF, 0, glow: 0.12f), Rubber = new(0xFFD22E, 0, glow: 0.12f), Wing = new(0xFFB81C, 0, glow: 0.1f),
        Beak = new(0xFF7A22, 0, glow: 0.1f), Blush = new(0xFF9A6C, 0, glow: 0.1f), Water = new(0x7CE4FF, 0, glow: 0.12f), Dark = new(0x2A2440, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        Oval(pen.At(0, 0.02f, 0).In(Hem), new(4.2f, 3.5f));
        Oval(pen.At(0, 0.032f, 0).In(Terry), new(3.85f, 3.15f));
        Oval(pen.At(0, 0.044f, -1.55f).In(Water), new(3, 1));
        pen = pen.At(new(0, 0.012f, 0.3f), scale: 1.08f);
        Oval(pen.At(new(2, 0.044f, 0.1f), turn: new(0, -50, 0)).In(Rubber), new(1, 0.55f));
        Oval(pen.At(0.4f, 0.056f, -0.75f).In(Rubber), new(2.1f, 1.35f));
        Oval(pen.At(-2.15f, 0.056f, 0.85f).In(Beak), new(0.75f, 0.36f));
        Oval(pen.At(-0.85f, 0.068f, 1.05f).In(Rubber), new(1.3f, 1.25f));
        Oval(pen.At(new(0.95f, 0.068f, -0.6f), turn: new(0, -14, 0)).In(Wing), new(0.95f, 0.6f));
        Oval(pen.At(-1.2f, 0.08f, 1.3f).In(Hem), new(0.45f, 0.5f));
        Oval(pen.At(-1.32f, 0.092f, 1.28f).In(Dark), new(0.28f, 0.34f));
        Oval(pen.At(-0.75f, 0.08f, 0.55f).In(Blush), new(0.3f, 0.22f));
    }

    /// <param name="half">Half as long and as wide as it is, in metres.</param>
    static void Oval(Pen pen, Vector2 half) => pen.At(Matrix4x4.CreateScale(half.X, 1, half.Y)).Round(1, square: 9);
}
