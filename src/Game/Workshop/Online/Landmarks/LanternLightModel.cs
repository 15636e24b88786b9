using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>It lies on the floor around a thief, and around whoever begins beside him.</summary>
sealed class LanternLightModel : Model
{
    /// <summary>Metres to where it comes from, and half as broad as it is there.</summary>
    const float Far = 7.4f, Narrow = 3.5f;

    /// <summary>From its middle to its rim, to the sides and to the north, in metres.</summary>
    static readonly Vector2 Pool = new(6.2f, 4.2f);

    static readonly Paint Bright = new(0xFFF0C6, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Bright).Ribbon(static at => new(at, 0), 0, Far, static at => 2 * float.Lerp(Pool.Y, Narrow, at / Far));
        pen.At(Far, 0.02f, 0).In(Bright).Round(Narrow, square: Narrow);
        pen.At(Matrix4x4.CreateScale(Pool.X, 1, Pool.Y) * Matrix4x4.CreateTranslation(0, 0.04f, 0)).In(Bright).Round(1, square: 1);
    }
}
