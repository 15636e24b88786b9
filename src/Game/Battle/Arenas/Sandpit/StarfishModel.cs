using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>It lies on its back in the sun, and looks up.</summary>
sealed class StarfishModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(2.8f, 0.8f, 2.8f);

    const int Arms = 5;

    static readonly Paint Violet = new(0xA565E8, 0.25f, glow: 0.08f), Dots = new(0xFFD9F4, 0.25f, glow: 0.1f), Dark = new(0x2A1C2C, 0.5f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default(Vector3), scale: 0.74f);
        pen.In(Violet).Egg(new(0, 0.35f, 0), new(1.05f, 0.55f, 1.05f));
        for (var i = 0; i < Arms; i++)
        {
            var arm = pen.At(default, turn: new(0, 360f / Arms * i, 0));
            arm.In(Violet).Bolster(16, (new(0, 0.35f, 0.4f), 0.6f), (new(0, 0.3f, 1.35f), 0.44f), (new(0.1f, 0.26f, 2.2f), 0.24f));
            for (var dot = 0; dot < 3; dot++)
                arm.In(Dots).Egg(new(0.03f * dot, 0.78f - 0.13f * dot, 1.15f + 0.45f * dot), new(0.15f - 0.025f * dot), segments: 12);
        }
        pen.OnBothSides(static side => side.Along(new(0.4f, 0.78f, 0.2f), new(0, 1, -0.5f)).Eye(0.34f));
        pen.In(Dark).Tube(0.06f, [.. Enumerable.Range(-4, 9).Select(static i => new Vector3(0.09f * i, 0.94f, -0.45f + 0.012f * i * i))]);
    }
}
