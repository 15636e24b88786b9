using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Chalk on stone, in all the colours that there were. It leads to the right.</summary>
sealed class RainbowHopscotchModel : Model
{
    /// <summary>Metres: how wide a field is, and the white line around it.</summary>
    const float Field = 3, Line = 0.26f;

    static readonly Paint Chalk = new(0xFFFBF0, 0, glow: 0.15f);
    static readonly uint[] Rainbow = [0xA05CF0, 0x20BCD0, 0x4CC83C, 0xFFCC14, 0xFF4F92];

    /// <summary>Where the fields are, in fields.</summary>
    static readonly Vector2[] Places = [new(-1.5f, 0), new(-0.5f, 0), new(0.5f, 0), new(1.5f, 0.5f), new(1.5f, -0.5f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Places.Length; i++)
        {
            var field = pen.At(new(Places[i].X * Field, 0.02f, Places[i].Y * Field), turn: new(0, 4 * (Noise.Pick(i, 4) - 0.5f), 0));
            field.In(Chalk).Sheet(Field + Line / 2, Field + Line / 2, 3);
            field.At(0, 0.015f, 0).In(Rainbow[i], gloss: 0).Sheet(Field - Line, Field - Line, 3);
            field.At(new(0, 0.03f, 0), turn: new(90, 0, 0)).In(Chalk).Write($"{i + 1}", height: 1.7f, stroke: 0.3f, care: 0.7f);
        }
    }
}
