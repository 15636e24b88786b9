using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A quilt of two blues, with a golden star on each darker patch that looks out from under a map.</summary>
sealed class BlanketModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 180, Patch = 22, Star = 8;

    /// <summary>Patches from the middle: the nearer ones lie below the map, and nobody sees the others.</summary>
    const int Near = 2, Far = 4;

    static readonly Paint Blue = new(0x3A62B4, 0), Pale = new(0x4C78C6, 0), Gold = new(0xFFC93C, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var x = -Far; x <= Far; x++)
            for (var z = -Far; z <= Far; z++)
            {
                if (Math.Max(Math.Abs(x), Math.Abs(z)) < Near)
                    continue;
                var patch = pen.At(x * Patch, 0.3f, z * Patch);
                if ((x + z) % 2 == 0)
                    patch.In(Pale).Sheet(Patch, Patch, Patch);
                else
                    patch.At(default, turn: new(0, 25 * (x + 2 * z), 0)).In(Gold).Star(Star, square: Star);
            }
        pen.In(Blue).Round(Radius, square: Radius);
    }
}
