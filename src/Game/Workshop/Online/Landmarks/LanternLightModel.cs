using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It lies on the floor around a thief, and around whoever begins beside him.</summary>
sealed class LanternLightModel : Model
{
    /// <summary>Metres to where it comes from, and half as broad as it is there.</summary>
    const float Far = 7.4f, Narrow = 3.5f;

    /// <summary>From its middle to its rim, to the sides and to the north, in metres.</summary>
    static readonly Vector2 Pool = new(6.2f, 4.2f);

    static readonly Paint Bright = new(0xFFF0C6, 0, glow: 0.1f), Gold = new(0xE8C05E, 0, glow: 0.1f);

    /// <summary>Stars that shine in the dark around it: where, and how large.</summary>
    static readonly (float X, float Z, float Radius)[] Stars = [(7.2f, 6.2f, 0.7f), (-6.5f, 6.3f, 0.55f), (22.5f, -2.2f, 0.8f), (23.5f, 3.2f, 0.5f), (15.3f, 5.2f, 0.45f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Bright).Ribbon(static at => new(at, 0), 0, Far, static at => 2 * float.Lerp(Pool.Y, Narrow, at / Far));
        pen.At(Far, 0.02f, 0).In(Bright).Round(Narrow, square: Narrow);
        pen.At(Matrix4x4.CreateScale(Pool.X, 1, Pool.Y) * Matrix4x4.CreateTranslation(0, 0.04f, 0)).In(Bright).Round(1, square: 1);
        foreach (var (x, z, radius) in Stars)
            pen.At(new(x, 0.02f, z), turn: new(0, 40 * x, 0)).In(Gold).Star(radius, square: 1);
    }
}
