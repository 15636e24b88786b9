using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Round, blue, and with two rings of stars that look out from under a map.</summary>
sealed class BlanketModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 180, Ring = 52, Star = 7.5f;

    /// <summary>In each ring.</summary>
    const int Stars = 12;

    static readonly Paint Blue = new(0x5E88A2, 0), Cream = new(0xF0E2C4, 0);

    protected override Baking Baking => Baking.None;

    public override SceneObject Stand(Color? team = null)
    {
        var blanket = base.Stand(team);
        blanket.Get<ModelView>().CastsShadow = false;
        return blanket;
    }

    protected override void Draw(Pen pen)
    {
        for (var star = 0; star < 2 * Stars; star++)
        {
            var (z, x) = MathF.SinCos(MathF.Tau * (star + 0.5f) / (2 * Stars));
            var ring = star % 2 == 0 ? Ring : 1.6f * Ring;
            pen.At(new(x * ring, 0.3f, z * ring), turn: new(0, 25 * star, 0)).In(Cream).Star(Star, square: Star);
        }
        pen.In(Blue).Round(Radius, square: Radius);
    }
}
