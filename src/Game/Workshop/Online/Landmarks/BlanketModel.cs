using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>As dark as the night, with a few small golden stars where it looks out from under a map.</summary>
sealed class BlanketModel : Model
{
    /// <summary>Metres: how far it reaches, from one star to the next, and how large those are.</summary>
    const float Radius = 180, Patch = 31, Star = 2.4f;

    /// <summary>Stars from the middle: the nearer ones lie below the map, and nobody sees the others.</summary>
    const int Near = 1, Far = 3;

    static readonly Paint Night = new(0x140A48, 0), Gold = new(0xE8BE5C, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var x = -Far; x <= Far; x++)
            for (var z = -Far; z <= Far; z++)
                if (Math.Max(Math.Abs(x), Math.Abs(z)) > Near)
                    pen.At(new(x * Patch, 0.3f, z * Patch), turn: new(0, 25 * (x + 2 * z), 0)).In(Gold).Star(Star, square: Star);
        pen.In(Night).Round(Radius, square: Radius);
    }
}
